import { PB_CSRandActivityOperaReq, PB_SCActivityStatus } from '#proto';
import { CommonEvent } from '../../core/base/CommonEvent';
import { EventCtrl } from '../../core/base/EventCtrl';
import type { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { Arrival } from '../../core/login/Arrival';
import { Mod } from '../../core/mod/Mod';
import { Outside } from '../../core/model/Outside';
import { RoleData } from '../../core/model/RoleData';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { PlaceReturnsData } from '../returns/PlaceReturnsData';
import { ActivityAdvertisingData } from './ActivityAdvertisingData';
import { ActivityData } from './ActivityData';
import { onRecoCard } from './recoCard';

/** What all timed activities share: the request for whatever the player does there, and the news of when they run. */
export class ActivityCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCActivityStatus, (status) => ActivityData.Inst().SetActivityStatus(status))];
  }

  override initCtrl(): void {
    const data = ActivityData.Inst();
    const outside = Outside.Inst();
    outside.CountDown = (modKey) => data.GetCountDown(modKey)?.();
    outside.ActButtons = (type) => data.GetActBtnList(type).map((row) => row.mod_key);
    outside.ActButtonsChanged = () => data.CheckRandOpenData();
    Arrival.Inst().ActivityNotices = () => ActivityAdvertisingData.Inst().TipOpenView();
    // The first word of an activity announces no change, and comes after the role for which the buttons were drawn.
    EventCtrl.Inst().on(CommonEvent.LOGIN_SUCC_ROLEDATA, data.CheckRandOpenData, data);
    EventCtrl.Inst().on(CommonEvent.PACK_WX_BE_RECOCARD, onRecoCard);
    this.OnInits();
  }

  /** What the operation and its parameters mean is each activity's own. The answer is the activity's info message. */
  SendAngelReq(randActivityType: ACTIVITY_TYPE, operaType: number, p1?: number, p2?: number, p3?: number): void {
    const params = { param1: p1 ?? 0, param2: p2 ?? 0, param3: p3 ?? 0 };
    this.SendToServer(PB_CSRandActivityOperaReq.create({ randActivityType, operaType, ...params }));
  }

  /** When the entries of the home screen are shown, beyond the rules that hold for all of them. */
  private OnInits(): void {
    const data = ActivityData.Inst();
    data.Register(Mod.PlaceReturns.View, undefined, PlaceReturnsData.Inst().ResultData);
    const role = RoleData.Inst();
    data.Register(Mod.Questionnaire.View, () => role.GetQuestionnaireCanFetch(), role.FlushData);
  }
}
