/*
 * Fills the popup of chances from the jackpot rows of the running period. Featured rows go into
 * the two fixed slots, the others into the list, and one cell class serves both.
 */
import { BaseItem } from '../../ui/list/BaseItem';
import { BaseView } from '../../ui/view/BaseView';
import { nodes, slots } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiList } from '../../uikit/UiList';
import { DrawCardData, type JackpotRow } from './DrawCardData';
import { POOL_HERO, showPoolHero } from './poolHero';

class HeroCell extends BaseItem {
  override readonly viewNode = nodes(POOL_HERO);

  override SetData(row: JackpotRow): void {
    // The rate is in hundredths of a percent: 250 is shown as "2.5%".
    showPoolHero(this.viewNode, row.itme_id, `${row.rate / 100}%`);
  }
}

/** How likely each hero of the pool is. */
@BaseView.registView
export class DrawCardChanceView extends BaseView {
  override readonly viewRegcfg = popup('DrawCardChance');
  override readonly viewNode = nodes({ Board: CommonBoard3, Up: slots(HeroCell, 2), List: UiList });
  override readonly extendsCfg = [{ ResName: 'HeroCell', ExtendsClass: HeroCell }];

  override InitData(): void {
    const { Board, Up, List } = this.viewNode;
    const data = DrawCardData.Inst();
    Board.SetData(new BoardData(this));
    // There are two slots, so a third featured row would be dropped, and a slot without a row gets
    // no data.
    data.GetJackpotUpCfg(1).forEach((row, at) => Up[at]?.SetData(row));
    List.SetData(data.GetJackpotUpCfg(0));
  }
}
