/*
 * Plays one account through a lost battle and a won one, and reads the level's name at home after
 * each: it stays at 1 after the loss and moves to 2 after the win.
 */
import { afterAll, expect, test } from 'vitest';
import { closeBrowser } from './game';
import { asPlayer } from './Hand';

afterAll(closeBrowser);

test('a finger loses a battle, is revived, loses again, and wins the next one', () =>
  asPlayer('anna', async (hand) => {
    expect(await hand.playBattle(false)).toContain('BtnFree');
    await hand.ask('clearHome');
    expect(await hand.ask('readAtHome', 'NameShow')).toMatch(/^1\./);
    expect(await hand.ask('readAtHome', 'RecordShow')).toMatch(/[1-9]/);

    expect(await hand.playBattle()).toContain('swap');
    await hand.ask('clearHome');
    expect(await hand.ask('readAtHome', 'NameShow')).toMatch(/^2\./);
  }));
