/*
 * Checks that item ids used across the tables exist, that each id has one home, and that prices
 * and genes fit the tables they depend on. The rules that look for missing items build their set
 * of known ids with `items`, from the sections in ITEM_TABLES; a new item table has to be added
 * there, or its ids are reported as unknown. Two of the rules walk the rows of all tables through
 * `rows` and pick columns by name, so a new column that holds an item id or a price is checked
 * only once it is listed in COLUMNS or PRICED.
 */
import { CommonId } from '../../../../src/core/enums/Items';
import { type Place, type Rule, type Tables, rows } from '../walk';

const ITEM_TABLES = ['other', 'debris', 'gift', 'gene', 'random_dna', 'fish'] as const;

/**
 * Maps each id to the table it stands in. Object keys are text, hence the conversion; without it a
 * lookup by a numeric id would find nothing.
 */
function items({ start }: Tables): Map<number, string> {
  const found = new Map<number, string>();
  for (const name of ITEM_TABLES)
    for (const id of Object.keys(start[`config/item/${name}_auto`])) found.set(Number(id), name);
  return found;
}

/** Columns that hold one item's id. */
const COLUMNS = new Set(
  'item_id reward1 reward2 reward3 reward_item buy_item_id1 buy_item_id2 exchange_item_id re_item power_buy_item get_item itme_id exp_item color1_item color2_item color3_item stage_item item_exchange excavate_id bit_id bomb_id red_dia_id bread_id fish_coin refresh_time coin_id jihuo_item show_item bug_monster_item dna_sell_id shop_item_id cultivate_item_id extract_item zs_debris_id'.split(
    ' ',
  ),
);
/** What the last level costs, and the day's free good. */
const MAY_BE_NOTHING = /upgrade2?|price/;

const everyItemExists: Rule = (tables, say) => {
  const known = items(tables);
  // Descends through lists and objects to any depth. Parts of a list keep its column, while the
  // keys of an object become the new column. Only num and item_id are joined to the outer name, so
  // that a report tells where they stand: { item_id: 5, num: 2 } under reward is seen as
  // reward.item_id and reward.num.
  const look = (value: unknown, place: string, column: string): void => {
    if (Array.isArray(value)) for (const part of value) look(part, place, column);
    else if (typeof value === 'object' && value !== null) {
      // Tested on the whole object, as only here are the id and the amount seen together. The
      // pattern is not anchored, so it excuses any column whose name contains "price" or
      // "upgrade".
      if ('item_id' in value && 'num' in value && value.num === 0 && !MAY_BE_NOTHING.test(column))
        say(place, column, 'an amount of 0');
      for (const [key, part] of Object.entries(value))
        look(part, place, key === 'num' || key === 'item_id' ? `${column}.${key}` : key);
    } else if (COLUMNS.has(column.split('.').at(-1) ?? '') && typeof value === 'number' && !known.has(value))
      say(place, column, `no item ${value}`);
  };
  for (const { place, row } of rows(tables))
    for (const [column, value] of Object.entries(row)) look(value, place, column);
};

const idsAreDisjoint: Rule = ({ start }, say) => {
  const owner = new Map<string, string>();
  for (const name of ITEM_TABLES) {
    const path = `config/item/${name}_auto` as const;
    for (const [id, row] of Object.entries(start[path])) {
      // The order of ITEM_TABLES decides which table is named: an id that stands in three of them
      // is reported twice, each time against the nearest earlier one.
      const other = owner.get(id);
      if (other !== undefined) say(`${path} ${id}`, 'id', `also in ${other}, which is searched first`);
      owner.set(id, path);
      // Rows are found by their key, so an id field that differs from it would lead to another
      // item.
      if (row.id !== Number(id)) say(`${path} ${id}`, 'id', `is ${row.id}`);
      if (row.quality < 0 || row.quality > 4) say(`${path} ${id}`, 'quality', `is ${row.quality}`);
    }
  }
};

const codeFindsItsItems: Rule = (tables, say) => {
  const known = items(tables);
  // Values that are not numbers are skipped, such as the names that a numeric enum lists for its
  // reverse lookup.
  for (const [name, id] of Object.entries(CommonId))
    if (typeof id === 'number' && !known.has(id))
      say('config/item/other_auto', String(id), `missing, but the code names it ${name}`);
};

/** What is sold for money must be a price that the recharge table shows. */
const PRICED: Record<string, readonly string[]> = {
  price: [
    'parts_gift',
    'horcruxes_shop',
    'horcruxes_gift',
    'pack',
    'gift_list',
    'gift',
    'shop_gift',
    'pack_set',
    'gift_configure',
    'dna_new_pack',
    'privilege_info',
    'piggy',
    'supply_card_pay',
    'reward_set',
    'shop_rmb',
  ],
  price1: ['other'],
  price2: ['other'],
  pay_price: ['other'],
  pay_price1: ['other'],
  pay_price2: ['other'],
  recharge: ['seven_days_pack', 'Time_limited'],
};

const pricesAreShown: Rule = (tables, say) => {
  const shown = new Set(tables.start['config/chongzhireward_spid_auto'].reward_0.map((row) => row.chongzhi));
  // Takes the second word of a place and drops the index: "config/shop_cfg_auto shop_rmb[3]"
  // becomes shop_rmb.
  const section = ({ place }: Place): string => place.split(' ')[1]?.replace(/\[\d+\]/, '') ?? '';
  for (const one of rows(tables))
    for (const [column, sections] of Object.entries(PRICED)) {
      const price = one.row[column];
      // The section is needed besides the column, because a column called price may count
      // something other than money elsewhere. A price of 0 needs no recharge row.
      if (typeof price !== 'number' || price === 0 || !sections.includes(section(one))) continue;
      if (!shown.has(price as never)) say(one.place, column, `no recharge row costs ${price}`);
    }
};

const genesAreWhole: Rule = ({ start }, say) => {
  const { dna_all, dna_sell } = start['config/dna_sys_auto'];
  const genes = start['config/item/gene_auto'];
  const systems = new Map(dna_all.map((row) => [row.id, row]));
  for (const gene of Object.values(genes)) {
    const place = `config/item/gene_auto ${gene.id}`;
    const system = systems.get(gene.id);
    if (system === undefined) say(place, 'id', 'no row in dna_all');
    if (!dna_sell.some((row) => row.color === gene.color && row.level === gene.item_level))
      say(place, 'item_level', `dna_sell has no price for colour ${gene.color}, level ${gene.item_level}`);
    if (gene.level_up_id !== 0 && genes[gene.level_up_id] === undefined)
      say(place, 'level_up_id', `no gene ${gene.level_up_id}`);
    // Both tables must agree on where a gene ends: with level_up_id 0 the list `up` has to be
    // empty, otherwise it must hold something. If the dna_all row is missing, a gene without a
    // next level is reported here a second time.
    if ((gene.level_up_id === 0) !== (system?.up.length === 0))
      say(place, 'level_up_id', 'does not fit what dna_all asks for');
    if (gene.fixed_att.split('|').length !== 5) say(place, 'fixed_att', 'needs five values');
  }
};

export const itemRules: readonly Rule[] = [
  everyItemExists,
  idsAreDisjoint,
  codeFindsItsItems,
  pricesAreShown,
  genesAreWhole,
];
