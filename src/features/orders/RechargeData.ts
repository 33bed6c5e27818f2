import type { PB_ChongzhiInfo, PB_SCChongZhiConfigInfo, PB_SCChongZhiInfo, PB_SCChongZhiInfoChange } from '#proto';
import { CreateSMD, flip, smartdata } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import type { StartTables } from '../../core/config/StartTables';
import { RechargeType } from '../../core/enums/Orders';
import { LoginData } from '../../core/login/LoginData';
import { RoleData } from '../../core/model/RoleData';
import { DataBase } from '../../core/net/DataBase';
import { HTTP } from '../../core/net/HTTP';
import { PackageData, queryOf } from '../../core/start/PackageData';
import type { Recharge_Currency } from '../../core/start/PackageInfo';
import { Language } from '../../core/text/Language';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { MD5 } from '../../core/util/MD5';
import { Order_Data } from './Order_Data';

/** A pack of diamonds, and how often the player has bought it. */
export interface RechargeListInfo {
  readonly info: PB_ChongzhiInfo;
  readonly recharge_times: number;
}

class RechargeResultData {
  @smartdata is_change = false;
}

/** The packs of diamonds, what the player has paid so far, and the currency of all prices. */
export class RechargeData extends DataBase {
  readonly ResultData = CreateSMD(RechargeResultData);
  chongzhi_info: PB_SCChongZhiInfo | undefined;
  chongzhi_config: PB_SCChongZhiConfigInfo | undefined;
  /** The controllers put their functions here. */
  RequestConfig: () => void = () => {};
  PlaceOrder: (order: Order_Data) => void = () => {};

  OnRecvChongZhiInfo(info: PB_SCChongZhiInfo): void {
    this.chongzhi_info = info;
    this.flush();
  }

  /** A change that comes before the whole record is dropped: the whole record will hold it. */
  OnRecvChongZhiInfoChange(change: PB_SCChongZhiInfoChange): void {
    const info = this.chongzhi_info;
    if (!info) return;
    const { historyChongzhi, historyChongzhiCount, todayChongzhi, seq, times } = change;
    const chongzhiRewardTimes = Object.assign([...info.chongzhiRewardTimes], { [seq]: times });
    Object.assign(info, { historyChongzhi, historyChongzhiCount, todayChongzhi, chongzhiRewardTimes });
    this.flush();
  }

  OnRecvChongZhiConfigInfo(config: PB_SCChongZhiConfigInfo): void {
    this.chongzhi_config = config;
    this.flush();
  }

  /** Empty until the server has named the packs; it is asked for them meanwhile. */
  GetChargeInfoList(): RechargeListInfo[] {
    const { chongzhi_config: config, chongzhi_info: paid } = this;
    if (!config) this.RequestConfig();
    if (!config || !paid) return [];
    return config.infoList.map((info) => ({ info, recharge_times: paid.chongzhiRewardTimes[info.seq] ?? 0 }));
  }

  GetCurrencyType(): Recharge_Currency {
    return this.chongzhi_config?.currencyType ?? PackageData.Inst().g_UserInfo.currency;
  }

  GetLocalSign(): string {
    return Language.Recharge.GoldType[this.GetCurrencyType()] ?? '';
  }

  CfgRechargeReward0(seq: number): StartTables['CfgRechargeData']['reward_0'][number] | undefined {
    return Cfg.CfgRechargeData?.reward_0.find((row) => row.seq === seq);
  }

  DoRecharge({ info: { seq, addGold, moneyShow } }: RechargeListInfo): void {
    reportPayEvent(moneyShow / 100);
    const name = `${addGold} ${Language.Recharge.Diamond}`;
    this.PlaceOrder(Order_Data.initOrder(seq, RechargeType.BUY_TIME_TYPE_CHONGZHI, addGold, addGold, name));
  }

  override onSwitch(): void {
    this.chongzhi_info = undefined;
    this.chongzhi_config = undefined;
    this.flush();
  }

  private flush(): void {
    flip(this.ResultData, 'is_change');
  }
}

/** The player is about to pay for diamonds. The signature is over the plain values, in this order. */
function reportPayEvent(money: number): void {
  const launch = PackageData.Inst();
  const url = launch.params.pay_event_url;
  if (!url) return;
  const login = LoginData.Inst();
  const keys = {
    type: 2,
    spid: launch.getPackage_spid(),
    user_id: login.GetLoginRespUserData()?.uid ?? '',
    role_id: RoleData.Inst().InfoRoleId,
    server_id: (login.GetCurServerInfo() ?? login.GetServerList()[0])?.id ?? 0,
    data: money,
    time: Math.floor(TimeCtrl.Inst().ServerTime),
  };
  const sign = MD5.encode(Object.values(keys).join('') + launch.g_UserInfo.payEventKey);
  HTTP.GetJson(url + queryOf({ ...keys, sign }));
}
