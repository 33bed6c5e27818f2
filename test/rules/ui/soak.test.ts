/*
 * Opens and closes the garden's views at random, with slow packages and missing pictures, and
 * checks the draw order after each step. At the end everything is closed, and the count of what
 * still lives must be the same as after a short first round.
 */
import { beforeEach, expect, test } from 'vitest';
import { Random } from '../../../src/engine/Random';
import { Time } from '../../../src/engine/Time';
import { ResManager } from '../../../src/ui/res/ResManager';
import { UiPackages } from '../../../src/uikit/UiPackages';
import { living } from '../../../tools/play/living';
import { type Client, newClient } from '../../support/client';
import { Garden, GARDEN, GARDEN_VIEWS, SunView } from './garden';

let game: Client;

beforeEach(async () => {
  game = await newClient();
  UiPackages.I.add(GARDEN);
});

/** Packages take up to a quarter of a second, and one in five views waits for a picture, some for ever. */
function slowDown(random: Random): void {
  ResManager.Inst().LoadPackage = () => new Promise((done) => Time.I.after(random.next() / 4, done));
  const garden = Garden.Inst();
  const handle = { name: 'loadBG', complete: false };
  // A getter, so that each reading draws anew. Half of the handles given out are never completed,
  // so about one opening in ten must run into the time limit.
  Object.defineProperty(garden, 'handles', {
    get: () => (random.next() < 0.8 ? [] : [random.next() < 0.5 ? handle : { name: 'soon', complete: true }]),
  });
}

/** In each layer, the view that appeared last is on top of the others, and none reaches the next layer. */
function checkOrder(): void {
  const last = new Map<number, number>();
  for (const key of game.views._opens) {
    const view = game.views._views.get(key);
    const layer = view?.ViewRegCfg().LayerType;
    if (!view || !layer) continue;
    const order = view.view.sortingOrder;
    // With 10,000 orders to a layer, 200,100 belongs to layer 20.
    expect(Math.floor(order / 10_000), key).toBe(layer);
    expect(order, key).toBeGreaterThan(last.get(layer) ?? 0);
    last.set(layer, order);
  }
}

test.each([1, 2, 3])('a thousand random openings and closings leave nothing behind (seed %i)', async (seed) => {
  // All chance comes from this one source, so a seed that fails can be run again.
  const random = new Random(seed);
  slowDown(random);
  const pick = () => GARDEN_VIEWS[random.whole(0, GARDEN_VIEWS.length - 1)] ?? SunView;
  const round = async (count: number): Promise<void> => {
    for (let i = 0; i < count; i++) {
      const view = pick();
      if (game.views.IsOpen(view)) game.views.CloseView(view);
      else game.views.OpenView(view);
      if (random.next() < 0.1) game.views.CloseView(pick());
      // The wait is at most 0.2 seconds and a package takes up to 0.25, so some views are closed
      // while they load.
      if (random.next() < 0.6) await game.wait(random.next() / 5);
      checkOrder();
    }
    for (const view of GARDEN_VIEWS) game.views.CloseView(view);
    // Longer than the five seconds that a view waits for its handles, so no opening is still under
    // way when things are counted.
    await game.wait(6);
  };
  // Lets kept views and whatever else is made once come into being before the count that serves as
  // the measure.
  await round(100);
  const before = living();
  const { log } = Garden.Inst();
  log.length = 0;
  await round(1000);
  // Makes sure that views really opened; a run in which none did would leave nothing behind
  // either.
  expect(log.filter((line) => line.endsWith('OpenCallBack')).length).toBeGreaterThan(300);
  expect(living()).toEqual(before);
});
