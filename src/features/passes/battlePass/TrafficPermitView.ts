/*
 * Adapts the shared level pass screen to the battle pass by overriding the points where it
 * differs: the figure, the lock test, the sale of the gold line and the windows that open on a
 * tap. State is read from the data of TrafficPermitCtrl, and the purchase of a level goes back
 * through that controller.
 */
import { Views } from '../../../core/mod/Views';
import { Item } from '../../../core/model/Item';
import type { PassTrackRow } from '../../../core/model/passTrack';
import { BaseView } from '../../../ui/view/BaseView';
import { ViewMask } from '../../../ui/view/ViewLayer';
import type { UiObject } from '../../../uikit/UiObject';
import { periodFigure } from '../../activity/periods';
import { LevelPassView } from '../LevelPassView';
import { passScreen } from '../PassView';
import { TrafficPermitCtrl } from './TrafficPermitCtrl';

/** The track of the battle pass. Its gold line and its levels are sold in windows of their own. */
@BaseView.registView
export class TrafficPermitView extends LevelPassView {
  override readonly viewRegcfg = passScreen('TrafficPermit', 'TrafficPermitView', ViewMask.BgBlock);
  protected readonly ctrl = TrafficPermitCtrl.Inst();
  protected readonly background = 'loader/pass/season';

  protected get figure(): string {
    const id = this.ctrl.data.GeTimeStamp()?.inside_res_id;
    // Without a running period, or with an id of 0, the fixed figure stands in.
    return id ? periodFigure(id) : 'huangjinTXZ/huangjinTXZ';
  }

  override InitData(): void {
    super.InitData();
    this.viewNode.BtnActivate.onClick(() => Views.Inst().OpenView('TrafficPermitGoldView'));
  }

  protected override sellLine(button: UiObject): void {
    // Payment isn't bound here: the tap set in InitData opens the gold window, and the button
    // vanishes once the line is active.
    button.visible = !this.data.GetIsActive();
  }

  protected override isLocked(row: PassTrackRow, line: number): boolean {
    // The data decides by line and level number, not by the row's own isActive flags.
    return this.ctrl.data.IsGetItemLock(line, row.cfg.level);
  }

  protected override OnBuyLevel(): void {
    const item = this.data.Terms.levelPrice;
    // Without a price nothing opens. The request sits in the callback, so it goes out only after
    // the window has found the price held.
    if (item) Views.Inst().OpenView('TrafficPermitUnlockView', { item, callback: () => this.ctrl.SendBuyLevel() });
  }

  protected override previewBox(itemId: number, isReceive: boolean, callback: () => void, type: number): void {
    const item = Item.GetConfig(itemId);
    // An item without a config opens no window, and its callback isn't passed on.
    if (item) Views.Inst().OpenView('TrafficPermitBoxView', { item, isReceive, callback, type });
  }
}
