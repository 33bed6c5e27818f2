/*
 * Connects the seven-day event to the server. The info message goes into the data object, and the
 * senders all wrap an operation type and its parameters in the same request. At the start, the
 * reminder, the countdown and the activity entry are tied to that one data object.
 */
import { PB_SevenDayInfo, PB_SevenDayReq } from '#proto';
import { SMDTriggerNotify } from '../../../core/base/SmartData';
import { careFor } from '../../../core/base/SMDHandle';
import { SevenDayType } from '../../../core/enums/EventOps';
import { Mod } from '../../../core/mod/Mod';
import { BagData } from '../../../core/model/BagData';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { ActivityData } from '../../activity/ActivityData';
import { OpenServiceSevenDayData } from './OpenServiceSevenDayData';

export class OpenServiceSevenDayCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SevenDayInfo, (info) => OpenServiceSevenDayData.Inst().setSevenDayInfo(info))];
  }

  override initCtrl(): void {
    const data = OpenServiceSevenDayData.Inst();
    const { View } = Mod.OpenServiceSevenDay;
    // The bag listener below fires the same `FlushInfo`, so a change in the points renews the red
    // dots without a new event message.
    this.remind(View, data.FlushData, () => data.GetAllRed(), 'FlushInfo');
    // The points are in the bag.
    careFor(
      this.handleCollector,
      BagData.Inst().BagItemData,
      () => SMDTriggerNotify(data.FlushData, 'FlushInfo'),
      'OtherChange',
    );
    ActivityData.Inst().RegisterCountDown(View, () => data.getEndTime());
    ActivityData.Inst().Register(View, undefined, data.FlushData);
  }

  SendSevenDayReq(operType: SevenDayType, operParam: number[] = []): void {
    this.SendToServer(PB_SevenDayReq.create({ operType, operParam }));
  }

  SendSevenDayReqInfo(): void {
    this.SendSevenDayReq(SevenDayType.INFO);
  }

  SendSevenDayTaskReq(day: number, seq: number): void {
    this.SendSevenDayReq(SevenDayType.TASK, [day, seq]);
  }

  /**
   * `box` is the index in the track, counted from 0, the same one that `IsBoxReward` uses as its
   * bit.
   */
  SendSevenDayStageReq(box: number): void {
    this.SendSevenDayReq(SevenDayType.STAGE, [box]);
  }
}
