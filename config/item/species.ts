/**
 * Holds the source lists for fishing and the functions that turn a place in a list into an item
 * id. The fish are written per island and flattened into SPECIES, where the position becomes the
 * fish's number. Tools, grades, skins and baits are numbered by position as well, so new entries
 * belong at the end of a list if existing numbers are to keep their meaning.
 */
export enum FishType {
  Abyssal = 1,
  Freshwater,
  Tropical,
  Creature,
}

/** Every fish; its number, from 1, is its place in the box and in the handbook. */
export interface Species {
  /** Names its picture. */
  key: string;
  /**
   * Counted from 1, in the order of WATERS.
   */
  island: number;
  type: FishType;
  /** 1 common to 4 rare. */
  quality: number;
  /** Centimetres of a small one. */
  length: number;
  name: readonly [sc: string, en: string];
  about: readonly [sc: string, en: string];
}

/**
 * Lets the lines below use the bare names. It reads the enum at run time, so FishType cannot
 * become a const enum.
 */
const { Abyssal, Freshwater, Tropical, Creature } = FishType;

/**
 * Quality and length are both plain numbers side by side; swapping them would still compile.
 */
type Line = readonly [
  key: string,
  type: FishType,
  quality: number,
  length: number,
  sc: string,
  en: string,
  aboutSc: string,
  aboutEn: string,
];

/** By island, the common ones first. */
const WATERS = [
  [
    ['carp', Freshwater, 1, 12, '小鲫鱼', 'Little Carp', '每位渔夫的第一条鱼。', 'Every angler’s first friend.'],
    ['perch', Freshwater, 1, 16, '条纹鲈', 'Stripy Perch', '坚信条纹显瘦。', 'Is sure that stripes are slimming.'],
    ['goldfish', Freshwater, 2, 9, '金鱼', 'Goldfish', '上次被钓的事已经忘了。', 'Has forgotten the last time.'],
    ['catfish', Freshwater, 2, 34, '胡子鲶', 'Catfish', '胡子是真的，别拽。', 'The whiskers are real. Don’t pull.'],
    ['frog', Creature, 3, 8, '荷叶蛙', 'Lily Frog', '亲它也不会变成王子。', 'Not a prince. We have checked.'],
    ['koi', Freshwater, 4, 42, '锦鲤', 'Lucky Koi', '见者好运。', 'Brings luck, if not to itself.'],
  ],
  [
    ['crab', Creature, 1, 10, '横行蟹', 'Sidestep Crab', '从不走正路。', 'Never gets straight to the point.'],
    ['clown', Tropical, 1, 8, '小丑鱼', 'Reef Clown', '只会讲一个笑话。', 'Knows exactly one joke.'],
    ['tang', Tropical, 2, 18, '蓝吊', 'Blue Tang', '很蓝，但不忧郁。', 'Blue, but cheerful about it.'],
    ['butterfly', Tropical, 2, 14, '蝴蝶鱼', 'Butterflyfish', '还在学飞。', 'Still learning to fly.'],
    ['puffer', Tropical, 3, 20, '河豚', 'Puffer', '一生气就变圆。', 'Takes everything personally.'],
    ['octopus', Creature, 4, 46, '害羞章鱼', 'Shy Octopus', '八只手都捂着脸。', 'Eight arms, and too shy to wave.'],
  ],
  [
    ['shrimp', Creature, 1, 6, '荧光虾', 'Glow Shrimp', '自带小夜灯。', 'Its own night light.'],
    ['lantern', Abyssal, 1, 10, '灯笼鱼', 'Lanternfish', '从不关灯。', 'Always leaves the lights on.'],
    ['parrot', Tropical, 2, 28, '鹦鹉鱼', 'Parrotfish', '一句话也不会学。', 'Won’t repeat a word you say.'],
    ['lobster', Creature, 2, 26, '大钳龙虾', 'Clapper Lobster', '鼓掌最响。', 'The loudest applause in the sea.'],
    ['jelly', Creature, 3, 22, '月亮水母', 'Moon Jelly', '没有烦恼，也没有脑袋。', 'No worries. No brain, either.'],
    ['angler', Abyssal, 4, 38, '琵琶鱼', 'Anglerfish', '同行，幸会。', 'A colleague.'],
  ],
  [
    ['hatchet', Abyssal, 1, 7, '银斧鱼', 'Hatchetfish', '砍不了柴。', 'No use for firewood.'],
    ['squid', Creature, 1, 30, '墨墨乌贼', 'Inky Squid', '一肚子墨水。', 'Has a novel in it somewhere.'],
    ['blob', Abyssal, 2, 24, '水滴鱼', 'Blobfish', '在家里可好看了。', 'Looks much better at home.'],
    ['turtle', Creature, 3, 70, '老海龟', 'Old Turtle', '不着急，真的。', 'In no hurry since 1897.'],
    ['shark', Abyssal, 3, 140, '牙牙鲨', 'Toothy Shark', '每天刷牙三小时。', 'Brushes for three hours a day.'],
    ['whale', Creature, 4, 320, '歌唱鲸', 'Singing Whale', '只唱低音。', 'Takes requests, in a very deep voice.'],
  ],
] as const satisfies readonly (readonly Line[])[];

/**
 * The union of the literal keys in WATERS. It depends on "as const" there; without it the keys
 * would widen to string.
 */
export type SpeciesKey = (typeof WATERS)[number][number][0];

/**
 * The islands run on without a gap: the carp is number 1, the crab, first of the second island, is
 * 7, and the whale is 24. A fish added to an earlier island moves every later number, and with it
 * the item id and the text key.
 */
export const SPECIES: readonly (Species & { key: SpeciesKey })[] = WATERS.flatMap((lines, at) =>
  lines.map(([key, type, quality, length, sc, en, aboutSc, aboutEn]) => ({
    key,
    island: at + 1,
    type,
    quality,
    length,
    name: [sc, en],
    about: [aboutSc, aboutEn],
  })),
);

/**
 * Takes the number from 1, so the first fish is 28001.
 */
export const fishItem = (fish: number): number => 28000 + fish;
/**
 * The tool counts from 1 and the grade from 0: the Master Rod is 28100 + 10 + 3 = 28113. A fifth
 * tool would start at 28150, and its grade 1 would meet the first skin at 28151.
 */
export const toolItem = (tool: number, grade: number): number => 28100 + tool * 10 + grade;
/**
 * Room for 49 skins; number 50 would be 28200, the id of the first bait.
 */
export const skinItem = (image: number): number => 28150 + image;
/**
 * Takes the index from 0, unlike the other three lists.
 */
export const baitItem = (bait: number): number => 28200 + bait;

/**
 * The values match the places in TOOLS, counted from 1, so both must keep the same order.
 */
export enum Tool {
  Rod = 1,
  Hook,
  Line,
  Float,
}

export const TOOLS: readonly (readonly [sc: string, en: string])[] = [
  ['鱼竿', 'Rod'],
  ['鱼钩', 'Hook'],
  ['鱼线', 'Line'],
  ['浮漂', 'Float'],
];

/** A tool gets a better name and picture every few levels. */
export const GRADES: readonly (readonly [sc: string, en: string])[] = [
  ['新手', 'Plain'],
  ['结实', 'Sturdy'],
  ['精良', 'Fine'],
  ['大师', 'Master'],
];

interface Skin {
  tool: Tool;
  name: readonly [sc: string, en: string];
  quality: number;
  colors: readonly [number, number];
}

/** Other looks of the tools; their numbers, from 1, are bits of a 32-bit word. */
export const SKINS: readonly Skin[] = [
  { tool: Tool.Rod, name: ['翠竹竿', 'Bamboo Rod'], quality: 2, colors: [0x7cc24a, 0x3f8a2a] },
  { tool: Tool.Rod, name: ['糖果竿', 'Candy Rod'], quality: 3, colors: [0xfff4f0, 0xf0485a] },
  { tool: Tool.Rod, name: ['黄金竿', 'Golden Rod'], quality: 4, colors: [0xffd84a, 0xe8901c] },
  { tool: Tool.Line, name: ['珊瑚线', 'Coral Line'], quality: 2, colors: [0xff7a6a, 0xffd0b0] },
  { tool: Tool.Line, name: ['星光线', 'Starlight Line'], quality: 4, colors: [0xffe86a, 0xb07af0] },
  { tool: Tool.Float, name: ['西瓜漂', 'Melon Float'], quality: 2, colors: [0x4fae3a, 0xff6a72] },
  { tool: Tool.Float, name: ['蜜蜂漂', 'Bumble Float'], quality: 3, colors: [0xffcf2e, 0x4a3424] },
  { tool: Tool.Float, name: ['月光漂', 'Moon Float'], quality: 4, colors: [0x8a6ae8, 0xfff2b0] },
];

/**
 * Decides how a bait's parm1 is read: as a FishType, as a fish number or as a quality from 1 to 4.
 * With None both parameters are 0.
 */
export enum BaitEffect {
  None,
  Type,
  Species,
  Quality,
}

interface Bait {
  sc: string;
  en: string;
  effect: BaitEffect;
  /** The type, species or quality that it lures. */
  parm1: number;
  /** By how much, in hundredths of a per cent. */
  parm2: number;
  icon: string;
}

/**
 * The koi is at index 5, so this gives 6. It has to stand after SPECIES and before BAITS, since
 * both are evaluated in order. A key that is not found would give 0, which is no fish's number.
 */
const KOI = SPECIES.findIndex(({ key }) => key === 'koi') + 1;

/** The first is the one that never runs out. */
export const BAITS: readonly Bait[] = [
  { sc: '面包屑', en: 'Crumbs', effect: BaitEffect.None, parm1: 0, parm2: 0, icon: 'baguette-bread' },
  { sc: '蚯蚓', en: 'Worm', effect: BaitEffect.Type, parm1: Creature, parm2: 2000, icon: 'worm' },
  { sc: '小虾干', en: 'Dried Shrimp', effect: BaitEffect.Type, parm1: Tropical, parm2: 2500, icon: 'fried-shrimp' },
  { sc: '萤火饵', en: 'Firefly Lure', effect: BaitEffect.Type, parm1: Abyssal, parm2: 2500, icon: 'light-bulb' },
  { sc: '甜玉米', en: 'Sweet Corn', effect: BaitEffect.Species, parm1: KOI, parm2: 1500, icon: 'ear-of-corn' },
  { sc: '闪光饵', en: 'Shiny Lure', effect: BaitEffect.Quality, parm1: 4, parm2: 1000, icon: 'glowing-star' },
];
