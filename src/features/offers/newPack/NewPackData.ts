/*
 * Gives the ladder in PackLadderData what is particular to the newcomer packs: the server's
 * message, the activity type and the rows, which are undefined while the table is absent.
 */
import { PB_SCRaNewbeeGiftInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { PackLadderData } from '../PackLadderData';

/** The packs for newcomers. */
export class NewPackData extends PackLadderData<PB_SCRaNewbeeGiftInfo> {
  protected readonly actType = ACTIVITY_TYPE.NewPack;

  OnNewPackInfo(info: PB_SCRaNewbeeGiftInfo): void {
    this.SetInfo(info);
  }

  protected get rows() {
    return Cfg.CfgNewPack?.gift_configure;
  }
}
