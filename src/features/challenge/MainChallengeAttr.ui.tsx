/*
 * Lays out a small text bubble above a `BtnClose` that fills the screen; the bubble's place is set
 * by `MainChallengeAttrView`.
 */
import { Component, Image, Stack, Text, View } from '#uic';

export const MainChallengeAttrView = () => (
  <View layout="stack">
    <Component name="BtnClose" x={0} right={0} y={0} bottom={0} opaque />
    <Stack name="GpAttr" width={400} height={120}>
      <Image skin="tipLight" width={400} height={120} />
      <Text name="DescShow" style="body" size={28} width={364} height={96} align="center" fit="shrink" />
    </Stack>
  </View>
);
