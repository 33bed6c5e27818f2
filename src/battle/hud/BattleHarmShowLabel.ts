import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { nodes } from '../../ui/view/nodes';
import { UiText } from '../../uikit/UiText';
import { BattleHarmFont } from '../state/BattleConst';
import type { HarmTip } from '../state/BattleOtherInfo';

/** Ready-made, since there are many numbers in a fight. */
const FONTS = new Map(Object.entries(BattleHarmFont).map(([type, font]) => [Number(type), `Battle/${font}`]));
const ICONS = new Map<string, string>();

/** Room between the number and its mark. */
const GAP = 4;
/** Beside and over each other, so that many hits at one place can be read. */
const LANES = [
  [0, 0],
  [34, -19],
  [-34, -19],
  [0, -38],
  [36, 15],
  [-36, 15],
] as const;
/** Where both stand without others. */
const TITLE_Y = -4;
const ICON_Y = 8;

/** A damage number in the letters of its kind, with a mark for what was special about the hit. */
export class BattleHarmShowLabel extends BaseItem {
  override readonly viewNode = nodes({ title: UiText, icon: EGLoader });

  override SetData(tip: HarmTip, lane = 0): void {
    const { title, icon } = this.viewNode;
    const [dx, dy] = LANES[lane % LANES.length] ?? LANES[0];
    title.setPosition(dx, TITLE_Y + dy);
    icon.y = ICON_Y + dy;
    title.text = '';
    title.font = FONTS.get(tip.harmType) ?? '';
    title.text = String(Math.round(tip.num));
    icon.visible = tip.iconType !== undefined;
    if (tip.iconType === undefined) return;
    icon.icon = pathOf(tip.iconType);
    icon.x = dx + (title.width - title.textWidth) / 2 - icon.width - GAP;
  }
}

function pathOf(icon: string): string {
  let path = ICONS.get(icon);
  if (path === undefined) ICONS.set(icon, (path = `Battle/${icon}`));
  return path;
}
