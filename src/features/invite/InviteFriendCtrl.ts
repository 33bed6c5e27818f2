/*
 * Connects the invitation activity with the server and with the host that the game runs in. The
 * server's info goes into InviteFriendData, whose flush drives the reminder, while requests for
 * info and claims leave through ActivityCtrl. To invite, the host is handed one string of ids
 * joined by dashes. After login the host is asked whether the game was opened from such a string,
 * and onShare takes it apart and reports both players over HTTP.
 */
import { PB_SCRaFriendInfo } from '#proto';
import { CommonEvent } from '../../core/base/CommonEvent';
import { EventCtrl } from '../../core/base/EventCtrl';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { ClaimOp } from '../../core/enums/EventOps';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { GameToChannel } from '../../core/host/messages';
import { LoginData } from '../../core/login/LoginData';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { RoleData } from '../../core/model/RoleData';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { HTTP } from '../../core/net/HTTP';
import { PackageData, queryOf } from '../../core/start/PackageData';
import { Language } from '../../core/text/Language';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { ActivityCtrl } from '../activity/ActivityCtrl';
import { ActivityData } from '../activity/ActivityData';
import { InviteFriendData } from './InviteFriendData';

const TYPE = ACTIVITY_TYPE.InviteFriend;

export class InviteFriendCtrl extends BaseCtrl {
  /**
   * Set once the share listener stands. askHost runs at each login event, and a second listener
   * would report the same invitation twice.
   */
  private listens = false;

  override MsgCfg() {
    return [on(PB_SCRaFriendInfo, (info) => InviteFriendData.Inst().OnInviteFriendInfo(info))];
  }

  override initCtrl(): void {
    const data = InviteFriendData.Inst();
    this.remind(Mod.InviteFriend.View, data.FlushData, () => data.GetAllRed());
    // Passed as a function, so that the time left is worked out from the server's clock when it is
    // asked for.
    ActivityData.Inst().RegisterCountDown(Mod.InviteFriend.View, () => data.getEndTime() - TimeCtrl.Inst().ServerTime);
    EventCtrl.Inst().on(CommonEvent.LOGIN_SUCC_ROLEDATA, () => this.askHost());
  }

  SendInviteAllInfo(): void {
    ActivityCtrl.Inst().SendAngelReq(TYPE, ClaimOp.Info);
  }

  SendInviteGetReward(type: number): void {
    ActivityCtrl.Inst().SendAngelReq(TYPE, ClaimOp.Claim, type);
  }

  /** The host opens its dialog for sharing. */
  InviteFriend(): void {
    const host = ChannelAgent.Inst();
    const login = LoginData.Inst();
    // The order is the one in which onShare reads the parts back. A missing id joins as an empty
    // part, so the dashes still mark the places.
    const payload = [TYPE, login.rspUserInfo?.uid, RoleData.Inst().InfoRoleId, login.ResultData.currentId];
    if (host.MainAgent) host.OnMessage(GameToChannel.arouseShare, payload.join('-'));
    else Views.Inst().Center(Language.InviteFriends.NoHost);
  }

  /** Was the game opened from somebody's invitation? */
  private askHost(): void {
    // The listener has to stand before the check is sent, or an answer that comes at once would go
    // unheard.
    if (!this.listens) EventCtrl.Inst().on(CommonEvent.PACK_WX_BE_AROUSESHARESUC, onShare);
    this.listens = true;
    ChannelAgent.Inst().OnMessage(GameToChannel.arouseShareCheck);
  }
}

/** The inviter's user id may hold dashes itself. */
function onShare(payload: unknown): void {
  // The first group is greedy and takes all dashes but the last two: after the type, ab-c-7-3
  // gives user ab-c, role 7 and server 3. Another type or too few dashes give null, so the empty
  // list leaves share_userId undefined.
  const [, share_userId, share_roleId = '', share_serverId = ''] =
    new RegExp(`^${TYPE}-(.*)-(.*)-(.*)$`).exec(String(payload)) ?? [];
  const address = PackageData.Inst().params.wx_shareplay_url;
  // Nothing is sent without an inviter, or if the package has no address for it.
  if (!share_userId || !address) return;
  const userId = LoginData.Inst().rspUserInfo?.uid ?? '';
  HTTP.GetJson(
    address + queryOf({ userId, share_userId, roleId: RoleData.Inst().InfoRoleId, share_roleId, share_serverId }),
  );
}
