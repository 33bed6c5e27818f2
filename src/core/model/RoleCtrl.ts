import {
  PB_CSAdvertisementFetch,
  PB_CSRoleOtherOperReq,
  PB_CSRoleSetHeadFrame,
  PB_CSRoleSystemSetReq,
  PB_SCAdvertisementInfo,
  PB_SCRoleExpChange,
  PB_SCRoleInfoAck,
  PB_SCRoleLevelChange,
  PB_SCRoleSystemSetInfo,
  PB_SCRoleWJRewardReq,
  PB_SCRoleZhuoMianReward,
} from '#proto';
import { CommonEvent } from '../base/CommonEvent';
import { EventCtrl } from '../base/EventCtrl';
import { careFor } from '../base/SMDHandle';
import { BehaveType } from '../enums/BehaveType';
import { CommonId } from '../enums/Items';
import { AdType } from '../enums/Role';
import { GameClub } from '../host/GameClub';
import { FunOpen, isModOpen } from '../mod/FunOpen';
import { Mod } from '../mod/Mod';
import { Views } from '../mod/Views';
import { BaseCtrl, on } from '../net/BaseCtrl';
import { NetManager } from '../net/NetManager';
import { ReportManager } from '../report/ReportManager';
import { ReportType } from '../report/ReportType';
import { BagData } from './BagData';
import { Outside } from './Outside';
import { RoleData } from './RoleData';
import { sendRoleProfile, sendRoleSettings, type Setting } from './roleRequests';

/** The role's messages, and what the player can do about the role. */
export class RoleCtrl extends BaseCtrl {
  private reportedStamina: number | undefined;

  override MsgCfg() {
    return [
      on(PB_SCRoleInfoAck, this.OnRoleInfoAck),
      on(PB_SCRoleExpChange, this.OnRoleExpChange),
      on(PB_SCRoleLevelChange, this.OnRoleLevelChange),
      on(PB_SCAdvertisementInfo, this.OnAdvertisementInfo),
      on(PB_SCRoleSystemSetInfo, this.OnRoleSystemSetInfo),
      on(PB_SCRoleWJRewardReq, this.OnRoleWJRewardReq),
      on(PB_SCRoleZhuoMianReward, this.OnRoleZhuoMianReward),
    ];
  }

  override initCtrl(): void {
    const role = RoleData.Inst();
    this.remind(Mod.Questionnaire.View, role.FlushData, () => (role.GetQuestionnaireCanFetch() ? 1 : 0));
    careFor(this.handleCollector, BagData.Inst().ItemData, () => this.reportStamina());
    Outside.Inst().CheckGameClub = () => this.checkWxGameData();
    EventCtrl.Inst().on(CommonEvent.ON_SHOW, () => GameClub.Inst().onShow());
  }

  OnRoleInfoAck(message: PB_SCRoleInfoAck): void {
    NetManager.Inst().TakeToken(message.token);
    RoleData.Inst().SetRoleInfoAck(message);
    Outside.Inst().ReportRole(false);
  }

  OnRoleExpChange(message: PB_SCRoleExpChange): void {
    RoleData.Inst().SetRoleExpChange(message);
  }

  OnRoleLevelChange(message: PB_SCRoleLevelChange): void {
    const role = RoleData.Inst();
    role.SetRoleLevelChange(message);
    const reports = ReportManager.Inst();
    reports.sendPoint(ReportType.scoket, role.reportFields());
    Outside.Inst().ReportRole(true);
    if (isModOpen(Mod.Weapon.View)) reports.sendOncePoint(ReportType.weaponFuncUnlock);
  }

  OnAdvertisementInfo(message: PB_SCAdvertisementInfo): void {
    RoleData.Inst().SetAdvertisementInfo(message);
  }

  /** The first settings after the login screen has opened end the login: the role is complete. */
  OnRoleSystemSetInfo(message: PB_SCRoleSystemSetInfo): void {
    const role = RoleData.Inst();
    // Each answer brings the whole list: an older one would undo what the player has changed since.
    if (role.inGame && NetManager.Inst().node.isWanted(PB_CSRoleSystemSetReq)) return;
    role.SetRoleSystemSetInfo(message);
    if (role.inGame) return;
    role.inGame = true;
    EventCtrl.Inst().emit(CommonEvent.LOGIN_SUCC_ROLEDATA);
  }

  OnRoleWJRewardReq(message: PB_SCRoleWJRewardReq): void {
    RoleData.Inst().SetRoleWJRewardReq(message);
  }

  OnRoleZhuoMianReward(message: PB_SCRoleZhuoMianReward): void {
    RoleData.Inst().SetRoleZhuoMianReward(message);
  }

  /** An empty list asks for the role's values of this moment. */
  SendRoleSystemSetReq(systemSetList: readonly Setting[] = []): void {
    sendRoleSettings(systemSetList);
  }

  /** An advert was watched to its end; `param` names the mail, task, row or hero that it was for. */
  ReqAdverReward(seq: AdType, isDia = 0, param = 0): void {
    if (seq === AdType.mail) Views.Inst().CloseView('MailDetailView');
    this.SendToServer(PB_CSAdvertisementFetch.create({ seq, isDia, param }));
  }

  SendOutUserInfo(name: string, headChar: string, isWx = false): void {
    sendRoleProfile(name, headChar, isWx);
  }

  SendRoleUserHead(frameId: number, headId: number): void {
    this.SendToServer(PB_CSRoleSetHeadFrame.create({ id: frameId, headId }));
  }

  /** Claims the reward of the questionnaire, 0, or that of the shortcut on the home screen, 1. */
  SendRoleOtherOperReq(type: number, param = 0): void {
    this.SendToServer(PB_CSRoleOtherOperReq.create({ type, param }));
  }

  /** Tells the game's service what the player does in the host's club, where there is one. */
  checkWxGameData(type = 1, tip?: string): void {
    GameClub.Inst().checkWxGameData(type, tip);
  }

  checkWxAuth(scope: string, tip: string | undefined, done: (granted: boolean) => void): void {
    GameClub.Inst().checkWxAuth(scope, tip, done);
  }

  /** Shows the level-up that waited for the end of a battle, and with `tells` what has opened meanwhile. */
  OnBattleExit(tells = true): void {
    const role = RoleData.Inst();
    if (role.ShowLevelUp) role.ShowLevelUp = true;
    if (tells) FunOpen.Inst().OnFunOpenViewShow();
  }

  private reportStamina(): void {
    const stamina = BagData.Inst().GetItemNum(CommonId.Energy);
    if (stamina === this.reportedStamina) return;
    this.reportedStamina = stamina;
    Outside.Inst().Behaveious(BehaveType.staminaValue, { stamina: String(stamina) });
  }
}
