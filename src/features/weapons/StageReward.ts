/*
 * Draws the strip of chests that draws on the wheel unlock. FlushView fills the chest list, sizes
 * the bar to match and scrolls to the first chest not yet fetched. Chests are unevenly spaced in
 * draws but evenly on screen, so stageProgress converts a draw count into bar length piece by
 * piece.
 */
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { itemOf } from '../../ui/list/itemOf';
import { UH } from '../../ui/res/UIHelper';
import { previewRewards } from '../../ui/reward/previewRewards';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { UiList } from '../../uikit/UiList';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiScroller } from '../../uikit/UiScroller';
import { HorcruxesActivityCtrl } from './HorcruxesActivityCtrl';
import { HorcruxesActivityData, type StageRewardRow } from './HorcruxesActivityData';

/** The bar's length up to the first chest, and from each to the next. */
const FIRST = 105;
const NEXT = 120;
const FULL = 1000;

/**
 * One chest gives 105, three give 105 + 2 × 120 = 345.
 */
const lengthOf = (chests: number): number => FIRST + NEXT * (chests - 1);

/** How full the bar is, of 1000, when the chests stand at `times` draws. */
export function stageProgress(times: readonly number[], drawCount: number): number {
  // Finds the first chest still out of reach, which needs times in ascending order.
  const next = times.findIndex((needed) => needed > drawCount);
  // No chest is left to reach, so the bar is full however many draws follow.
  if (next < 0) return FULL;
  const before = times[next - 1] ?? 0;
  const part = (drawCount - before) / ((times[next] ?? 0) - before);
  // With chests at 10, 30 and 60 and 20 draws, next is 1 and part is 10 / 20. That fills 105 + 60
  // = 165 of 345, about 478 of 1000.
  const filled = next === 0 ? part * FIRST : lengthOf(next) + part * NEXT;
  return (filled / lengthOf(times.length)) * FULL;
}

/** A chest for so many draws. Until it can be opened, a tap shows what it holds. */
export class StageRewardItem extends BaseItemGB {
  override readonly viewNode = nodes({ RedPoint });
  private row: StageRewardRow | undefined;

  override onConstruct(): void {
    super.onConstruct();
    // Set once here and not in SetData, which may run many times; the handler reads the row of the
    // moment.
    this.onFreeClick(() => {
      const { row } = this;
      if (!row) return;
      if (HorcruxesActivityData.Inst().CanFetchStage(row)) HorcruxesActivityCtrl.Inst().SendStageReward(row.seq);
      else previewRewards(this, row.item);
    });
  }

  override SetData(row: StageRewardRow): void {
    this.row = row;
    const data = HorcruxesActivityData.Inst();
    this.text = Format(Language.HorcruxesActivity.Times, row.times);
    UH.SpriteName(this, 'HorcruxesActivity', data.IsStageFetched(row.seq) ? 'BaoXiangKai' : 'BaoXiang');
    this.viewNode.RedPoint.SetNum(Number(data.CanFetchStage(row)));
  }
}

/** The chests along the bar of draws; the strip keeps the first closed one in sight. */
export class StageReward extends itemOf(UiScroller) {
  override readonly viewNode = nodes({ Progress: UiProgressBar, RewardList: UiList });
  /**
   * Starts undefined, which differs from every index and from -1, so the first FlushView scrolls.
   */
  private firstClosed: number | undefined;

  FlushView(): void {
    const { Progress, RewardList } = this.viewNode;
    const data = HorcruxesActivityData.Inst();
    const rows = data.GetStageRewardList();
    RewardList.SetData(rows);
    RewardList.resizeToFit();
    Progress.width = lengthOf(rows.length);
    Progress.max = FULL;
    Progress.value = stageProgress(
      rows.map(({ times }) => times),
      data.DrawCount,
    );

    const width = RewardList.x + RewardList.width;
    // The furthest useful scroll: 0 when the chests fit into the strip.
    const end = Math.max(0, width - this.width);
    const closed = rows.findIndex(({ seq }) => !data.IsStageFetched(seq));
    this.scrollPane?.setContentSize(width, this.height);
    // Scrolls just when the first closed chest has changed, so other refreshes leave the player's
    // own scrolling alone. Chest 2 asks for 240, capped at end; with none closed the strip goes to
    // end.
    if (closed !== this.firstClosed)
      this.scrollPane?.scrollTo(closed < 0 ? end : Math.min(NEXT * closed, end), 0, closed >= 0);
    this.firstClosed = closed;
  }
}
