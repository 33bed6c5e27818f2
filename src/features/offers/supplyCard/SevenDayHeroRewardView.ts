import { HeroData } from '../../../core/model/HeroData';
import { BaseView } from '../../../ui/view/BaseView';
import { ChoiceView } from '../ChoiceView';
import { SevenDayHeroData } from './SevenDayHeroData';

/** The heroes of the supply card; only those that the player can have are open. */
@BaseView.registView
export class SevenDayHeroRewardView extends ChoiceView {
  override InitUI(): void {
    const data = SevenDayHeroData.Inst();
    const heroes = HeroData.Inst();
    const isOpen = (piece: number): boolean => heroes.IsHeroLock(heroes.GetDebrisHeroId(piece));
    this.list(
      data,
      data.GetRewardShowList().map((choice) => ({ choice, seq: choice.seq, isOpen: isOpen(choice.item_id) })),
    );
  }
}
