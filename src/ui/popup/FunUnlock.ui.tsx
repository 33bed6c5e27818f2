import { Button, Component, Effect, fade, Image, Loader, Stack, Text, Title, turn, zoom } from '#uic';

/** A part of the game has opened. It flies to its button when it is closed. */
export const FunUnlockView = () => (
  <Component
    width={560}
    height={640}
    transitions={{
      show: {
        auto: true,
        tracks: [zoom('Icon', 0.2, 1, { at: 0.12, time: 0.45, ease: 'elasticOut' }), fade('Icon', 0, 1, { at: 0.12 })],
      },
      sway: {
        auto: true,
        repeat: -1,
        tracks: [turn('Icon', -5, 5, { time: 1.1, ease: 'sineInOut', repeat: 1, yoyo: true })],
      },
    }}
  >
    <Stack x={280} y={260} width={1} height={1}>
      <Effect name="Light" />
    </Stack>
    <Image skin="panel" x={60} y={70} width={440} height={390} />
    <Image skin="skyDay" x={100} y={130} width={360} height={236} />
    <Image src="Offer/Rays" x={105} y={135} width={350} height={226} />
    <Title x={70} y={30}>
      {{ sc: '新功能开启', en: 'Now open!' }}
    </Title>
    <Loader name="Icon" x={190} y={150} size={180} pivot={[0.5, 0.5]} />
    <Text name="Name" style="heading" x={80} y={380} width={400} height={50} align="center" fit="shrink" single />
    <Button name="BtnClose" kind="green" x={160} y={490}>
      {{ sc: '太棒了', en: 'Great!' }}
    </Button>
  </Component>
);
