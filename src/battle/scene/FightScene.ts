import { EventCtrl } from '../../core/base/EventCtrl';
import { Component } from '../../engine/Component';
import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import { Running } from '../../engine/Running';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroObj } from '../board/HeroObj';
import { HeroObjIconDownloader } from '../board/HeroObjIconDownloader';
import type { Pieces } from '../board/Pieces';
import type { SceneBG } from '../board/SceneBG';
import { BattleDynamic } from '../fight/BattleDynamic';
import type { MonsterObj } from '../fight/MonsterObj';
import type { QueuePlayFunc } from '../fight/QueuePlayFunc';
import { SceneEffect } from '../fight/SceneEffect';
import { SmallObjPool } from '../fight/SmallObjPool';
import type { BaseBattleScene } from '../state/BaseBattleScene';
import { BattleData } from '../state/BattleData';
import { BattleObjTag, BattleState } from '../state/BattleEnums';
import { BattleEventType } from '../state/BattleEvents';
import type { BattleInfo } from '../state/BattleInfo';
import type { BattlePause } from '../state/BattlePause';
import type { BattleRoundReport } from '../state/BattleRoundReport';
import type { BattleSaveData } from '../state/BattleSave';
import type { MonsterCreateInfo } from '../state/MonsterCreateInfo';
import type { CfgMonsterSkill, CfgRoundData, CfgWaves, HeroBattleRow } from '../state/rows';
import type { BattleSceneModel } from './BattleSceneModel';
import type { Defeat } from './Defeat';
import type { RoundEnd } from './RoundEnd';
import type { Waves } from './Waves';

const MOST_SPARE_PIECES = 100;

/**
 * What the match-3 battle, tower defence and a side of the arena have in common: layers, pools, and the duties at the
 * start and the end of a fight. Each of them brings its own pieces, waves and end of a round.
 */
export abstract class FightScene extends Component implements BaseBattleScene {
  static readonly nodes: readonly string[] = [
    ...['Root', 'BGRoot', 'BottomSkillRoot', 'HeroRoot', 'BottomEffectRoot', 'MonsterRoot', 'TopSkillRoot', 'TopRoot'],
    ...['HeroSource', 'MonsterSource'],
  ];

  Root!: Node;
  BGRoot!: Node;
  BottomSkillRoot!: Node;
  HeroRoot!: Node;
  BottomEffectRoot!: Node;
  MonsterRoot!: Node;
  TopSkillRoot!: Node;
  TopRoot!: Node;
  HeroSource!: Node;
  MonsterSource!: Node;

  tag = BattleObjTag.Player;
  data!: CfgWaves;
  battleInfo!: BattleInfo;
  dynamic!: BattleDynamic;
  heroPool!: SmallObjPool;

  abstract readonly dataModel: BattleSceneModel;
  abstract readonly battleBG: SceneBG;
  abstract readonly heroes: Pieces;
  abstract readonly waves: Waves;
  abstract readonly roundEnd: RoundEnd;
  abstract readonly defeat: Defeat;
  abstract readonly isLoaded: boolean;
  abstract readonly isCanCtrl: boolean;

  abstract SetData(waves: CfgWaves, save?: BattleSaveData): void;
  abstract PlayStage(): void;
  abstract PlayRound(): void;
  abstract override update(dt: number): void;

  get sceneId(): number | undefined {
    return this.battleInfo?.sceneId;
  }

  get report(): BattleRoundReport | undefined {
    return this.battleInfo?.GetCurReport();
  }

  /** Its pause, its speed and its result hold for both sides. */
  get playerBattleInfo(): BattleInfo {
    return BattleData.Inst().battleInfo;
  }

  get pause(): BattlePause {
    return this.playerBattleInfo.pause;
  }

  override onLoad(): void {
    this.dynamic = this.node.add(BattleDynamic, { tag: this.tag });
    AudioManager.Inst().PlayBg(AudioTag.ZhanDouAudio);
  }

  /** The node is destroyed afterwards. */
  Delete(): void {
    this.cancelAll();
    for (const hero of this.heroes.all()) this.PutHeroNode(hero);
    this.heroPool?.Clear();
    this.dynamic?.Delete();
  }

  // Into the battle

  /** Makes the side's state ready for these waves, anew or from a save. */
  protected takeWaves(waves: CfgWaves, save?: BattleSaveData): void {
    const data = BattleData.Inst();
    data.isUseSave = save !== undefined;
    this.data = waves;
    this.heroPool = new SmallObjPool(this.HeroSource, MOST_SPARE_PIECES, this.HeroRoot);
    this.dynamic.SetPreloadPool(this.heroPool);
    this.battleInfo = data.GetBattleInfo(this.tag);
    data.ResetBattleInfo(this.tag);
    if (save) this.battleInfo.ConvertObj(save);
  }

  /** Plays the first stage once all is loaded that the rules wait for: it must not come when the network pleases. */
  protected begin(heroIds: readonly number[]): void {
    EventCtrl.Inst().emit(BattleEventType.SceneLoaded);
    SceneEffect.Inst().Prepare(() => {
      const icons = HeroObjIconDownloader.GetTotalIconResPath(heroIds);
      new HeroObjIconDownloader().LoadIcons(icons, () => this.isValid && this.PlayStage());
    });
  }

  // The fight

  /** The fight begins; the heroes act in the order of their cells. */
  protected startFight(): void {
    this.battleInfo.SetBattleState(BattleState.Figth);
    for (const { heroCtrl } of this.heroes.all().sort((a, b) => a.ijNum - b.ijNum)) {
      if (!heroCtrl) continue;
      // Their order must not tell when each piece came, or a battle that is taken up again goes its own way.
      Running.I.moveToEnd(heroCtrl);
      heroCtrl.BeginFight();
    }
  }

  /** Writes into the round's report who stands in each cell. */
  protected reportHeroes(rows: number): void {
    const list = this.report?.heroList ?? [];
    for (let row = 0; row < rows; row++) {
      for (let column = 0; column < this.battleBG.maxCol; column++) {
        const hero = this.GetHero(row, column);
        list.push(hero?.GetHeroSCInfo() ?? { heroId: 0, heroLevel: 0, heroStage: 0 });
        if (hero) hero.reportIndex = list.length - 1;
      }
    }
  }

  /** One step of the fight, in the battle's time. */
  protected stepFight(dt: number): void {
    this.waves.update(dt);
    if (this.report) this.report.totalTime += dt;
    // A round that brings nobody ends as well.
    if (this.IsRoundEnd()) this.CheckGameState();
  }

  /** Calls `fn` now, or as soon as no dialog or offer freezes the battle. */
  whenThawed(fn: () => void): void {
    if (this.pause.isFrozen) this.after(0, () => this.whenThawed(fn));
    else fn();
  }

  PlayRoundAction(row: CfgRoundData | CfgMonsterSkill, showEffect = true, pos?: Vec): void {
    this.waves.PlayRoundAction(row, showEffect, pos);
  }

  PlayMonsterAction(info: MonsterCreateInfo): void {
    this.waves.PlayMonsterAction(info);
  }

  GetMonsterQueueByIJ(row: number, index: number): QueuePlayFunc<MonsterCreateInfo> {
    return this.waves.GetMonsterQueueByIJ(row, index);
  }

  GetRoundActionQueue(): QueuePlayFunc<CfgRoundData> {
    return this.waves.roundActionQueue;
  }

  IsRoundEnd(): boolean {
    return this.waves.IsRoundEnd();
  }

  MonsterDie(monster: MonsterObj): void {
    this.roundEnd.MonsterDie(monster);
  }

  BeAttacked(monster: MonsterObj): void {
    this.roundEnd.BeAttacked(monster);
  }

  CheckGameState(): void {
    this.roundEnd.CheckGameState();
  }

  FailFightAnimation(done?: () => void): void {
    this.defeat.FailFightAnimation(done);
  }

  DieAll(): void {
    this.dynamic.DieMonster();
  }

  // Pieces

  pieces(): Map<number, HeroBattleRow> {
    return this.heroes.pieces();
  }

  GetHero(row: number, column: number): HeroObj | null {
    return this.heroes.GetHero(row, column);
  }

  GetHeroCount(heroId: number, stage: number): number {
    return this.heroes.GetHeroCount(heroId, stage);
  }

  GetMaxStageHero(heroId: number): HeroObj | null {
    return this.heroes.GetMaxStageHero(heroId);
  }

  GetRandomHero(exclude?: HeroObj, noItem?: boolean, minStage?: number): HeroObj | undefined {
    return this.heroes.GetRandomHero(exclude, noItem, minStage);
  }

  GetRoundHeros(hero: HeroObj, radius: number): HeroObj[] {
    return this.heroes.GetRoundHeros(hero, radius);
  }

  SanSuoHero(heroId: number): void {
    this.heroes.SanSuoHero(heroId);
  }

  GetHeroNode(): Node {
    return this.heroPool.Get();
  }

  PutHeroNode(hero: HeroObj): void {
    hero.Delete();
    this.heroPool.Put(hero.node);
  }

  CrateHero(): HeroObj {
    const node = this.GetHeroNode();
    this.HeroRoot.addChild(node);
    const hero = node.get(HeroObj);
    if (!hero) throw new Error('The template of pieces has none.');
    hero.tag = this.tag;
    return hero;
  }

  // Places

  GetTopPos(): Vec {
    const { TopImg } = this.battleBG;
    return { x: TopImg.worldX, y: TopImg.worldY };
  }

  GetHomePos(): Vec {
    const { Home } = this.battleBG;
    return { x: Home.worldX, y: Home.worldY };
  }
}
