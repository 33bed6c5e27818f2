/*
 * Runs the roulette: it sends draws, plays the wheel and shows the prizes. Each arriving batch of
 * prizes joins a queue, and the wheel turns for the batch at its head. When the turn ends, the
 * batch is shown and removed, the panel is redrawn and the next batch starts. A draw is accepted
 * only while no request is pending, nothing is queued and the prize popup is closed.
 */
import type { PB_ItemData } from '#proto';
import { ItemId } from '../../../config/ids';
import { Views } from '../../core/mod/Views';
import { ShowRewards } from '../../core/model/BagCtrl';
import { BagData } from '../../core/model/BagData';
import { Item } from '../../core/model/Item';
import { ReportManager } from '../../core/report/ReportManager';
import { ReportType } from '../../core/report/ReportType';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { clip } from '../../ui/effect/UISpinePlayData';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BasePanel } from '../../ui/list/BasePanel';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { DrawButton } from '../drawcard/DrawButton';
import { explain } from '../userServe/explain';
import { HorcruxesActivityCtrl } from './HorcruxesActivityCtrl';
import { HorcruxesActivityData } from './HorcruxesActivityData';
import { StageReward, StageRewardItem } from './StageReward';
import { TurnItem, TurnNode } from './TurnNode';

const HELP = 31;

/** The roulette. */
export class HorcruxesActivityTurnPanel extends BasePanel {
  override readonly viewNode = nodes({
    TicketShow: CurrencyShow,
    timer: TimeMeter,
    Lights: UISpineShow,
    TurnNode,
    StageReward,
    DrawCount: UiText,
    BtnOne: DrawButton,
    BtnTen: DrawButton,
    BtnSkip: UiButton,
    BtnHelp: UiButton,
    BtnGift: UiButton,
    BtnChest: UiButton,
  });
  override readonly extendsCfg = [
    { ResName: 'StageReward', ExtendsClass: StageReward },
    { ResName: 'StageRewardItem', ExtendsClass: StageRewardItem },
    { ResName: 'TurnItem', ExtendsClass: TurnItem },
    { ResName: 'TurnNode', ExtendsClass: TurnNode },
    { ResName: 'ButtonOne', ExtendsClass: DrawButton },
    { ResName: 'ButtonTen', ExtendsClass: DrawButton },
  ];
  private readonly data = HorcruxesActivityData.Inst();
  /** A draw has been asked for, and its answer has not come. */
  private isAsking = false;
  /** The prizes that the player has not seen yet; the arrow turns for the first of them. */
  private readonly unseen: PB_ItemData[][] = [];

  /**
   * The head of the queue stays in place until its turn ends, so a non-empty queue means that an
   * arrow is turning or about to turn.
   */
  private get isPlaying(): boolean {
    return this.unseen.length > 0;
  }

  override InitPanelData(): void {
    const { TicketShow, Lights, BtnOne, BtnTen, BtnHelp, BtnGift, BtnChest } = this.viewNode;
    this.AddSmartDataCare(this.data.FlushData, () => this.FlushShow(), 'FlushInfo');
    this.AddSmartDataCare(this.data.FlushData, () => this.onRewards(), 'TurnEmit');
    // Buying or using items changes the bag without a new event record, so the two shortcut
    // buttons need this listener of their own.
    this.AddSmartDataCare(BagData.Inst().ItemData, () => this.FlushWays());
    BtnOne.onClick(() => this.draw(1));
    BtnTen.onClick(() => this.draw(10));
    BtnHelp.onClick(() => explain(HELP));
    BtnGift.onClick(() => Views.Inst().OpenView('HorcruxesGiftView'));
    BtnChest.onClick(() => Views.Inst().OpenView('HorcruxesOptionalView'));
    TicketShow.SetCurrency(this.data.TicketId, true);
    Lights.LoadSpine(ResPath.Spine('hunqi/hunqizhuanpan'));
    this.FlushShow();
  }

  /** No prize goes unshown because the window closes. */
  override ClosePanel(): void {
    // `splice(0)` empties the queue and returns its batches in order of arrival, so nothing is
    // left that could be shown a second time.
    for (const rewards of this.unseen.splice(0)) showPrizes(rewards);
  }

  private FlushShow(): void {
    // The server's new counts may arrive while the arrow still turns. Drawing them now would give
    // the result away early; `stop` calls this again once the batch has left the queue.
    if (this.isPlaying) return;
    const { TurnNode, StageReward, DrawCount, BtnOne, BtnTen, timer } = this.viewNode;
    const { data } = this;
    TurnNode.FlushView();
    StageReward.FlushView();
    BtnOne.SetData({ item_id: data.TicketId, num: 1 });
    BtnTen.SetData({ item_id: data.TicketId, num: 10 });
    UH.SetText(DrawCount, Format(Language.HorcruxesActivity.DrawCount, data.DrawCount));
    timer.UntilGone(data.EndTime, TimeFormatType.TYPE_TIME_7, Language.HorcruxesActivity.TimeLimit);
    this.FlushWays();
  }

  /** The buttons to the offers and the chests stand only while there are any. */
  private FlushWays(): void {
    this.viewNode.BtnGift.visible = this.data.getGiftNum() > 0;
    this.viewNode.BtnChest.visible = Item.GetNum(ItemId.WeaponChest) > 0;
  }

  private draw(count: number): void {
    // The popup of the last prizes takes a moment to cover the buttons.
    if (this.isAsking || this.isPlaying || Views.Inst().IsOpen('RewardGetView')) return;
    this.isAsking = true;
    // This callback frees the buttons when no prizes come. When they do come, onRewards clears the
    // flag instead.
    HorcruxesActivityCtrl.Inst().SendTurn(count, () => (this.isAsking = false));
    ReportManager.Inst().sendOncePoint(ReportType.weaponPlayAct);
  }

  private onRewards(): void {
    this.isAsking = false;
    // `push` returns the new length. A result of 1 means the queue was empty, so the spin starts
    // here; at 2 or more one is already under way, and `stop` will reach the new batch.
    if (this.unseen.push(this.data.GetTurnRewards()) === 1) this.spin();
  }

  private spin(): void {
    const { BtnSkip, TurnNode } = this.viewNode;
    const first = this.unseen[0]?.[0];
    // With the skip box ticked, or with a batch that holds no items, there is nothing to turn for,
    // so the batch goes straight to its end. A draw of ten turns once, for its first prize.
    if (BtnSkip.selected || !first) return this.stop();
    this.loop('choujiang');
    TurnNode.Spin(first, () => this.stop());
  }

  /**
   * The batch must be shifted out before FlushShow, which returns early while anything is queued.
   * With two batches waiting, the first is shown, the panel redrawn and the second spun; with
   * skipping on, this repeats at once until the queue is empty.
   */
  private stop(): void {
    showPrizes(this.unseen.shift() ?? []);
    this.loop('idle');
    this.FlushShow();
    if (this.isPlaying) this.spin();
  }

  private loop(name: string): void {
    this.viewNode.Lights.play(clip(name, { loop: true }), true);
  }
}

const showPrizes = (itemList: PB_ItemData[]): void => ShowRewards({ itemList, is_turn_reward: true });
