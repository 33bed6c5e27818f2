import { PB_SCRaCavePassInfo } from '#proto';
import { cave_pass } from '../../../config/cave_pass';
import { Deed } from '../../../config/deeds';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { Mod } from '../../../src/core/mod/Mod';
import type { Feature } from '../../role/Feature';
import { Reason } from '../../role/gain';
import { everyDays, opening } from '../../role/periods';
import { meterTable, rewardTrack } from '../../role/rewardTrack';

const METRES_PER_BOX = 100;

const pass = rewardTrack({
  name: 'cavePass',
  type: ACTIVITY_TYPE.CavePass,
  schedule: everyDays(28, opening(Mod.Mining.View)),
  ...meterTable(cave_pass, METRES_PER_BOX),
  reason: Reason.CavePass,
  info: ({ progress, list, extra }) =>
    PB_SCRaCavePassInfo.create({ meters: progress, list, fetchExRewardCount: extra }),
});

/** It counts the metres of its own period, or a deep cave would finish every new pass at once. */
export const feature: Feature = { ...pass.feature, hears: { [Deed.Depth]: pass.advance } };
