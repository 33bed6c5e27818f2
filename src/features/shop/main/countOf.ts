import type { ItemNum } from '../../../../config/row';
import { Item } from '../../../core/model/Item';

/** How many things a reward of the shop's gifts gives: a box counts by what is drawn from it. */
export const countOf = ({ item_id, num }: ItemNum): number => num * (Item.GetConfig(item_id)?.rand_num ?? 1);
