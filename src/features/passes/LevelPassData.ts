import type { PairRow } from '../../../config/passes';
import { maySell } from '../../core/mod/FunOpen';
import { ActivityData } from '../activity/ActivityData';
import { PassData } from './PassData';

export type LevelRow = PairRow & { readonly level: number; readonly up_exp: number };

/** A pass whose progress is a level of its own, which points raise. Each level has a row. */
export abstract class LevelPassData<Info = unknown> extends PassData<Info> {
  /** The rows of the period that runs. */
  abstract GetPasscheckCfg(): readonly LevelRow[];
  abstract GetLevel(): number;
  /** Points towards the next level. */
  abstract getPasscheckExp(): number;

  get Progress(): number {
    return this.GetLevel();
  }

  /** Levels beyond the last row have that row's values, level 0 those of the first. */
  GetPasscheckLevelCfg(level: number): LevelRow | undefined {
    const rows = this.GetPasscheckCfg();
    return rows.find((row) => row.level >= level) ?? rows.at(-1);
  }

  /** The pass runs, and the player has come far enough for it. */
  GetIsActiveOver(): boolean {
    return ActivityData.Inst().IsOpenFor(this.modKey, this.actType);
  }

  /** The red dot's count. */
  IsRewardCanGet(): number {
    return this.GetIsActiveOver() && maySell() ? this.GetAllRed() : 0;
  }

  override GetBuyBtnShow(level: number): boolean {
    return level === this.GetLevel() + 1;
  }
}
