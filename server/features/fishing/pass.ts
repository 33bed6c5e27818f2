import { PB_SCRaFishPassInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { fish_pass } from '../../../config/fish_pass';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { PAIR_OPS } from '../../../src/core/enums/PassOps';
import { Mod } from '../../../src/core/mod/Mod';
import { meterSteps } from '../../../src/core/model/passTrack';
import type { Feature } from '../../role/Feature';
import { Reason } from '../../role/gain';
import { everyDays, opening } from '../../role/periods';
import { rewardTrack } from '../../role/rewardTrack';

const { pass_check_set, time_stamp, other } = fish_pass;
const DAYS = 30;
const FISH_PER_BOX = 200;

const pass = rewardTrack({
  name: 'fishPass',
  type: ACTIVITY_TYPE.FishPass,
  schedule: everyDays(DAYS, opening(Mod.Fish.View)),
  ops: PAIR_OPS,
  periods: time_stamp,
  steps: (period) => meterSteps(pass_check_set.filter(({ time_seq }) => time_seq === period)),
  prices: other.map(({ pay_price }) => pay_price),
  levelPrice: other[0]?.unlock_item,
  ...(other[0] && { extra: { box: other[0].max_item, every: FISH_PER_BOX } }),
  reason: Reason.FishPass,
  info: ({ progress, list, extra }) =>
    PB_SCRaFishPassInfo.create({ meters: progress, list, fetchExRewardCount: extra }),
});

export const feature: Feature = { ...pass.feature, hears: { [Deed.Fish]: pass.advance } };
