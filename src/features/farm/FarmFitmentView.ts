/*
 * Shows the machines for a shelf with their prices. The view takes the list from FarmData on
 * opening, and each row draws one Fitment, whose type chooses both the picture and the name.
 */
import { Language } from '../../core/text/Language';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { FarmData, type Fitment } from './FarmData';

class FitmentItem extends BaseItem {
  override readonly viewNode = nodes({ Icon: EGLoader, Name: UiText, BtnBuy: UiButton });

  override SetData(fitment: Fitment): void {
    super.SetData(fitment);
    // The type is the place of the price in the table's row, so type 0 shows TuBiao0 and the first
    // name in Language.Farm.Fitment. Pictures, names and prices must keep one order.
    UH.SpriteName(this.viewNode.Icon, 'FarmFitment', `TuBiao${fitment.type}`);
    UH.SetText(this.viewNode.Name, Language.Farm.Fitment[fitment.type]);
    UH.SetText(this.viewNode.BtnBuy, fitment.price);
  }
}

/** The machines for a shelf, with their prices. None can be bought yet. */
@BaseView.registView
export class FarmFitmentView extends BaseView {
  override readonly viewRegcfg = popup('FarmFitment');
  override readonly viewNode = nodes({ Board: CommonBoard3, ShowList: UiList });
  override readonly extendsCfg = [{ ResName: 'FitmentItem', ExtendsClass: FitmentItem }];

  override InitData(): void {
    this.viewNode.Board.SetData(new BoardData(this));
    // Without the table's row the list is empty. A machine whose price entry is empty still gets a
    // row, at price 0.
    this.viewNode.ShowList.SetData(FarmData.Inst().GetRenovationListCfg());
  }
}
