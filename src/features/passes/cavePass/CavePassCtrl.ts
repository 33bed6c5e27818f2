/*
 * Links the cave pass message to its data: what arrives is stored through SetInfo, and PAIR_OPS is
 * the set of operations handed to the shared controller.
 */
import { PB_SCRaCavePassInfo } from '#proto';
import { PAIR_OPS } from '../../../core/enums/PassOps';
import { on } from '../../../core/net/BaseCtrl';
import { PassCtrl } from '../PassCtrl';
import { CavePassData } from './CavePassData';

export class CavePassCtrl extends PassCtrl {
  readonly data = CavePassData.Inst();
  protected readonly ops = PAIR_OPS;

  override MsgCfg() {
    return [on(PB_SCRaCavePassInfo, (info) => this.data.SetInfo(info))];
  }
}
