import { Close, Countdown, Image, Spine, Stack, Text, View } from '#uic';

/** An activity that runs now, announced once a day. */
export const ActivityAdvertisingView = () => (
  <View layout="stack">
    <Stack width={640} height={760} skin="panel">
      <Stack y={24} width={520} height={72} skin="bandOrange">
        <Text name="Title" width={480} height={60} style="title" size={36} align="center" fit="shrink" single />
      </Stack>
      <Image skin="boardGreen" x={40} right={40} y={124} height={400} />
      <Image src="fx/rays" size={380} y={134} tint="gold" alpha={0.5} />
      <Spine name="UISpineShow" x={320} y={330} />
      <Text name="Word" x={60} y={548} width={520} height={110} style="heading" size={28} align="center" fit="shrink" />
      <Stack y={668} width={260} height={44} skin="purse">
        <Countdown name="timer" width={240} />
      </Stack>
      <Close right={-14} y={-14} />
    </Stack>
  </View>
);
