/** Every fish; its number is its place in the box and in the handbook. */
export interface Species {
  sc: string;
  en: string;
  island: number;
  /** What it takes: 1 bread, 2 worms, 3 shrimps, 4 anything. */
  type: number;
  quality: number;
  icon: string;
  tint: string;
}

export const SPECIES: readonly Species[] = [
  { sc: '小鲫鱼', en: 'Little Carp', island: 1, type: 1, quality: 1, icon: 'fish', tint: 'silver' },
  { sc: '金鱼', en: 'Goldfish', island: 1, type: 1, quality: 2, icon: 'fish', tint: 'gold' },
  { sc: '大头鲢', en: 'Bighead', island: 1, type: 2, quality: 1, icon: 'fish', tint: 'olive' },
  { sc: '青蛙鱼', en: 'Frogfish', island: 1, type: 4, quality: 3, icon: 'frog', tint: 'green' },
  { sc: '锦鲤', en: 'Lucky Koi', island: 1, type: 3, quality: 4, icon: 'carp-streamer', tint: 'red' },
  { sc: '热带小丑', en: 'Reef Clown', island: 2, type: 1, quality: 2, icon: 'tropical-fish', tint: 'orange' },
  { sc: '蓝吊', en: 'Blue Tang', island: 2, type: 2, quality: 2, icon: 'tropical-fish', tint: 'blue' },
  { sc: '河豚', en: 'Puffer', island: 2, type: 3, quality: 3, icon: 'blowfish', tint: 'yellow' },
  { sc: '害羞章鱼', en: 'Shy Octopus', island: 2, type: 4, quality: 4, icon: 'octopus', tint: 'pink' },
  { sc: '横行蟹', en: 'Sidestep Crab', island: 2, type: 2, quality: 1, icon: 'crab', tint: 'red' },
  { sc: '荧光虾', en: 'Glow Shrimp', island: 3, type: 1, quality: 2, icon: 'shrimp', tint: 'cyan' },
  { sc: '大钳龙虾', en: 'Clapper Lobster', island: 3, type: 2, quality: 3, icon: 'lobster', tint: 'red' },
  { sc: '墨墨乌贼', en: 'Inky Squid', island: 3, type: 3, quality: 3, icon: 'squid', tint: 'violet' },
  { sc: '月亮水母', en: 'Moon Jelly', island: 3, type: 4, quality: 4, icon: 'jellyfish', tint: 'white' },
  { sc: '老海龟', en: 'Old Turtle', island: 3, type: 1, quality: 4, icon: 'turtle', tint: 'green' },
  { sc: '飞翔海豚', en: 'Leaping Dolphin', island: 4, type: 2, quality: 4, icon: 'dolphin', tint: 'blue' },
  { sc: '牙牙鲨', en: 'Toothy Shark', island: 4, type: 3, quality: 4, icon: 'shark', tint: 'grey' },
  { sc: '歌唱鲸', en: 'Singing Whale', island: 4, type: 4, quality: 5, icon: 'spouting-whale', tint: 'blue' },
  { sc: '胖海豹', en: 'Round Seal', island: 4, type: 1, quality: 3, icon: 'seal', tint: 'cream' },
  { sc: '贝壳公主', en: 'Princess Shell', island: 4, type: 3, quality: 5, icon: 'spiral-shell', tint: 'pearl' },
];

export const fishItem = (fish: number): number => 28000 + fish;
export const toolItem = (tool: number): number => 28100 + tool;
export const skinItem = (image: number): number => 28150 + image;
export const baitItem = (bait: number): number => 28200 + bait;

export const TOOLS: readonly (readonly [sc: string, en: string, icon: string])[] = [
  ['鱼竿', 'Rod', 'fishing-pole'],
  ['鱼钩', 'Hook', 'hook'],
  ['鱼线', 'Line', 'thread'],
  ['鱼饵盒', 'Bait Box', 'toolbox'],
];

/** Other looks, with the tool that wears each. */
export const SKINS: readonly (readonly [tool: number, sc: string, en: string, icon: string])[] = [
  [1, '竹竿', 'Bamboo Rod', 'pine-decoration'],
  [1, '糖果竿', 'Candy Rod', 'candy'],
  [3, '彩虹线', 'Rainbow Line', 'rainbow'],
  [4, '野餐篮', 'Picnic Basket', 'basket'],
];

interface Bait {
  sc: string;
  en: string;
  /** 0 none, 1 a type of fish, 2 one species, 3 a quality. */
  effect: number;
  parm1: number;
  parm2: number;
  icon: string;
}

/** The first is the one that never runs out. */
export const BAITS: readonly Bait[] = [
  { sc: '面包屑', en: 'Crumbs', effect: 0, parm1: 0, parm2: 0, icon: 'baguette-bread' },
  { sc: '蚯蚓', en: 'Worm', effect: 1, parm1: 2, parm2: 3000, icon: 'worm' },
  { sc: '小虾干', en: 'Dried Shrimp', effect: 1, parm1: 3, parm2: 3000, icon: 'fried-shrimp' },
  { sc: '闪光饵', en: 'Shiny Lure', effect: 3, parm1: 4, parm2: 1500, icon: 'glowing-star' },
];
