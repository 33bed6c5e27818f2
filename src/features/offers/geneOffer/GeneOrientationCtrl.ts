/*
 * Feeds the server's list of hero gene gifts into GeneOrientationData and links that data to other
 * parts of the game. ActivityData gets functions for the end times and for the count-down of the
 * newest gift, and BattleOutside gets the one that may bring up the popup.
 */
import { PB_SCRaGeneGiftInfo } from '#proto';
import { BattleOutside } from '../../../battle/state/outside';
import { careFor } from '../../../core/base/SMDHandle';
import { Mod } from '../../../core/mod/Mod';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { ActivityData } from '../../activity/ActivityData';
import { GeneOrientationData } from './GeneOrientationData';

export class GeneOrientationCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCRaGeneGiftInfo, (info) => GeneOrientationData.Inst().OnGeneOrientationInfo(info))];
  }

  override initCtrl(): void {
    const data = GeneOrientationData.Inst();
    const activities = ActivityData.Inst();
    // Read anew at each call, since a later message can change the list; it is empty until the
    // first one arrives.
    activities.GeneOffers = () => data.Info?.giftEndTime ?? [];
    activities.RegisterCountDown(Mod.GeneOrientation.View, () => activities.GeneOfferLeft(data.getNewIndex()));
    // Each gift has a button of its own, so any change of the list changes the home screen.
    careFor(this.handleCollector, data.FlushData, () => activities.CheckRandOpenData(), 'FlushInfo');
    BattleOutside.Inst().ShowGeneGift = () => data.GiftViewShow();
  }
}
