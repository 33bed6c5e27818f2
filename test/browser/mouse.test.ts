import { afterAll, expect, test } from 'vitest';
import { NOON } from '../../tools/look/pageServer';
import { closeBrowser } from './game';
import { asPlayer, WINDOWS } from './Hand';

afterAll(closeBrowser);

test('on Windows a piece stays in the hand while the mouse rests, and changes places when it lets go', () =>
  asPlayer(
    'anna',
    async (hand) => {
      await hand.tap('MainView/BtnStart');
      const { what, from, to } = await hand.ask('nextMove', true);
      expect(what).toBe('swap');
      const steps = async () => Number(await hand.ask('textOf', 'BattleView/StepInfo'));
      const before = await steps();
      expect(await hand.dragSlowly(from, to, steps)).toBe(before);
      await hand.awaits(steps, before - 1);
    },
    NOON,
    false,
    WINDOWS,
  ));
