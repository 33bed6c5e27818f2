/*
 * Watches one flag of the fishing data and, when it changes, writes the new score and the gain
 * before it plays the item's transition.
 */
import { BaseItemCare } from '../../../ui/list/BaseItem';
import { UH } from '../../../ui/res/UIHelper';
import { nodes } from '../../../ui/view/nodes';
import { UiText } from '../../../uikit/UiText';
import { FishData } from '../../fishing/FishData';

/** Tells that the angler's score has risen, and by how much. */
export class TopLayerViewFishScoreItem extends BaseItemCare {
  override readonly viewNode = nodes({ ScoreShow: UiText, AddShow: UiText });

  override InitData(): void {
    this.AddSmartDataCare(FishData.Inst().FlushData, () => this.FlushShow(), 'FlushTopShow');
  }

  private FlushShow(): void {
    const { pre, cur } = FishData.Inst().FlushData.TopShow;
    UH.SetText(this.viewNode.ScoreShow, cur);
    // The gain is worked out here: pre 120 and cur 150 show 150 and +30.
    UH.SetText(this.viewNode.AddShow, `+${cur - pre}`);
    // Played last, so that the transition starts with the new numbers.
    this.getTransition('ItemShow')?.play();
  }
}
