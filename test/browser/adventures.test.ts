/*
 * Leads a finger through two long side modes of the game, each as a veteran on a page and server
 * of its own. A tap waits until its target stands still and nothing lies over it, so the order of
 * taps is the script, and a screen that fails to open ends the test at the next path. Waiting
 * times are jumped over by putting the server's clock forward. What counts is checked on the
 * screen's texts and the player's stock.
 */
import { afterAll, expect, test } from 'vitest';
import { ItemId } from '../../config/ids';
import { closeBrowser } from './game';
import { asVeteran, COLLECT } from './Hand';

afterAll(closeBrowser);

test('a finger climbs a storey of the temple, from its first cell to its chest', () =>
  asVeteran(async (hand) => {
    // Only taps the cell. What opens then depends on the cell, so the lines after a step must deal
    // with that window before the next one.
    const step = (line: number, block: number) =>
      hand.tap(`LoseTempleView/MapList/0/Cells/Cell${line}_${block}/BtnMapItem`);
    // `playBattle` also taps away the battle's result, so the next step finds the map again.
    const fight = async (line: number, block: number): Promise<void> => {
      await step(line, block);
      await hand.tap('LoseTempleCombatView/BtnCombat');
      await hand.playBattle();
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
    // Counted after the last fight, so that the 30 can come from the chest alone.
    const diamonds = await hand.ask('held', ItemId.Diamond);
    await step(10, 1);
    await hand.tap(COLLECT);
    expect((await hand.ask('held', ItemId.Diamond)) - diamonds).toBe(30);
    await hand.sees('LoseTempleView/TierNum', 'Floor 2 of 3');
  }));

test('a finger digs with all three tools, researches, and has a cart fetch a neighbour’s goods', () =>
  asVeteran(async (hand) => {
    const pit = (row: number, column: number): string => `MiningView/BlockContent/Content/Pit${row}_${column}`;
    await hand.tap('MainMenu/List/0', 'TerritoryView/BtnTreasure', pit(2, 2));
    await hand.sees('MiningView/GemNum', '528');
    await hand.drag('MiningView/Prop2', pit(3, 1));
    await hand.tap(COLLECT);
    await hand.drag('MiningView/Prop1', pit(1, 5));
    await hand.tap(COLLECT);
    // One digit from 1 to 9 must stand before the unit: "3 m" passes, "0 m" and "12 m" do not.
    expect(await hand.ask('textOf', 'MiningView/DepthValue')).toMatch(/^[1-9] m/);

    await hand.tap('MiningView/CloseBtn', 'TerritoryView/BtnResearch', 'InstituteView/UpLevelBtn');
    await hand.sees('InstituteView/Instituting');
    // Moves the server's clock by 297 seconds and has the page ask for the time, so nobody waits
    // for the research.
    await hand.skip(297);
    await hand.sees('InstituteFinishView/Desc', 'Fertilizer: attack +5');
    await hand.tap('InstituteFinishView/OkBtn', 'InstituteView/Board/BtnClose');

    const yard = 'TerritoryView/MainPanel';
    await hand.tap(`${yard}/BtnNeighbour`, 'TerritoryNeighbourView/ShowList/1/BtnGo');
    await hand.sees(`${yard}/BtnBack`);
    // The slot is looked up only now, in the neighbour's yard. It is the first with goods that
    // nobody is fetching, and would be -1 if there were none.
    await hand.tap(`${yard}/ItemShow${await hand.ask('idleSlot')}/BtnRes`, 'TerritoryResView/BtnGather');
    await hand.sees(`${yard}/NumShow`, '1/2');
    await hand.skip(1800);
    await hand.tap(COLLECT);
    await hand.sees(`${yard}/NumShow`, '2/2');
    await hand.tap(`${yard}/BtnRecord`);
    await hand.sees('TerritoryRecordView/ShowList/0/NameShow', 'A fine haul');
  }));
