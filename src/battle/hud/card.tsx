import { Component, fade, hide, Image, Loader, RichText, show, sound, Stack, Text, zoom } from '#uic';

/** Half a turn, in seconds. */
const HALF = 0.14;

/** A skill entry on offer: it lies face down, turns over with a flash, and says what it does. */
export const card = () => (
  <Component
    kind="button"
    width={232}
    height={372}
    pivot={[0.5, 0.5]}
    opaque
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
    <Loader name="QuaCell" src="Battle/SkillQuaCell1" size={146} x={43} y={20} />
    <Loader name="Icon" size={108} x={62} y={38} />
    <Text name="Value" style="lightBig" x={16} width={200} y={130} height={48} align="center" fit="shrink" single />
    <RichText
      name="Desc"
      style="heading"
      size={30}
      x={22}
      width={188}
      y={186}
      height={154}
      align="center"
      fit="shrink"
    />
    <Stack name="CountPlate" x={16} width={200} y={136} height={40} skin="labelDark" hidden>
      <Text name="Count" style="lightSmall" width={190} height={32} align="center" fit="shrink" single />
    </Stack>
    <Stack name="Back" x={0} y={0} width={232} height={372} hidden>
      <Image skin="bandOrange" width="100%" height="100%" />
      <Image skin="slotEmpty" width={196} height={332} />
      <Image src="Battle/KaBei" size={130} />
    </Stack>
    <Image name="Flash" skin="white16" width="100%" height="100%" alpha={0} touch={false} />
  </Component>
);
