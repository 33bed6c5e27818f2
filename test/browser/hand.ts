import type { CDPSession, Page } from 'playwright-core';
import type { nextMove, readAtHome } from '../support/playerAtHome';
import { touch } from './game';

export interface InPage {
  nextMove: typeof nextMove;
  readAtHome: typeof readAtHome;
}

/** Starts a battle and does what is next until another one can be started, and tells what that was. */
export async function playBattle(page: Page, hand: CDPSession, merges: boolean): Promise<string[]> {
  const done: string[] = [];
  for (;;) {
    const move = await page.evaluate((kind) => (window as unknown as InPage).nextMove(kind), merges);
    if (move.what === 'BtnStart' && done.includes('ContinueBtn')) return done;
    await touch(hand, move);
    done.push(move.what);
  }
}
