import type { UiComponent } from '../../uikit/UiComponent';
import { UiPackages } from '../../uikit/UiPackages';
import { BattleHarmShowIconType } from '../fight/BattleHarmShowIconType';
import { SmallObjPool } from '../fight/SmallObjPool';
import type { HarmTip } from '../state/BattleOtherInfo';
import { BattleHarmShowItem } from './BattleHarmShowItem';

/** Numbers that are kept for later. */
const MOST_IDLE = 150;
const LARGE = 2.5;

/** The damage numbers of a HUD. Making one takes long, so they are prepared while the player merges pieces. */
export class HarmNumbers {
  readonly pool = new SmallObjPool<BattleHarmShowItem>(undefined, MOST_IDLE);
  private readonly flying = new Set<BattleHarmShowItem>();
  private readonly onEnd = (item: BattleHarmShowItem): void => this.HramTipEndCallback(item);

  constructor(private readonly parent: UiComponent) {
    this.pool.SetCreateFunc(() => this.make());
  }

  show(tips: readonly HarmTip[]): void {
    for (const tip of tips) {
      const item = this.pool.Get();
      this.flying.add(item);
      item.visible = true;
      const { baoji, zhongji } = BattleHarmShowIconType;
      if (tip.iconType === baoji || tip.iconType === zhongji) item.setScale(LARGE);
      item.SetData(tip);
    }
  }

  /** They freeze with the battle. */
  pause(on: boolean): void {
    for (const item of this.flying) item.SetPause(on);
  }

  clear(): void {
    this.flying.clear();
    this.pool.Clear();
  }

  private HramTipEndCallback(item: BattleHarmShowItem): void {
    this.flying.delete(item);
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
