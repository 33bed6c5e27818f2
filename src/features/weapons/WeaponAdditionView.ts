/*
 * Lists a hero's summed attributes, one row per attribute type, in a popup opened with a hero id.
 * The sums come from `HeroData` as an array whose index is the attribute type; each becomes a
 * `Bonus`, and the row class finds its name and formats its value by that type.
 */
import { attributeValue, type Bonus } from '../../core/model/Gene';
import { HeroData } from '../../core/model/HeroData';
import { Language, textOf } from '../../core/text/Language';
import { BaseItem } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';

class WeaponAdditionItem extends BaseItem {
  override readonly viewNode = nodes({ Name: UiText, Value: UiText });

  override SetData({ type, value }: Bonus): void {
    UH.SetText(this.viewNode.Name, textOf(Language.Common.AttName2, type));
    UH.SetText(this.viewNode.Value, attributeValue(type, value));
  }
}

/** The sums of a hero's attributes, by which the second phases of its weapon's skills are decided. */
@BaseView.registView
export class WeaponAdditionView extends BaseView {
  override readonly viewRegcfg = popup('Weapon', 'WeaponAdditionView');
  override readonly viewNode = nodes({ Board: CommonBoard3, List: UiList });
  override readonly extendsCfg = [{ ResName: 'AdditionItem', ExtendsClass: WeaponAdditionItem }];

  override InitData({ hero_id }: { hero_id: number }): void {
    const sums = HeroData.Inst().GetHeroAllAttriBuff(hero_id, true);
    this.viewNode.Board.SetData(new BoardData(this));
    // Each sum is paired with its index before the first is dropped, so the types stay true: [0,
    // 5, 7] gives 5 for type 1 and 7 for type 2. Slicing first would shift every type down by one.
    this.viewNode.List.SetData(sums.map((value, type): Bonus => ({ type, value })).slice(1));
  }
}
