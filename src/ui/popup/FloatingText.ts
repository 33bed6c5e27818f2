import { Timer, type TimerHandle } from '../../core/base/Timer';
import { tween } from '../../engine/Tween';
import type { UiComponent } from '../../uikit/UiComponent';
import { UiPackages } from '../../uikit/UiPackages';
import { BaseItem } from '../list/BaseItem';
import { type FloatingLine, FloatingTextDate } from './FloatingTextDate';

/** Seconds that a message stands still, and until the next one may push it away. */
const STAY = 1.5;
const PACE = 0.35;
/** Seconds and pixels of the way out. */
const LEAVE = 1;
const RISE = 90;
const GAP = 12;
/** The part of its way that a leaving message goes in each step. */
const PULL = 0.2;

/** What shows a line. */
type LineItem = UiComponent & { SetData(line: FloatingLine): void };

/** Shows the waiting messages one after the other: the newest stands still while the older ones rise and fade. */
export class FloatingText extends BaseItem {
  private line: FloatingLine | undefined;
  private item: LineItem | undefined;
  /** Where the older messages are on their way to. */
  private readonly leaving = new Set<{ to: number }>();
  /** Runs while a message is too new to be pushed away. */
  private pace: TimerHandle | undefined;
  private stay: TimerHandle | undefined;

  /** Takes up what has come. */
  Init(): void {
    if (!this.pace) this.next();
  }

  override onDestroy(): void {
    for (const timer of [this.pace, this.stay]) Timer.Inst().CancelTimer(timer);
    super.onDestroy();
  }

  private next(): void {
    this.pace = undefined;
    const line = FloatingTextDate.Inst().Next();
    if (!line) return;
    // Said again, it only stays longer.
    const again = this.line?.desc === line.desc && this.line.arrow === line.arrow;
    if (!again) {
      const item = this.make('FloatingTextItem', line);
      this.leave(item.height + GAP);
      this.line = line;
      this.item = item;
    }
    if (this.item) spring(this.item, again ? 0.94 : 0.7);
    const timer = Timer.Inst();
    this.pace = timer.AddRunTimer(() => this.next(), PACE, 1);
    timer.CancelTimer(this.stay);
    this.stay = timer.AddRunTimer(() => this.leave(), STAY, 1);
  }

  /** Another object goes on from where the message stands, and those before it make room. */
  private leave(rise = RISE): void {
    const { line, item } = this;
    this.line = undefined;
    this.item = undefined;
    for (const one of this.leaving) one.to -= rise;
    if (!line || !item) return;
    item.dispose();
    const ghost = this.make('FloatingTextFadeItem', line, 0);
    const place = { to: ghost.y - rise };
    this.leaving.add(place);
    tween({
      from: 2,
      to: 0,
      time: LEAVE,
      while: () => !ghost.isDisposed,
      onUpdate: (left) => {
        ghost.y += (place.to - ghost.y) * PULL;
        ghost.alpha = Math.min(1, left);
      },
      onDone: () => {
        this.leaving.delete(place);
        ghost.dispose();
      },
    });
  }

  private make(component: string, line: FloatingLine, at = this.numChildren): LineItem {
    const item = UiPackages.I.create(`${this.url.split('/')[0]}/${component}`) as LineItem;
    item.SetData(line);
    this.addChild(item, at);
    item.setPosition((this.width - item.width) / 2, this.height - item.height);
    return item;
  }
}

function spring(item: UiComponent, from: number): void {
  const onUpdate = (scale: number): void => item.setScale(scale);
  tween({ from, to: 1, time: 0.2, ease: 'backOut', while: () => !item.isDisposed, onUpdate });
}
