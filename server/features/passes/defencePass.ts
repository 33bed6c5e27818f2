/*
 * Feeds rounds fought in the defence scene into a reward track built from the pass table. The
 * track keeps the progress, and the info message reports it as `passDay`.
 */
import { PB_SCRaBackYardPassInfo } from '#proto';
import { backyard_pass } from '../../../config/backyard_pass';
import { Deed } from '../../../config/deeds';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { SceneType } from '../../../src/core/enums/Battle';
import type { Feature } from '../../role/Feature';
import { Reason } from '../../role/gain';
import { comingPeriod } from '../../role/periods';
import { rewardTrack, trackTable } from '../../role/rewardTrack';

const pass = rewardTrack({
  name: 'defencePass',
  type: ACTIVITY_TYPE.DefensePassCheck,
  // The period is looked up under the battle's activity type, not under the pass's own `type`
  // above.
  schedule: (role) => comingPeriod(role, ACTIVITY_TYPE.DefenseHome),
  ...trackTable(backyard_pass),
  reason: Reason.RoundPass,
  info: ({ progress, list }) => PB_SCRaBackYardPassInfo.create({ passDay: progress, list }),
});

/**
 * A round from another scene stops at the comparison, so it never reaches `advance`.
 */
export const feature: Feature = {
  ...pass.feature,
  // A round of that battle is a day; those of all battles add up.
  hears: { [Deed.Round]: (role, out, count, scene) => scene === SceneType.Defense && pass.advance(role, out, count) },
};
