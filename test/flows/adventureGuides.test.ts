/*
 * Follows the guides of the territory, the cave and the institute by tapping where they point, and
 * checks what the player has afterwards. A guide counts as not yet had when its role setting is 0,
 * so newTo clears those settings before it opens the territory. Then follow taps through one
 * running guide and returns the names that it was led to. Results are read straight from the
 * client's data singletons.
 */
import { expect, test } from 'vitest';
import { ItemId } from '../../config/ids';
import { ROLE_SETTING_TYPE } from '../../src/core/enums/Role';
import { RoleData } from '../../src/core/model/RoleData';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { InstituteData } from '../../src/features/cave/institute/InstituteData';
import { indexOf, MiningBlockType } from '../../src/features/cave/mining/caveRules';
import { MiningData } from '../../src/features/cave/mining/MiningData';
import { TerritoryCtrl } from '../../src/features/territory/TerritoryCtrl';
import { TerritoryData } from '../../src/features/territory/TerritoryData';
import { GuideCtrl } from '../../src/ui/guide/GuideCtrl';
import { adventuring, answered, hold, skip } from '../support/adventurer';
import { Client, minutes } from '../support/client';

/** A player in the territory who has not had these guides yet. */
async function newTo(...guides: number[]): Promise<Client> {
  const game = await adventuring();
  await game.open('GuideView');
  for (const guide of guides) RoleData.Inst().ChangeRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingGuideStart + guide, 0);
  await game.open('TerritoryView');
  await game.wait(1);
  return game;
}

/** Taps where the running guide points, until it is over; answers the targets. */
async function follow(game: Client): Promise<string[]> {
  const guide = GuideCtrl.Inst();
  const tapped: string[] = [];
  await game.until(() => guide.IsGuiding(), 'a guide begins');
  // Five taps are the limit, so a guide that does not end gives a list too long for the checks on
  // it, instead of hanging the test.
  while (guide.IsGuiding() && tapped.length < 5) {
    await game.wait(1);
    const key = guide.CurStepCfg()?.step_param_1 ?? '';
    const target = guide.GetGuideUi(key);
    if (!target) throw new Error(`Nothing is named ${key}`);
    const { x, y } = target.toRoot(target.width / 2, target.height / 2);
    tapped.push(key);
    await game.tapAt(x, y);
  }
  await game.wait(0.2);
  return tapped;
}

test('the guides of the territory send a cart, buy one, and end at a neighbour’s', async () => {
  const game = await newTo(7, 8, 9);
  const data = TerritoryData.Inst();
  expect(await follow(game)).toHaveLength(4);
  // Three carts in all and two of them free: one is on its way.
  expect([data.FreeBotNum, data.InfoBotNum]).toEqual([2, 3]);
  for (const button of ['BtnContinue', 'Board/BtnClose']) {
    await game.wait(0.5);
    await game.tap(button);
  }
  await follow(game);
  expect(data.IsMyTerritory).toBe(false);
});

test('the guide to the first resource waits until one lies there', async () => {
  const game = await newTo();
  const data = TerritoryData.Inst();
  TerritoryCtrl.Inst().SendTerritoryReqFetchItem(RoleData.Inst().InfoRoleId, 2, 1);
  await answered(game);
  // Passes the seconds that are left until the fetch ends, counted by the server's clock.
  await skip(game, (data.InfoItemList[2]?.endTime ?? 0) - TimeCtrl.Inst().ServerTime);
  await game.closeRewards();
  // Cleared only now, since newTo was given no guide: the fetch above has to run without one.
  RoleData.Inst().ChangeRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingGuideStart + 7, 0);
  // The first round finds the place empty and no guide. The minutes skipped at its end let a
  // resource appear, and the second round finds both. The view is opened afresh in each, after the
  // guide's setting has been cleared.
  for (const isThere of [false, true]) {
    game.views.CloseView('TerritoryView');
    await game.open('TerritoryView');
    await game.wait(1);
    expect([(data.InfoItemList[2]?.seq ?? 0) > 0, GuideCtrl.Inst().IsGuiding()]).toEqual([isThere, isThere]);
    await skip(game, minutes(21));
  }
});

test('the institute’s guide waits until there are gems for a research', async () => {
  const game = await newTo(6);
  await hold(game, ItemId.RedGem, 0);
  await game.tap('BtnResearch');
  await game.wait(1);
  expect(GuideCtrl.Inst().IsGuiding()).toBe(false);
  // The window stays open: the guide has to start from the new gems alone.
  await hold(game, ItemId.RedGem, 1000);
  expect(await follow(game)).toEqual(['InstituteUpBtn']);
});

test('the cave’s guide digs the gems that the institute’s guide then spends', async () => {
  const game = await newTo(4, 6);
  await game.tap('BtnTreasure');
  expect(await follow(game)).toEqual(['MiningPitItem3_3']);
  await game.wait(1);
  // The guide's name counts from one and indexOf from zero, so 3_3 is the block at 2, 2.
  expect(MiningData.Inst().GetBlockList()[indexOf(2, 2)]?.coldType).toBe(MiningBlockType.None);
  // The player goes on digging for as long as there are pickaxes.
  expect(game.views.IsTopView('MiningView')).toBe(true);
  await game.tap('CloseBtn');
  await game.tap('BtnResearch');
  await follow(game);
  expect(InstituteData.Inst().GetTimestamp()).toBeGreaterThan(0);
});

test('who strikes the first gem at once is not sent there again', async () => {
  const game = await newTo(4);
  await game.tap('BtnTreasure');
  await game.until(() => game.views.IsOpened('MiningView'));
  // Tapped as soon as the view is open, without the usual second's wait, to be ahead of the guide.
  await game.tap('BlockContent/Content/Pit2_2');
  // Long enough for the guide to begin, if it still would.
  await game.wait(2);
  expect([GuideCtrl.Inst().IsGuiding(), RoleData.Inst().IsGuideNum(4, false)]).toEqual([false, false]);
});
