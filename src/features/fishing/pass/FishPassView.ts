import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { PairPassView } from '../../passes/PairPassView';
import { passScreen } from '../../passes/PassView';
import { FishPassCtrl } from './FishPassCtrl';

@BaseView.registView
export class FishPassView extends PairPassView {
  override readonly viewRegcfg = passScreen('FishPass');
  protected readonly ctrl = FishPassCtrl.Inst();
  protected readonly background = 'loader/fish/DiBan';
  protected readonly figure = 'diaoyuzhanling/diaoyuzhanling';

  protected progressText(fish: number): string {
    return Format(Language.FishPass.mine, fish);
  }

  protected milestoneText(fish: number): string {
    return Language.FishPass.depth + fish;
  }
}
