/*
 * Spends a visit on the weapon of one hero. The first of the ranked heroes with a weapon model
 * sets the target, and what the festival yields is turned towards it before the weapon itself is
 * raised. The conditions are functions, so they judge the bag and the weapon as the requests
 * before have left them.
 */
import { Horcruxes } from '../../../config/Horcruxes';
import { ItemId, weaponPieceOf } from '../../../config/ids';
import { gift } from '../../../config/item/gift';
import { HeroReqType } from '../../../src/core/enums/Heroes';
import { Mod } from '../../../src/core/mod/Mod';
import { BagCtrl } from '../../../src/core/model/BagCtrl';
import { HeroCtrl } from '../../../src/core/model/HeroCtrl';
import { Item } from '../../../src/core/model/Item';
import { WeaponFlag, WeaponItemModel } from '../../../src/core/model/WeaponItemModel';
import { HorcruxesActivityCtrl } from '../../../src/features/weapons/HorcruxesActivityCtrl';
import { HorcruxesActivityData } from '../../../src/features/weapons/HorcruxesActivityData';
import type { Habit } from '../Habit';
import { canPay, isOpen, type Visit } from '../Visit';
import { bestFirst } from './heroes';

/** All that the festival gives goes to the weapon of one hero. */
async function festival(visit: Visit, heroId: number): Promise<void> {
  const [ctrl, data] = [HorcruxesActivityCtrl.Inst(), HorcruxesActivityData.Inst()];
  const done = data.GetHorcruxesTaskCfg().filter((task) => data.IsTaskDone(task) && !data.IsTaskFetch(task.seq));
  await visit.each(done, ({ seq }) => ctrl.SendFetchTaskReward(seq));
  await visit.repeat(
    () => Item.GetNum(data.TicketId) > 0,
    () => ctrl.SendTurn(1, () => {}),
  );
  // Looked up after the turns, so the rows are judged by the state that these have left.
  const chests = data.GetStageRewardList().filter((row) => data.CanFetchStage(row));
  await visit.each(chests, ({ seq }) => ctrl.SendStageReward(seq));
  const wanted: number[] = [weaponPieceOf(heroId), ItemId.HunShi];
  // Takes the first row in the table's order whose first item is wanted and whose price can be
  // paid. A row without items counts as item 0.
  await visit.repeat(
    () => data.GetExchangeCfg().find(({ item, money }) => wanted.includes(item[0]?.item_id ?? 0) && canPay(money)),
    ({ seq }) => ctrl.SendExchange(seq, 1),
  );
  const choice = gift[ItemId.WeaponChest]?.gift?.findIndex(({ item_id }) => wanted.includes(item_id)) ?? -1;
  // The option goes out as a bit: index 2 is sent as 4. Where the chest holds nothing wanted, the
  // index is -1 and the condition fails before a mask is made.
  await visit.repeat(
    () => choice >= 0 && Item.GetNum(ItemId.WeaponChest) > 0,
    () => BagCtrl.Inst().SendUseItem(ItemId.WeaponChest, 1, 2 ** choice),
  );
}

/** Pairs of item and count: as many fragments of other weapons as the next step takes; undefined if there are too few. */
function otherFragments(weapon: WeaponItemModel): number[] | undefined {
  // Runs down while the other weapons are gone through. With 5 lacking, and 3 and 4 in the bag,
  // the pairs take 3 and 2. With nothing lacking the result is an empty list, which still allows
  // the step.
  let lacking = weapon.stageCfg?.any_debris_num ?? 0;
  const others = Horcruxes.horcruxes_unlock.filter(({ horcruxes_id }) => horcruxes_id !== weapon.id);
  const pairs = others.flatMap(({ zs_debris_id }) => {
    const count = Math.min(lacking, Item.GetNum(zs_debris_id));
    lacking -= count;
    return count > 0 ? [zs_debris_id, count] : [];
  });
  return lacking === 0 ? pairs : undefined;
}

/**
 * Activation comes first, then levels, and a stage where one is due. False means that nothing can
 * be done now; otherwise the request's type comes first and its further parameters follow.
 */
function nextStep(weapon: WeaponItemModel): false | [HeroReqType, ...number[]] {
  if (!weapon.active) return weapon.GetActiveFlag() === WeaponFlag.Ready && [HeroReqType.WEAPON_ACTIVE];
  if (!weapon.isNeedStage) return weapon.GetUpLevelFlag() === WeaponFlag.Ready && [HeroReqType.WEAPON_UP];
  const others = otherFragments(weapon);
  return (
    weapon.GetUpStageFlag() === WeaponFlag.Ready && others !== undefined && [HeroReqType.WEAPON_STEPS_UP, ...others]
  );
}

export const weapons: Habit = async (visit) => {
  const weapon = bestFirst()
    .map((id) => WeaponItemModel.Create(id))
    .find((one) => one !== undefined);
  if (!isOpen(Mod.Weapon.View) || !weapon?.heroInfo) return;
  await festival(visit, weapon.heroInfo.heroId);
  await visit.repeat(
    () => nextStep(weapon),
    ([step, ...others]) => HeroCtrl.Inst().SendHeroReq(step, [weapon.id, ...others]),
  );
};
