/*
 * Checks that boxes, packs and passes hold what their screens can show. Contents of boxes are
 * judged by the type of each item, levels of boxes by comparing a row with the one a level lower,
 * and the tracks of passes by comparing neighbouring rows. The rules are independent of each other
 * and report through `say`.
 */
import { ItemId } from '../../../../config/ids';
import { GiftId } from '../../../../config/item/gift';
import { ItemType } from '../../../../config/item/row';
import type { ItemNum } from '../../../../config/row';
import { GiftType } from '../../../../src/core/enums/Shop';
import { at, inOrder, type Rule } from '../walk';

const REVEALED = [GiftId.Overflow, GiftId.ArenaOverflow, GiftId.GreenHeroes, GiftId.BlueHeroes, GiftId.PurpleHeroes];
/** After a won battle. */
const BOX_ADVERT = 12;

/** A box that opens with its reveal would give anything else unseen. */
const boxesHoldWhatIsShown: Rule = ({ start }, say) => {
  // Both tables are merged into one lookup by id. Were an id in both, the row from debris would
  // win.
  const items = { ...start['config/item/other_auto'], ...start['config/item/debris_auto'] };
  // The default turns a gift or an advert without contents into an empty list, so it is reported
  // as empty instead of stopping the rule. Gold is let in by its id, pieces by their type.
  const look = (place: string, column: string, contents: readonly ItemNum[] = []): void => {
    if (contents.length === 0) say(place, column, 'is empty');
    for (const { item_id } of contents) {
      const type = items[item_id]?.item_type;
      if (item_id !== ItemId.Gold && type !== ItemType.HeroPiece && type !== ItemType.AnyPiece)
        say(place, column, `${item_id} is neither gold nor a piece`);
    }
  };
  for (const id of REVEALED) look(`config/item/gift_auto ${id}`, 'gift', start['config/item/gift_auto'][id]?.gift);
  for (const [i, { box_item }] of start['config/shop_box_auto'].shop_box.entries())
    look(at('config/shop_box_auto', 'shop_box', i), 'box_item', box_item);
  for (const [i, { seq, ad_award }] of start['config/ad_cfg_auto'].ad_type.entries())
    if (seq === BOX_ADVERT) look(at('config/ad_cfg_auto', 'ad_type', i), 'ad_award', ad_award);
};

/** The window of a new box level shows what each box has gained. */
const boxesNeverGetWorse: Rule = ({ start }, say) => {
  const { shop_box, box_level, box_price } = start['config/shop_box_auto'];
  // Every type needs every level: 4 types with 10 levels each make 40 rows.
  if (shop_box.length !== box_level.length * box_price.length)
    say('config/shop_box_auto shop_box', 'box_level', 'not every box has every level');
  for (const [i, row] of shop_box.entries()) {
    // The lowest level has no row before it and passes. The three amounts are compared one by one,
    // so a gain in one colour does not make up for a loss in another.
    const before = shop_box.find((one) => one.box_type === row.box_type && one.box_level === row.box_level - 1);
    for (const column of ['color1_num', 'color2_num', 'color3_num'] as const)
      if (before && row[column] < before[column]) say(at('config/shop_box_auto', 'shop_box', i), column, 'falls');
  }
};

const packs: Rule = ({ start }, say) => {
  // The second reward has to exist for the shelf, so a pack of any type but Daily needs at least
  // two.
  for (const [i, { type, reward_item }] of start['config/shop_gift_auto'].shop_gift.entries())
    if (type !== GiftType.Daily && reward_item.length < 2)
      say(at('config/shop_gift_auto', 'shop_gift', i), 'reward_item', 'the shelf shows the second one');
  const DAYS = 'config/seven_days_pack_auto';
  const days = start[DAYS].seven_days_pack;
  inOrder(DAYS, 'seven_days_pack', days, 'start_day', 1, say);
  if (days.length !== 14) say(`${DAYS} seven_days_pack`, 'start_day', 'two weeks need 14 rows');
};

const tracks: Rule = ({ start }, say) => {
  // Levels must rise strictly within a period, while a new time_seq may start over: 1, 2, 3 and
  // then 1 in the next period passes, 1, 2, 2 in the same one does not. This needs the rows of a
  // period to stand together.
  const rise = (path: string, section: string, rows: readonly { time_seq: number; level: number }[]): void => {
    for (const [i, { time_seq, level }] of rows.entries()) {
      const before = rows[i - 1];
      if (before?.time_seq === time_seq && level <= before.level) say(at(path, section, i), 'level', 'does not rise');
    }
  };
  for (const name of ['round_pass', 'arena_pass', 'zombie_rush_pass', 'backyard_pass'] as const)
    rise(`config/${name}_auto`, 'round_pass_set', start[`config/${name}_auto`].round_pass_set);
  rise('config/passcheck_auto', 'pass_check_set', start['config/passcheck_auto'].pass_check_set);
  const fund = start['config/grow_pass_auto'].grow_pass_set;
  rise('config/grow_pass_auto', 'grow_pass_set', fund);
  // Bit operators in JavaScript work on signed numbers of 32 bits: 1 << 30 is still positive, 1 <<
  // 31 is not. So 30 is the highest seq that passes.
  for (const [i, { seq }] of fund.entries())
    if (seq > 30) say(at('config/grow_pass_auto', 'grow_pass_set', i), 'seq', 'is no bit of the flags');
};

export const shopRules: readonly Rule[] = [boxesHoldWhatIsShown, boxesNeverGetWorse, packs, tracks];
