/*
 * Links the hero draw to the server: its info message is stored in DrawCardData, and requests for
 * draws and quest rewards go out as operations of the activity.
 */
import { PB_SCRaPickUpInfo } from '#proto';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { DrawOp } from '../../core/enums/EventOps';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { ActivityCtrl } from '../activity/ActivityCtrl';
import { DrawCardData } from './DrawCardData';

export class DrawCardCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCRaPickUpInfo, (info) => DrawCardData.Inst().onDrawCardInfo(info))];
  }

  override initCtrl(): void {
    // The three reminders hang on the same FlushInfo, so a single message refreshes them together.
    // The one for the whole view is the sum of the other two.
    const data = DrawCardData.Inst();
    this.remind(Mod.DrawCard.View, data.FlushData, () => data.GetAllRed(), 'FlushInfo');
    this.remind(Mod.DrawCard.Draw, data.FlushData, () => data.GetDrawRed(), 'FlushInfo');
    this.remind(Mod.DrawCard.Task, data.FlushData, () => data.GetTaskRed(), 'FlushInfo');
  }

  SendTaskFetch(seq: number): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.DrawCard, DrawOp.FetchTask, seq);
  }

  /** Not while the last draw's cards are on their way to the screen: those of a second one would never be shown. */
  SendDrawCard(count: number): void {
    // The request is dropped silently, so a caller that wants another draw must have the effect
    // view closed first.
    if (Views.Inst().IsOpen('DrawCardEffectView')) return;
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.DrawCard, DrawOp.Draw, count);
  }
}
