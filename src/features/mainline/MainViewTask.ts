/*
 * Draws the home screen's stage panel: name, record, progress, reward boxes and the arrows to
 * neighbouring stages. The chosen stage lives in MainFBData as SelId, where a negative value means
 * that the furthest one is still to be picked. FlushStage draws what depends on the stage and
 * FlushSide the buttons beside it, so news about the role or the pass redraws only the latter.
 * Moving between stages asks the server for nothing; it reads the records already held.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { isModOpen, maySell } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItemCare } from '../../ui/list/BaseItem';
import { boxState } from '../../ui/quest/BoxState';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { ViewManager } from '../../ui/view/ViewManager';
import { UiButton } from '../../uikit/UiButton';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { TrafficPermitData } from '../passes/battlePass/TrafficPermitData';
import { MainFBConfig } from './MainFBConfig';
import { MainFBCtrl } from './MainFBCtrl';
import { MainFBData } from './MainFBData';
import { MainViewTaskRewardButton1, MainViewTaskRewardButton2 } from './MainViewTaskButtons';

/** The stage that the player will fight in, and the way to the others. */
export class MainViewTask extends BaseItemCare {
  override readonly viewNode = nodes({
    BgSp: EGLoader,
    NameShow: UiText,
    RecordShow: UiText,
    ProgressShow: UiProgressBar,
    BtnArrowLast: UiButton,
    BtnArrowNext: UiButton,
    ArrowLastRed: RedPoint,
    ArrowNextRed: RedPoint,
    BtnReward1: MainViewTaskRewardButton2,
    BtnReward2: MainViewTaskRewardButton2,
    BtnReward3: MainViewTaskRewardButton2,
    BtnLevelInfo: UiButton,
    BtnReward: MainViewTaskRewardButton1,
    BtnRewardRedPoint: RedPoint,
  });

  override InitData(): void {
    const { BtnArrowLast, BtnArrowNext, BtnLevelInfo, BtnReward } = this.viewNode;
    const data = MainFBData.Inst();
    BtnArrowLast.onClick(() => this.move(-1));
    BtnArrowNext.onClick(() => this.move(1));
    BtnLevelInfo.onClick(() => Views.Inst().OpenView('MainLevelInfoView'));
    BtnReward.onClick(() => ViewManager.Inst().OpenViewByKey(Mod.TrafficPermit.View));
    // Inside the button, so that it is hidden with it.
    const book = BtnLevelInfo.getChild('Book');
    // If the child is absent or of another kind, the animation is skipped and the button still
    // works.
    if (book instanceof UISpineShow) book.LoadSpine(ResPath.Spine('zhujiemianshu/zhujiemianshu'));
    this.AddSmartDataCare(data.FlushData, () => this.InitUI(), 'FlushInfo');
    this.AddSmartDataCare(RoleData.Inst().FlushData, () => this.FlushSide(), 'FlushRoleInfo');
    this.AddSmartDataCare(TrafficPermitData.Inst().FlushData, () => this.FlushSide(), 'FlushInfo');
  }

  override InitUI(): void {
    this.FlushStage();
    this.FlushSide();
  }

  /** Each time it is seen again, the newest stage is what the player wants. */
  override onEnable(): void {
    MainFBData.Inst().SelId = -1;
    this.FlushStage();
  }

  /**
   * The range is not checked here. The arrows keep it: the left one is hidden on stage 1, the
   * right one on the last stage and on any stage not yet cleared. SelId is not a watched field,
   * hence the redraw by hand.
   */
  private move(by: number): void {
    MainFBData.Inst().SelId += by;
    this.FlushStage();
  }

  private FlushStage(): void {
    const data = MainFBData.Inst();
    // If stage 5 is the furthest and all its rounds are done, this picks 6, provided that there is
    // a stage 6. Before the first message it stays at -1 and the method returns below, to choose
    // again when FlushInfo flips.
    if (data.SelId < 0) data.SelId = data.GetMainTaskShowLevel();
    // For a stage never entered this adds an empty record to the held list, so the panel can draw
    // it with 0 rounds and no box taken.
    const info = data.GetInfoFbInfoByLevel(data.SelId);
    const row = data.CfgBarrierInfoMainInfo(data.SelId);
    const { BgSp, NameShow, RecordShow, ProgressShow } = this.viewNode;
    const { BtnArrowLast, BtnArrowNext, ArrowLastRed, ArrowNextRed, BtnReward1, BtnReward2, BtnReward3 } =
      this.viewNode;
    // Cleared before the early return, so that no dot from an earlier stage is left standing.
    ArrowLastRed.SetNum(0);
    ArrowNextRed.SetNum(0);
    if (!info || !row) return;

    UH.SetIcon(BgSp, row.barrier_icon, ICON_TYPE.MainFB);
    UH.SetText(NameShow, `${row.barrier_id}. ${LH.GetLangCfgStrById(row.barrier_name)}`);
    // The record is capped at the stage's last round: 17 rounds reached in a stage of 15 are shown
    // as 15.
    UH.SetText(RecordShow, Format(Language.MainFB.RecordShow, Math.min(info.round, row.round_max)));
    ProgressShow.max = row.round_max;
    ProgressShow.value = info.round;
    const boxes = data.CfgBarrierInfoMainItemInfo(row.barrier_id, row.round_max);
    // There are always three buttons, and those without a box are hidden. The index also selects
    // the box's flag in rewardFlag, so boxes must keep the order of the table.
    for (const [index, button] of [BtnReward1, BtnReward2, BtnReward3].entries()) {
      const box = boxes[index];
      button.visible = box !== undefined;
      if (!box) continue;
      // The place depends on how many boxes there are: two stand at 360 and 549, a single one at
      // 549. For a number without an entry the button stays where it is.
      button.x = MainFBConfig.RoundRewadPos[boxes.length]?.[index] ?? button.x;
      button.SetData({
        needed: box.round_num,
        state: boxState(info.rewardFlag[index] ?? false, info.round >= box.round_num),
        rewards: box.win,
        // The server is told the box's seq from the table, not its place in the row.
        claim: () => MainFBCtrl.Inst().SendMainFBOperFetchBox(box.seq),
      });
    }

    BtnArrowLast.visible = row.barrier_id > 1;
    // The way onward opens once the final round is reached: with a round_max of 15, round 14 still
    // hides the arrow.
    BtnArrowNext.visible = info.round >= row.round_max && row.barrier_id < data.CfgBarrierInfoMainInfoCount;
    // A dot is set only along with its arrow, so it never points to a stage that cannot be reached
    // from here. It covers every stage on that side, not just the next one.
    if (BtnArrowLast.visible) ArrowLastRed.SetNum(data.InfoRedLeft);
    if (BtnArrowNext.visible) ArrowNextRed.SetNum(data.InfoRedRight);
  }

  private FlushSide(): void {
    const { BtnLevelInfo, BtnReward } = this.viewNode;
    BtnLevelInfo.visible = isModOpen(Mod.MainLevelInfo.View);
    // Both conditions are needed: selling must be allowed and the pass must report itself as
    // active.
    BtnReward.visible = maySell() && TrafficPermitData.Inst().GetIsActiveOver();
    BtnReward.FlushIcon();
    this.FlushPassRed();
  }

  private FlushPassRed(): void {
    const { BtnReward, BtnRewardRedPoint } = this.viewNode;
    // One count feeds both the separate dot and the button's own, so the two agree.
    const count = TrafficPermitData.Inst().IsRewardCanGet();
    BtnRewardRedPoint.SetNum(count);
    BtnReward.FlushRed(count);
  }
}
