import {
  PB_CSBuyCmdReq,
  PB_CSChongZhiConfigReq,
  PB_CSNoticeTimeReq,
  PB_SCChongZhiConfigInfo,
  PB_SCChongZhiInfo,
  PB_SCChongZhiInfoChange,
} from '#proto';
import { chongzhireward_spid, DIAMOND_PACKS } from '../../config/chongzhireward_spid';
import { Deed } from '../../config/deeds';
import { ItemId } from '../../config/ids';
import { item } from '../../config/row';
import { RechargeType } from '../../src/core/enums/Orders';
import { AdType } from '../../src/core/enums/Role';
import { pay } from '../role/counts';
import { did } from '../role/deeds';
import { type Feature, handle, noted, type Offer } from '../role/Feature';
import { advertAward, gain, Reason } from '../role/gain';
import { deliver, offerFor } from '../role/orders';
import type { Out } from '../role/Out';
import { Notice, refuse } from '../role/refuse';
import { dailyPart, part, type Role } from '../role/Role';
import { CURRENCY } from '../settings';

const PRICES = chongzhireward_spid.reward_0;
/** The first purchase of a pack brings its diamonds twice. */
const PACKS = PRICES.slice(0, DIAMOND_PACKS.length).map(({ seq, chongzhi, rmb_show, reward_times }) => ({
  seq,
  moneyShow: rmb_show,
  addGold: chongzhi,
  extraReward: chongzhi,
  reward_times,
}));

/** Money is counted in tenths of the currency's unit. */
const paid = part('recharge', () => ({ money: 0, count: 0, packs: PACKS.map(() => 0) }));
const today = dailyPart('rechargeToday', () => ({ money: 0 }));

const config = (): PB_SCChongZhiConfigInfo =>
  PB_SCChongZhiConfigInfo.create({
    currencyType: CURRENCY,
    infoList: PACKS.map(({ seq, moneyShow, addGold, extraReward }) => ({ seq, moneyShow, addGold, extraReward })),
  });

const totals = (role: Role) => ({
  historyChongzhi: paid(role).money,
  historyChongzhiCount: paid(role).count,
  todayChongzhi: today(role).money,
});

function tellAll(role: Role, out: Out): void {
  out.push(PB_SCChongZhiInfo.create({ ...totals(role), chongzhiRewardTimes: paid(role).packs }));
}

function tellChange(role: Role, out: Out, seq = 0): void {
  out.push(PB_SCChongZhiInfoChange.create({ ...totals(role), seq, times: paid(role).packs[seq] ?? 0 }));
}

function diamonds(role: Role, seq: number): Offer | undefined {
  const pack = PACKS[seq];
  if (!pack) return undefined;
  const times = paid(role).packs[seq] ?? 0;
  return {
    price: pack.addGold,
    items: [item(ItemId.Diamond, pack.addGold + (times < pack.reward_times ? pack.extraReward : 0))],
    deliver(buyer, out) {
      paid(buyer).packs[seq] = times + 1;
      tellChange(buyer, out, seq);
      did(buyer, out, Deed.Shopping);
    },
  };
}

/** A card is worth a hundredth of the money shown. Cards are no money: they count for no total and no reward of one. */
function payWithCards(role: Role, { num, buyType, buyParam_1, buyParam_2 }: PB_CSBuyCmdReq, out: Out): void {
  const offer = offerFor(role, out, { type: buyType, seq: buyParam_1, param: buyParam_2 });
  if (!offer) return;
  const cards = PRICES.find(({ chongzhi }) => chongzhi === offer.price)?.rmb_show;
  // The player has agreed to this many, and to no other number.
  if (cards !== num) return refuse(out, Notice.Impossible);
  if (!pay(role, out, [item(ItemId.OmniCard, cards)])) return;
  deliver(role, out, offer);
}

export const feature: Feature = {
  login(role, out) {
    out.push(config());
    tellAll(role, out);
  },
  newDay: tellAll,
  requests: [
    handle(PB_CSChongZhiConfigReq, (_role, _request, out) => out.push(config())),
    handle(PB_CSBuyCmdReq, payWithCards),
    // The client asks whether a payment has arrived. What it has brought goes out with any answer.
    handle(PB_CSNoticeTimeReq, noted),
  ],
  offers: { [RechargeType.BUY_TIME_TYPE_CHONGZHI]: diamonds },
  adverts: {
    [AdType.shop_diamond]: advertAward(AdType.shop_diamond),
    [AdType.shop_gold]: advertAward(AdType.shop_gold),
  },
  commands: {
    /** As if so many diamonds had been paid for. */
    addchongzhi(role, out, count = 0) {
      if (count <= 0) return;
      gain(role, out, [item(ItemId.Diamond, count)], Reason.Command);
      did(role, out, Deed.Money, count, RechargeType.BUY_TIME_TYPE_CHONGZHI);
    },
  },
  hears: {
    [Deed.Money](role, out, money) {
      paid(role).money += money;
      paid(role).count += 1;
      today(role).money += money;
      tellChange(role, out);
    },
  },
};
