/*
 * Lists the heroes whose pieces the supply card can give, and marks which of them the player may
 * pick. The pick is shared with the card's window through SevenDayHeroData.
 */
import { HeroData } from '../../../core/model/HeroData';
import { allHeroRows } from '../../../core/model/heroRows';
import { BaseView } from '../../../ui/view/BaseView';
import { ChoiceView } from '../ChoiceView';
import { openPieces } from './openPieces';
import { SevenDayHeroData } from './SevenDayHeroData';

/** The heroes of the supply card, of which some are open. */
@BaseView.registView
export class SevenDayHeroRewardView extends ChoiceView {
  override InitUI(): void {
    const data = SevenDayHeroData.Inst();
    const card = data.GetRewardShowList();
    const open = openPieces(card, allHeroRows(), ({ hero_id }) => HeroData.Inst().IsHeroLock(hero_id));
    // Each row keeps its own seq because the claim sends that number to the server. Whether it is
    // open is matched by item_id, the piece and not the hero.
    this.list(
      data,
      card.map((choice) => ({ choice, seq: choice.seq, isOpen: open.includes(choice.item_id) })),
    );
  }
}
