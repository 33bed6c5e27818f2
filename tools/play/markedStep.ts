import { Time } from '../../src/engine/Time';

/** One step of the game in a task of its own, between the two marks that a measurement looks for. */
export async function markedStep(step: number): Promise<void> {
  await new Promise((done) => setTimeout(done));
  performance.mark(`begin ${step}`);
  Time.I.step();
  performance.mark(`end ${step}`);
}
