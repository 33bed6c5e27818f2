import { Stack, Text, View } from '#uic';

/** The animation comes into the middle, under the text. */
export const WaitView = () => (
  <View layout="stack">
    <Stack width={800} height={1600}>
      <Text name="DescShow" style="lightBig" x={100} y={940} width={600} height={90} align="center" fit="shrink" />
    </Stack>
  </View>
);
