import { BAITS, SKINS, SPECIES, TOOLS, baitItem, fishItem, skinItem, toolItem } from './species';
import { Way } from '../getway_cfg';
import { list } from '../row';
import { text } from '../text';
import { type ItemRow, type ItemTable, ItemType, ShowType, keyed } from './row';

const FISH_ABOUT = text(
  'item_about_fish',
  '钓上来的鱼，可以出售或养在鱼箱里。',
  'Fresh from the water. Sell it or keep it in the box.',
);
const TOOL_ABOUT = text('item_about_fish_tool', '更好的渔具，更大的鱼。', 'Better tackle, bigger fish.');
const BAIT_ABOUT = text('item_about_fish_bait', '每种鱼都有自己爱吃的。', 'Every fish has its favorite.');

const row = (
  id: number,
  sc: string,
  en: string,
  quality: number,
  show_type: ShowType,
  description: string,
): ItemRow => ({
  id,
  name: text(`item_name_${id}`, sc, en),
  description,
  quality: Math.min(4, quality),
  color: Math.min(4, quality),
  icon_id: id,
  show_type,
  item_type: ItemType.Fish,
  get_way: list(Way.Fishing),
});

export const fish: ItemTable = keyed([
  ...SPECIES.map((one, i) => row(fishItem(i + 1), one.sc, one.en, one.quality, ShowType.Fish, FISH_ABOUT)),
  ...TOOLS.map(([sc, en], i) => row(toolItem(i + 1), sc, en, 2, ShowType.FishTool, TOOL_ABOUT)),
  ...SKINS.map(([, sc, en], i) => row(skinItem(i + 1), sc, en, 3, ShowType.FishTool, TOOL_ABOUT)),
  ...BAITS.map(({ sc, en }, i) => row(baitItem(i), sc, en, i === 0 ? 1 : 2, ShowType.FishBait, BAIT_ABOUT)),
]);
