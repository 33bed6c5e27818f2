/*
 * Prepares a side before its battle starts or is taken up again. After ResetInfo the scene type
 * decides who fights and what it grants, and then the bonuses of the account are added for that
 * line-up; the arena leaves this path early. When a save is used, relics, race gains, trial
 * entries, DNA and today's gain are skipped here, because what they changed is part of what was
 * saved. restoreSide has to run after this, since it replaces the modifiers that were built up
 * here.
 */
import { numbers } from '../../../config/row';
import { Cfg } from '../../core/config/Cfg';
import { SceneType } from '../../core/enums/Battle';
import { isModOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { HeroData } from '../../core/model/HeroData';
import { heroRow } from '../../core/model/heroRows';
import { WeaponData } from '../../core/model/WeaponData';
import { addEntries, SetChallengeRule, SetDNAAttri, SetInstituteAttri, SetWeaponAttri } from './accountBonuses';
import { resetArena, SetHeroRaceAttri } from './arenaReset';
import type { BattleInfo } from './BattleInfo';
import { BattleOutside } from './outside';
import type { HeroRecord } from './rows';
import { RunningBattle } from './RunningBattle';
import { BattleOtherSkillHandle, HeroBattleDayBuffHandle } from './startBonuses';

/** Of any period: a saved trial may be taken up after its month. */
const GetTrialLevelCfg = (stage: number | undefined) => Cfg.CfgHeroTrial?.trial.find((row) => row.barrier_id === stage);

const ownHeroes = (info: BattleInfo): void => info.SetInFightHeros(HeroData.Inst().GetInBattleHeroInfos());

/** What belongs to the kind of stage: who fights, and what only this kind grants. */
const BY_TYPE: Readonly<Partial<Record<SceneType, (info: BattleInfo) => void>>> = {
  // An unknown challenge leaves the side without heroes and without rules.
  [SceneType.DayChallenge]: (info) => {
    const challenge = BattleOutside.Inst().Challenge(info.sceneId);
    info.SetInFightHeros(challenge?.heroes ?? []);
    for (const rule of challenge?.rules ?? []) SetChallengeRule(info, rule);
  },
  [SceneType.RunRunRun]: (info) => {
    ownHeroes(info);
    if (info.data.isUseSave) return;
    const race = BattleOutside.Inst().DailyWeakness();
    // The table counts in ten-thousandths: 2500 becomes 0.25, and a missing row gives 0.
    const gain = (Cfg.CfgBarrierInfoData?.rush_info[0]?.parm ?? 0) / 10000;
    SetHeroRaceAttri(info, race, gain);
  },
  [SceneType.ShenDian]: (info) => {
    info.SetInFightHeros(BattleOutside.Inst().TempleHeroes());
    if (info.data.isUseSave) return;
    const scene = RunningBattle.Inst().battleScene;
    for (const { skillId, num } of BattleOutside.Inst().TempleRelics()) {
      const relic = info.data.GetShenDianSkillCfg(skillId);
      // A relic without a row, or of a kind that has no handler, is passed over.
      if (relic) BattleOtherSkillHandle[relic.skill_type]?.(relic, scene, info, num);
    }
  },
  [SceneType.Virtual]: (info) => {
    // Without a row for this stage the side keeps the heroes that ResetInfo left.
    const trial = GetTrialLevelCfg(info.sceneId);
    if (!trial) return;
    // The lists of the row belong together by position. With three heroes and two levels, the
    // third hero fights at level 1.
    const levels = numbers(trial.hero_level);
    const heroes: HeroRecord[] = numbers(trial.lineup_hero_id).map((heroId, i) => ({
      heroId,
      heroLevel: levels[i] ?? 1,
    }));
    info.SetInFightHeros(heroes);
    const rates = numbers(trial.hero_rate);
    // This runs with a save too, because in_heros_rate is not part of it. A missing rate, or one
    // that is not a number, becomes 0.
    info.in_heros_rate = heroes.map((_, i) => rates[i] || 0);
    if (!info.data.isUseSave) addEntries(info, numbers(trial.entries));
  },
  [SceneType.Defense]: (info) => {
    info.in_battle_heros = [];
  },
};

/** Makes a side ready for a new battle. One that is taken up again brings along what was granted at its start. */
export function resetSide(info: BattleInfo): void {
  info.ResetInfo();
  if (info.sceneType === SceneType.Arena) {
    resetArena(info);
    return;
  }
  // A scene type without an entry fights with the player's own heroes.
  (BY_TYPE[info.sceneType] ?? ownHeroes)(info);
  // Asked for only now, since the step before has chosen who fights.
  const heroes = info.data.LineUp();
  if (!info.data.isUseSave) {
    addTodayGain(info, heroes);
    for (const id of heroes) SetDNAAttri(info, id);
  }
  // Runs with a save as well: institute_skills is not saved and has to be filled again. The
  // modifiers added here do not count twice, as restoreSide puts the saved ones in their place.
  SetInstituteAttri(info, BattleOutside.Inst().Talents());
  // Heroes that the player does not own, as a trial may lend them, have no info and get no weapon
  // bonus.
  for (const id of WeaponData.Inst().IsOpen() ? heroes : []) {
    const hero = HeroData.Inst().GetHeroInfo(id);
    if (hero) SetWeaponAttri(info, hero);
  }
}

/**
 * Strengthens the heroes of today's race. Types and values are matched by position: the second
 * gain_type takes the second param, and a missing param counts as 0.
 */
function addTodayGain(info: BattleInfo, heroes: readonly number[]): void {
  const gain = HeroData.Inst().TodayGainInfo;
  if (!gain || !isModOpen(Mod.TodayGain.View)) return;
  const row = HeroData.Inst().GetTodayGainInfoBySeq(gain.seq);
  for (const id of heroes.filter((one) => heroRow(one)?.hero_race === row?.hero_race))
    for (const [i, type] of numbers(row?.gain_type ?? '').entries())
      HeroBattleDayBuffHandle[type]?.(id, gain.param[i] ?? 0, info);
  // Comes after the early return, so the card's entries are granted only while there is a gain for
  // today and its module is open.
  const card = BattleOutside.Inst().SupplyCard() ? Cfg.CfgSupplyCardData?.supply_card[0] : undefined;
  if (card) addEntries(info, [card.att_skill, card.spe_skill]);
}
