/*
 * Sends a gift code to the service and shows the result as a message. The request carries the
 * player's data and a hash over them, made by signed(). When the code is accepted, the mailbox is
 * asked several times, since the gift arrives there and not in the answer.
 */
import { Singleton } from '../../core/base/Singleton';
import { Timer, TimerHandle } from '../../core/base/Timer';
import { LoginData } from '../../core/login/LoginData';
import { Views } from '../../core/mod/Views';
import { RoleData } from '../../core/model/RoleData';
import { HTTP } from '../../core/net/HTTP';
import { PackageData, queryOf } from '../../core/start/PackageData';
import { Language } from '../../core/text/Language';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { MD5 } from '../../core/util/MD5';
import { MailConfig } from '../mail/MailConfig';
import { MailCtrl } from '../mail/MailCtrl';

const OTHER_ERRORS = 7;
const REDEEMED = 0;
/** The gift comes by mail, perhaps a little later: the mailbox is asked so often, so many seconds apart. */
const MAIL_LOOKS = 3;
const MAIL_PAUSE = 2;

/** Redeems gift codes at their service. */
export class GiftCodes extends Singleton {
  private looking: TimerHandle | undefined;

  Redeem(card: string): void {
    const { RetCode, EmptyHint } = Language.CDKeyExchange;
    const address = PackageData.Inst().params.gift_fetch_url;
    // An empty code gets its own hint; a missing address gets the general error. Neither sends a
    // request.
    if (!card || !address) return Views.Inst().Center(card ? RetCode[OTHER_ERRORS] : EmptyHint);
    HTTP.GetJson(address + queryOf(signed(card)), (_, answer) => {
      // No answer, or one without a numeric `ret`, counts as 7. A number without a text of its own
      // shows the text of 7 too.
      const ret = answer && 'ret' in answer && typeof answer.ret === 'number' ? answer.ret : OTHER_ERRORS;
      if (ret === REDEEMED) this.lookForMail();
      Views.Inst().Center(RetCode[ret] ?? RetCode[OTHER_ERRORS]);
    });
  }

  private lookForMail(): void {
    const look = (): void => MailCtrl.Inst().SendMailReqBrief(MailConfig.MailType.system);
    // A second code within the pause starts the looks afresh, so two rounds don't run side by
    // side.
    Timer.Inst().CancelTimer(this.looking);
    look();
    // The first look has just been made, so two remain: at 0, 2 and 4 seconds.
    this.looking = Timer.Inst().AddRunTimer(look, MAIL_PAUSE, MAIL_LOOKS - 1);
  }
}

function signed(card: string): Record<string, string | number> {
  const { spid, gift_key } = PackageData.Inst().g_UserInfo;
  const server = LoginData.Inst().ResultData.currentId ?? 0;
  const user = LoginData.Inst().GetLoginData().uid;
  const { InfoRoleId: role, InfoRoleLevel: level } = RoleData.Inst();
  const time = Math.floor(TimeCtrl.Inst().ServerTime);
  // The order of the parts decides the hash, so it can't be changed on this side alone. gift_key
  // goes into the hash but not into the request; `vip` is sent but not hashed.
  const sign = MD5.encode([spid, server, user, role, level, card, time, gift_key].join(''));
  return { spid, server, user, role, level, vip: 0, card, time, sign };
}
