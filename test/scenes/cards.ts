import { BattleSkillSelectItem } from '../../src/battle/hud/BattleSkillSelectItem';
import { Cfg } from '../../src/core/config/Cfg';
import type { CfgSkillData } from '../../src/core/config/rows';
import { SetExtension } from '../../src/ui/view/extensions';
import { loadPackage } from '../../src/uikit/loadUi';
import { Sheet } from '../../tools/look/Sheet';
import { open, wait } from '../../tools/look/views';

const COLUMNS = 7;
const CARD = { width: 258, height: 464 };
const SCALE = 0.44;

/** The cards that the garden itself offers, side by side. */
export const garden = async () => {
  const rows = Cfg.CfgEntry?.public_entry ?? [];
  await show(rows.filter(({ hero_id, superposition }) => hero_id === 0 && superposition > 0));
};

async function show(entries: readonly CfgSkillData[]): Promise<void> {
  await loadPackage('Battle');
  SetExtension('Battle', 'SkillItem', BattleSkillSelectItem);
  const sheet = await open(Sheet);
  sheet.view.setScale(SCALE);
  entries.forEach((entry, at) => {
    const [x, y] = [(at % COLUMNS) * CARD.width, Math.floor(at / COLUMNS) * CARD.height];
    sheet.put<BattleSkillSelectItem>('Battle/SkillItem', x, y, (card) => card.SetData(entry));
  });
  await wait(1);
}
