/*
 * Holds five event habits that share no state and can run in whatever order. Each returns early
 * while its event is shut, then claims what is due, and some go on to spend what was gained. Where
 * a habit has several stages, claims come before purchases, because the later stage reads data
 * that the earlier one may have changed.
 */
import { cultivate } from '../../../config/cultivate';
import { item, range } from '../../../config/row';
import { ADVERT_CELL } from '../../../src/core/enums/EventOps';
import { AdType } from '../../../src/core/enums/Role';
import { Mod } from '../../../src/core/mod/Mod';
import { DeepCeleCtrl } from '../../../src/features/events/festival/DeepCeleCtrl';
import { DeepCeleData } from '../../../src/features/events/festival/DeepCeleData';
import { GeneTaskCtrl } from '../../../src/features/events/geneTasks/GeneTaskCtrl';
import { GeneTaskData } from '../../../src/features/events/geneTasks/GeneTaskData';
import { CultivateCtrl } from '../../../src/features/events/planting/CultivateCtrl';
import { CultivateData } from '../../../src/features/events/planting/CultivateData';
import { OpenServiceSevenDayCtrl } from '../../../src/features/events/sevenDays/OpenServiceSevenDayCtrl';
import { OpenServiceSevenDayData } from '../../../src/features/events/sevenDays/OpenServiceSevenDayData';
import { HouZaiTanXianCtrl } from '../../../src/features/events/trail/HouZaiTanXianCtrl';
import { ActHouZaiItemState, HouZaiTanXianData } from '../../../src/features/events/trail/HouZaiTanXianData';
import { BoxState } from '../../../src/ui/quest/BoxState';
import { isQuestDue } from '../../../src/ui/quest/Quest';
import type { Habit } from '../Habit';
import { canPay, isOpen } from '../Visit';

/**
 * Goes through the days up to the current one, as a task request needs both the day and the seq.
 * An event whose end time is zero or less counts as over, even if its module is open.
 */
export const sevenDays: Habit = async (visit) => {
  const [ctrl, data] = [OpenServiceSevenDayCtrl.Inst(), OpenServiceSevenDayData.Inst()];
  if (!isOpen(Mod.OpenServiceSevenDay.View) || data.getEndTime() <= 0) return;
  for (const day of range(1, data.GetActivityDay()))
    await visit.each(data.GetDayTask(day).filter(isQuestDue), ({ seq }) => ctrl.SendSevenDayTaskReq(day, seq));
  // The boxes are filtered after the tasks are claimed, so a box that those claims made claimable
  // is taken in the same visit.
  const boxes = [...data.getSevenGift().keys()].filter((box) => data.GetBoxState(box) === BoxState.Claimable);
  await visit.each(boxes, (box) => ctrl.SendSevenDayStageReq(box));
};

export const geneQuests: Habit = async (visit) => {
  if (!isOpen(Mod.GeneTask.View)) return;
  await visit.each(GeneTaskData.Inst().GetTask().filter(isQuestDue), ({ seq }) =>
    GeneTaskCtrl.Inst().SendGeneTask(seq),
  );
};

export const trail: Habit = async (visit) => {
  if (!isOpen(Mod.HouZai.View)) return;
  const data = HouZaiTanXianData.Inst();
  // Advert cells are left out even at price 0. The list itself is built once; the state of its
  // cells is looked up again for every claim.
  const free = data
    .GetRewardList()
    .flatMap(({ cfgs }) => cfgs)
    .filter(({ price, item_type }) => price === 0 && item_type !== ADVERT_CELL);
  await visit.repeat(
    () => free.find((cell) => data.GetItemState(cell) === ActHouZaiItemState.Can),
    ({ seq }) => HouZaiTanXianCtrl.Inst().SendTake(seq),
  );
};

/**
 * Quests come first, then one advert if a gift at price 0 is left, and last the exchange of
 * points.
 */
export const festival: Habit = async (visit) => {
  if (!isOpen(Mod.DeepCele.View)) return;
  const [ctrl, data] = [DeepCeleCtrl.Inst(), DeepCeleData.Inst()];
  const quests = range(1, data.OpenDays).flatMap((day) => data.GetMissionShowList(day));
  await visit.each(quests.filter(isQuestDue), ({ seq }) => ctrl.SendFetch(seq));
  if (data.GetGiftShowList().some((gift) => gift.price === 0 && data.GetGiftsLeft(gift) > 0))
    await visit.advert(AdType.deep_cele_gift);
  const points = data.CfgCeremonyActOtherItemExchange;
  // The first row that has quota left and can be paid is bought. With a quota of 3 and 2 exchanged
  // the row still qualifies; at 3 it drops out and the search moves to later rows.
  await visit.repeat(
    () =>
      data
        .GetExchangeShowList()
        .find((row) => data.GetExchangeNum(row.seq) < row.quota_num && canPay([item(points, row.exchange_num)])),
    ({ seq }) => ctrl.SendBuy(seq),
  );
};

export const planting: Habit = async (visit) => {
  const [ctrl, data] = [CultivateCtrl.Inst(), CultivateData.Inst()];
  // The rules supply the limits and the item used below, so nothing is done without them.
  const rules = data.GetOther();
  if (!isOpen(Mod.Cultivate.View) || !rules) return;
  await visit.repeat(
    () => data.GetTaskListCfg().find(({ value, target }) => value >= target),
    ({ row }) => ctrl.SendFetchTaskReward(row.mission_type),
  );
  // The table can be gone through once and again after each reset: 20 rows with 2 resettings would
  // allow 20 * (1 + 2) = 60 cells.
  const cells = cultivate.cultivate.length * (1 + rules.resetting_times);
  await visit.repeat(
    () => data.Info.cellCount < cells && canPay([item(rules.cultivate_item_id, 1)]),
    async () => {
      // EndPlanting has to follow the awaited opening, once for each cell opened.
      await visit.do(() => ctrl.SendOpenCell());
      ctrl.EndPlanting();
    },
  );
  // Stands after the planting so that cells opened in this visit count towards the threshold; the
  // flag keeps a fetched box from being asked for again.
  if (!data.Info.cellCountIsFetch && data.Info.cellCount >= rules.progress_bar_times)
    await visit.do(() => ctrl.SendFetchBox());
  // A row without an entry in shopBuyCount counts as never bought.
  await visit.repeat(
    () => cultivate.shop.find((row) => (data.Info.shopBuyCount[row.seq] ?? 0) < row.buy_num && canPay(row.money_item)),
    ({ seq }) => ctrl.SendShopItem(seq),
  );
};
