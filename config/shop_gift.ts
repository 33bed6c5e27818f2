import { ItemId, pieceOf } from './ids';
import { type Pack, contents } from './packs';
import type { ItemNum } from './row';
import { text } from './text';

/** Limited offers of the shop; `unlock_type` 0 always, 1 from a main stage, 2 from a role level. */
export interface ShopGiftTable {
  shop_gift: (Pack & {
    type: number;
    seq: number;
    unlock_type: number;
    unlock_pram: number;
    reward_item: ItemNum[];
    name: string;
  })[];
}

export const shop_gift: ShopGiftTable = {
  shop_gift: [
    {
      type: 0,
      seq: 0,
      unlock_type: 0,
      unlock_pram: 0,
      price: 60,
      discount: 500,
      name: text('shop_gift_0_0', '每日小礼', 'Little Treat'),
      reward_item: contents([
        [ItemId.Diamond, 50],
        [ItemId.Energy, 15],
      ]),
    },
    {
      type: 0,
      seq: 1,
      unlock_type: 0,
      unlock_pram: 0,
      price: 60,
      discount: 500,
      name: text('shop_gift_0_1', '金币口袋', 'Pocket of Gold'),
      reward_item: contents([
        [ItemId.Gold, 12000],
        [ItemId.Diamond, 100],
      ]),
    },
    {
      type: 1,
      seq: 0,
      unlock_type: 1,
      unlock_pram: 5,
      price: 180,
      discount: 600,
      name: text('shop_gift_1_0', '椰子援军', 'Coconut Relief'),
      reward_item: contents([
        [pieceOf(6), 25],
        [ItemId.Diamond, 300],
      ]),
    },
    {
      type: 1,
      seq: 1,
      unlock_type: 1,
      unlock_pram: 15,
      price: 300,
      discount: 600,
      name: text('shop_gift_1_1', '冰雪援军', 'Frosty Relief'),
      reward_item: contents([
        [pieceOf(13), 35],
        [ItemId.Diamond, 500],
      ]),
    },
    {
      type: 2,
      seq: 0,
      unlock_type: 2,
      unlock_pram: 10,
      price: 680,
      discount: 700,
      name: text('shop_gift_2_0', '园丁大礼', 'Gardener’s Best'),
      reward_item: contents([
        [ItemId.PurpleKey, 8],
        [ItemId.Diamond, 1200],
      ]),
    },
  ],
};
