/*
 * Refreshes the territory, buys carts while they can be paid for, and then sends the free ones
 * out. Buying comes first so that new carts can leave in the same visit.
 */
import { Mod } from '../../../src/core/mod/Mod';
import { Item } from '../../../src/core/model/Item';
import { RoleData } from '../../../src/core/model/RoleData';
import { TerritoryCtrl } from '../../../src/features/territory/TerritoryCtrl';
import { TerritoryData } from '../../../src/features/territory/TerritoryData';
import type { Habit } from '../Habit';
import { isOpen } from '../Visit';

/** Buys carts, and sends one to each resource of the own land; they are home by the next visit. */
export const territory: Habit = async (visit) => {
  if (!isOpen(Mod.Territory.View)) return;
  const [ctrl, data] = [TerritoryCtrl.Inst(), TerritoryData.Inst()];
  await visit.do(() => ctrl.SendTerritoryReqInfo());
  await visit.do(() => ctrl.SendTerritoryReqOpenUi());
  // Without a known price the fallback is Infinity, which no amount reaches, so nothing is bought.
  await visit.repeat(
    () => Item.GetNum(data.CfgOther?.bug_monster_item ?? 0) >= (data.GetBuyMonsterInfo()?.bug_price ?? Infinity),
    () => ctrl.SendTerritoryReqBuy(),
  );
  // One cart goes to a resource where neither side has anybody yet, so a resource already being
  // worked is passed over. The role's own id marks the land as the player's.
  await visit.repeat(
    () =>
      data.FreeBotNum > 0 && data.InfoItemList.find((one) => one.seq > 0 && one.defenderNum + one.attackerNum === 0),
    ({ index }) => ctrl.SendTerritoryReqFetchItem(RoleData.Inst().InfoRoleId, index, 1),
  );
};
