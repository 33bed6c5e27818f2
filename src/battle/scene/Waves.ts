import { MathHelper } from '../../core/util/MathHelper';
import type { Vec } from '../../engine/geometry';
import type { MonsterObj } from '../fight/MonsterObj';
import { QueuePlayFunc } from '../fight/QueuePlayFunc';
import { SceneEffect } from '../fight/SceneEffect';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import { BattleData } from '../state/BattleData';
import type { MonsterCreateInfo } from '../state/MonsterCreateInfo';
import type { CfgMonsterSkill, CfgRoundData } from '../state/rows';
import type { FightScene } from './FightScene';

/** Milliseconds until a monster whose turn has come is there. */
const COMING = [300, 600] as const;
const EFFECT_UP = 50;

/** Brings the monsters of a round: rows, then queues, then one by one. Each scene says where a row's monsters queue up. */
export abstract class Waves<Scene extends FightScene = FightScene> {
  readonly roundActionQueue = new QueuePlayFunc<CfgRoundData>();
  readonly monsterQueueMap = new Map<number, QueuePlayFunc<MonsterCreateInfo>>();
  /** The queues at which an effect plays: one at a time at each. */
  private readonly monsterQueueEffectMap = new Set<number>();
  /** Monsters whose turn has come, but who are not there yet. */
  private createMonsterdProgress = 0;

  constructor(protected readonly scene: Scene) {
    this.roundActionQueue.OnPlay((row) => this.PlayRoundAction(row));
  }

  /** Sends one row. With `pos` all come from there. */
  abstract PlayRoundAction(row: CfgRoundData | CfgMonsterSkill, showEffect?: boolean, pos?: Vec): void;

  /** `dt` is the battle's time. */
  update(dt: number): void {
    this.roundActionQueue.Update(dt);
    for (const queue of this.monsterQueueMap.values()) queue.Update(dt);
  }

  /** Takes the rows of the present round. Every round begins alike, whether the battle was just taken up again or not. */
  SetRoundData(): void {
    this.roundActionQueue.Reset(BattleData.Inst().GetRoundQueueData(this.scene.dataModel.curRoundGroup));
    this.monsterQueueMap.clear();
  }

  /** Nobody else will come; who is on the way still does. */
  Clear(): void {
    this.roundActionQueue.Clear();
    for (const queue of this.monsterQueueMap.values()) queue.Clear();
  }

  IsRoundEnd(): boolean {
    return this.createMonsterdProgress === 0 && this.scene.dynamic.monsters.size === 0 && this.isFinish();
  }

  /** A monster's turn has come: it appears a moment later, whatever the battle's speed is. */
  PlayMonsterAction(info: MonsterCreateInfo): void {
    const { scene } = this;
    this.createMonsterdProgress += 1;
    scene.after(this.comingTime(), () => {
      this.follow(info);
      const monster = scene.dynamic.CreateMonster(info);
      this.createMonsterdProgress -= 1;
      this.appeared?.(monster);
    });
    this.follow(info);
    if (info.showEffect && info.pos) this.showEffect(this.cell(info.i, info.j), info.pos);
  }

  GetMonsterQueueByIJ(row: number, index: number): QueuePlayFunc<MonsterCreateInfo> {
    const key = this.cell(row, index);
    let queue = this.monsterQueueMap.get(key);
    if (!queue) {
      queue = new QueuePlayFunc();
      queue.OnPlay((info) => this.PlayMonsterAction(info));
      this.monsterQueueMap.set(key, queue);
    }
    return queue;
  }

  protected appeared?(monster: MonsterObj): void;

  /** Seconds from a monster's turn until it is there. */
  protected comingTime(): number {
    const [least, most] = COMING;
    return MathHelper.GetRandomNum(least, most) / 1000;
  }

  protected enqueue(info: MonsterCreateInfo, row: number, index: number): void {
    const { pos } = info;
    info.scenePos = pos && this.scene.MonsterRoot.fromWorld(pos.x, pos.y, { x: 0, y: 0 });
    this.GetMonsterQueueByIJ(row, index).PushData(info);
  }

  /** The scene may have moved on the screen while the monster waited. */
  private follow(info: MonsterCreateInfo): void {
    const { scenePos } = info;
    if (scenePos) info.pos = this.scene.MonsterRoot.toWorld(scenePos.x, scenePos.y, { x: 0, y: 0 });
  }

  private cell(row: number, column: number): number {
    return row * this.scene.battleBG.maxCol + column;
  }

  private isFinish(): boolean {
    for (const queue of this.monsterQueueMap.values()) if (!queue.IsFinish()) return false;
    return this.roundActionQueue.IsFinish();
  }

  private showEffect(key: number, { x, y }: Readonly<Vec>): void {
    const playing = this.monsterQueueEffectMap;
    if (playing.has(key)) return;
    playing.add(key);
    const at = { x, y: y + EFFECT_UP };
    const free = (): void => void playing.delete(key);
    SceneEffect.Inst().Play(SceneEffectConfig.MonsterCreate, this.scene.BottomEffectRoot, at, undefined, free);
  }
}
