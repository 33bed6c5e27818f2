/*
 * Asks the account service over HTTP and tries again after a pause when that fails. `start` opens
 * a new run, and answers that belong to an older run are ignored. A success stores the user and
 * the roles in LoginData before the callback hears of it; after the last failure the callback is
 * called with nothing and a dialog appears.
 */
import { Timer, type TimerHandle } from '../../core/base/Timer';
import { BehaveType } from '../../core/enums/BehaveType';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { Debugger } from '../../core/log/Debugger';
import { LoginData } from '../../core/login/LoginData';
import { isVerified, type VerifyAnswer } from '../../core/login/VerifyAnswer';
import { HTTP } from '../../core/net/HTTP';
import { ReportManager } from '../../core/report/ReportManager';
import { ReportType } from '../../core/report/ReportType';
import { PackageData, queryOf } from '../../core/start/PackageData';
import { Language } from '../../core/text/Language';
import { platform } from '../../engine/platform/Platform';
import { WaitingNotice } from './WaitingNotice';

/** Gets nothing when the account could not be verified. */
export type Verified = (answer?: VerifyAnswer) => void;

/** Seconds between two tries. */
const PAUSE = 2;
/** Tries after the first one. */
const RETRIES = 6;
/** Seconds that the player waits at most. */
const LONGEST = 90;

/** Asks the account service who the player is. */
export class Verification {
  /**
   * Failures of the current run; `start` sets it back to 0.
   */
  private failures = 0;
  /** The one that counts: an answer to an earlier one comes too late. */
  private run = 0;
  private retry: TimerHandle | undefined;

  /**
   * May be called while an earlier run is still busy: the new number silences its pending answer,
   * and cancelling the timer stops its next try.
   */
  start(callback: Verified, url: string): void {
    this.run += 1;
    this.failures = 0;
    Timer.Inst().CancelTimer(this.retry);
    this.ask(callback, url);
  }

  /**
   * Used for the first try and for each later one. The keys are put together anew, so every
   * request carries a current timestamp.
   */
  private ask(callback: Verified, url: string): void {
    const host = LoginData.Inst().GetLoginData();
    const keys = {
      spid: PackageData.Inst().getPlatSpid(),
      device: platform().os,
      userId: host.uid,
      accountId: host.accountId,
      timestamp: Math.floor(Timer.Inst().ServerTime),
      sign: host.token ?? '',
    };
    Debugger.wx_log_defaut_uid = `${host.URI_uid} ${host.URI_accountId}`;
    // Without the keys: one of them is the player's token.
    ReportManager.Inst().sendPoint(ReportType.beginLogin, ['0', url]);
    ChannelAgent.Inst().Behaveious(BehaveType.beginLogin);
    // A copy for the closure: if `start` is called meanwhile, `this.run` moves on and the two
    // differ when the answer arrives. Retries keep the number.
    const { run } = this;
    HTTP.GetJson(url + queryOf(keys), (status, answer) => {
      if (run !== this.run) return;
      ChannelAgent.Inst().Behaveious(BehaveType.endLogin);
      if (status === 200 && isVerified(answer)) this.succeed(callback, answer);
      else this.fail(callback, url);
    });
  }

  private succeed(callback: Verified, answer: VerifyAnswer): void {
    // The notice goes up with the first failure, so a success at the first try has nothing to
    // hide.
    if (this.failures > 0) WaitingNotice.Inst().Hide();
    LoginData.Inst().SetLoginData(answer);
    LoginData.Inst().SetRoleData(answer.role_data);
    ReportManager.Inst().sendPoint(ReportType.endLogin, [answer.user.account, 'true']);
    callback(answer);
  }

  private fail(callback: Verified, url: string): void {
    const { Tip, LoginFail2 } = Language.Login;
    this.failures += 1;
    // Failures 1 to 6 each lead to another try, and the seventh gives up: seven requests in all.
    if (this.failures > RETRIES) {
      WaitingNotice.Inst().Hide();
      callback();
      ChannelAgent.Inst().wxModal(Tip, LoginFail2);
      return;
    }
    // Only the first failure shows the notice and sends the report; later ones in the same run
    // just wait and ask again.
    if (this.failures === 1) {
      WaitingNotice.Inst().Show(LONGEST);
      ReportManager.Inst().sendPoint(ReportType.endLogin, ['0', 'false']);
    }
    this.retry = Timer.Inst().AddRunTimer(() => this.ask(callback, url), PAUSE, 1);
  }
}
