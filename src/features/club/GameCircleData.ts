import { PB_SCGameCircleInfo } from '#proto';
import type { StartTables } from '../../core/config/StartTables';
import { InfoData } from '../../core/net/InfoData';

export type SignInRow = StartTables['CfgGameCircle']['sign_in'][number];

const LIKES_NEEDED = 2;

/** What the player has done in the host's club of the game. */
export class GameCircleData extends InfoData<PB_SCGameCircleInfo> {
  onGameCircleInfo(info: PB_SCGameCircleInfo): void {
    this.SetInfo(info);
  }

  /** The newcomer's reward has been claimed. */
  get InfoNewReward(): boolean {
    return this.Info?.newReward ?? false;
  }

  get InfoLikeCount(): number {
    return this.Info?.likeCount ?? 0;
  }

  get InfoSignCount(): number {
    return this.Info?.signCount ?? 0;
  }

  get CanClaimNewReward(): boolean {
    return !this.InfoNewReward && this.InfoLikeCount >= LIKES_NEEDED;
  }

  GetSignFetch(ceq: number): boolean {
    return this.Info?.signFetch[ceq] ?? false;
  }
}
