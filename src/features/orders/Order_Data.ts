import { Cfg } from '../../core/config/Cfg';
import type { OrderType } from '../../core/enums/Orders';
import { LoginData } from '../../core/login/LoginData';
import { RoleData } from '../../core/model/RoleData';
import { PackageData } from '../../core/start/PackageData';
import { Language } from '../../core/text/Language';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { GetCfgValue } from '../../core/util/CfgCommon';

const STORE = 'com.vek.battle.pay';
/** The prices that the stores know a product for. */
const PRODUCTS = [
  60, 120, 180, 300, 450, 500, 600, 680, 780, 880, 980, 1000, 1080, 1280, 1500, 1680, 1980, 2000, 3000, 3280, 4500,
  6000, 6480, 7500, 9000, 10000, 15000,
];

/** An order, as the host's payment gets it. Prices are in tenths of the currency's unit. */
export class Order_Data {
  /** Channel → how its product ids begin. */
  static readonly agentToProductID = { dev: 'com.brx5.dev', ios: STORE, android: STORE };
  /** Price → how its product id ends. The stores sell 100 as the product of 120. */
  static readonly ustocn: Readonly<Record<number, string>> = {
    ...Object.fromEntries(PRODUCTS.map((price) => [price, String(price / 10)])),
    100: '12',
  };

  /** What the player sees, in whole units: 6, 0.99. */
  moneyAmount = 0;
  /** The price; for a pack of diamonds also the diamonds. */
  currencyAmount = 0;
  currencyName = Language.Recharge.Diamond;
  productId = '';
  productName = '';
  productDescription = '';
  count = 1;
  orderId = '';
  orderIdShort = '';
  type = 0;
  param1 = 0;
  param2 = 0;

  static initOrder(
    seq: number,
    type: OrderType,
    price: number,
    currencyAmount: number,
    name = '',
    param2 = 0,
  ): Order_Data {
    const login = LoginData.Inst();
    const buyer = [login.ResultData.currentId ?? 0, RoleData.Inst().InfoRoleId];
    const account = [login.GetServerInfo()?.spid, login.GetLoginRespUserData()?.uid];
    const time = Math.floor(TimeCtrl.Inst().ServerTime);
    const resources = PackageData.Inst().getQueryData()?.version_info?.assets_info?.['resources'];
    const goods = `${type}-${seq}-${param2}`;
    const productName = name || Language.Recharge.Diamond;
    return Object.assign(new Order_Data(), {
      moneyAmount: Order_Data.getShowMoney(price),
      currencyAmount,
      productId: Order_Data.getProductId(price),
      productName,
      productDescription: productName,
      orderId: [...buyer, ...account, time, resources, goods].join('_'),
      orderIdShort: [...buyer, time, goods].join('_'),
      type,
      param1: seq,
      param2,
    });
  }

  static getShowMoney(price: number): number {
    const row = Cfg.CfgRechargeData?.reward_0.find(({ chongzhi }) => chongzhi === price);
    return row ? row.rmb_show / 100 : price;
  }

  static getProductId(price: number): string {
    const { agentToProductID, ustocn } = Order_Data;
    const prefix = GetCfgValue(agentToProductID, PackageData.Inst().getSpid()) ?? agentToProductID.dev;
    return prefix + (ustocn[price] ?? price);
  }
}
