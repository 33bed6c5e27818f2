/** A colour as the drawing code takes it: 0xrrggbb. */
const rgb = (red: number, green: number, blue: number): number => (red << 16) | (green << 8) | blue;

/** Six lower-case hexadecimal digits without "#", as rich text wants them. */
export const colorText = (color: number): string => color.toString(16).padStart(6, '0');

/** The game's named colours. */
export const COLORS = {
  White: rgb(255, 255, 255),
  Black: rgb(0, 0, 0),
  Brown: rgb(73, 25, 20),
  Gray1: rgb(81, 81, 81),
  Gray2: rgb(180, 180, 180),
  Gray4: rgb(237, 237, 237),

  Yellow1: rgb(250, 231, 189),
  Yellow2: rgb(49, 23, 0),
  Yellow3: rgb(245, 173, 0),
  Yellow4: rgb(163, 135, 96),
  Yellow5: rgb(148, 79, 32),
  Yellow6: rgb(193, 147, 83),
  Yellow7: rgb(75, 53, 38),
  Yellow8: rgb(255, 221, 130),
  Yellow9: rgb(255, 234, 116),

  Red1: rgb(255, 58, 58),
  Red2: rgb(79, 4, 0),
  Red3: rgb(254, 79, 145),
  Red4: rgb(74, 0, 28),
  Red5: rgb(212, 47, 30),
  Red6: rgb(255, 150, 150),
  Red7: rgb(254, 84, 84),

  Green1: rgb(69, 190, 41),
  Green2: rgb(9, 47, 0),
  Green3: rgb(42, 141, 19),
  Green4: rgb(119, 227, 94),
  Green5: rgb(182, 252, 135),

  Blue1: rgb(21, 172, 215),
  Blue2: rgb(8, 100, 123),
  Blue3: rgb(0, 11, 47),
  Blue4: rgb(126, 238, 255),
  Blue5: rgb(103, 231, 255),

  Purple1: rgb(214, 87, 246),
  Purple2: rgb(47, 0, 45),
  Purple3: rgb(235, 173, 255),
  Purple4: rgb(244, 137, 255),
  Orange1: rgb(245, 114, 18),
  Orange2: rgb(204, 79, 21),

  /** By the hero's race. */
  HeroRace1: rgb(205, 238, 255),
  HeroRace2: rgb(170, 200, 252),
  HeroRace3: rgb(200, 168, 252),
  HeroRace4: rgb(238, 130, 218),
  HeroRace5: rgb(252, 99, 67),
  HeroRace6: rgb(220, 181, 110),
  HeroRace7: rgb(255, 228, 46),

  ShopMainBoxType0: rgb(32, 64, 101),
  ShopMainBoxType1: rgb(66, 32, 101),
  ShopMainBoxType2: rgb(80, 43, 31),
  MailTime: rgb(187, 59, 24),

  /** By the fish's quality. */
  FishQua1: rgb(77, 222, 176),
  FishQua2: rgb(89, 190, 254),
  FishQua3: rgb(209, 118, 255),
  FishQua4: rgb(254, 181, 77),
  FishQua5: rgb(255, 97, 116),
} as const;

/**
 * Follows the keys of `COLORS`, so a colour that is added there is at once a valid name and also
 * gets its text in `COLORSTR`, while code that uses a removed name stops compiling.
 * `Object.fromEntries` forgets which keys it was given, hence the cast below; it holds because
 * each entry keeps its name and only the value changes. For `Blue3`, `rgb(0, 11, 47)` is 0x000b2f,
 * which prints as 'b2f', and the padding in `colorText` makes it '000b2f'. Without that, colours
 * with little or no red would give texts shorter than six digits.
 */
export type ColorName = keyof typeof COLORS;

/** The same colours as texts, for rich text such as `<color=#{0}>{1}</color>`. */
export const COLORSTR = Object.fromEntries(
  Object.entries(COLORS).map(([name, color]) => [name, colorText(color)]),
) as Record<ColorName, string>;
