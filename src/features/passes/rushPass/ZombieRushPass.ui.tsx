/*
 * Gives the shared track screen the words of the rush pass. The size of a horde comes from the
 * config, so the sentence follows when that number changes.
 */
import { HORDE } from '../../../../config/zombie_rush_pass';
import { TrackScreen } from '../screens';

export { PrizeItem, RoundListCell } from '../screens';

export const ZombieRushPassView = () => (
  <TrackScreen
    title={{ sc: '冲冲冲通行证', en: 'Go! Zombies Pass' }}
    about={{
      sc: `冲冲冲中每击败${HORDE}只僵尸算一群`,
      en: `In Go! Zombies, every ${HORDE} that you beat make a horde`,
    }}
    unit={{ sc: '击败群数', en: 'Hordes' }}
  />
);
