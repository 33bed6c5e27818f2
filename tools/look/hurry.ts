import { platform } from '../../src/engine/platform/Platform';
import { Time } from '../../src/engine/Time';

let pending = 0;

function counted<A extends unknown[], T>(load: (...args: A) => Promise<T>): (...args: A) => Promise<T> {
  return (...args) => {
    pending += 1;
    return load(...args).finally(() => (pending -= 1));
  };
}

/** From now on `hurry` knows when the game waits for something outside itself. */
export function countLoads(): void {
  const machine = platform();
  machine.http = counted(machine.http.bind(machine));
  if (machine.decodePicture) machine.decodePicture = counted(machine.decodePicture.bind(machine));
  if (machine.addFont) machine.addFont = counted(machine.addFont.bind(machine));
}

/** Unlike a timer, which browsers hold back for some milliseconds. */
const nextTask = (): Promise<unknown> =>
  new Promise((done) => {
    const { port1, port2 } = new MessageChannel();
    port1.addEventListener('message', done);
    port1.start();
    port2.postMessage(0);
  });

/** Lets the game's time pass as fast as it can until the work is done, and not at all while something loads. */
export async function hurry(work: Promise<unknown>): Promise<void> {
  let isOver = false;
  const over = work.finally(() => (isOver = true));
  over.catch(() => undefined);
  const isDone = (): boolean => isOver;
  while (!isDone()) {
    if (pending > 0) await new Promise((done) => setTimeout(done));
    else Time.I.step();
    await nextTask();
  }
  await over;
}
