/*
 * Opens the windows of the paid offers, some as they are and some with a state made up here. Where
 * a state is needed, a message is created and given to the matching data object before the view
 * opens, so the view starts from it. Times in these messages are counted from the server's clock,
 * which keeps the countdowns alike from run to run. The two choice scenes build on another scene
 * and open a second window after it.
 */
import {
  PB_SCRaGeneGiftInfo,
  PB_SCRaGrowGiftInfo,
  PB_SCRaTimeLimitRechargeInfo,
  PB_SCSevenDayGiftInfo,
  PB_SCSevenDayHeroInfo,
} from '#proto';
import { pieceOf } from '../../config/ids';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { AdFreeView } from '../../src/features/offers/adFree/AdFreeView';
import { FirstChargeView } from '../../src/features/offers/firstCharge/FirstChargeView';
import { GeneGiftView } from '../../src/features/offers/geneGift/GeneGiftView';
import { GeneOrientationData } from '../../src/features/offers/geneOffer/GeneOrientationData';
import { GeneOrientationView } from '../../src/features/offers/geneOffer/GeneOrientationView';
import { GrowUpGiftData } from '../../src/features/offers/growGift/GrowUpGiftData';
import { GrowUpGiftView } from '../../src/features/offers/growGift/GrowUpGiftView';
import { NewPackView } from '../../src/features/offers/newPack/NewPackView';
import { LimitedRechargeData } from '../../src/features/offers/recharge/LimitedRechargeData';
import { LimitedRechargeView } from '../../src/features/offers/recharge/LimitedRechargeView';
import { SavingPotView } from '../../src/features/offers/savingPot/SavingPotView';
import { SevenDaysGiftRewardView } from '../../src/features/offers/sevenDays/SevenDaysGiftRewardView';
import { SevenDaysGiftView } from '../../src/features/offers/sevenDays/SevenDaysGiftView';
import { SevenDaysPackData } from '../../src/features/offers/sevenDays/SevenDaysPackData';
import { SevenDaysPackView } from '../../src/features/offers/sevenDays/SevenDaysPackView';
import { SevenDayHeroData } from '../../src/features/offers/supplyCard/SevenDayHeroData';
import { SevenDayHeroRewardView } from '../../src/features/offers/supplyCard/SevenDayHeroRewardView';
import { SevenDayHeroView } from '../../src/features/offers/supplyCard/SevenDayHeroView';
import { open } from '../../tools/look/views';

export const lateGame = true;

/**
 * Server time is in seconds: 5 hours add 18,000. A negative number gives a moment in the past.
 */
const inHours = (hours: number): number => TimeCtrl.Inst().ServerTime + hours * 3600;

export const welcomePack = () => open(NewPackView);
export const geneGift = () => open(GeneGiftView);
export const adFree = () => open(AdFreeView);
export const firstCharge = () => open(FirstChargeView);
export const pot = () => open(SavingPotView);

export const growGift = () => {
  // Number 2 is left out, so the offers in the list do not follow one another without a gap.
  const giftList = [0, 1, 3].map((seq) => ({ seq, endTime: inHours(5) }));
  GrowUpGiftData.Inst().SetInfo(PB_SCRaGrowGiftInfo.create({ giftList }));
  return open(GrowUpGiftView, { index: 1 });
};

export const geneOffer = () => {
  // The two lists belong together by position: the one hero has the one end time, nine hours
  // ahead.
  GeneOrientationData.Inst().SetInfo(PB_SCRaGeneGiftInfo.create({ giftHeroId: [7], giftEndTime: [inHours(9)] }));
  return open(GeneOrientationView);
};

export const supplyCard = () => open(SevenDayHeroView);

export const supplyCardOwned = async () => {
  SevenDayHeroData.Inst().SetInfo(PB_SCSevenDayHeroInfo.create({ expiryTime: inHours(100), heroId: pieceOf(7) }));
  await open(SevenDayHeroView);
  // Chosen after the view has opened, so the selection is a change to a window already on screen.
  SevenDayHeroData.Inst().SelSeq = 2;
};

export const supplyChoice = async () => {
  await supplyCardOwned();
  await open(SevenDayHeroRewardView);
};

export const week = () => {
  // 80 hours back is three full days and eight hours, so the fourth span of 24 hours is running.
  // The first two entries are marked as fetched.
  SevenDaysPackData.Inst().SetInfo(PB_SCSevenDayGiftInfo.create({ beginTime: inHours(-80), isFetch: [true, true] }));
  return open(SevenDaysPackView);
};

export const seventhDay = async () => {
  // Index 6 is the seventh pack. If the list is shorter, no window opens and the scene ends
  // without an error.
  const pack = SevenDaysPackData.Inst().GetSevenDaysPackList()[6];
  if (pack) await open(SevenDaysGiftView, pack);
};

export const seventhDayChoice = async () => {
  await seventhDay();
  // The pack is looked up again because `seventhDay` returns nothing. Without a pack the choice
  // still opens, with an empty list.
  await open(SevenDaysGiftRewardView, SevenDaysPackData.Inst().GetSevenDaysPackList()[6]?.pack_gift2 ?? []);
};

export const recharge = () => {
  LimitedRechargeData.Inst().SetInfo(PB_SCRaTimeLimitRechargeInfo.create({ rechargeNum: 4200, isFetch: [true] }));
  return open(LimitedRechargeView);
};
