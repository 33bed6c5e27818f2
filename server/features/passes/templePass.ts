/*
 * Advances a reward track by the amount of one item that the player gains, in periods of 28 days.
 * Each period has its own rows, which `badgeSteps` turns into the steps of the track.
 */
import { PB_SCLostTempleItemInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { ItemId } from '../../../config/ids';
import { temple_pass } from '../../../config/temple_pass';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { TRACK_OPS } from '../../../src/core/enums/PassOps';
import { Mod } from '../../../src/core/mod/Mod';
import { badgeSteps } from '../../../src/features/temple/templeRules';
import type { Feature } from '../../role/Feature';
import { Reason } from '../../role/gain';
import { everyDays, opening } from '../../role/periods';
import { rewardTrack } from '../../role/rewardTrack';
import { constants } from '../../role/tables';

const { round_pass_set, time_stamp, other } = temple_pass;

const pass = rewardTrack({
  name: 'templePass',
  type: ACTIVITY_TYPE.DevilWarorder,
  // Four climbs.
  schedule: everyDays(28, opening(Mod.LoseTemple.View)),
  ops: TRACK_OPS,
  periods: time_stamp,
  // Only rows whose `time_seq` matches are used; a period without rows hands on an empty list.
  steps: (period) => badgeSteps(round_pass_set.filter(({ time_seq }) => time_seq === period)),
  prices: other.flatMap(({ price1, price2 }) => [price1, price2]),
  levelPrice: constants(other).unlock_item,
  reason: Reason.Common,
  // `itemNum` is the progress of the track, not the number that the player holds now.
  info: ({ progress, list }) => PB_SCLostTempleItemInfo.create({ itemNum: progress, list }),
});

export const feature: Feature = {
  ...pass.feature,
  hears: {
    // Gains are counted, not holdings, so spending the item does not lower the progress.
    [Deed.Gain]: (role, out, count, itemId) => itemId === ItemId.DevilWarOrder && pass.advance(role, out, count),
  },
};
