import type { PB_ItemData } from '#proto';
import { counted } from '../../core/model/Item';
import { type Tween, tween } from '../../engine/Tween';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { BaseItem } from '../../ui/list/BaseItem';
import { nodes, slots } from '../../ui/view/nodes';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiObject } from '../../uikit/UiObject';
import { HorcruxesActivityData, type TurnRow } from './HorcruxesActivityData';

const SLOTS = 8;
const SLOT_ANGLE = 360 / SLOTS;
/** Seconds in which the arrow gets going and in which it stops, and its degrees a second between them. */
const RAMP = 0.8;
const SPEED = 1500;
/** Degrees over which it slows down. */
const BRAKE = 270;

/** One prize of the wheel; the main one is marked. */
export class TurnItem extends BaseItem {
  override readonly viewNode = nodes({ Cell: ItemCell, Side: UiObject });

  override SetData({ seq, item: [prize] }: TurnRow): void {
    this.viewNode.Cell.SetData(counted(prize));
    this.viewNode.Side.visible = seq === 0;
  }
}

/** The wheel: eight prizes, an arrow that turns, and a light that jumps from slot to slot behind it. */
export class TurnNode extends BaseItem {
  override readonly viewNode = nodes({ Item: slots(TurnItem, SLOTS), Arrow: UiObject, Arrow2: UiObject });
  private move: Tween | undefined;
  /** The angle of the slot that is lit; the wheel ticks when it changes. */
  private lit = 0;

  FlushView(): void {
    HorcruxesActivityData.Inst()
      .GetTurnItemList()
      .forEach((row, at) => this.viewNode.Item[at]?.SetData(row));
  }

  /** Turns the arrow a few times round, until it stands on a prize. */
  Spin({ itemId, num }: PB_ItemData, done: () => void): void {
    const prizes = HorcruxesActivityData.Inst()
      .GetTurnItemList()
      .map(({ item }) => item[0]);
    const exact = prizes.findIndex((prize) => prize?.item_id === itemId && prize.num === num);
    const slot =
      exact >= 0
        ? exact
        : Math.max(
            0,
            prizes.findIndex((prize) => prize?.item_id === itemId),
          );
    const target = 1440 + SLOT_ANGLE * slot + (slot < 4 ? 360 : 0);
    const start = this.viewNode.Arrow.rotation % 360;
    const [fast, slow] = [start + 360, target - BRAKE];
    this.turn(start, fast, RAMP, 'quadIn', () =>
      this.turn(fast, slow, (slow - fast) / SPEED, 'linear', () => this.turn(slow, target, RAMP, 'quadOut', done)),
    );
  }

  override onDestroy(): void {
    this.move?.kill();
    super.onDestroy();
  }

  private turn(
    from: number,
    to: number,
    time: number,
    ease: 'quadIn' | 'linear' | 'quadOut',
    onDone: () => void,
  ): void {
    this.move = tween({ from, to, time, ease, onUpdate: (angle) => this.point(angle), onDone });
  }

  private point(angle: number): void {
    const { Arrow, Arrow2 } = this.viewNode;
    const lit = Math.floor((angle + 15) / SLOT_ANGLE) * SLOT_ANGLE;
    if (lit !== this.lit) AudioManager.Inst().Play(AudioTag.TongYongClick);
    this.lit = lit;
    Arrow.rotation = angle;
    Arrow2.rotation = lit;
  }
}
