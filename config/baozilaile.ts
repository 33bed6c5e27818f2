import { ItemId, pieceOf } from './ids';
import { type ItemNum, item } from './row';

/** Rewards for invited friends; `type` is the row's bit in the claimed flags. */
export interface InviteTable {
  reward: { type: number; invitation_friend_num: number; reward_item: ItemNum }[];
}

export const baozilaile: InviteTable = {
  reward: [
    { type: 0, invitation_friend_num: 1, reward_item: item(ItemId.Diamond, 50) },
    { type: 1, invitation_friend_num: 3, reward_item: item(ItemId.BlueKey, 2) },
    { type: 2, invitation_friend_num: 5, reward_item: item(pieceOf(6), 10) },
    { type: 3, invitation_friend_num: 10, reward_item: item(ItemId.PurpleKey, 2) },
  ],
};
