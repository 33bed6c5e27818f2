import { Loader, View } from '#uic';

/** Lies behind all home screens and covers what they leave free. */
export const FillView = () => (
  <View layout="stack">
    <Loader name="bg" width="100%" height="100%" fill="cover" touch={false} />
  </View>
);
