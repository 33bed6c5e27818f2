/*
 * Fills the card that presents one monster: its name, its figure and its look all come from a
 * single configuration row. MonsterTips calls SetData before it makes the card visible, so the
 * previous monster is not seen.
 */
import { MonsterType } from '../../core/enums/Battle';
import { LH } from '../../core/text/LH';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItem } from '../../ui/list/BaseItem';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiText } from '../../uikit/UiText';
import type { CfgMonsterData } from '../state/rows';

/** Introduces a monster that comes for the first time. */
export class MonsterDescItem extends BaseItem {
  override readonly viewNode = nodes({ title: UiText, Figure: UISpineShow });

  override SetData(monster: CfgMonsterData): void {
    super.SetData(monster);
    const { title, Figure } = this.viewNode;
    UH.SetText(title, LH.GetLangCfgStrById(monster.monster_word));
    Figure.LoadSpine(ResPath.Monster(monster.res_id), false);
    // Page 1 is for a boss; every other monster type shares page 0.
    this.setPage('kind', monster.monster_type === MonsterType.Boss ? 1 : 0);
  }
}
