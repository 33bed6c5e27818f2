/*
 * Shows the current gift of one type, with its discount, rewards, time left and pay button.
 * InitData sets what depends on the type alone, while FlushShow reads the gift anew and redraws
 * the rest, at once and on each change of the gift info. That is how a purchase leads on to the
 * next offer, or closes the window when none is left.
 */
import type { ItemNum } from '../../../../config/row';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { GiftType } from '../../../core/enums/Shop';
import { Mod } from '../../../core/mod/Mod';
import { HeroData } from '../../../core/model/HeroData';
import { HeroDataModel } from '../../../core/model/HeroDataModel';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { TimeMeter } from '../../../ui/view/TimeMeter';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { GiftCell as OfferCell } from '../../orders/GiftCell';
import { payButton } from '../../orders/payButton';
import { ShopCtrl } from '../ShopCtrl';
import { ShopData } from '../ShopData';
import { countOf } from './countOf';

class GiftCell extends OfferCell {
  /**
   * Inside the method, the bare name means the imported function and not this method, so it
   * doesn't call itself.
   */
  protected override countOf(reward: ItemNum): number {
    return countOf(reward);
  }
}

/** Sells the gift of one type; after a purchase it shows the next one. */
@BaseView.registView
export class ShopSpecialOfferView extends BaseView {
  override readonly viewRegcfg = popup('ShopSpecialOffer');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Figure: UISpineShow,
    Discount: UiText,
    GpTime: UiObject,
    timer: TimeMeter,
    GeneWord: UiObject,
    HeroList: UiList,
    List: UiList,
    BtnBuy: UiButton,
  });
  override readonly extendsCfg = [{ ResName: 'GiftCell', ExtendsClass: GiftCell }];

  override InitData(type: GiftType): void {
    const { Figure, GeneWord } = this.viewNode;
    // Set before the figure is loaded, because the choice of animation below reads this flag back.
    GeneWord.visible = type === GiftType.Genes;
    Figure.LoadSpine(
      ResPath.Spine(GeneWord.visible ? 'jiyinxinshoulibao/jiyinxinshoulibao' : 'qirishishi/qirishishi_tc'),
    );
    this.AddSmartDataCare(ShopData.Inst().FlushData, () => this.FlushShow(type), 'FlushGiftInfo');
    this.FlushShow(type);
  }

  private FlushShow(type: GiftType): void {
    const gift = ShopData.Inst().GetGift(type);
    const offer = ShopData.Inst().GetGiftOffer(type);
    // Covers both a first opening with nothing to sell and the moment when the last offer has been
    // bought.
    if (!gift || !offer) return this.closeView();
    const { Board, Discount, GpTime, timer, HeroList, List, BtnBuy } = this.viewNode;
    // The heroes come from the second reward, so the order of an offer's rewards matters here.
    // Daily and gene gifts skip the search and show the figure.
    const heroes = type === GiftType.Daily || type === GiftType.Genes ? [] : heroesIn(offer.rewards[1]);
    const ask = ShopCtrl.Inst().SendGiftReqInfo;
    Board.SetData(new BoardData(this, LH.GetLangCfgStrById(gift.cfg.name)));
    UH.SetText(Discount, `${offer.discount}%`);
    // The timer's own answer decides whether the block with the time is seen.
    GpTime.visible = timer.Until(gift.endTime, TimeFormatType.TYPE_TIME_0, Language.UiTimeMeter.TimeLimit2, ask);
    // An empty hero list turns to the page with the figure, so the scene isn't left bare.
    this.view.setPage('GiftState', heroes.length > 0 ? 0 : 1);
    HeroList.SetData(heroes);
    List.SetData(offer.rewards);
    // The key includes the gift type, which keeps the offers of different types apart at the pay
    // button.
    const key = `${Mod.ShopGift.View}-${ACTIVITY_TYPE.ShopGift}-${type}`;
    payButton(BtnBuy, key, offer, { after: () => !Item.IsGeneBagMax(offer.rewards) });
  }
}

/** The heroes whose pieces a reward may turn out to be. */
function heroesIn(reward: ItemNum | undefined): HeroDataModel[] {
  // A missing reward is looked up as item 0.
  const pieces = Item.GetGiftlist(reward?.item_id ?? 0);
  const ids = pieces.map(({ item_id }) => HeroData.Inst().GetDebrisHeroId(item_id));
  // Pieces that belong to no hero give an id of 0 or less and drop out. Ids aren't merged, so two
  // entries for one hero would show that hero twice.
  return ids.filter((id) => id > 0).map((id) => new HeroDataModel(id, 1, false, true));
}
