import { type PB_HeroNode, PB_SCGeneInfo, PB_SCHeroInfo, type PB_SCTodayGainInfo } from '#proto';
import { CreateSMD, flip, smartdata } from '../base/SmartData';
import { ItemColor } from '../enums/Items';
import { Views } from '../mod/Views';
import { BagData, isHeld } from './BagData';
import { HeroDataModel } from './HeroDataModel';
import { HeroGenes } from './HeroGenes';
import { allHeroRows, heroRow, type HeroRow } from './heroRows';
import type { ItemRecord } from './Item';
import { OwnedHeroes } from './OwnedHeroes';
import { RoleData } from './RoleData';
import { WeaponItemModel } from './WeaponItemModel';

/** Marks in the hero list: a title, with the heroes behind it. */
export enum HeroLock {
  unlock = -2,
  latching = -1,
}

export enum HeroRaceType {
  WuLi = 1,
  Shui,
  An,
  Du,
  Huo,
  Tu,
  Gunag,
}

class HeroResultFlush {
  /** The hero that was selected before the present one. */
  @smartdata selectHeroFlush = 0;
  @smartdata heroInfoFlush = false;
  @smartdata heroBattle = false;
  @smartdata geneInfoFlush = false;
  @smartdata todayGainFlush = false;
}

/** The player's heroes: what they are, what they need, and what has just become of them. */
export class HeroData extends HeroGenes {
  readonly ResultData = CreateSMD(HeroResultFlush);
  TodayGainInfo: PB_SCTodayGainInfo | undefined;
  private selected: number | undefined;
  private waiting = 0;

  /** `sendType` 0 brings all heroes, anything else one that is new or has grown; that is celebrated. */
  setHeroInfo(message: PB_SCHeroInfo): void {
    const [node] = message.heroList;
    if (message.sendType === 0) OwnedHeroes.Inst().heroInfo = message;
    else if (node) this.updateHero(node);
    flip(this.ResultData, 'heroInfoFlush');
  }

  /** `sendType`: all genes 0, or one that was added 1, changed 2, removed 3. */
  setHeroGeneInfoResult(message: PB_SCGeneInfo): void {
    const owned = OwnedHeroes.Inst();
    const [node] = message.geneList;
    const at = owned.genes.findIndex((one) => one.geneIndex === node?.geneIndex);
    const held = owned.genes[at];
    if (message.sendType === 0) owned.geneInfo = message;
    else if (node && message.sendType === 1) owned.genes.push(node);
    else if (node && held && message.sendType === 2) {
      if (held.geneId !== node.geneId) Views.Inst().OpenView('GeneLevelUpView', [held, node]);
      owned.genes[at] = node;
    } else if (held && message.sendType === 3) owned.genes.splice(at, 1);
    flip(this.ResultData, 'geneInfoFlush');
  }

  SetTodayGainInfo(message: PB_SCTodayGainInfo): void {
    this.TodayGainInfo = message;
    flip(this.ResultData, 'todayGainFlush');
  }

  get HeroInfo(): PB_SCHeroInfo {
    return OwnedHeroes.Inst().heroInfo;
  }

  get GeneInfo(): PB_SCGeneInfo {
    return OwnedHeroes.Inst().geneInfo;
  }

  get HeroList(): readonly PB_HeroNode[] {
    return OwnedHeroes.Inst().heroes;
  }

  GetHeroInfo(heroId: number): PB_HeroNode | undefined {
    return OwnedHeroes.Inst().hero(heroId);
  }

  GetHeroLevel(heroId: number): number {
    return OwnedHeroes.Inst().level(heroId);
  }

  /** Whether any hero has reached the level. */
  IsHeroLevel(level: number): boolean {
    return this.HeroList.some((hero) => hero.heroLevel >= level);
  }

  IsHeroLevelMax(heroId: number): boolean {
    return this.GetHeroLevel(heroId) >= (heroRow(heroId)?.level_max ?? 0);
  }

  GetInBattleHeros(): readonly number[] {
    return RoleData.Inst().InfoRoleFightList;
  }

  /** By the place in the line-up; a hero that is not owned fights at level 1. */
  GetInBattleHeroInfos(): (PB_HeroNode | { heroId: number; heroLevel: number })[] {
    return this.GetInBattleHeros().map((heroId) => this.GetHeroInfo(heroId) ?? { heroId, heroLevel: 1 });
  }

  /** What all heroes together are worth in the hero pool. */
  GetHeroIntegral(): number {
    const worth = ({ heroId, heroLevel }: PB_HeroNode): number =>
      this.GetHeroIntegralLevelCfg(heroRow(heroId)?.hero_color ?? 0, heroLevel)?.hero_integral ?? 0;
    return this.HeroList.reduce((sum, hero) => sum + worth(hero), 0);
  }

  GetHeroDebris(itemId: number): number {
    return BagData.Inst().GetItemNum(itemId);
  }

  /** The pieces for the next step: to activate the hero, or to raise its level. */
  GetDebrisConsume(heroId: number): readonly Required<Pick<ItemRecord, 'item_id' | 'num'>>[] {
    const level = this.GetHeroLevel(heroId);
    return (level === 0 ? heroRow(heroId)?.jihuo : this.GetHeroLevelCfg(heroId, level)?.upgrade2) ?? [];
  }

  GetHeroColorDebris(color: number): { item: HeroRow['jihuo'][number] | undefined; isLock: boolean; isMax: boolean }[] {
    const rows = allHeroRows().filter((row) => row.hero_color === color);
    return rows.map(({ hero_id, jihuo: [item] }) => ({
      item,
      isLock: this.IsHeroLock(hero_id),
      isMax: this.IsHeroLevelMax(hero_id),
    }));
  }

  /** What a piece of any hero of the colour can turn out to be: a fully grown one only when no other is open. */
  GetRandomDebris(color: number): ReturnType<HeroData['GetHeroColorDebris']> {
    const all = this.GetHeroColorDebris(color);
    const growing = all.filter(({ isMax }) => !isMax);
    return growing.some(({ isLock }) => isLock) ? growing : all;
  }

  GetHeroColorDebrisLock(color: number): number {
    return this.GetHeroColorDebris(color).filter((one) => one.isLock).length;
  }

  /** True, whatever its name says, when the hero is owned or can be obtained. */
  IsHeroLock(heroId: number): boolean {
    const row = heroRow(heroId);
    if (!row) return false;
    if (this.GetHeroLevel(heroId) > 0 || this.GetHeroDebris(row.jihuo[0]?.item_id ?? 0) > 0) return true;
    return row.unlock_type !== 1 && RoleData.Inst().IsBarrierPass(row.unlock);
  }

  /** It is not owned, and there are enough of its pieces. */
  CanWake(heroId: number): boolean {
    const [cost] = heroRow(heroId)?.jihuo ?? [];
    return this.GetHeroLevel(heroId) === 0 && cost !== undefined && this.GetHeroDebris(cost.item_id) >= cost.num;
  }

  /** It is owned, and there is all that its next level takes. */
  CanRaise(heroId: number): boolean {
    const cost = this.GetHeroLevelCfg(heroId, this.GetHeroLevel(heroId));
    return cost !== undefined && !this.IsHeroLevelMax(heroId) && [...cost.upgrade, ...cost.upgrade2].every(isHeld);
  }

  /** The heroes outside the line-up: each mark is followed by the ids that it stands for. */
  GetHeroListData(): (HeroLock | number[])[] {
    const inBattle = this.GetInBattleHeros();
    const rows = allHeroRows().filter((row) => !inBattle.includes(row.hero_id));
    const level = (row: HeroRow): number => this.GetHeroLevel(row.hero_id);
    const open = rows.filter((row) => this.IsHeroLock(row.hero_id));
    const closed = rows.filter((row) => !open.includes(row));
    open.sort((a, b) => level(b) - level(a) || b.hero_color - a.hero_color);
    closed.sort((a, b) => a.unlock_type - b.unlock_type || a.unlock - b.unlock);
    const group = (mark: HeroLock, list: readonly HeroRow[]) =>
      list.length > 0 ? [mark, list.map((row) => row.hero_id)] : [];
    return [...group(HeroLock.unlock, open), ...group(HeroLock.latching, closed)];
  }

  /** 1 when a hero can be activated or raised, or the weapon of a hero from purple on activated. */
  GetAllRed(): number {
    const due = allHeroRows().some(({ hero_id, hero_color, jihuo }) => {
      const needed = this.GetDebrisConsume(hero_id)[0]?.num;
      const enough = needed !== undefined && this.GetHeroDebris(jihuo[0]?.item_id ?? 0) >= needed;
      if (enough && !this.IsHeroLevelMax(hero_id)) return true;
      return hero_color >= ItemColor.Purple && WeaponItemModel.Create(hero_id)?.GetActiveFlag() === 1;
    });
    return due ? 1 : 0;
  }

  /** The total damage is not shown at present. */
  GetDamageOpen(): boolean {
    return false;
  }

  GetAllHeroDamage(): number {
    if (!this.GetDamageOpen()) return 0;
    const damage = (hero: PB_HeroNode): number => this.GetHeroLevelCfg(hero.heroId, hero.heroLevel)?.damage ?? 0;
    return this.HeroList.reduce((sum, hero) => sum + damage(hero), 0);
  }

  /** Tells the watchers of `selectHeroFlush` which hero is selected no longer. */
  set selectHeroId(heroId: number) {
    const before = this.selected;
    this.selected = heroId;
    if (before !== undefined && before !== heroId) this.ResultData.selectHeroFlush = before;
  }

  get SelectHeroId(): number {
    return this.ResultData.selectHeroFlush;
  }

  /** The hero that waits for a place in the line-up. Giving the place up, with 0, tells nobody. */
  get heroBattleid(): number {
    return this.waiting;
  }

  set heroBattleid(heroId: number) {
    const tell = heroId !== 0 && heroId !== this.waiting;
    this.waiting = heroId;
    if (tell) flip(this.ResultData, 'heroBattle');
  }

  override onSwitch(): void {
    const owned = OwnedHeroes.Inst();
    owned.heroInfo = PB_SCHeroInfo.create();
    owned.geneInfo = PB_SCGeneInfo.create();
    this.TodayGainInfo = undefined;
    this.selected = undefined;
    this.waiting = 0;
    const { ResultData } = this;
    flip(ResultData, 'heroInfoFlush', 'geneInfoFlush', 'todayGainFlush');
  }

  private updateHero(node: PB_HeroNode): void {
    const { heroes } = OwnedHeroes.Inst();
    const at = heroes.findIndex((one) => one.heroId === node.heroId);
    const held = heroes[at];
    if (held) heroes[at] = node;
    else heroes.push(node);

    const open = Views.Inst().OpenView;
    if (!held) open('HeroActivateView', new HeroDataModel(node.heroId));
    else if (held.heroLevel < node.heroLevel) open('HeroLevelUpView', new HeroDataModel(node.heroId));
    if (!held) return;
    const weapon = WeaponItemModel.Create(node.heroId);
    if (held.horcruxesLevel === 0 && node.horcruxesLevel === 1) open('WeaponActiveView', weapon);
    else if (held.horcruxesSteps > 0 && node.horcruxesSteps > held.horcruxesSteps) open('WeaponBreakSuccView', weapon);
  }
}
