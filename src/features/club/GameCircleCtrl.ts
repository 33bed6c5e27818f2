/*
 * Carries messages between the club's data and the server. Incoming info goes straight to
 * GameCircleData, and the senders all pass through SendGameCircleReq.
 */
import { PB_CSGameCircleReq, PB_SCGameCircleInfo } from '#proto';
import { GameCircleType } from '../../core/enums/Club';
import { GameClub } from '../../core/host/GameClub';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { GameCircleData } from './GameCircleData';

export class GameCircleCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCGameCircleInfo, (info) => GameCircleData.Inst().onGameCircleInfo(info))];
  }

  override initCtrl(): void {
    // Handed over as a function, so the count is read afresh at each call; it is 0 until info
    // arrives.
    GameClub.Inst().InfoLikeCount = () => GameCircleData.Inst().InfoLikeCount;
  }

  SendGameCircleReq(reqType: GameCircleType, reqParam = [0]): void {
    this.SendToServer(PB_CSGameCircleReq.create({ reqType, reqParam }));
  }

  SendGameCircleReqInfo(): void {
    this.SendGameCircleReq(GameCircleType.Info);
  }

  SendNewReward(): void {
    this.SendGameCircleReq(GameCircleType.NewReward);
  }

  SendSignIn(ceq: number): void {
    this.SendGameCircleReq(GameCircleType.SignIn, [ceq]);
  }
}
