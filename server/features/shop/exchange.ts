/*
 * Exchanges one item for another at the fixed rates of a table, with no limit kept per player. A
 * purchase checks the request, takes the payment, confirms the row to the client, and then grants
 * the goods and reports the deed. Login and the info request send the whole list of rows.
 */
import { PB_CSShopReq, PB_SCShopInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { item } from '../../../config/row';
import { shop_cfg } from '../../../config/shop_cfg';
import { ShopConfig } from '../../../src/core/enums/Shop';
import { pay } from '../../role/counts';
import { did } from '../../role/deeds';
import { type Feature, operations, type Step } from '../../role/Feature';
import { gain, Reason } from '../../role/gain';
import { Out } from '../../role/Out';
import { Notice, refuse } from '../../role/refuse';
import { Role } from '../../role/Role';

const MOST_AT_ONCE = 99;

const tell: Step = (_role, out) => {
  const shopList = shop_cfg.shop.map(({ index }) => ({ shopIndex: index }));
  out.push(PB_SCShopInfo.create({ sendType: ShopConfig.ShopSendType.init, shopList }));
};

/** Gold for diamonds, and genes for their materials. */
function buy(role: Role, out: Out, index = 0, count = 0): void {
  const row = shop_cfg.shop.find((one) => one.index === index);
  // A missing count defaults to 0 and is refused here, before anything is paid. The upper bound
  // caps what one request can multiply.
  if (!row || count < 1 || count > MOST_AT_ONCE) return refuse(out, Notice.Impossible);
  // Price and goods scale by the same count: at 30 for 2 items, a count of 4 takes 120 and gives
  // 8.
  if (!pay(role, out, [item(row.exchange_item_id, row.exchange_item_num * count)])) return;
  // Names just the row that was bought, marked as `single` to set it apart from the full list sent
  // with `init`.
  out.push(PB_SCShopInfo.create({ sendType: ShopConfig.ShopSendType.single, shopList: [{ shopIndex: index }] }));
  gain(role, out, [item(row.item_id, row.item_num * count)], Reason.Common);
  did(role, out, Deed.Shopping);
}

export const feature: Feature = {
  login: tell,
  requests: [
    operations(PB_CSShopReq, ({ reqType, paramList }) => [reqType, ...paramList], {
      [ShopConfig.ShopReqType.buy]: buy,
      [ShopConfig.ShopReqType.info]: tell,
    }),
  ],
};
