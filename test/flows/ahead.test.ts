/*
 * Plays a new player's way to the first battle, notes which pictures the game asks for, and weighs
 * them against those that are fetched ahead. Both sides are turned into files with their sizes, so
 * that a file asked for twice counts once.
 */
import { expect, test } from 'vitest';
import { BattleData } from '../../src/battle/state/BattleData';
import { type AssetRequest, Assets } from '../../src/engine/assets/Assets';
import { loginScreen, wayIn } from '../../src/features/login/ahead';
import { picturesIn } from '../../src/ui/res/fetchAhead';
import { pressOn } from '../support/logIn';
import { opening } from '../support/opening';

/** Half a second on a slow network. */
const LITTLE = 100_000;

/** Picture file → its bytes. */
function filesOf(paths: readonly string[]): Map<string, number> {
  const files = [...Assets.I.bundles.all()].flatMap((bundle) =>
    paths
      .flatMap((path) => Assets.I.filesOf(bundle, { path, kind: 'picture' }))
      .filter((file) => !file.endsWith('.json'))
      .map((file) => [file, bundle.entry(file).size] as const),
  );
  return new Map(files);
}

test('the pictures that are fetched ahead are those of a new player’s way to the first battle', async () => {
  const game = opening({ tutorial: true });
  const asked: AssetRequest[] = [];
  Assets.I.steps.push((request) => asked.push(request));
  // Presses on every tenth of a second until the battle's guide shows, and fails after 400 rounds.
  // During the guided battle it only waits.
  for (let tries = 0; !game.views.IsOpened('BattleGuideView'); tries++) {
    expect(tries).toBeLessThan(400);
    if (!BattleData.Inst().IsGuide()) await pressOn(game, 'anna');
    await game.wait(0.1);
  }
  const used = filesOf(asked.filter(({ kind }) => kind === 'picture').map(({ path }) => path));
  const ahead = filesOf((await Promise.all([loginScreen(), ...wayIn()].map(picturesIn))).flat());

  // Compared both ways, and by bytes instead of by count: three stray pictures of 30,000 bytes
  // pass, a fourth makes 120,000 and fails.
  for (const [these, others, fault] of [
    [used, ahead, 'missing in features/login/ahead.ts'],
    [ahead, used, 'fetched ahead for nothing'],
  ] as const) {
    const apart = [...these].filter(([file]) => !others.has(file));
    const bytes = apart.reduce((sum, [, size]) => sum + size, 0);
    expect(bytes, `${fault}: ${apart.join(' ')}`).toBeLessThan(LITTLE);
  }
});
