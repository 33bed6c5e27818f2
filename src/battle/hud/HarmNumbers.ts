import type { Vec } from '../../engine/geometry';
import type { UiComponent } from '../../uikit/UiComponent';
import { UiPackages } from '../../uikit/UiPackages';
import { BattleHarmShowIconType } from '../fight/BattleHarmShowIconType';
import { SmallObjPool } from '../fight/SmallObjPool';
import type { HarmTip } from '../state/BattleOtherInfo';
import { BattleHarmShowItem } from './BattleHarmShowItem';

/** Numbers that are kept for later. */
const MOST_IDLE = 150;
const LARGE = 2.5;
/** Numbers that begin closer to each other than this, in pixels, would cover each other. */
const NEAR = 44;
/** More plain numbers at one place would be a pile that hides the zombie, and none of them could be read. */
const READABLE = 3;
/** With so many numbers on the screen, no more plain ones begin, and no more large ones: they would hide the fight. */
const MOST_PLAIN = 60;
const MOST_LARGE = 90;

/** The damage numbers of a HUD. Making one takes long, so they are prepared while the player merges pieces. */
export class HarmNumbers {
  readonly pool = new SmallObjPool<BattleHarmShowItem>(undefined, MOST_IDLE);
  /** With the places where they began. */
  private readonly flying: (Vec & { item: BattleHarmShowItem })[] = [];
  private readonly onEnd = (item: BattleHarmShowItem): void => this.HramTipEndCallback(item);

  constructor(private readonly parent: UiComponent) {
    this.pool.SetCreateFunc(() => this.make());
  }

  show(tips: readonly HarmTip[]): void {
    for (const tip of tips) {
      const { baoji, zhongji } = BattleHarmShowIconType;
      const isLarge = tip.iconType === baoji || tip.iconType === zhongji;
      if (this.flying.length >= (isLarge ? MOST_LARGE : MOST_PLAIN)) continue;
      const lane = this.countNear(tip.worldPos);
      if (!isLarge && lane >= READABLE) continue;
      const item = this.pool.Get();
      // The tip's point is used again for the next hit.
      this.flying.push({ x: tip.worldPos.x, y: tip.worldPos.y, item });
      item.visible = true;
      if (isLarge) item.setScale(LARGE);
      item.SetData(tip, lane);
    }
  }

  /** They freeze with the battle. */
  pause(on: boolean): void {
    for (const { item } of this.flying) item.SetPause(on);
  }

  clear(): void {
    this.flying.length = 0;
    this.pool.Clear();
  }

  private countNear({ x, y }: Readonly<Vec>): number {
    let count = 0;
    for (const one of this.flying) if (Math.abs(one.x - x) < NEAR && Math.abs(one.y - y) < NEAR) count += 1;
    return count;
  }

  private HramTipEndCallback(item: BattleHarmShowItem): void {
    const at = this.flying.findIndex((one) => one.item === item);
    if (at >= 0) this.flying.splice(at, 1);
    item.visible = false;
    item.setPosition(0, 0);
    item.setScale(1);
    this.pool.Put(item);
  }

  private make(): BattleHarmShowItem {
    const made = UiPackages.I.create('Battle/HarmShowItem');
    if (!(made instanceof BattleHarmShowItem)) throw new Error('The damage number has another class.');
    made.visible = false;
    made.SetEndCallback(this.onEnd);
    return this.parent.addChild(made);
  }
}
