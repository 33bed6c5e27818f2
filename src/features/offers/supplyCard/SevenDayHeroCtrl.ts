/*
 * Links the supply card with the server and with battles. Messages go into SevenDayHeroData,
 * claims go out from here, and the red dot follows the data.
 */
import { PB_CSSevenDayHeroReq, PB_SCSevenDayHeroInfo } from '#proto';
import { BattleOutside } from '../../../battle/state/outside';
import { Mod } from '../../../core/mod/Mod';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { SevenDayHeroData } from './SevenDayHeroData';

/**
 * The request type that is sent for a claim.
 */
const CLAIM = 0;

export class SevenDayHeroCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCSevenDayHeroInfo, (info) => SevenDayHeroData.Inst().SetSevenDayHeroInfo(info))];
  }

  override initCtrl(): void {
    const data = SevenDayHeroData.Inst();
    this.remind(Mod.SevenDayHero.View, data.FlushData, () => data.GetAllRed(), 'FlushInfo');
    // Battles get functions rather than values, so each call reads the card as it stands then,
    // even if it has run out since.
    BattleOutside.Inst().SupplyCard = () => data.IsBuy;
    BattleOutside.Inst().SupplyCardChanges = () => data.FlushData;
  }

  /**
   * Without parameters p1 is sent as 0.
   */
  SendSevenDayHeroReq(reqType: number, [p1 = 0]: readonly number[] = []): void {
    this.SendToServer(PB_CSSevenDayHeroReq.create({ reqType, p1 }));
  }

  /** Claims today's pieces, of the hero in this row of the table. */
  SendSevenDayHeroReqFetch(seq: number): void {
    this.SendSevenDayHeroReq(CLAIM, [seq]);
  }
}
