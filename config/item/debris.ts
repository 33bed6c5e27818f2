/*
 * Builds the items that stand for a piece of any hero of one colour. Each short record becomes a
 * full row through itemRow, and keyed files the rows by id.
 */
import { Way } from '../getway_cfg';
import { ItemId } from '../ids';
import { list } from '../row';
import { text } from '../text';
import { itemRow, type ItemTable, ItemType, keyed } from './row';

/**
 * Made once and shared, so the three rows use one text key.
 */
const ABOUT = text(
  'item_about_any_piece',
  '随机获得一位同色英雄的碎片。',
  'Turns into shards of one hero of its color.',
);

/** Pieces of any hero of a colour. */
export const debris: ItemTable = keyed(
  [
    { id: ItemId.GreenPiece, quality: 1, sc: '绿色英雄碎片', en: 'Green Hero Shard' },
    { id: ItemId.BluePiece, quality: 2, sc: '蓝色英雄碎片', en: 'Blue Hero Shard' },
    { id: ItemId.PurplePiece, quality: 3, sc: '紫色英雄碎片', en: 'Purple Hero Shard' },
  ].map(({ id, quality, sc, en }) =>
    itemRow(id, quality, [sc, en], {
      description: ABOUT,
      item_type: ItemType.AnyPiece,
      get_way: list(Way.Shop, Way.Dungeons),
    }),
  ),
);
