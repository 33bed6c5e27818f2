import { PB_SCRaRoundPassInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { round_pass } from '../../../config/round_pass';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { TRACK_OPS } from '../../../src/core/enums/PassOps';
import { trackSteps } from '../../../src/core/model/passTrack';
import type { Feature } from '../../role/Feature';
import { Reason } from '../../role/gain';
import { rewardTrack } from '../../role/rewardTrack';

const { round_pass_set, time_stamp, other } = round_pass;

const pass = rewardTrack({
  name: 'roundPass',
  type: ACTIVITY_TYPE.RoundPack,
  ops: TRACK_OPS,
  periods: time_stamp,
  steps: (period) => trackSteps(round_pass_set.filter(({ time_seq }) => time_seq === period)),
  prices: other.flatMap(({ price1, price2 }) => [price1, price2]),
  levelPrice: other[0]?.unlock_item,
  reason: Reason.RoundPass,
  info: ({ progress, list }) => PB_SCRaRoundPassInfo.create({ passRound: progress, list }),
});

export const feature: Feature = { ...pass.feature, hears: { [Deed.Round]: pass.advance } };
