/*
 * Hooks into the engine's input phase on construction and from then on counts the steps of
 * whatever battle is current. Subclasses add a player through the optional turn method; without
 * one the run only watches. The count stands still until the scene is loaded and again once the
 * battle is decided.
 */
import '../../src/modes';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { Chance } from '../../src/engine/Random';
import { Phase, Time } from '../../src/engine/Time';
import { type Run, stateHash } from './BattleRun';

/** Follows a battle without a match-3 board from its first step on. Without a seed it keeps the chance that it has. */
export class SeededRun implements Run {
  step = 0;
  private readonly leave = Time.I.onStep(Phase.Input, () => this.onStep());

  constructor(private readonly seed: number | undefined) {}

  get isLoaded(): boolean {
    return BattleCtrl.Inst().GetBattleScene()?.isLoaded === true;
  }

  /**
   * Undefined means not loaded or not decided, which differs from false for a loss, so callers
   * compare with undefined.
   */
  get won(): boolean | undefined {
    const { battleState } = BattleData.Inst().battleInfo;
    const isOver = battleState === BattleState.Win || battleState === BattleState.Fail;
    return this.isLoaded && isOver ? battleState === BattleState.Win : undefined;
  }

  describe(): string {
    const { battleState, roundProgerss, hp, kill_monster, isPause } = BattleData.Inst().battleInfo;
    return JSON.stringify({
      seed: this.seed,
      battleState,
      roundProgerss,
      hp,
      kill_monster,
      isPause,
      hash: stateHash(),
    });
  }

  end(): void {
    this.leave();
  }

  /** What the player does in a step. */
  protected act?(): void;

  private onStep(): void {
    if (!this.isLoaded || this.won !== undefined) return;
    // Seeding waits for the first loaded step, so chance drawn during loading cannot shift the
    // battle. It precedes the first turn.
    if (this.step === 0 && this.seed !== undefined) Chance.I.rules.seed(this.seed);
    this.step += 1;
    this.act?.();
  }
}
