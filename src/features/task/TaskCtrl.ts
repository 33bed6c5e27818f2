/*
 * Links the server's messages about tasks to TaskData, sends the claims and keeps the red dots up
 * to date. An answer from the server goes into TaskData, whose FlushInfo then makes the reminders
 * count again.
 */
import { PB_CSDailyTaskReq, PB_SCDailyTaskInfo } from '#proto';
import { careFor } from '../../core/base/SMDHandle';
import { Mod } from '../../core/mod/Mod';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { TrafficPermitData } from '../passes/battlePass/TrafficPermitData';
import { TaskConfig } from './TaskConfig';
import { TaskData } from './TaskData';

const { ReqType } = TaskConfig;

export class TaskCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCDailyTaskInfo, this.OnDailyTaskInfo)];
  }

  override initCtrl(): void {
    const data = TaskData.Inst();
    // The dot of the whole window adds up the two below, and counts only while the module is open.
    this.remind(Mod.Task.View, data.FlushData, () => data.GetAllRed(), 'FlushInfo');
    this.remind(Mod.Task.Daily, data.FlushData, () => data.GetDailyRed(), 'FlushInfo');
    this.remind(Mod.Task.Challenge, data.FlushData, () => data.GetChallengeRed(), 'FlushInfo');
    // A pass that is bought makes its tasks count.
    careFor(this.handleCollector, TrafficPermitData.Inst().FlushData, () => data.FlushInfo());
  }

  /**
   * The place p1 matters to a claim of a single task; the two chests send 0.
   */
  SendDailyTaskReq(reqType: number, p1 = 0): void {
    this.SendToServer(PB_CSDailyTaskReq.create({ reqType, p1 }));
  }

  /**
   * Takes the index of a TaskEntry, not the position in a sorted list.
   */
  SendDailyTaskReqFetch(index: number): void {
    this.SendDailyTaskReq(ReqType.fetch, index);
  }

  SendDailyTaskReqAdNum(): void {
    this.SendDailyTaskReq(ReqType.ad_num);
  }

  SendDailyTaskReqTaskNum(): void {
    this.SendDailyTaskReq(ReqType.task_num);
  }

  private OnDailyTaskInfo(info: PB_SCDailyTaskInfo): void {
    TaskData.Inst().SetDailyTaskInfo(info);
  }
}
