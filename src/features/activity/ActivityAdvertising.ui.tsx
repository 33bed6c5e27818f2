import { Close, Leaves, Meadow, Scenery, Spine, Stack, Text, View, TimeLeft } from '#uic';

/** An activity that runs now, announced once a day. */
export const ActivityAdvertisingView = () => (
  <View layout="stack">
    <Stack width={640} height={760} skin="panel">
      <Meadow />
      <Leaves band={460} y={-28} />
      <Stack y={-22} width={460} height={74} skin="bandOrange">
        <Text name="Title" width={420} height={60} style="title" size={36} align="center" fit="shrink" single />
      </Stack>
      <Scenery y={84} width={568} height={440} sky="rose" />
      <Spine name="UISpineShow" x={320} y={310} scale={1.2} />
      <Text name="Word" x={60} y={548} width={520} height={110} style="heading" size={28} align="center" fit="shrink" />
      <TimeLeft y={668} width={260} />
      <Close right={-14} y={-14} />
    </Stack>
  </View>
);
