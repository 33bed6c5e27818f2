import { afterAll, expect, test } from 'vitest';
import { FIRST_HEROES, FIRST_NEW_HERO, ItemId } from '../../config/ids';
import { NOON } from '../../tools/look/pageServer';
import { closeBrowser } from './game';
import { asPlayer } from './Hand';

afterAll(closeBrowser);

test.each([
  ['only follows the game', []],
  ['reloads the page at each popup', ['RoleLevelUpView', 'HeroLevelUpView', 'RewardGetBoxView']],
])('who %s has a fifth hero in the line-up within twelve minutes, and all diamonds', (_, reloads) =>
  asPlayer(
    'anna',
    async (hand) => {
      expect(FIRST_HEROES).not.toContain(FIRST_NEW_HERO);
      const popups = [...reloads];
      while (!(await hand.ask('lineUp')).includes(FIRST_NEW_HERO)) {
        const { from, to } = await hand.ask('ledMove');
        // To read, and to think.
        await hand.ask('wait', 1);
        if (popups[0] && (await hand.ask('isShown', popups[0]))) {
          popups.shift();
          await hand.reload();
        } else await hand.move(from, to);
        expect(await hand.ask('minutes')).toBeLessThan(12);
      }
      expect(popups).toEqual([]);
      await hand.holds(ItemId.Diamond, 120);
    },
    NOON,
    true,
  ),
);
