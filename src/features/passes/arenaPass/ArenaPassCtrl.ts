import { PB_SCRaArenaPassInfo } from '#proto';
import { PAIR_OPS } from '../../../core/enums/PassOps';
import { on } from '../../../core/net/BaseCtrl';
import { throttled } from '../../../core/net/throttled';
import { ActivityData } from '../../activity/ActivityData';
import { PassCtrl } from '../PassCtrl';
import { ArenaPassData } from './ArenaPassData';

export class ArenaPassCtrl extends PassCtrl {
  readonly data = ArenaPassData.Inst();
  protected readonly ops = PAIR_OPS;

  override MsgCfg() {
    return [on(PB_SCRaArenaPassInfo, (info) => this.data.onPassInfo(info))];
  }

  /** No red dot of its own: the arena's watches the data. */
  override initCtrl(): void {
    const ask = throttled(() => this.SendPassCheckInfo());
    // The server refuses every request about an activity that does not run.
    this.data.Request = () => ActivityData.Inst().IsOpen(this.data.actType) && ask();
  }
}
