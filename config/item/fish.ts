/*
 * Builds the item table for everything used in fishing from the lists in species.ts. Ids come from
 * a position in those lists, so reordering a list gives existing ids to other items.
 */
import { Way } from '../getway_cfg';
import { list } from '../row';
import { text } from '../text';
import { itemRow, type ItemRow, type ItemTable, ItemType, keyed, ShowType } from './row';
import { BAITS, GRADES, SKINS, SPECIES, TOOLS, baitItem, fishItem, skinItem, toolItem } from './species';

/**
 * One text serves both the tools and their skins.
 */
const TOOL_ABOUT = text('item_about_fish_tool', '更好的渔具，更大的鱼。', 'Better tackle, bigger fish.');
const BAIT_ABOUT = text('item_about_fish_bait', '每种鱼都有自己爱吃的。', 'Every fish has its favorite.');

const row = (id: number, sc: string, en: string, quality: number, show_type: ShowType, description: string): ItemRow =>
  itemRow(id, quality, [sc, en], { description, show_type, item_type: ItemType.Fish, get_way: list(Way.Fishing) });

/**
 * The first fish is 28001, the plain rod 28110, the first skin 28151 and the crumbs 28200. Baits
 * alone count from 0.
 */
export const fish: ItemTable = keyed([
  ...SPECIES.map(({ name, quality, about }, i) =>
    row(fishItem(i + 1), ...name, quality, ShowType.Fish, text(`item_about_fish_${i + 1}`, ...about)),
  ),
  ...TOOLS.flatMap(([sc, en], i) =>
    GRADES.map(([gradeSc, gradeEn], grade) =>
      row(toolItem(i + 1, grade), gradeSc + sc, `${gradeEn} ${en}`, grade + 1, ShowType.FishTool, TOOL_ABOUT),
    ),
  ),
  ...SKINS.map(({ name, quality }, i) => row(skinItem(i + 1), ...name, quality, ShowType.FishTool, TOOL_ABOUT)),
  ...BAITS.map(({ sc, en }, i) => row(baitItem(i), sc, en, i === 0 ? 1 : 2, ShowType.FishBait, BAIT_ABOUT)),
]);
