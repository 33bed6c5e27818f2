/*
 * Stores each newcomer pack message in NewPackData and registers the window with ActivityData at
 * start-up, with GetIsActiveOver as its condition and FlushData as the data to watch.
 */
import { PB_SCRaNewbeeGiftInfo } from '#proto';
import { Mod } from '../../../core/mod/Mod';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { ActivityData } from '../../activity/ActivityData';
import { NewPackData } from './NewPackData';

export class NewPackCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCRaNewbeeGiftInfo, (info) => NewPackData.Inst().OnNewPackInfo(info))];
  }

  override initCtrl(): void {
    const data = NewPackData.Inst();
    ActivityData.Inst().Register(Mod.NewPack.View, () => data.GetIsActiveOver(), data.FlushData);
  }
}
