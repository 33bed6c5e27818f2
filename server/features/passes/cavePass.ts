import { PB_SCRaCavePassInfo } from '#proto';
import { cave_pass } from '../../../config/cave_pass';
import { Deed } from '../../../config/deeds';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { PAIR_OPS } from '../../../src/core/enums/PassOps';
import { Mod } from '../../../src/core/mod/Mod';
import { meterSteps } from '../../../src/core/model/passTrack';
import type { Feature } from '../../role/Feature';
import { Reason } from '../../role/gain';
import { everyDays, opening } from '../../role/periods';
import { rewardTrack } from '../../role/rewardTrack';

const { pass_check_set, time_stamp, other } = cave_pass;
const [terms] = other;

const pass = rewardTrack({
  name: 'cavePass',
  type: ACTIVITY_TYPE.CavePass,
  schedule: everyDays(28, opening(Mod.Mining.View)),
  ops: PAIR_OPS,
  periods: time_stamp,
  steps: (period) => meterSteps(pass_check_set.filter(({ time_seq }) => time_seq === period)),
  prices: other.map(({ pay_price }) => pay_price),
  levelPrice: terms?.unlock_item,
  ...(terms && { extra: { box: terms.max_item, every: 100 } }),
  reason: Reason.CavePass,
  info: ({ progress, list, extra }) =>
    PB_SCRaCavePassInfo.create({ meters: progress, list, fetchExRewardCount: extra }),
});

/** It counts the metres of its own period, or a deep cave would finish every new pass at once. */
export const feature: Feature = { ...pass.feature, hears: { [Deed.Depth]: pass.advance } };
