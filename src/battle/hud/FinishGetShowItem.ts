/*
 * Fills the reward cell as soon as its data arrives, but shows it only when EffShow runs, so a
 * caller can fill many rewards first and reveal them one by one. The reveal is two tweens in a row
 * on the scale of the cell.
 */
import { Item, type ItemRecord } from '../../core/model/Item';
import { tween } from '../../engine/Tween';
import { BaseItem } from '../../ui/list/BaseItem';
import { nodes } from '../../ui/view/nodes';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiObject } from '../../uikit/UiObject';

/** How large the reward is at first, at most, and in the end. */
const SIZES = [0.8, 1.1, 1] as const;
const TIME = 0.12;

/** A reward that waits to be revealed. */
export class FinishGetShowItem extends BaseItem {
  override readonly viewNode = nodes({ GpShow: UiObject, CellShow: ItemCell });

  override SetData(item: ItemRecord): void {
    super.SetData(item);
    this.viewNode.CellShow.SetData(Item.Create(item, { is_num: true, is_click: false }));
  }

  EffShow(): void {
    this.viewNode.GpShow.visible = true;
    // Grows from 0.8 to 1.1 and then settles at 1; at 0.12 seconds each, the whole takes 0.24.
    this.grow(SIZES[0], SIZES[1], () => this.grow(SIZES[1], SIZES[2]));
  }

  private grow(from: number, to: number, onDone?: () => void): void {
    const { CellShow } = this.viewNode;
    CellShow.setPivot(0.5, 0.5);
    tween({
      from,
      to,
      time: TIME,
      ease: 'quartOut',
      // The item can be disposed while it still grows; the tween must not touch its cell then.
      while: () => !this.isDisposed,
      onUpdate: (scale) => CellShow.setScale(scale),
      ...(onDone && { onDone }),
    });
  }
}
