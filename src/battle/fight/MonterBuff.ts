import { Timer, type TimerHandle } from '../../core/base/Timer';
import { NodePools } from '../../core/pool/NodePools';
import type { Node } from '../../engine/Node';
import type { HeroObj } from '../board/HeroObj';
import { FIGHT_CELL_WIDTH } from '../state/BattleConst';
import { BattleData } from '../state/BattleData';
import type { MonsterObjBuffType } from '../state/BattleEnums';
import type { MonsterBuffData } from '../state/buffs';
import { endHeld, playHeld } from './heldEffect';
import type { MonsterObj } from './MonsterObj';

/** Where on a monster its effect sits. */
export enum BuffEffAlignment {
  Middle,
  Buttom,
}

/**
 * All entries of one kind that a monster carries. Each runs its own time, in steps of a tenth of a second of the battle;
 * with the last one the buff ends. Kinds say what an entry does when it begins, while it lasts, and how it is undone.
 */
export class MonterBuff {
  /** Seconds: what an entry gets that names none, and the most that any gets. */
  static readonly DefaultTime = 2.5;
  /** Percent. */
  static readonly DefaultPer = 10;

  /** Both are set right after `new`. */
  monster!: MonsterObj;
  buffType!: MonsterObjBuffType;
  protected readonly entries = new Set<MonsterBuffData>();
  /** By hero. */
  private readonly renewed = new Map<number, MonsterBuffData>();
  private objId = 0;
  private effect: Node | undefined;
  private timer: TimerHandle | undefined;
  private ended = false;

  /** What a wound does at each tick, by the attack behind it. */
  static DefaultDamge(attack: number): number {
    return 0.1 * attack;
  }

  /** The template of the kind's effect. */
  get path(): string | undefined {
    return undefined;
  }

  get effAlignment(): BuffEffAlignment {
    return BuffEffAlignment.Middle;
  }

  /** How much of the battle a tick takes. */
  get interval(): number {
    return 0.1 * BattleData.Inst().GetBattleInfo().globalTimeScale;
  }

  Start(): void {
    if (this.timer) return;
    this.objId = this.monster.objId;
    this.timer = Timer.Inst().AddRunTimer(() => this.Update(), 0.1);
    if (this.path !== undefined) NodePools.Inst().Get(this.path, (node) => node && this.show(node));
  }

  /** One that is held already only gets its new time. */
  Add(entry: MonsterBuffData): void {
    entry.time = Math.min(entry.time ?? MonterBuff.DefaultTime, MonterBuff.DefaultTime);
    if (this.entries.has(entry)) return;
    entry.heroId = entry.hero?.data.hero_id;
    this.entries.add(entry);
    this.DoStart(entry);
  }

  /** Takes the place of the entry that the same hero or its likes renewed last, so that their hits do not pile up. */
  Renew(entry: MonsterBuffData): void {
    const id = entry.hero?.data.hero_id ?? 0;
    const old = this.renewed.get(id);
    if (old && this.entries.delete(old)) this.DoEnd(old);
    this.renewed.set(id, entry);
    this.Add(entry);
  }

  RemoveData(entry: MonsterBuffData): void {
    if (!this.entries.delete(entry)) return;
    this.DoEnd(entry);
    if (this.entries.size === 0) this.leave();
  }

  RemoveDataByHero(hero: HeroObj): void {
    for (const entry of [...this.entries]) if (entry.hero === hero) this.RemoveData(entry);
  }

  GetBuffCountByHero(hero: HeroObj): number {
    return [...this.entries].filter((entry) => entry.hero === hero).length;
  }

  HasDataByHeroId(heroId: number): boolean {
    return [...this.entries].some((entry) => entry.heroId === heroId);
  }

  OffsetTime(seconds: number): void {
    for (const entry of this.entries) entry.time = (entry.time ?? 0) + seconds;
  }

  Update(): void {
    if (this.entries.size === 0 || BattleData.Inst().GetBattleInfo().isPause) return;
    const { interval } = this;
    const over: MonsterBuffData[] = [];
    for (const entry of this.entries) {
      entry.time = (entry.time ?? 0) - interval;
      if (entry.time <= 0) over.push(entry);
      else this.DoUpdate(entry);
      // A wound may have killed the monster, and this buff with it.
      if (this.ended) return;
    }
    for (const entry of over) {
      this.entries.delete(entry);
      this.DoEnd(entry);
    }
    if (this.entries.size === 0) this.leave();
  }

  /** Ends everything that is left. */
  Delete(): void {
    if (this.ended) return;
    this.ended = true;
    Timer.Inst().CancelTimer(this.timer);
    for (const entry of this.entries) this.DoEnd(entry);
    endHeld(this.effect, this);
    this.effect = undefined;
  }

  RemoveCallback(): void {}

  protected DoStart(_entry: MonsterBuffData): void {}
  protected DoUpdate(_entry: MonsterBuffData): void {}
  protected DoEnd(_entry: MonsterBuffData): void {}

  private leave(): void {
    this.monster.RemoveBuff(this);
  }

  private show(node: Node): void {
    const { monster } = this;
    if (this.ended || monster.IsDied() || monster.objId !== this.objId) {
      NodePools.Inst().Put(node);
      return;
    }
    this.effect = node;
    monster.node.addChild(node);
    node.setPosition(0, this.effAlignment === BuffEffAlignment.Buttom ? 0 : monster.h / 2);
    node.setScale(monster.w / FIGHT_CELL_WIDTH);
    playHeld(node, this);
  }
}
