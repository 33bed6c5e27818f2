/*
 * Plays the start of the game as a newcomer who does just what the game points at, until the new
 * hero stands in the line-up. Both tests break this path with reloads, at popups or in the middle
 * of a guide, to prove that progress and rewards survive. Time is the game's own, so the limits
 * hold on a slow machine too.
 */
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
      // A copy, since entries are taken off as they are met. They must come in the listed order,
      // because only the first is looked for.
      const popups = [...reloads];
      while (!(await hand.ask('lineUp')).includes(FIRST_NEW_HERO)) {
        const { from, to } = await hand.ask('ledMove');
        // To read, and to think.
        await hand.ask('wait', 1);
        if (popups[0] && (await hand.ask('isShown', popups[0]))) {
          popups.shift();
          // The move found above is dropped: it belonged to the page that is gone.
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

test('who looks at the special offers and reloads at the first finger of each guide gets them all, and never waits long', () =>
  asPlayer(
    'anna',
    async (hand) => {
      const seeOffers = () => hand.tap('MainMenu/List/1', 'ShopView/Board/TabList/1', 'MainMenu/List/2');
      // Plays the first battle. The tap on `ContinueBtn` is still made before the loop ends.
      for (let what = ''; what !== 'ContinueBtn';) {
        const next = await hand.ask('ledMove');
        what = next.what;
        await hand.move(next.from, next.to);
      }
      const met = new Set<number>();
      while (!(await hand.ask('lineUp')).includes(FIRST_NEW_HERO)) {
        const { what, from, to } = await hand.ask('ledMove');
        const guide = await hand.ask('guide');
        // A hero's new level is celebrated for two seconds.
        expect(await hand.ask('longestHold'), `guide ${guide} holds the taps without a finger`).toBeLessThan(4);
        if (what !== 'finger' || met.has(guide)) {
          await hand.move(from, to);
        } else {
          // Noted before the reload, so that a guide which starts again is followed this time
          // instead of reloading forever.
          met.add(guide);
          await hand.reload();
          await seeOffers();
        }
      }
      // A set keeps the order of insertion, so this also checks the order of the guides.
      expect([...met]).toEqual([1, 2, 3]);
    },
    NOON,
    true,
  ));
