import { Timer, type TimerHandle } from '../../core/base/Timer';
import type { UiList } from '../../uikit/UiList';
import { AudioManager } from '../audio/AudioManager';
import { AudioTag } from '../audio/AudioTag';
import { PopItem } from './PopItem';

/** Seconds between two cards, and after the last one. */
const STEP = 0.15;
const REST = 0.4;
/** After which cards the grid scrolls on, and by how many steps. */
const PER_ROW = 5;
const FIRST_SCROLL = 2;
const NEXT_SCROLL = 5.2;

interface RevealOptions {
  /** The player has seen all. */
  onEnd: () => void;
  /** A card has appeared; with `false` the next one waits until `goOn` is called. */
  onCard?: (index: number, card: PopItem | undefined, goOn: () => void) => boolean;
}

/** Shows the cards of a grid one after the other. */
export class Reveal {
  private timer: TimerHandle | undefined;
  private index = 0;
  private over = false;

  constructor(
    private readonly list: UiList,
    private readonly options: RevealOptions,
  ) {}

  start(): void {
    this.goOn();
  }

  /** Shows all that is left at once. */
  showAll(): void {
    if (this.over) return;
    this.stop();
    for (const card of this.list.items) if (card instanceof PopItem) card.SetGpShowVisible();
    this.options.onEnd();
  }

  stop(): void {
    this.over = true;
    Timer.Inst().CancelTimer(this.timer);
  }

  private next(): void {
    const at = this.index;
    const item = this.list.itemAt(at);
    const card = item instanceof PopItem ? item : undefined;
    AudioManager.Inst().PlayUIAudio(AudioTag.HuoDeDaoJu);
    card?.EffShow();
    if ((at + 1) % PER_ROW === 0) this.list.scrollPane?.scrollDown(at < PER_ROW ? FIRST_SCROLL : NEXT_SCROLL);
    this.index += 1;
    if (this.options.onCard?.(at, card, () => this.goOn()) !== false) this.goOn();
  }

  private goOn(): void {
    if (this.over) return;
    if (this.index < this.list.numItems) this.after(STEP, () => this.next());
    else
      this.after(REST, () => {
        this.over = true;
        this.options.onEnd();
      });
  }

  private after(seconds: number, fn: () => void): void {
    Timer.Inst().CancelTimer(this.timer);
    this.timer = Timer.Inst().AddRunTimer(fn, seconds, 1);
  }
}
