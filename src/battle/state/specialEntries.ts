import type { CfgSkillData } from '../../core/config/rows';
import { heroName, heroRow } from '../../core/model/heroRows';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { MathHelper } from '../../core/util/MathHelper';
import { SP_SKILL_ID_A } from './BattleConst';
import type { BattleInfo } from './BattleInfo';
import { BattleSkillType } from './BattleSkillType';
import { RunningBattle } from './RunningBattle';

/**
 * Makes the entry of a row for one hero or race; without a `target` chance chooses one. The same side gets the same
 * record for the same target, so that records can be compared. Undefined when there is nobody to make it for.
 */
type Convert = (
  row: CfgSkillData,
  info: BattleInfo,
  target?: number,
  heroes?: readonly number[],
) => CfgSkillData | undefined;

const any = (list: readonly number[]): number | undefined => list[MathHelper.GetRandomNum(0, list.length - 1)];

/** Those whose new pieces do not arrive one stage higher yet. */
function candidates(info: BattleInfo): number[] {
  const { CfgSkill27Map, skillListMap } = info;
  return info.data.LineUp(info.tag).filter((id) => {
    const owned = CfgSkill27Map.get(id);
    return !owned || !skillListMap.has(owned);
  });
}

function hasFreshPieces(heroId: number): boolean {
  return (RunningBattle.Inst().battleScene?.GetHeroCount(heroId, 0) ?? 0) > 0;
}

function chooseToRaise(info: BattleInfo): number | undefined {
  const heroes = candidates(info).filter(hasFreshPieces);
  const rates = heroes.map((id) => info.GetSpSkill26HeroRate(id));
  const sum = rates.reduce((a, b) => a + b, 0);
  let roll = MathHelper.GetRandomNum(0, sum);
  for (const [i, id] of heroes.entries()) {
    roll -= rates[i] ?? 0;
    if (roll <= 0) return id;
  }
  return info.data.LineUp(info.tag)[0];
}

function forHero(row: CfgSkillData, info: BattleInfo, heroId: number, template: string): CfgSkillData {
  const name = (stage: number): string => LH.GetLangCfgStrById(info.data.GetHeroBattleCfg(heroId, stage)?.name ?? '');
  return {
    ...row,
    word: Format(template, name(0), name(1)),
    icon_res_id: info.data.GetSkillOtherIconCfg(heroId, row.skill_id)?.icon_res_id ?? row.icon_res_id,
    pram1: heroId,
  };
}

function kept(map: Map<number, CfgSkillData>, key: number, make: () => CfgSkillData): CfgSkillData {
  let entry = map.get(key);
  if (!entry) map.set(key, (entry = make()));
  return entry;
}

const raise: Convert = (row, info, target) => {
  const heroId = target ?? chooseToRaise(info);
  if (!heroId) return undefined;
  return kept(info.CfgSkill26Map, heroId, () => forHero(row, info, heroId, Language.Battle.SpSkillDesc1));
};

const arriveRaised: Convert = (row, info, target) => {
  const heroId = target ?? any(candidates(info)) ?? info.data.LineUp(info.tag)[0];
  if (!heroId) return undefined;
  return kept(info.CfgSkill27Map, heroId, () => forHero(row, info, heroId, Language.Battle.SpSkillDesc2));
};

const strengthenRace: Convert = (row, info, target, heroes = info.data.LineUp(info.tag)) => {
  const races = new Set(heroes.map((id) => heroRow(id)?.hero_race ?? 0).filter(Boolean));
  const race = target ?? any([...races]);
  if (!race) return undefined;
  return kept(info.CfgSkill525Map, race, () => ({
    ...row,
    // The number is filled in where the entry is shown: it grows with each one owned.
    word: Format(Language.Battle.SpSkillDesc3, Language.Hero.Race[race] ?? '', '{0}'),
    icon_res_id: `hero_race_${race}`,
    pram2: race,
  }));
};

const turnInto: Convert = (row, info) => {
  const heroes = info.data.LineUp(info.tag);
  if (heroes.length < 2) return undefined;
  const [from = 0, to = 0] = MathHelper.GetRandomNumList(0, heroes.length - 1, 2).map((i) => heroes[i] ?? 0);
  const name = (id: number): string => heroName(heroRow(id));
  return { ...row, word: Format(Language.Battle.SpSkillDesc4, name(from), name(to)), pram1: from, pram2: to };
};

/** By the kind of the entry. What is offered of these is never the row of the table. */
export const SpecialSkillConvert: Readonly<Partial<Record<number, Convert>>> = {
  [BattleSkillType.UpHero]: raise,
  [BattleSkillType.ChuXianJiuShengJi]: arriveRaised,
  [BattleSkillType.ShuXingShangHaiTiSheng]: strengthenRace,
  [BattleSkillType.AAToBB]: turnInto,
};

/** Whether entry 26 or 27 could still be made for somebody who is not on offer yet. */
export function IsCanAddSpSkill(id: number, info: BattleInfo, offered: readonly CfgSkillData[]): boolean {
  const heroes = info.data.LineUp(info.tag);
  if (id === SP_SKILL_ID_A && !heroes.some(hasFreshPieces)) return false;
  const made = id === SP_SKILL_ID_A ? info.CfgSkill26Map : info.CfgSkill27Map;
  const open = candidates(info);
  return heroes.some((hero) => {
    const entry = made.get(hero);
    return !entry || (open.includes(hero) && !offered.includes(entry));
  });
}
