import { ITEM_TYPE } from '../../core/enums/Items';
import { BagData } from '../../core/model/BagData';
import { Item } from '../../core/model/Item';
import { isClaimable, type PassTrackRow } from '../../core/model/passTrack';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { BaseView } from '../../ui/view/BaseView';
import { loadBackground } from '../../ui/view/loadBackground';
import type { Nodes } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import type { ViewRegcfg } from '../../ui/view/ViewCfg';
import type { ViewMask } from '../../ui/view/ViewLayer';
import { ViewManager } from '../../ui/view/ViewManager';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { payButton } from '../orders/payButton';
import type { PassEntry } from './cells';
import type { PassCtrl } from './PassCtrl';
import type { PassData } from './PassData';
import { RoundActivityBoxView } from './RoundActivityBoxView';

export const PASS_NODES = {
  bg: EGLoader,
  UISpineShow,
  GpTime: UiObject,
  timer: TimeMeter,
  List: UiList,
  BtnOneKeyGet: UiButton,
  BtnClose: UiButton,
};

/** How the screen of a pass describes itself. */
export function passScreen(UIPackName: string, ViewName = `${UIPackName}View`, mask?: ViewMask): ViewRegcfg {
  return wholeScreen(UIPackName, ViewName, {
    OpenAudio: AudioTag.TanChuJieMian,
    ...(mask !== undefined && { ViewMask: mask }),
  });
}

/** What the screens of all passes share. A pass derives from `TrackPassView` or `PairPassView`. */
export abstract class PassView extends BaseView {
  abstract override readonly viewNode: Nodes<typeof PASS_NODES>;
  protected abstract readonly ctrl: PassCtrl;
  /** The path of the picture behind everything. */
  protected abstract readonly background: string;
  /** The animation at the top, below "spine/". */
  protected abstract readonly figure: string;
  protected readonly timeFormat: TimeFormatType = TimeFormatType.TYPE_TIME_7;
  /** Stands before the time that is left. */
  protected readonly timeFrame: string = '';

  protected get data(): PassData {
    return this.ctrl.data;
  }

  override InitData(): void {
    const { BtnClose, BtnOneKeyGet, UISpineShow: figure } = this.viewNode;
    BtnClose.onClick(() => this.closeView());
    BtnOneKeyGet.onClick(() => this.ctrl.SendOnKeyGet());
    figure.LoadSpine(ResPath.Spine(this.figure));
    this.AddSmartDataCare(this.data.FlushData, () => this.FlushShow(), 'FlushInfo');
  }

  override InitUI(): void {
    this.FlushShow();
    this.scrollToOpenRow();
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, this.background);
  }

  /** Everything but the scrolling: the next period may have begun. */
  protected FlushShow(): void {
    this.FlushTime();
    this.viewNode.List.SetData(this.entries());
  }

  protected entries(): readonly unknown[] {
    const { data } = this;
    const { levelPrice } = data.Terms;
    return data.GetListData().map((row): PassEntry => ({
      row,
      levelPrice: levelPrice && data.GetBuyBtnShow(row.cfg.seq) ? levelPrice : undefined,
      isLocked: (line) => this.isLocked(row, line),
      onReward: (line) => this.OnReward(row, line),
      onBuyLevel: () => this.OnBuyLevel(),
    }));
  }

  protected scrollToOpenRow(): void {
    this.viewNode.List.scrollToView(this.data.scrollListNum(), false, true);
  }

  /** The button of a paid line is there until the line is bought. */
  protected sellLine(button: UiObject, line: number): void {
    button.visible = !this.data.GetIsActive(line);
    if (button.visible) payButton(button, `${this.data.modKey}-${line}`, this.data.GetSale(line));
  }

  protected isLocked(row: PassTrackRow, line: number): boolean {
    return !row.isActive[line];
  }

  protected OnReward(row: PassTrackRow, line: number): void {
    const { item_id = 0 } = row.cfg.rewards[line] ?? {};
    const claim = (): void => this.ctrl.SendFetchReward(line, row.cfg.seq);
    if (Item.GetItemType(item_id) === ITEM_TYPE.BOX) {
      this.previewBox(item_id, isClaimable(row, line), claim, line);
    } else if (isClaimable(row, line)) {
      BagData.Inst().ShowRewardBox = false;
      claim();
    } else {
      Item.OnItemInfo(item_id);
    }
  }

  protected OnBuyLevel(): void {
    this.ctrl.SendBuyLevel();
  }

  /** A box is claimed from its preview. */
  protected previewBox(itemId: number, isReceive: boolean, callback: () => void, _line: number): void {
    const item = Item.GetConfig(itemId);
    if (item) ViewManager.Inst().OpenView(RoundActivityBoxView, { item, isReceive, callback });
  }

  private FlushTime(): void {
    const { GpTime, timer } = this.viewNode;
    GpTime.visible = timer.Until(this.data.getEndTime(), this.timeFormat, this.timeFrame, () => this.FlushTime());
  }
}
