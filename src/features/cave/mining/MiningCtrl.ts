/*
 * Sends the cave's requests and hands the answers to `MiningData`, whose watchers then redraw the
 * screen. Items gained by digging arrive separately, through the bag's notice.
 */
import { PB_CSMiningCaveReq, PB_SCMiningCaveInfo } from '#proto';
import { Views } from '../../../core/mod/Views';
import { BagCtrl, ShowRewards } from '../../../core/model/BagCtrl';
import { GET_TYPE } from '../../../core/model/BagEnum';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { MiningReqType } from './caveRules';
import { MiningData } from './MiningData';

/** The cave's requests; the institute's travel in the same message. */
export class MiningCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCMiningCaveInfo, (info) => MiningData.Inst().SetSceneInfo(info))];
  }

  override initCtrl(): void {
    BagCtrl.Inst().BagNoticeFun.set(GET_TYPE.PUT_MINING, ({ itemList }) => {
      const data = MiningData.Inst();
      // The player may have left the cave before the answer came.
      if (!Views.Inst().IsOpen('MiningView')) return ShowRewards({ itemList });
      data.excavateInfo.itemList = itemList;
      data.FlushExcavateInfo();
    });
  }

  /**
   * The meaning of the parameters depends on `opType`. A stroke passes row, column and depth plus
   * one; `ReqInfo` leaves them at 0.
   */
  SendReq(opType: MiningReqType, p1 = 0, p2 = 0, p3 = 0): void {
    this.SendToServer(PB_CSMiningCaveReq.create({ opType, p1, p2, p3 }));
  }

  ReqInfo(): void {
    this.SendReq(MiningReqType.Info);
  }
}
