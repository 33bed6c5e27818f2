import { PB_CSShopBoxReq, PB_SCShopBoxInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { FIRST_NEW_HERO } from '../../../config/ids';
import { item, type ItemNum } from '../../../config/row';
import { shop_box } from '../../../config/shop_box';
import { ItemColor } from '../../../src/core/enums/Items';
import { ShopConfig } from '../../../src/core/enums/Shop';
import { countOf, pay } from '../../role/counts';
import { did } from '../../role/deeds';
import { type Feature, operations, type Step } from '../../role/Feature';
import { gain, Reason } from '../../role/gain';
import { heroOf } from '../../role/heroes';
import { obtainableHeroes, somePieces } from '../../role/obtainable';
import { Out } from '../../role/Out';
import { Notice, refuse } from '../../role/refuse';
import { part, Role } from '../../role/Role';
import { constants, tables } from '../../role/tables';

const { color1_item, color2_item, color3_item } = constants(shop_box.other);
/** Experience for opening a box, by its type. */
const EXP = [4, 12, 32];
const DELUXE = 2;
/** The pieces of one colour are shared among so many heroes at most, and none gets fewer than this. */
const HEROES = 3;
const LEAST = 3;

const boxes = part('shopBoxes', () => ({ boxLevel: 1, boxExp: 0 }));

/** A save of the last level may have an empty bar. */
const tell: Step = (role, out) => {
  addExp(role, 0);
  out.push(PB_SCShopBoxInfo.create(boxes(role)));
};

function share(role: Role, anyPiece: number, count: number): ItemNum[] {
  const heroes = Math.min(HEROES, Math.max(1, Math.floor(count / LEAST)));
  const pieces = count > 0 ? somePieces(role, anyPiece, heroes) : [];
  return pieces.map((piece, at) => item(piece, Math.floor((count + pieces.length - 1 - at) / pieces.length)));
}

/** At the last level the bar is full, and stays so. */
function addExp(role: Role, exp: number): void {
  const state = boxes(role);
  const need = (): number => shop_box.box_level.find(({ box_level }) => box_level === state.boxLevel)?.up_need_exp ?? 0;
  const isLast = (): boolean => state.boxLevel >= shop_box.box_level.length;
  for (state.boxExp += exp; !isLast() && state.boxExp >= need(); state.boxLevel += 1) state.boxExp -= need();
  if (isLast()) state.boxExp = need();
}

/** What a new player still lacks for the first new hero comes with the first chest, and the guide leads on from there. */
function firstHero(role: Role): ItemNum[] {
  const { boxLevel, boxExp } = boxes(role);
  const [cost] = tables.hero(FIRST_NEW_HERO)?.jihuo ?? [];
  if (!cost || boxLevel > 1 || boxExp > 0 || heroOf(role, FIRST_NEW_HERO)) return [];
  return [item(cost.item_id, Math.max(0, cost.num - countOf(role, cost.item_id)))].filter(({ num }) => num > 0);
}

function open(role: Role, out: Out, type = 0): void {
  const price = shop_box.box_price.find(({ box_type }) => box_type === type);
  const row = shop_box.shop_box.find((one) => one.box_type === type && one.box_level === boxes(role).boxLevel);
  if (!price || !row) return refuse(out, Notice.Impossible);
  if (type === DELUXE && !obtainableHeroes(role).some(({ colour }) => colour === ItemColor.Purple))
    return refuse(out, Notice.NotOpen);
  const keys = item(price.buy_item_id2, price.buy_item_num2);
  const hasKeys = countOf(role, keys.item_id) >= keys.num;
  if (!pay(role, out, [hasKeys ? keys : item(price.buy_item_id1, price.buy_item_num1)])) return;
  const first = firstHero(role);
  addExp(role, EXP[type] ?? 0);
  // Exactly once: a second message would take the client's mark of a new level away.
  tell(role, out);
  const pieces = [
    ...share(role, color1_item, row.color1_num),
    ...(first.length > 0 ? first : share(role, color2_item, row.color2_num)),
    ...share(role, color3_item, row.color3_num),
  ];
  gain(role, out, [...row.box_item, ...pieces], Reason.ShopBox);
  did(role, out, Deed.OpenBox);
}

export const feature: Feature = {
  login: tell,
  requests: [
    operations(PB_CSShopBoxReq, ({ reqType, paramList }) => [reqType, ...paramList], {
      [ShopConfig.BoxReqType.open]: open,
      [ShopConfig.BoxReqType.info]: tell,
    }),
  ],
};
