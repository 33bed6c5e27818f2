/*
 * Holds the one present for the first recharge: diamonds, gold and pieces of a hero.
 */
import { HeroId, ItemId, pieceOf } from './ids';
import { type ItemNum, item } from './row';
import { text } from './text';

/** The present for the first recharge. */
export interface FirstChargeTable {
  shouchong: { desc: string; reward_item: ItemNum[] }[];
}

/**
 * The description names the hero in words, the reward through `HeroId`; another hero means
 * changing both.
 */
export const shouchong: FirstChargeTable = {
  shouchong: [
    {
      desc: text(
        'shouchong_1_1_01',
        '首次充值任意金额，毁灭菇就是你的！',
        'Top up once, any amount, and Demise-shroom is yours!',
      ),
      reward_item: [item(ItemId.Diamond, 60), item(ItemId.Gold, 500), item(pieceOf(HeroId.HuiMieGu), 10)],
    },
  ],
};
