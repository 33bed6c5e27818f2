/*
 * Builds the item table that holds the currencies and materials, the shards of each hero and the
 * fragments of each weapon. The first group is written out by hand, while the other two are
 * derived from the roster and the weapon map, so a new hero or weapon gets its item without a
 * change here. All three groups pass through itemRow and end in one table keyed by id.
 */
import { Way } from '../getway_cfg';
import { HEROES } from '../hero/roster';
import { WEAPONS } from '../hero/weapons';
import { ItemId, pieceOf, weaponPieceOf } from '../ids';
import { list } from '../row';
import { text } from '../text';
import { itemRow, type ItemRow, type ItemTable, ItemType, keyed, ShowType } from './row';

/**
 * The two numbers and the four strings are told apart by position alone, so swapped names or texts
 * would still compile.
 */
type Source = readonly [
  id: number,
  quality: number,
  sc: string,
  en: string,
  aboutSc: string,
  aboutEn: string,
  ways?: readonly number[],
];

/** Currencies, tickets and materials. */
const CURRENCIES: readonly Source[] = [
  [
    ItemId.Gold,
    2,
    '金币',
    'Gold',
    '升级英雄离不开它。',
    'No hero grows without it.',
    [Way.Main, Way.Idle, Way.Dungeons],
  ],
  [
    ItemId.Diamond,
    3,
    '钻石',
    'Diamonds',
    '闪闪发亮，什么都能买。',
    'They sparkle, and buy nearly anything.',
    [Way.Tasks, Way.Shop],
  ],
  [ItemId.Exp, 1, '经验', 'Experience', '提升园丁等级。', 'Makes a better gardener of you.', [Way.Main, Way.Idle]],
  [
    ItemId.Energy,
    2,
    '体力',
    'Stamina',
    '战斗需要体力，休息一会儿就会恢复。',
    'Battles need it. A rest brings it back.',
  ],
  [ItemId.GreenKey, 1, '绿色钥匙', 'Green Key', '打开小型宝箱。', 'Opens a Chest (S).', [Way.Main, Way.Shop]],
  [ItemId.BlueKey, 2, '蓝色钥匙', 'Blue Key', '打开中型宝箱。', 'Opens a Chest (M).', [Way.Main, Way.Shop]],
  [ItemId.PurpleKey, 3, '紫色钥匙', 'Purple Key', '打开豪华宝箱。', 'Opens a Deluxe Chest.', [Way.Shop]],
  [ItemId.SevenDayPoint, 2, '七天乐积分', 'Seven-Day Points', '开服七天乐的积分。', 'Points of the seven happy days.'],
  [
    ItemId.CelePoint,
    2,
    '庆典积分',
    'Festival Points',
    '在花园庆典中兑换礼物。',
    'Swap them for presents at the festival.',
  ],
  [
    ItemId.GeneMaterial,
    2,
    '基因粉末',
    'Gene Dust',
    '分解基因获得，用来升级基因。',
    'Comes from old genes, improves new ones.',
  ],
  [
    ItemId.TemplePoint,
    2,
    '魔王城积分',
    'Demon City Points',
    '在魔王商店使用。',
    'Spend them in the shop of Demon City.',
  ],
  [
    ItemId.WeekPoint,
    2,
    '周积分',
    'Weekly Points',
    '讨伐任务的积分，开启周宝箱。',
    'Crusade quests give them, weekly chests take them.',
  ],
  [ItemId.GeneCrystal, 2, '基因晶体', 'Gene Crystal', '五颗合成一个稀有基因。', 'Five make a rare gene.'],
  [ItemId.GeneCore, 3, '基因核心', 'Gene Core', '合成史诗基因的核心。', 'The heart of an epic gene.'],
  [ItemId.DevilWarOrder, 3, '魔王城徽章', 'Demon City Badge', '提升魔王战令。', 'Raises the Demon Lord Token.'],
  [ItemId.Pickaxe, 1, '镐子', 'Pickaxe', '敲开一块土。', 'Breaks one lump of soil.', [Way.Mining]],
  [ItemId.Drill, 2, '钻头', 'Drill', '打穿一整排土。', 'Goes through a whole row.', [Way.Mining]],
  [ItemId.Bomb, 2, '小炸弹', 'Little Bomb', '炸开周围的土。', 'Clears everything around it.', [Way.Mining]],
  [ItemId.RedGem, 3, '红宝石', 'Red Gem', '研究所最爱的石头。', 'The institute’s favorite stone.', [Way.Mining]],
  [
    ItemId.ArenaPassItem,
    2,
    '竞技场徽章',
    'Arena Badge',
    '在竞技场商店使用。',
    'Spend them in the arena shop.',
    [Way.Arena],
  ],
  [ItemId.CultivateCoin, 2, '耕种币', 'Planting Coin', '耕种日的兑换币。', 'The coin of planting day.'],
  [ItemId.Seedling, 2, '小树苗', 'Sapling', '在耕种日种下它。', 'Plant it on planting day.'],
  [ItemId.ArenaTicket, 2, '竞技场门票', 'Arena Ticket', '一张门票打一场。', 'One ticket, one match.', [Way.Arena]],
  [
    ItemId.HunShi,
    3,
    '魂石',
    'Soul Stone',
    '解锁和强化专属武器。',
    'Unlocks and enhances weapons.',
    [Way.WeaponFestival],
  ],
  [
    ItemId.HunTicket,
    3,
    '魂票',
    'Soul Ticket',
    '转动一次魂器轮盘。',
    'One spin of the roulette.',
    [Way.WeaponTasks, Way.WeaponFestival],
  ],
  [ItemId.HunCoin, 2, '魂币', 'Soul Coin', '兑换武器碎片。', 'Swap them for weapon fragments.', [Way.WeaponFestival]],
  [
    ItemId.HunCrystal,
    3,
    '魂晶',
    'Soul Crystal',
    '武器突破时需要它。',
    'A weapon needs them to ascend.',
    [Way.WeaponFestival],
  ],
  [
    ItemId.HunDust,
    2,
    '魂尘',
    'Soul Dust',
    '兑换魂石和魂晶。',
    'Swap it for soul stones and crystals.',
    [Way.WeaponFestival],
  ],
  [ItemId.DrawTicket, 3, '召唤券', 'Draw Ticket', '召唤一次英雄。', 'One hero draw.', [Way.HeroDraw]],
  [ItemId.CartPart, 2, '小车零件', 'Cart Part', '买新的小车。', 'Buys another cart.', [Way.Territory]],
  [
    ItemId.TerritoryTicket,
    2,
    '勘察券',
    'Scouting Ticket',
    '刷新领地资源。',
    'Finds new things in your territory.',
    [Way.Mining],
  ],
  [ItemId.Bread, 1, '面包', 'Bread', '钓鱼的体力。', 'Keeps an angler going.', [Way.Fishing]],
  [ItemId.FishCoin, 2, '鱼币', 'Fish Coin', '在钓鱼商店使用。', 'Spend it in the tackle shop.', [Way.Fishing]],
  [ItemId.FishOrderTicket, 2, '订单券', 'Order Ticket', '刷新今日订单。', 'Brings other orders.', [Way.Fishing]],
  [
    ItemId.ResearchNote,
    2,
    '研究笔记',
    'Research Notes',
    '立刻完成一项研究。',
    'Finishes a piece of research at once.',
    [Way.Mining],
  ],
  [
    ItemId.OmniCard,
    4,
    '万能卡',
    'Omni Card',
    '代替真钱付款，100张抵一元。',
    'Pays like money: 100 cards are worth ¥1.',
  ],
];

/**
 * An item without ways gets an empty array here, so list() is called with no arguments. The text
 * key contains the id, which gives each currency a description of its own.
 */
const currency = ([id, quality, sc, en, aboutSc, aboutEn, ways = []]: Source): ItemRow =>
  itemRow(id, quality, [sc, en], {
    description: text(`item_about_${id}`, aboutSc, aboutEn),
    item_type: ItemType.Currency,
    get_way: list(...ways),
  });

/**
 * Shared by the shards of all heroes. It is made outside the mapping, so the key is used once and
 * not once per hero.
 */
const PIECE_ABOUT = text(
  'item_about_piece',
  '集齐后可以唤醒英雄，之后用来升级。',
  'Enough of them summon the hero; more make it stronger.',
);
/**
 * Shared in the same way by the fragments of all weapons.
 */
const WEAPON_ABOUT = text('item_about_weapon', '解锁和突破这件武器。', 'Unlocks this weapon, then lets it ascend.');

/**
 * keyed() builds a plain object, which has two effects. If two rows had the same id, the later one
 * would replace the earlier one silently, so the ids of the three groups must not overlap. And
 * keys that look like integers are listed in ascending order, so the order of the rows here does
 * not survive.
 */
export const other: ItemTable = keyed([
  ...CURRENCIES.map(currency),
  ...HEROES.map((hero): ItemRow => {
    const id = pieceOf(hero.id);
    // The hero's own quality is passed on, and itemRow uses it for the colour too. The show_type
    // given here replaces the Normal that itemRow sets first, because the rest is spread last.
    return itemRow(id, hero.quality, [`${hero.sc}碎片`, `${hero.en} Shard`], {
      description: PIECE_ABOUT,
      show_type: ShowType.HeroPiece,
      item_type: ItemType.HeroPiece,
      get_way: list(Way.Shop, Way.Main, Way.Dungeons, Way.HeroDraw),
    });
  }),
  ...[...WEAPONS.keys()].map((hero): ItemRow => {
    const id = weaponPieceOf(hero);
    // The keys of WEAPONS are hero ids, so the name has to be looked up in the roster. A weapon
    // whose hero is not found there still gets a row, only without the hero's name in front.
    const owner = HEROES.find((one) => one.id === hero);
    // The quality is fixed at 3, whatever the quality of the weapon's hero.
    return itemRow(id, 3, [`${owner?.sc ?? ''}武器碎片`, `${owner?.en ?? ''} Weapon Fragment`], {
      description: WEAPON_ABOUT,
      show_type: ShowType.WeaponPiece,
      item_type: ItemType.WeaponPiece,
      get_way: list(Way.WeaponFestival),
    });
  }),
]);
