/*
 * Sends shop requests straight to the server's features on a bare role, without a server or a
 * save, and checks which pieces are given and how the chests' level behaves. Each role draws from
 * a seeded random source, so the same goods come in every run. Requests go in through send, and
 * the bytes that come out are decoded by a MessageClient that is never connected to anything.
 */
import { type Message, PB_CSDailyBuyReq, PB_CSShopBoxReq, PB_SCDailyBuyInfo, PB_SCShopBoxInfo } from '#proto';
import { describe, expect, test } from 'vitest';
import { Quality } from '../../config/hero/roster';
import { ItemId, pieceOf } from '../../config/ids';
import { range } from '../../config/row';
import { shop_box } from '../../config/shop_box';
import { feature as boxes } from '../../server/features/shop/boxes';
import { feature as deals } from '../../server/features/shop/dailyDeals';
import { addCount, countOf } from '../../server/role/counts';
import { heroes, newHero } from '../../server/role/heroes';
import { somePieces } from '../../server/role/obtainable';
import { Out } from '../../server/role/Out';
import { tables } from '../../server/role/tables';
import { ShopConfig } from '../../src/core/enums/Shop';
import { Random } from '../../src/engine/Random';
import { last, MessageClient } from '../../tools/play/MessageClient';
import { bareRole } from '../support/bareRole';

/**
 * Each call starts a generator of its own at the same seed, so one role's draws don't shift those
 * of another.
 */
const chance = (): (() => number) => {
  const random = new Random(1);
  return () => random.next();
};

/**
 * Used only for decoding. Its door rejects, so a request sent through it by mistake fails at once.
 */
const reader = new MessageClient(() => Promise.reject(new Error('Nobody is asked')));
const told = ({ bytes: body }: Out): Message[] => reader.read({ status: 200, body });

describe('a hero at its last level', () => {
  const blue = tables.heroes.filter((row) => row.hero_color === Quality.Blue);
  const pieces = blue.map(({ hero_id }) => pieceOf(hero_id));

  /** A role that owns all blue heroes; all but some are at their last level. */
  function roleWith(growing: readonly number[]) {
    const bare = bareRole([boxes, deals], { chance: chance() });
    // The list in growing holds ids of pieces, not of heroes, hence the pieceOf before the lookup.
    // A growing hero stands one level below its last.
    heroes(bare.role).list = blue.map(({ hero_id, level_max }) => ({
      ...newHero(hero_id),
      heroLevel: growing.includes(pieceOf(hero_id)) ? level_max - 1 : level_max,
    }));
    addCount(bare.role, new Out(), ItemId.BlueKey, 50);
    return bare;
  }

  /** The blue heroes whose pieces 20 chests bring, and those in the deals of 20 days. */
  function given(growing: readonly number[]): [chests: number[], deals: number[]] {
    const { role, world, send } = roleWith(growing);
    const offered = new Set<number>();
    for (let i = 0; i < 20; i++) {
      send(PB_CSShopBoxReq.create({ reqType: ShopConfig.BoxReqType.open, paramList: [1] }));
      // The world counts in seconds, so this is one day, and the request after it sees the deals
      // of a new day.
      world.now += 86400;
      const list = send(PB_CSDailyBuyReq.create({ reqType: ShopConfig.DiscountReqType.info }));
      const { itemList } = last(told(list), PB_SCDailyBuyInfo);
      expect(itemList).toHaveLength(6);
      for (const { itemId } of itemList) offered.add(itemId);
    }
    // Nothing is bought, so the chests are judged by what the role holds and the deals by what was
    // offered. Both filter the same list and keep its order, which lets them be compared with a
    // slice of it.
    return [pieces.filter((piece) => countOf(role, piece) > 0), pieces.filter((piece) => offered.has(piece))];
  }

  test('gets no more pieces while another one of its colour can grow', () => {
    const growing = pieces.slice(2, 4);
    // The match is exact in both directions: each growing hero's pieces turn up within the 20
    // rounds, and no others do. With one growing hero left, everything falls to that one.
    expect(given(growing)).toEqual([growing, growing]);
    expect(given(growing.slice(1))).toEqual([growing.slice(1), growing.slice(1)]);
  });

  test('gets them again when all are fully grown, so that no chest is empty', () => {
    expect(given([])).toEqual([pieces, pieces]);
    expect(somePieces(roleWith([]).role, ItemId.BluePiece, 3)).toHaveLength(3);
  });
});

describe('the chests’ level', () => {
  const top = shop_box.box_level.at(-1) ?? { box_level: 0, up_need_exp: 0 };
  const full = { boxLevel: top.box_level, boxExp: top.up_need_exp };

  function roleAt(boxLevel: number, boxExp: number) {
    const { role, send } = bareRole([boxes], { chance: chance() });
    // Written straight into the role's data, past the code that raises levels, so that states can
    // be set which opening chests would not lead to.
    Object.assign(role.open('shopBoxes'), { boxLevel, boxExp });
    addCount(role, new Out(), ItemId.PurpleKey, 100);
    addCount(role, new Out(), pieceOf(tables.heroes.find((row) => row.hero_color === Quality.Purple)?.hero_id ?? 0), 1);
    const ask = (reqType: number, ...paramList: number[]) =>
      last(told(send(PB_CSShopBoxReq.create({ reqType, paramList }))), PB_SCShopBoxInfo);
    return { role, ask };
  }

  test.each([
    ['a save from before the last bar was shown', 10, 0],
    ['one that has gathered something there', 10, 400],
    ['one that has gathered too much', 10, 5000],
    ['one whose last chest was enough', 9, 810],
  ])('is the last one with a full bar in %s, and chests still open', (_what, boxLevel, boxExp) => {
    // All four cases must read the same from the first answer on: 0 and 400 are raised to the full
    // bar, 5000 is cut down to it, and level 9 with 810 moves up.
    const { role, ask } = roleAt(boxLevel, boxExp);
    // With an empty bar as the goal, the checks below would say nothing about a full one.
    expect(full.boxExp).toBeGreaterThan(0);
    expect(ask(ShopConfig.BoxReqType.info)).toMatchObject(full);
    // Of the 100 keys one goes with each chest, so ten chests count down from 99 to 90 while level
    // and bar stay put.
    for (let left = 99; left >= 90; left--) {
      expect(ask(ShopConfig.BoxReqType.open, 2)).toMatchObject(full);
      expect(countOf(role, ItemId.PurpleKey)).toBe(left);
    }
  });

  test('rises with the chests that are opened, up to the last one', () => {
    const { ask } = roleAt(1, 0);
    const levels = range(1, 100).map(() => ask(ShopConfig.BoxReqType.open, 2).boxLevel);
    // Sorts a copy by number, since the default order would put 10 before 2. Equal lists mean that
    // the level never fell.
    expect(levels).toEqual([...levels].sort((a, b) => a - b));
    expect([levels[0], levels.at(-1)]).toEqual([2, top.box_level]);
    expect(ask(ShopConfig.BoxReqType.info)).toMatchObject(full);
  });
});
