/*
 * Counts kills in the run scene towards a reward track with two prices. Progress is held in single
 * kills: the table's levels are multiplied by `HORDE` on the way in, and the progress is divided
 * by it on the way out.
 */
import { PB_SCZombiGoGoGoPassInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { HORDE, zombie_rush_pass } from '../../../config/zombie_rush_pass';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { SceneType } from '../../../src/core/enums/Battle';
import { TRACK_OPS } from '../../../src/core/enums/PassOps';
import { trackSteps } from '../../../src/core/model/passTrack';
import type { Feature } from '../../role/Feature';
import { Reason } from '../../role/gain';
import { comingPeriod } from '../../role/periods';
import { rewardTrack } from '../../role/rewardTrack';
import { constants } from '../../role/tables';

const { price1, price2, unlock_item } = constants(zombie_rush_pass.other);
/** The table and the client count hordes; single zombies are kept here, so that none is lost between two battles. */
const STEPS = trackSteps(zombie_rush_pass.round_pass_set).map((step) => ({ ...step, level: step.level * HORDE }));

const pass = rewardTrack({
  name: 'zombieRushPass',
  type: ACTIVITY_TYPE.ZombieRushPass,
  schedule: (role) => comingPeriod(role, ACTIVITY_TYPE.ZombieGoGoGo),
  ops: TRACK_OPS,
  periods: [],
  // The period is ignored: the same rows serve each one.
  steps: () => STEPS,
  prices: [price1, price2],
  levelPrice: unlock_item,
  reason: Reason.ZombieRushPass,
  // Rounded down, so an unfinished horde does not show. If `HORDE` were 10, 25 kills would be sent
  // as 2, and the other 5 would still count.
  info: ({ progress, list }) => PB_SCZombiGoGoGoPassInfo.create({ killNum: Math.floor(progress / HORDE), list }),
});

export const feature: Feature = {
  ...pass.feature,
  hears: { [Deed.Kill]: (role, out, count, scene) => scene === SceneType.RunRunRun && pass.advance(role, out, count) },
};
