/*
 * Runs the board of the planting window: its cells, the rewards of its lines, the progress box and
 * the plant button. Two flags arrive separately, one for new info and one for the cell that a
 * planting has opened. While the opening effect plays, the board and line rewards hold still, but
 * the bar and the sapling count go on updating. When the timer ends, the board is redrawn from the
 * latest info and the controller releases the held reward.
 */
import { RunTimerHandle } from '../../../core/base/TimerHandles';
import type { StartTables } from '../../../core/config/StartTables';
import { Views } from '../../../core/mod/Views';
import { counted, Item, type ItemRecord } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { BaseItem, BaseItemGP } from '../../../ui/list/BaseItem';
import { BasePanel } from '../../../ui/list/BasePanel';
import { UH } from '../../../ui/res/UIHelper';
import { previewRewards } from '../../../ui/reward/previewRewards';
import { nodes } from '../../../ui/view/nodes';
import { RedPoint } from '../../../ui/view/RedPoint';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { CurrencyShow } from '../../../ui/widget/currency/CurrencyShow';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { CultivateCtrl } from './CultivateCtrl';
import { CultivateData } from './CultivateData';

type Table = StartTables['CfgCultivate'];

/**
 * Both effects play together on each opening, at the same spot.
 */
const OPENING = [1208111, 1208112];
/** Seconds that a cell takes to open. */
const OPENS_IN = 0.9;
const BOX_GLOW = 1208122;
/** The diagonals and columns come first, then the rows. */
const FIRST_ROW = 7;

class CultivateItem extends BaseItem {
  override readonly viewNode = nodes({ ItemCell, Mask: UiObject });

  /**
   * The reward is filled in even for a closed cell but stays invisible, and the soil takes its
   * place.
   */
  override SetData(cell: { item: readonly ItemRecord[]; isOpen: boolean }): void {
    super.SetData(cell);
    const [reward] = cell.item;
    this.viewNode.ItemCell.SetData(counted(reward));
    this.viewNode.ItemCell.visible = cell.isOpen;
    this.viewNode.Mask.visible = !cell.isOpen;
  }
}

class RewardItem extends BaseItem {
  override readonly viewNode = nodes({ ItemCell, Lock: UiObject, Gou: UiObject });

  /**
   * The tick comes from the server's flag for this line, and the lock is simply its opposite.
   * Flags are looked up by `gift_seq`, and a missing one counts as not received.
   */
  override SetData(line: Table['cultivate_reward'][number]): void {
    super.SetData(line);
    const [reward] = line.item;
    this.viewNode.ItemCell.SetData(counted(reward));
    this.viewNode.Gou.visible = CultivateData.Inst().Info.lineRewardFlag[line.gift_seq] ?? false;
    this.viewNode.Lock.visible = !this.viewNode.Gou.visible;
  }
}

/** The cells opened during the event, and the box at their end. */
class ProgressBarBox extends BaseItemGP {
  override readonly viewNode = nodes({ ButtonBox: UiButton, redPoint: RedPoint, Glow: UIEffectShow });

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.Glow.PlayEff(BOX_GLOW);
    // Bound once at construction; the handler reads the state at the tap, so redraws need not bind
    // it again.
    this.viewNode.ButtonBox.onClick(() => this.tapBox());
  }

  /**
   * Must run before a tap can be judged, since it sets the `max` that the tap compares with.
   */
  FlushShow(): void {
    const { ButtonBox, redPoint, Glow } = this.viewNode;
    const data = CultivateData.Inst();
    const { CellCount, CellCountIsFetch } = data;
    this.max = data.GetOther()?.progress_bar_times ?? 0;
    // The count covers all boards and can pass the goal: with a goal of 50 and 60 cells opened,
    // the bar stops at 50.
    this.value = Math.min(CellCount, this.max);
    // Glow and red dot share one condition, a reached goal with the box unclaimed, so they appear
    // and vanish together.
    Glow.visible = CellCount >= this.max && !CellCountIsFetch;
    redPoint.SetNum(Number(Glow.visible));
    UH.SpriteName(ButtonBox, 'Cultivate', CellCountIsFetch ? 'BaoXiangDaKai' : 'BaoXiang');
  }

  /**
   * The claimed state is tested first, because the count stays at or above the goal after a claim.
   * Below the goal a tap only previews the contents.
   */
  private tapBox(): void {
    const data = CultivateData.Inst();
    if (data.CellCountIsFetch) Views.Inst().Center(Language.ActCommon.JiangLiYiLingQu);
    else if (data.CellCount >= this.max) CultivateCtrl.Inst().SendFetchBox();
    else previewRewards(this.viewNode.ButtonBox, data.GetOther()?.bar_item ?? []);
  }
}

/** The board. A planting opens its cell first, and shows its reward then. */
export class CultivateViewMainPanel extends BasePanel {
  override readonly viewNode = nodes({
    ItemNum: CurrencyShow,
    Count: UiText,
    Desc: UiText,
    ProgressBarBox,
    CultivateList: UiList,
    ItemShowList1: UiList,
    ItemShowList2: UiList,
    EffectShow: UIEffectShow,
    ButtonCultivate: UiButton,
  });
  override readonly extendsCfg = [
    { ResName: 'CultivateItem', ExtendsClass: CultivateItem },
    { ResName: 'RewardItem', ExtendsClass: RewardItem },
    { ResName: 'ProgressBarBox', ExtendsClass: ProgressBarBox },
  ];
  private readonly data = CultivateData.Inst();
  /**
   * Set while the opening effect plays; it keeps new info from redrawing the board too early.
   */
  private isOpening = false;

  override InitPanelData(): void {
    const { ItemNum, Desc, ButtonCultivate } = this.viewNode;
    const { cultivate_item_id = 0, cultivate_des = '' } = this.data.GetOther() ?? {};
    ItemNum.SetCurrency(cultivate_item_id, true);
    UH.SetText(Desc, LH.GetLangCfgStrById(cultivate_des));
    ButtonCultivate.onClick(() => CultivateCtrl.Inst().SendOpenCell());
    // The opening has its own flag because the info alone does not tell which cell the last
    // planting opened.
    this.AddSmartDataCare(this.data.FlushData, () => this.openCell(), 'FlushCellAni');
    this.AddSmartDataCare(this.data.FlushData, () => this.InitPanel(), 'FlushInfo');
  }

  override InitPanel(): void {
    this.viewNode.ProgressBarBox.FlushShow();
    // Stands before the early return, so a spent sapling shows in the count while the cell is
    // still opening.
    UH.SetText(this.viewNode.Count, Item.GetNum(this.data.GetOther()?.cultivate_item_id ?? 0));
    // The info that already marks the cell as open may come during the effect; without this stop
    // the reward would show before the cell has opened.
    if (this.isOpening) return;
    const lines = this.data.GetCultivateRewardCfg();
    this.showCells(this.data.CellList);
    // With five rows, five columns and two diagonals there are 12 lines: the first 7 go above the
    // board, the other 5 beside it. The table must keep that order.
    this.viewNode.ItemShowList1.SetData(lines.slice(0, FIRST_ROW));
    this.viewNode.ItemShowList2.SetData(lines.slice(FIRST_ROW));
  }

  /** A reward that was waiting for its cell is not lost. */
  override ClosePanel(): void {
    // Harmless when no reward is waiting, as an empty list shows nothing.
    CultivateCtrl.Inst().EndPlanting();
  }

  /**
   * Takes the open flags as an argument so that a board can also be drawn with everything covered:
   * an empty array leaves each cell closed.
   */
  private showCells(open: readonly boolean[]): void {
    const cells = this.data.GetCultivateCfg().map(({ seq, item }) => ({ item, isOpen: open[seq] ?? false }));
    this.viewNode.CultivateList.SetData(cells);
  }

  /**
   * Places and plays the effect on the new cell, and leaves the uncovering to the timer.
   */
  private openCell(): void {
    const { CultivateList, EffectShow } = this.viewNode;
    const { CellIndexAni, CellList } = this.data;
    // Here the index means a place in the list, while the open flags go by `seq`, so the two agree
    // only as long as the table lists its cells by `seq` from 0.
    const cell = CultivateList.itemAt(CellIndexAni);
    this.isOpening = true;
    // A cell that is open already: the board was full, and this is the first of a new one.
    if (CellList[CellIndexAni]) this.showCells([]);
    // Adds the list's offset to the cell's centre, as the effect is a neighbour of the list, not a
    // child. The second cell of the top row gives x 103 + 98 + 47 = 248 and y 112 + 0 + 47 = 159.
    if (cell)
      EffectShow.setPosition(CultivateList.x + cell.x + cell.width / 2, CultivateList.y + cell.y + cell.height / 2);
    for (const effect of OPENING) EffectShow.PlayEff(effect);
    // The flag has to fall first, or the redraw would stop at its early return and the cell would
    // stay covered. The reward comes last, over the finished board.
    const opened = (): void => {
      this.isOpening = false;
      this.InitPanel();
      CultivateCtrl.Inst().EndPlanting();
    };
    // The timer is what ends a normal planting; until it fires, the controller ignores further
    // taps on the plant button.
    this.handleCollector.KeyAdd('opening', RunTimerHandle.Create(opened, OPENS_IN));
  }
}
