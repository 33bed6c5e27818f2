/*
 * Picks one long game mode for the day and plays it. Each mode is an ordinary habit, so sideBattle
 * can hand its own visit and fight on to the chosen one. The modes defined here fight first and
 * look for claimable rewards afterwards, so the result of the battle counts; the hero trial only
 * fights.
 */
import { SceneType } from '../../../src/core/enums/Battle';
import { Mod } from '../../../src/core/mod/Mod';
import { ActivityCombatCtrl } from '../../../src/features/combat/ActivityCombatCtrl';
import { ActivityCombatData } from '../../../src/features/combat/ActivityCombatData';
import { DefenseHomeCtrl } from '../../../src/features/combat/DefenseHomeCtrl';
import { DefenseHomeData } from '../../../src/features/combat/DefenseHomeData';
import { HeroTrialData } from '../../../src/features/events/trials/HeroTrialData';
import { MainFBCtrl } from '../../../src/features/mainline/MainFBCtrl';
import { MainFBData } from '../../../src/features/mainline/MainFBData';
import { BoxState } from '../../../src/ui/quest/BoxState';
import type { Habit } from '../Habit';
import { isOpen } from '../Visit';
import { hasStamina } from './mainLine';
import { temple } from './temple';

/**
 * Without a boss for today or stamina for the battle nothing happens, and the missions are not
 * looked at either.
 */
const dailyChallenge: Habit = async (visit, fight) => {
  const data = MainFBData.Inst();
  const boss = data.CfgDailyChallengeDataChallengeBossInfo();
  if (!boss || !(await hasStamina(visit))) return;
  await fight(SceneType.DayChallenge, boss.barrier_id);
  // The slot number completes the field name, as in mission_id2 for slot 2, and is also what the
  // claim request takes. A slot without a mission or state is left out.
  const due = ([1, 2, 3] as const).filter((slot) => {
    const mission = data.CfgDailyChallengeDataChallengesMissionsInfo(boss[`mission_id${slot}`]);
    const state = mission && data.GetDailyChallengeGet(slot, mission);
    return state?.can_get && !state.is_get;
  });
  await visit.each(due, (slot) => MainFBCtrl.Inst().SendDailyChallengeFetch(slot));
};

const zombieRush: Habit = async (visit, fight) => {
  const data = ActivityCombatData.Inst();
  await fight(SceneType.RunRunRun);
  // The state goes by the place in the table, while the claim goes by the seq of the row, so the
  // two must not be mixed up.
  const due = data.GetZombieBoxCfg().filter((_, place) => data.GetZombieBoxState(place) === BoxState.Claimable);
  await visit.each(due, ({ seq }) => ActivityCombatCtrl.Inst().SendMission(seq));
};

const homeDefence: Habit = async (visit, fight) => {
  const data = DefenseHomeData.Inst();
  await fight(SceneType.Defense);
  const due = data.GetRewardList().filter((row) => data.GetRewardState(row) === BoxState.Claimable);
  await visit.each(due, ({ seq }) => DefenseHomeCtrl.Inst().SendClaim(seq));
};

/**
 * Takes the first trial whose reward is not fetched yet; when all are fetched there is no battle.
 */
const heroTrial: Habit = async (_visit, fight) => {
  const data = HeroTrialData.Inst();
  const trial = data.GetTrialList().find(({ seq }) => !data.IsFetch(seq));
  if (trial) await fight(SceneType.Virtual, trial.barrier_id);
};

/**
 * The order fixes the rotation, so moving an entry changes which day it is played on.
 */
const MODES: readonly (readonly [modKey: number, habit: Habit])[] = [
  [Mod.Main.EverydayFB, dailyChallenge],
  [Mod.ZombieGoGoGo.View, zombieRush],
  [Mod.LoseTemple.View, temple],
  [Mod.ActivityCombat.Defense, homeDefence],
  [Mod.HeroTrial.View, heroTrial],
];

/** There is time for one of the long modes a day; the open ones take turns. */
export const sideBattle: Habit = async (visit, fight) => {
  const open = MODES.filter(([modKey]) => isOpen(modKey));
  // With three modes open, day 7 gives 7 % 3 = 1, the second of them. With none open the remainder
  // is NaN, the lookup finds nothing and the call is skipped. When another mode opens, the turns
  // shift.
  await open[visit.day % open.length]?.[1](visit, fight);
};
