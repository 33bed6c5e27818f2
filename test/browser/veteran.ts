import type { CDPSession, Page } from 'playwright-core';
import { expect } from 'vitest';
import type { Vec } from '../../src/engine/geometry';
import { Random } from '../../src/engine/Random';
import { buildPage } from '../../tools/page';
import type { inPage } from '../support/adventurerInPage';
import { inBrowser, touch } from './game';

type InPage = typeof inPage;

/** A veteran at the home screen, and a finger. */
export class Hand {
  constructor(
    private readonly page: Page,
    private readonly session: CDPSession,
    /** Puts the server's clock forward. */
    private readonly forward: (seconds: number) => void,
    /** The server's next draws of chance. */
    readonly luck: number[],
  ) {}

  ask<K extends keyof InPage>(name: K, ...args: Parameters<InPage[K]>): Promise<Awaited<ReturnType<InPage[K]>>> {
    return this.page.evaluate(`inPage.${name}(...${JSON.stringify(args)})`);
  }

  async tap(...paths: string[]): Promise<void> {
    for (const path of paths) await this.drag(path, path);
  }

  async drag(path: string, onto: string): Promise<void> {
    const from = await this.ask('placeOf', path);
    await touch(this.session, { from, to: onto === path ? from : await this.ask('placeOf', onto) });
  }

  /** Between two places of the page. */
  move(from: Vec, to = from): Promise<void> {
    return touch(this.session, { from, to });
  }

  async sees(path: string, text?: string): Promise<void> {
    await expect.poll(() => this.ask('isShown', path), { timeout: 30_000, message: path }).toBe(true);
    if (text !== undefined) await expect.poll(() => this.ask('textOf', path), { timeout: 30_000 }).toBe(text);
  }

  /** Plays a battle to its end, and leaves its result once that has come to rest. */
  async playBattle(): Promise<void> {
    for (;;) {
      const move = await this.ask('nextMove', true);
      if (move.what === 'ContinueBtn') return this.tap('BattleFinishView/ContinueBtn');
      await touch(this.session, move);
    }
  }

  /** Taps the icon of a module, at home or in the open folder. */
  async enter(modKey: number): Promise<void> {
    await this.tap(await this.ask('iconOf', modKey));
  }

  async skip(seconds: number): Promise<void> {
    this.forward(seconds);
    await this.ask('askTheTime');
  }
}

/** `name` is that of the page, which no two test files share; `at` is the server's time at the start. */
export async function asVeteran(name: string, play: (hand: Hand) => Promise<void>, at?: string): Promise<void> {
  await buildPage(
    name,
    `import { start } from './src/main';
     import { inPage } from './test/support/adventurerInPage';
     import { fixChance } from './test/support/playerAtHome';
     start().then(() => {
       fixChance(13);
       Object.assign(window, { inPage });
     });`,
  );
  let ahead = at ? new Date(at).getTime() - Date.now() : 0;
  const chance = new Random(1);
  const luck: number[] = [];
  const server = { gm: true, clock: () => Date.now() + ahead, chance: () => luck.shift() ?? chance.next() };
  await inBrowser(
    async ({ page, complaints }) => {
      await page.waitForFunction(() => 'inPage' in window);
      const hand = new Hand(
        page,
        await page.context().newCDPSession(page),
        (seconds) => (ahead += seconds * 1000),
        luck,
      );
      await hand.ask('logIn');
      await play(hand);
      expect(complaints).toEqual([]);
    },
    { page: `${name}.html`, width: 100, height: 200, server },
  );
}

export const COLLECT = 'RewardGetView/BtnContinue';
