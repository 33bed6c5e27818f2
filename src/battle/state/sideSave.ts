/*
 * Translates a side into plain data for JSON and back. Maps become lists of small records on the
 * way out and are built again on the way in, with table rows looked up by their ids instead of
 * being stored. Owned entries are the delicate part: skillListMap is keyed by the entry objects
 * themselves, so restored counts must hang on the same objects that the three special maps hold.
 * Restoring expects a side that has just been reset, and also sets the state of the shared Chance
 * generator.
 */
import { Chance } from '../../engine/Random';
import { SP_SKILL_ID_A, SP_SKILL_ID_B, SP_SKILL_ID_C } from './BattleConst';
import { BattleHeroAttriBuff } from './BattleHeroAttriBuff';
import type { BattleInfo } from './BattleInfo';
import { BattleRoundReport } from './BattleRoundReport';
import type { BattleSaveData, SkillAttriSave } from './BattleSave';
import { BattleSkillAttriData } from './BattleSkillAttriData';

/** What is kept as it is. */
const FIELDS = [
  'sceneType',
  'sceneId',
  'battleState',
  'globalTimeScaleShow',
  'stepNum',
  'useStepNum',
  'stageIndex',
  'roundIndex',
  'roundProgerss',
  'roundProgerssMax',
  'exp',
  'level',
  'hp',
  'maxHp',
  'kill_elite',
  'kill_boss',
  'kill_monster',
  'combo_num',
  'box_num',
  'mapRow',
  'comp_hero_num',
] as const;

/**
 * The shape test of the save goes by these names: one that begins with "is" may hold a flag or a
 * number, since isMieJieAddStep, for one, is added to. A new modifier that is not listed here is
 * lost when the battle is taken up again.
 */
export const MODIFIERS = [
  'monsterExpPercent',
  'harmPercent',
  'attackSpeedPercent',
  'monsterMoveParcent',
  'stageHeroCount',
  'xiaoguaiHpPercent',
  'bossHpPercent',
  'jingyingHpPercent',
  'monsterHpPrecent',
  'zhongji',
  'baoji',
  'baojiScale',
  'attackValue',
  'bossHarmAdd',
  'wuXiaoJiaBuShu',
  'coidRate',
  'isWuXiaoBuff',
  'isCanXieJiao',
  'isWuXiaoHuoDeJinBi',
  'isMeiRiHeChengAdd',
  'isMeiRiAddStep',
  'isMieJieAddStep',
  'isChengBao1',
  'isChengBao2',
  'isChengBao3',
] as const;

/**
 * The copy is shallow. A name that the source lacks comes out as undefined, and would overwrite a
 * first value when it is assigned.
 */
function copy<K extends string>(from: Record<K, unknown>, names: readonly K[]): Pick<typeof from, K> {
  return Object.fromEntries(names.map((name) => [name, from[name]])) as Pick<typeof from, K>;
}

/**
 * Reports, showBoosRangeCol and the buffs of the heroes are passed on as they are, not copied. The
 * result has to become text before the battle changes them.
 */
export function sideToSave(info: BattleInfo): Omit<BattleSaveData, 'storageLifeTime' | 'version'> {
  const { skillListMap } = info;
  // These entries need their hero or race besides the skill id, so they get a list of their own.
  // Those of SP_SKILL_ID_A are kept with a 1 because they were made, whether owned or not. The
  // other two look up their count by the entry object, and a count of 0 is filtered out below.
  const special = [
    ...[...info.CfgSkill26Map.keys()].map((param) => ({ param, skill_id: SP_SKILL_ID_A, num: 1 })),
    ...[...info.CfgSkill27Map].map(([param, entry]) => ({
      param,
      skill_id: SP_SKILL_ID_B,
      // Drawn is not owned: only what was picked comes back as the player's.
      num: skillListMap.get(entry) ?? 0,
    })),
    ...[...info.CfgSkill525Map].map(([param, entry]) => ({
      param,
      skill_id: SP_SKILL_ID_C,
      num: skillListMap.get(entry) ?? 0,
    })),
  ];
  return {
    ...(copy(info, FIELDS) as Pick<BattleSaveData, (typeof FIELDS)[number]>),
    in_battle_heros: [...info.in_battle_heros],
    hero_infos: [...(info.hero_infos ?? [])],
    skillAttri: modifiersToSave(info.skillAttri),
    heroInfoList: [...info.heroInfoMap].map(([posIndex, { hero_id, stage }]) => ({
      heroId: hero_id,
      heroStage: stage,
      posIndex,
    })),
    heroKept: [...info.heroKeptMap],
    skillInfoList: [...skillListMap].map(([entry, count]) => ({ skillId: entry.skill_id, count })),
    SpSkillInfoList: special.filter((one) => one.num > 0),
    harmInfoList: [...info.attackValueRecord].map(([heroId, harmValue]) => ({ heroId, harmValue })),
    reports: info.reports,
    remainResurgence: info.remainResurgence,
    showBoosRangeCol: info.showBoosRangeCol,
    isFreeSpeed3: info.isFreeSpeed3,
    freeBoxTimes: info.freeBoxTimes,
    totalFreeBoxTimes: info.totalFreeBoxTimes,
    chance: Chance.I.rules.state,
    growRates: [...info.SpSkill26RateMap],
  };
}

/**
 * The two maps become lists because JSON would write a Map as an empty object.
 */
function modifiersToSave(skillAttri: BattleSkillAttriData): SkillAttriSave {
  return {
    ...(copy(skillAttri, MODIFIERS) as Pick<SkillAttriSave, (typeof MODIFIERS)[number]>),
    heroAttriInfoList: [...skillAttri.heroAttriMap].map(([heroId, buff]) => ({ heroId, skillAttri: buff })),
    monsterBuffHarmScaleList: [...skillAttri.monsterBuffHarmScaleMap].map(([buffType, value]) => ({
      buffType,
      value,
    })),
  };
}

/** Gives a side that has been reset for this battle what it had when it was saved. */
export function restoreSide(info: BattleInfo, save: BattleSaveData): void {
  // The greatest health first: the HUD shows both at once.
  info.maxHp = save.maxHp;
  Object.assign(info, copy(save, FIELDS));
  // Replaces what the reset has added instead of adding to it. If a talent gave 0.05 harm in the
  // reset, the saved harmPercent has it already, and it counts once.
  info.skillAttri = modifiersFrom(info, save.skillAttri);
  info.in_battle_heros = save.in_battle_heros;
  info.hero_infos = save.hero_infos;
  info.heroInfoMap = new Map();
  for (const { heroId, heroStage, posIndex } of save.heroInfoList) {
    // The row is taken from the table as it is now. A piece whose hero and stage have no row is
    // left out, and its cell stays empty.
    const row = info.data.GetHeroBattleCfg(heroId, heroStage);
    if (row) info.heroInfoMap.set(posIndex, row);
  }
  // An older save without this list gives an empty map.
  info.heroKeptMap = new Map(save.heroKept);
  restoreEntries(info, save);
  info.attackValueRecord = new Map(save.harmInfoList.map(({ heroId, harmValue }) => [heroId, harmValue]));
  // Parsed reports are plain objects; assigning them to new ones gives them back their class, and
  // the first value of a field that the save lacks.
  info.reports = save.reports.map((report) => Object.assign(new BattleRoundReport(), report));
  info.remainResurgence = save.remainResurgence;
  info.showBoosRangeCol = save.showBoosRangeCol;
  info.isFreeSpeed3 = save.isFreeSpeed3;
  info.freeBoxTimes = save.freeBoxTimes;
  info.totalFreeBoxTimes = save.totalFreeBoxTimes;
  info.SpSkill26RateMap = new Map(save.growRates);
  // Set at the end, so that draws made earlier in the restore do not shift the chance that the
  // battle goes on with.
  if (save.chance) Chance.I.rules.state = save.chance;
}

/** Their effects are in the modifiers already. What only shows a talent has come with the reset. */
function restoreEntries(info: BattleInfo, save: BattleSaveData): void {
  const { data } = info;
  // Emptied first: an entry already standing in these maps would be handed out again instead of
  // being made anew.
  info.CfgSkill26Map = new Map();
  info.CfgSkill27Map = new Map();
  info.CfgSkill525Map = new Map();
  for (const { param, skill_id, num } of save.SpSkillInfoList) {
    const entry = data.MakeSkill(skill_id, param, info);
    // An SP_SKILL_ID_A entry gets no count here; it is made again so that it is known as made. For
    // the others the new object becomes the key, with the saved number.
    if (entry && skill_id !== SP_SKILL_ID_A) info.skillListMap.set(entry, num);
  }
  const special = [SP_SKILL_ID_A, SP_SKILL_ID_B, SP_SKILL_ID_C];
  for (const { skillId, count } of save.skillInfoList) {
    // skillInfoList names the special entries too, but without hero or race. They were restored
    // above, so they are skipped here; an id that has left the table is skipped as well.
    const entry = special.includes(skillId) ? undefined : data.GetSkillCfg(skillId);
    if (entry) info.skillListMap.set(entry, count);
  }
  // A new map is what the watchers are told of.
  info.skillListMap = new Map(info.skillListMap);
}

function modifiersFrom(info: BattleInfo, save: SkillAttriSave): BattleSkillAttriData {
  // Assigned to a new object, so whatever is not among the saved modifiers starts at its first
  // value. The same holds for each hero's buff below.
  const skillAttri = Object.assign(new BattleSkillAttriData(info), copy(save, MODIFIERS));
  for (const { heroId, skillAttri: buff } of save.heroAttriInfoList)
    skillAttri.SetHeroAttriBuff(heroId, Object.assign(new BattleHeroAttriBuff(), buff));
  for (const { buffType, value } of save.monsterBuffHarmScaleList)
    skillAttri.monsterBuffHarmScaleMap.set(buffType, value);
  return skillAttri;
}
