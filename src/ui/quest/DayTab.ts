/*
 * Fills a strip of day tabs. `showDays` turns the state of the whole event into one entry for each
 * day, and each tab draws its entry and passes a tap back through `choose`. The tabs hold no
 * choice of their own, so a new choice shows only when `showDays` runs again.
 */
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import type { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { BaseItemGB } from '../list/BaseItem';
import { UH } from '../res/UIHelper';
import { nodes } from '../view/nodes';
import { RedPoint } from '../view/RedPoint';

interface Day {
  readonly day: number;
  readonly isOpen: boolean;
  readonly isChosen: boolean;
  readonly red: number;
  readonly choose: (day: number) => void;
}

class DayTab extends BaseItemGB {
  override readonly viewNode = nodes({ Chosen: UiObject, Lock: UiObject, RedPointShow: RedPoint });
  private entry: Day | undefined;

  override onConstruct(): void {
    super.onConstruct();
    // Registered once, but reads the entry at the time of the tap, so a tab given other data
    // reports its new day.
    this.onClick(() => this.entry?.choose(this.entry.day));
  }

  override SetData(entry: Day): void {
    super.SetData(entry);
    this.entry = entry;
    UH.SetText(this, Format(Language.OpenServiceSevenDay.day, entry.day));
    this.enabled = entry.isOpen;
    this.viewNode.Lock.visible = !entry.isOpen;
    this.viewNode.Chosen.visible = entry.isChosen;
    this.viewNode.RedPointShow.SetNum(entry.red);
  }
}

/** For the `extendsCfg` of a view whose package exports `DayItem`. */
export const DAY_CLASS = { ResName: 'DayItem', ExtendsClass: DayTab };

export interface Days {
  readonly count: number;
  /** So many have begun. */
  readonly open: number;
  /**
   * A day counted from 1, not an index into the list.
   */
  readonly chosen: number;
  red(day: number): number;
  choose(day: number): void;
}

/**
 * `red` and `choose` are taken off the object and called without it, so they must not rely on
 * `this`.
 */
export function showDays(list: UiList, { count, open, chosen, red, choose }: Days): void {
  const entry = (day: number): Day => ({
    day,
    isOpen: day <= open,
    isChosen: day === chosen,
    red: day <= open ? red(day) : 0,
    choose,
  });
  // With a count of 7 and 3 open, days 1 to 3 can be tapped, while 4 to 7 are locked and get a red
  // count of 0.
  list.SetData(Array.from({ length: count }, (_, i) => entry(i + 1)));
}
