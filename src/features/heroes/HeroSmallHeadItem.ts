/*
 * Shows the small picture of one hero, given just the hero's id, as an entry in the list of a
 * skill tip.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';

/** One of the heroes that a skill involves. */
export class HeroSmallHeadItem extends BaseItem {
  override readonly viewNode = nodes({ Icon: EGLoader });

  override SetData(heroId: number): void {
    super.SetData(heroId);
    UH.SetIcon(this.viewNode.Icon, heroId, ICON_TYPE.HEROSMALL);
  }
}
