/*
 * Describes the temple's pass as a track screen and passes on the two cells that its lists are
 * built from.
 */
import { TrackScreen } from '../screens';

export { PrizeItem, RoundListCell } from '../screens';

export const DevilWarorderView = () => (
  <TrackScreen
    title={{ sc: '魔王战令', en: 'Demon Lord Token' }}
    about={{ sc: '在魔王城赢得战斗，收集徽章', en: 'Win battles in Demon City to collect badges' }}
    unit={{ sc: '徽章', en: 'Badges' }}
  />
);
