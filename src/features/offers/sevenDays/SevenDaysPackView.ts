/*
 * Shows the packs of the present week, six in a list and the seventh in a larger box of its own.
 * The page hands each box its pack, and the box works out from SevenDaysPackData whether it is
 * waiting, for sale or bought. A tap on an opened box leads to SevenDaysGiftView with that pack.
 * Server messages and the end of the countdown both redraw the page, and the second is what moves
 * it on to the next week.
 */
import { Views } from '../../../core/mod/Views';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { Format } from '../../../core/text/TextHelper';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { loadBackground } from '../../../ui/view/loadBackground';
import { nodes } from '../../../ui/view/nodes';
import { POPUP_SOUNDS, wholeScreen } from '../../../ui/view/popup';
import { TimeMeter } from '../../../ui/view/TimeMeter';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { dayLabel, type DayPack, isChoicePack, SevenDaysPackData } from './SevenDaysPackData';

/** A day's box: closed, or open when it is bought. What is in it stays a secret until its day, except for the seventh. */
class SevenDaysPackGiftItem extends BaseItem {
  override readonly viewNode = nodes({ Day: UiText, OpenDay: UiText, BtnBox: UiButton, Mask: UiObject, List: UiList });
  /**
   * Empty until SetData has run; a tap before that does nothing.
   */
  private pack: DayPack | undefined;

  override onConstruct(): void {
    super.onConstruct();
    // The pack is read at the time of the tap, so the handler is set once and still follows a box
    // that is given another pack.
    this.viewNode.BtnBox.onClick(() => this.pack && Views.Inst().OpenView('SevenDaysGiftView', this.pack));
  }

  /**
   * Sets every node again on each call, since a box may go from waiting to for sale to bought
   * while the page is open.
   */
  override SetData(pack: DayPack): void {
    this.pack = pack;
    const { Day, OpenDay, BtnBox, Mask, List } = this.viewNode;
    const data = SevenDaysPackData.Inst();
    // On the first day GetDay is 0, so a pack with start_day 1 gives 0 and is open, while
    // start_day 3 gives 2 and waits two more days.
    const wait = data.DaysUntil(pack);
    Mask.visible = data.IsBought(pack.seq);
    List.visible = wait <= 0 || isChoicePack(pack);
    OpenDay.visible = !List.visible;
    // A box that still waits cannot be tapped, not even the seventh, whose contents are already on
    // show.
    BtnBox.touchable = wait <= 0;
    UH.SetText(Day, dayLabel(pack));
    UH.SetText(OpenDay, Format(Language.SevenDaysGift.OpenDay, wait));
    // From here on Mask.visible serves as the flag for a bought pack, so it has to be set before
    // this line.
    UH.SpriteName(BtnBox, 'SevenDaysPack', Mask.visible ? 'BaoXiangKai' : 'BaoXiang');
    List.SetData(Item.DefaultCreateListItem(pack.pack_gift1));
    // Page 1 lights the box up when its day has come and it is not bought yet.
    this.setPage('state', wait <= 0 && !Mask.visible ? 1 : 0);
  }
}

/** The packs of the week. */
@BaseView.registView
export class SevenDaysPackView extends BaseView {
  override readonly viewRegcfg = wholeScreen('SevenDaysPack', 'SevenDaysPackView', POPUP_SOUNDS);
  override readonly viewNode = nodes({
    bg: EGLoader,
    UISpineShow,
    Name: UiText,
    Describe: UiText,
    GpTime: UiObject,
    timer: TimeMeter,
    List: UiList,
    GiftItem: SevenDaysPackGiftItem,
    BtnClose: UiButton,
  });
  /**
   * GiftItem2 is the wide layout for the seventh day; it shares the class because its nodes bear
   * the same names.
   */
  override readonly extendsCfg = [
    { ResName: 'GiftItem', ExtendsClass: SevenDaysPackGiftItem },
    { ResName: 'GiftItem2', ExtendsClass: SevenDaysPackGiftItem },
    { ResName: 'SmallCell', ExtendsClass: ItemCell },
  ];

  override InitUI(): void {
    const { UISpineShow: figure, Name, Describe, BtnClose } = this.viewNode;
    const data = SevenDaysPackData.Inst();
    // The empty defaults keep the texts from failing while the table has no row.
    const { title = '', describe = '' } = data.GetSevenDaysOtherCfg() ?? {};
    BtnClose.onClick(() => this.closeView());
    figure.LoadSpine(ResPath.Spine('qirishishi/qirishishi_top'));
    UH.SetText(Name, LH.GetLangCfgStrById(title));
    UH.SetText(Describe, LH.GetLangCfgStrById(describe));
    this.AddSmartDataCare(data.FlushData, () => this.FlushShow(), 'FlushInfo');
    this.FlushShow();
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/common/SevenDaysPackBg');
  }

  /**
   * Draws the whole week anew, as a week's end changes which packs are listed and not just their
   * state.
   */
  private FlushShow(): void {
    const { List, GiftItem, GpTime, timer } = this.viewNode;
    const data = SevenDaysPackData.Inst();
    const packs = data.GetSevenDaysPackList();
    const seventh = packs.find(isChoicePack);
    // The end time follows the week that runs: 7 days after the beginning in the first week, 14
    // from then on. The callback draws the page again with the packs and the end time of the new
    // week.
    GpTime.visible = timer.Until(data.GetEndTime(), TimeFormatType.TYPE_TIME_7, '', () => this.FlushShow());
    // Without a seventh pack, as when the table is not there or both weeks are over, the boxes are
    // left as they were.
    if (!seventh) return;
    // Comparing by identity works because both come from the same array of rows.
    List.SetData(packs.filter((pack) => pack !== seventh));
    GiftItem.SetData(seventh);
  }
}
