/*
 * Shows the player's progress in home defence and leads into the fight, the rankings and the pass.
 * InitData sets the handlers, starts to watch the server state and then asks for it; InitUI draws
 * whatever DefenseHomeData holds and runs again when an answer arrives. The chests get plain Chest
 * objects, so they know nothing of the table or the server, and a claim goes back through
 * DefenseHomeCtrl.
 */
import { BattleCtrl } from '../../battle/state/BattleCtrl';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { SceneType } from '../../core/enums/Battle';
import { RANK_TYPE } from '../../core/enums/Rank';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { type Chest, ChestButton } from '../../ui/quest/ChestButton';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { RedPoint } from '../../ui/view/RedPoint';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { ActivityData } from '../activity/ActivityData';
import { DefenseHomeCtrl } from './DefenseHomeCtrl';
import { DefenseHomeData, type DefenseRewardRow } from './DefenseHomeData';

/**
 * Supplies only the pictures and the animation; the behaviour comes from ChestButton.
 */
class DefenseHomeBoxInfo extends ChestButton {
  protected override readonly closed = 'DefenseHome/BaoXiang';
  protected override readonly open = 'DefenseHome/BaoXiangKai';
  protected override readonly figure = 'shouweihouyuan/shouweihouyuan_BOX';
}

/** The way into the tower defence, and the chests for the days that the player has held out. */
@BaseView.registView
export class DefenseHomeView extends BaseView {
  override readonly viewRegcfg = popup('DefenseHome');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    SpineShow: UISpineShow,
    Timer: TimeMeter,
    ActBtn1: UiButton,
    ActBtn2: UiButton,
    PassRed: RedPoint,
    Num: UiText,
    Progress: UiProgressBar,
    BoxList: UiList,
    RemainCount: UiText,
    StartBtn: UiButton,
  });
  override readonly extendsCfg = [{ ResName: 'BoxInfo', ExtendsClass: DefenseHomeBoxInfo }];

  override InitData(): void {
    const { Board, SpineShow, ActBtn1, ActBtn2, PassRed, StartBtn } = this.viewNode;
    Board.SetData(new BoardData(this));
    SpineShow.LoadSpine(ResPath.Spine('shouweihouyuan/shouweihouyuan_tc'));
    StartBtn.onClick(() => this.start());
    ActBtn1.onClick(() => Views.Inst().OpenView('DefensePassCheckView'));
    ActBtn2.onClick(() => Views.Inst().OpenView('RankView', { type: RANK_TYPE.DefenseHome }));
    this.handleCollector.Add(PassRed.Follow(Mod.DefensePassCheck));
    // The watch is set before the request goes out, so that the answer finds its listener. A claim
    // needs no redraw of its own either: new info from the server brings the chest's new state.
    this.AddSmartDataCare(DefenseHomeData.Inst().DefenseHomeInfo, () => this.InitUI(), 'info');
    DefenseHomeCtrl.Inst().SendInfo();
  }

  override InitUI(): void {
    const data = DefenseHomeData.Inst();
    const { Timer, Num, Progress, BoxList, RemainCount, StartBtn } = this.viewNode;
    Timer.Until(ActivityData.Inst().GetEndStampTime(ACTIVITY_TYPE.DefenseHome), TimeFormatType.TYPE_TIME_7);
    UH.SetText(Num, data.passDay);
    UH.SetText(RemainCount, Format(Language.DefenseHome.Text1, data.remainCount));
    // This only changes the look of the button. start tests the same count again and explains
    // itself with a message.
    StartBtn.grayed = data.remainCount < 1;
    Progress.max = data.maxPassDay;
    // The value is capped so that the bar cannot overrun: with a last reward at day 10, 12 days
    // held still show as 10 of 10, while Num gives the full 12.
    Progress.value = Math.min(data.passDay, data.maxPassDay);
    // Turns a reward row into what a chest button needs. The state is fixed at the moment of
    // drawing, so the list has to be built again after each change.
    const chestOf = (row: DefenseRewardRow): Chest => ({
      needed: row.day_num,
      state: data.GetRewardState(row),
      rewards: row.win,
      // The row's seq is bound here, so the chest can claim itself without knowing which row it
      // stands for.
      claim: () => DefenseHomeCtrl.Inst().SendClaim(row.seq),
    });
    BoxList.SetData(data.GetRewardList().map(chestOf));
  }

  /**
   * Reads the data at the tap, since the activity may have ended or the fights may have been used
   * up while the window was open. A closed activity is reported before a lack of fights.
   */
  private start(): void {
    const { isOpen, remainCount } = DefenseHomeData.Inst();
    if (!isOpen) Views.Inst().Center(Language.DefenseHome.Tip1);
    else if (remainCount < 1) Views.Inst().Center(Language.DefenseHome.Tip2);
    else BattleCtrl.Inst().EnterBattle(1, SceneType.Defense);
  }
}
