import { BaseView } from '../../../ui/view/BaseView';
import { type Choice, ChoiceView } from '../ChoiceView';
import { SevenDaysPackData } from './SevenDaysPackData';

/** The rewards of a seventh day to pick from. */
@BaseView.registView
export class SevenDaysGiftRewardView extends ChoiceView {
  override InitData(choices: readonly Choice[]): void {
    this.list(
      SevenDaysPackData.Inst(),
      choices.map((choice, seq) => ({ choice, seq, isOpen: true })),
    );
  }
}
