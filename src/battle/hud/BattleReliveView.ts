import { type MessageClass, PB_CSAdvertisementFetch, PB_MainFBOper } from '#proto';
import { COLORS } from '../../core/enums/Colors';
import { AdType } from '../../core/enums/Role';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { playAdvert } from '../../core/host/watchAdvert';
import { RoleData } from '../../core/model/RoleData';
import { NetManager } from '../../core/net/NetManager';
import { Language } from '../../core/text/Language';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { placePair } from '../../ui/view/placePair';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { ViewLayer, ViewMask } from '../../ui/view/ViewLayer';
import { UiButton } from '../../uikit/UiButton';
import { UNSEEN } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleData } from '../state/BattleData';
import { BattleOutside } from '../state/outside';

/** Seconds to decide in. */
const PATIENCE = 9;
/** How far over the middle of the screen the figure stands. */
const ABOVE = 50;

/** The requests that a revival is asked for with. */
const REVIVALS: readonly MessageClass[] = [PB_MainFBOper, PB_CSAdvertisementFetch];

/** The base has fallen; it can be revived. The scene has paused the battle. */
@BaseView.registView
export class BattleReliveView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'BattleRelive',
    ViewName: 'BattleReliveView',
    LayerType: ViewLayer.Normal,
    ViewMask: ViewMask.BgBlock,
  };
  override readonly viewNode = nodes({
    Tips: UiText,
    TimeShow: TimeMeter,
    BtnFree: UiButton,
    BtnDiamond: UiButton,
    BtnGiveUp: UiButton,
  });
  private figure: UISpineShow | undefined;
  private hasAsked = false;

  override InitData(): void {
    const { Tips, BtnFree, BtnDiamond, BtnGiveUp } = this.viewNode;
    BtnFree.onClick(() => this.ask(() => this.onFree()));
    BtnDiamond.onClick(() => this.ask(() => this.onDiamond()));
    BtnGiveUp.onClick(() => {
      // The revival that is on its way has been paid for.
      if (!REVIVALS.some((type) => NetManager.Inst().node.isUnderWay(type))) this.giveUp();
    });
    const { battleInfo } = BattleData.Inst();
    UH.SetText(Tips, Language.Battle.ReliveTips + battleInfo.remainResurgence);
    battleInfo.remainResurgence -= 1;
    this.figure = UISpineShow.creat(ResPath.Spine('fuhuo/fuhuo'));
    this.view.addChild(this.figure, 0);
    this.figure.setPosition(this.view.width / 2, this.view.height / 2 - ABOVE);
    this.figure.pin = { x: 'mid', y: 'mid' };
  }

  override InitUI(): void {
    const { TimeShow, BtnFree, BtnDiamond } = this.viewNode;
    TimeShow.SetCallBack(() => this.giveUp());
    TimeShow.SetOutline(true, COLORS.Brown, 3);
    TimeShow.TotalTime(PATIENCE, TimeFormatType.TYPE_TIME_2);
    BtnFree.visible = RoleData.Inst().IsCanAD(AdType.relive);
    placePair(this.view, BtnDiamond, BtnFree);
  }

  override OpenCallBack(): void {
    const { BtnFree, BtnDiamond, BtnGiveUp } = this.viewNode;
    // The base falls in the middle of a fight.
    for (const button of [BtnFree, BtnDiamond, BtnGiveUp]) button.ignoreTaps(UNSEEN.surprise);
    ChannelAgent.Inst().reportAdvert(AdType.relive);
  }

  override CloseCallBack(): void {
    this.viewNode.TimeShow.CloseCountDownTime();
    this.figure?.dispose();
    // A retry at home would pay for a battle that is over.
    for (const type of REVIVALS) NetManager.Inst().cleanReSend(type);
    const ctrl = BattleCtrl.Inst();
    if (!ctrl.isServerRevive) return;
    ctrl.isServerRevive = false;
    ctrl.GetBattleScene()?.CheckGameState();
  }

  /** While one revival may still come, no other is asked for: a tap then sends the same again, if it was lost. */
  private ask(how: () => void): void {
    const net = NetManager.Inst();
    if (this.hasAsked && REVIVALS.some((type) => net.node.isWanted(type))) return net.reSend();
    this.hasAsked = true;
    how();
  }

  /** The dialog waits for the advert, however long it takes. */
  private onFree(): void {
    this.viewNode.TimeShow.SetTime('0');
    playAdvert(AdType.relive);
  }

  /** The count-down must not end the battle while the server takes the price. */
  private onDiamond(): void {
    this.viewNode.TimeShow.CloseCountDownTime();
    BattleOutside.Inst().Relive();
  }

  private giveUp(): void {
    BattleData.Inst().battleInfo.remainResurgence = 0;
    this.closeView();
    BattleCtrl.Inst().GetBattleScene()?.CheckGameState();
  }
}
