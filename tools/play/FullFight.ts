import { Time } from '../../src/engine/Time';

/** A fight that is measured: something fills it again before each step, so that it stays as full as it can be. */
export type FullFight = () => void;

/** The page does what it does between frames after so many steps. */
const PAUSE_EVERY = 5;

/**
 * Steps of a fight, each between the two marks that a measurement looks for. Nothing else moves the page's time, so the
 * fight goes the same way whenever it is begun.
 */
export async function markedSteps(refill: FullFight, count: number): Promise<void> {
  for (let step = 0; step < count; step++) {
    refill();
    if (step % PAUSE_EVERY === 0) await new Promise((done) => setTimeout(done));
    performance.mark(`begin ${step}`);
    Time.I.step();
    performance.mark(`end ${step}`);
  }
}
