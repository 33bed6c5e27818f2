import type { CDPSession, Page } from 'playwright-core';
import { afterAll, expect, test } from 'vitest';
import { ItemId } from '../../config/ids';
import { Random } from '../../src/engine/Random';
import { buildPage } from '../../tools/page';
import type { inPage } from '../support/adventurerInPage';
import { closeBrowser, inBrowser, touch } from './game';

afterAll(closeBrowser);

type InPage = typeof inPage;

/** A veteran at the home screen, and a finger. */
class Hand {
  constructor(
    private readonly page: Page,
    private readonly session: CDPSession,
    /** Puts the server's clock forward. */
    private readonly forward: (seconds: number) => void,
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

  async sees(path: string, text?: string): Promise<void> {
    await expect.poll(() => this.ask('isShown', path), { timeout: 30_000, message: path }).toBe(true);
    if (text !== undefined) await expect.poll(() => this.ask('textOf', path), { timeout: 30_000 }).toBe(text);
  }

  /** Does what is next in a login or a battle, up to and with a tap on this button. */
  async playUpTo(button: string): Promise<void> {
    for (let move; move?.what !== button;) {
      move = await this.ask('nextMove', true);
      await touch(this.session, move);
    }
  }

  async skip(seconds: number): Promise<void> {
    this.forward(seconds);
    await this.ask('askTheTime');
  }
}

async function asVeteran(play: (hand: Hand) => Promise<void>): Promise<void> {
  await buildPage(
    'adventures',
    `import { start } from './src/main';
     import { inPage } from './test/support/adventurerInPage';
     import { fixChance } from './test/support/playerAtHome';
     start().then(() => {
       fixChance(13);
       Object.assign(window, { inPage });
     });`,
  );
  let ahead = 0;
  const chance = new Random(1);
  const server = { gm: true, clock: () => Date.now() + ahead, chance: () => chance.next() };
  await inBrowser(
    async ({ page, complaints }) => {
      await page.waitForFunction(() => 'inPage' in window);
      const hand = new Hand(page, await page.context().newCDPSession(page), (seconds) => (ahead += seconds * 1000));
      await hand.ask('logIn');
      await play(hand);
      expect(complaints).toEqual([]);
    },
    { page: 'adventures.html', width: 100, height: 200, server },
  );
}

const COLLECT = 'RewardGetView/BtnContinue';

test(
  'a finger climbs a storey of the temple, from its first cell to its chest',
  () =>
    asVeteran(async (hand) => {
      const step = (line: number, block: number) =>
        hand.tap(`LoseTempleView/MapList/0/Cells/Cell${line}_${block}/BtnMapItem`);
      const fight = async (line: number, block: number): Promise<void> => {
        await step(line, block);
        await hand.tap('LoseTempleCombatView/BtnCombat');
        await hand.playUpTo('ContinueBtn');
      };
      await hand.tap('MainMenu/List/4', 'ActivityCombatView/List/3');
      await fight(2, 1);
      await step(3, 2);
      await hand.tap('LoseTempleTavernView/list/2', 'LoseTempleTavernView/BtnSelect');
      await step(4, 1);
      await hand.tap('LoseTempleMerchantView/list/2/BtnBuy', COLLECT, 'LoseTempleMerchantView/BtnClose');
      await fight(5, 1);
      await step(6, 1);
      await hand.tap('LoseTempleRemainsBoxView/list/1', 'LoseTempleRemainsBoxView/BtnConfirm');
      await step(7, 2);
      await hand.tap('LoseTempleMerchantView/BtnClose');
      await step(8, 1);
      await hand.tap('LoseTempleBonfireView/BtnSelect2');
      await fight(9, 2);
      const diamonds = await hand.ask('held', ItemId.Diamond);
      await step(10, 1);
      await hand.tap(COLLECT);
      expect((await hand.ask('held', ItemId.Diamond)) - diamonds).toBe(30);
      await hand.sees('LoseTempleView/TierNum', 'Floor 2 (Total: 3 floor(s))');
    }),
  600_000,
);

test(
  'a finger digs with all three tools, researches, and has a cart fetch a neighbour’s goods',
  () =>
    asVeteran(async (hand) => {
      const pit = (row: number, column: number): string => `MiningView/BlockContent/Content/Pit${row}_${column}`;
      await hand.tap('MainMenu/List/0', 'TerritoryView/BtnTreasure', pit(2, 2));
      await hand.sees('MiningView/GemNum', '528');
      await hand.drag('MiningView/Prop2', pit(3, 1));
      await hand.tap(COLLECT);
      await hand.drag('MiningView/Prop1', pit(1, 5));
      await hand.tap(COLLECT);
      expect(await hand.ask('textOf', 'MiningView/DepthValue')).toMatch(/^[1-9]m/);

      await hand.tap('MiningView/CloseBtn', 'TerritoryView/BtnResearch', 'InstituteView/UpLevelBtn');
      await hand.sees('InstituteView/Instituting');
      await hand.skip(297);
      await hand.sees('InstituteFinishView/Desc', 'Fertilizer: attack +5');
      await hand.tap('InstituteFinishView/OkBtn', 'InstituteView/Board/BtnClose');

      const yard = 'TerritoryView/MainPanel';
      await hand.tap(`${yard}/BtnNeighbour`, 'TerritoryNeighbourView/ShowList/1/BtnGo');
      await hand.sees(`${yard}/BtnBack`);
      await hand.tap(`${yard}/ItemShow${await hand.ask('idleSlot')}/BtnRes`, 'TerritoryResView/BtnGather');
      await hand.sees(`${yard}/NumShow`, '1/2');
      await hand.skip(1800);
      await hand.tap(COLLECT);
      await hand.sees(`${yard}/NumShow`, '2/2');
      await hand.tap(`${yard}/BtnRecord`);
      await hand.sees('TerritoryRecordView/ShowList/0/NameShow', 'A fine haul');
    }),
  300_000,
);
