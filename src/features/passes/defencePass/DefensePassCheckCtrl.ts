/*
 * Links the defense pass message to its data: each one that arrives is stored, and TRACK_OPS is
 * the set of operations handed to the shared controller.
 */
import { PB_SCRaBackYardPassInfo } from '#proto';
import { TRACK_OPS } from '../../../core/enums/PassOps';
import { on } from '../../../core/net/BaseCtrl';
import { PassCtrl } from '../PassCtrl';
import { DefensePassCheckData } from './DefensePassCheckData';

export class DefensePassCheckCtrl extends PassCtrl {
  readonly data = DefensePassCheckData.Inst();
  protected readonly ops = TRACK_OPS;

  override MsgCfg() {
    return [on(PB_SCRaBackYardPassInfo, (info) => this.data.OnDefensePassCheckInfo(info))];
  }
}
