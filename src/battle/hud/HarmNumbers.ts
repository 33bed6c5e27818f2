import { Phase, Time } from '../../engine/Time';
import type { UiComponent } from '../../uikit/UiComponent';
import { UiPackages } from '../../uikit/UiPackages';
import { BattleHarmShowIconType } from '../fight/BattleHarmShowIconType';
import { SmallObjPool } from '../fight/SmallObjPool';
import type { HarmTip } from '../state/BattleOtherInfo';
import { BattleHarmShowItem } from './BattleHarmShowItem';

/** Numbers that are kept for later. */
const MOST_IDLE = 150;
const LARGE = 2.5;
/** Seconds in which what falls on one zombie becomes one number. */
const MOMENT = 0.1;
/** Numbers that begin closer to each other than this, in pixels, would cover each other. */
const NEAR = 44;
/** More plain numbers at one place would be a pile that hides the zombie, and none of them could be read. */
const READABLE = 3;
/** With so many numbers on the screen, further plain ones wait, and further large ones: they would hide the fight. */
const MOST_PLAIN = 60;
const MOST_LARGE = 90;

/** One number on the screen, with the sum that it tells and the place where it began. */
interface Flying {
  item: BattleHarmShowItem;
  sum: HarmTip;
  since: number;
  lane: number;
  /** More has been added since it was written. */
  grown: boolean;
}

const copyOf = (tip: HarmTip): HarmTip => ({ ...tip, worldPos: { ...tip.worldPos } });

function isLarge({ iconType }: HarmTip): boolean {
  return iconType === BattleHarmShowIconType.baoji || iconType === BattleHarmShowIconType.zhongji;
}

function add(sum: HarmTip, { num, iconType }: HarmTip): void {
  sum.num += num;
  sum.iconType ??= iconType;
}

/**
 * The damage numbers of a HUD. None is lost: what finds no room waits for the next number of its zombie, and the hit
 * that kills is always shown. Making one takes long, so they are prepared while the player merges pieces.
 */
export class HarmNumbers {
  readonly pool = new SmallObjPool<BattleHarmShowItem>(undefined, MOST_IDLE);
  private readonly flying: Flying[] = [];
  /** By zombie. */
  private readonly waiting = new Map<number, HarmTip>();
  private readonly time = Time.I;
  private readonly leave = this.time.onStep(Phase.Late, () => this.writeSums());
  private readonly onEnd = (item: BattleHarmShowItem): void => this.HramTipEndCallback(item);

  constructor(private readonly parent: UiComponent) {
    this.pool.SetCreateFunc(() => this.make());
  }

  /** The tips are used again for the next hits. */
  show(tips: readonly HarmTip[]): void {
    for (const tip of tips) {
      if (this.join(tip)) continue;
      const sum = copyOf(tip);
      const before = this.waiting.get(tip.objId);
      if (before) add(sum, before);
      if (!tip.kills && !this.hasRoom(sum)) {
        this.waiting.set(tip.objId, sum);
        continue;
      }
      this.waiting.delete(tip.objId);
      this.begin(sum);
    }
  }

  /** They freeze with the battle. */
  pause(on: boolean): void {
    for (const { item } of this.flying) item.SetPause(on);
  }

  clear(): void {
    this.leave();
    this.flying.length = 0;
    this.waiting.clear();
    this.pool.Clear();
  }

  /** Adds to the number that has just begun at this zombie. */
  private join(tip: HarmTip): boolean {
    const { now } = this.time;
    // The young ones are the last.
    for (let i = this.flying.length - 1; i >= 0; i--) {
      const one = this.flying[i] as Flying;
      if (now - one.since >= MOMENT) return false;
      if (one.sum.objId !== tip.objId) continue;
      add(one.sum, tip);
      one.grown = true;
      return true;
    }
    return false;
  }

  /** Writing is slow, and nobody reads a number that changes in each step: its sum is written when no more can join. */
  private writeSums(): void {
    const { now } = this.time;
    for (const one of this.flying) {
      if (now - one.since < MOMENT) return;
      if (!one.grown) continue;
      one.grown = false;
      one.item.viewNode.Label.SetData(one.sum, one.lane);
      if (isLarge(one.sum)) one.item.setScale(LARGE);
    }
  }

  private begin(sum: HarmTip): void {
    const lane = this.countNear(sum);
    const item = this.pool.Get();
    this.flying.push({ item, sum, since: this.time.now, lane, grown: false });
    item.visible = true;
    if (isLarge(sum)) item.setScale(LARGE);
    item.SetData(sum, lane);
  }

  private hasRoom(tip: HarmTip): boolean {
    if (isLarge(tip)) return this.flying.length < MOST_LARGE;
    return this.flying.length < MOST_PLAIN && this.countNear(tip) < READABLE;
  }

  private countNear({ worldPos: { x, y } }: HarmTip): number {
    let count = 0;
    for (const { sum } of this.flying)
      if (Math.abs(sum.worldPos.x - x) < NEAR && Math.abs(sum.worldPos.y - y) < NEAR) count += 1;
    return count;
  }

  private HramTipEndCallback(item: BattleHarmShowItem): void {
    const at = this.flying.findIndex((one) => one.item === item);
    if (at >= 0) this.flying.splice(at, 1);
    item.visible = false;
    item.setPosition(0, 0);
    item.setScale(1);
    this.pool.Put(item);
    for (const [objId, sum] of this.waiting) {
      if (!this.hasRoom(sum)) continue;
      this.waiting.delete(objId);
      this.begin(sum);
    }
  }

  private make(): BattleHarmShowItem {
    const made = UiPackages.I.create('Battle/HarmShowItem');
    if (!(made instanceof BattleHarmShowItem)) throw new Error('The damage number has another class.');
    made.visible = false;
    made.SetEndCallback(this.onEnd);
    return this.parent.addChild(made);
  }
}
