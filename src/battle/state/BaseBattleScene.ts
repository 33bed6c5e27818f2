import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import type { HeroObj } from '../board/HeroObj';
import type { BattleDynamic } from '../fight/BattleDynamic';
import type { MonsterObj } from '../fight/MonsterObj';
import type { QueuePlayFunc } from '../fight/QueuePlayFunc';
import type { BaseCellSpCell } from './BaseCellSpCell';
import type { BattleObjTag } from './BattleEnums';
import type { BattleInfo } from './BattleInfo';
import type { BattleRoundReport } from './BattleRoundReport';
import type { BattleSaveData } from './BattleSave';
import type { MonsterCreateInfo } from './MonsterCreateInfo';
import type { CfgMonsterSkill, CfgRoundData, CfgStageData, CfgWaves, HeroBattleRow } from './rows';

/** What monsters and plants ask the ground of any battle. */
export interface BaseSceneBG {
  readonly node: Node;
  readonly maxCol: number;
  GetMapLeftX(): number;
  GetMapRightX(): number;
  GetMapTopY(): number;
  /** The middle of a cell in the world, as large as the board is drawn now. */
  GetWorldPos(row: number, column: number): Vec;
  // Only the match-3 board has special cells.
  GetCell?(row: number, column: number): Node | undefined;
  /** Tells a special cell that this piece stands on it now. */
  SetSpCellHero?(hero: HeroObj): void;
  /** Takes the piece off its special cell, and answers that. */
  LeaveSpCell?(hero: HeroObj): BaseCellSpCell | undefined;
}

/** The stages and rounds of a wave table, at the place that a side has reached. */
export interface BaseSceneModel {
  readonly data: CfgWaves;
  readonly curStage: BaseStageModel;
  /** The rows of the round that is played. */
  readonly curRoundGroup: readonly CfgRoundData[];
  /** Every stage has been played. */
  IsEnd(): boolean;
}

export interface BaseStageModel {
  readonly data: CfgStageData;
  GetRoundId(index: number): number | undefined;
  RoundLength(): number;
  IsEnd(): boolean;
  /** The stage's last round is being played. */
  IsFull(): boolean;
}

/** Where things are drawn, from the ground up. */
export interface SceneRoots {
  readonly Root: Node;
  readonly BGRoot: Node;
  readonly BottomSkillRoot: Node;
  readonly HeroRoot: Node;
  readonly BottomEffectRoot: Node;
  readonly MonsterRoot: Node;
  readonly TopSkillRoot: Node;
  readonly TopRoot: Node;
}

/**
 * What every battle scene offers: the match-3 battle, tower defence and each side of an arena. All battle code reaches
 * the running one through `BattleCtrl.Inst().GetBattleScene(side)`.
 */
export interface BaseBattleScene extends SceneRoots {
  readonly node: Node;
  /** The template of its monsters. */
  readonly MonsterSource: Node;
  tag: BattleObjTag;
  readonly battleInfo: BattleInfo;
  readonly battleBG: BaseSceneBG;
  readonly dynamic: BattleDynamic;
  readonly data: CfgWaves;
  readonly dataModel: BaseSceneModel;
  /** What the entries of the match-3 battle change; the other battles have no such board. */
  readonly board?: MatchBoard | undefined;
  /** The current stage can be seen, so the loading cover may lift. */
  readonly isLoaded: boolean;
  /** The board takes a move now. */
  readonly isCanCtrl: boolean;
  /** A garden is won, and the way into the next one begins after the pick. */
  readonly isStageEndCallback?: boolean;
  /** Arena: seconds that the fight has taken. */
  readonly passTime?: number;
  /** The record of the round that is played. */
  readonly report: BattleRoundReport | undefined;

  SetData(waves: CfgWaves, save?: BattleSaveData): void;
  PlayStage(): void;
  PlayRound(addSteps?: boolean): void;
  /** Sends the monsters of one row, of a wave or of what another monster calls. With `pos` all come from there. */
  PlayRoundAction(row: CfgRoundData | CfgMonsterSkill, showEffect?: boolean, pos?: Vec): void;
  PlayMonsterAction(info: MonsterCreateInfo): void;
  GetMonsterQueueByIJ(row: number, index: number): QueuePlayFunc<MonsterCreateInfo>;
  /** No monster lives and none will come. */
  IsRoundEnd(): boolean;
  /** A monster was killed. */
  MonsterDie(monster: MonsterObj): void;
  /** A monster has struck the base. */
  BeAttacked(monster: MonsterObj): void;
  /** Decides whether the round, the stage or the battle has ended. */
  CheckGameState(): void;
  FailFightAnimation(done?: () => void): void;
  /** Gives the base health again after it fell; an arena has no revival. */
  Resurgence?(hp?: number): void;

  /** Null for an empty cell and for one beside the board. */
  GetHero(row: number, column: number): HeroObj | null;
  /** Stage -1 counts all, -2 all that fight. */
  GetHeroCount(heroId: number, stage: number): number;
  GetMaxStageHero(heroId: number): HeroObj | null;
  GetRandomHero(exclude?: HeroObj, noItem?: boolean, minStage?: number): HeroObj | undefined;
  /** The fighting heroes at most `radius` cells away in both directions, without the hero itself. */
  GetRoundHeros(hero: HeroObj, radius: number): HeroObj[];
  /** Shows on a hero's pieces that they have grown stronger. */
  SanSuoHero(heroId: number): void;
  /** All pieces by their cell's index, where there is no `board` to tell them. */
  pieces?(): Map<number, HeroBattleRow>;
  GetHeroNode(): Node;
  PutHeroNode(hero: HeroObj): void;
  CrateHero(): HeroObj;

  GetTopPos(): Vec;
  /** Where monsters strike the base. */
  GetHomePos(): Vec;
  update(dt: number): void;
  /** Ends the scene; its node is destroyed afterwards. */
  Delete(): void;
}

/** How skill entries change the board of the match-3 battle. */
export interface MatchBoard {
  /** Raises some random pieces by one stage. */
  HeroUpRandom(count: number): void;
  HeroUpById(heroId: number, stage?: number): void;
  /** Puts a piece that is `stages` higher in the place of one that has been removed. */
  HeroUpByHero(hero: HeroObj, stages?: number): void;
  RemoveHero(hero: HeroObj): void;
  ResetHeroStage(hero: HeroObj, stage: number): void;
  HeroChange(hero: HeroObj, heroId: number): void;
  /** Two pieces change places; whoever swaps them pays for it. */
  SwapHero(a: HeroObj, b: HeroObj, done?: () => void, animate?: boolean): void;
  SwapAllHero(): void;
  MapAddRow(): void;
  /** The next new piece will be a box of this stage. */
  AddPreBox(stage: number): void;
  GetMaxCanUpHero(): HeroObj | undefined;
  GetHeroListByLevel(stage: number): HeroObj[];
  GetHeroListById(heroId: number): HeroObj[];
  /** In the board's order. */
  all(wanted?: (hero: HeroObj) => boolean): HeroObj[];
  /** Fills the empty cells. */
  MendMapCell(done?: () => void): void;
  /** All pieces, by their cell's index. */
  pieces(): Map<number, HeroBattleRow>;
}
