/*
 * Three tables of handlers, keyed by the type numbers of relics, of today's gain and of institute
 * talents. A handler changes the info or its skillAttri directly and returns nothing, so calling
 * it twice grants the bonus twice. resetSide looks up the first two tables and passes over a
 * number that has no handler. The units differ from handler to handler: hundredths,
 * ten-thousandths or plain counts.
 */
import type { BaseBattleScene } from './BaseBattleScene';
import { MAX_MAP_ROW } from './BattleConst';
import type { BattleInfo } from './BattleInfo';
import type { CfgRelicSkill, CfgTalent } from './rows';

/** Relics of the temple. */
export enum BattleOtherSkillType {
  /**
   * These numbers are compared with the skill_type of a relic, so the order of the members
   * matters: a new one in the middle would shift those after it.
   */
  AddStepNumInStart = 1,
  AddAttackSpeed,
  AddHarm,
  AddHeroSelect,
  LowerMonsterHp,
  Box,
  /**
   * Box is 6, and the count goes on from 9 here, so the last three are 10, 11 and 12.
   */
  LowerMonsterSpeed = 9,
  LowerBossHp,
  AddHeroZhongJi,
  MapAddRow,
}

type RelicHandler = (relic: CfgRelicSkill, scene: BaseBattleScene | undefined, info: BattleInfo, count: number) => void;

/**
 * The count is how many of the relic there are; most effects grow with it.
 */
export const BattleOtherSkillHandle: Readonly<Partial<Record<number, RelicHandler>>> = {
  [BattleOtherSkillType.AddStepNumInStart]: ({ pram1 }, _, info, count) => info.AddStepNum(pram1 * count),
  [BattleOtherSkillType.AddAttackSpeed]: ({ pram1 }, _, { skillAttri }, count) => {
    // Two relics with a pram1 of 10 add 0.2.
    skillAttri.attackSpeedPercent += (pram1 / 100) * count;
  },
  [BattleOtherSkillType.AddHarm]: ({ pram1 }, _, { skillAttri }, count) => {
    skillAttri.harmPercent += (pram1 / 100) * count;
  },
  [BattleOtherSkillType.LowerMonsterHp]: ({ pram1 }, _, { skillAttri }, count) => {
    // Touches only xiaoguaiHpPercent; the health of bosses has a handler of its own.
    skillAttri.xiaoguaiHpPercent -= (pram1 / 100) * count;
  },
  [BattleOtherSkillType.Box]: ({ pram1, pram2 }, scene, _, count) => {
    // Two relics with a pram1 of 3 add six boxes, each with pram2. Without a scene or a board none
    // is added.
    for (let i = 0; i < count * pram1; i++) scene?.board?.AddPreBox(pram2);
  },
  // Once, however many there are.
  [BattleOtherSkillType.LowerMonsterSpeed]: ({ pram1 }, _, { skillAttri }) => {
    skillAttri.monsterMoveParcent -= pram1 / 100;
  },
  [BattleOtherSkillType.LowerBossHp]: ({ pram1 }, _, { skillAttri }, count) => {
    skillAttri.bossHpPercent -= (pram1 / 100) * count;
  },
  [BattleOtherSkillType.AddHeroZhongJi]: ({ pram1 }, _, { skillAttri }, count) => {
    // Added as a plain number, without the division by 100 of its neighbours.
    skillAttri.zhongji += pram1 * count;
  },
  [BattleOtherSkillType.MapAddRow]: (_, __, info, count) => {
    // Stops at MAX_MAP_ROW. The shape test of a save refuses a larger mapRow, and the whole battle
    // with it.
    info.mapRow = Math.min(MAX_MAP_ROW, info.mapRow + count);
  },
};

/** What today's race gains. */
export enum HeroBattleDayBuffType {
  /**
   * Matched against the numbers in gain_type, which resetSide reads from the table.
   */
  Harm = 1,
  AttackSpeed,
  AttHarm,
  BaoJiLv,
  BaoJiShangHai,
}

type DayBuffHandler = (heroId: number, value: number, info: BattleInfo) => void;

/**
 * Serves both Harm and AttHarm, so a day with both adds both to the same harmScale. The value is
 * in ten-thousandths: 1500 adds 0.15 for this one hero.
 */
const strengthen: DayBuffHandler = (heroId, value, { skillAttri }) => {
  skillAttri.GetHeroAttriBuff(heroId).harmScale += value / 10000;
};

export const HeroBattleDayBuffHandle: Readonly<Partial<Record<number, DayBuffHandler>>> = {
  [HeroBattleDayBuffType.Harm]: strengthen,
  [HeroBattleDayBuffType.AttackSpeed]: (heroId, value, { skillAttri }) => {
    skillAttri.GetHeroAttriBuff(heroId).attackSpeed += value / 10000;
  },
  [HeroBattleDayBuffType.AttHarm]: strengthen,
  [HeroBattleDayBuffType.BaoJiLv]: (heroId, value, { skillAttri }) => {
    skillAttri.GetHeroAttriBuff(heroId).baoji += value / 100;
  },
  [HeroBattleDayBuffType.BaoJiShangHai]: (heroId, value, { skillAttri }) => {
    skillAttri.GetHeroAttriBuff(heroId).baojiScale += value / 10000;
  },
};

/** Talents of the institute; those that are missing here help outside battles. */
export enum InstituteTalentType {
  /**
   * Counts from 0, unlike the two enums above.
   */
  Skill,
  AttackValue,
  AttackSpeed,
  AttackHarm,
  BaoJi,
  BaojiScale,
  InstituteTime,
  ExcavateNum,
  ExcavateResetTime,
  GemReward,
  BattleExp,
  StepNum,
  CoinRate,
}

type TalentHandler = (talent: CfgTalent, info: BattleInfo) => void;

/**
 * The void makes an arrow that ends in an assignment return nothing, as the type says.
 */
export const InstituteTalentHandle: Readonly<Partial<Record<number, TalentHandler>>> = {
  // The skill is only noted here. Being a set, institute_skills holds the same param once, however
  // often it is added.
  [InstituteTalentType.Skill]: ({ param }, { institute_skills }) => void institute_skills.add(param),
  [InstituteTalentType.AttackValue]: ({ param }, { skillAttri }) => void (skillAttri.attackValue += param),
  [InstituteTalentType.AttackSpeed]: ({ param }, { skillAttri }) =>
    void (skillAttri.attackSpeedPercent += param / 10000),
  [InstituteTalentType.AttackHarm]: ({ param }, { skillAttri }) => void (skillAttri.harmPercent += param / 10000),
  [InstituteTalentType.BaoJi]: ({ param }, { skillAttri }) => void (skillAttri.baoji += param / 10000),
  [InstituteTalentType.BaojiScale]: ({ param }, { skillAttri }) => void (skillAttri.baojiScale += param / 10000),
  [InstituteTalentType.BattleExp]: ({ param }, { skillAttri }) => void (skillAttri.monsterExpPercent += param / 10000),
  // A plain number of steps, not a share. The field holds a number despite its name, which is why
  // a save accepts both kinds for it.
  [InstituteTalentType.StepNum]: ({ param }, { skillAttri }) => void (skillAttri.isMieJieAddStep += param),
  [InstituteTalentType.CoinRate]: ({ param }, { skillAttri }) => void (skillAttri.coidRate += param / 10000),
};
