/*
 * Draws each item that the code knows by name once, and hands that picture out under the paths
 * that the rest of the program asks for. The table of names is typed by the keys of ItemId, so a
 * new id without a picture, or a picture without an id, does not compile. From it comes one list
 * of ids with their pictures, and both exported tables are built from that list when the module
 * loads. A change to one entry of the table therefore shows in the item icon and in both currency
 * sizes.
 */
import { ItemId } from '../config/ids';
import { badge, layer, type Picture, type Pictures, picture } from './Picture';

/** The items that the code knows by name. */
const named: Record<keyof typeof ItemId, Picture> = {
  Gold: picture('coin'),
  Diamond: picture('gem-stone'),
  Exp: picture(layer('own:level'), layer('star', { y: 0.48, size: 0.6 })),
  Energy: picture('high-voltage'),
  GreenKey: picture(layer('old-key', { hue: 70 })),
  BlueKey: picture(layer('old-key', { hue: 170 })),
  PurpleKey: picture(layer('old-key', { hue: 235 })),
  SevenDayPoint: picture('own:calendar', layer('star', { y: 0.64, size: 0.5 })),
  CelePoint: picture('party-popper'),
  GeneMaterial: picture('test-tube'),
  TemplePoint: picture('amphora'),
  WeekPoint: picture('sports-medal'),
  GeneCrystal: picture(layer('own:crystal', { hue: 190 })),
  GeneCore: picture('dna'),
  DevilWarOrder: picture('scroll', badge('own:horns')),
  Pickaxe: picture('pick'),
  Drill: picture('own:drill'),
  Bomb: picture('bomb'),
  RedGem: picture(layer('gem-stone', { hue: 150 })),
  ArenaPassItem: picture('rosette', layer('crossed-swords', { size: 0.5 })),
  CultivateCoin: picture(layer('coin', { hue: 60 }), layer('seedling', { y: 0.46, size: 0.5 })),
  Seedling: picture('potted-plant'),
  ArenaTicket: picture('admission-tickets', badge('crossed-swords')),
  HunShi: picture('nazar-amulet'),
  HunTicket: picture(layer('ticket', { hue: 220 }), layer('nazar-amulet', { size: 0.4 })),
  HunCoin: picture(layer('coin', { hue: 290 }), badge('dagger', { size: 0.56, x: 0.7, y: 0.7 })),
  HunCrystal: picture(layer('own:crystal', { hue: 300 }), badge('nazar-amulet')),
  HunDust: picture(layer('amphora', { hue: 180, y: 0.56, size: 0.88 }), layer('sparkles', { y: 0.2, size: 0.44 })),
  DrawTicket: picture('ticket', badge('star')),
  CartPart: picture('wheel'),
  TerritoryTicket: picture(layer('admission-tickets', { hue: 130 }), badge('house')),
  Bread: picture('bread'),
  FishCoin: picture(layer('coin', { hue: 150 }), layer('fish', { size: 0.56 })),
  FishOrderTicket: picture('receipt', badge('tropical-fish')),
  ResearchNote: picture('notebook', badge('microscope')),
  OmniCard: picture('joker'),
  GreenPiece: picture(layer('own:shard', { hue: 55 }), layer('red-question-mark', { size: 0.5 })),
  BluePiece: picture(layer('own:shard', { hue: 170 }), layer('red-question-mark', { size: 0.5 })),
  PurplePiece: picture(layer('own:shard', { hue: 230 }), layer('red-question-mark', { size: 0.5 })),
  OverflowBox: picture(layer('own:chest', { hue: 290 }), layer('ticket', { y: 0.68, size: 0.5 })),
  WeaponChest: picture(layer('own:chest', { hue: -20 }), layer('dagger', { x: 0.5, y: 0.5, size: 0.6 })),
};

/**
 * Object.entries gives its keys as plain strings, so the cast brings back what the type of the
 * table already ensures. The paths below are made from the value of the id and not from its name,
 * so renaming an item changes no path, while changing its value changes all of them.
 */
const ids = Object.entries(named).map(([name, of]) => ({ id: ItemId[name as keyof typeof ItemId], of }));

/**
 * The picture goes in as it is, with no size added here. Two names with the same id would give the
 * same path, and the later one in the table would win without an error.
 */
export const itemPictures: Pictures = Object.fromEntries(ids.map(({ id, of }) => [`loader/icon/item/${id}`, of]));

/** Beside amounts: on buttons and in the currency bar, in texts, and on cards. */
export const currencyPictures: Pictures = Object.fromEntries(
  ids.flatMap(({ id, of }): [string, Picture][] => [
    [`CommonCurrency/Big${id}`, { ...of, size: [60, 60], also: [`CommonAtlas/Item${id}`] }],
    [`CommonCurrency/Small${id}`, { ...of, size: [36, 36] }],
  ]),
);
