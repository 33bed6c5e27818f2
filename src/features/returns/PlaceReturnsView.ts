/*
 * Runs the window for idle returns. InitData binds the buttons, subscribes to the data and asks
 * for the current state; the answer sets off FlushList, which draws the prizes and goes on to the
 * timer and the quick returns button. Advert news goes through FlushAdvert, which ends at the same
 * button. A claim only sends a request, and the list changes when new data comes.
 */
import { COLORS } from '../../core/enums/Colors';
import { AdType } from '../../core/enums/Role';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { Views } from '../../core/mod/Views';
import { Item } from '../../core/model/Item';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { PlaceReturnsCtrl } from './PlaceReturnsCtrl';
import { PlaceReturnsData, PlaceReturnsType, ReturnsKind } from './PlaceReturnsData';

/** What has gathered while the player was away. */
@BaseView.registView
export class PlaceReturnsView extends BaseView {
  override readonly viewRegcfg = popup('PlaceReturns');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Figure: UISpineShow,
    List: UiList,
    EmptyShow: UiText,
    AttrNum1: UiText,
    AttrNum2: UiText,
    TimeShow: UiText,
    timer: TimeMeter,
    BtnGetPrize: UiButton,
    BtnAd: UiButton,
    BtnReturns: UiButton,
  });

  override InitData(): void {
    const { Board, BtnGetPrize, BtnAd, BtnReturns, timer } = this.viewNode;
    Board.SetData(new BoardData(this));
    BtnGetPrize.onClick(() => this.claim());
    BtnAd.onClick(() => this.claimTriple());
    BtnReturns.onClick(() => Views.Inst().OpenView('PlaceRapidReturnsView'));
    timer.SetOutline(true, COLORS.Brown, 3);
    // A store can fill up while the window is open without any message arriving, so the timer
    // itself calls for the switch to the text for a full store.
    timer.SetCallBack(() => this.FlushTime());
    const { ResultData } = PlaceReturnsData.Inst();
    this.AddSmartDataCare(ResultData, () => this.FlushList(), 'PlaceInfoFlush');
    this.AddSmartDataCare(ResultData, () => this.FlushQuick(), 'RapidInfoFlush');
    this.AddSmartDataCare(RoleData.Inst().FlushData, () => this.FlushAdvert(), 'FlushAdInfo');
    PlaceReturnsCtrl.Inst().SendPlacePrizeInfo(PlaceReturnsType.FETCH_TIME_INFO);
  }

  override InitUI(): void {
    const { Figure, AttrNum1, AttrNum2, BtnAd } = this.viewNode;
    // Without a row for the player's stage both rates show as 0.
    const { gold_return = 0, exp_return = 0 } = PlaceReturnsData.Inst().GetPlaceEarnings() ?? {};
    UH.SetText(AttrNum1, Format(Language.PlaceReturns.earnings, gold_return));
    UH.SetText(AttrNum2, Format(Language.PlaceReturns.earnings, exp_return));
    UH.SetText(BtnAd, Language.PlaceReturns.triple);
    const [hero] = RoleData.Inst().InfoRoleFightList;
    // With an empty line-up there is no first hero, and the figure is left blank.
    if (hero) Figure.LoadSpine(ResPath.Spine(`hero_main/${hero}`));
    this.FlushAdvert();
  }

  override OpenCallBack(): void {
    // If the advert has no settings the required level is 0, so it is reported for every player of
    // level 0 or above.
    const { level = 0 } = RoleData.Inst().CfgAdTypeSeq(AdType.quick_get) ?? {};
    if (RoleData.Inst().InfoRoleLevel >= level) ChannelAgent.Inst().reportAdvert(AdType.quick_get);
  }

  override CloseCallBack(): void {
    // A timer left running would go on calling FlushTime for a closed window.
    this.viewNode.timer.CloseCountDownTime();
  }

  private FlushList(): void {
    const prizes = PlaceReturnsData.Inst().GetPrizeList(ReturnsKind.Idle);
    const { List, EmptyShow, BtnGetPrize } = this.viewNode;
    List.SetData(Item.DefaultCreateListItem(prizes));
    // One test drives both: no prizes show the hint and grey the claim button.
    EmptyShow.visible = BtnGetPrize.grayed = prizes.length === 0;
    this.FlushTime();
    this.FlushQuick();
  }

  /** For how long the store has been filling. */
  private FlushTime(): void {
    const { timer, TimeShow } = this.viewNode;
    // The old run is ended first in every case, so a new answer does not start a second one and a
    // full store leaves none behind.
    timer.CloseCountDownTime();
    const full = PlaceReturnsData.Inst().GetPlaceTime();
    // 0 means no answer yet. Without this stop the whole server time would count as passed and the
    // store would be shown as full.
    if (full <= 0) return;
    const most = 3600 * PlaceReturnsData.Inst().GetTimeMax();
    // Counted back from the moment it is full: with a limit of 8 hours, most is 28800, and if 3600
    // seconds remain, passed is 25200. The timer then runs on from seven hours; from 28800 on the
    // text takes its place.
    const passed = most - (full - TimeCtrl.Inst().ServerTime);
    TimeShow.visible = passed >= most;
    timer.visible = passed < most;
    if (passed < most)
      timer.CreateRunTime(passed, most, TimeFormatType.TYPE_TIME_0, `${Language.PlaceReturns.incomeTime}{0}`);
  }

  private FlushAdvert(): void {
    this.viewNode.BtnAd.grayed = !RoleData.Inst().IsCanAD(AdType.quick_get);
    this.FlushQuick();
  }

  /** Closed when neither an advert nor diamonds bring one more today. */
  private FlushQuick(): void {
    const data = PlaceReturnsData.Inst();
    const hasAdvert = RoleData.Inst().AdvertsLeft(AdType.quick_get) > 0;
    // With no advert left, 3 of 5 bought keeps it open and 5 of 5 closes it. Before an answer
    // about quick returns the count is 0, so any price row is enough to keep it open.
    this.viewNode.BtnReturns.enabled = hasAdvert || data.GetRapidReturnsNum() < data.GetRapidReturnsMaxNum();
  }

  private claim(): void {
    if (!this.hasPrizes()) return;
    PlaceReturnsCtrl.Inst().SendPlacePrizeInfo(PlaceReturnsType.FETCH_TIME);
    // Notes the time of the claim, from which the pause of 7200 seconds before the window opens by
    // itself is counted.
    PlaceReturnsData.Inst().ClearFirstShow();
  }

  private claimTriple(): void {
    // The order matters: an empty store ends here before an advert is played, and the time is
    // noted only if WatchAdvert returned true.
    if (this.hasPrizes() && PlaceReturnsCtrl.Inst().WatchAdvert(PlaceReturnsType.FETCH_TIME_INFO))
      PlaceReturnsData.Inst().ClearFirstShow();
  }

  /**
   * It also tells the player when there is nothing to claim, so it belongs in the answer to a tap
   * and not in drawing code, which would repeat the message at each redraw.
   */
  private hasPrizes(): boolean {
    const has = PlaceReturnsData.Inst().GetPrizeList(ReturnsKind.Idle).length > 0;
    if (!has) Views.Inst().Center(Language.PlaceReturns.noRewards);
    return has;
  }
}
