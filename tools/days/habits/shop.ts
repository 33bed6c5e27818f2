/*
 * Runs the shop from free to costly: adverts, daily deals, gold, then boxes. Since these compete
 * for the same currency, the order sets the priority, and boxes get what the earlier steps leave.
 * Needs are worked out from the line-up through priceOf and goldOf, and are checked again before
 * each purchase.
 */
import { ItemId, pieceOf } from '../../../config/ids';
import { item } from '../../../config/row';
import { ItemColor } from '../../../src/core/enums/Items';
import { AdType } from '../../../src/core/enums/Role';
import { HeroData } from '../../../src/core/model/HeroData';
import { Item } from '../../../src/core/model/Item';
import { ShopCtrl } from '../../../src/features/shop/ShopCtrl';
import { ShopData } from '../../../src/features/shop/ShopData';
import type { Habit } from '../Habit';
import { canPay, type Visit } from '../Visit';
import { goldOf, lineUp, priceOf } from './heroes';

const GOLD_PAGE = 0;
/** The box that diamonds are saved for. */
const FINE_BOX = 1;

async function deals(visit: Visit): Promise<void> {
  // A hero at the last level has no price and drops out, so no pieces are bought for it.
  const wanted = lineUp().filter(priceOf).map(pieceOf);
  await visit.repeat(
    () => {
      const place = ShopData.Inst().DailyBuyInfo?.itemList.findIndex(
        (deal) => !deal.isBuy && wanted.includes(deal.itemId) && canPay([item(deal.consumeId, deal.consumeNum)]),
      );
      return place !== undefined && place > 0 && place;
    },
    (place) => ShopCtrl.Inst().SendDailyBuyReqBuy(place),
  );
}

/** A hero of the line-up has the pieces for its next level, but not the gold. */
function lacksGold(): boolean {
  return lineUp().some((id) => {
    const price = priceOf(id) ?? [];
    return goldOf(price) > Item.GetNum(ItemId.Gold) && canPay(price.filter(({ item_id }) => item_id !== ItemId.Gold));
  });
}

/** Takes what is free, buys pieces for the line-up, and spends the other diamonds on gold that lacks, or on boxes. */
export const shop: Habit = async (visit) => {
  const [ctrl, data] = [ShopCtrl.Inst(), ShopData.Inst()];
  for (const kind of [AdType.shop_dicount, AdType.shop_diamond, AdType.shop_gold]) await visit.advert(kind);
  await deals(visit);
  // The second offer of the page; a shorter page leaves this undefined, and then no gold is
  // bought.
  const gold = data.GetShopGoldShowList(GOLD_PAGE)[1];
  // Bought singly, so that diamonds stop flowing as soon as no hero is held up by gold.
  await visit.repeat(
    () => lacksGold() && gold && Item.GetNum(ItemId.Diamond) >= gold.exchange_item_num && gold,
    ({ index }) => ctrl.SendShopReqBuy(index, 1),
  );
  const boxes = data.GetShopBoxRewardShowList();
  // Keys are used up first, on whatever unlocked box they fit. Diamonds go into the fine box
  // alone.
  await visit.repeat(
    () =>
      boxes.find((box) => data.HasKeys(box) && !isLocked(box.box_type)) ??
      boxes.find((box) => box.box_type === FINE_BOX && canPay([item(box.buy_item_id1, box.buy_item_num1)])),
    ({ box_type }) => ctrl.SendShopBoxReqOpen(box_type),
  );
};

/**
 * Box types up to FINE_BOX are never locked; higher ones stay shut while the lock lookup for
 * purple gives 0.
 */
const isLocked = (type: number): boolean =>
  type > FINE_BOX && HeroData.Inst().GetHeroColorDebrisLock(ItemColor.Purple) === 0;
