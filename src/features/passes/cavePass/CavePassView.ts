/*
 * Dresses the shared pair screen for the mine with a background, a figure and two texts about
 * metres, while the controller supplies the data.
 */
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { PairPassView } from '../PairPassView';
import { passScreen } from '../PassView';
import { CavePassCtrl } from './CavePassCtrl';

@BaseView.registView
export class CavePassView extends PairPassView {
  override readonly viewRegcfg = passScreen('CavePass');
  protected readonly ctrl = CavePassCtrl.Inst();
  protected readonly background = 'loader/ui_bg/mining_bg';
  protected readonly figure = 'kuangdongzhanling/kuangdongzhanling';

  protected progressText(metres: number): string {
    // The number goes into a placeholder inside the sentence, so a translation can move it.
    return Format(Language.CavePass.mine, metres);
  }

  protected milestoneText(metres: number): string {
    // The number is simply appended: 300 metres give the label followed by 300.
    return Language.CavePass.depth + metres;
  }
}
