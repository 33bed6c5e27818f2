/*
 * Shows one stage of the growth fund at a time and redraws it from GrowPassData whenever FlushInfo
 * is raised. The field stage is the only state kept here: showStage sets it, and FlushShow reads
 * it to choose the rows, the total and the two sale buttons. A tap on a reward goes through the
 * entry of its row, which either explains a refusal or sends the claim; the screen then changes
 * when the data signals, not at the tap.
 */
import { Mod } from '../../../core/mod/Mod';
import { Views } from '../../../core/mod/Views';
import { firstOpenRow, isReached, type PassTrackRow } from '../../../core/model/passTrack';
import { Language } from '../../../core/text/Language';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { CocHighPerfList } from '../../../ui/list/CocHighPerfList';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { loadBackground } from '../../../ui/view/loadBackground';
import { nodes, slots } from '../../../ui/view/nodes';
import { RedPoint } from '../../../ui/view/RedPoint';
import { ViewMask } from '../../../ui/view/ViewLayer';
import { setPurses } from '../../../ui/widget/currency/purses';
import { UiButton } from '../../../uikit/UiButton';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { payButton } from '../../orders/payButton';
import type { PassEntry } from '../cells';
import { passScreen } from '../PassView';
import { TRACK_CELLS, TRACK_NODES } from '../TrackPassView';
import { GrowPassCtrl } from './GrowPassCtrl';
import { GrowPassData } from './GrowPassData';

/** The growth fund, one stage at a time. It looks like the timed passes, but has no time, no boxes and no levels to buy. */
@BaseView.registView
export class GrowPassView extends BaseView {
  override readonly viewRegcfg = passScreen('GrowPass', 'GrowPassView', ViewMask.BgBlock);
  /**
   * The two StageRed slots must be as many as the stages, since each dot's index is used as its
   * stage number.
   */
  override readonly viewNode = nodes({
    ...TRACK_NODES,
    Cabbage: UISpineShow,
    Num: UiText,
    GpStages: UiObject,
    BtnFront: UiButton,
    BtnQueen: UiButton,
    StageRed: slots(RedPoint, 2),
  });
  override readonly extendsCfg = TRACK_CELLS;
  private stage = 0;

  override InitData(): void {
    const { BtnClose, BtnOneKeyGet, BtnFront, BtnQueen, GpTime, UISpineShow: safe, Cabbage } = this.viewNode;
    BtnClose.onClick(() => this.closeView());
    BtnOneKeyGet.onClick(() => GrowPassCtrl.Inst().SendOnKeyGet());
    BtnFront.onClick(() => this.showStage(0));
    BtnQueen.onClick(() => this.showStage(1));
    // The shared track nodes include this one for the time, which has nothing to show here.
    GpTime.visible = false;
    this.viewNode.List.container.add(CocHighPerfList);
    const { Currency1, Currency2, Currency3 } = this.viewNode;
    setPurses(Currency1, Currency2, Currency3);
    safe.LoadSpine(ResPath.Spine('baoxianxiang/baoxianxiang'));
    Cabbage.LoadSpine(ResPath.Spine('baicai/baicai'));
    // The redraw keeps the chosen stage and doesn't call for a scroll, so a claim doesn't throw
    // the player back to another row.
    this.AddSmartDataCare(GrowPassData.Inst().FlushData, () => this.FlushShow(), 'FlushInfo');
  }

  override InitUI(): void {
    this.showStage(0);
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/pass/growth');
  }

  /**
   * The order matters: FlushShow reads the stage, so it is set first, and the list needs the new
   * rows before it can scroll to one of them.
   */
  private showStage(stage: number): void {
    const { BtnFront, BtnQueen, List } = this.viewNode;
    this.stage = stage;
    BtnFront.selected = stage === 0;
    BtnQueen.selected = stage === 1;
    this.FlushShow();
    // Jumps to the row that firstOpenRow picks from the same data that the list has just been
    // given.
    List.scrollToView(firstOpenRow(GrowPassData.Inst().GetListData(stage)), false, true);
  }

  private FlushShow(): void {
    const { List, ProgressNum, Num, GpStages, StageRed, BtnBuy1, BtnBuy2 } = this.viewNode;
    const data = GrowPassData.Inst();
    const { stage } = this;
    const { item_num_all, item_num_all2 } = data.GetOtherCfg() ?? {};
    List.SetData(data.GetListData(stage).map(entryOf));
    UH.SetText(ProgressNum, data.GetRoleLevel());
    UH.SetText(Num, stage === 0 ? item_num_all : item_num_all2);
    // Both stage buttons and their dots hide together until the role has passed the last level of
    // the first stage.
    GpStages.visible = data.IsTwoStage();
    StageRed.forEach((dot, at) => dot.SetNum(data.GetAwardRed(at)));
    [BtnBuy1, BtnBuy2].forEach((button, at) => {
      const line = at + 1;
      button.visible = !data.IsActive(stage, line);
      // Page 0 of line1 or line2 means still for sale, page 1 means bought.
      this.view.setPage(`line${line}`, button.visible ? 0 : 1);
      // The sale depends on the stage, so the button is set up again at each redraw; an order kept
      // from the other stage would buy the wrong lines.
      if (button.visible) payButton(button, `${Mod.GrowPass.View}-${line}`, data.GetSale(stage, line));
    });
  }
}

/**
 * Wraps a row for the shared cells. It has no levelPrice, so the button for buying a level stays
 * hidden in each row.
 */
const entryOf = (row: PassTrackRow): PassEntry => ({
  row,
  isGrayed: !isReached(row),
  // The lock tells of payment alone; a level not yet reached is shown by the grey instead.
  isLocked: (line) => !row.isActive[line],
  onReward(line) {
    const refusal = refusalOf(row, line);
    if (refusal) Views.Inst().Center(refusal);
    else GrowPassCtrl.Inst().SendGrowPassReward(line, row.cfg.seq);
  },
});

/**
 * Gives the reason why a reward can't be claimed, or undefined if the claim may go out. The first
 * failing test wins: on a paid line that isn't active, the player is told so even if the level is
 * missing as well.
 */
function refusalOf(row: PassTrackRow, line: number): string | undefined {
  if (!row.isActive[line]) return Language.RoundActivity.tip1;
  if (!isReached(row)) return Language.Common.levelNotHasTip;
  return row.isFetch[line] ? Language.ActCommon.JiangLiYiLingQu : undefined;
}
