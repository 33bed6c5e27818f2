/*
 * Holds the state of the supply card as the server last sent it, and reads its effects, price and
 * heroes from the config tables. Each getter falls back to 0 or an empty list while the message or
 * the table is missing, so views can draw at any time. The hero the player is picking lives in
 * SelSeq, which comes from ChoiceData.
 */
import { PB_SCSevenDayHeroInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { TimeCtrl } from '../../../core/time/TimeCtrl';
import { ChoiceData } from '../ChoiceData';

type Table = StartTables['CfgSupplyCardData'];

/** The supply card: for seven days battles are faster and stronger, and each day brings pieces of a hero of the player's choice. */
export class SevenDayHeroData extends ChoiceData<PB_SCSevenDayHeroInfo> {
  SetSevenDayHeroInfo(info: PB_SCSevenDayHeroInfo): void {
    this.SetInfo(info);
  }

  get InfoExpiryTime(): number {
    return this.Info?.expiryTime ?? 0;
  }

  get InfoFetchRewardTimes(): number {
    return this.Info?.fetchRewardTimes ?? 0;
  }

  /** The piece that was claimed last. */
  get InfoHeroId(): number {
    return this.Info?.heroId ?? 0;
  }

  /**
   * Worked out from the clock on each read, so it turns false by itself at the expiry time with no
   * message or flush. Without any info the expiry is 0, which counts as not bought.
   */
  get IsBuy(): boolean {
    return this.InfoExpiryTime > TimeCtrl.Inst().ServerTime;
  }

  CfgSupplyCardSupplyCardSpeed(): number {
    return Cfg.CfgSupplyCardData?.supply_card[0]?.speed ?? 0;
  }

  CfgSupplyCardSupplyCardAttack(): number {
    return Cfg.CfgSupplyCardData?.supply_card[0]?.attack ?? 0;
  }

  CfgSupplyCardSupplyCardAttackSpeed(): number {
    return Cfg.CfgSupplyCardData?.supply_card[0]?.attack_speed ?? 0;
  }

  CfgSupplyCardSupplyCardPayPayItemNum(): number {
    return Cfg.CfgSupplyCardData?.supply_card_pay[0]?.pay_item_num ?? 0;
  }

  CfgSupplyCardSupplyCardPayPrice(): number {
    return Cfg.CfgSupplyCardData?.supply_card_pay[0]?.price ?? 0;
  }

  GetRewardShowList(): Table['hero'] {
    return Cfg.CfgSupplyCardData?.hero ?? [];
  }

  /**
   * Looks for the row's own seq, not its place in the list; gives undefined when no row has it.
   */
  GetRewardShowInfoBySeq(seq: number): Table['hero'][number] | undefined {
    return this.GetRewardShowList().find((row) => row.seq === seq);
  }

  /**
   * 1 while the card runs and today's pieces are unclaimed, otherwise 0.
   */
  GetAllRed(): number {
    return this.IsBuy && this.InfoFetchRewardTimes === 0 ? 1 : 0;
  }
}
