/*
 * Draws the institute's screen and sends the request to start a research. Opening it asks the
 * server for the current state; each change of `info` then runs `FlushPanel`, which looks for a
 * finished research, redraws the tree and the details, and ends with `FlushCosts`. A change in the
 * bag runs `FlushCosts` alone. Pressing the button changes nothing on the screen by itself: the
 * new state arrives as a message and comes back through `info`.
 */
import { PB_SCInstituteInfo } from '#proto';
import { ICON_TYPE } from '../../../core/enums/Icons';
import { CommonId } from '../../../core/enums/Items';
import { Mod } from '../../../core/mod/Mod';
import { BagData } from '../../../core/model/BagData';
import { Item } from '../../../core/model/Item';
import { reportVisit } from '../../../core/report/reportVisit';
import { DataHelper } from '../../../core/text/DataHelper';
import { Language } from '../../../core/text/Language';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { GuideCtrl } from '../../../ui/guide/GuideCtrl';
import { EGLoader } from '../../../ui/res/EGLoader';
import { setItemIcon } from '../../../ui/res/itemIcon';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { RedPoint } from '../../../ui/view/RedPoint';
import { ViewManager } from '../../../ui/view/ViewManager';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard2 } from '../../../ui/widget/board/CommonBoard2';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { MiningReqType } from '../mining/caveRules';
import { lacks } from '../mining/lacks';
import { MiningCtrl } from '../mining/MiningCtrl';
import { InstituteData } from './InstituteData';
import { InstituteFinishView } from './InstituteFinishView';
import { InstituteItem, InstituteLineItem } from './InstituteItem';
import { Instituting } from './Instituting';

const GUIDE = 6;
const GUIDE_TARGET = 'InstituteUpBtn';

/** The tree of talents, and below it the one that is selected or being researched. */
@BaseView.registView
export class InstituteView extends BaseView {
  override readonly viewRegcfg = popup('Institute');
  override readonly viewNode = nodes({
    Board: CommonBoard2,
    List: UiList,
    SelItemInfo: InstituteItem,
    UpLevelInfo: UiObject,
    CurDescLabel: UiText,
    NextDescLabel: UiText,
    NextFlag: UiObject,
    SkillDescLabel: UiText,
    GpTime: UiObject,
    UpTimeDesc: UiText,
    LockedTip: UiText,
    ItemIcon1: EGLoader,
    ItemNum1: UiText,
    ItemIcon2: EGLoader,
    ItemNum2: UiText,
    UpShuZiDi: UiObject,
    UpLevelBtn: UiButton,
    redPoint: RedPoint,
    Instituting,
    SpineShow: UISpineShow,
  });
  /**
   * These names are those of the components exported by the layout file.
   */
  override readonly extendsCfg = [
    { ResName: 'InstituteItem', ExtendsClass: InstituteItem },
    { ResName: 'InstituteLineItem', ExtendsClass: InstituteLineItem },
    { ResName: 'Instituting', ExtendsClass: Instituting },
  ];
  /** The state that was drawn last, to notice that its research has ended. */
  private seen: PB_SCInstituteInfo | undefined;

  override InitData(): void {
    const { Board, SelItemInfo, UpLevelBtn, SpineShow } = this.viewNode;
    const data = InstituteData.Inst();
    MiningCtrl.Inst().SendReq(MiningReqType.InstituteInfo);
    // The same class draws the tree, so without this the single talent would show vines and take
    // taps.
    SelItemInfo.isTreeNode = false;
    this.AddSmartDataCare(data.dataInfo, () => this.FlushPanel(), 'info');
    // Items change what can be paid but not the tree, so the list is neither filled nor scrolled
    // again.
    this.AddSmartDataCare(BagData.Inst().BagItemData, () => this.FlushCosts(), 'OtherChange');
    Board.SetData(new BoardData(this, Language.Institute.Title));
    UpLevelBtn.onClick(() => this.OnClickUpLevel());
    GuideCtrl.Inst().AddGuideUi(GUIDE_TARGET, UpLevelBtn);
    SpineShow.LoadSpine(ResPath.Spine('huayuan/yanjiusuo_in'));
    // Starts at the running research, or else at the next one to do. This uses the state at hand,
    // since the reply to the request above comes later.
    data.SetSelData(data.GetItemData(data.GetInstitutingId()));
  }

  override InitUI(): void {
    this.FlushPanel();
  }

  override OpenCallBack(): void {
    reportVisit(Mod.Institute.View);
  }

  private FlushPanel(): void {
    // Comes before the early return, so that each state drawn is also remembered.
    this.announceFinished();
    const node = this.viewNode;
    const data = InstituteData.Inst();
    const talent = data.GetSelData();
    if (!talent) return;
    node.List.SetData(data.Lines);
    node.List.scrollToView(talent.lineId - 1);
    const isIdle = data.GetTimestamp() === 0;
    node.UpLevelInfo.visible = isIdle;
    node.SelItemInfo.SetData(talent);
    node.SkillDescLabel.visible = talent.isSkill;
    // A skill has one description; other talents show the present effect, an arrow and the next
    // effect.
    node.CurDescLabel.visible = node.NextDescLabel.visible = node.NextFlag.visible = !talent.isSkill;
    UH.SetText(talent.isSkill ? node.SkillDescLabel : node.CurDescLabel, talent.GetCurDesc());
    UH.SetText(node.NextDescLabel, talent.GetNextDesc());
    UH.SetText(node.UpTimeDesc, talent.GetTimeDesc());
    // Time, price and button go together: they are hidden during a research, at full level, and
    // while an earlier talent is not yet full. In the last case `LockedTip` takes their place.
    node.UpLevelBtn.visible =
      node.UpShuZiDi.visible =
      node.GpTime.visible =
        isIdle && !talent.IsFullLevel() && talent.IsCanCtrl();
    UH.SetText(node.LockedTip, talent.IsCanCtrl() ? '' : Language.Institute.Tip2);
    this.FlushCosts();
  }

  private FlushCosts(): void {
    const node = this.viewNode;
    const data = InstituteData.Inst();
    const talent = data.GetSelData();
    if (!talent) return;
    UH.SetText(node.ItemNum1, DataHelper.ConverMoney(Item.GetNum(CommonId.RedGem)));
    setItemIcon(node.ItemIcon1, CommonId.RedGem);
    // At full level this is the price of the last row, but its label is hidden then.
    const [cost] = talent.NextLevelCfg().up_item;
    UH.SetText(node.ItemNum2, cost?.num);
    UH.SetIcon(node.ItemIcon2, cost && Item.GetIconId(cost.item_id), ICON_TYPE.ITEM);
    const isIdle = data.GetTimestamp() === 0;
    // `GetStuffState` gives -1 at full level, so comparing with 1 rules out full talents as well
    // as those that cannot be paid.
    const canStart = isIdle && talent.IsCanCtrl() && data.GetStuffState(talent) === 1;
    node.redPoint.SetNum(canStart ? 1 : 0);
    node.UpLevelBtn.grayed = !canStart;
    if (canStart) GuideCtrl.Inst().StartOnce(GUIDE, 'InstituteView');
    // During a research this is the talent being researched; undefined hides the panel.
    node.Instituting.SetData(isIdle ? undefined : data.GetItemData(data.GetInstitutingId()));
  }

  /**
   * Compares the state drawn last with the present one: a research ran before and none runs now.
   * On the first draw there is no earlier state, so nothing is announced.
   */
  private announceFinished(): void {
    const data = InstituteData.Inst();
    const before = this.seen;
    // Stored before the check, so a second redraw of the same state finds no research in it and
    // does not open the notice again.
    this.seen = data.GetDataInfo();
    if (!before?.upTalentTime || data.GetTimestamp() > 0) return;
    // The data already holds the new level: if level 3 was being researched and the message now
    // says 3, the row of level 3 is shown.
    const row = data.GetItemData(before.upTalentId)?.LevelCfg();
    if (row) ViewManager.Inst().OpenView(InstituteFinishView, row);
  }

  private OnClickUpLevel(): void {
    const talent = InstituteData.Inst().GetSelData();
    const [cost] = talent?.NextLevelCfg().up_item ?? [];
    // The price is checked again at the tap, and a level without a cost is requested at once. Only
    // the talent's id is sent, not the level wanted.
    if (talent && !(cost && lacks(cost.item_id, cost.num)))
      MiningCtrl.Inst().SendReq(MiningReqType.InstituteUpLevel, talent.id);
  }
}
