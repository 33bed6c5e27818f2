import { PB_SCLostTempleItemInfo } from '#proto';
import { careFor } from '../../../core/base/SMDHandle';
import { CommonId } from '../../../core/enums/Items';
import { TRACK_OPS } from '../../../core/enums/PassOps';
import { Views } from '../../../core/mod/Views';
import { on } from '../../../core/net/BaseCtrl';
import { Currencies } from '../../../ui/widget/currency/currencies';
import { ActivityData } from '../../activity/ActivityData';
import { PassCtrl } from '../PassCtrl';
import { DevilWarOrderData } from './DevilWarOrderData';

export class DevilWarorderCtrl extends PassCtrl {
  readonly data = DevilWarOrderData.Inst();
  protected readonly ops = TRACK_OPS;
  /** Whether the pass ran when an activity last changed its status. */
  private act_status = false;

  override MsgCfg() {
    return [on(PB_SCLostTempleItemInfo, (info) => this.data.SetInfo(info))];
  }

  override initCtrl(): void {
    super.initCtrl();
    // The bag keeps the badges of earlier periods too, and a bought level adds none to it.
    const { data } = this;
    Currencies.Inst().kinds.set(CommonId.DevilWarOrder, {
      held: () => data.GetItemnum(),
      changes: () => data.FlushData,
    });
    careFor(
      this.handleCollector,
      ActivityData.Inst().ResuleData,
      () => this.CheckActStatus(),
      'is_activity_status_change',
    );
  }

  private CheckActStatus(): void {
    const isOpen = ActivityData.Inst().IsOpen(this.data.actType);
    // At a login the state comes unasked.
    if (isOpen && !this.act_status && this.data.Info) this.SendPassCheckInfo();
    if (!isOpen && Views.Inst().IsOpen('DevilWarorderView')) Views.Inst().CloseView('DevilWarorderView');
    this.act_status = isOpen;
  }
}
