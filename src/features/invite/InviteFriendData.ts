import { PB_SCRaFriendInfo } from '#proto';
import { Cfg } from '../../core/config/Cfg';
import type { StartTables } from '../../core/config/StartTables';
import { InfoData } from '../../core/net/InfoData';
import { bit } from '../../core/util/bit';
import { Time } from '../../engine/Time';

export type InviteRow = StartTables['CfgInviteFriend']['reward'][number];

/** The friends that the player has invited this month, and the rewards for them. */
export class InviteFriendData extends InfoData<PB_SCRaFriendInfo> {
  OnInviteFriendInfo(info: PB_SCRaFriendInfo): void {
    this.SetInfo(info);
  }

  /** Claimed rows come last. */
  GetInviteList(): InviteRow[] {
    const claimed = (row: InviteRow): number => Number(this.GetInviteIsGet(row.type));
    return [...(Cfg.CfgInviteFriend?.reward ?? [])].sort((a, b) => claimed(a) - claimed(b));
  }

  /** How many friends have come. */
  GetInviteJindu(): number {
    return this.Info?.friendCount ?? 0;
  }

  GetInviteIsGet(type: number): boolean {
    return bit.hasflag(this.Info?.rewardFlag ?? 0, type);
  }

  CanClaim(row: InviteRow): boolean {
    return this.GetInviteJindu() >= row.invitation_friend_num && !this.GetInviteIsGet(row.type);
  }

  GetAllRed(): number {
    return Number(this.GetInviteList().some((row) => this.CanClaim(row)));
  }

  /** The start of the next month, by the device's clock. */
  getEndTime(): number {
    const now = new Date(Time.I.wall);
    return new Date(now.getFullYear(), now.getMonth() + 1, 1).getTime() / 1000;
  }
}
