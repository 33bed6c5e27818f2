import type { CDPSession, Page } from 'playwright-core';
import { expect } from 'vitest';
import { VETERAN } from '../../server/features/lateGame';
import type { Vec } from '../../src/engine/geometry';
import { NOON, PageServer } from '../../tools/look/pageServer';
import { buildPage } from '../../tools/page';
import { inBrowser } from './game';
import type { Questions } from './inPage';

/** What a browser on this system calls itself. */
export const WINDOWS = 'Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 Chrome/140.0.0.0 Safari/537.36';

export const COLLECT = 'RewardGetView/BtnContinue';

/** A finger on a real page. The game's time passes only while the test waits, so each run goes the same way. */
export class Hand {
  constructor(
    readonly page: Page,
    private readonly session: CDPSession,
    readonly server: PageServer,
  ) {}

  ask<K extends keyof Questions>(
    name: K,
    ...args: Parameters<Questions[K]>
  ): Promise<Awaited<ReturnType<Questions[K]>>> {
    return this.page.evaluate(`hurry(questions.${name}(...${JSON.stringify(args)}))`);
  }

  /** Puts the finger down at a place of the page, moves it and takes it away, as the screen of a phone tells it. */
  async move(from: Vec, to = from): Promise<void> {
    const tell = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Vec[]) =>
      this.session.send('Input.dispatchTouchEvent', { type, touchPoints });
    const moves = from.x !== to.x || from.y !== to.y;
    await Promise.all([tell('touchStart', from), moves && tell('touchMove', to), tell('touchEnd')]);
    await this.ask('touchEnded');
  }

  private async dragAndRest(from: Vec, to: Vec): Promise<void> {
    const { mouse } = this.page;
    await mouse.move(from.x, from.y);
    await mouse.down();
    await this.ask('wait', 0.1);
    await mouse.move(to.x, to.y, { steps: 3 });
    await this.ask('wait', 1);
  }

  /** Drags with a mouse that rests for a second before it lets go, and tells what there was to see by then. */
  async dragSlowly<T>(from: Vec, to: Vec, look: () => Promise<T>): Promise<T> {
    await this.dragAndRest(from, to);
    const seen = await look();
    await this.page.mouse.up();
    await this.ask('touchEnded');
    return seen;
  }

  /** Drags with a mouse that is let go over another window; the page next hears of it when it comes back. */
  async dragAndLose(from: Vec, to: Vec): Promise<void> {
    await this.dragAndRest(from, to);
    await this.session.send('Input.dispatchMouseEvent', { type: 'mouseMoved', x: to.x, y: to.y + 1, buttons: 0 });
    await this.ask('wait', 0.5);
  }

  async tap(...paths: string[]): Promise<void> {
    for (const path of paths) await this.move(await this.ask('placeOf', path));
  }

  async drag(path: string, onto: string): Promise<void> {
    await this.move(await this.ask('placeOf', path), await this.ask('placeOf', onto));
  }

  async type(field: string, text: string): Promise<void> {
    await this.tap(field);
    await this.page.locator('input').fill(text);
    await this.page.keyboard.press('Enter');
  }

  /** Lets up to ten seconds pass until the answer is the expected one. */
  async awaits<T>(look: () => Promise<T>, expected: T, what?: string): Promise<void> {
    for (let tries = 0; tries < 50 && (await look()) !== expected; tries++) await this.ask('wait', 0.2);
    expect(await look(), what).toBe(expected);
  }

  async sees(path: string, text?: string): Promise<void> {
    await this.awaits(() => this.ask('isShown', path), true, path);
    if (text !== undefined) await this.awaits(() => this.ask('textOf', path), text, path);
  }

  holds(item: number, count: number): Promise<void> {
    return this.awaits(() => this.ask('held', item), count, `item ${item}`);
  }

  /** Does what is next until a battle's result has been left, and tells what that was. */
  async playBattle(merges = true): Promise<string[]> {
    const done: string[] = [];
    for (;;) {
      const { what, from, to } = await this.ask('nextMove', merges);
      done.push(what);
      if (what === 'ContinueBtn') break;
      await this.move(from, to);
    }
    await this.tap('BattleFinishView/ContinueBtn');
    return done;
  }

  /** Taps the icon of a module, at home or in the open folder. */
  async enter(modKey: number): Promise<void> {
    await this.tap(await this.ask('iconOf', modKey));
  }

  /** As the browser's own button does; the player taps himself in again. */
  async reload(): Promise<void> {
    // The new page begins at the first one's time.
    this.server.ahead += (await this.ask('minutes')) * 60;
    await this.page.reload();
    await this.page.evaluate('started');
    await this.tap('LoginView/ButtonLogin', 'LoginView/play');
  }

  async skip(seconds: number): Promise<void> {
    this.server.ahead += seconds;
    await this.ask('askTheTime');
  }
}

let pages = 0;

/** Plays from the home screen on, or from the first battle if the player is a newcomer. `at` is the time at the start. */
export async function asPlayer(
  account: string,
  play: (hand: Hand) => Promise<void>,
  at = NOON,
  isNewcomer = false,
  agent = '',
): Promise<void> {
  const wall = new Date(at).getTime();
  // Test files run side by side.
  const name = `hand-${process.env['VITEST_POOL_ID']}-${(pages += 1)}`;
  await buildPage(name, `import { startHeld } from './test/browser/inPage'; window.started = startHeld(${wall});`);
  const server = new PageServer(wall, { tutorial: isNewcomer });
  await inBrowser(
    async ({ page, complaints }) => {
      await page.evaluate('started');
      const hand = new Hand(page, await page.context().newCDPSession(page), server);
      await hand.type('LoginView/accountInput', account);
      await hand.tap('LoginView/ButtonLogin', 'LoginView/play');
      if (!isNewcomer) await hand.ask('clearHome');
      await play(hand);
      expect(complaints).toEqual([]);
    },
    { page: `${name}.html`, width: 100, height: 200, agent, door: server.handle },
  );
}

/** As a player of many months. */
export const asVeteran = (play: (hand: Hand) => Promise<void>, at?: string, agent?: string): Promise<void> =>
  asPlayer(VETERAN, play, at, false, agent);
