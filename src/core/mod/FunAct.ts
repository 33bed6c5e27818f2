import { Mod } from './Mod';

/** Where an unlock notice flies to: a button of the main screen, in the group `type`. */
export interface FunActRow {
  /** A picture of the package "FunUnlock". */
  readonly icon: string;
  readonly mod_key: number;
  readonly type: 1 | 2 | 3;
}

/** One for each module whose opening is announced. */
export const FunAct: readonly FunActRow[] = [
  { icon: 'YouQianHua', mod_key: Mod.SavingPot.View, type: 1 },
  { icon: 'RiQian', mod_key: Mod.OpenServiceSevenDay.View, type: 2 },
  { icon: 'MiaoBiao', mod_key: Mod.PlaceReturns.View, type: 2 },
  { icon: 'JiJinTuBiao', mod_key: Mod.GrowPass.View, type: 2 },
  { icon: 'KaPai', mod_key: Mod.SevenDayHero.View, type: 2 },
  { icon: 'ZhangJieLiBao', mod_key: Mod.Shop.SaleGift, type: 3 },
];
