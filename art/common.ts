/*
 * Builds the table of pictures shared by many screens, keyed by resource path. Small helpers turn
 * a size, a plate and some layers into a picture; two fixed tables, one of quality shades and one
 * of race signs, are then expanded into numbered entries. The signs are defined once under short
 * names and enter the final table again with a "sign/" prefix. Everything is computed when the
 * module loads, so the tables have to stand above the final object that reads them.
 */
import { layer, type Picture, type Pictures, picture } from './Picture';
import { color, type Plate, type SignName } from './theme';
import { leaves } from './windows';

/**
 * The size is written after the spread, so it replaces whatever size the picture already had. A
 * single number gives a square, 48 becoming [48, 48], while a pair such as [90, 40] is kept. The
 * result is a new object, so resizing one entry leaves its source as it was.
 */
const sized = (side: number | [number, number], of: Picture): Picture => ({
  ...of,
  size: typeof side === 'number' ? [side, side] : side,
});
/**
 * Layers are gathered from the remaining arguments, so a call without them gives an empty list and
 * the bare plate.
 */
const plate = (size: [number, number], of: Plate, ...layers: Picture['layers']): Picture => ({
  size,
  plate: of,
  layers,
});

/** Signs that every package may use. */
export const signPictures: Record<SignName, Picture> = {
  close: picture('own:close'),
  back: picture('own:back'),
  next: picture('own:next'),
  help: picture('own:help'),
  plus: picture('own:plus'),
  minus: picture('own:minus'),
  max: picture('own:max'),
  min: picture('own:min'),
  refresh: picture('own:refresh'),
  check: picture('own:check'),
  checkOn: picture('own:checkOn'),
  radio: picture('own:radio'),
  tick: picture('own:tick'),
  cross: picture('cross-mark'),
  redDot: picture('own:redDot'),
  lock: picture('locked'),
  arrowUp: picture('own:arrowUp'),
  arrowDown: picture('own:arrowDown'),
  arrowNext: picture('own:arrowNext'),
  drop: picture('own:drop'),
  clock: picture('stopwatch'),
  sound: picture('speaker-high-volume'),
  music: picture('musical-notes'),
  advert: picture('own:advert'),
  finger: picture('own:finger'),
  chest: picture('own:chest'),
  chestOpen: picture('own:chestOpen'),
  gift: picture('wrapped-gift'),
  heart: picture('red-heart'),
  star: picture('star'),
  sword: picture('crossed-swords'),
  shield: picture('shield'),
  trophy: picture('trophy'),
  crown: picture('crown'),
  flag: picture('triangular-flag'),
  info: picture('information'),
  search: picture('magnifying-glass-tilted-left'),
  edit: picture('pencil'),
  copy: picture('clipboard'),
  bell: picture('bell'),
  gear: picture('gear'),
  mail: picture('envelope'),
  friends: picture('handshake'),
  person: picture('own:person'),
  chat: picture('speech-balloon'),
  calendar: picture('own:calendar'),
  key: picture('key'),
  coin: picture('coin'),
  gem: picture('gem-stone'),
  energy: picture('high-voltage'),
  exp: picture('sparkles'),
};

/** Qualities 0 to 4: fill, edge, shine. */
const QUALITY = [
  [0xe3dccd, 0xa89f8d, 0xf3efe6],
  [0xbfe6a0, 0x58a53a, 0xdcf5c8],
  [0xa9cbf3, 0x4a7fc4, 0xcfe3fa],
  [0xd5b8f5, 0x8a55c8, 0xe9d8fb],
  [0xffdf8f, 0xd98a1c, 0xfff0c2],
] as const;
/**
 * The row number becomes the end of the key: 'CommonAtlas/PinZhi' gives PinZhi0 to PinZhi4.
 * Reordering the shades would therefore recolour existing paths, and a further row would add a key
 * to every family built here. Callers may ignore shades they don't need, as the progress bar
 * ground does with fill and shine.
 */
const perQuality = (name: string, make: (fill: number, edge: number, shine: number) => Picture): Pictures =>
  Object.fromEntries(QUALITY.map((shades, at) => [`${name}${at}`, make(shades[0], shades[1], shades[2])]));

/**
 * Takes its three shades in the order of a quality row, so it can be handed over as the callback
 * itself.
 */
const slot = (fill: number, edge: number, shine: number): Picture =>
  plate([112, 112], { radius: 16, fill, edge: { color: edge, width: 5 }, line: { color: shine, width: 3, inset: 0 } });
/**
 * Edge and base share one colour and so read as a single rim that is thicker below. The entry
 * HeroBgZhuanWu repeats this size, radius and rim by hand with colours of its own; change both
 * together to keep the cards alike.
 */
const card = (fill: number, edge: number, shine: number): Picture =>
  plate([152, 200], {
    radius: 18,
    fill,
    edge: { color: edge, width: 5 },
    base: { color: edge, height: 5 },
    line: { color: shine, width: 3, inset: 0 },
  });

/** The seven kinds of plants: of force, water, dark, poison, fire, earth and light. */
export const RACES = [
  ['crossed-swords', 0xd9b48a],
  ['droplet', 0xbfe4ff],
  ['crescent-moon', 0x4a3a78],
  ['skull', 0x9bd05a],
  ['fire', 0xffe0a8],
  ['mountain', 0xd8bd8c],
  ['sun', 0xfff2b0],
] as const;
/**
 * A radius of 24 on a side of 48 makes the plate a full circle.
 */
const race = (at: number): Picture => {
  // An index outside the table falls back to the first race instead of failing. The calls below
  // take their index from the table itself and so don't reach the fallback.
  const [sign, ground] = RACES[at] ?? RACES[0];
  return plate(
    [48, 48],
    { radius: 24, fill: ground, edge: { color: color.brown, width: 3 } },
    layer(sign, { size: 0.66 }),
  );
};

/**
 * Spreads and single entries share one object, so of two equal keys the later wins silently. Races
 * count from 0 in the table but from 1 in the paths: index 0 becomes HeroAttr1 and also answers to
 * cell_race_1.
 */
export const commonPictures: Pictures = {
  ...Object.fromEntries(Object.entries(signPictures).map(([name, of]) => [`sign/${name}`, of])),
  ...perQuality('CommonAtlas/PinZhi', slot),
  ...perQuality('CommonAtlas/HeroBgPinZhi', card),
  'CommonAtlas/HeroBgZhuanWu': plate([152, 200], {
    radius: 18,
    fill: 0xff9f5a,
    edge: { color: 0xb5391c, width: 5 },
    base: { color: 0xb5391c, height: 5 },
    line: { color: 0xffe27a, width: 4, inset: 1 },
  }),
  ...perQuality('CommonAtlas/TuBiaoDi', (fill, edge) =>
    plate([96, 96], { radius: 48, fill, edge: { color: edge, width: 5 } }, layer('own:halo', { alpha: 0.5 })),
  ),
  'HeroInfo/TuBiaoDiWu': plate([96, 96], { radius: 48, fill: 0x1c1730, edge: { color: 0x6a5f96, width: 5 } }),
  ...perQuality('CommonItem/JinDuTiaoDi', (_, edge) =>
    plate([132, 28], { radius: 12, fill: 0x5d4530, edge: { color: edge, width: 4 } }),
  ),
  // The same sign stands for the ground that strengthens a race.
  ...Object.fromEntries(
    RACES.map((_, at) => [
      `CommonAtlas/HeroAttr${at + 1}`,
      { ...race(at), also: [`loader/scene/cell/cell_race_${at + 1}`] },
    ]),
  ),
  'CommonAtlas/Leaves': leaves,
  'CommonAtlas/TiLi1': sized(48, picture('high-voltage')),
  'CommonAtlas/TiLi2': sized(48, picture(layer('high-voltage', { sat: 0, light: 0.8 }))),
  'CommonAtlas/GuangGao': sized(44, picture('own:advert')),
  'CommonAtlas/DaGuangGao': sized(72, picture('own:advert')),
  'CommonAtlas/JianTouLv': sized(36, picture('own:arrowUp')),
  'CommonAtlas/JianTouHong2': sized(36, picture('own:arrowDown')),
  'CommonAtlas/SuiPian': sized(40, picture('own:shard')),
  'CommonAtlas/S': sized(40, picture('own:letterS')),
  'CommonAtlas/Max': sized([90, 40], picture(layer('own:maxTag', { size: 2.2 }))),
  'CommonItem/TouXiangDaXiao': sized(100, picture('own:person')),
  'CommonCurrency/DengJi': sized(56, picture('own:level')),
  'CommonComboBox/XiaLa': sized(32, picture('own:drop')),
};
