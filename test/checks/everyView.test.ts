import { expect, test } from 'vitest';
import { VETERAN } from '../../server/features/lateGame';
import { SCREENS } from '../../src/core/mod/Screens';
import { living } from '../../tools/play/living';
import { ALL_VIEWS } from './allViews';
import { atHome, type AtHome } from './atHome';
import { missed } from './fingers';
import { PATIENCE, steps } from './size';

type Scenes = Readonly<Record<string, unknown>>;

/** Views that no scene shows, and why. */
const NEVER_SEEN: Readonly<Record<string, string>> = {};

const seen = new Set<string>();

/** A scene waits for the game's time, which passes only while the test waits. */
async function play({ game, explorer }: AtHome, scene: () => unknown): Promise<void> {
  let isOver = false;
  Promise.resolve()
    .then(scene)
    .catch((error: unknown) => explorer.fault(`fails: ${String(error)}`))
    .finally(() => (isOver = true));
  const isDone = (): boolean => isOver;
  for (let waited = 0; !isDone() && waited < 6000; waited++) {
    await game.wait(0.1);
    for (const view of game.views._opens) explorer.seen.add(view);
  }
  await explorer.look(0.4);
}

/**
 * Many views come only at a certain moment, which the files in `test/scenes` bring about. Each scene has a new player of
 * its own, and a view is touched all over in the first one that shows it.
 */
test.each(Object.entries(import.meta.glob<Scenes>('../scenes/*.ts')))(
  'the views of %s are sound, a finger finds their buttons, and they have a way home',
  async (_file, load) => {
    const exported = await load();
    const faults: string[] = [];
    for (const [name, scene] of Object.entries(exported)) {
      if (typeof scene !== 'function') continue;
      const home = await atHome(exported['lateGame'] === true ? VETERAN : 'anna', 1);
      const { explorer, game } = home;
      await play(home, () => scene());
      // Some scenes show parts of the game on a view of their own.
      if ([...game.views._opens].every((view) => ALL_VIEWS.includes(view))) {
        const small = new Set(missed(game.views));
        // What is still moving has its size later.
        await explorer.look(small.size > 0 ? 1 : 0);
        faults.push(...missed(game.views).flatMap((one) => (small.has(one) ? `${name}: ${one}` : [])));
      }
      const shown = [...explorer.seen];
      if ([...game.views._opens].some((view) => ALL_VIEWS.includes(view) && !seen.has(view)))
        await explorer.explore(steps(12));
      for (const view of shown) seen.add(view);
      faults.push(...[...explorer.faults].map((fault) => `${name}: ${fault}`));
    }
    expect(faults).toEqual([]);
  },
  PATIENCE,
);

test(
  'a screen that is opened and closed leaves nothing behind',
  async () => {
    // In Chinese, which the scenes are not.
    const { game, explorer } = await atHome(VETERAN, 2);
    const visit = async (modKey: number): Promise<Record<string, number>> => {
      game.views.OpenViewByKey(modKey);
      await explorer.look(1);
      await explorer.goHome();
      await explorer.look(3);
      return living();
    };
    for (const { modKey, vClass } of SCREENS) {
      // The first visit fills pools, and what the home screen plays comes and goes: only steady growth is a leak.
      const visits = [await visit(modKey), await visit(modKey), await visit(modKey), await visit(modKey)];
      for (const kind of Object.keys(living())) {
        const counts = visits.map((one) => one[kind] ?? 0);
        const grows = counts.every((count, at) => count > (counts[at - 1] ?? -1));
        if (grows) explorer.faults.add(`${vClass} leaves ${kind} behind: ${counts.join(', ')}`);
      }
    }
    for (const view of explorer.seen) seen.add(view);
    expect([...explorer.faults]).toEqual([]);
  },
  PATIENCE,
);

test('every view has been seen', () => {
  expect(ALL_VIEWS.filter((view) => !seen.has(view))).toEqual(Object.keys(NEVER_SEEN));
});
