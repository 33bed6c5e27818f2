/*
 * Decides which sections the shop's first tab shows and in what order, and redraws them when their
 * data changes. InitPanelData names the component for each row and sets up the watches; fill works
 * out the sections, stores them and then hands them to the list. The row names are read from the
 * stored array, so it has to match the list's data.
 */
import { isModOpen, maySell } from '../../../core/mod/FunOpen';
import { Mod } from '../../../core/mod/Mod';
import { BagData } from '../../../core/model/BagData';
import { RoleData } from '../../../core/model/RoleData';
import { PackageData } from '../../../core/start/PackageData';
import { GuideCtrl } from '../../../ui/guide/GuideCtrl';
import { RechargeData } from '../../orders/RechargeData';
import { TrafficPermitData } from '../../passes/battlePass/TrafficPermitData';
import { ShopViewMainPanelBox, ShopViewMainPanelBoxButton } from '../boxes/ShopViewMainPanelBox';
import { ShopData } from '../ShopData';
import { ShopPanel } from '../ShopPanel';
import { ShopViewMainPanelCard } from './ShopViewMainPanelCard';
import { ShopViewMainPanelDiamond, ShopViewMainPanelDiamondItem } from './ShopViewMainPanelDiamond';
import { ShopViewMainPanelDiscount, ShopViewMainPanelDiscountItem } from './ShopViewMainPanelDiscount';
import { ShopViewMainPanelGift, ShopViewMainPanelGiftItem } from './ShopViewMainPanelGift';
import { ShopViewMainPanelGold, ShopViewMainPanelGoldItem } from './ShopViewMainPanelGold';

/** The component of a section is "ShopMain" and this number. */
enum Section {
  /**
   * The values follow the order of declaration, so an entry put in the middle would shift the
   * later ones onto the wrong ShopMain components. The order on screen is set in sectionsShown.
   */
  Card,
  Boxes,
  Discount,
  Diamonds,
  Gold,
  Gifts,
}

/** The shop's first tab: its sections, one below the other. */
export class ShopViewMainPanel extends ShopPanel {
  /**
   * Each name ties a component of the UI package to the class that runs it. The three box buttons
   * are separate components that share one class.
   */
  override readonly extendsCfg = Object.entries({
    ShopMain0: ShopViewMainPanelCard,
    ShopMain1: ShopViewMainPanelBox,
    ShopMain2: ShopViewMainPanelDiscount,
    ShopMain3: ShopViewMainPanelDiamond,
    ShopMain4: ShopViewMainPanelGold,
    ShopMain5: ShopViewMainPanelGift,
    ButtonMainBox1: ShopViewMainPanelBoxButton,
    ButtonMainBox2: ShopViewMainPanelBoxButton,
    ButtonMainBox3: ShopViewMainPanelBoxButton,
    ButtonMainDiscount: ShopViewMainPanelDiscountItem,
    ButtonMainDiamond: ShopViewMainPanelDiamondItem,
    ButtonMainGold: ShopViewMainPanelGoldItem,
    ButtonPreferenceGifr: ShopViewMainPanelGiftItem,
  }).map(([ResName, ExtendsClass]) => ({ ResName, ExtendsClass }));
  private showPanel: readonly Section[] = [];

  override InitPanelData(): void {
    // Reads showPanel when it is called, so one provider serves every later set of sections.
    this.viewNode.List.itemProvider = (index) => `ShopMain${this.showPanel[index]}`;
    this.watch(ShopData.Inst().FlushData);
    this.watch(RoleData.Inst().FlushData, 'FlushRoleInfo', 'FlushAdInfo');
    this.watch(BagData.Inst().BagItemData, 'OtherChange');
    this.watch(TrafficPermitData.Inst().FlushData);
    this.watch(RechargeData.Inst().ResultData);
  }

  protected fill(): void {
    const { List } = this.viewNode;
    const sections = sectionsShown();
    // Stored before SetData, since the list may ask for component names while it takes the new
    // data, and old sections would give the wrong ones.
    this.showPanel = sections;
    List.SetData(sections);
    // The guide points at the first box, which other sections may have pushed out of sight.
    if (GuideCtrl.Inst().IsGuiding()) List.scrollToView(sections.indexOf(Section.Boxes), false, true);
  }
}

/**
 * Boxes are in every result, so the guide's search for them in fill can't come back with -1.
 */
function sectionsShown(): Section[] {
  const sells = maySell();
  // The order here is the order on screen. If selling is off and the recharge switch is off too,
  // Boxes, Discount and Gold remain, which become ShopMain1, ShopMain2 and ShopMain4.
  const shown: readonly (readonly [Section, boolean])[] = [
    [Section.Card, sells && isModOpen(Mod.TrafficPermit.View) && !TrafficPermitData.Inst().GetIsActive()],
    [Section.Gifts, sells && ShopData.Inst().GetShopGift().length > 0],
    [Section.Boxes, true],
    [Section.Discount, true],
    [Section.Diamonds, sells || PackageData.Inst().isOn('open_chongzhi')],
    [Section.Gold, true],
  ];
  return shown.filter(([, isShown]) => isShown).map(([section]) => section);
}
