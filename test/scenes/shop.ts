/*
 * Brings the shop and its dialogs into fixed states, one exported function per state. The tab
 * scenes go through shop(), which walks from the main menu into the shop, switches the tab and
 * scrolls that tab's list; the dialog scenes open their view directly. Scenes that need special
 * server data write a made-up message into the shared data models first and open the view
 * afterwards.
 */
import { PB_SCRaGeneGiftInfo, PB_SCRaGrowGiftInfo, PB_SCShopBoxInfo } from '#proto';
import { GiftType } from '../../src/core/enums/Shop';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { MainMenu } from '../../src/features/home/MainMenu';
import { goShopping } from '../../src/features/menu/goShopping';
import { GeneOrientationData } from '../../src/features/offers/geneOffer/GeneOrientationData';
import { GrowUpGiftData } from '../../src/features/offers/growGift/GrowUpGiftData';
import { ShopBoxLevelUpView } from '../../src/features/shop/boxes/ShopBoxLevelUpView';
import { ShopBoxRewardView } from '../../src/features/shop/boxes/ShopBoxRewardView';
import { ShopTreasureBoxView } from '../../src/features/shop/boxes/ShopTreasureBoxView';
import { ShopBuyHeroView } from '../../src/features/shop/main/ShopBuyHeroView';
import { ShopSpecialOfferView } from '../../src/features/shop/main/ShopSpecialOfferView';
import { ShopData } from '../../src/features/shop/ShopData';
import { ShopView } from '../../src/features/shop/ShopView';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { UiComponent } from '../../src/uikit/UiComponent';
import { UiList } from '../../src/uikit/UiList';
import { open, wait } from '../../tools/look/views';

export const lateGame = true;

/** The shop behind the main menu, on a tab and scrolled to an entry. */
async function shop(tab: number, entry: number): Promise<void> {
  await open(MainMenu);
  await wait(1);
  goShopping();
  await wait(1);
  // getView may find nothing; the optional chaining below then turns the rest into a no-op instead
  // of an error.
  const view = ViewManager.Inst().getView(ShopView);
  view?.viewNode.Board.viewNode.TabList.OnSelectedItem(tab);
  // Searched after the tab switch, because the panel is recognised by being visible and having a
  // child named List.
  const panel = view?.view.children.find(
    (child) => child instanceof UiComponent && child.visible && child.getChild('List'),
  );
  // find gives back the general child type or undefined, so the check narrows it again; with no
  // match nothing scrolls.
  const list = panel instanceof UiComponent ? panel.getChild('List') : undefined;
  if (list instanceof UiList) list.scrollToView(entry, false, true);
}

export const main1 = () => shop(0, 0);
export const main2 = () => shop(0, 2);
export const main3 = () => shop(0, 3);
export const main4 = () => shop(0, 4);
export const main5 = () => shop(0, 5);
export const sale1 = () => shop(1, 0);

/**
 * Both offers share one end time ahead of the server's clock and are stored before the shop opens.
 * The map over [0, 2] makes two growth gifts, with seq 0 and seq 2.
 */
export const sale2 = () => {
  const endTime = TimeCtrl.Inst().ServerTime + 20000;
  GrowUpGiftData.Inst().SetInfo(PB_SCRaGrowGiftInfo.create({ giftList: [0, 2].map((seq) => ({ seq, endTime })) }));
  GeneOrientationData.Inst().SetInfo(PB_SCRaGeneGiftInfo.create({ giftHeroId: [7], giftEndTime: [endTime] }));
  return shop(1, 2);
};

export const chest = () => open(ShopTreasureBoxView, 1);
export const giftOfHeroes = () => open(ShopSpecialOfferView, GiftType.Legends);
export const giftOfGenes = () => open(ShopSpecialOfferView, GiftType.Genes);

export const deal = async () => {
  // Index 1 is the second daily item, and the same index goes to the view. Without daily data the
  // scene ends with nothing opened.
  const info = ShopData.Inst().DailyBuyInfo?.itemList[1];
  if (info) await open(ShopBuyHeroView, { info, index: 1 });
};

export const levels = () => open(ShopBoxRewardView);

export const newLevel = () => {
  ShopData.Inst().SetShopBoxInfo(PB_SCShopBoxInfo.create({ boxLevel: 6, boxExp: 120 }));
  return open(ShopBoxLevelUpView);
};
