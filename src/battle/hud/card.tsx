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
    <Image skin="white16" alpha={0.28} x={14} right={14} y={14} height={150} />
    <Loader name="QuaCell" src="Battle/SkillQuaCell1" size={128} x={52} y={24} />
    <Loader name="Icon" size={88} x={72} y={44} />
    <Text name="Value" style="lightBig" x={16} width={200} y={122} height={44} align="center" fit="shrink" single />
    <RichText
      name="Desc"
      style="heading"
      size={30}
      x={14}
      width={204}
      y={176}
      height={180}
      align="center"
      fit="shrink"
    />
    <Stack name="CountPlate" x={16} width={200} y={128} height={40} skin="labelDark" hidden>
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
