/*
 * Sells packs of diamonds. The shelf sorts the packs and offers them together with the advert for
 * diamonds; each item then draws its pack through sell, which also keeps it for the tap. The
 * amount shown depends on how many purchases with a bonus are left.
 */
import { RechargeType } from '../../../core/enums/Orders';
import { AdType } from '../../../core/enums/Role';
import { Mod } from '../../../core/mod/Mod';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { UH } from '../../../ui/res/UIHelper';
import { nodes } from '../../../ui/view/nodes';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { OrderCtrl } from '../../orders/OrderCtrl';
import { passGuard } from '../../orders/payButton';
import { RechargeData, type RechargeListInfo } from '../../orders/RechargeData';
import { Exposure } from './Exposure';
import { Ware, WARE_NODES, type WareEntry, WareShelf } from './Ware';

export class ShopViewMainPanelDiamond extends WareShelf {
  override SetData(): void {
    const packs = RechargeData.Inst().GetChargeInfoList();
    // Puts the smallest pack first, by its plain amount without the bonus.
    packs.sort((a, b) => a.info.addGold - b.info.addGold);
    this.offer(AdType.shop_diamond, packs);
  }
}

/** A pack of diamonds. Its first purchases bring more. */
export class ShopViewMainPanelDiamondItem extends Ware<RechargeListInfo> {
  override readonly viewNode = nodes({ ...WARE_NODES, GpExtra: UiObject, Amount: UiText, Times: UiText });
  protected readonly advert = AdType.shop_diamond;
  protected readonly heap = 'ZuanShi';
  protected readonly sign = '+';
  protected readonly exposure = new Exposure();
  private pack: RechargeListInfo | undefined;

  override onConstruct(): void {
    super.onConstruct();
    // Bound once, while the item may be given other packs later, so the tap reads the pack kept by
    // sell. Before the first one it does nothing.
    this.viewNode.BtnBuy.onClick(() => {
      if (this.pack && passGuard(keyOf(this.pack))) RechargeData.Inst().DoRecharge(this.pack);
    });
  }

  override SetData(entry: WareEntry<RechargeListInfo>): void {
    // Cleared first, so that an item used again doesn't keep the bonus of its former pack; sell
    // turns it on where it applies.
    this.viewNode.GpExtra.visible = false;
    super.SetData(entry);
  }

  protected sell(pack: RechargeListInfo): void {
    this.pack = pack;
    const { Value, GpExtra, Amount, Times, BtnBuy } = this.viewNode;
    const { seq, addGold, extraReward } = pack.info;
    // With 3 bonus purchases and 1 made, 2 are left; after 5 the result is held at 0 and not -2. A
    // pack without a reward row has none.
    const bonuses = Math.max(0, (RechargeData.Inst().CfgRechargeReward0(seq)?.reward_times ?? 0) - pack.recharge_times);
    const point = OrderCtrl.getPoint(RechargeType.BUY_TIME_TYPE_CHONGZHI, seq);
    GpExtra.visible = bonuses > 0;
    UH.SetText(Amount, `+${addGold + extraReward}`);
    UH.SetText(Times, Format(Language.Shop.ShopMainDiamond.TimesShow, bonuses));
    // Left blank while a bonus runs, because the total with the bonus is shown in Amount instead.
    UH.SetText(Value, bonuses > 0 ? '' : `+${addGold}`);
    OrderCtrl.Inst().CheckMaiButton(keyOf(pack), BtnBuy, OrderCtrl.PrefixByGold(addGold, '', point));
  }
}

/**
 * The button's setup and the tap's guard must use the same key, so both get it here.
 */
const keyOf = ({ info }: RechargeListInfo): string => `${Mod.Shop.View}-${info.seq}`;
