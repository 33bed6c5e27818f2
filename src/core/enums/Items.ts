import { ItemId } from '../../../config/ids';
import { COLORS, colorText } from './Colors';

/** Items that the code names: the currencies and a few special ones. */
export enum CommonId {
  Gold = ItemId.Gold,
  Diamond = ItemId.Diamond,
  Exp = ItemId.Exp,
  /** Stamina. */
  Energy = ItemId.Energy,
  CelePoint = ItemId.CelePoint,
  TempleIntegral = ItemId.TemplePoint,
  WeekIntegral = ItemId.WeekPoint,
  DevilWarOrder = ItemId.DevilWarOrder,
  RedGem = ItemId.RedGem,
  ArenaPassItemId = ItemId.ArenaPassItem,
  /** The arena ticket: counted by the arena, not by the bag. */
  ArenaItemId = ItemId.ArenaTicket,
  HunShi = ItemId.HunShi,
  /** The omni card, taken as payment of an order. */
  WanNengKa = ItemId.OmniCard,
}

/** An item's quality. */
export enum ItemColor {
  None,
  Green,
  Blue,
  Purple,
  Yellow,
}

/** The table that holds an item; the tables are searched in this order. */
export enum ITEM_BIG_TYPE {
  OTHER,
  DEBRIS,
  GIFT,
  GENE,
  RANDOM_DNA,
  FISH,
}

/** How an item is drawn. */
export enum ITEM_SHOW_TYPE {
  NORMAL,
  /** A hero's piece, drawn with the hero's picture. */
  HERO_PIECE,
  FISH,
  FISH_TOOL,
  FISH_BAIT,
  WEAPON_CLIP,
}

export enum ITEM_TYPE {
  HERO_PIECE = 3,
  WEAPON_CLIP = 5,
  BOX = 11,
}

/** The text colour of each quality. */
export const QualityColor: Readonly<Record<ItemColor, number>> = {
  [ItemColor.None]: COLORS.White,
  [ItemColor.Green]: COLORS.Green1,
  [ItemColor.Blue]: COLORS.Blue1,
  [ItemColor.Purple]: COLORS.Purple1,
  [ItemColor.Yellow]: COLORS.Yellow3,
};

/** The outline colour of each quality. */
export const QualityColorOL: Readonly<Record<ItemColor, number>> = {
  [ItemColor.None]: COLORS.White,
  [ItemColor.Green]: COLORS.Green2,
  [ItemColor.Blue]: COLORS.Blue3,
  [ItemColor.Purple]: COLORS.Purple2,
  [ItemColor.Yellow]: COLORS.Yellow2,
};

const texts = (colors: Readonly<Record<ItemColor, number>>): Readonly<Record<ItemColor, string>> => ({
  [ItemColor.None]: colorText(colors[ItemColor.None]),
  [ItemColor.Green]: colorText(colors[ItemColor.Green]),
  [ItemColor.Blue]: colorText(colors[ItemColor.Blue]),
  [ItemColor.Purple]: colorText(colors[ItemColor.Purple]),
  [ItemColor.Yellow]: colorText(colors[ItemColor.Yellow]),
});

export const QualityColorStr = texts(QualityColor);
export const QualityColorOLStr = texts(QualityColorOL);

/** A skill's quality → its frame in the common atlas. */
export const SkillBgQuaCfg: Readonly<Record<number, string>> = { 1: 'PinZhi1', 2: 'PinZhi2', 3: 'PinZhi3' };
