import { Cfg } from '../../core/config/Cfg';
import { CommonAttriType } from '../../core/enums/Battle';
import { isModOpen } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { HeroData } from '../../core/model/HeroData';
import { heroLevelRow } from '../../core/model/heroRows';
import { WeaponData } from '../../core/model/WeaponData';
import { GetCfgValue } from '../../core/util/CfgCommon';
import { BattleChallengeRuleType, BattleObjTag } from './BattleEnums';
import type { BattleInfo } from './BattleInfo';
import type { ArenaHero, ChallengeRule, TalentLevel } from './outside';
import type { CfgTalent } from './rows';
import { InstituteTalentHandle } from './startBonuses';

// What the player has gained outside battles, put on a side at the start of one.

/** Entries that only show what is in force; no table holds them. */
const SHOWN_ONLY = 99999;

export function addEntries(info: BattleInfo, ids: readonly number[]): void {
  for (const id of ids) {
    const entry = info.data.GetSkillCfg(id);
    if (entry) info.data.AddSkill(entry, info.tag);
  }
}

/** `geneIds`: an opponent's genes; without them, those that the player's hero wears. */
export function SetDNAAttri(info: BattleInfo, heroId: number, geneIds?: readonly number[]): void {
  if (heroId <= 0) return;
  const heroes = HeroData.Inst();
  const genes = geneIds ? heroes.GetGeneAttriBuffByItem(geneIds) : heroes.GetGeneAttriBuff(heroId);
  const buff = info.skillAttri.GetHeroAttriBuff(heroId);
  buff.harmValue += genes.harmValue;
  buff.harmScale += genes.harmScale / 10000;
  buff.baoji += genes.baoji / 100;
  buff.baojiScale += genes.baojiScale / 10000;
  buff.attackSpeed += genes.attackSpeedScale / 10000;
}

/** A weapon brings attack, attack speed, and an entry of its own when the hero is strong enough for it. */
export function SetWeaponAttri(info: BattleInfo, hero: ArenaHero): void {
  const { heroId, horcruxesSteps, horcruxesLevel } = hero;
  if (info.data.isUseSave || heroId <= 0 || !horcruxesSteps || !horcruxesLevel) return;
  const weapons = WeaponData.Inst();
  const weapon = weapons.GetWeaponBaseCfgByHeroId(heroId);
  if (!weapon) return;
  const buff = info.skillAttri.GetHeroAttriBuff(heroId);
  const values = weapons.GetAttValues(weapons.GetWeaponUpCfg(weapon.horcruxes_id, horcruxesSteps, horcruxesLevel));
  const entry = info.data.GetSkillCfg(weapon.exclusive_skill_id);
  if (entry) {
    const own = info.tag === BattleObjTag.Player;
    const value = (own ? HeroData.Inst().GetHeroAllAttriBuff(heroId, true) : opponentValues(hero, values))[entry.pram1];
    const needed = entry.pram1 === CommonAttriType.HarmValue ? entry.pram2 : entry.pram2 * 100;
    if ((value ?? 0) >= needed) {
      info.data.AddSkill(entry, info.tag);
      buff.harmValue += entry.pram3 / 100;
    }
  }
  buff.harmValue += values[CommonAttriType.HarmValue] ?? 0;
  buff.attackSpeed += (values[CommonAttriType.AttackSpeedScale] ?? 0) / 10000;
}

/** By attribute type, as `GetHeroAllAttriBuff` counts for the player's own heroes. */
function opponentValues({ heroId, heroLevel, geneId = [] }: ArenaHero, weapon: readonly number[]): number[] {
  const genes = HeroData.Inst().GetGeneAttriBuffByItem(geneId);
  const attack = heroLevelRow(heroId, heroLevel)?.att ?? 0;
  return [
    0,
    genes.harmValue + attack + (weapon[CommonAttriType.HarmValue] ?? 0),
    genes.attackSpeedScale + (weapon[CommonAttriType.AttackSpeedScale] ?? 0),
    genes.harmScale,
    genes.baoji,
    genes.baojiScale,
  ];
}

/** The institute's talents, and for each kind the best one among the entries that the player sees. */
export function SetInstituteAttri(info: BattleInfo, talents: readonly TalentLevel[]): void {
  const rows = GetAllActiveCfg2(talents);
  const best = new Map<number, CfgTalent>();
  const rank = ({ color, level }: CfgTalent): number => 100 * color + level;
  for (const row of rows) {
    InstituteTalentHandle[row.talent_type]?.(row, info);
    const held = best.get(row.talent_type);
    if (row.battle_show === 1 && (!held || rank(row) > rank(held))) best.set(row.talent_type, row);
  }
  for (const row of best.values()) info.data.AddSkill(ConvertBattleSkill(row), info.tag);
}

/** The rows of anybody's talents. While the player's own institute is closed, an opponent's do not count either. */
function GetAllActiveCfg2(talents: readonly TalentLevel[]): CfgTalent[] {
  if (!isModOpen(Mod.Institute.View)) return [];
  return talents.flatMap(
    ({ talentId, talentLevel }) =>
      Cfg.CfgInstitute?.talent.find((row) => row.talent_id === talentId && row.level === talentLevel) ?? [],
  );
}

const ConvertBattleSkill = ({ color, describe, res_id }: CfgTalent) => ({
  skill_id: SHOWN_ONLY,
  skill_type: 0,
  color,
  name: '',
  word: describe,
  appear: '',
  pram1: 0,
  pram2: 0,
  pram3: 0,
  pram4: 0,
  hero_id: 0,
  icon_num: '',
  icon_res_id: res_id,
  hero_link: '',
  needless_with: '',
  superposition: 1,
  entry_source: 0,
});

const RULES = {
  [BattleChallengeRuleType.HeroAttackSpeed]: 'attackSpeedPercent',
  [BattleChallengeRuleType.JingYingMonsterHp]: 'jingyingHpPercent',
  [BattleChallengeRuleType.MonsterMoveSpeed]: 'monsterMoveParcent',
  [BattleChallengeRuleType.MonsterHp]: 'monsterHpPrecent',
  [BattleChallengeRuleType.HeroAttackHarm]: 'harmPercent',
} as const;

export function SetChallengeRule({ skillAttri }: BattleInfo, { rule_type, pram1 }: ChallengeRule): void {
  const field = GetCfgValue(RULES, rule_type);
  if (field) skillAttri[field] += pram1 / 10000;
}
