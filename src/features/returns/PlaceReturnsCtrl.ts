/*
 * Sends the requests about returns and passes the answers to PlaceReturnsData. It also connects
 * that data at the start: to the server, to the reminder for a full store and to the notices after
 * unlocking.
 */
import { PB_MainFBOper, PB_MainFBRewardInfo } from '#proto';
import { AdType } from '../../core/enums/Role';
import { advertIsDue, playAdvert } from '../../core/host/watchAdvert';
import { Mod } from '../../core/mod/Mod';
import { Outside } from '../../core/model/Outside';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { PlaceReturnsData, PlaceReturnsType } from './PlaceReturnsData';

export class PlaceReturnsCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_MainFBRewardInfo, (info) => PlaceReturnsData.Inst().OnPlaceReturnsResult(info))];
  }

  override initCtrl(): void {
    const data = PlaceReturnsData.Inst();
    // PlaceReturnsData cannot import this controller without a circular import, so it is handed
    // the function. Until then its Request does nothing.
    data.Request = (type) => this.SendPlacePrizeInfo(type);
    this.remind(Mod.PlaceReturns.View, data.ResultData, () => data.GetAllRed(), 'PlaceInfoFlush');
    Outside.Inst().AfterUnlockNotices = () => data.PlaceReturnsTipsShow();
  }

  SendPlaceReturnsReq(operType: PlaceReturnsType, operParam: number[] = []): void {
    this.SendToServer(PB_MainFBOper.create({ operType, operParam }));
  }

  SendPlacePrizeInfo(type: PlaceReturnsType): void {
    this.SendPlaceReturnsReq(type);
  }

  /** The server takes an advert to be for the window that has asked last, and that question may have got lost. */
  WatchAdvert(question: PlaceReturnsType.FETCH_TIME_INFO | PlaceReturnsType.FETCH_QUICK_INFO): boolean {
    // Leaves before anything is sent. Callers rely on the false: PlaceReturnsView then does not
    // note the visit as a claim.
    if (!advertIsDue(AdType.quick_get)) return false;
    this.SendPlacePrizeInfo(question);
    return playAdvert(AdType.quick_get);
  }
}
