import { Singleton } from '../../../core/base/Singleton';
import { CreateSMD, smartdata } from '../../../core/base/SmartData';
import type { StartTables } from '../../../core/config/StartTables';

/** The row of a task, or a chest of tasks, which has a kind in place of a name. */
export type TaskRow = StartTables['CfgDailyMissionData']['missions'][number] & { show_type?: number };

/** The angler's score before and after a catch. */
export interface FishScore {
  readonly pre: number;
  readonly cur: number;
}

/** Each flag is flipped when there is something of its kind to announce. */
class TopNewsFlags {
  @smartdata Task = false;
  @smartdata FishScore = false;
}

/** What the top layer announces over every screen; the features that know of it say so here. */
export class TopNews extends Singleton {
  readonly Flags = CreateSMD(TopNewsFlags);
  /** Still to be announced; one battle may finish several. */
  readonly Tasks: TaskRow[] = [];
  FishScore: FishScore = { pre: 0, cur: 0 };

  ShowTask(row: TaskRow): void {
    this.Tasks.push(row);
    this.Flags.Task = !this.Flags.Task;
  }

  ShowFishScore(score: FishScore): void {
    this.FishScore = score;
    this.Flags.FishScore = !this.Flags.FishScore;
  }
}
