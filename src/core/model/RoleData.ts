import {
  type PB_SCAdvertisementInfo,
  type PB_SCRoleExpChange,
  type PB_SCRoleInfoAck,
  type PB_SCRoleLevelChange,
  type PB_SCRoleSystemSetInfo,
  type PB_SCRoleWJRewardReq,
  type PB_SCRoleZhuoMianReward,
  PB_system_set,
  present,
} from '#proto';
import { CommonEvent } from '../base/CommonEvent';
import { EventCtrl } from '../base/EventCtrl';
import { Identity } from '../base/Identity';
import { flip } from '../base/SmartData';
import { Timer, type TimerHandle } from '../base/Timer';
import { BehaveType } from '../enums/BehaveType';
import { ROLE_SETTING_TYPE } from '../enums/Role';
import { Debugger } from '../log/Debugger';
import { Views } from '../mod/Views';
import { ReportManager } from '../report/ReportManager';
import { ReportType } from '../report/ReportType';
import { DataHelper } from '../text/DataHelper';
import { Base64 } from '../util/Base64';
import { mainStageCount, mainStageRow } from './mainStages';
import { Outside } from './Outside';
import { sendRoleProfile, sendRoleSettings } from './roleRequests';
import { RoleResultData } from './RoleResultData';
import { RoleTables } from './RoleTables';

interface HostUser {
  readonly nickName: string;
  readonly avatarUrl: string;
}

/** What a setting does in the client; the others are only read. */
const APPLY: Readonly<Partial<Record<number, (off: boolean) => void>>> = {
  [ROLE_SETTING_TYPE.SettingMusic]: (off) => Outside.Inst().PlayMusic(!off),
  [ROLE_SETTING_TYPE.SettingAudio]: (off) => Outside.Inst().PlaySounds(!off),
};

/** The player's role. */
export class RoleData extends RoleTables {
  /** The host's own user, when it has told. */
  wx_User: HostUser | undefined;
  /** The player's own picture; 0 while it is loading and after that has failed. */
  avatar_out_texture: object | 0 | undefined;
  /** The role and its settings have arrived since the login screen opened. */
  inGame = false;
  /** The login makes a new role; until its first data have come. */
  isCreateRole = false;
  /** The same, for the whole login. */
  isNewRole = false;
  /** The level before the first rise that the player has not been shown yet. */
  private levelFrom: number | undefined;
  private levelUpTimer: TimerHandle | undefined;

  constructor() {
    super();
    Identity.Inst().roleId = () => this.InfoRoleId;
    EventCtrl.Inst().on(CommonEvent.PACK_WX_BE_AVATAR, this.onAvatar, this);
  }

  SetRoleInfoAck(message: PB_SCRoleInfoAck): void {
    const first = !this.ResultData.RoleInfo;
    const whole = message.sendReason === 0;
    if (whole) this.ResultData.RoleInfo = message;
    else this.merge(message);
    if (message.roleinfo) this.decode();
    if (whole) {
      Debugger.wx_log_defaut_key = String(this.InfoRoleId);
      if (first) this.reportLogin();
      this.syncHostUser();
      Outside.Inst().CheckGameClub();
    }
    this.clampStage();
    flip(this.FlushData, 'FlushRoleInfo');
  }

  SetRoleExpChange(message: PB_SCRoleExpChange): void {
    const { RoleInfo } = this.ResultData;
    if (RoleInfo) RoleInfo.curExp = message.curExp;
    flip(this.FlushData, 'FlushRoleInfo');
  }

  SetRoleLevelChange(message: PB_SCRoleLevelChange): void {
    const { RoleInfo } = this.ResultData;
    if (!RoleInfo?.roleinfo) return;
    this.levelFrom ??= this.InfoRoleLevel;
    RoleInfo.roleinfo.level = message.level;
    RoleInfo.curExp = message.exp;
    flip(this.FlushData, 'FlushRoleInfo');
    this.ShowLevelUp = true;
  }

  SetAdvertisementInfo(message: PB_SCAdvertisementInfo): void {
    const { AdInfo } = this.ResultData;
    if (message.isInit === 1) AdInfo.clear();
    for (const info of message.adList) AdInfo.set(info.seq, info);
    flip(this.FlushData, 'FlushAdInfo');
  }

  SetRoleSystemSetInfo(message: PB_SCRoleSystemSetInfo): void {
    this.ResultData.RoleSystemSetInfo = message;
    for (const type of [ROLE_SETTING_TYPE.SettingMusic, ROLE_SETTING_TYPE.SettingAudio]) this.apply(type);
  }

  SetRoleWJRewardReq(message: PB_SCRoleWJRewardReq): void {
    this.ResultData.WJRewardInfo = message;
    flip(this.FlushData, 'FlushWJInfo');
  }

  SetRoleZhuoMianReward(message: PB_SCRoleZhuoMianReward): void {
    this.ResultData.ZhuoMianReward = message;
    flip(this.FlushData, 'FlushZhuoMianReward');
  }

  /** What reports about the role begin with. */
  reportFields(): (string | number)[] {
    const server = Identity.Inst().serverId() ?? '';
    return [Outside.Inst().Account(), server, Base64.encode(this.InfoRoleName), this.InfoRoleId, this.InfoRoleLevel];
  }

  /** The host has told who its user is. */
  onAvatar(user: unknown): void {
    if (!(user instanceof Object && 'nickName' in user && 'avatarUrl' in user)) return;
    this.wx_User = { nickName: String(user.nickName), avatarUrl: String(user.avatarUrl) };
    this.syncHostUser();
  }

  get ShowLevelUp(): boolean {
    return this.FlushData.ShowLevelUp;
  }

  /** True asks for the level-up popup; it waits while a battle runs or rewards are shown, until it is asked for again. */
  set ShowLevelUp(show: boolean) {
    Timer.Inst().CancelTimer(this.levelUpTimer);
    if (show) {
      // A reward that comes with the new level must be able to go first.
      this.levelUpTimer = Timer.Inst().AddRunFrameTimer(() => this.showLevelUp(), 1, 1);
    } else {
      this.FlushData.ShowLevelUp = false;
      this.levelFrom = undefined;
    }
  }

  get ShowRewardGet(): boolean {
    return this.FlushData.ShowRewardGet;
  }

  set ShowRewardGet(show: boolean) {
    this.FlushData.ShowRewardGet = show;
  }

  get ShowFunOpen(): boolean {
    return this.FlushData.ShowFunOpen;
  }

  set ShowFunOpen(show: boolean) {
    this.FlushData.ShowFunOpen = show;
  }

  GetRoleSystemSetInfo(index: number): number {
    return this.ResultData.RoleSystemSetInfo?.systemSetList[index]?.systemSetParam ?? 0;
  }

  ChangeRoleSystemSetInfo(index: number, value: number): void {
    const list = this.ResultData.RoleSystemSetInfo?.systemSetList;
    if (!list) return;
    const entry = PB_system_set.create({ systemSetType: index, systemSetParam: value });
    list[index] = entry;
    sendRoleSettings([entry]);
    this.apply(index);
  }

  /** Stamina has come of which the client has not heard: the question for it was lost, and given up. */
  AskForDueEnergy(): void {
    const next = this.InfoRoleEnergyUpTime;
    if (next > 0 && next <= Timer.Inst().ServerTime) sendRoleSettings([]);
  }

  /** The tutorial battle is still to come. */
  IsGuide(): boolean {
    return !Outside.Inst().IsBattleDebug() && this.GetRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingGuide) === 0;
  }

  IsBattleDefGuide(): boolean {
    return this.GetRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingBattleDefGuide) === 0;
  }

  /** True when guide `n` has not been shown yet; `consume` marks it as shown. */
  IsGuideNum(n: number, consume = true): boolean {
    if (Outside.Inst().IsBattleDebug() || !this.ResultData.RoleSystemSetInfo) return false;
    const index = ROLE_SETTING_TYPE.SettingGuideStart + n;
    const due = this.GetRoleSystemSetInfo(index) === 0;
    if (consume) this.ChangeRoleSystemSetInfo(index, 1);
    return due;
  }

  /** Guide `n` no longer counts as shown. */
  PutGuideOff(n: number): void {
    this.ChangeRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingGuideStart + n, 0);
  }

  override onSwitch(): void {
    this.ResultData = new RoleResultData();
    this.avatar_out_texture = undefined;
    this.ShowLevelUp = false;
    this.ShowRewardGet = false;
    this.ShowFunOpen = false;
    flip(this.FlushData, 'FlushRoleInfo', 'FlushRoleAvater', 'FlushAdInfo', 'FlushWJInfo', 'FlushZhuoMianReward');
  }

  /** What the message leaves out stays, also within the record of the role. */
  private merge(message: PB_SCRoleInfoAck): void {
    const held = this.ResultData.RoleInfo;
    if (!held) return;
    const { roleinfo, ...rest } = present(message);
    Object.assign(held, rest);
    if (roleinfo && held.roleinfo) Object.assign(held.roleinfo, present(roleinfo));
  }

  private decode(): void {
    this.ResultData.name = DataHelper.BytesToString(this.InfoRoleInfo.name);
    this.ResultData.headChar = DataHelper.BytesToString(this.InfoRoleInfo.headChar);
  }

  /** Beyond the last stage there is nothing to show: the last one counts as passed. */
  private clampStage(): void {
    const { RoleInfo } = this.ResultData;
    const last = mainStageCount();
    if (!RoleInfo || last === 0 || RoleInfo.mainFbLevel <= last) return;
    RoleInfo.mainFbLevel = last;
    RoleInfo.mainFbRound = mainStageRow(last)?.round_max ?? RoleInfo.mainFbRound;
    flip(this.FlushData, 'FlushRoleInfo');
  }

  private reportLogin(): void {
    const { Behaveious } = Outside.Inst();
    const reports = ReportManager.Inst();
    const who = this.reportFields();
    if (this.isCreateRole) {
      this.isCreateRole = false;
      const [account = '', server = ''] = who;
      reports.sendPoint(ReportType.endCreateRole, [account, server, account]);
      Behaveious(BehaveType.CreatRole);
      Behaveious(BehaveType.endCreateRole);
    }
    for (const event of [BehaveType.RoleLogin, BehaveType.roleLogin, BehaveType.EnterServer]) Behaveious(event);
    reports.sendPoint(ReportType.roleLogin, who);
    reports.sendPoint(ReportType.beginGame, who);
  }

  /** A role that the player never named follows the host's user; a named one only takes over the picture. */
  private syncHostUser(): void {
    const { RoleInfo, name, headChar } = this.ResultData;
    if (!RoleInfo) return;
    const user = this.wx_User;
    let taken = false;
    if (user && (user.nickName !== name || user.avatarUrl !== headChar)) {
      if (this.InfoRoleNameNum === 0) {
        sendRoleProfile(user.nickName, user.avatarUrl, true);
        this.ResultData.name = user.nickName;
        this.ResultData.headChar = user.avatarUrl;
        taken = true;
      } else if (user.avatarUrl && user.avatarUrl !== headChar) {
        sendRoleProfile(name, user.avatarUrl, true);
      }
    }
    if (this.InfoRoleHeadChar && (taken || this.avatar_out_texture === undefined)) void this.loadAvatar();
  }

  private async loadAvatar(): Promise<void> {
    const address = this.InfoRoleHeadChar;
    this.avatar_out_texture = 0;
    const picture = await Outside.Inst().LoadAvatar(address);
    // Meanwhile another role may have come, or another picture.
    if (!picture || address !== this.InfoRoleHeadChar) return;
    this.avatar_out_texture = picture;
    flip(this.FlushData, 'FlushRoleAvater');
  }

  private showLevelUp(): void {
    this.FlushData.ShowLevelUp = true;
    if (this.ShowRewardGet || Outside.Inst().HasBattle()) return;
    Views.Inst().OpenView('RoleLevelUpView', { level: this.levelFrom ?? this.InfoRoleLevel - 1 });
  }

  private apply(type: number): void {
    APPLY[type]?.(this.GetRoleSystemSetInfo(type) !== 0);
  }
}
