/*
 * Lays skill rows from the config out as a grid of components on one sheet. `garden` and `heroes`
 * choose their entries from `rows` and name a component URL, a grid and a callback; `show` opens
 * the sheet, places one component per entry and lets the callback fill it. Cell sizes are in
 * unscaled units, since the scale is applied to the whole sheet.
 */
import { BattleSkillSelectItem } from '../../src/battle/hud/BattleSkillSelectItem';
import { Cfg } from '../../src/core/config/Cfg';
import type { CfgSkillData } from '../../src/core/config/rows';
import { SetExtension } from '../../src/ui/view/extensions';
import { HeroSkillCell, HeroSkillCellItem } from '../../src/ui/widget/cell/HeroSkillCell';
import { loadPackage } from '../../src/uikit/loadUi';
import type { UiComponent } from '../../src/uikit/UiComponent';
import { Sheet } from '../../tools/look/Sheet';
import { open, wait } from '../../tools/look/views';

/** A screen of so many columns of things, that are so wide and high. */
interface Grid {
  columns: number;
  width: number;
  height: number;
  scale: number;
}

const CARDS: Grid = { columns: 7, width: 258, height: 464, scale: 0.44 };
const CELLS: Grid = { columns: 17, width: 116, height: 116, scale: 0.4 };

const rows = (): CfgSkillData[] => Cfg.CfgEntry?.public_entry.filter((row) => row.superposition > 0) ?? [];

/** The cards that the garden itself offers. */
export const garden = async () => {
  // The package is awaited before SkillItem is bound to its class and created from it; the
  // callback below relies on that class for SetData.
  await loadPackage('Battle');
  SetExtension('Battle', 'SkillItem', BattleSkillSelectItem);
  const offered = rows().filter((row) => row.hero_id === 0);
  await show<BattleSkillSelectItem>('Battle/SkillItem', CARDS, offered, (card, row) => card.SetData(row));
};

/** The skills of all heroes, as lists show them. */
export const heroes = () => {
  // One entry per icon: a later row with the same icon replaces the earlier one but keeps its
  // place in the Map.
  const first = new Map(rows().map((row) => [row.icon_res_id, row]));
  const own = [...first.values()].filter((row) => row.hero_id > 0).sort((a, b) => a.hero_id - b.hero_id);
  return show<HeroSkillCellItem>('CommonItem/HeroSkillCellItem', CELLS, own, (cell, cfg) =>
    cell.SetData(new HeroSkillCell({ cfg })),
  );
};

async function show<T extends UiComponent>(
  url: string,
  { columns, width, height, scale }: Grid,
  entries: readonly CfgSkillData[],
  fill: (made: T, row: CfgSkillData) => void,
): Promise<void> {
  const sheet = await open(Sheet);
  sheet.view.setScale(scale);
  // Entries fill a row from left to right, then go down. With CARDS, entry 9 is in column 2 of row
  // 1, at x 516 and y 464.
  entries.forEach((row, at) =>
    sheet.put<T>(url, (at % columns) * width, Math.floor(at / columns) * height, (made) => fill(made, row)),
  );
  await wait(1);
}
