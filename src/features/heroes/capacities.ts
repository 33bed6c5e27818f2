import { ICON_TYPE, IsHeroEffectlShow } from '../../core/enums/Icons';
import type { HeroLevelRow } from '../../core/model/heroRows';
import { Language, textOf } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiText } from '../../uikit/UiText';

type CapacityKey = keyof typeof IsHeroEffectlShow;

/** One attribute of a hero at a level, ready to be shown. */
export interface Capacity {
  key: CapacityKey;
  name: string;
  value: string;
  /** What the attack becomes with the next level. */
  value2: string;
}

const isShown = (key: string): key is CapacityKey => key in IsHeroEffectlShow;

/** The attributes that a level has, in the order of its row. `nextAttack` stands behind the attack. */
export function capacitiesOf(row: HeroLevelRow, nextAttack: string): Capacity[] {
  return Object.keys(row)
    .filter(isShown)
    .filter((key) => row[key] > 0)
    .map((key) => ({
      key,
      name: Language.HeroEffectlName[key],
      value: valueOf(row, key),
      value2: key === 'att' ? nextAttack : '',
    }));
}

function valueOf(row: HeroLevelRow, key: CapacityKey): string {
  if (key === 'att') return String(row.att);
  if (key === 'att_scope') return Format(textOf(Language.Hero.attScope, row.att_scope), row.att_distance);
  return Format(Language.HeroEffectlValue[key], row[key]);
}

/** A row of a hero's attributes. */
export class CapacityCell extends BaseItem {
  override readonly viewNode = nodes({ Icon: EGLoader, AttrName: UiText, AttrValue: UiText, AttrValue2: UiText });

  override SetData(capacity: Capacity): void {
    super.SetData(capacity);
    const { Icon, AttrName, AttrValue, AttrValue2 } = this.viewNode;
    UH.SetIcon(Icon, IsHeroEffectlShow[capacity.key], ICON_TYPE.HEROEFFECT);
    UH.SetText(AttrName, capacity.name);
    UH.SetText(AttrValue, capacity.value);
    UH.SetText(AttrValue2, capacity.value2);
    AttrValue2.x = AttrValue.x + AttrValue.textWidth;
  }
}
