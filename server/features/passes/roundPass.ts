/*
 * Passes each round deed with its count to a reward track built from the round pass table, without
 * looking at the scene here, and reports the progress to the client as `passRound`.
 */
import { PB_SCRaRoundPassInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { round_pass } from '../../../config/round_pass';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import type { Feature } from '../../role/Feature';
import { Reason } from '../../role/gain';
import { rewardTrack, trackTable } from '../../role/rewardTrack';

const pass = rewardTrack({
  name: 'roundPass',
  type: ACTIVITY_TYPE.RoundPack,
  ...trackTable(round_pass),
  reason: Reason.RoundPass,
  info: ({ progress, list }) => PB_SCRaRoundPassInfo.create({ passRound: progress, list }),
});

export const feature: Feature = { ...pass.feature, hears: { [Deed.Round]: pass.advance } };
