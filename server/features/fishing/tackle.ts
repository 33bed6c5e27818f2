/*
 * Handles what a player does with fishing gear: raising tools, unlocking, wearing and selling
 * skins, choosing bait and buying goods. Each function checks the request against the config
 * tables and the state in `fisher`, and answers a bad one with a notice. Where something is paid,
 * payment comes before the change, so a failed payment leaves the state as it was. The new state
 * is then pushed to the client.
 */
import { fish } from '../../../config/fish';
import { ItemId } from '../../../config/ids';
import { item } from '../../../config/row';
import { Notice } from '../../../src/core/enums/Notice';
import { hasSkin, withBonus } from '../../../src/features/fishing/rules';
import { addCount, countOf, pay } from '../../role/counts';
import { gain } from '../../role/gain';
import type { Out } from '../../role/Out';
import { refuse } from '../../role/refuse';
import type { Role } from '../../role/Role';
import { exchange } from '../../role/tally';
import { commonInfo, shopInfo, toolInfo } from './messages';
import { fisher, levelRow, skinRow, today, toolRow } from './state';

/** The most of one good that one request buys. */
const MOST = 99;

export function upgrade(role: Role, out: Out, type: number): void {
  // Types count from 1 and the array from 0: type 1 is tools[0], while type 0 looks at tools[-1],
  // finds undefined and is refused below.
  const tool = fisher(role).tools[type - 1];
  const cost = tool && toolRow(type, tool.level);
  // The row of the present level holds the price, and the row of the next level must exist too.
  // Checking both before `pay` means that nothing is charged at the top level.
  if (!tool || !cost || !toolRow(type, tool.level + 1)) return refuse(out, Notice.AtMost);
  if (!pay(role, out, [item(cost.item_id, cost.num)])) return;
  tool.level += 1;
  out.push(toolInfo(role));
}

/** The first copy of a skin's item is used up at once; later ones stay in the bag, to be sold. */
export function activateSkins(role: Role, out: Out): void {
  const state = fisher(role);
  for (const { image_id, jihuo_item } of fish.tool_image) {
    if (hasSkin(state.skins, image_id) || countOf(role, jihuo_item) === 0) continue;
    addCount(role, out, jihuo_item, -1);
    // `1 << 31` is negative in JavaScript; `>>> 0` keeps the mask an unsigned number.
    state.skins = (state.skins | (1 << image_id)) >>> 0;
    out.push(toolInfo(role));
  }
}

export function wear(role: Role, out: Out, type: number, image: number): void {
  const { tools, skins } = fisher(role);
  const tool = tools[type - 1];
  if (!tool || skinRow(image)?.image_type !== type || !hasSkin(skins, image)) return refuse(out, Notice.NotOpen);
  // Asking for the skin that is already worn takes it off, since 0 stands for none.
  tool.huanHuaId = tool.huanHuaId === image ? 0 : image;
  out.push(toolInfo(role));
}

export function sellSkin(role: Role, out: Out, image: number): void {
  const skin = skinRow(image);
  if (!skin) return refuse(out, Notice.NotOpen);
  if (!pay(role, out, [item(skin.jihuo_item, 1)])) return;
  gain(role, out, [item(ItemId.FishCoin, withBonus(skin.fish_cion, levelRow(fisher(role).level)))]);
}

export function chooseBait(role: Role, out: Out, baitId: number): void {
  const bait = fish.bait_info.find(({ bait_id }) => bait_id === baitId);
  // Bait 0 needs no stock, but like the others it must have a row in bait_info.
  if (!bait || (baitId > 0 && countOf(role, bait.item_id) === 0)) return refuse(out, Notice.NotOpen);
  fisher(role).baitId = baitId;
  out.push(commonInfo(role));
}

export function buy(role: Role, out: Out, seq: number, count: number): void {
  const good = fish.shop.find((row) => row.seq === seq);
  if (!good || count > MOST) return refuse(out, Notice.NotOpen);
  // A record_index of -1 lifts the daily limit; other goods are counted in today's `bought`.
  const tackle = {
    seq,
    limit: good.record_index === -1 ? Infinity : good.buy_limit,
    price: [item(good.coin_id, good.num2)],
    items: [item(good.item_id, good.num1)],
  };
  if (exchange(role, out, today(role).bought, tackle, count, Notice.NoneLeftToday)) out.push(shopInfo(role));
}
