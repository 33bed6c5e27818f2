/*
 * Checks the card draw twice: through its views, from the payment to the turned cards and the
 * daily tasks, and through messages to a server alone, where thousands of draws are held against
 * the raffle table. The view tests share one game, which toDraw starts anew and opens at the draw,
 * so it has to run before the other helpers. What the views show is compared with what the bag has
 * really gained.
 */
import { PB_CSGMCommand, PB_CSRandActivityOperaReq, PB_SCGetItemNotice, PB_SCRaPickUpInfo } from '#proto';
import { expect, test } from 'vitest';
import { Deed } from '../../config/deeds';
import { ItemId, pieceOf } from '../../config/ids';
import { Raffle } from '../../config/Raffle';
import { item } from '../../config/row';
import { VETERAN } from '../../server/features/lateGame';
import { createServer } from '../../server/Server';
import { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { DrawOp } from '../../src/core/enums/EventOps';
import { Notice } from '../../src/core/enums/Notice';
import { Mod } from '../../src/core/mod/Mod';
import { allHeroRows, heroName } from '../../src/core/model/heroRows';
import { Item } from '../../src/core/model/Item';
import { RemindCtrl } from '../../src/core/remind/RemindCtrl';
import { DataHelper } from '../../src/core/text/DataHelper';
import { Language } from '../../src/core/text/Language';
import { Format } from '../../src/core/text/TextHelper';
import { Random } from '../../src/engine/Random';
import { Time } from '../../src/engine/Time';
import { DrawCardCtrl } from '../../src/features/drawcard/DrawCardCtrl';
import { DrawCardData } from '../../src/features/drawcard/DrawCardData';
import type { UiComponent } from '../../src/uikit/UiComponent';
import { UiList } from '../../src/uikit/UiList';
import { last, MessageClient } from '../../tools/play/MessageClient';
import type { Client } from '../support/client';
import { playingLate } from '../support/playing';
import { tally, watchBag } from '../support/shopper';
import { overhear } from '../support/tester';

let game: Client;

const tickets = (): number => Item.GetNum(ItemId.DrawTicket);

const untagged = (text: string): string => text.replaceAll(/<[^>]*>/g, '');

/**
 * The half second gives a dialog or an answer time to arrive before the next step looks for it.
 */
async function tap(target: string): Promise<void> {
  await game.tap(target);
  await game.wait(0.5);
}

async function toDraw(): Promise<void> {
  game = await playingLate({ language: 2 });
  await game.open('DrawCardView');
  await game.wait(0.2);
}

/**
 * The cards lie in rows, each with a list of its own, so the inner lists are joined in the order
 * of the rows.
 */
const cards = (): UiComponent[] =>
  game.see('List', UiList).items.flatMap((_, row) => game.see(`List/${row}/List`, UiList).items);
const turned = (): number => cards().filter((card) => card.getChild('GpShow')?.visible).length;

test('ten cards are paid, turned one by one, and are what the bag has gained', async () => {
  await toDraw();
  expect(RemindCtrl.Inst().GetRemindNum(Mod.DrawCard.Draw)).toBe(500);
  const gained = watchBag();
  await tap('BtnTen');
  // The question names the price of 10, and the tickets still stand at 500 because nothing is paid
  // before BtnConfirm.
  const question = untagged(Format(Language.DrawCard.DrawTips, '', 'x10', 10));
  expect([untagged(game.see('ContentRichtext').text), tickets()]).toEqual([question, 500]);
  await tap('BtnConfirm');
  expect([cards().length, turned()]).toEqual([10, 0]);
  await game.tap('BtnShow');
  const seen: number[] = [];
  // The waits add up, so the cards are counted at 0.3, 1.3 and 3.2 seconds: 2, 4 and 10 are
  // turned. The buttons for a next draw are still hidden at that last moment.
  for (const seconds of [0.3, 1, 1.9]) {
    await game.wait(seconds);
    seen.push(turned());
  }
  expect([seen, game.see('GpShow').visible]).toEqual([[2, 4, 10], false]);
  await game.wait(0.4);
  expect([game.see('GpShow').visible, game.see('BtnAgain/Cost').text]).toEqual([true, '490/10']);
  // Who taps to hurry the cards does not want ten more.
  await tap('BtnAgain');
  expect(game.views.IsOpen('DialogTipsView')).toBe(false);

  // Goes back from the name on a card to the hero and the id of his piece; the first character
  // before the number is cut off.
  const shown = cards().map((card) => {
    const hero = allHeroRows().find((row) => heroName(row) === card.getChild('Name')?.text);
    return item(pieceOf(hero?.hero_id ?? 0), Number(card.getChild('Num')?.text.slice(1)));
  });
  // The bag's changes have to match the cards and the price of ten tickets, with nothing more and
  // nothing less.
  expect(tally(gained())).toEqual(tally([...shown, item(ItemId.DrawTicket, -10)]));

  await tap('BtnAgain');
  await tap('BtnConfirm');
  expect([tickets(), turned()]).toEqual([480, 0]);
});

test('without the question, a burst of taps pays once, and closing in the middle loses nothing', async () => {
  await toDraw();
  await tap('BtnOne');
  // Ticked while the question is open, this lets later draws pay without asking.
  await tap('Toggle');
  await tap('BtnConfirm');
  await game.tap('BtnShow');
  await tap('BtnDone');
  expect(game.see('DrawCount').text).toContain('59/60');

  const gained = watchBag();
  const button = game.see('BtnTen');
  // Clicks about every hundredth of a second until the cards are on screen, so many of them fall
  // while the first draw is still on its way.
  while (!game.views.IsOpened('DrawCardEffectView')) {
    button.click();
    await game.wait(0.01);
  }
  await tap('BtnShow');
  await tap('BtnClose');
  await game.wait(5);
  const pieces = gained().filter(({ num }) => num > 0);
  // One ticket for the single draw and ten for the burst leave 489 of 500. The pieces are counted
  // although the view was closed before the cards had been turned.
  expect([tickets(), pieces.reduce((sum, { num }) => sum + num, 0) >= 30]).toEqual([489, true]);
});

test('tasks open day by day, pay once, and begin anew with the next period', async () => {
  await toDraw();
  const told = overhear();
  // Moves the wall clock by whole days and gives the game two seconds to notice.
  const later = async (days: number): Promise<void> => {
    Time.I.setWall(Time.I.wall + days * 86_400_000);
    await game.wait(2);
  };
  expect([1, 2].map((tab) => game.redDot(`Board/TabList/${tab}`))).toEqual([true, false]);
  await tap('Board/TabList/1');
  await tap('List/1/BtnGet');
  await tap('List/0/BtnGet');
  await game.closeRewards();
  // Only one of the two taps is paid, which makes 501 tickets; the other is refused as not
  // reached.
  expect([tickets(), game.see('List/3/Geted').visible, game.redDot('Board/TabList/1')]).toEqual([501, true, false]);
  // Sent past the buttons, so the refusal has to come as an answer: task 0 has been claimed, and
  // task 4 is not open yet.
  for (const seq of [0, 4]) DrawCardCtrl.Inst().SendTaskFetch(seq);
  await tap('DayList/1');
  expect(told).toEqual(
    ([Notice.NotReached, Notice.Claimed, Notice.NotOpen] as const).map((why) => Language.ErrorInfo[why]),
  );
  expect(game.see('List/0/LockDesc').text).toBe(Format(Language.DrawCard.DayOpane, 1));

  await later(1);
  expect([game.see('List/0/BtnGet').text, game.see('List/0/GpLock').visible, game.redDot('Board/TabList/1')]).toEqual([
    Language.ActCommon.LingQu,
    false,
    true,
  ]);
  // Seven days have passed in all, and the next period starts again at day 1 with task 0 unclaimed
  // and one login counted.
  await later(6);
  const data = DrawCardData.Inst();
  expect([data.ActOpenDay, data.IsTaskFetch(0), data.GetTaskProgress(Deed.Login)]).toEqual([1, false, 1]);
});

test('of 10,000 draws the free ones follow the table, and the guarantee is never missed', async () => {
  // A fixed seed and a clock that stands still make the draws the same on each run and keep them
  // in one period.
  const chance = new Random(7);
  const now = Date.UTC(2027, 2, 10);
  const player = new MessageClient(
    createServer({ gm: true, clock: () => now, chance: () => chance.next() }).handle,
    VETERAN,
  );
  await player.logIn();
  const bytes = DataHelper.StringToByte;
  await player.send(PB_CSGMCommand.create({ type: bytes('additem'), command: bytes(`${ItemId.DrawTicket} 10000`) }));
  const draw = (param1: number) =>
    player.send(
      PB_CSRandActivityOperaReq.create({ randActivityType: ACTIVITY_TYPE.DrawCard, operaType: DrawOp.Draw, param1 }),
    );
  // Counts other than those offered get no answer at all.
  for (const count of [0, -1, 2, 100]) expect(await draw(count)).toEqual([]);

  // The last period that has begun by now; its stamps are in seconds, hence the factor of 1000.
  const period = Raffle.timetemp.filter((row) => row.time_stamp * 1000 <= now).at(-1)?.seq;
  const pool = Raffle.Jackpot.filter((row) => row.time_seq === period);
  const most = Raffle.other[0]?.guarantees_min_num ?? 0;
  const free: number[] = [];
  let [since, forced] = [0, 0];
  for (let i = 0; i < 1000; i++) {
    const answer = await draw(10);
    for (const { itemId } of last(answer, PB_SCGetItemNotice).itemList) {
      const isFeatured = pool.some((row) => row.itme_id === itemId && row.UP_or_not === 1);
      // Counts the draws since the last featured card, this one included. With a guarantee of 60,
      // draws 1 to 59 are free and the 60th has to be featured; a featured card starts the count
      // again, whether it came by luck or was forced.
      since += 1;
      if (since < most) free.push(itemId);
      else forced += 1;
      expect(isFeatured || since < most).toBe(true);
      if (isFeatured) since = 0;
    }
    // The count that the server reports has to agree with the one kept here after each ten cards.
    expect(last(answer, PB_SCRaPickUpInfo).drawCount).toBe(since);
  }
  // More than ten forced cards show that the guarantee was really put to the test.
  expect([free.length + forced, forced > 10]).toEqual([10_000, true]);
  for (const { itme_id, rate } of pool) {
    // Forced cards are left out, as they would raise the share of the featured ones. A rate of 500
    // among 9,800 free draws gives 490 expected, and the count may then differ by about 77.
    const expected = (free.length * rate) / 10_000;
    const drawn = free.filter((id) => id === itme_id).length;
    expect(Math.abs(drawn - expected)).toBeLessThan(3.5 * Math.sqrt(expected));
  }
});
