import { RunningBattle } from './RunningBattle';

/** A step of the chain that drives a battle. Who is done lets the next one run. */
export abstract class BattleAction {
  nextAction: BattleAction | undefined;
  /** Each runs once. */
  started = false;
  private done = false;

  abstract Execute(): void;

  get isDone(): boolean {
    return this.done;
  }

  set isDone(done: boolean) {
    this.done = done;
    if (done && this.nextAction) RunningBattle.Inst().ExecuteAction(this.nextAction);
  }
}
