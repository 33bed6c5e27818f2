/*
 * Links the round pass message to its data: each one that arrives is stored, and the shared
 * controller works with the operations in TRACK_OPS.
 */
import { PB_SCRaRoundPassInfo } from '#proto';
import { TRACK_OPS } from '../../../core/enums/PassOps';
import { on } from '../../../core/net/BaseCtrl';
import { PassCtrl } from '../PassCtrl';
import { RoundActivityData } from './RoundActivityData';

export class RoundActivityCtrl extends PassCtrl {
  readonly data = RoundActivityData.Inst();
  protected readonly ops = TRACK_OPS;

  override MsgCfg() {
    return [on(PB_SCRaRoundPassInfo, (info) => this.data.OnRoundPassInfo(info))];
  }
}
