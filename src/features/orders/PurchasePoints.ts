import { Timer, type TimerHandle } from '../../core/base/Timer';
import { BehaveType } from '../../core/enums/BehaveType';
import { Outside } from '../../core/model/Outside';

/** Seconds without a new point, after which those that wait are reported. */
const GATHER = 2;

/** Tells the host's analytics which prices the player has seen: each once, however often its label is drawn. */
export class PurchasePoints {
  private readonly seen = new Set<string>();
  private _waitReportItem: string[] = [];
  private _ht_waitReportItem: TimerHandle | undefined;

  shown(point: string): void {
    if (this.seen.has(point)) return;
    this.seen.add(point);
    this._waitReportItem.push(point);
    Timer.Inst().CancelTimer(this._ht_waitReportItem);
    this._ht_waitReportItem = Timer.Inst().AddRunTimer(() => this.doReportItem(), GATHER, 1);
  }

  /** Reports what waits; from now on every point is new again. */
  reset(): void {
    this.doReportItem();
    this.seen.clear();
  }

  private doReportItem(): void {
    Timer.Inst().CancelTimer(this._ht_waitReportItem);
    for (const pointID of this._waitReportItem) Outside.Inst().Behaveious(BehaveType.rechargeShow, { pointID });
    this._waitReportItem = [];
  }
}
