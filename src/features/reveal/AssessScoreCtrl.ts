/*
 * Ties the rating to the server and the battle: PB_SCGameRating sets the flag in AssessScoreData,
 * and the player's stars go back in a PB_CSGameRatingReq.
 */
import { PB_CSGameRatingReq, PB_SCGameRating } from '#proto';
import { BattleOutside } from '../../battle/state/outside';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { AssessScoreData } from './AssessScoreData';

export class AssessScoreCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCGameRating, () => AssessScoreData.Inst().onGameRating())];
  }

  override initCtrl(): void {
    // The battle may call this whenever it likes: without an earlier PB_SCGameRating nothing
    // opens.
    BattleOutside.Inst().AskForRating = () => AssessScoreData.Inst().GameRatingViewShow();
  }

  /** Sends the stars that the player has given. */
  SendHeroReq(level: number): void {
    this.SendToServer(PB_CSGameRatingReq.create({ level }));
  }
}
