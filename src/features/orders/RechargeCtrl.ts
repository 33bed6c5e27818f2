/*
 * Links the recharge messages of the server with `RechargeData`, which stores what arrives, and
 * sends the requests for the pack list and for paying with cards.
 */
import { PB_CSBuyCmdReq, PB_CSChongZhiConfigReq } from '#proto';
import { PB_SCChongZhiConfigInfo, PB_SCChongZhiInfo, PB_SCChongZhiInfoChange } from '#proto';
import { LoginData } from '../../core/login/LoginData';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { throttled } from '../../core/net/throttled';
import { Recharge_Currency_ToCFG } from '../../core/start/PackageInfo';
import { DataHelper } from '../../core/text/DataHelper';
import { RechargeData } from './RechargeData';

export class RechargeCtrl extends BaseCtrl {
  override MsgCfg() {
    const data = RechargeData.Inst();
    return [
      on(PB_SCChongZhiInfo, (info) => data.OnRecvChongZhiInfo(info)),
      on(PB_SCChongZhiInfoChange, (change) => data.OnRecvChongZhiInfoChange(change)),
      on(PB_SCChongZhiConfigInfo, (config) => data.OnRecvChongZhiConfigInfo(config)),
    ];
  }

  override initCtrl(): void {
    // `GetChargeInfoList` calls this each time it finds no config, so the throttle keeps repeated
    // redraws from flooding the server. Until this line runs, that call does nothing.
    RechargeData.Inst().RequestConfig = throttled(() => this.SendChongZhiConfigReq());
  }

  SendChongZhiConfigReq(): void {
    // Before the first config arrives, the currency comes from the package's user info.
    const currency = Recharge_Currency_ToCFG[RechargeData.Inst().GetCurrencyType()];
    const spidStr = DataHelper.StringToByte(LoginData.Inst().GetServerInfo()?.spid ?? '');
    this.SendToServer(PB_CSChongZhiConfigReq.create({ currency, spidStr }));
  }

  /** Pays an order with omni cards. */
  SendBuyByItem(
    num: number,
    buyMoney: number,
    addPayGold: number,
    buyType: number,
    buyParam_1: number,
    buyParam_2: number,
  ): void {
    // `OrderCtrl` passes the number of cards as both `num` and `buyMoney`: a shown price of 6
    // gives 600 for each.
    this.SendToServer(PB_CSBuyCmdReq.create({ num, buyMoney, addPayGold, buyType, buyParam_1, buyParam_2 }));
  }
}
