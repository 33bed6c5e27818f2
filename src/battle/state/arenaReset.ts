/*
 * Prepares one side of an arena fight from the record that BattleOutside holds for its tag.
 * resetArena names the heroes, adds the chosen entries, then puts genes, weapons, talents, the
 * side's damage bonus and the skin on top, and for some opponents a table row of extra strength.
 * Skins and those opponents share the GAINS table, while crit is handled apart from it. Gains are
 * added to what skillAttri already holds, so a second run on the same attributes would count them
 * twice.
 */
import { Cfg } from '../../core/config/Cfg';
import { HeroData, HeroRaceType } from '../../core/model/HeroData';
import { heroRow } from '../../core/model/heroRows';
import { SetDNAAttri, SetInstituteAttri, SetWeaponAttri } from './accountBonuses';
import { BattleObjTag } from './BattleEnums';
import type { BattleInfo } from './BattleInfo';
import type { BattleSkillAttriData } from './BattleSkillAttriData';
import { type ArenaSide, BattleOutside } from './outside';

/** Opponents below this id are the server's own. */
const FIRST_ROLE = 65535;

type Gain = (skillAttri: BattleSkillAttriData, amount: number) => void;

/** What skins and the server's own opponents add to a side, by kind; `amount` is per 10000 but for the first. */
const GAINS: Readonly<Partial<Record<number, Gain>>> = {
  1: (skillAttri, amount) => void (skillAttri.attackValue += amount),
  2: (skillAttri, amount) => void (skillAttri.attackSpeedPercent += amount / 10000),
  3: (skillAttri, amount) => void (skillAttri.harmPercent += amount / 10000),
  5: (skillAttri, amount) => void (skillAttri.baojiScale += amount / 10000),
};
const CRIT = 4;
/** From here on a skin strengthens one race. */
const FIRST_RACE = 6;

/** The arena's scene places the heroes itself, so only what strengthens them is set here. */
export function resetArena(info: BattleInfo): void {
  const side = BattleOutside.Inst().Arena(info.tag);
  // Without a record for this tag nothing is set at all, not even the talents.
  if (!side) return;
  info.SetInFightHeros(side.heroes.filter(({ heroId }) => heroId > 0));
  addOffered(info, side);
  for (const hero of side.heroes) {
    if (hero.heroLevel <= 0) continue;
    // The player's own record may lack geneId; SetDNAAttri then takes the genes that the hero
    // wears.
    SetDNAAttri(info, hero.heroId, hero.geneId);
    // The player's weapon progress is read from HeroData, an opponent's from the arena record. A
    // hero that HeroData does not know gets no weapon.
    const own = info.tag === BattleObjTag.Player ? HeroData.Inst().GetHeroInfo(hero.heroId) : hero;
    if (own) SetWeaponAttri(info, own);
  }
  // A side without a talentList falls back to the role's own talents.
  SetInstituteAttri(info, side.talentList ?? BattleOutside.Inst().Talents());
  info.skillAttri.harmPercent += (side.heroDamage ?? 0) / 10000;
  SetSkinAttri(info, side.skinSeq);
  if (info.tag === BattleObjTag.Robot && side.roleId !== undefined && side.roleId < FIRST_ROLE)
    strengthenRobot(info, side.roleId);
}

/** The entries that were chosen before the fight. */
function addOffered(info: BattleInfo, { buffList }: ArenaSide): void {
  for (const id of buffList) {
    const entry = info.data.MakeSkill(id, undefined, info);
    if (entry) info.data.AddSkill(entry, info.tag);
  }
}

export function SetSkinAttri(info: BattleInfo, seq: number): void {
  const skin = Cfg.CfgArena?.pvp_skin.find((row) => row.seq === seq);
  if (!skin?.gain_param) return;
  const { gain_type, gain_param } = skin;
  // Kinds from 6 up count through the races: 6 gives WuLi itself, 7 the race numbered one higher.
  // A gain_param of 1500 adds 0.15.
  if (gain_type >= FIRST_RACE) SetHeroRaceAttri(info, gain_type - FIRST_RACE + HeroRaceType.WuLi, gain_param / 10000);
  else if (gain_type === CRIT) info.skillAttri.baoji += gain_param / 10000;
  else GAINS[gain_type]?.(info.skillAttri, gain_param);
}

export function SetHeroRaceAttri(info: BattleInfo, race: number, gain: number): void {
  for (const id of info.data.LineUp(info.tag))
    if (heroRow(id)?.hero_race === race) info.skillAttri.GetHeroAttriBuff(id).harmScale += gain;
}

function strengthenRobot({ skillAttri }: BattleInfo, seq: number): void {
  const robot = Cfg.CfgArena?.robot.find((row) => row.seq === seq);
  const amounts = robot?.buff_param.split('|') ?? [];
  for (const [i, type] of robot?.buff_type.split('|').map(Number).entries() ?? []) {
    // Types and amounts are paired by position: '1|3' with '50|2000' adds 50 to attackValue and
    // 0.2 to harmPercent. Number('') would be 0, so an empty or absent amount is turned into NaN
    // and skipped.
    const amount = Number(amounts[i] || NaN);
    if (Number.isNaN(amount)) continue;
    if (type === CRIT) skillAttri.baoji += amount / 100;
    else GAINS[type]?.(skillAttri, amount);
  }
}
