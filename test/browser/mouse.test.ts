/*
 * Plays the match board with a mouse, as the player anna. Both tests go through atTheBoard, which
 * opens a battle and hands over a reader of the step counter. A swap lowers that counter by one,
 * so comparing it before and after tells whether a move was made.
 */
import { afterAll, expect, test } from 'vitest';
import { NOON } from '../../tools/look/pageServer';
import { closeBrowser } from './game';
import { asPlayer, type Hand, WINDOWS } from './Hand';

afterAll(closeBrowser);

const atTheBoard = (play: (hand: Hand, steps: () => Promise<number>) => Promise<void>): Promise<void> =>
  asPlayer(
    'anna',
    async (hand) => {
      await hand.tap('MainView/BtnStart');
      await play(hand, async () => Number(await hand.ask('textOf', 'BattleView/StepInfo')));
    },
    NOON,
    false,
    WINDOWS,
  );

test('on Windows a piece stays in the hand while the mouse rests, and changes places when it lets go', () =>
  atTheBoard(async (hand, steps) => {
    // Chromium never asks; Firefox does once everything is selected, and would take the piece's place in the hand.
    const isCarried = (canvas: Element): boolean =>
      canvas.dispatchEvent(new DragEvent('dragstart', { cancelable: true }));
    // dispatchEvent answers false when a listener has prevented a cancelable event, so false means
    // that the page refused the browser's own drag.
    expect(await hand.page.locator('canvas').evaluate(isCarried)).toBe(false);
    const { what, from, to } = await hand.ask('nextMove', true);
    expect(what).toBe('swap');
    const before = await steps();
    expect(await hand.dragSlowly(from, to, steps)).toBe(before);
    await hand.awaits(steps, before - 1);
  }));

test('a piece whose mouse was let go over another window goes back, and the next click costs no move', () =>
  atTheBoard(async (hand, steps) => {
    const { from, to } = await hand.ask('nextMove', true);
    const before = await steps();
    await hand.dragAndLose(from, to);
    await hand.page.mouse.click(to.x, to.y);
    // A move that is wrongly counted may show late, and polling for an unchanged number would
    // succeed at once. So a second passes first.
    await hand.ask('wait', 1);
    expect(await steps()).toBe(before);
    // The board still takes a move.
    await hand.dragSlowly(from, to, steps);
    await hand.awaits(steps, before - 1);
  }));
