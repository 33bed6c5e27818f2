/*
 * Links the rush pass message to its data: each one that arrives is stored, and TRACK_OPS is the
 * set of operations handed to the shared controller.
 */
import { PB_SCZombiGoGoGoPassInfo } from '#proto';
import { TRACK_OPS } from '../../../core/enums/PassOps';
import { on } from '../../../core/net/BaseCtrl';
import { PassCtrl } from '../PassCtrl';
import { ZombieRushPassData } from './ZombieRushPassData';

export class ZombieRushPassCtrl extends PassCtrl {
  readonly data = ZombieRushPassData.Inst();
  protected readonly ops = TRACK_OPS;

  override MsgCfg() {
    return [on(PB_SCZombiGoGoGoPassInfo, (info) => this.data.OnZombieRushPassInfo(info))];
  }
}
