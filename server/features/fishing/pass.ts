/*
 * Sets up a reward track over the fish_pass table, with DAYS and FISH_PER_BOX as its measures, and
 * exports its feature so that each Deed.Fish moves the track forward through pass.advance.
 */
import { PB_SCRaFishPassInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { fish_pass } from '../../../config/fish_pass';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { Mod } from '../../../src/core/mod/Mod';
import type { Feature } from '../../role/Feature';
import { Reason } from '../../role/gain';
import { everyDays, opening } from '../../role/periods';
import { meterTable, rewardTrack } from '../../role/rewardTrack';

const DAYS = 30;
const FISH_PER_BOX = 200;

const pass = rewardTrack({
  name: 'fishPass',
  type: ACTIVITY_TYPE.FishPass,
  schedule: everyDays(DAYS, opening(Mod.Fish.View)),
  ...meterTable(fish_pass, FISH_PER_BOX),
  reason: Reason.FishPass,
  info: ({ progress, list, extra }) =>
    PB_SCRaFishPassInfo.create({ meters: progress, list, fetchExRewardCount: extra }),
});

/**
 * Because `hears` comes after the spread, it replaces any `hears` that pass.feature brings along.
 */
export const feature: Feature = { ...pass.feature, hears: { [Deed.Fish]: pass.advance } };
