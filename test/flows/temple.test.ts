/*
 * Climbs the temple through a test client and checks its cells, battles, shops, stamina and pass,
 * and that the server refuses what the rules forbid. The map is made of lines, each with blocks to
 * choose from, and a move leads to a block on the next line. Tests usually put the player on a
 * cell by command, make the move under test, wait for the answer, and then read `LoseTempleData`,
 * which holds the state of the run. Battles are reported by message and not fought. The last test
 * plays whole climbs by chance.
 */
import { PB_CSBattleRet, PB_CSRandActivityOperaReq } from '#proto';
import { expect, test } from 'vitest';
import { ItemId } from '../../config/ids';
import { GENES } from '../../config/item/gene';
import { item, range } from '../../config/row';
import { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { SceneType } from '../../src/core/enums/Battle';
import type { ViewName } from '../../src/core/mod/ViewName';
import { Views } from '../../src/core/mod/Views';
import { HeroData } from '../../src/core/model/HeroData';
import { Item } from '../../src/core/model/Item';
import { NetManager } from '../../src/core/net/NetManager';
import { Language } from '../../src/core/text/Language';
import { Format } from '../../src/core/text/TextHelper';
import { Random } from '../../src/engine/Random';
import { ActivityCtrl } from '../../src/features/activity/ActivityCtrl';
import { DevilWarOrderData } from '../../src/features/passes/templePass/DevilWarOrderData';
import { LoseTempleCtrl } from '../../src/features/temple/LoseTempleCtrl';
import { LoseTempleData, TempleButtonType, TempleShopKind } from '../../src/features/temple/LoseTempleData';
import { LostEventType, LostReqType } from '../../src/features/temple/templeRules';
import { LostCellType } from '../../src/features/temple/TempleRun';
import { all } from '../../tools/play/MessageClient';
import { watchRequests } from '../../tools/play/watchRequests';
import { adventuring, answered, enterTemple, hold, skip } from '../support/adventurer';
import { type Client, hours } from '../support/client';
import { command } from '../support/command';
import { playing, type PlayingOptions } from '../support/playing';
import { watchBag } from '../support/shopper';
import { overhear, shown } from '../support/tester';

const data = () => LoseTempleData.Inst();
const cell = (line: number, block: number): string => `MapList/0/Cells/Cell${line}_${block}`;
/**
 * Listed by place in the line-up, so an index in this array is also a place for
 * `SendLoseSetFight`.
 */
const stamina = (): number[] =>
  data()
    .GetInBattleHeros()
    .map((id) => data().GetHeroEnergy(id));
/**
 * The config row of the cell the player is on, whether or not its event is finished; `BlockPass`
 * tells which. It is undefined if no row fits.
 */
const openCell = () =>
  data()
    .GetTempleMapCfg()
    .find(({ line, block }) => line === data().Info?.nowLine && block === data().Info?.nowBlock);

async function inTemple(options?: PlayingOptions): Promise<Client> {
  const game = await adventuring(options);
  await enterTemple(game);
  return game;
}

async function step(game: Client, line: number, block: number, opens: ViewName): Promise<void> {
  // The map takes no taps until the flag has arrived, so tapping earlier would be lost. `line`
  // must be the one after the player's own, as a tap is a move.
  await game.until(() => game.see('MapList/0').touchable, 'the flag stands');
  await game.tap(`${cell(line, block)}/BtnMapItem`);
  await shown(game, opens);
}

async function standOn(game: Client, line: number, block: number): Promise<void> {
  // Jumps there without playing the cells below. The cell counts as passed, so the caller can move
  // on from it straight away.
  command('GMRALTSet', line, block);
  await game.wait(1.2);
}

/** Tells the server of the open cell's battle without fighting it. */
async function report(
  game: Client,
  isWon = true,
  stage = data().GetBattleCfg(openCell()?.event_id ?? 0)?.barrier_id ?? 0,
): Promise<void> {
  // The default stage is worked out at the moment of the call, so the move onto a battle cell must
  // have been answered before. Passing another stage sends a report that does not fit the open
  // cell.
  NetManager.Inst().SendProtoBuf(
    PB_CSBattleRet.create({
      battleResult: Number(isWon),
      battleMode: SceneType.ShenDian,
      battleParam: [stage],
      battleRound: 2,
    }),
  );
  await game.closeRewards();
}

test('a player to whom the temple opens in mid-week starts with the main line-up', async () => {
  const game = await playing({ language: 2 });
  command('settask');
  await game.closeRewards();
  // Before the first visit the four places are empty, shown as 0; entering fills them with heroes
  // 1 to 4.
  expect(data().GetInBattleHeros()).toEqual([0, 0, 0, 0]);
  await enterTemple(game);
  expect(data().GetInBattleHeros()).toEqual([1, 2, 3, 4]);
});

test('a battle cell stays open until it is won, and the flag then walks there once', async () => {
  const game = await inTemple();
  const gained = watchBag();
  await step(game, 2, 1, 'LoseTempleCombatView');
  await game.tap('Board/BtnClose');
  await game.wait(0.4);
  // The choice is made as soon as the cell is tapped: the other block is gone, although the flag
  // still stands on the line below.
  expect([game.see(cell(2, 2)).visible, game.see(`${cell(1, 2)}/MyParent`).visible]).toEqual([false, true]);
  await report(game, false);
  await report(game, true, 5);
  // Neither a defeat nor a victory on the wrong stage may pass the cell, cost stamina or pay
  // anything.
  expect([data().BlockPass, stamina(), gained()]).toEqual([0, [3, 3, 3, 3], []]);

  const sent = watchRequests();
  await step(game, 2, 1, 'LoseTempleCombatView');
  // Opening the battle again must not send a second move, since the first one is still in force.
  expect(sent).toEqual([]);
  game.views.CloseView('LoseTempleCombatView');
  await report(game);
  // A victory costs each of the four heroes one stamina, from 3 to 2, and sets the flag walking.
  expect([stamina(), game.see('MapList/0/RoleShow').visible]).toEqual([[2, 2, 2, 2], true]);
  expect(gained()).toEqual(expect.arrayContaining(data().GetBattleCfg(1)?.item ?? []));
  await game.wait(1.1);
  // By now the walk is over. Changing the line-up brings a new answer from the server, which must
  // not start the walk again.
  LoseTempleCtrl.Inst().SendLoseSetFight(3, 0);
  await answered(game);
  expect([game.see('MapList/0/RoleShow').visible, game.see(`${cell(2, 1)}/MyParent`).visible]).toEqual([false, true]);
});

test.each([
  [1, 1],
  [2, 2],
  [3, 3],
])('the boss of floor %i gives a gene of colour %i', async (floor, color) => {
  const game = await inTemple();
  for (let below = 1; below < floor; below++) {
    await standOn(game, 10, below === 2 ? 2 : 1);
    LoseTempleCtrl.Inst().SendLoseNextStorey();
    await answered(game);
  }
  await standOn(game, 8, 2);
  LoseTempleCtrl.Inst().SendLoseMove(2);
  await answered(game);
  // The number is kept and not the list, which may be changed in place. The check below expects
  // the new gene at its end.
  const before = HeroData.Inst().GeneList.length;
  await report(game);
  const genes = HeroData.Inst().GeneList;
  expect([data().BlockPass, genes.length - before]).toEqual([1, 1]);
  expect(GENES.find(({ id }) => id === genes.at(-1)?.geneId)?.color).toBe(color);
});

test('a hired hero takes the place that the player gives it', async () => {
  const game = await inTemple();
  await standOn(game, 2, 1);
  await step(game, 3, 2, 'LoseTempleTavernView');
  const first = game.see('list/1/Name').text;
  const offered = () => data().GEtPubList(data().pubEvent)[1]?.heroid;
  // Remembered before the refresh replaces the offer; it is used further down to ask for a hero
  // who is no longer there.
  const gone = offered();
  await game.tap('BtnRefresh');
  expect(game.see('list/1/Name').text).not.toBe(first);
  const told = overhear();
  // The second refresh comes too soon after the first, so it brings a notice about the waiting
  // time and no new offer.
  await game.tap('BtnRefresh');
  expect(told).toEqual([Language.Common.AdColdTime]);
  // Chosen when the answer to the advert had been lost.
  LoseTempleCtrl.Inst().SendLoseSelectPubHero(1, gone);
  await answered(game);
  expect(data().Info?.pubHeroList).toEqual([]);
  // Read again after the refresh, as this is the hero who is really on offer now.
  const heroId = offered();
  await game.tap('list/1');
  await game.tap('BtnSelect');
  await game.wait(0.4);
  await game.tap('BtnTeam');
  await shown(game, 'LoseTempleTeamView');
  expect(game.see('list/0/Card/Helper').visible).toBe(true);
  await game.tap('list/0/Card');
  await game.tap('list/0/Card/BtnBattle');
  // After “BtnBattle” the view waits for a place: the cancel button shows and the other cards are
  // hidden. Tapping a place puts the hired hero there and ends this state.
  expect([game.see('BattleClose').visible, game.see('list/1/Card').visible]).toEqual([true, false]);
  await game.tap('HeroItem2');
  expect(data().GetInBattleHeros()).toEqual([1, heroId, 3, 4]);
  expect([game.see('BattleClose').visible, game.see('list/1/Card').visible]).toEqual([false, true]);
});

test.each([
  ['BtnSelect1', [3, 1, 1, 1], 0],
  ['BtnSelect2', [2, 2, 2, 2], 0],
  ['BtnSelect3', [1, 1, 1, 1], 2],
])('at the bonfire, %s leaves the stamina %j and %i in store', async (choice, expected, stored) => {
  const game = await inTemple();
  // Two victories bring every hero from 3 down to 1 before the bonfire. The first choice then
  // gives one hero 2, the second gives all of them 1, and the third puts 2 in store.
  for (const line of [1, 4]) {
    await standOn(game, line, 2);
    LoseTempleCtrl.Inst().SendLoseMove(2);
    await answered(game);
    await report(game);
  }
  await standOn(game, 3, 2);
  await step(game, 4, 2, 'LoseTempleBonfireView');
  await game.tap(choice);
  expect([stamina(), data().GetEnergyNum(), data().BlockPass]).toEqual([expected, stored, 1]);
});

test('tired heroes do not fight, until an advert or the next day has rested them', async () => {
  const game = await inTemple();
  const told = overhear();
  // Stamina lasts for three victories. The fourth report comes from heroes with none left, so it
  // must not pass the cell, and `BlockPass` stays 0.
  for (const _ of range(1, 4)) {
    await standOn(game, 1, 2);
    LoseTempleCtrl.Inst().SendLoseMove(2);
    await answered(game);
    await report(game);
  }
  expect([stamina(), data().BlockPass]).toEqual([[0, 0, 0, 0], 0]);
  await step(game, 2, 2, 'LoseTempleCombatView');
  await game.tap('BtnCombat');
  await game.tap('HeroList/0/Stamina');
  await shown(game, 'LoseTempleEnergyView');
  // Nothing is in store, so this button brings only a notice; the advert after it gives the first
  // hero 1 stamina.
  await game.tap('BtnEnergy');
  await game.tap('BtnAd');
  expect([told, stamina()]).toEqual([
    [Language.LoseTemple.HeroEnergy, Language.LoseTemple.EnergyBonfire],
    [1, 0, 0, 0],
  ]);
  // Twelve hours reach into the next day here. Rest fills stamina up to 3 and does not add to it,
  // as the hero with 1 also ends at 3.
  await skip(game, hours(12));
  expect(stamina()).toEqual([3, 3, 3, 3]);
});

test('a merchant’s shop opens by itself, and is gone when it is sold out', async () => {
  const game = await inTemple();
  await hold(game, ItemId.TemplePoint, 2000);
  await standOn(game, 3, 1);
  await step(game, 4, 1, 'LoseTempleMerchantView');
  const wares = data().GetWares(TempleShopKind.Mysterious);
  // Counts only wares priced in temple points, at what is left times the price: 2 left at 100
  // would add 200. Only the first price of a ware is looked at.
  const price = wares.reduce(
    (sum, { left, price_item: [cost] }) => sum + (cost?.item_id === ItemId.TemplePoint ? left * cost.num : 0),
    0,
  );
  for (const _ of wares.flatMap(({ left }) => range(1, left))) {
    // The first row is tapped for every single purchase, so a ware that is sold out must make way
    // for the next one.
    await game.tap('list/0/BtnBuy');
    await game.closeRewards();
  }
  // The last purchase must close the window without a tap, and the points must have gone down by
  // exactly the sum above.
  expect([game.views.IsOpen('LoseTempleMerchantView'), Item.GetNum(ItemId.TemplePoint)]).toEqual([false, 2000 - price]);
  expect(
    data()
      .getActList()
      .map(({ type }) => type),
  ).not.toContain(TempleButtonType.MysteriousShop);
});

test('the chest leads to the next storey with one request, and its quest opens a box of points', async () => {
  const game = await inTemple();
  await standOn(game, 9, 2);
  const sent = watchRequests();
  await step(game, 10, 1, 'RewardGetView');
  await game.closeRewards();
  // A single tap on the chest's cell sends all three requests, in this order. The enum is read
  // backwards to show their names in a failure.
  expect(all(sent, PB_CSRandActivityOperaReq).map(({ operaType }) => LostReqType[operaType])).toEqual([
    'MOVE',
    'OPEN_END_BOX',
    'NEXT_STOREY',
  ]);
  expect([game.see('TierNum').text, game.redDot('BtnList/1')]).toEqual([
    Format(Language.LoseTemple.TierNum, 2, 3),
    true,
  ]);
  await step(game, 2, 1, 'LoseTempleRemainsBoxView');
  await game.tap('BtnConfirm');
  await game.wait(0.4);

  await game.tap('BtnList/1');
  await shown(game, 'LoseTempleAchievementView');
  const gained = watchBag();
  for (const button of ['list/0/BtnGet', 'BtnBox1', 'BtnBox1']) {
    await game.tap(button);
    await game.closeRewards();
  }
  expect(gained()).toEqual(expect.arrayContaining([item(ItemId.WeekPoint, 20), item(ItemId.Diamond, 30)]));
  expect(data().AchievementAllRed()).toBe(0);

  await skip(game, hours(7 * 24));
  // A week later the run starts afresh: back on the first storey, with no relics, no points and
  // the first box unclaimed.
  expect([data().Storey, data().GetRemainsListData(), data().GetIntegralNum(), data().IsBoxFetched(0)]).toEqual([
    1,
    [],
    0,
    false,
  ]);
});

test('the pass counts badges, marks the row reached, and hands a box over without a preview', async () => {
  const game = await inTemple();
  const pass = DevilWarOrderData.Inst();
  // Gives the levels of the marked rows and drops the rest. With 120 badges that is [100], the row
  // already reached and not the next one.
  const marked = () => pass.GetListData().flatMap(({ isShowWire, cfg }) => (isShowWire ? cfg.level : []));
  await game.open('DevilWarorderView');
  command('additem', ItemId.DevilWarOrder, 120);
  await game.until(() => pass.Progress === 120);
  await game.closeRewards();
  expect([game.see('Currency2').text, marked()]).toEqual(['120', [100]]);

  await game.tap('List/2/PrizeItem0');
  await shown(game, 'RewardGetView');
  // Only the first of the row's three prizes is handed over by the tap; the other two stay
  // unclaimed.
  expect(pass.GetListData()[2]?.isFetch).toEqual([true, false, false]);

  command('additem', ItemId.DevilWarOrder, 5000);
  await game.until(() => pass.Progress > 120);
  // Far more badges than the pass has rows leave the mark on 950 instead of losing it.
  expect([marked(), pass.GetAllRed()]).toEqual([[950], 1]);
  // Switching turns the red dot off although nothing more has been claimed.
  pass.onSwitch();
  expect(pass.GetAllRed()).toBe(0);
});

test('the server lets nobody skip a step, an event or a price', async () => {
  const game = await inTemple();
  const told = overhear();
  const ctrl = LoseTempleCtrl.Inst();
  await hold(game, ItemId.TemplePoint, 0);
  await standOn(game, 2, 1);
  // Kept as text, because the object itself may be changed in place and would then equal itself in
  // the last check.
  const before = JSON.stringify(data().ResultData);
  const gained = watchBag();
  // These are functions so that a request goes out only when its turn comes, after the one before
  // has been answered. With no points in the bag, the purchases cannot be paid for.
  const tricks = [
    () => ctrl.SendLoseMove(3),
    () => ctrl.SendLoseOpenEndBox(),
    () => ctrl.SendLoseSelectRemains(0),
    () => ctrl.SendLoseSelectBonfire(2),
    () => ctrl.SendLoseSelectPubHero(0),
    () => ctrl.SendLoseSetFight(4, 1),
    () => ctrl.SendLoseSetFight(0, 999),
    () => ctrl.SendLoseEnergyConsume(1),
    () => ctrl.SendLoseMysteriousShop(0, 0),
    () => ctrl.SendLoseTempleShopBuy(0),
    () => ctrl.SendLoseMission(0),
    () => ctrl.SendLoseMissionReward(0),
  ];
  for (const trick of tricks) {
    trick();
    await answered(game);
  }
  // Sent past the temple's own controller. It must change nothing but brings no notice, which is
  // why as many notices are expected as there are tricks, and not one more.
  ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.LoseTemple, LostReqType.NEXT_STOREY);
  await answered(game);
  expect([told.length, gained(), JSON.stringify(data().ResultData)]).toEqual([tricks.length, [], before]);
});

/** Does one of the things that the rules allow now. */
async function playOn(game: Client, random: Random): Promise<void> {
  const ctrl = LoseTempleCtrl.Inst();
  const run = data();
  // An empty list gives undefined, which the callers must handle.
  const pick = <T>(list: readonly T[]): T | undefined => list[random.whole(0, list.length - 1)];
  const type = openCell()?.event_type;
  // The first place whose hero has no stamina left, or -1 when all four can fight.
  const tired = stamina().indexOf(0);
  // The order of the branches matters. A finished storey and a passed cell come first, because the
  // cell's event type can still be read after it is done, and answering it again would be refused.
  // What is left after the named events is a battle: it is won if nobody is tired, otherwise
  // stored energy is used first, and failing that the tired hero is replaced.
  if (run.isStoreyDone) ctrl.CheckNextStorey();
  else if (run.BlockPass === 1) {
    const next = pick(
      run.GetTempleMapCfg().filter(({ line, block }) => run.GetMapCellState(line, block) === LostCellType.Choosable),
    );
    // Stops with the exact place in the message, as a climb without a way on would otherwise just
    // use up its turns.
    if (!next) throw new Error(`No way on from ${run.MoveBlock.join()} on storey ${run.Storey}`);
    ctrl.SendLoseMove(next.block);
  } else if (type === LostEventType.Relics) ctrl.SendLoseSelectRemains(random.whole(0, 2));
  else if (type === LostEventType.Bonfire) ctrl.SendLoseSelectBonfire(random.whole(0, 2));
  else if (type === LostEventType.Tavern) ctrl.SendLoseSelectPubHero(random.whole(0, 2));
  else if (type === LostEventType.EndBox) ctrl.SendLoseOpenEndBox();
  else if (tired < 0) await report(game);
  else if (run.GetEnergyNum() > 0) ctrl.SendLoseEnergyConsume(run.GetInBattleHeros()[tired] ?? 0);
  else
    ctrl.SendLoseSetFight(
      tired,
      pick(run.GetHeroListData().filter(({ heroId }) => run.GetHeroEnergy(heroId) > 0))?.heroId ?? 0,
    );
  await answered(game);
}

test('fifty climbs by random legal choices all reach the top', async () => {
  const game = await adventuring();
  const told = overhear();
  // The fixed seed makes the same choices on every run, so a climb that fails can be repeated.
  const random = new Random(3);
  // Windows are of no use here and would pile up over fifty climbs. This is done after the client
  // has started, which may need them.
  Views.Inst().OpenView = () => {};
  for (const climb of range(1, 50)) {
    expect(data().Info?.nowLine).toBe(1);
    LoseTempleCtrl.Inst().Enter();
    await answered(game);
    // The limit of 200 acts keeps a climb that gets stuck from running for ever; the check below
    // then names it.
    for (let acts = 0; acts < 200 && !data().IsMaxStorey(); acts++) await playOn(game, random);
    expect(data().IsMaxStorey(), `climb ${climb}`).toBe(true);
    await skip(game, hours(7 * 24));
  }
  // All choices were legal ones, so not a single refusal may have been heard in all fifty climbs.
  expect(told).toEqual([]);
});
