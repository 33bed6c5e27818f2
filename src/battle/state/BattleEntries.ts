import { numbers } from '../../../config/row';
import { SMDTriggerNotify } from '../../core/base/SmartData';
import type { CfgSkillData } from '../../core/config/rows';
import { LogError } from '../../core/log/Debugger';
import { HeroData } from '../../core/model/HeroData';
import { heroLevelRow, heroRow } from '../../core/model/heroRows';
import { WeaponData } from '../../core/model/WeaponData';
import { MathHelper } from '../../core/util/MathHelper';
import { HeroSkillCell, HeroSkillShowType } from '../../ui/widget/cell/HeroSkillCell';
import { SP_SKILL_ID_A, SP_SKILL_ID_B, SP_SKILL_ID_C, SP_SKILL_ID_D } from './BattleConst';
import { BattleObjTag, BattleSkillSource } from './BattleEnums';
import type { BattleInfo } from './BattleInfo';
import { BattleTables } from './BattleTables';
import { BattleSkillHandle, SkillIsCanAddCheckFunc } from './entryHandlers';
import { BattleOutside } from './outside';
import type { HeroRecord } from './rows';
import { RunningBattle } from './RunningBattle';
import { IsCanAddSpSkill, SpecialSkillConvert } from './specialEntries';

/** An entry that can be drawn, and how likely that is. */
export interface SkillRate {
  /** 0 once it is out of this draw. */
  skill_id: number;
  rate: number;
}

/** What a draw was asked for. */
export interface RandomSkillRecord {
  /** A colour for each place, 0 for any. */
  quas: readonly number[];
  group_id: number;
  /** The line-up's own entries take part. */
  is_get_hero: boolean;
}

/** A place whose entry is already on offer is drawn anew; after so many times the next free one is taken. */
const DRAWS = 20;

const idsOf = (cell: string | number | undefined): number[] => numbers(cell ?? '').filter((id) => id > 0);

/** The skill entries of a battle: who owns which, and how offers are drawn. */
export abstract class BattleEntries extends BattleTables {
  /** The last draw, as long as the player may ask for another one in its place. */
  randomSkillRecord: RandomSkillRecord | undefined;
  /** The one for which the player has asked for other cards. */
  flushedRecord: RandomSkillRecord | undefined;

  abstract GetBattleInfo(side?: BattleObjTag): BattleInfo;

  IsHasSkill(id: number, side = BattleObjTag.Player): boolean {
    return this.IsHasSkillByData(this.GetSkillCfg(id), side);
  }

  /** For entries that were made for one hero or race, which are owned apart from their row. */
  IsHasSkillByData(entry: CfgSkillData | undefined, side = BattleObjTag.Player): boolean {
    return entry !== undefined && this.GetBattleInfo(side).skillListMap.has(entry);
  }

  GetSkillCount(entry: CfgSkillData | undefined, side = BattleObjTag.Player): number {
    return (entry && this.GetBattleInfo(side).skillListMap.get(entry)) ?? 0;
  }

  /** Runs the action with the entry's row if the side owns it. */
  HandleSkill(id: number, action: (entry: CfgSkillData) => void, side: BattleObjTag): boolean {
    return this.HandleCountSkill(id, action, side);
  }

  HandleCountSkill(id: number, action: (entry: CfgSkillData, count: number) => void, side: BattleObjTag): boolean {
    const entry = this.GetSkillCfg(id);
    const count = this.GetSkillCount(entry, side);
    if (entry && count > 0) action(entry, count);
    return count > 0;
  }

  /** Whether the player owns entry 26 or 27 for this hero. */
  IsHasSpSkill(id: number, heroId: number): boolean {
    const { CfgSkill26Map, CfgSkill27Map } = this.battleInfo;
    if (id === SP_SKILL_ID_A) return this.IsHasSkillByData(CfgSkill26Map.get(heroId));
    return id === SP_SKILL_ID_B && this.IsHasSkillByData(CfgSkill27Map.get(heroId));
  }

  /** The player's entries for lists. With `knownOnly`, without those that no table holds. */
  GetShowSkillListData(knownOnly = false): HeroSkillCell[] {
    const owned = [...this.battleInfo.skillListMap];
    const shown = knownOnly ? owned.filter(([entry]) => this.GetSkillCfg(entry.skill_id)) : owned;
    return shown.map(
      ([cfg, count]) =>
        new HeroSkillCell({
          skill_id: cfg.skill_id,
          count,
          showType: count > 1 ? HeroSkillShowType.Count : HeroSkillShowType.Value,
          cfg,
        }),
    );
  }

  /** A side gains an entry: it has its effect, and is owned unless that was all. */
  AddSkill(entry: CfgSkillData, side = BattleObjTag.Player): void {
    const scene = RunningBattle.Inst().GetBattleScene(side);
    const info = this.GetBattleInfo(side);
    const handle = BattleSkillHandle[entry.skill_type];
    if (handle) LogError('触发词条', entry.skill_id, entry.word);
    else LogError('词条Func为空', entry.skill_type);
    const kept = handle?.(entry, scene, info) ?? true;
    if (kept) this.CountSkill(kept === true ? entry : kept, 1, info);
    if (entry.hero_id > 0) scene?.SanSuoHero(entry.hero_id);
  }

  /** Owns an entry without its effect. */
  CountSkill(entry: CfgSkillData, count: number, info: BattleInfo): void {
    info.skillListMap.set(entry, (info.skillListMap.get(entry) ?? 0) + count);
    SMDTriggerNotify(info, 'skillListMap');
  }

  /**
   * The entry of an id as it is owned. Those that are made for one hero or race need to know for whom; only they can be
   * missing although their row exists.
   */
  MakeSkill(id: number, param?: number, info: BattleInfo = this.battleInfo): CfgSkillData | undefined {
    const row = this.GetSkillCfg(id);
    const convert = row && SpecialSkillConvert[row.skill_type];
    return convert ? convert(row, info, param || undefined) : row;
  }

  /** Draws an offer: one entry for each colour of `quas`, none twice. */
  RandomSkillList(quas: readonly number[], groupId: number, isGetHero = false): CfgSkillData[] {
    console.log('随机词条组id == ', groupId, quas);
    const prepared = this.battleInfo.GetGuideSkillData();
    if (prepared) return prepared;
    this.randomSkillRecord = { quas, group_id: groupId, is_get_hero: isGetHero };
    const group = this.GetGlobalSkillRateList(groupId);
    const own = isGetHero ? this.GetHeroSkillRateList() : [];
    const leave = this.GetSkillRateCfg()?.rate ?? 0;
    const offer: CfgSkillData[] = [];
    for (const color of quas) {
      // Chance is asked only where it can decide.
      const useGroup = !this.IsHasSkillByQua(own, color) || MathHelper.RandomResult(leave);
      const entry = this.drawPlace(useGroup ? group : own, color, offer) ?? this.fill(group, color, offer);
      if (entry) offer.push(entry);
    }
    return offer;
  }

  /** The entries of a group that can be drawn now. */
  GetGlobalSkillRateList(groupId: number): SkillRate[] {
    return this.GetSkillGroupCfg(groupId)
      .filter(({ skill_id }) => this.IsCanAddSkill(this.GetSkillCfg(skill_id)))
      .map(({ skill_id, rate }) => ({ skill_id, rate }));
  }

  /** The line-up's own entries; those of one colour share its weight. */
  GetHeroSkillRateList(): SkillRate[] {
    const cfg = this.GetSkillRateCfg();
    const weights = [0, cfg?.hero_color1_rate ?? 0, cfg?.hero_color2_rate ?? 0, cfg?.hero_color3_rate ?? 0];
    const entries = this.GetSkillDataInHero().filter((entry) => this.IsCanAddSkill(entry));
    const counts = [0, 0, 0, 0];
    for (const { color } of entries) counts[color] = (counts[color] ?? 0) + 1;
    return entries.map(({ skill_id, color }) => ({ skill_id, rate: (weights[color] ?? 0) / (counts[color] ?? 1) }));
  }

  GetSkillDataInHero(): CfgSkillData[] {
    const heroes = this.battleInfo.in_battle_heros.filter((id) => id > 0);
    return this.GetSkillDataByHeroInfos(
      heroes.map((heroId) => ({ heroId, heroLevel: this.battleInfo.GetHeroLevel(heroId) })),
    );
  }

  /** What these heroes bring by their levels and genes, as their weapons change it. An arena lends heroes of level 0. */
  GetSkillDataByHeroInfos(heroes: readonly HeroRecord[], isArena = false): CfgSkillData[] {
    const level = ({ heroId, heroLevel }: HeroRecord): number =>
      isArena && heroLevel === 0 ? BattleOutside.Inst().LentHeroLevel(heroId) : heroLevel;
    const entries = heroes.flatMap((hero) => [
      ...idsOf(heroLevelRow(hero.heroId, level(hero))?.skill),
      ...idsOf(heroRow(hero.heroId)?.hiden_skill),
      ...(HeroData.Inst().GetGeneSuitSkill(hero.heroId) ?? []),
    ]);
    return this.UseWeaponSkill(entries.flatMap((id) => this.GetSkillCfg(id) ?? []));
  }

  /** A weapon makes a stronger entry of some of its hero's. */
  UseWeaponSkill(entries: CfgSkillData[]): CfgSkillData[] {
    const weapons = WeaponData.Inst();
    if (!weapons.IsOpen()) return entries;
    const heroes = HeroData.Inst();
    return entries.map((entry) => {
      const skill = weapons.GetWeaponSkillCfg(entry.skill_id);
      const steps = heroes.GetHeroInfo(entry.hero_id)?.horcruxesSteps;
      if (!skill || !steps || !weapons.IsWeaponSkillUnlcok(skill, steps)) return entry;
      const id = weapons.IsWeaponSkillUnlcok2(skill, entry.hero_id)
        ? skill.horcruxes_skill_id2
        : skill.horcruxes_skill_id;
      return this.GetSkillCfg(id) ?? entry;
    });
  }

  /** Whether the player could gain this entry now. */
  IsCanAddSkill(entry: CfgSkillData | undefined): boolean {
    if (!entry || this.GetSkillCount(entry) >= entry.superposition) return false;
    if (!idsOf(entry.appear).every((id) => this.isOwnedInAnyForm(id))) return false;
    if (idsOf(entry.needless_with).some((id) => this.isOwnedInAnyForm(id))) return false;
    const { battleInfo } = this;
    const beside = idsOf(entry.hero_link);
    if (beside.length > 0 && !beside.some((id) => battleInfo.in_battle_heros.includes(id))) return false;
    if (entry.entry_source === BattleSkillSource.Institute && !battleInfo.institute_skills.has(entry.skill_id))
      return false;
    return SkillIsCanAddCheckFunc[entry.skill_type]?.(battleInfo, entry) ?? true;
  }

  IsCanAddSpSkill(id: number, offered: readonly CfgSkillData[]): boolean {
    return IsCanAddSpSkill(id, this.battleInfo, offered);
  }

  IsHasSkillByQua(pool: readonly SkillRate[], color: number): boolean {
    return pool.some(({ skill_id }) => skill_id > 0 && this.isColor(skill_id, color));
  }

  /** Draws by weight and takes the entry out of the pool, unless it can be made again for another hero. */
  GetRandomSkill(pool: SkillRate[], color: number): CfgSkillData | undefined {
    const candidates = pool.filter(({ skill_id }) => skill_id > 0 && this.isColor(skill_id, color));
    let roll = MathHelper.GetRandomNum(
      0,
      candidates.reduce((sum, { rate }) => sum + rate, 0),
    );
    // Weights may be fractions, so their sum can miss the highest roll: it belongs to the last one.
    const drawn = candidates.find(({ rate }) => (roll -= rate) <= 0) ?? candidates.at(-1);
    if (!drawn) return undefined;
    const { skill_id } = drawn;
    if (skill_id !== SP_SKILL_ID_A && skill_id !== SP_SKILL_ID_B) pool.splice(pool.indexOf(drawn), 1);
    return this.MakeSkill(skill_id);
  }

  /** A weapon puts a later form in an entry's place; what builds on the entry must still be offered. */
  private isOwnedInAnyForm(id: number): boolean {
    const later = WeaponData.Inst().GetWeaponSkillCfg(id);
    const forms = later ? [id, later.horcruxes_skill_id, later.horcruxes_skill_id2] : [id];
    return forms.some((form) => this.IsHasSkill(form));
  }

  private isColor(id: number, color: number): boolean {
    return color === 0 || this.GetSkillCfg(id)?.color === color;
  }

  private drawPlace(pool: SkillRate[], color: number, offer: readonly CfgSkillData[]): CfgSkillData | undefined {
    for (const id of [SP_SKILL_ID_A, SP_SKILL_ID_B]) {
      if (pool.every((item) => item.skill_id !== id) || this.IsCanAddSpSkill(id, offer)) continue;
      for (const item of pool) if (item.skill_id === id) item.skill_id = 0;
    }
    for (let i = 0; i < DRAWS; i++) {
      const entry = this.GetRandomSkill(pool, color);
      if (!entry) break;
      if (!offer.includes(entry)) return entry;
    }
    return undefined;
  }

  /** An offer always has its three entries: where a pool has run out, the next plain ones that help are taken. */
  private fill(group: readonly SkillRate[], color: number, offer: readonly CfgSkillData[]): CfgSkillData | undefined {
    const special = [SP_SKILL_ID_A, SP_SKILL_ID_B, SP_SKILL_ID_C, SP_SKILL_ID_D];
    const plain = (id: number): CfgSkillData | undefined => {
      const entry = special.includes(id) ? undefined : this.GetSkillCfg(id);
      return entry && !offer.includes(entry) && this.IsCanAddSkill(entry) ? entry : undefined;
    };
    const inGroup = group.flatMap(({ skill_id }) => plain(skill_id) ?? []);
    const found = inGroup.find((entry) => entry.color === color) ?? inGroup[0];
    if (found) return found;
    for (let id = 1; this.GetSkillCfg(id); id++) {
      const entry = plain(id);
      if (entry?.hero_id === 0 && BattleSkillHandle[entry.skill_type]) return entry;
    }
    return undefined;
  }
}
