/*
 * Describes a card with two looks and one turn. On the hero page a portrait appears, and the cell
 * and its icon shrink and move to the lower right, both still centred on x 195 and y 171. The turn
 * squeezes the card to 0.02 of its width in 0.14 seconds, hides the back at that thinnest moment,
 * so the swap is not noticed, and widens again until 0.44. The flash starts with the swap and is
 * gone at 0.64.
 */
import { Component, fade, hide, Image, Loader, RichText, show, sound, Stack, Text, zoom } from '#uic';

/**
 * Texts follow this width, such as 252 - 32 = 220 with 16 free on each side. The icons do not: x
 * 41 plus half of 170 is 126, the middle of this width only.
 */
const W = 252;
/**
 * The description ends at 282 + 154 = 436, which leaves 24 below it; its place is fixed and does
 * not follow a change here.
 */
const H = 460;

/** Half a turn, in seconds. */
const HALF = 0.14;

/** A skill entry on offer: it lies face down, turns over with a flash, and says what it does. */
export const card = () => (
  <Component
    kind="button"
    width={W}
    height={H}
    pivot={[0.5, 0.5]}
    opaque
    controllers={{ owner: ['garden', 'hero'] }}
    transitions={{
      turn: [
        show('Back'),
        sound('audio/fanpai', 0.02),
        zoom('', [1, 1], [0.02, 1.06], { time: HALF, ease: 'quadIn' }),
        hide('Back', HALF),
        zoom('', [0.02, 1.06], [1, 1], { at: HALF, time: 0.3, ease: 'backOut' }),
        fade('Flash', 0, 0, { time: 0 }),
        fade('Flash', 0.95, 0, { at: HALF, time: 0.5 }),
      ],
    }}
  >
    <Loader name="Qua" src="Battle/SkillQua1" width="100%" height="100%" fill="stretch" />
    <Loader name="Hero" size={196} x={28} y={18} only={{ owner: 'hero' }} />
    <Loader
      name="QuaCell"
      src="Battle/SkillQuaCell1"
      size={170}
      x={41}
      y={26}
      on={{ owner: { hero: { x: 144, y: 120, width: 102, height: 102 } } }}
    />
    <Loader name="Icon" size={136} x={58} y={34} on={{ owner: { hero: { x: 153, y: 129, width: 84, height: 84 } } }} />
    <Text
      name="Value"
      style="gold"
      size={44}
      x={16}
      width={W - 32}
      y={160}
      height={56}
      align="center"
      fit="shrink"
      single
    />
    <Text
      name="Name"
      style="light"
      size={28}
      x={16}
      width={W - 32}
      y={226}
      height={44}
      align="center"
      fit="shrink"
      single
    />
    <RichText
      name="Desc"
      style="heading"
      size={27}
      x={18}
      width={W - 36}
      y={282}
      height={154}
      align="center"
      fit="shrink"
    />
    <Stack name="CountPlate" x={16} width={W - 32} y={176} height={40} skin="labelDark" hidden>
      <Text name="Count" style="lightSmall" width={W - 44} height={32} align="center" fit="shrink" single />
    </Stack>
    <Stack name="Back" x={0} y={0} width={W} height={H} hidden>
      <Image skin="bandOrange" width="100%" height="100%" />
      <Image skin="slotEmpty" width={W - 36} height={H - 40} />
      <Image src="Battle/KaBei" size={130} />
    </Stack>
    <Image name="Flash" skin="white16" width="100%" height="100%" alpha={0} touch={false} />
  </Component>
);
