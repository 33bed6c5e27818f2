import { Stack, Text, View } from '#uic';

/** The animation comes into the middle, under the text. */
export const WaitView = () => (
  <View layout="stack">
    <Stack y={940} x={100} right={100} height={90}>
      <Text name="DescShow" style="lightBig" width={600} height={90} align="center" fit="shrink" />
    </Stack>
  </View>
);
