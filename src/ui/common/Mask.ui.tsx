import { Graph, View } from '#uic';

/** Lies under the topmost window: `BG` dims what is behind it, `Block` catches taps. */
export const MaskView = () => (
  <View layout="stack">
    <Graph name="BG" width="100%" height="100%" color="black" opacity={0.74} />
    <Graph name="Block" width="100%" height="100%" shape="none" />
  </View>
);
