/*
 * Turns the wishes of a pass screen into activity requests. A concrete pass supplies its data and
 * its operation codes, and each sender goes through the private `send`, which adds the activity
 * type. No sender changes the data itself.
 */
import type { PassOps } from '../../core/enums/PassOps';
import { BaseCtrl } from '../../core/net/BaseCtrl';
import { ActivityCtrl } from '../activity/ActivityCtrl';
import type { PassData } from './PassData';

/** The requests and the red dot of a pass. Each pass adds its message. */
export abstract class PassCtrl extends BaseCtrl {
  abstract readonly data: PassData;
  protected abstract readonly ops: PassOps;

  override initCtrl(): void {
    const { data } = this;
    this.remind(data.modKey, data.FlushData, () => data.GetAllRed(), 'FlushInfo');
  }

  SendPassCheckInfo(): void {
    this.send(this.ops.info);
  }

  SendFetchReward(line: number, seq: number): void {
    this.send(this.ops.claim, line, seq);
  }

  SendOnKeyGet(): void {
    this.send(this.ops.claimAll);
  }

  SendBuyLevel(): void {
    this.send(this.ops.buyLevel, 1);
  }

  SendFetchEx(): void {
    // A pass without such an operation sends nothing. The test is for undefined, so a code of 0
    // would still go out.
    if (this.ops.claimExtra !== undefined) this.send(this.ops.claimExtra);
  }

  private send(operation: number, p1?: number, p2?: number): void {
    ActivityCtrl.Inst().SendAngelReq(this.data.actType, operation, p1, p2);
  }
}
