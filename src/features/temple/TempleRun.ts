import { PB_RALostTemplePubHero, PB_SCLostTempleInfo } from '#proto';
import type { HeroRecord } from '../../battle/state/rows';
import { Cfg } from '../../core/config/Cfg';
import { HeroData } from '../../core/model/HeroData';
import { DataBase } from '../../core/net/DataBase';
import { cellsOfStorey, isStep, LINE_UP_SLOTS, pubOffers, START_BLOCK, type TempleCell } from './templeRules';

export enum LostCellType {
  /** The line-up stands here. */
  My,
  Choosable,
  /** Not within reach yet. */
  Mist,
  /** Entered earlier on this storey. */
  Selected,
  Conceal,
}

/** Of a storey without cells. */
const USUAL_LINES = 22;

/** What follows from the state of a run: where the line-up stands, who is in it, and what it has found. */
export abstract class TempleRun extends DataBase {
  /** Whose cells the map shows. */
  difficulty = 1;

  abstract get Info(): PB_SCLostTempleInfo | undefined;

  // The map

  get Storey(): number {
    return this.Info?.nowStorey ?? 1;
  }

  /** 0 while the event of the cell that was entered last is still open. */
  get BlockPass(): number {
    return this.Info?.nowBlockPass ?? 0;
  }

  get MoveBlock(): readonly number[] {
    return this.Info?.moveBlock ?? [];
  }

  /** While an event is open, the line-up is drawn on the cell that it came from. */
  GetMyLine(): number {
    const line = this.Info?.nowLine ?? 1;
    return this.BlockPass === 1 ? line : Math.max(1, line - 1);
  }

  GetMyBlock(): number {
    return (this.BlockPass === 1 ? this.Info?.nowBlock : this.MoveBlock.at(-2)) ?? START_BLOCK;
  }

  GetMapCellState(line: number, block: number): LostCellType {
    if (!this.Info) return LostCellType.Selected;
    const mine = this.GetMyLine();
    if (line > mine + 1) return LostCellType.Mist;
    if (line === mine && block === this.GetMyBlock()) return LostCellType.My;
    if (line < mine && block === this.MoveBlock[line - 1]) return LostCellType.Selected;
    if (line <= mine) return LostCellType.Conceal;
    if (this.BlockPass === 0) return block === this.Info.nowBlock ? LostCellType.Choosable : LostCellType.Conceal;
    return isStep(this.GetMyBlock(), line, block) ? LostCellType.Choosable : LostCellType.Mist;
  }

  GetTempleMapCfg(): TempleCell[] {
    return cellsOfStorey(Cfg.CfgLostTemple?.temple_difficulty ?? [], this.difficulty, this.Storey);
  }

  GetMaxStoreyline(): number {
    return this.GetTempleMapCfg().at(-1)?.line ?? USUAL_LINES;
  }

  GetMaxStorey(): number {
    return Cfg.CfgLostTemple?.temple_difficulty.at(-1)?.storey ?? 1;
  }

  get isStoreyDone(): boolean {
    return this.BlockPass === 1 && this.GetMyLine() >= this.GetMaxStoreyline();
  }

  /** The run is over. */
  IsMaxStorey(): boolean {
    return this.Storey >= this.GetMaxStorey() && this.isStoreyDone;
  }

  GetBattleCfg(eventId: number) {
    return Cfg.CfgLostTemple?.temple_battle.find((row) => row.event_id === eventId);
  }

  // The heroes

  /** Stamina in store, which any hero can be given. */
  GetEnergyNum(): number {
    return this.Info?.energyNum ?? 0;
  }

  get pubHeroList(): readonly PB_RALostTemplePubHero[] {
    return this.Info?.pubHeroList ?? [];
  }

  IsPubHero(heroId: number): boolean {
    return this.hired(heroId) !== undefined;
  }

  /** A hired hero stands in for the player's own of the same id. */
  GetHeroInfo(heroId: number): HeroRecord | undefined {
    return this.hired(heroId) ?? HeroData.Inst().GetHeroInfo(heroId);
  }

  GetHeroEnergy(heroId: number): number {
    return this.hired(heroId)?.energy ?? HeroData.Inst().GetHeroInfo(heroId)?.raLtEnergy ?? 0;
  }

  /** The hero in each slot, 0 for none. */
  GetInBattleHeros(): number[] {
    return Array.from(
      { length: LINE_UP_SLOTS },
      (_, slot) => this.GetHeroInfo(this.Info?.fightHeroId[slot] ?? 0)?.heroId ?? 0,
    );
  }

  GetInBattleHeroInfos(): HeroRecord[] {
    return this.GetInBattleHeros().map((heroId) => this.GetHeroInfo(heroId) ?? { heroId, heroLevel: 1 });
  }

  /** Who may join the line-up: the hired heroes first. */
  GetHeroListData(): HeroRecord[] {
    const lineUp = this.GetInBattleHeros();
    const own = HeroData.Inst().HeroList.filter(({ heroId }) => !this.IsPubHero(heroId));
    return [...this.pubHeroList, ...own].filter(({ heroId }) => !lineUp.includes(heroId));
  }

  /** The tavern's offer; 0 for none. */
  get pubEvent(): number {
    return this.Info?.pub?.eventId ?? 0;
  }

  GetPubCfg(eventId: number) {
    return Cfg.CfgLostTemple?.pub.find((row) => row.event_id === eventId);
  }

  GEtPubList(eventId: number): ReturnType<typeof pubOffers> {
    const row = this.GetPubCfg(eventId);
    return row ? pubOffers(row) : [];
  }

  // The relics

  /** Those on offer. */
  GetRemainsBox(): readonly number[] {
    return this.Info?.remainsBox?.remainsId ?? [];
  }

  /** Those that are owned, each as often as it was taken. */
  GetRemainsListData(): readonly number[] {
    return this.Info?.remainsList ?? [];
  }

  GetRemainsCfg(id: number) {
    return Cfg.CfgLostTemple?.remains.find((row) => row.remains_id === id);
  }

  GetRemainsSkillList(): { skillId: number; num: number }[] {
    const owned = this.GetRemainsListData();
    return [...new Set(owned)]
      .sort((a, b) => a - b)
      .map((id) => ({ skillId: this.GetRemainsCfg(id)?.skill_id ?? 0, num: owned.filter((one) => one === id).length }));
  }

  private hired(heroId: number): PB_RALostTemplePubHero | undefined {
    return this.pubHeroList.find((hero) => hero.heroId === heroId);
  }
}
