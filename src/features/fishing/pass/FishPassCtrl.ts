import { PB_SCRaFishPassInfo } from '#proto';
import { PAIR_OPS } from '../../../core/enums/PassOps';
import { on } from '../../../core/net/BaseCtrl';
import { PassCtrl } from '../../passes/PassCtrl';
import { FishPassData } from './FishPassData';

export class FishPassCtrl extends PassCtrl {
  readonly data = FishPassData.Inst();
  protected readonly ops = PAIR_OPS;

  override MsgCfg() {
    return [on(PB_SCRaFishPassInfo, (info) => this.data.SetInfo(info))];
  }
}
