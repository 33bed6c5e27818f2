/*
 * Lets an explorer tap its way through the client's screens for two accounts and expects it to
 * gather no faults. The second test spoils an open view in three ways, to prove that such faults
 * are noticed.
 */
import { expect, test } from 'vitest';
import { VETERAN } from '../../server/features/lateGame';
import { UiText } from '../../src/uikit/UiText';
import { atHome } from './atHome';
import { PATIENCE, SEEDS, steps } from './size';

// The title names the short count; a long run turns 1500 taps into 6000.
test.each(SEEDS.flatMap((seed) => [[VETERAN, 1500, seed] as const, ['anna', 400, seed + 1] as const]))(
  'whatever %s touches in %i taps, the screens are sound and there is a way home (seed %i)',
  async (account, taps, seed) => {
    const { explorer } = await atHome(account, seed);
    await explorer.explore(steps(taps));
    expect([...explorer.faults]).toEqual([]);
  },
  PATIENCE,
);

test(
  'the check finds faults that are planted for it',
  async () => {
    const { game, explorer } = await atHome('anna', 1);
    await game.open('EnergyBuyView');
    game.see('ItemBuy/TimesShow', UiText).text = `${Number('many')} left`;
    game.see('ItemBuy/NumShow', UiText).text = 'A great deal of stamina, and then some more';
    // Closing now does nothing, so goHome cannot leave the view.
    game.views.CloseView = () => {};
    await explorer.look(0.1);
    await explorer.goHome();
    expect([...explorer.faults]).toEqual(
      expect.arrayContaining(
        [/says "NaN left"/, /has no room for "A great deal/, /^no way home/].map((one) => expect.stringMatching(one)),
      ),
    );
  },
  PATIENCE,
);
