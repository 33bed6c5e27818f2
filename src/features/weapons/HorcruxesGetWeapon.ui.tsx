/*
 * Lays out the news of won weapon fragments, with an effect behind and a shrinking text for the
 * description.
 */
import { Effect, Text } from '#uic';
import { News } from './newsParts';

export const HorcruxesGetWeaponView = () => (
  <News
    heading={{ sc: '获得武器碎片！', en: 'Weapon fragments!' }}
    behind={<Effect name="SkillEffect" x={400} y={790} />}
  >
    <Text name="Word" style="light" size={30} width={640} height={100} align="center" valign="top" fit="shrink" />
  </News>
);
