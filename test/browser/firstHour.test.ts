import { afterAll, expect, test } from 'vitest';
import { FIRST_HEROES, FIRST_NEW_HERO } from '../../config/ids';
import { NOON } from '../../tools/look/pageServer';
import { closeBrowser } from './game';
import { asPlayer } from './Hand';

afterAll(closeBrowser);

test('who only follows the game has a fifth hero in the line-up within twelve minutes', () =>
  asPlayer(
    'anna',
    async (hand) => {
      expect(FIRST_HEROES).not.toContain(FIRST_NEW_HERO);
      while (!(await hand.ask('lineUp')).includes(FIRST_NEW_HERO)) {
        const { from, to } = await hand.ask('ledMove');
        // To read, and to think.
        await hand.ask('wait', 1);
        await hand.move(from, to);
        expect(await hand.ask('minutes')).toBeLessThan(12);
      }
    },
    NOON,
    true,
  ));
