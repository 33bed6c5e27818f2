import { expect, test } from 'vitest';
import { VETERAN } from '../../server/features/lateGame';
import { offerParts } from '../../server/features/territory/partsGift';
import { SCREENS } from '../../src/core/mod/Screens';
import { HeroCtrl, HeroReqType } from '../../src/core/model/HeroCtrl';
import { atHome } from './atHome';
import { PATIENCE, SEEDS, steps } from './size';
import { tryEachTap } from './trials';

// Who wanders from the home screen does not come everywhere.
test.each(SEEDS)(
  'behind each module’s key, every tap that sends pays once (seed %i)',
  async (seed) => {
    const faults: string[] = [];
    for (const { modKey, vClass } of SCREENS) {
      // Some offers come only to who lacks parts for a cart, or raises a hero.
      const home = await atHome(VETERAN, seed, [{ login: (role, out) => offerParts(role, out, 1) }]);
      const { game, explorer } = home;
      HeroCtrl.Inst().SendHeroReq(HeroReqType.HERO_UP, [1]);
      await explorer.look(1);
      explorer.closeAll();

      tryEachTap(home);
      await explorer.explore(steps(30), () => game.views.OpenViewByKey(modKey));
      if (!explorer.seen.has(vClass)) explorer.fault('does not open');
      faults.push(...[...explorer.faults].map((fault) => `${vClass}: ${fault}`));
    }
    expect(faults).toEqual([]);
  },
  PATIENCE,
);
