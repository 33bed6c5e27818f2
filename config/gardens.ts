/** The gardens of the main line. A stage takes its name, its picture and its battle's look from here. */
interface Garden {
  /** What `art/scenes/gardens.ts` knows it by. */
  key: string;
  /** Its stages, as "Chinese|English"; the first one is named after the garden. */
  stages: readonly string[];
}

/**
 * The order is the route of the main line: twelve gardens with 2, 3, 5 and then nine times 10
 * stages, 100 in all. Adding or moving a stage renumbers every later one, and moving a garden
 * changes its number as well. `gardenAfter` goes round the same list: one move from garden 12
 * gives (11 + 1) % 12 + 1 = 1. It expects `moves` of 0 or more, since a negative remainder would
 * fall below 1.
 */
export const GARDENS = [
  { key: 'lawn', stages: ['前院草坪|Front Lawn', '花园小门|Garden Gate'] },
  { key: 'patch', stages: ['菜畦|Vegetable Patch', '胡萝卜垄|Carrot Row', '市长驾到|The Mayor Calls'] },
  {
    key: 'pond',
    stages: [
      '鸭子池塘|Duck Pond',
      '芦苇荡|In the Reeds',
      '睡莲小径|Lily Walk',
      '青蛙合唱|Frog Chorus',
      '涨潮时分|High Tide',
    ],
  },
  {
    key: 'orchard',
    stages: [
      '老果园|Old Orchard',
      '落果坡|Windfall Slope',
      '梨树小道|Pear Lane',
      '榨汁坊|Cider Press',
      '烧烤晚会|Barbecue Night',
      '李子角|Plum Corner',
      '蜂箱旁|By the Beehives',
      '鼹鼠草地|Mole Meadow',
      '树屋|The Tree House',
      '果园音乐会|Orchard Concert',
    ],
  },
  {
    key: 'pumpkins',
    stages: [
      '南瓜田|Pumpkin Field',
      '泥泞车辙|Rutted Track',
      '干草堆|Haystacks',
      '玉米迷宫|Corn Maze',
      '稻草人之丘|Scarecrow Hill',
      '初霜|First Frost',
      '羊圈|Sheep Pen',
      '丰收集市|Harvest Fair',
      '灯笼路|Lantern Way',
      '最长的夜|The Longest Night',
    ],
  },
  {
    key: 'greenhouse',
    stages: [
      '温室|Greenhouse',
      '育苗架|Seedling Shelf',
      '番茄摇滚|Tomato Rock',
      '兰花厅|Orchid Hall',
      '花盆戏法|Three Flowerpots',
      '蕨类丛林|Fern Jungle',
      '雕像角|Statue Corner',
      '破玻璃|Broken Pane',
      '蝴蝶馆|Butterfly House',
      '寒流|Cold Snap',
    ],
  },
  {
    key: 'beach',
    stages: [
      '阳光海滩|Sunny Beach',
      '贝壳湾|Shell Bay',
      '椰林|Coconut Grove',
      '沙堡|Sandcastle',
      '潮池|Rock Pools',
      '螃蟹赛跑|Crab Race',
      '浮木岸|Driftwood Shore',
      '海风栈桥|Breezy Pier',
      '灯塔|The Lighthouse',
      '花岗岩岬|Granite Point',
    ],
  },
  {
    key: 'snow',
    stages: [
      '雪地花园|Snow Garden',
      '冰柱巷|Icicle Alley',
      '雪橇坡|Sled Run',
      '冰湖|Frozen Lake',
      '雪球大战|Snowball Fight',
      '热可可|Hot Cocoa',
      '冷杉林|Fir Wood',
      '暴风雪|Blizzard',
      '北极光|Northern Lights',
      '绿色的雾|Green Fog',
    ],
  },
  {
    key: 'canyon',
    stages: [
      '仙人掌峡谷|Cactus Canyon',
      '干河床|Dry Creek',
      '风滚草|Tumbleweed',
      '红岩|Red Rocks',
      '正午|High Noon',
      '海市蜃楼|Mirage',
      '回声谷|Echo Gulch',
      '最后的水井|The Last Well',
      '沙尘暴|Dust Storm',
      '公羊岭|Ram Ridge',
    ],
  },
  {
    key: 'blossom',
    stages: [
      '樱花山|Blossom Hill',
      '竹径|Bamboo Path',
      '茶园|Tea Terrace',
      '锦鲤桥|Carp Bridge',
      '花瓣雨|Petal Rain',
      '风筝草地|Kite Meadow',
      '千级台阶|A Thousand Steps',
      '风铃|Wind Chimes',
      '云上凉亭|Cloud Pavilion',
      '修枝时节|Pruning Time',
    ],
  },
  {
    key: 'moonlit',
    stages: [
      '月光庭院|Moonlit Yard',
      '萤火虫谷|Firefly Hollow',
      '蘑菇圈|Fairy Ring',
      '猫头鹰树|Owl Tree',
      '吱呀铁门|Creaky Gate',
      '低语树林|Whisper Wood',
      '蝙蝠钟楼|Bat Belfry',
      '午夜|Midnight',
      '流星|Shooting Stars',
      '月食|Eclipse',
    ],
  },
  {
    key: 'volcano',
    stages: [
      '荒野尽头|World’s End',
      '灰烬平原|Ash Plain',
      '烫脚石|Hot Stones',
      '硫磺泉|Sulfur Spring',
      '熔岩桥|Lava Bridge',
      '黑曜石阶|Obsidian Stairs',
      '火花雨|Spark Shower',
      '火山口|Crater Rim',
      '最后一粒种子|The Last Seed',
      '春回大地|Spring Again',
    ],
  },
] as const satisfies readonly Garden[];

/**
 * The exact keys survive as a union because of `as const`; a plain `Garden[]` would widen them to
 * `string`. So a misspelt key fails to compile instead of reaching `gardenId`, where a miss would
 * give 0. For `pond` the result is 2 + 1 = 3.
 */
export type GardenKey = (typeof GARDENS)[number]['key'];

/** A garden's number in the tables and in the names of its pictures, from 1. */
export const gardenId = (key: GardenKey): number => GARDENS.findIndex((one) => one.key === key) + 1;

/**
 * One flat list with an entry for each stage, so that a stage number leads straight to its garden
 * without adding up lengths.
 */
const STAGES = GARDENS.flatMap(({ stages }, at) =>
  stages.map((names) => {
    // A name without "|" would get an empty English half through the default, not an error;
    // anything after a second "|" is dropped.
    const [sc = '', en = ''] = names.split('|');
    return { garden: at + 1, sc, en };
  }),
);

/**
 * Also the highest number that `placeOf` accepts.
 */
export const MAIN_STAGES = STAGES.length;

/**
 * Stages count from 1: stage 6 is entry 5, the Duck Pond in garden 3, after the two and three
 * stages of the gardens before it.
 */
export function placeOf(stage: number): { garden: number; sc: string; en: string } {
  // Stage 0 or one past the end finds nothing and throws, so a wrong number shows at once instead
  // of as a blank name.
  const place = STAGES[stage - 1];
  if (!place) throw new Error(`No garden has stage ${stage}`);
  return place;
}

/** A battle that moves on goes to the next garden; after the last one comes the first. */
export const gardenAfter = (garden: number, moves: number): number => ((garden - 1 + moves) % GARDENS.length) + 1;
