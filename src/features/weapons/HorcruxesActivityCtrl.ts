/*
 * Connects the server's messages about the weapon event to HorcruxesActivityData and sends the
 * player's requests back. Incoming state goes into the data object, whose flips then refresh views
 * and red dots. Prizes of a draw take another way: they arrive through the bag's notice, not
 * through the draw's own answer. The sending methods all pass through one request whose number
 * list depends on its type.
 */
import {
  PB_CSHorcruxesReq,
  PB_SCGetItemNotice,
  PB_SCHorcruxesInfo,
  PB_SCHorcruxesRet,
  PB_SCHorcruxesTask,
} from '#proto';
import { HorcruxesReqType } from '../../core/enums/EventOps';
import { Mod } from '../../core/mod/Mod';
import { BagCtrl } from '../../core/model/BagCtrl';
import { GET_TYPE } from '../../core/model/BagEnum';
import { Outside } from '../../core/model/Outside';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import type { Care } from '../../core/net/MsgId';
import { HorcruxesActivityData } from './HorcruxesActivityData';

export class HorcruxesActivityCtrl extends BaseCtrl {
  override MsgCfg() {
    const data = HorcruxesActivityData.Inst();
    return [
      on(PB_SCHorcruxesInfo, (info) => data.onHorcruxesInfo(info)),
      on(PB_SCHorcruxesRet, () => data.onHorcruxesUpdateInfo()),
      on(PB_SCHorcruxesTask, (info) => data.onHorcruxesTaskInfo(info)),
    ];
  }

  override initCtrl(): void {
    const data = HorcruxesActivityData.Inst();
    this.remind(Mod.HorcruxesActivity.View, data.FlushData, () => data.GetAllRed(), 'FlushInfo');
    this.remind(Mod.HorcruxesActivity.Turn, data.FlushData, () => data.GetTurnRed(), 'FlushInfo');
    this.remind(Mod.HorcruxesTask.View, data.FlushData, () => data.GetTaskRed(), 'FlushTaskInfo');
    // The bag's notice carries the items won, keyed by the reason they were given. Storing them
    // through SetTurnRewards is what wakes the roulette, so without this entry a draw would never
    // show its prizes there.
    BagCtrl.Inst().BagNoticeFun.set(GET_TYPE.PUT_REASON_HORCRUXES_TURN, ({ itemList }) =>
      data.SetTurnRewards(itemList),
    );
    Outside.Inst().TurnItem = (itemId) => data.GetTurnItem(itemId);
  }

  /**
   * The order of the numbers in `reqParam` matters: an exchange sends the row's seq before the
   * count, the other helpers send a single number.
   */
  SendHorcruxesReq(reqType: HorcruxesReqType, reqParam: number[] = [], care?: Care<PB_CSHorcruxesReq>): void {
    this.SendToServer(Object.assign(this.GetProtocol(PB_CSHorcruxesReq, care), { reqType, reqParam }));
  }

  SendOpenHorcruxesUI(weaponId: number): void {
    this.SendHorcruxesReq(HorcruxesReqType.OpenWeapon, [weaponId]);
  }

  /** `onRefused` is called when the answer brings no prizes. */
  SendTurn(count: number, onRefused: () => void): void {
    this.SendHorcruxesReq(HorcruxesReqType.Turn, [count], { care: PB_SCGetItemNotice, func: onRefused });
  }

  SendStageReward(seq: number): void {
    this.SendHorcruxesReq(HorcruxesReqType.StageReward, [seq]);
  }

  SendExchange(seq: number, count: number): void {
    this.SendHorcruxesReq(HorcruxesReqType.Exchange, [seq, count]);
  }

  SendFetchTaskReward(seq: number): void {
    this.SendHorcruxesReq(HorcruxesReqType.TaskReward, [seq]);
  }
}
