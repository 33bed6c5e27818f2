/*
 * Lists the shop's limited gifts in five types, each with its own condition for unlocking. One
 * call of `gifts` per type takes that condition and short tuples, numbers them from 0, registers
 * their names and builds their rewards with `contents`. The results are spread into one flat list,
 * where `type` and `seq` together mark a gift.
 */
import { GiftType, GiftUnlock } from '../src/core/enums/Shop';
import type { Price } from './chongzhireward_spid';
import { ItemId } from './ids';
import { GiftId } from './item/gift';
import { RandomGene } from './item/random_dna';
import { type Contents, type Pack, contents } from './packs';
import type { ItemNum } from './row';
import { text } from './text';

/**
 * The shop's gifts for a limited time; those of a type are sold one after the other. The shelf shows the second reward,
 * of the daily gifts the last one.
 */
export interface ShopGiftTable {
  shop_gift: (Pack & {
    type: GiftType;
    seq: number;
    unlock_type: GiftUnlock;
    /**
     * The number that `unlock_type` is measured against; all gifts of one call share it.
     */
    unlock_pram: number;
    reward_item: ItemNum[];
    name: string;
  })[];
}

/**
 * The order of `rewards` matters, since the shelf picks one by position. Diamonds come first and
 * so are not the one shown: "Blue Backup" shows its 6 `BlueHeroes`, the daily "Little Treat" its
 * 60 energy.
 */
type Gift = readonly [sc: string, en: string, price: Price, discount: number, rewards: Contents];

const { Diamond, Gold, Energy, BlueKey, PurpleKey, GeneMaterial, OmniCard } = ItemId;

/**
 * The text id is made of type and position, so moving a gift within its type gives its name
 * another id. A second call for the same type would start at 0 again, and `text` would throw on an
 * id that already has other words.
 */
const gifts = (type: GiftType, unlock_type: GiftUnlock, unlock_pram: number, ...all: readonly Gift[]) =>
  all.map(([sc, en, price, discount, rewards], seq) => ({
    type,
    seq,
    unlock_type,
    unlock_pram,
    price,
    discount,
    name: text(`shop_gift_${type}_${seq}`, sc, en),
    reward_item: contents(rewards),
  }));

/**
 * In each type with two gifts, the second costs more and shows a larger saving than the first, as
 * in `Genes`: 180 with 500, then 450 with 600.
 */
export const shop_gift: ShopGiftTable = {
  shop_gift: [
    ...gifts(
      GiftType.Daily,
      GiftUnlock.StagePassed,
      3,
      [
        '每日小礼',
        'Little Treat',
        60,
        400,
        [
          [Diamond, 120],
          [OmniCard, 60],
          [Energy, 60],
        ],
      ],
      [
        '金币口袋',
        'Pocket of Gold',
        120,
        500,
        [
          [Diamond, 200],
          [Gold, 30000],
        ],
      ],
    ),
    ...gifts(
      GiftType.Heroes,
      GiftUnlock.StageReached,
      5,
      [
        '蓝色援军',
        'Blue Backup',
        180,
        500,
        [
          [Diamond, 300],
          [GiftId.BlueHeroes, 6],
        ],
      ],
      [
        '援军大队',
        'The Cavalry',
        300,
        600,
        [
          [Diamond, 500],
          [GiftId.BlueHeroes, 12],
          [BlueKey, 2],
        ],
      ],
    ),
    ...gifts(
      GiftType.Legends,
      GiftUnlock.PurpleHeroes,
      2,
      [
        '花园传奇',
        'Garden Legends',
        300,
        600,
        [
          [Diamond, 500],
          [GiftId.PurpleHeroes, 6],
        ],
      ],
      [
        '园丁大礼',
        'Gardener’s Best',
        680,
        700,
        [
          [Diamond, 1200],
          [GiftId.PurpleHeroes, 12],
          [PurpleKey, 3],
        ],
      ],
    ),
    ...gifts(
      GiftType.Genes,
      GiftUnlock.StageReached,
      1,
      [
        '基因补给',
        'Gene Supplies',
        180,
        500,
        [
          [Diamond, 300],
          [RandomGene.Purple, 3],
          [GeneMaterial, 300],
        ],
      ],
      [
        '基因珍藏',
        'Prize Genes',
        450,
        600,
        [
          [Diamond, 700],
          [RandomGene.Yellow, 3],
          [GeneMaterial, 800],
        ],
      ],
    ),
    ...gifts(GiftType.BeforeGenes, GiftUnlock.StagePassed, 3, [
      '钥匙串',
      'Bunch of Keys',
      120,
      600,
      [
        [Diamond, 180],
        [BlueKey, 3],
      ],
    ]),
  ],
};
