import { PB_CSBattleRet } from '#proto';
import { describe, expect, test } from 'vitest';
import { Deed } from '../../config/deeds';
import { ItemId } from '../../config/ids';
import { SceneType } from '../../src/core/enums/Battle';
import { Notice } from '../../src/core/enums/Notice';
import { Mod } from '../../src/core/mod/Mod';
import type { ViewName } from '../../src/core/mod/ViewName';
import { Item } from '../../src/core/model/Item';
import { isReached } from '../../src/core/model/passTrack';
import { NetManager } from '../../src/core/net/NetManager';
import { RemindCtrl } from '../../src/core/remind/RemindCtrl';
import { Language } from '../../src/core/text/Language';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { Time } from '../../src/engine/Time';
import { ActivityData } from '../../src/features/activity/ActivityData';
import { FishPassCtrl } from '../../src/features/fishing/pass/FishPassCtrl';
import { Order_Data } from '../../src/features/orders/Order_Data';
import { OrderCtrl } from '../../src/features/orders/OrderCtrl';
import { ArenaPassCtrl } from '../../src/features/passes/arenaPass/ArenaPassCtrl';
import { TrafficPermitCtrl } from '../../src/features/passes/battlePass/TrafficPermitCtrl';
import { CavePassCtrl } from '../../src/features/passes/cavePass/CavePassCtrl';
import { DefensePassCheckCtrl } from '../../src/features/passes/defencePass/DefensePassCheckCtrl';
import { GrowPassData } from '../../src/features/passes/growPass/GrowPassData';
import type { PassCtrl } from '../../src/features/passes/PassCtrl';
import { RoundActivityCtrl } from '../../src/features/passes/roundPass/RoundActivityCtrl';
import { ZombieRushPassCtrl } from '../../src/features/passes/rushPass/ZombieRushPassCtrl';
import { DevilWarorderCtrl } from '../../src/features/passes/templePass/DevilWarorderCtrl';
import { UiList } from '../../src/uikit/UiList';
import type { Client } from '../support/client';
import { command } from '../support/command';
import { doer } from '../support/doer';
import { playing, playingLate } from '../support/playing';
import { serverFor } from '../support/serverFor';
import { diamonds, watchBag } from '../support/shopper';
import { overhear, refusals } from '../support/tester';

/**
 * One pass for the shared tests. `ctrl` is a function, so the controller is asked for after the
 * client has started and not while the table is built.
 */
interface Pass {
  view: ViewName;
  ctrl(): PassCtrl;
  /** What feeds it, and enough of it to pass the last row. */
  deed: readonly [Deed, count: number, subject?: number];
  /** A day on which it runs, if it does not on all. */
  at?: string;
}

/**
 * A deed's third value narrows it: a mode for rounds and kills, an item for what is gained.
 * Without one the tests send 0.
 */
const PASSES: readonly Pass[] = [
  { view: 'RoundActivityView', ctrl: () => RoundActivityCtrl.Inst(), deed: [Deed.Round, 500] },
  { view: 'TrafficPermitView', ctrl: () => TrafficPermitCtrl.Inst(), deed: [Deed.Task, 220] },
  { view: 'ArenaPassView', ctrl: () => ArenaPassCtrl.Inst(), deed: [Deed.ArenaFight, 200] },
  { view: 'ZombieRushPassView', ctrl: () => ZombieRushPassCtrl.Inst(), deed: [Deed.Kill, 1250, SceneType.RunRunRun] },
  {
    view: 'DefensePassCheckView',
    ctrl: () => DefensePassCheckCtrl.Inst(),
    deed: [Deed.Round, 220, SceneType.Defense],
    at: '2027-03-15 12:00',
  },

  // Adventures
  { view: 'CavePassView', ctrl: () => CavePassCtrl.Inst(), deed: [Deed.Depth, 600] },
  { view: 'DevilWarorderView', ctrl: () => DevilWarorderCtrl.Inst(), deed: [Deed.Gain, 950, ItemId.DevilWarOrder] },

  // Fishing
  { view: 'FishPassView', ctrl: () => FishPassCtrl.Inst(), deed: [Deed.Fish, 850] },
];

/**
 * Client and server start at the same moment, and the server gets `doer`; the tests that use the
 * command `did` start here.
 */
const start = (at = '2027-03-01 12:00'): Promise<Client> =>
  playingLate({ at, language: 2, server: serverFor(at, undefined, true, false, [doer]).handle });

async function buyLine(game: Client, { data }: PassCtrl, line: number): Promise<void> {
  const { seq, type, price } = data.GetSale(line);
  OrderCtrl.generateOrder(Order_Data.initOrder(seq, type, price, price));
  await game.until(() => data.GetIsActive(line), 'the line is bought');
}

/** Taps a reward, and the button of the preview if it is a box. */
async function tapReward(game: Client, row: number, line: number): Promise<void> {
  game.see('List', UiList).scrollToView(row);
  await game.tap(`List/${row}/PrizeItem${line}`);
  await confirmPreview(game);
}

async function confirmPreview(game: Client): Promise<void> {
  const preview = (['RoundActivityBoxView', 'TrafficPermitBoxView'] as const).find((name) => game.views.IsOpen(name));
  // A reward that is no box opens no preview, and the tap alone claims it.
  if (!preview) return;
  await game.until(() => game.views.IsOpened(preview));
  await game.wait(0.4);
  await game.tap('BtnClose');
}

describe.each(PASSES)('$view', ({ view, ctrl, deed: [deed, count, subject = 0], at }) => {
  test('goes from its first row to its last, and gives each reward once', async () => {
    const game = await start(at);
    const pass = ctrl();
    const rows = () => pass.data.GetListData();
    const lines = rows()[0]?.cfg.rewards.length ?? 0;
    const told = overhear();
    await game.open(view);
    pass.SendFetchReward(0, rows().at(-1)?.cfg.seq ?? 0);
    command('did', deed, count, subject);
    await game.until(() => rows().every(isReached), 'the last row is reached');
    pass.SendFetchReward(1, rows()[0]?.cfg.seq ?? 0);
    await game.wait(0.1);
    expect(told).toEqual(refusals(Notice.NotReached, Notice.NotOwned));
    // The mark is 1 for the whole pass, though the free reward of every row is waiting, and goes
    // to 0 once nothing is left.
    expect(pass.data.GetAllRed()).toBe(1);

    for (let line = 1; line < lines; line++) await buyLine(game, pass, line);
    for (const [row, { cfg }] of rows().entries()) {
      for (const [line, reward] of cfg.rewards.entries()) {
        const gained = watchBag();
        await tapReward(game, row, line);
        await game.until(() => rows()[row]?.isFetch[line] === true, `row ${row}, line ${line} is claimed`);
        // Boxes, and pieces of any hero, come as what they turn out to be.
        if (reward.item_id > ItemId.PurplePiece && !Item.GetConfig(reward.item_id)?.gift)
          expect(gained()).toContainEqual(reward);
        else expect(gained()).not.toEqual([]);
        await game.closeRewards();
      }
    }
    expect(pass.data.GetAllRed()).toBe(0);

    // With everything taken, one reward is asked for again, and then all at once. `slice(2)` skips
    // the two refusals from the start of the test.
    const gained = watchBag();
    pass.SendFetchReward(0, rows()[0]?.cfg.seq ?? 0);
    await game.wait(0.1);
    pass.SendOnKeyGet();
    await game.wait(0.1);
    expect(told.slice(2)).toEqual(refusals(Notice.Claimed, Notice.NothingToClaim));
    expect(gained()).toEqual([]);
  });

  test('begins anew with its next period, also while its window is open', async () => {
    const game = await start(at);
    const pass = ctrl();
    const { data } = pass;
    // Taken before any progress; the list of the next period must equal it in every row.
    const fresh = data.GetListData();
    await game.open(view);
    command('did', deed, count, subject);
    await buyLine(game, pass, 1);
    pass.SendOnKeyGet();
    await game.closeRewards();
    expect(data.GetListData().every(({ isFetch }) => isFetch[0] && isFetch[1])).toBe(true);

    const activities = ActivityData.Inst();
    // The period ends, and the next one begins: at once, or after a pause.
    do {
      const next = activities.GetActivityStatusInfo(data.actType)?.nextStatusSwitchTime ?? 0;
      // The clock is set two seconds short of the switch and the game runs on for six, so the
      // change meets a running client. With a pause between two periods the loop goes round again,
      // up to the beginning of the next.
      Time.I.setWall((next - 2) * 1000);
      TimeCtrl.Inst().sendTimeReq();
      await game.wait(6);
    } while (!activities.IsOpen(data.actType));
    expect(data.GetListData()).toEqual(fresh);
    if (!game.views.IsOpen(view)) await game.open(view);
    game.see('List', UiList).scrollToView(0);
    expect(game.see('List/0/PrizeItem1/Lock').visible).toBe(true);
    expect(game.see('List/0/PrizeItem0/Gain').visible).toBe(false);
    expect(game.see('timer').visible).toBe(true);
  });
});

test('a main battle feeds the round pass and the battle pass, and no other', async () => {
  const game = await playing({ language: 2 });
  // There are 400 kills, yet in the mode Main: the rush pass, which is fed by those of RunRunRun,
  // must stay at 0.
  const battle = { battleResult: 1, battleMode: SceneType.Main, battleParam: [1], battleRound: 99, killMonster: 400 };
  NetManager.Inst().SendProtoBuf(PB_CSBattleRet.create(battle));
  await game.until(() => TrafficPermitCtrl.Inst().data.getPasscheckExp() === 30);
  expect(RoundActivityCtrl.Inst().data.Progress).toBeGreaterThan(0);
  expect(ZombieRushPassCtrl.Inst().data.Progress).toBe(0);
});

test('a level is bought on the row that it leads to, never on the first', async () => {
  const game = await start();
  const before = diamonds();
  await game.open('RoundActivityView');
  expect(game.see('List/0/BtnBuy').visible).toBe(false);
  // Row 0 has no button. Buying on row 1 reaches that row, and the button moves on to row 2.
  await game.tap('List/1/BtnBuy');
  await game.until(() => game.see('List/2/BtnBuy').visible);
  expect([before - diamonds(), game.see('ProgressNum').text]).toEqual([40, '40']);
  expect([0, 1].map((row) => game.see(`List/${row}/Wire`).visible)).toEqual([false, true]);
});

test.each([
  { pass: 'battle pass', ctrl: () => TrafficPermitCtrl.Inst(), deed: [Deed.Task, 7], from: [2, 75], to: [3, 75] },
  { pass: 'round pass', ctrl: () => RoundActivityCtrl.Inst(), deed: [Deed.Round, 30], from: [30], to: [50] },
  // Its last rows lie at 44, 48 and 50 hordes of 25.
  {
    pass: 'rush pass',
    ctrl: () => ZombieRushPassCtrl.Inst(),
    deed: [Deed.Kill, 47 * 25, SceneType.RunRunRun],
    from: [47],
    to: [49],
  },
] as const)('who buys a level of the $pass keeps what was gathered, short of one more row', async (one) => {
  const game = await start();
  const pass: PassCtrl = one.ctrl();
  // The battle pass has two figures, its progress in levels and the points towards the next; the
  // other two passes have their progress alone.
  const seen = (): number[] => [
    pass.data.Progress,
    ...(pass instanceof TrafficPermitCtrl ? [pass.data.getPasscheckExp()] : []),
  ];
  const [deed, count, subject = 0] = one.deed;
  command('did', deed, count, subject);
  await game.wait(0.2);
  expect(seen()).toEqual(one.from);
  // For the rush pass, 47 hordes are 3 past the row at 44. The purchase leads to 48, and 48 + 3 =
  // 51 would also reach the row at 50, so it stops at 49, one short. The battle pass goes from
  // level 2 to 3 and keeps its 75 points.
  pass.SendBuyLevel();
  await game.wait(0.2);
  expect(seen()).toEqual(one.to);
});

test('the battle pass asks before a level is bought, and sends a player without diamonds to the shop', async () => {
  const game = await playing({ language: 2 });
  const buy = async () => {
    // Rows count from 0 and levels from 1, so the index equal to the level is the next row: at
    // level 1, `List/1`.
    await game.tap(`List/${TrafficPermitCtrl.Inst().data.GetLevel()}/BtnBuy`);
    await game.until(() => game.views.IsOpened('TrafficPermitUnlockView'));
    await game.wait(0.4);
    await game.tap('BtnBuy');
    await game.wait(0.5);
  };
  await game.open('TrafficPermitView');
  await buy();
  expect([game.see('NowadayLevel').text, diamonds()]).toEqual(['2', 40]);
  // The 40 diamonds left do not pay for a second level, so the shop's window opens and the 40
  // stay.
  await buy();
  expect([game.views.IsOpen('TrafficPermitCurrencyView'), diamonds()]).toEqual([true, 40]);
});

test.each([
  ['TrafficPermitView', 'Lv.5', 'Lv.10'],
  ['CavePassView', 'Progress 60', 'Progress 135'],
  ['FishPassView', 'Fish 100', 'Fish 200'],
] as const)(
  '%s: the milestone button brings its row to the third place, and then shows the next',
  async (view, ...names) => {
    const game = await start();
    await game.open(view);
    const list = game.see('List', UiList);
    for (const [at, name] of names.entries()) {
      expect(game.see('BtnSkin/NextLevel').text).toBe(name);
      await game.tap('BtnSkin');
      await game.wait(1);
      // Milestones lie five rows apart: `at` 0 gives row 4, `at` 1 gives row 9. Two row heights
      // above it make the third place.
      const { y, height } = game.see(`List/${5 * at + 4}`);
      expect(y - (list.scrollPane?.posY ?? 0)).toBe(2 * height);
    }
  },
);

test('the gold pass is paid once, whichever button follows, and its second option brings levels', async () => {
  const game = await start();
  const told = overhear();
  command('did', Deed.Task, 3);
  await game.open('TrafficPermitGoldView');
  await game.wait(0.4);
  await game.tap('BtnBuy2');
  // Another button, but the same lock: the tap brings the message to wait, and no second order.
  await game.tap('BtnBuy1');
  await game.wait(1.5);
  expect(told).toEqual([Language.Common.payWait]);
  expect(game.views.IsOpen('TrafficPermitGoldView')).toBe(false);
  const { data } = TrafficPermitCtrl.Inst();
  expect([data.GetLevel(), data.getPasscheckExp()]).toEqual([13, 75]);
});

test('levels beyond the last are boxes, which open with their reveal', async () => {
  const game = await start();
  const { data } = TrafficPermitCtrl.Inst();
  command('did', Deed.Task, 230);
  await game.open('TrafficPermitView');
  await game.until(() => data.GetLevel() === 43);
  game.see('List', UiList).scrollToView(40);
  // Level 43 is 3 beyond the 40 rows, so row 40 counts three boxes. Opening takes them together
  // and sets the level back to 40.
  expect(game.see('List/40').text).toBe('3');
  await game.tap('List/40');
  await confirmPreview(game);
  await game.until(() => game.views.IsOpened('RewardGetBoxView'));
  expect(game.see('Box').icon).toBe('RewardGetBox/BaoXiang4');
  await game.tap('BtnOpen');
  await game.wait(0.5);
  expect([game.see('GoldNum').text, data.GetLevel()]).toEqual(['6000', 40]);
});

test('the growth fund follows the role’s level, and each stage has its own paid lines', async () => {
  const game = await playing({ language: 2 });
  const told = overhear();
  const dots = () => RemindCtrl.Inst().GetRemindNum(Mod.GrowPass.View);
  await game.open('GrowPassView');
  // The free reward is refused for the missing level, the paid one because its line is not bought.
  // These are the first two entries in `told`, and there is no dot yet.
  await game.tap('List/0/PrizeItem0');
  await game.tap('List/0/PrizeItem1');
  expect([game.see('GpStages').visible, dots()]).toEqual([false, 0]);

  command('settask');
  await game.until(() => dots() === 2);
  await game.closeRewards();
  // Unlock notices that came up after the command would lie over the window and take the taps that
  // follow.
  for (const name of game.views._views.keys()) if (name === 'FunUnlockView') game.views.CloseView(name);
  await game.tap('BtnQueen');
  await game.tap('BtnBuy1');
  const data = GrowPassData.Inst();
  await game.until(() => data.IsActive(1, 1));
  expect(data.IsActive(0, 1)).toBe(false);
  const before = diamonds();
  await game.tap('List/0/PrizeItem1');
  await game.closeRewards();
  // The second tap brings just the message that the reward is claimed, so the difference stays at
  // 150.
  await game.tap('List/0/PrizeItem1');
  expect(diamonds() - before).toBe(150);
  expect(told).toEqual([
    Language.Common.levelNotHasTip,
    Language.RoundActivity.tip1,
    Language.ActCommon.JiangLiYiLingQu,
  ]);
});
