import { WebGLRenderer } from 'pixi.js';
import { wait } from '../../tools/look/views';
import { type BattleRecord, BattleRun, stateHash } from '../../tools/play/BattleRun';

export interface Replayed {
  trail: number[];
  end: number;
}

/** So many frames pass for each that is really painted; without a graphics card that takes longer than all the rest. */
const PAINTED = 60;

/** Plays a record on a display that asks for so many frames a second, but does not wait in between. */
export async function replay({ stage, type, seed, acts }: BattleRecord, rate: number): Promise<Replayed> {
  const run = new BattleRun({ stage, type, seed, acts });
  while (!run.isLoaded) await wait(0.05);
  const asked: FrameRequestCallback[] = [];
  const ask = window.requestAnimationFrame;
  window.requestAnimationFrame = (frame) => asked.push(frame);
  // What the real display was asked for is still its own.
  await new Promise((done) => ask(done));

  let count = 0;
  const { prototype } = WebGLRenderer;
  prototype.render = new Proxy(prototype.render, {
    apply: (paint, renderer, args) => (count % PAINTED === 0 ? Reflect.apply(paint, renderer, args) : undefined),
  });
  for (let now = performance.now(); run.won === undefined; now += 1000 / rate) {
    for (const frame of asked.splice(0)) frame(now);
    count += 1;
    // What loads arrives between frames; in the fight nothing has to.
    if (!run.isLoaded || count % PAINTED === 0) await new Promise((done) => setTimeout(done));
  }
  run.end();
  return { trail: run.trail, end: stateHash() };
}
