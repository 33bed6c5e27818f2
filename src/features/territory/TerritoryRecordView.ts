/*
 * Shows the player's territory records and lets the player visit whoever a record names. Opening
 * subscribes to FlushReportInfo and then asks the server; the answer is stored in TerritoryData,
 * whose flag leads to FlushShow. That method hands the records to the list, and each item draws
 * one of them. A visit sends the info request and closes the window, and the territory arrives as
 * a message of its own.
 */
import { PB_SCTerritoryReportNode } from '#proto';
import { Views } from '../../core/mod/Views';
import { DataHelper } from '../../core/text/DataHelper';
import { TimeHelper } from '../../core/util/TimeHelper';
import { BaseItem } from '../../ui/list/BaseItem';
import { fitToList } from '../../ui/popup/fitToList';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { HeadItem } from '../../ui/widget/cell/HeadItem';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { showHead } from './shown';
import { TerritoryCtrl } from './TerritoryCtrl';
import { isMe, TerritoryData } from './TerritoryData';

class TerritoryRecordViewShowItem extends BaseItem {
  override readonly viewNode = nodes({
    NameShow: UiText,
    DescShow: UiText,
    TimeShow: UiText,
    HeadShow: HeadItem,
    BtnGo: UiButton,
  });
  /**
   * Read at the click and not when the handler is attached, because an item may be given one
   * record after another.
   */
  private roleId = 0;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnGo.onClick(() => {
      TerritoryCtrl.Inst().SendTerritoryReqInfo(this.roleId);
      Views.Inst().CloseView('TerritoryRecordView');
    });
  }

  override SetData(record: PB_SCTerritoryReportNode): void {
    super.SetData(record);
    const { NameShow, DescShow, TimeShow, HeadShow, BtnGo } = this.viewNode;
    // A record without role info leaves 0 here, which leads a visit to the player's own territory.
    this.roleId = record.roleInfo?.roleId ?? 0;
    // Heading and text come ready-made as bytes in the record, so the heading is not put together
    // from the role info.
    UH.SetText(NameShow, DataHelper.BytesToString(record.reportSub));
    UH.SetText(DescShow, DataHelper.BytesToString(record.reportText));
    UH.SetText(TimeShow, TimeHelper.Ago2(record.reportTime));
    showHead(HeadShow, record.roleInfo);
    // Assigned in both cases, so that an item that hid the button for one record shows it again
    // for the next. There is nowhere to go when the record names the player.
    BtnGo.visible = !isMe(record.roleInfo);
  }
}

/** What has been brought home, and what carried off. */
@BaseView.registView
export class TerritoryRecordView extends BaseView {
  override readonly viewRegcfg = popup('TerritoryRecord');
  override readonly viewNode = nodes({ Board: CommonBoard3, ShowList: UiList, GpEmpty: UiObject });
  override readonly extendsCfg = [{ ResName: 'ItemShow', ExtendsClass: TerritoryRecordViewShowItem }];

  override InitData(): void {
    this.viewNode.Board.SetData(new BoardData(this));
    // The listener is in place before the request leaves, so the answer is sure to find it.
    this.AddSmartDataCare(TerritoryData.Inst().FlushData, () => this.FlushShow(), 'FlushReportInfo');
    TerritoryCtrl.Inst().SendTerritoryReqReport();
  }

  private FlushShow(): void {
    const records = TerritoryData.Inst().GetReportShowList();
    // Decided here for each answer, so the note goes away again once there are records.
    this.viewNode.GpEmpty.visible = records.length === 0;
    this.viewNode.ShowList.SetData(records);
    // Comes after SetData, so that the fitting works on the list with its new records.
    fitToList(this.view, this.viewNode.ShowList, 420);
  }
}
