/*
 * Fits the shared level pass screen to the arena by naming its layout, controller, background and
 * figure; the behaviour is inherited.
 */
import { LH } from '../../../core/text/LH';
import { BaseView } from '../../../ui/view/BaseView';
import { ViewMask } from '../../../ui/view/ViewLayer';
import { LevelPassView } from '../LevelPassView';
import { passScreen } from '../PassView';
import { ArenaPassCtrl } from './ArenaPassCtrl';

@BaseView.registView
export class ArenaPassView extends LevelPassView {
  /**
   * The layout lives in the battle pass's package, so the default name would give
   * `TrafficPermitView`.
   */
  override readonly viewRegcfg = passScreen('TrafficPermit', 'ArenaPassView', ViewMask.BgBlock);
  protected readonly ctrl = ArenaPassCtrl.Inst();
  protected readonly background = 'loader/pass/arena';
  protected readonly figure = LH.GetLangEffectShow('PVP/PVP-pass', 'PVP/PVP-pass_en');
}
