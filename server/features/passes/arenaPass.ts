/*
 * Sets up the arena's battle pass as a reward track fed by arena deeds. Fights and wins add points
 * through pass.advance, and Levels turns the points of a period into steps and a level. The track
 * supplies the rest of the feature, to which only the two listeners are added.
 */
import { PB_SCRaArenaPassInfo } from '#proto';
import { arena_pass } from '../../../config/arena_pass';
import { Deed } from '../../../config/deeds';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { PAIR_OPS } from '../../../src/core/enums/PassOps';
import type { Feature, Listener } from '../../role/Feature';
import { Reason } from '../../role/gain';
import { rewardTrack } from '../../role/rewardTrack';
import { constants } from '../../role/tables';
import { Levels } from './levels';

/** For a match, and once more for winning it. */
const POINTS = 20;

const { pay_price, unlock_item, max_item } = constants(arena_pass.other);
const levels = new Levels(arena_pass.round_pass_set);

const pass = rewardTrack({
  name: 'arenaPass',
  type: ACTIVITY_TYPE.ArenaPass,
  ops: PAIR_OPS,
  periods: arena_pass.time_stamp,
  steps: (period) => levels.steps(period),
  prices: [pay_price],
  levelPrice: unlock_item,
  extra: { box: max_item, every: levels.lastStep },
  reason: Reason.BattlePass,
  info({ progress, list, extra, period }) {
    // The track stores one running number; the client gets it split into a level and the exp that
    // goes with it.
    const { level, exp } = levels.at(period, progress);
    return PB_SCRaArenaPassInfo.create({ level, score: exp, list, fetchExRewardCount: extra });
  },
});

/**
 * Both deeds use this listener, so a match that raises each of them once brings 20 points for the
 * fight and 20 for the win.
 */
const score: Listener = (role, out, count) => pass.advance(role, out, count * POINTS);

export const feature: Feature = { ...pass.feature, hears: { [Deed.ArenaFight]: score, [Deed.ArenaWin]: score } };
