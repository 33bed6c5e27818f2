import { START_DOCUMENTS } from '../../config';
import { baitItem } from '../../config/item/species';
import { tables } from '../../server/role/tables';
import { isChest } from '../../server/role/unpack';

/** An item that a row of a table names. */
export interface Mention {
  /** "shop_cfg shop.item_id" */
  place: string;
  id: number;
  /** Unknown where the row holds it in a column of an unrelated name. */
  num: number | undefined;
  /** It is sold for money, or lies on a pass's paid line. */
  forMoney: boolean;
}

/** Columns whose items the player pays. Those of every other column are given, so a price that is missing here fails. */
const PRICE =
  /\.(price|price_item|money|money_item|up_money|upgrade2?|jihuo|jihuo_item|unlock|unlock_item|zs_debris|up_item|end_item|stage_item|\w*extract_item2?|\w*buy_item\w*|exchange_item_id|item_exchange|re_item|get_item|coin_id|bug_monster_item|cultivate_item_id)$|(horcruxes_up|dna_all)\.up$|(tool|bait)_info\.item_id$|Player_level other\.name$/;
/** Columns that only name or show an item. The farm's screens send nothing. */
const NEITHER =
  /^(item\/|farm )|\.(icon|show_item|id|zs_debris_id|pram1)$| other\.(\w+_id|exp_item|fish_coin|refresh_time)$|fish_info\.item_id$/;
/** An item's id in these columns is a coincidence. */
const NO_ITEM = /\.(\w*num\d?|\w*exp|level_up|speed|client_id|param1?|pram_gold)$/;
const PAID_LINE = /pass.*\.(paid_item|reward[23])$/;
const PAID_TABLE = /^(supply_card|shouchong) /;
const NO_BAIT = baitItem(0);
const MONEY = ['price', 'recharge'];

const isRecord = (value: unknown): value is Record<string, unknown> => value instanceof Object;

function* mentionsIn(value: unknown, amount: unknown, place: string, forMoney: boolean): Generator<Mention> {
  if (Array.isArray(value)) for (const one of value) yield* mentionsIn(one, amount, place, forMoney);
  const [id, num] = isRecord(value) ? [value['item_id'], value['num']] : [value, amount];
  if (typeof id !== 'number' || !tables.isItem(id) || num === 0) return;
  yield { place, id, num: typeof num === 'number' ? num : undefined, forMoney };
}

function* mentions(documents: object): Generator<Mention> {
  for (const [path, table] of Object.entries(documents)) {
    for (const [section, rows] of Object.entries<unknown>(table)) {
      for (const row of Array.isArray(rows) ? rows.filter(isRecord) : []) {
        const isSold = MONEY.some((column) => typeof row[column] === 'number' && row[column] > 0);
        for (const [column, value] of Object.entries(row)) {
          const place = `${path.replace(/^config\/|_auto$/g, '')} ${section}.${column}`;
          const forMoney = isSold || PAID_TABLE.test(place) || PAID_LINE.test(place);
          const amount = column.includes('_id') ? row[column.replace('_id', '_num')] : undefined;
          if (!NO_ITEM.test(place)) yield* mentionsIn(value, amount, place, forMoney);
        }
      }
    }
  }
}

/** What an item may turn into when it is given. A piece of any hero is left out: it favours those whom the player has. */
function contents(given: Mention): Mention[] {
  const inside = (tables.box(given.id)?.gift ?? []).flatMap(({ item_id, num }) =>
    contents({ ...given, id: item_id, num: given.num && num * given.num }),
  );
  const genes = tables.genes.filter((gene) => gene.color === tables.anyGene(given.id)?.color);
  if (inside.length > 0) return isChest(given.id) ? [given, ...inside] : inside;
  if (genes.length > 0) return genes.map(({ id }) => ({ ...given, id }));
  return tables.anyPiece(given.id) ? [] : [given];
}

/** What the tables give, unpacked, and what they ask for. */
export function itemFlows(documents: object = START_DOCUMENTS): { given: Mention[]; prices: Mention[] } {
  const all = [...mentions(documents)];
  return {
    prices: all.filter(({ place, id }) => PRICE.test(place) && id !== NO_BAIT),
    given: all.filter(({ place }) => !PRICE.test(place) && !NEITHER.test(place)).flatMap(contents),
  };
}
