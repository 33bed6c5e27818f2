import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { nodes } from '../../ui/view/nodes';

const LIGHT = 1208134;

/** Offers triple speed for one battle. */
export class BattleFreeSpeedBtn extends BaseItemGB {
  override readonly viewNode = nodes({ Eff: UIEffectShow });
  private isShown = false;

  /** Its light is seen the first time only. */
  Show(): void {
    if (this.isShown) return;
    this.isShown = true;
    this.viewNode.Eff.PlayEff(LIGHT);
  }
}
