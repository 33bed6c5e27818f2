import { ItemId } from '../../../config/ids';
import { RechargeType } from '../../core/enums/Orders';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { HeroData } from '../../core/model/HeroData';
import { Language } from '../../core/text/Language';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItem } from '../../ui/list/BaseItem';
import { BasePanel } from '../../ui/list/BasePanel';
import { ResPath } from '../../ui/res/ResPath';
import { nodes, slots } from '../../ui/view/nodes';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { type Pack, PackItem } from '../drawcard/PackItem';
import { SettingUsertServeData } from '../userServe/SettingUsertServeData';
import { type ExchangeRow, HorcruxesActivityData } from './HorcruxesActivityData';
import { EXCHANGE, showExchange } from './HorcruxesBuyView';

/** The word that names the shop's packs on a receipt. */
const PRODUCT = 32;

/** A tab of the festival that sells something: its currencies, its figure and a list. */
abstract class Stall extends BasePanel {
  abstract override readonly viewNode: { Currency: readonly CurrencyShow[]; Figure: UISpineShow; List: UiList };
  protected abstract readonly currencies: readonly number[];
  protected readonly data = HorcruxesActivityData.Inst();

  override InitPanelData(): void {
    const { Currency, Figure, List } = this.viewNode;
    const flush = (): void => List.SetData(this.rows());
    this.currencies.forEach((itemId, at) => Currency[at]?.SetCurrency(itemId, true));
    Figure.LoadSpine(ResPath.Spine('hunqi/hunqishop'));
    this.AddSmartDataCare(this.data.FlushData, flush, 'FlushInfo');
    flush();
  }

  protected abstract rows(): readonly unknown[];
}

/** Packs for money. */
export class HorcruxesActivityShopPanel extends Stall {
  override readonly viewNode = nodes({ Currency: slots(CurrencyShow, 4), Figure: UISpineShow, List: UiList });
  override readonly extendsCfg = [{ ResName: 'ShopItem', ExtendsClass: PackItem }];
  protected readonly currencies = [ItemId.HunShi, ItemId.HunTicket, ItemId.HunCrystal, ItemId.HunDust];

  protected rows(): Pack[] {
    const name = SettingUsertServeData.Inst().GetWordDes(PRODUCT).name || Language.Recharge.Diamond;
    return this.data.GetShopCfg().map(({ seq, price, item, limit_num }) => ({
      type: RechargeType.BUY_TYPE_HORCRUXESACTIVITY_SHOP,
      key: `${Mod.HorcruxesActivity.View}_${seq}`,
      seq,
      price,
      name,
      rewards: item,
      left: () => limit_num - this.data.GetShopBuyCount(seq),
      limitText: Language.HorcruxesActivity.ShopBuy,
    }));
  }
}

class ExchangeItem extends BaseItem {
  override readonly viewNode = nodes({ ...EXCHANGE, Mask: UiObject });
  private info: ExchangeRow | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnBuy.onClick(() => this.info && Views.Inst().OpenView('HorcruxesBuyView', { info: this.info }));
  }

  override SetData(info: ExchangeRow): void {
    this.info = info;
    const { Mask, BtnBuy } = this.viewNode;
    const heroId = HorcruxesActivityData.Inst().GetHorcruxesHeroId(info.item[0]?.item_id);
    showExchange(this.viewNode, info);
    Mask.visible = heroId > 0 && HeroData.Inst().GetHeroLevel(heroId) === 0;
    BtnBuy.visible = !Mask.visible;
  }
}

/** Fragments and materials for what the roulette leaves over. */
export class HorcruxesActivityExchangePanel extends Stall {
  override readonly viewNode = nodes({ Currency: slots(CurrencyShow, 2), Figure: UISpineShow, List: UiList });
  override readonly extendsCfg = [{ ResName: 'ExchangeItem', ExtendsClass: ExchangeItem }];
  protected readonly currencies = [ItemId.HunCoin, ItemId.HunDust];

  protected rows(): ExchangeRow[] {
    return this.data.GetExchangeCfg();
  }
}
