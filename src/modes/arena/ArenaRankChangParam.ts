/** Where a player stands in the arena. */
interface Standing {
  readonly rank: number;
  readonly rankOrder: number;
  readonly score: number;
}

export const FIRST_TIER: Standing = { rank: 1, rankOrder: 1, score: 0 };

/** The player's tier and points before a change, and after it. */
export class ArenaRankChangParam {
  readonly lastRank: number;
  readonly lastRankOrder: number;
  readonly lastScore: number;
  readonly rank: number;
  readonly rankOrder: number;
  readonly score: number;
  /** How the fight has ended, where that is known: at either end of the ladder the points cannot tell. */
  won: boolean | undefined;

  constructor(before = FIRST_TIER, after = FIRST_TIER) {
    this.lastRank = before.rank;
    this.lastRankOrder = before.rankOrder;
    this.lastScore = before.score;
    this.rank = after.rank;
    this.rankOrder = after.rankOrder;
    this.score = after.score;
  }

  /** Above 0 for a promotion, below 0 for a demotion. */
  get climb(): number {
    return this.rank - this.lastRank || this.rankOrder - this.lastRankOrder;
  }

  IsWin(): boolean {
    return this.won ?? (this.climb || this.score - this.lastScore) > 0;
  }

  IsAnim(): boolean {
    return this.climb > 0;
  }
}
