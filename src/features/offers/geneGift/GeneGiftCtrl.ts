/*
 * Stores each message about the gene packs in GeneGiftData, and at start-up registers their window
 * with ActivityData, giving it the condition for being open and the data to watch.
 */
import { PB_SCRaGeneNewbeeGiftInfo } from '#proto';
import { Mod } from '../../../core/mod/Mod';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { ActivityData } from '../../activity/ActivityData';
import { GeneGiftData } from './GeneGiftData';

export class GeneGiftCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCRaGeneNewbeeGiftInfo, (info) => GeneGiftData.Inst().OnGeneGiftInfo(info))];
  }

  override initCtrl(): void {
    const data = GeneGiftData.Inst();
    ActivityData.Inst().Register(Mod.GeneGift.View, () => data.GetIsActiveOver(), data.FlushData);
  }
}
