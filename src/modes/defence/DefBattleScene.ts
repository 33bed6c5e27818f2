import type { HeroObj } from '../../battle/board/HeroObj';
import { fromTemplate, makeGround } from '../../battle/board/SceneBG';
import { Defeat } from '../../battle/scene/Defeat';
import { FightScene } from '../../battle/scene/FightScene';
import { DEFAULT_HP } from '../../battle/state/BattleConst';
import { BattleCtrl } from '../../battle/state/BattleCtrl';
import { BattleData } from '../../battle/state/BattleData';
import { BattleState } from '../../battle/state/BattleEnums';
import { BattleEventType } from '../../battle/state/BattleEvents';
import { PauseReason } from '../../battle/state/BattlePause';
import type { BattleSaveData } from '../../battle/state/BattleSave';
import type { CfgWaves, HeroRecord } from '../../battle/state/rows';
import { EventCtrl } from '../../core/base/EventCtrl';
import { MonsterType } from '../../core/enums/Battle';
import { HeroData } from '../../core/model/HeroData';
import { RoleData } from '../../core/model/RoleData';
import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import { registerComponent } from '../../engine/Templates';
import { type Tween, tween } from '../../engine/Tween';
import { BattleSceneModelDef } from './BattleSceneModelDef';
import { cellCentre } from './cells';
import { DefBoard } from './DefBoard';
import { DefRoundEnd } from './DefRoundEnd';
import { DefSceneBG, SLIDE_UP } from './DefSceneBG';
import { DefWaves } from './DefWaves';

const BG_PATH = 'battle/DefSceneBattleBG';
const BOSS_TIP_PATH = 'battle/BossTip';
/** The row of the gardens' table that every stage is played in. */
const GARDEN = 1;
const SLIDE_TIME = 0.5;
/** Seconds until the controls of restored heroes have started. */
const WAKE = 0.05;

/** The tower defence: before each round the player puts heroes on pots; then zombies walk their routes to the base. */
export class DefBattleScene extends FightScene {
  static override readonly nodes: readonly string[] = [...FightScene.nodes, 'BlockSource', 'BlockFrame'];

  BlockSource!: Node;
  BlockFrame!: Node;

  dataModel!: BattleSceneModelDef;
  battleBG!: DefSceneBG;
  isLoaded = false;
  readonly heroes = new DefBoard(this);
  readonly waves = new DefWaves(this);
  readonly roundEnd = new DefRoundEnd(this);
  readonly defeat = new Defeat(this);
  /** The HUD takes back a hero that leaves the board. */
  onHeroBack: ((hero: HeroRecord) => void) | undefined;
  /** The lesson in placing allows only some pots. */
  takesDrop: ((cell: number) => boolean) | undefined;
  private readonly bossTipSet = new Set<Node>();
  private slide: Tween | undefined;
  /** The battle was saved in a fight, which begins anew. */
  private resumesFight = false;

  /** Heroes can be placed and moved now. */
  get isCanCtrl(): boolean {
    const isPlacing = this.battleInfo.GetBattleState() === BattleState.SanXiao;
    return isPlacing && this.isLoaded && !this.resumesFight && !this.battleInfo.isPause;
  }

  get heroMap(): ReadonlyMap<number, HeroObj> {
    return this.heroes.heroMap;
  }

  get heroBattleCount(): number {
    return this.heroMap.size;
  }

  get isMoveAnimating(): boolean {
    return this.slide?.isRunning === true;
  }

  override Delete(): void {
    this.slide?.kill();
    this.heroes.Delete();
    super.Delete();
  }

  // Stages and rounds

  SetData(waves: CfgWaves, save?: BattleSaveData): void {
    const data = BattleData.Inst();
    if (RoleData.Inst().IsBattleDefGuide()) data.SetGuide(true);
    this.dataModel = new BattleSceneModelDef(waves, data.battleInfo);
    this.takeWaves(waves, save);
    this.resumesFight = this.battleInfo.battleState === BattleState.Figth && this.battleInfo.heroInfoMap.size > 0;
    this.battleInfo.SetBattleState(BattleState.SanXiao);
    this.begin(HeroData.Inst().HeroList.map(({ heroId }) => heroId));
  }

  PlayStage(): void {
    this.isLoaded = false;
    this.LoadBG(() => {
      const { dataModel } = this;
      this.isLoaded = true;
      this.battleBG.SetPaths(dataModel.routesOf(dataModel.curStage.round_ids));
      this.heroes.ShowBlock(dataModel.curblockGroup);
      this.ReadyRound();
    });
  }

  LoadBG(done: () => void): void {
    const garden = BattleData.Inst().GetSceneBGCfg(GARDEN);
    if (!garden) throw new Error(`There is no garden ${GARDEN}.`);
    this.battleBG ??= makeGround(BG_PATH, DefSceneBG, this.BGRoot);
    this.battleBG.SetData(garden);
    this.battleBG.LoadIcon(done);
  }

  PlayRound(): void {
    const { battleInfo, dataModel } = this;
    if (dataModel.IsEnd()) return;
    EventCtrl.Inst().emit(BattleEventType.RoundChange, battleInfo.roundProgerss);
    this.readyWaves();
    battleInfo.SetBattleState(BattleState.SanXiao);
    this.ReadyStageFull();
  }

  /** The player begins the round. */
  StartGame(): void {
    this.resumesFight = false;
    this.battleInfo.SetBattleState(BattleState.Figth);
    BattleCtrl.Inst().SaveBattleDef();
    this.battleBG.SetArrows([]);
    this.OnStartGame();
  }

  OnStartGame(): void {
    this.startFight();
  }

  override update(dt: number): void {
    const { battleInfo } = this;
    if (!battleInfo || battleInfo.isPause || battleInfo.GetBattleState() !== BattleState.Figth) return;
    if (this.heroBattleCount > 0) this.stepFight(dt * battleInfo.globalTimeScale);
  }

  /** The zombies that are there fall; the rest of the round still comes. The last round is played again. */
  Resurgence(hp = DEFAULT_HP): void {
    if (this.defeat.decided) return;
    const { battleInfo } = this;
    if (battleInfo.roundProgerss === battleInfo.roundProgerssMax) {
      this.waves.Clear();
      // The end of the round adds both again.
      battleInfo.SetSceneRoundIndex(battleInfo.GetSceneRoundIndex() - 1);
      battleInfo.roundProgerss -= 1;
    }
    battleInfo.SetHP(hp);
    this.DieAll();
    this.dynamic.StopAllSkill();
    this.pause.release(PauseReason.Revival);
  }

  /** Makes room for the list of heroes, or takes it back. */
  MoveNodeAnimation(up: boolean, done?: () => void): void {
    const { node } = this;
    this.slide?.kill();
    this.slide = tween({
      from: node.y,
      to: up ? SLIDE_UP : 0,
      time: SLIDE_TIME,
      ease: 'quadOut',
      onUpdate: (y) => node.setPosition(0, y),
      onDone: () => done?.(),
    });
  }

  // Heroes

  GetHero2(cell: number | undefined): HeroObj | undefined {
    return cell === undefined ? undefined : this.heroMap.get(cell);
  }

  /** A hero of a save counts before it stands on its pot again. */
  IsInScene({ heroId }: HeroRecord): boolean {
    return [...this.pieces().values(), ...this.battleInfo.heroInfoMap.values()].some((row) => row.hero_id === heroId);
  }

  GetCanPutIJ(): number | undefined {
    return this.heroes.GetCanPutIJ();
  }

  /** False when no pot is free. */
  PutHero(hero: HeroRecord, cell = this.GetCanPutIJ()): boolean {
    const data = BattleData.Inst();
    const row = data.GetHeroBattleCfg(hero.heroId, data.GetHeroBattleStage(hero));
    return cell !== undefined && row !== undefined && this.heroes.place(cell, row) !== undefined;
  }

  RemoveHero(hero: HeroObj): void {
    const owned = HeroData.Inst().GetHeroInfo(hero.data.hero_id);
    if (this.heroes.remove(hero) && owned) this.onHeroBack?.(owned);
  }

  RemoveAllHero(): void {
    for (const hero of this.heroes.all()) this.RemoveHero(hero);
  }

  /** The pot that takes a hero which is dropped at a place of the world. */
  GetSwapHeroIJ(at: Readonly<Vec>): number | undefined {
    const cell = this.heroes.potAt(at);
    return cell !== undefined && (this.takesDrop?.(cell) ?? true) ? cell : undefined;
  }

  SwapHero(from: number, to?: number, done?: () => void): void {
    this.heroes.SwapHero(from, to, done);
  }

  /** Those on the board are the ones whose entries are offered, and who are reported. */
  SetInFightHeros(): void {
    const heroes = this.heroes.all().map(({ data, level }) => ({ heroId: data.hero_id, heroLevel: level }));
    this.battleInfo.SetInFightHeros(heroes, heroes.length);
  }

  /** A saved battle goes on with its heroes where they stood; any other stage begins with its first round. */
  private ReadyRound(): void {
    const { battleInfo } = this;
    const saved = battleInfo.heroInfoMap;
    battleInfo.heroInfoMap = new Map();
    for (const [cell, row] of saved) this.heroes.place(cell, row);
    if (saved.size > 0) {
      this.readyWaves();
    } else {
      battleInfo.SetSceneRoundIndex(0);
      this.PlayRound();
    }
    if (this.resumesFight) this.after(WAKE, () => this.whenThawed(() => this.StartGame()));
    else BattleCtrl.Inst().SaveBattleDef();
  }

  private readyWaves(): void {
    const { dataModel } = this;
    this.waves.SetRoundData();
    this.battleBG.SetArrows(dataModel.routesOf(dataModel.curRoundGroup.map(({ round_id }) => round_id)));
  }

  /** Marks the gates through which a boss will come. */
  private ReadyStageFull(): void {
    const { dataModel } = this;
    this.clearBossTips();
    for (const { monster_id, route_id } of dataModel.curRoundGroup) {
      const route = dataModel.GetMonsterRoute(route_id);
      if (!route || BattleData.Inst().GetSceneMonsterCfg(monster_id)?.monster_type !== MonsterType.Boss) continue;
      const tip = this.BottomSkillRoot.addChild(fromTemplate(BOSS_TIP_PATH));
      const { x, y } = cellCentre(route.StartIJ);
      tip.setPosition(x, y);
      this.bossTipSet.add(tip);
    }
  }

  private clearBossTips(): void {
    for (const tip of this.bossTipSet) tip.destroy();
    this.bossTipSet.clear();
  }
}

registerComponent('DefBattleScene', DefBattleScene);

/** The tower defence that runs, if any. */
export function defenceScene(): DefBattleScene | undefined {
  const scene = BattleCtrl.Inst().battleSceneDef;
  return scene instanceof DefBattleScene ? scene : undefined;
}
