/*
 * Plays the timed events against a server: quests are done, rewards claimed and runs renewed. A
 * test starts a client at a chosen moment, reports deeds with does, claims through the windows,
 * and compares the bag with what was promised. Requests sent past the windows show what is refused
 * even when no button offers it. Where an event has to pass midnight, eveOf brings the player back
 * fifteen seconds before it, and a wait of twenty seconds crosses it with the window open.
 */
import { PB_CSBattleRet } from '#proto';
import { describe, expect, test } from 'vitest';
import { cultivate } from '../../config/cultivate';
import { Deed } from '../../config/deeds';
import { dna_sys } from '../../config/dna_sys';
import { ItemId } from '../../config/ids';
import { item, type ItemNum } from '../../config/row';
import { MemoryStore } from '../../server/host/Store';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { Cfg } from '../../src/core/config/Cfg';
import { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { SceneType } from '../../src/core/enums/Battle';
import { PlantingOp } from '../../src/core/enums/EventOps';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { Notice } from '../../src/core/enums/Notice';
import { Mod } from '../../src/core/mod/Mod';
import { HeroCtrl } from '../../src/core/model/HeroCtrl';
import { HeroData } from '../../src/core/model/HeroData';
import { Item } from '../../src/core/model/Item';
import { NetManager } from '../../src/core/net/NetManager';
import { RemindCtrl } from '../../src/core/remind/RemindCtrl';
import { Language } from '../../src/core/text/Language';
import { ActivityCtrl } from '../../src/features/activity/ActivityCtrl';
import { ActivityData } from '../../src/features/activity/ActivityData';
import { DeepCeleCtrl } from '../../src/features/events/festival/DeepCeleCtrl';
import { GeneTaskData } from '../../src/features/events/geneTasks/GeneTaskData';
import { CultivateCtrl } from '../../src/features/events/planting/CultivateCtrl';
import { CultivateData } from '../../src/features/events/planting/CultivateData';
import { OpenServiceSevenDayCtrl } from '../../src/features/events/sevenDays/OpenServiceSevenDayCtrl';
import { OpenServiceSevenDayData } from '../../src/features/events/sevenDays/OpenServiceSevenDayData';
import { HouZaiTanXianCtrl } from '../../src/features/events/trail/HouZaiTanXianCtrl';
import { HouZaiTanXianData } from '../../src/features/events/trail/HouZaiTanXianData';
import { HeroTrialData } from '../../src/features/events/trials/HeroTrialData';
import { MainViewActItem } from '../../src/features/home/MainViewActItem';
import { UiComponent } from '../../src/uikit/UiComponent';
import { UiList } from '../../src/uikit/UiList';
import type { UiObject } from '../../src/uikit/UiObject';
import { BattleRun, playOut } from '../../tools/play/BattleRun';
import { goodPick } from '../../tools/play/picks';
import { type Client, hours } from '../support/client';
import { command } from '../support/command';
import { doer } from '../support/doer';
import { playingLate, type PlayingOptions } from '../support/playing';
import { serverFor } from '../support/serverFor';
import { goodsIn, tally, watchBag } from '../support/shopper';
import { atHome, overhear, refusals } from '../support/tester';

const DAY = hours(24);

/**
 * The values of more come last and win over the defaults. A store in more.data goes to the server
 * as well, so a later start with the same store finds the same player.
 */
function start(at = '2027-03-17 12:00', more: PlayingOptions = {}): Promise<Client> {
  const server = serverFor(at, more.data, true, false, [doer]).handle;
  return playingLate({ at, language: 2, server, ...more });
}

/**
 * The deed is reported by command instead of being played, and the short wait leaves time for the
 * answer.
 */
async function does(game: Client, deed: Deed, count: number): Promise<void> {
  command('did', deed, count);
  await game.wait(0.1);
}

/**
 * The wait comes first because the list may still be changing after the last claim; closing the
 * rewards keeps them from covering the next button.
 */
async function claim(game: Client, button: string): Promise<void> {
  await game.wait(0.5);
  await game.tap(button);
  await game.closeRewards();
}

/** The player comes back some days later, just before midnight. */
async function eveOf(days: number, data: MemoryStore): Promise<Client> {
  await start('2027-03-17 12:00', { data });
  // The first start, on the 17th, makes the player and counts as day 1. So 7 days come to the 23rd
  // and 14 to the 30th, each at 23:59:45.
  return start(`2027-03-${16 + days} 23:59:45`, { data });
}

const offered = (modKey: number): boolean => {
  const row = Cfg.CfgActivityMain?.main_activity.find(({ mod_key }) => mod_key === modKey);
  return ActivityData.Inst().ActfunOpen(modKey, row?.act_id);
};

/**
 * Walks down the tree in order. The search ends at an icon, and a hidden one counts as absent; an
 * object that is no component has nothing to search.
 */
function iconsIn(object: UiObject | undefined): number[] {
  if (object instanceof MainViewActItem) return object.visible ? [object.ModKey()] : [];
  return object instanceof UiComponent ? object.children.flatMap(iconsIn) : [];
}

test.each([
  [ACTIVITY_TYPE.DeepCele, 7],
  [ACTIVITY_TYPE.DeepCeleGift, 7],
  [ACTIVITY_TYPE.HouZai, 7],
  [ACTIVITY_TYPE.Cultivate, 14],
  [ACTIVITY_TYPE.FishPass, 30],
])('activity %d is met whole, %d days, however long the player took to get to it', async (type, days) => {
  const data = new MemoryStore();
  await start('2027-01-20 12:00', { data, account: 'anna' });
  const game = await start('2027-01-30 12:00', { data, account: 'anna' });
  // The activities begin on the day of this command, 30 January, and not at the first visit ten
  // days before. The start two days later must not move them.
  command('settask');
  await game.wait(0.1);
  await start('2027-02-01 12:00', { data, account: 'anna' });
  // Stamps are in seconds and count from midnight, so an event of 7 days ends at the start of 6
  // February.
  const begins = new Date('2027-01-30 00:00').getTime() / 1000;
  const activities = ActivityData.Inst();
  expect([activities.GetStartStampTime(type), activities.GetEndStampTime(type)]).toEqual([begins, begins + days * DAY]);
});

describe('the festival', () => {
  test('a quest is claimed once, and its points buy goods until these are gone', async () => {
    const game = await start();
    const told = overhear();
    await game.open('DeepCeleView');
    await does(game, Deed.Kill, 5000);
    const gained = watchBag();
    await claim(game, 'TaskList/0/BtnGet');
    await claim(game, 'TaskList/0/BtnGet');
    expect(gained()).toEqual([item(ItemId.CelePoint, 50)]);
    expect(game.redDot('DayList/0')).toBe(false);
    // The two claims gave 50 points together. The row that is first now has nothing to claim, so
    // this tap brings a tip and no points.
    await claim(game, 'TaskList/0/BtnGet');

    // One that is claimed, and tomorrow's, which is done already.
    for (const seq of [1, 5]) DeepCeleCtrl.Inst().SendFetch(seq);
    for (let i = 0; i < 3; i++) await claim(game, 'ExchangeList/1/BtnBuy');
    // Three are all that can be bought, so this fourth request goes past the window and is
    // refused.
    DeepCeleCtrl.Inst().SendBuy(1);
    await game.wait(0.1);
    // Three purchases at 80 each take 240 points, against the 50 gained above.
    expect(gained()).toEqual(expect.arrayContaining([item(ItemId.CelePoint, 50 - 240), item(ItemId.PurpleKey, 3)]));
    expect(game.see('ExchangeList/1/Geted').visible).toBe(true);
    // The order follows the steps: the tip for the third claim, then the refusals for quest 1, for
    // quest 5 and for the fourth purchase.
    expect(told).toEqual([
      Language.ServiceSevenDay.TaskTip,
      ...refusals(Notice.Claimed, Notice.NotOpen, Notice.SoldOut),
    ]);
  });

  test('the gift for an advert is there once', async () => {
    const game = await start();
    await game.open('DeepCeleGiftView');
    const gained = watchBag();
    await claim(game, 'ShowList/0/BtnAd');
    expect(gained()).toEqual([item(ItemId.CelePoint, 20)]);
    // The gift leaves the list once it is taken, which makes three of four.
    expect(game.see('ShowList', UiList).numItems).toBe(3);
  });

  test('it begins anew under the open window, with its first day', async () => {
    const game = await eveOf(7, new MemoryStore());
    await game.open('DeepCeleView');
    await does(game, Deed.Kill, 5000);
    expect(game.see('DayList/4/Chosen').visible).toBe(true);
    await game.wait(20);
    expect([game.see('DayList/0/Chosen').visible, game.see('DayList/1/Lock').visible]).toEqual([true, true]);
    // The 5000 kills belong to the run that has ended, so the count starts from nothing.
    expect(game.see('TaskList/1/ProgressShow').text).toBe('0/400');
    // The new run is a few seconds old, so a little less than seven days remain.
    expect(game.see('timer').text).toMatch(/6d 23h/);
    expect(offered(Mod.DeepCele.View)).toBe(true);
  });

  test('its quests are there when it begins at midnight over the home screen', async () => {
    const game = await eveOf(7, new MemoryStore());
    await atHome(game);
    await game.open('DeepCeleView');
    // The window is already open when the event begins, so it has to fill its quest list by
    // itself.
    await game.wait(20);
    expect([game.see('DayList/0/Lock').visible, game.see('TaskList', UiList).numItems]).toEqual([false, 4]);
  });

  test('its gift shop begins anew under the open window, with all its gifts', async () => {
    const game = await eveOf(7, new MemoryStore());
    await game.open('DeepCeleGiftView');
    // The same list object is kept across midnight, so its count shows whether the open window is
    // filled again: three gifts after the claim, four in the new run.
    const gifts = game.see('ShowList', UiList);
    await claim(game, 'ShowList/0/BtnAd');
    expect(gifts.numItems).toBe(3);
    await game.wait(20);
    expect(gifts.numItems).toBe(4);
    expect(game.see('timer').text).toMatch(/6d 23h/);
    expect(offered(Mod.DeepCeleGift.View)).toBe(true);

    const gained = watchBag();
    // The advert can be used again, because its gift is given once in a run and not once for a
    // player.
    await claim(game, 'ShowList/0/BtnAd');
    expect(gained()).toEqual([item(ItemId.CelePoint, 20)]);
  });
});

describe('the first seven days', () => {
  test('quests give points, and points open boxes without being spent', async () => {
    const game = await start('2027-03-17 12:00', { account: 'anna' });
    const told = overhear();
    await does(game, Deed.Kill, 200);
    await does(game, Deed.HeroUp, 2);
    await game.open('OpenServiceSevenDayView');
    // Before the quests are claimed the box cannot be opened, and a tap shows what is in it.
    await game.tap('Schedule/BtnBox0');
    await game.until(() => game.views.IsOpened('BoxPreviewView'), 'the box is shown');
    game.views.CloseView('BoxPreviewView');
    for (let i = 0; i < 3; i++) await claim(game, 'TaskList/0/BtnGet');
    expect(RemindCtrl.Inst().GetGroupNum(Mod.OpenServiceSevenDay)).toBe(1);

    // Watching starts after the quests are claimed, so the 30 diamonds of the box stand alone.
    const gained = watchBag();
    await claim(game, 'Schedule/BtnBox0');
    await claim(game, 'Schedule/BtnBox0');
    // The next box is not reached, and the quest asked for after it is not open. Both requests go
    // past the window, and neither may add to the bag.
    OpenServiceSevenDayCtrl.Inst().SendSevenDayStageReq(1);
    OpenServiceSevenDayCtrl.Inst().SendSevenDayTaskReq(2, 0);
    await game.wait(0.1);
    expect(gained()).toEqual([item(ItemId.Diamond, 30)]);
    expect(told).toEqual([Language.ActCommon.JiangLiYiLingQu, ...refusals(Notice.NotReached, Notice.NotOpen)]);
  });

  test.each([
    [6, true],
    [7, false],
  ])('at the midnight after day %d the window and the icon are still there: %s', async (day, goesOn) => {
    // Day 6 turns into day 7, the last, and everything stays. Day 7 turns into an eighth, on which
    // window and icon go while the day number stays at 7.
    const game = await eveOf(day, new MemoryStore());
    await atHome(game);
    await game.open('OpenServiceSevenDayView');
    await game.wait(20);
    expect(game.views.IsOpen('OpenServiceSevenDayView')).toBe(goesOn);
    expect(OpenServiceSevenDayData.Inst().GetActivityDay()).toBe(7);
    expect(iconsIn(game.views.getView('MainView')?.view).includes(Mod.OpenServiceSevenDay.View)).toBe(goesOn);
  });
});

describe('the backyard trail', () => {
  test.each([
    ['BtnGet', 0],
    ['BBtn', 1],
    ['YBtn', 2],
  ])('a block waits for its rounds, and one cell (%s) passes it', async (button, cell) => {
    const game = await start();
    const told = overhear();
    const path = `List/1/Card/List/${cell}/${button}`;
    await game.open('HouZaiTanXianView');
    await claim(game, 'List/0/Card/List/0/BtnGet');
    // The first block is passed at once, but the second needs ten rounds, so this early tap brings
    // a tip.
    await claim(game, path);
    expect(told).toEqual([Language.ActHouZai.Tip1]);

    await does(game, Deed.Round, 10);
    // The promise is read off the cell before the tap, and the bag is watched from after the first
    // block, so the change belongs to this cell.
    const promised = goodsIn(game.see(`List/1/Card/List/${cell}`));
    const gained = watchBag();
    await game.tap(path);
    await game.until(() => HouZaiTanXianData.Inst().Info?.passBlock === 2, 'the block is passed');
    // Asks again for the block that has just been passed; its goods must not come twice.
    HouZaiTanXianCtrl.Inst().SendTake(1);
    await game.wait(0.1);
    expect(tally(gained(), promised)).toEqual(tally(promised));
  });

  test('a cell that costs something is not given for nothing', async () => {
    const game = await start();
    await does(game, Deed.Round, 10);
    // 0 passes the first block. 2 and 3 ask for cells of the second that have a price, and are
    // refused although the ten rounds are done, so passBlock stays at 1.
    for (const seq of [0, 2, 3]) {
      HouZaiTanXianCtrl.Inst().SendTake(seq);
      await game.wait(0.1);
    }
    expect(HouZaiTanXianData.Inst().Info?.passBlock).toBe(1);
  });

  test('it begins anew under the open window, at its first block', async () => {
    const game = await eveOf(7, new MemoryStore());
    const shown = (): unknown[] => [
      game.see('List/0').grayed,
      game.see('List/0/Card/Geted').visible,
      game.see('List/1/Card/Count').text,
    ];
    await game.open('HouZaiTanXianView');
    await claim(game, 'List/0/Card/List/0/BtnGet');
    await does(game, Deed.Round, 4);
    // Scrolls back to the start, so that the first two blocks are the ones in view when they are
    // read.
    game.see('List', UiList).scrollToView(0);
    expect(shown()).toEqual([true, true, '4/10']);
    await game.wait(20);
    // In the new run the first block can be taken again, and the four rounds of the old one no
    // longer count.
    expect(shown()).toEqual([false, false, '0/10']);
    expect(game.see('timer').text).toMatch(/6d 23h/);
    expect(offered(Mod.HouZai.View)).toBe(true);

    await claim(game, 'List/0/Card/List/0/BtnGet');
    expect(HouZaiTanXianData.Inst().Info?.passBlock).toBe(1);
  });
});

test('gene quests follow what the heroes wear, and leave the home screen with the last claim', async () => {
  const game = await start();
  const data = GeneTaskData.Inst();
  await game.open('GeneTaskView');
  await does(game, Deed.GeneUp, 10);
  const wearing = (): number | undefined => data.GetTask().find(({ seq }) => seq === 7)?.value;
  // Wearing is counted by what is worn, not by how often something was put on.
  await does(game, Deed.WearGene, 20);
  // Twenty reports of wearing leave the value at 0, as no gene is worn yet.
  expect(wearing()).toBe(0);
  // A gene with hero_id 0 is not bound to one hero, so copies of one kind can go to all of them.
  const common = dna_sys.dna_all.find(({ hero_id, dna_type }) => hero_id === 0 && dna_type === 1)?.id ?? 0;
  command('additem', common, 15);
  await game.wait(0.1);
  const { GeneList, HeroList } = HeroData.Inst();
  // The first copy goes to the first hero, the second to the second and so on, so that the copies
  // are worn at the same time.
  for (const [i, { geneIndex }] of GeneList.filter(({ geneId }) => geneId === common).entries())
    HeroCtrl.Inst().SendHeroReq(HeroReqType.HERO_GENE_WEAR, [HeroList[i]?.heroId ?? 0, 0, geneIndex]);
  for (const _ of data.GetTask()) {
    // Checked before each claim: the event has to stay on offer until the last quest is claimed,
    // and go right after it.
    expect(offered(Mod.GeneTask.View)).toBe(true);
    await claim(game, 'TaskList/0/BtnGet');
  }
  expect(offered(Mod.GeneTask.View)).toBe(false);
});

test('a hero trial is won with its own line-up, pays once, and is back the next month', async () => {
  const data = new MemoryStore();
  const game = await start('2027-03-17 12:00', { data });
  await game.open('HeroTrialView');
  const promised = goodsIn(game.see('TrialList/0/List'));
  const gained = watchBag();
  const run = new BattleRun({ begin: () => game.see('TrialList/0/BtnGo').click(), pick: goodPick });
  await playOut(run);
  // finishInfo is filled when the report arrives, so the battle is not left before that.
  await game.until(() => BattleData.Inst().finishInfo !== undefined, 'the report arrives');
  expect(run.won).toBe(true);
  BattleCtrl.Inst().ExitBattle();
  // A second report of the same win, sent by hand, must not pay again.
  NetManager.Inst().SendProtoBuf(
    PB_CSBattleRet.create({ battleMode: SceneType.Virtual, battleResult: 1, battleParam: [1] }),
  );
  await game.wait(1);
  expect(tally(gained(), promised)).toEqual(tally(promised));
  expect(game.see('TrialList/0/Geted').visible).toBe(true);

  // The same player in the next month: the claim made in March no longer counts.
  await start('2027-04-02 12:00', { data });
  expect(HeroTrialData.Inst().IsFetch(0)).toBe(false);
});

describe('planting day', () => {
  // The board lies behind the second tab, so the tests that plant by button come through here
  // first.
  async function atTheBoard(game: Client): Promise<CultivateData> {
    await game.open('CultivateView');
    await game.wait(0.5);
    await game.tap('Board/TabList/1');
    return CultivateData.Inst();
  }

  test('a cell opens first and shows its reward then; taps meanwhile plant nothing', async () => {
    const game = await start();
    const data = await atTheBoard(game);
    const saplings = Item.GetNum(ItemId.Seedling);
    await game.tap('ButtonCultivate');
    // CellIndexAni names the cell that is opening. It is read right after the tap, as the next
    // planting will change it.
    const cell = `CultivateList/${data.CellIndexAni}`;
    // This tap falls while the cell is opening and is ignored: after two taps one cell is open and
    // one sapling is spent.
    await game.tap('ButtonCultivate');
    expect([game.views.IsOpen('RewardGetView'), game.see(`${cell}/Mask`).visible]).toEqual([false, true]);
    await game.wait(1);
    expect([game.views.IsOpen('RewardGetView'), game.see(`${cell}/Mask`).visible]).toEqual([true, false]);
    expect([data.Info.cellCount, Item.GetNum(ItemId.Seedling)]).toEqual([1, saplings - 1]);

    // It stays open while the next one opens.
    await game.closeRewards();
    await game.tap('ButtonCultivate');
    expect([data.Info.cellCount, game.see(`${cell}/Mask`).visible]).toEqual([2, false]);
  });

  test('a refused planting blocks nothing, and closing the window loses no reward', async () => {
    const game = await start();
    // Without a sapling the first tap is refused. The button must not stay blocked by that, so the
    // next tap has to plant the one sapling given afterwards.
    command('lose', ItemId.Seedling);
    const data = await atTheBoard(game);
    await game.tap('ButtonCultivate');
    expect(data.Info.cellCount).toBe(0);
    command('additem', ItemId.Seedling, 1);
    await game.tap('ButtonCultivate');
    // The window closes before the cell has finished opening, so the reward has to come without
    // it.
    game.views.CloseView('CultivateView');
    await game.until(() => game.views.IsOpen('RewardGetView'), 'the reward is shown');
  });

  test('a board pays every cell and line once; the box needs two boards, and there are four', async () => {
    const game = await start();
    // Taken before anything is planted; further down it tells how many lines a board has.
    const { Info } = CultivateData.Inst();
    const plant = async (times: number): Promise<void> => {
      for (let i = 0; i < times; i++) {
        // Sends the request itself, so that no planting has to wait for a cell to open on the
        // screen.
        ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.Cultivate, PlantingOp.OpenCell);
        await game.wait(0.02);
      }
    };
    const box = async (): Promise<boolean> => {
      CultivateCtrl.Inst().SendFetchBox();
      await game.wait(0.1);
      return CultivateData.Inst().Info.cellCountIsFetch;
    };
    const gained = watchBag();
    await plant(25);
    const all = [...cultivate.cultivate, ...cultivate.cultivate_reward].flatMap((row) => row.item);
    const sum = (items: readonly ItemNum[]): number => items.reduce((total, { num }) => total + num, 0);
    // The bag must have gained what all cells and lines pay, less the 25 saplings that were
    // planted. A line paid twice, or not at all, would change the sum.
    expect(sum(gained())).toBe(sum(all) - 25);
    expect(CultivateData.Inst().Info.lineRewardFlag).toEqual(Info.lineRewardFlag.map(() => true));
    // The 26th cell starts a new board, so one cell is open on it, and two full boards, 50 cells,
    // are not reached for the box.
    await plant(1);
    expect(CultivateData.Inst().Info.cellList.filter(Boolean)).toHaveLength(1);
    expect(await box()).toBe(false);
    // 26 and 80 would make 106, but the count stops at 100, which is four boards of 25.
    await plant(80);
    expect([CultivateData.Inst().Info.cellCount, await box()]).toEqual([100, true]);
  });

  test('each day brings its saplings, once', async () => {
    const game = await start('2027-03-17 23:59');
    const before = Item.GetNum(ItemId.Seedling);
    // Six minutes, which carry the clock from 23:59 past midnight. The new day brings two
    // saplings, and opening the window afterwards adds no more.
    await game.wait(hours(0.1));
    await atTheBoard(game);
    expect(game.see('Count').text).toBe(String(before + 2));
  });

  test('a chain goes on step by step and is gone after its last; money reads in units', async () => {
    const game = await start();
    await game.open('CultivateView');
    await does(game, Deed.Money, 15);
    await does(game, Deed.Login, 6);
    expect([game.see('ShowList/0/BtnGet').visible, game.see('ShowList/1/BtnGet').visible]).toEqual([true, false]);
    // Each claim moves its chain on by one step, and what can be claimed next is in the first row
    // again. The last claim is sent without the window.
    for (let i = 0; i < 7; i++) await claim(game, 'ShowList/0/BtnGet');
    CultivateCtrl.Inst().SendFetchTaskReward(8);
    await game.closeRewards();
    const quests = CultivateData.Inst().GetTaskListCfg();
    // The chain of type 1 has gone through its last step and is no longer listed, while the others
    // stay.
    expect(quests.map(({ row }) => row.mission_type)).toEqual([2, 3, 4, 5, 6, 7, 8]);
    // The 15 reported above read as 1.5, so the quest shows tens as its unit.
    expect(quests.at(-1)).toMatchObject({ value: 1.5, target: 1.99 });
  });

  test('it begins anew under the open window, with a closed board', async () => {
    const game = await eveOf(14, new MemoryStore());
    const data = await atTheBoard(game);
    await game.tap('ButtonCultivate');
    await game.wait(20);
    // The cell opened on the last evening is covered again, as the new run begins with a closed
    // board. Of its 14 days, 13 whole ones are left.
    expect(game.see(`CultivateList/${data.CellIndexAni}/Mask`).visible).toBe(true);
    expect(game.see('timer').text).toMatch(/13d/);
  });
});
