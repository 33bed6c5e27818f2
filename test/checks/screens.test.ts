import { expect, test } from 'vitest';
import { VETERAN } from '../../server/features/lateGame';
import { SCREENS } from '../../src/core/mod/Screens';
import { UiText } from '../../src/uikit/UiText';
import { living } from '../support/living';
import { atHome } from './atHome';
import { PATIENCE, SEEDS, steps } from './size';

test.each(SEEDS.flatMap((seed) => [[VETERAN, 1500, seed] as const, ['anna', 400, seed + 1] as const]))(
  'whatever %s touches in %i taps, the screens are sound and there is a way home (seed %i)',
  async (account, taps, seed) => {
    const { explorer } = await atHome(account, seed);
    await explorer.explore(steps(taps));
    process.stdout.write(`SEEN ${explorer.seen.size} ${[...explorer.seen].join(' ')}\n`);
    expect([...explorer.faults]).toEqual([]);
  },
  PATIENCE,
);

test(
  'a screen that is opened and closed leaves nothing behind',
  async () => {
    const { game, explorer } = await atHome(VETERAN, 1);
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
    expect([...explorer.faults]).toEqual([]);
  },
  PATIENCE,
);

test(
  'the check finds faults that are planted for it',
  async () => {
    const { game, explorer } = await atHome('anna', 1);
    const view = await game.open('EnergyBuyView');
    const text = game.see('ItemBuy/TimesShow', UiText);
    text.text = `${Number('many')} left`;
    view.closeView = () => {};
    await explorer.goHome();
    expect([...explorer.faults]).toEqual(
      expect.arrayContaining([/says "NaN left"/, /^no way home/].map((one) => expect.stringMatching(one))),
    );
  },
  PATIENCE,
);
