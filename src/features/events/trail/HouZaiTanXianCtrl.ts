/*
 * Passes the server's trail info to the data object, which also feeds the reminder, and sends the
 * trail's info and take requests through the shared activity request.
 */
import { PB_SCHouZhaiInfo } from '#proto';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { TrailOp } from '../../../core/enums/EventOps';
import { Mod } from '../../../core/mod/Mod';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { ActivityCtrl } from '../../activity/ActivityCtrl';
import { HouZaiTanXianData } from './HouZaiTanXianData';

export class HouZaiTanXianCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCHouZhaiInfo, (info) => HouZaiTanXianData.Inst().SetInfo(info))];
  }

  override initCtrl(): void {
    const data = HouZaiTanXianData.Inst();
    this.remind(Mod.HouZai.View, data.FlushData, () => data.GetRemindNum(), 'FlushInfo');
  }

  SendInfo(): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.HouZai, TrailOp.Info);
  }

  /**
   * `seq` names a single reward and not its block, since a block can offer several to choose from.
   */
  SendTake(seq: number): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.HouZai, TrailOp.Take, seq);
  }
}
