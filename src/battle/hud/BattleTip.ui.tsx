import { Effect, View } from '#uic';

/** The heroes begin to fight. */
export const BattleStartFightTip = () => (
  <View layout="stack" touch={false}>
    <Effect name="TopEffect" />
  </View>
);
