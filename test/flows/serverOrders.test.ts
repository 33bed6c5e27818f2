/*
 * Follows paid orders from the payment call to the player's bag. A payment is sent with ask and
 * answered with a code, 0 for accepted and 1 for refused; goods, or a notice that explains a
 * refusal, reach the player with the next ordinary request, which is what fetch is for. The
 * server's data lies in a MemoryStore that market keeps, so a second server can take over where
 * the first one stopped. The last test pays with an item from the bag instead and gets its answer
 * at once.
 */
import {
  PB_CSBuyCmdReq,
  PB_CSGMCommand,
  PB_CSNoticeTimeReq,
  PB_SCChongZhiInfoChange,
  PB_SCGetItemNotice,
} from '#proto';
import { PB_SCItemNotEnoughNotice, PB_SCKnapsackSingleInfo, PB_SCRechargeInfo, PB_SCRoleInfoAck } from '#proto';
import { expect, test } from 'vitest';
import { ItemId } from '../../config/ids';
import { uidOf } from '../../server/host/side/verify';
import { MemoryStore } from '../../server/host/Store';
import { createServer } from '../../server/Server';
import { Notice } from '../../src/core/enums/Notice';
import { all, last, MessageClient, refusal } from '../../tools/play/MessageClient';

const clock = (): number => new Date('2027-03-01 12:00').getTime();
const SIXTY_DIAMONDS = '1-0-0';

/** Two players on a server, with the development settings only where a test fills a bag. */
async function market(gm = false) {
  const data = new MemoryStore();
  const { handle } = createServer({ data, clock, gm });
  const [anna, bert] = [new MessageClient(handle, 'anna'), new MessageClient(handle, 'bert')];
  // Logging in creates the role, so both ids exist before the first order is written.
  const idOf = async (player: MessageClient) => last(await player.logIn(), PB_SCRoleInfoAck).roleinfo?.roleId ?? 0;
  const ids = { anna: await idOf(anna), bert: await idOf(bert) };
  // Builds an order id such as 1_<role>_dev_<uid>_99_1.0_1-0-0. Equal arguments give the same id,
  // which is how a test repeats an order, and another time makes a new one. The uid stays anna's
  // even when the role is not hers.
  const order = (goods: string, { role = ids.anna, server = 1, time = 99 } = {}) =>
    `${server}_${role}_dev_${uidOf('anna')}_${time}_1.0_${goods}`;
  const pay = async (app_order_id: string, money: number) =>
    (await anna.ask<{ ret: number }>('pay', { money, app_order_id })).ret;
  // Puts a new server on the same data behind anna's client. Bert's client keeps the old one.
  const restart = () => (anna.door = createServer({ data, clock }).handle);
  return { anna, bert, ids, order, pay, restart };
}

const fetch = (player: MessageClient) => player.send(PB_CSNoticeTimeReq.create());

test('an order is delivered once, also across a restart, and only the first pack brings its bonus', async () => {
  const { anna, order, pay, restart } = await market();
  const gains = async () => all(await fetch(anna), PB_SCGetItemNotice).flatMap(({ itemList }) => itemList);
  await pay(order(SIXTY_DIAMONDS), 6);
  await pay(order(SIXTY_DIAMONDS), 6);
  // The same order paid twice counts once: 60 diamonds and a bonus of 60 make 120. The later
  // order, with time 100, brings the plain 60.
  expect(await gains()).toMatchObject([{ itemId: ItemId.Diamond, num: 120 }]);
  restart();
  await pay(order(SIXTY_DIAMONDS), 6);
  expect(await fetch(anna)).toEqual([]);
  await pay(order(SIXTY_DIAMONDS, { time: 100 }), 6);
  expect(await gains()).toMatchObject([{ itemId: ItemId.Diamond, num: 60 }]);
});

test('a bad order grants nothing and takes nothing', async () => {
  const { anna, bert, ids, order, pay } = await market();
  expect(await pay(order('2054-1-0'), 68)).toBe(0);
  await fetch(anna);
  // Without a notice, the order is turned down and the player hears nothing. With one, the next
  // request brings the refusal.
  const bad: [string, number, Notice?][] = [
    [order(SIXTY_DIAMONDS, { role: ids.bert }), 6],
    [order(SIXTY_DIAMONDS, { role: 987654 }), 6],
    [order(SIXTY_DIAMONDS, { server: 2 }), 6],
    ['', 6],
    [order(SIXTY_DIAMONDS), 1, Notice.Impossible],
    [order('1-99-0'), 6, Notice.SoldOut],
    [order('77-0-0'), 6, Notice.SoldOut],
    // The line that was just bought, under another id; and the free one.
    [order('2054-1-0', { time: 100 }), 68, Notice.SoldOut],
    [order('2054-0-0'), 0, Notice.SoldOut],
  ];
  for (const [id, money, why] of bad) {
    // The order id is passed as a label, so that a failure names the order it came from.
    expect(await pay(id, money), id).toBe(1);
    expect(await fetch(anna), id).toEqual(why ? refusal(why) : []);
  }
  // The order for bert's role carried anna's uid, so nothing may have reached him either.
  expect(await fetch(bert)).toEqual([]);
});

test('omni cards pay the price that the server knows, and are no money', async () => {
  const { anna } = await market(true);
  const bytes = (text: string) => new TextEncoder().encode(text);
  // The client names the price itself, here twice, and the server compares it with its own.
  const buy = (num: number) => anna.send(PB_CSBuyCmdReq.create({ num, buyMoney: num, addPayGold: 60, buyType: 1 }));
  await anna.send(PB_CSGMCommand.create({ type: bytes('additem'), command: bytes(`${ItemId.OmniCard} 700`) }));
  expect(await buy(1)).toEqual(refusal(Notice.Impossible));
  const bought = await buy(600);
  // 700 cards less 600 leaves 100, so the refused attempt before took none. The purchase counts as
  // one of the times but adds 0 to the money spent.
  expect(all(bought, PB_SCKnapsackSingleInfo)[0]?.item).toMatchObject({ itemId: ItemId.OmniCard, num: 100 });
  expect(all(bought, PB_SCRechargeInfo)).toHaveLength(1);
  expect(last(bought, PB_SCChongZhiInfoChange)).toMatchObject({ historyChongzhi: 0, times: 1 });
  expect(await buy(600)).toEqual([PB_SCItemNotEnoughNotice.create({ itemId: ItemId.OmniCard })]);
});
