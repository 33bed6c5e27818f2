/*
 * Fills a popup with the relics in LoseTempleData and shows a notice when there are none. It sends
 * no request itself. A FlushInfo change redraws it, so a relic gained while the popup is open
 * appears without reopening.
 */
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { BonfireSelectItem } from './BonfireSelectItem';
import { LoseTempleData } from './LoseTempleData';

/** The relics that this run has found. */
@BaseView.registView
export class LoseTempleRemainsView extends BaseView {
  override readonly viewRegcfg = popup('LoseTempleRemains');
  override readonly viewNode = nodes({ Board: CommonBoard3, list: UiList, Empty: UiObject, BtnClose: UiButton });
  override readonly extendsCfg = [{ ResName: 'BonfireSelectItem', ExtendsClass: BonfireSelectItem }];

  override InitData(): void {
    this.viewNode.Board.SetData(new BoardData(this));
    this.viewNode.BtnClose.onClick(() => this.closeView());
    this.AddSmartDataCare(LoseTempleData.Inst().FlushData, () => this.FlushShow(), 'FlushInfo');
  }

  override InitUI(): void {
    this.FlushShow();
  }

  private FlushShow(): void {
    // The list and the notice are set from the same result, so the notice cannot show above a
    // filled list.
    const relics = LoseTempleData.Inst().GetRemainsListData();
    this.viewNode.list.SetData(relics);
    this.viewNode.Empty.visible = relics.length === 0;
  }
}
