/*
 * Defines the boxes that hold other items. Each source line names a box, its contents and, where
 * needed, how many of them it gives; the mapping at the end turns the lines into item rows keyed
 * by id.
 */
import { HEROES, Quality } from '../hero/roster';
import { WEAPONS } from '../hero/weapons';
import { ItemId, pieceOf, weaponPieceOf } from '../ids';
import { type ItemNum, item } from '../row';
import { text } from '../text';
import { RandomGene } from './random_dna';
import { itemRow, type ItemRow, type ItemTable, ItemType, keyed } from './row';

/** Boxes by what they are for. */
export const GiftId = {
  GreenHeroes: 60001,
  BlueHeroes: 60002,
  PurpleHeroes: 60003,
  Overflow: ItemId.OverflowBox,
  ArenaOverflow: 60005,
  CaveOverflow: 60006,
  FishOverflow: 60007,
  GeneBox: 60012,
  WeaponChest: ItemId.WeaponChest,
} as const;

/**
 * One entry per hero of the given quality, each with the same amount. The list follows the roster,
 * so a new hero joins the box of its colour by itself.
 */
const piecesOf = (quality: Quality, num: number): ItemNum[] =>
  HEROES.filter((hero) => hero.quality === quality).map((hero) => item(pieceOf(hero.id), num));

/**
 * Leave rand_num out for a box that gives everything it holds.
 */
type Source = readonly [
  id: number,
  color: number,
  sc: string,
  en: string,
  aboutSc: string,
  aboutEn: string,
  gift: ItemNum[],
  rand_num?: number,
];

const rows: readonly Source[] = [
  [
    GiftId.GreenHeroes,
    1,
    '绿色英雄箱',
    'Green Hero Box',
    '随机获得一位绿色英雄的碎片。',
    'Shards of one green hero.',
    piecesOf(Quality.Green, 10),
    1,
  ],
  [
    GiftId.BlueHeroes,
    2,
    '蓝色英雄箱',
    'Blue Hero Box',
    '随机获得一位蓝色英雄的碎片。',
    'Shards of one blue hero.',
    piecesOf(Quality.Blue, 10),
    1,
  ],
  [
    GiftId.PurpleHeroes,
    3,
    '紫色英雄箱',
    'Purple Hero Box',
    '随机获得一位紫色英雄的碎片。',
    'Shards of one purple hero.',
    piecesOf(Quality.Purple, 5),
    1,
  ],
  [
    GiftId.Overflow,
    2,
    '战令宝箱',
    'Pass Chest',
    '战令满级后的额外奖励。',
    'For every level beyond the last.',
    [item(ItemId.Gold, 2000), item(ItemId.GreenPiece, 8), item(ItemId.BluePiece, 3)],
  ],
  [
    GiftId.ArenaOverflow,
    2,
    '竞技场宝箱',
    'Arena Chest',
    '竞技场通行证满级后的额外奖励。',
    'For every level beyond the last.',
    [item(ItemId.Gold, 1500), item(ItemId.BluePiece, 4), item(ItemId.PurplePiece, 1)],
  ],
  [
    GiftId.CaveOverflow,
    2,
    '矿洞宝箱',
    'Cave Chest',
    '挖到最深之后的额外奖励。',
    'For digging deeper than deep.',
    [item(ItemId.RedGem, 10), item(ItemId.Pickaxe, 10)],
  ],
  [
    GiftId.FishOverflow,
    2,
    '渔夫宝箱',
    'Fisher’s Chest',
    '钓满之后的额外奖励。',
    'For every fish beyond the last prize.',
    [item(ItemId.FishCoin, 50), item(ItemId.Bread, 10)],
  ],
  [
    GiftId.GeneBox,
    3,
    '基因礼盒',
    'Gene Box',
    '打开获得随机基因。',
    'Holds genes of all kinds.',
    [item(RandomGene.Blue, 1), item(RandomGene.Purple, 1)],
  ],
  [
    GiftId.WeaponChest,
    3,
    '武器自选箱',
    'Weapon Chest',
    '任选一种武器碎片。',
    'Choose the fragments of one weapon.',
    [...WEAPONS.keys()].map((hero) => item(weaponPieceOf(hero), 10)),
    1,
  ],
];

/**
 * The default for rand_num can read contents because contents stands before it in the pattern. The
 * Pass Chest names no number and holds three entries, so it gets 3, while the Green Hero Box
 * states 1 and gives one entry of its list. The default applies to undefined only, so a written 0
 * would stay 0.
 */
export const gift: ItemTable = keyed(
  rows.map(([id, color, sc, en, aboutSc, aboutEn, contents, rand_num = contents.length]): ItemRow =>
    itemRow(id, color, [sc, en], {
      description: text(`item_about_${id}`, aboutSc, aboutEn),
      item_type: ItemType.Box,
      gift: contents,
      rand_num,
    }),
  ),
);
