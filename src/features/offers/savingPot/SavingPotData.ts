import type { PB_SCMoneyBoxInfo } from '#proto';
import { CreateSMD, flip, smartdata } from '../../../core/base/SmartData';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { DataBase } from '../../../core/net/DataBase';
import { Language } from '../../../core/text/Language';

class SavingPotResultData {
  @smartdata SavingPotInfoFlush = false;
}

/** The pot that won battles fill with diamonds, for the player to buy. */
export class SavingPotData extends DataBase {
  readonly ResultData = CreateSMD(SavingPotResultData);
  SavingPotInfo: PB_SCMoneyBoxInfo | undefined;

  OnSavingPotInfo(info: PB_SCMoneyBoxInfo): void {
    this.SavingPotInfo = info;
    this.flush();
  }

  /** The present pot; none when the player has bought them all. */
  getPiggyCfg(): StartTables['CfgPiggy']['piggy'][number] | undefined {
    const { seq = 0 } = this.SavingPotInfo ?? {};
    return Cfg.CfgPiggy?.piggy.find((row) => row.seq === seq);
  }

  getDiamondNum(): number {
    return this.SavingPotInfo?.value ?? 0;
  }

  /** What the home screen says of the pot. */
  getDiamondShow(): number | string {
    const pot = this.getPiggyCfg();
    if (!pot) return 0;
    return this.getDiamondNum() >= pot.dia_max ? Language.SavingPot.full : this.getDiamondNum();
  }

  /** Enough is in it to be bought. */
  CanBuy(): boolean {
    return this.getDiamondNum() >= (this.getPiggyCfg()?.dia_buy ?? Infinity);
  }

  GetIsActiveOver(): boolean {
    return this.getPiggyCfg() !== undefined;
  }

  override onSwitch(): void {
    this.SavingPotInfo = undefined;
    this.flush();
  }

  private flush(): void {
    flip(this.ResultData, 'SavingPotInfoFlush');
  }
}
