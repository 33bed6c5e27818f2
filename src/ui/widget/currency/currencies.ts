import { Singleton } from '../../../core/base/Singleton';
import { Cfg } from '../../../core/config/Cfg';
import { CommonId } from '../../../core/enums/Items';
import { Views } from '../../../core/mod/Views';
import { Item } from '../../../core/model/Item';
import { Outside } from '../../../core/model/Outside';
import { RoleData } from '../../../core/model/RoleData';
import { sendRoleSettings } from '../../../core/model/roleRequests';
import { Language } from '../../../core/text/Language';
import type { ArenaItemBuyViewParam } from './ArenaItemBuyView';
import { Supplies } from './Supplies';

/** What a currency's bar does beyond showing how many the player holds. */
export interface CurrencyKind {
  /** Counts in place of the bag. */
  held?(): number;
  /** So many come by themselves; shown behind the amount. */
  cap?(): number;
  /** When the next one comes, in server seconds. */
  nextTime?(): number;
  /** That moment is there: asks the server for fresh values. */
  refresh?(): void;
  /** A record whose changes the bar shows, beside those of the bag. */
  changes?(): object;
  /** The plus button; false when there is nothing to offer. */
  add?(): boolean;
}

const ENERGY: CurrencyKind = {
  cap: () => RoleData.Inst().CfgPlayerLevelOtherPowerMax(),
  nextTime: () => RoleData.Inst().InfoRoleEnergyUpTime,
  refresh: () => sendRoleSettings([]),
  changes: () => RoleData.Inst().FlushData,
  add() {
    RoleData.Inst().AskForDueEnergy();
    Views.Inst().OpenView('EnergyBuyView');
    return true;
  },
};

const DIAMOND: CurrencyKind = {
  add() {
    Views.Inst().OpenView('ShopView');
    Outside.Inst().FlushMainMenu();
    return true;
  },
};

const ARENA_TICKET: CurrencyKind = {
  cap: () => Cfg.CfgArena?.other[0]?.challenge_item_max ?? 0,
  changes: () => Supplies.Inst().bought,
  add() {
    const supplies = Supplies.Inst();
    if (supplies.ticketsLeft <= 0) {
      Views.Inst().Center(Language.Arena.tips15);
      return false;
    }
    const param: ArenaItemBuyViewParam = {
      item: Item.Create({ item_id: CommonId.ArenaItemId, num: 1 }, { is_num: true }),
      price: Cfg.CfgArena?.other[0]?.challenge_item_price ?? 0,
      money_item_id: CommonId.Diamond,
      buyFunc: (count) => count > 0 && supplies.BuyTickets(count),
      maxNum: supplies.ticketsLeft,
    };
    Views.Inst().OpenView('ArenaItemBuyView', param);
    return true;
  },
};

/** The currencies that do more than being counted, by item. A feature adds its own. */
export class Currencies extends Singleton {
  readonly kinds = new Map<number, CurrencyKind>([
    [CommonId.Energy, ENERGY],
    [CommonId.Diamond, DIAMOND],
    [CommonId.ArenaItemId, ARENA_TICKET],
  ]);
}
