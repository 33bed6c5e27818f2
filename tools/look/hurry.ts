import { BrowserPlatform } from '../../src/engine/platform/BrowserPlatform';
import { Time } from '../../src/engine/Time';

// A page whose game goes the same way on every machine: its time stands still unless somebody waits for something, and
// also while anything loads.

/** The header in which the page tells the server what time it is. */
export const PAGE_TIME = 'page-time';
/** Steps between two frames: without a graphics card, drawing takes longer than everything else. */
const DRAWN_EVERY = 60;

let pending = 0;
let drawnAt = 0;
let frames: FrameRequestCallback[] = [];

/** The game's time stands still until this is done. */
export function outside<T>(work: Promise<T>): Promise<T> {
  pending += 1;
  return work.finally(() => (pending -= 1));
}

function counted<A extends unknown[], T>(load: (...args: A) => Promise<T>): (...args: A) => Promise<T> {
  return function (this: unknown, ...args) {
    return outside(load.apply(this, args));
  };
}

/** To be called before the game starts. From now on only `hurry` moves its time, which begins at `wall`. */
export function holdTime(wall: number): void {
  Time.I.setWall(wall);
  Time.I.advance = () => {};
  window.requestAnimationFrame = (frame) => frames.push(frame);
  const machine = BrowserPlatform.prototype;
  const http = counted(machine.http);
  machine.http = function (request) {
    return http.call(this, { ...request, timeout: 0, headers: { ...request.headers, [PAGE_TIME]: `${Time.I.wall}` } });
  };
  machine.decodePicture = counted(machine.decodePicture);
  machine.addFont = counted(machine.addFont);
  machine.runScript = counted(machine.runScript);
}

/** Unlike a timer, which browsers hold back for some milliseconds. */
const nextTask = (): Promise<unknown> =>
  new Promise((done) => {
    const { port1, port2 } = new MessageChannel();
    port1.addEventListener('message', done);
    port1.start();
    port2.postMessage(0);
  });

function step(): void {
  Time.I.step();
  if (Time.I.frame >= drawnAt + DRAWN_EVERY) drawFrame();
}

/** Without letting any time pass. */
export function drawFrame(): void {
  drawnAt = Time.I.frame;
  const due = frames;
  frames = [];
  for (const frame of due) frame(performance.now());
}

/** Lets the game's time pass as fast as it can until the work is done, and not at all while something loads. */
export async function hurry<T>(work: T | Promise<T>): Promise<T> {
  let isOver = false;
  const over = Promise.resolve(work).finally(() => (isOver = true));
  over.catch(() => undefined);
  const isBusy = (): boolean => pending > 0;
  for (;;) {
    await nextTask();
    if (isBusy()) await new Promise((done) => setTimeout(done));
    else if (isOver) return over;
    else step();
  }
}
