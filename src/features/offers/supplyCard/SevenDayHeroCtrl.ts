import { PB_CSSevenDayHeroReq, PB_SCSevenDayHeroInfo } from '#proto';
import { BattleOutside } from '../../../battle/state/outside';
import { Mod } from '../../../core/mod/Mod';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { SevenDayHeroData } from './SevenDayHeroData';

export class SevenDayHeroCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCSevenDayHeroInfo, (info) => SevenDayHeroData.Inst().SetInfo(info))];
  }

  override initCtrl(): void {
    const data = SevenDayHeroData.Inst();
    this.remind(Mod.SevenDayHero.View, data.FlushData, () => data.GetAllRed(), 'FlushInfo');
    BattleOutside.Inst().SupplyCard = () => data.IsBuy;
    BattleOutside.Inst().SupplyCardChanges = () => data.FlushData;
  }

  /** Claims today's pieces, of the hero in this row of the table. */
  SendSevenDayHeroReqFetch(seq: number): void {
    this.SendToServer(PB_CSSevenDayHeroReq.create({ reqType: 0, p1: seq }));
  }
}
