/*
 * Lists the game club's welcome gift and five sign-in rewards as fixed rows, with their items
 * built by `item`.
 */
import { ItemId } from './ids';
import { type ItemNum, item } from './row';

/** The game club: a welcome and the rewards for days signed in. */
export interface GameCircleTable {
  new: { item: ItemNum[] }[];
  /**
   * `ceq` counts rows while `day` counts days, so the third row is for day 7.
   */
  sign_in: { ceq: number; day: number; item: ItemNum[] }[];
}

export const game_circle: GameCircleTable = {
  new: [{ item: [item(ItemId.Diamond, 50), item(ItemId.Gold, 1000)] }],
  sign_in: [
    { ceq: 1, day: 1, item: [item(ItemId.Gold, 1000)] },
    { ceq: 2, day: 3, item: [item(ItemId.Diamond, 30)] },
    { ceq: 3, day: 7, item: [item(ItemId.GreenKey, 3)] },
    { ceq: 4, day: 15, item: [item(ItemId.BlueKey, 2)] },
    { ceq: 5, day: 30, item: [item(ItemId.PurpleKey, 2)] },
  ],
};
