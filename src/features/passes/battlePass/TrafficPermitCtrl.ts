import { PB_SCRaPassCheckInfo } from '#proto';
import { BATTLE_PASS_OPS } from '../../../core/enums/PassOps';
import { on } from '../../../core/net/BaseCtrl';
import { PassCtrl } from '../PassCtrl';
import { TrafficPermitData } from './TrafficPermitData';

export class TrafficPermitCtrl extends PassCtrl {
  readonly data = TrafficPermitData.Inst();
  protected readonly ops = BATTLE_PASS_OPS;

  override MsgCfg() {
    return [on(PB_SCRaPassCheckInfo, (info) => this.data.onPassCheckInfo(info))];
  }

  /** No red dot of its own: its button on the home screen watches the data. */
  override initCtrl(): void {}
}
