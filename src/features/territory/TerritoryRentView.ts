/*
 * Opens the rent notice and sets up its board; the text is fixed in the layout, so the view
 * neither asks the server nor listens for data.
 */
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';

/** Nothing can be rented yet, and the window says so. */
@BaseView.registView
export class TerritoryRentView extends BaseView {
  override readonly viewRegcfg = popup('TerritoryRent');
  override readonly viewNode = nodes({ Board: CommonBoard3 });

  override InitData(): void {
    this.viewNode.Board.SetData(new BoardData(this));
  }
}
