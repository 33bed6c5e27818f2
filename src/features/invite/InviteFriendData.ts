/*
 * Holds the server's last answer about invitations and derives from it what the popup and the
 * reminder need. Until an answer has come, the friend count and the reward flags read as 0.
 */
import { PB_SCRaFriendInfo } from '#proto';
import { Cfg } from '../../core/config/Cfg';
import type { StartTables } from '../../core/config/StartTables';
import { InfoData } from '../../core/net/InfoData';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { bit } from '../../core/util/bit';
import { ranked } from '../../core/util/sorting';

export type InviteRow = StartTables['CfgInviteFriend']['reward'][number];

/** The friends that the player has invited this month, and the rewards for them. */
export class InviteFriendData extends InfoData<PB_SCRaFriendInfo> {
  OnInviteFriendInfo(info: PB_SCRaFriendInfo): void {
    this.SetInfo(info);
  }

  /** Claimed rows come last. */
  GetInviteList(): InviteRow[] {
    // The claimed state serves as the rank: false counts as 0, true as 1.
    return ranked(Cfg.CfgInviteFriend?.reward ?? [], (row) => Number(this.GetInviteIsGet(row.type)));
  }

  /** How many friends have come. */
  GetInviteJindu(): number {
    return this.Info?.friendCount ?? 0;
  }

  GetInviteIsGet(type: number): boolean {
    // One number holds the flags of all rewards, and the row's type picks the flag to test.
    return bit.hasflag(this.Info?.rewardFlag ?? 0, type);
  }

  CanClaim(row: InviteRow): boolean {
    // With 3 friends, a row that needs 3 can be claimed until its flag is set, and a row that
    // needs 5 cannot.
    return this.GetInviteJindu() >= row.invitation_friend_num && !this.GetInviteIsGet(row.type);
  }

  /**
   * Gives 1 if at least one reward is waiting, otherwise 0.
   */
  GetAllRed(): number {
    return Number(this.GetInviteList().some((row) => this.CanClaim(row)));
  }

  getEndTime(): number {
    return TimeCtrl.Inst().nextMonthStart;
  }
}
