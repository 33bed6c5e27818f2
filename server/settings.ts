import { HeroId, ItemId, pieceOf } from '../config/ids';
import { item } from '../config/row';

/** What the server decides and no table gives. */

/** The game servers on offer. Each has roles of its own. */
export const SERVERS = [
  { id: 1, name: 'Sunny Garden' },
  { id: 2, name: 'Moonlit Garden' },
] as const;

/** What a new player finds in the bag beside full stamina: enough for the first guides, which raise a hero and open a chest. */
export const FIRST_ITEMS = [
  item(ItemId.Gold, 3000),
  item(ItemId.Diamond, 100),
  item(ItemId.GreenKey, 1),
  item(pieceOf(HeroId.TouDanShou), 10),
] as const;

/** One more point of stamina comes back after this many seconds. */
export const ENERGY_SECONDS = 300;

/** The currency of all prices, as the place of its sign in the client's list: the first is "¥". */
export const CURRENCY = 0;

/** What a battle costs, on a win as on a loss. */
export const BATTLE_ENERGY = 5;
/** A battle of the day that was begun before midnight may end so many seconds after it. */
export const BATTLE_GRACE = 3600;

/** Seconds until an advert of the same kind counts again. */
export const ADVERT_PAUSE = 30;

/** What a revived base gets back, in percent. */
export const REVIVE_HP = 100;
/** Diamonds for a revival without an advert. */
export const REVIVE_PRICE = 30;

/** What the favoured race gains each day, in hundredths of a percent. */
export const TODAY_GAIN = 1000;

/** Signs the requests of the gift-code window; the client holds the same. */
export const GIFT_KEY = '5d0c1f3b9a7e4286b1d8e6f02c94a37e';

/** Presents for those who know the word. Each player gets each of them once. */
export const GIFT_CODES = [
  { code: 'SUNFLOWER', level: 1, items: [item(ItemId.Diamond, 100), item(ItemId.Gold, 2000)] },
  { code: 'GREENTHUMB', level: 5, items: [item(ItemId.Diamond, 200), item(ItemId.BluePiece, 20)] },
] as const;

/** Seconds until a pickaxe comes back, before talents. */
export const PICKAXE_SECONDS = 480;
/** A client whose count-down has ended may be so many seconds ahead of the server's clock. */
export const CLOCK_SLACK = 2;
