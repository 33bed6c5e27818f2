import { Timer, type TimerHandle } from '../../core/base/Timer';
import { NodePools } from '../../core/pool/NodePools';
import type { Node } from '../../engine/Node';
import type { HeroObj } from '../board/HeroObj';
import { BattleData } from '../state/BattleData';
import { BattleState, type HeroObjBuffType } from '../state/BattleEnums';
import type { BattleInfo } from '../state/BattleInfo';
import type { HeroBuffData } from '../state/buffs';
import { endHeld, playHeld } from './heldEffect';

/**
 * All records of one kind that a hero's piece carries. Each runs its own time and adds its own strength; with the last
 * one the buff ends, and with the fight all of them.
 */
export class HeroBuff {
  /** Both are set by the hero that makes it, right after `new`. */
  hero!: HeroObj;
  buffType!: HeroObjBuffType;
  /** True once it is deleted. */
  isValid = false;
  protected effect: Node | undefined;
  private readonly dataMap = new Set<HeroBuffData>();
  private time_run_ht: TimerHandle | undefined;

  /** The template of the kind's effect. */
  get path(): string | undefined {
    return undefined;
  }

  get effectParent(): Node {
    return this.hero.node;
  }

  /** How far above the middle of its parent the effect sits. */
  get effectY(): number {
    return 0;
  }

  /** Seconds between two ticks. */
  get interval(): number {
    return 0.1;
  }

  get BuffDataCount(): number {
    return this.dataMap.size;
  }

  protected get records(): Iterable<HeroBuffData> {
    return this.dataMap;
  }

  protected isHeld(record: HeroBuffData): boolean {
    return this.dataMap.has(record);
  }

  /** The pause and the speed are the player's, on both sides. */
  protected get player(): BattleInfo {
    return BattleData.Inst().GetBattleInfo();
  }

  Start(): void {
    if (this.time_run_ht) return;
    this.time_run_ht = Timer.Inst().AddRunTimer(() => this.Update(), this.interval);
    if (this.path !== undefined) NodePools.Inst().Get(this.path, (node) => node && this.show(node));
  }

  /** One that is held already stays as it is. */
  Add(record: HeroBuffData): void {
    if (this.isHeld(record)) return;
    this.dataMap.add(record);
    this.DoStart(record);
  }

  Update(): void {
    const { player } = this;
    if (player.isPause || this.dataMap.size === 0) return;
    const over: HeroBuffData[] = [];
    for (const record of this.dataMap) {
      record.time -= this.interval * player.globalTimeScale;
      if (record.time <= 0) over.push(record);
      else this.DoUpdate(record);
    }
    for (const record of over) {
      this.dataMap.delete(record);
      this.DoEnd(record);
    }
    if (this.dataMap.size === 0) this.hero.RemoveBuff(this);
  }

  /** False when the record is not held. */
  RemoveBuffData(record: HeroBuffData): boolean {
    if (!this.dataMap.delete(record)) return false;
    this.DoEnd(record);
    return true;
  }

  RemoveCallback(): void {}

  Delete(): void {
    if (this.isValid) return;
    this.isValid = true;
    Timer.Inst().CancelTimer(this.time_run_ht);
    for (const record of this.dataMap) this.DoEnd(record);
    endHeld(this.effect, this);
    this.effect = undefined;
  }

  protected DoStart(_record: HeroBuffData): void {}
  protected DoUpdate(_record: HeroBuffData): void {}
  protected DoEnd(_record: HeroBuffData): void {}

  private show(node: Node): void {
    const { hero } = this;
    const isOver = this.isValid || this.player.GetBattleState() !== BattleState.Figth;
    if (isOver || !hero.node.isValid || !hero.node.active) {
      NodePools.Inst().Put(node);
      return;
    }
    this.effect = node;
    this.effectParent.addChild(node);
    node.setPosition(0, this.effectY);
    node.setScale(1);
    playHeld(node, this);
  }
}
