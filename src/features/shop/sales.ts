/*
 * Gathers the offers that can be bought now and gives each the look of a page. There is one
 * function for each kind, which asks the data class of that offer and returns its pages, or an
 * empty list when there is nothing to sell. salesShown calls them in turn and drops the kinds
 * without pages. Nothing is kept between calls, so a caller sees a change only by calling again.
 */
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { maySell } from '../../core/mod/FunOpen';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { AdFreeData } from '../offers/adFree/AdFreeData';
import { GeneGiftData } from '../offers/geneGift/GeneGiftData';
import { GeneOrientationData } from '../offers/geneOffer/GeneOrientationData';
import { GrowUpGiftData } from '../offers/growGift/GrowUpGiftData';
import { NewPackData } from '../offers/newPack/NewPackData';
import type { Offer } from '../orders/Offer';
import { ShopData } from './ShopData';

/**
 * These values name the kinds and do not set the order on screen, which is that of the list in
 * salesShown.
 */
export enum SHOP_GIFT_TYPE {
  Barrier,
  NewPack,
  GrowUp,
  AdFree,
  GenePack,
  GeneOrientation,
}

/** One offer as the shop's second tab shows it. The pictures are icons of the shop's gifts. */
export interface SalePage {
  readonly offer: Offer;
  readonly title: string;
  readonly background: string;
  readonly picture?: string;
  /** In place of a picture. */
  readonly hero?: number;
  /** What it would cost otherwise, as the money shown. */
  readonly formerPrice?: number;
  /**
   * Set for the growth gifts alone, where 0 stands for a gift without info.
   */
  readonly endTime?: number;
}

/** The offers of one kind, which the player pages through. */
export interface SaleEntry {
  readonly kind: SHOP_GIFT_TYPE;
  /**
   * Has at least one page in what salesShown returns.
   */
  readonly pages: readonly SalePage[];
}

/**
 * An empty list in place of undefined lets the callers flatten the result, so a missing offer
 * simply leaves no page.
 */
const pageOf = (offer: Offer | undefined, look: Omit<SalePage, 'offer'>): SalePage[] =>
  offer ? [{ offer, ...look }] : [];
/**
 * places(3) gives 0, 1, 2.
 */
const places = (count: number): number[] => Array.from({ length: count }, (_, at) => at);

/**
 * Here the offer is built from the table's row itself, with the pack's gift as its rewards. A pack
 * whose row is not found is passed over.
 */
function chapterPacks(): SalePage[] {
  const data = ShopData.Inst();
  return data
    .GetBarrierPack()
    .flatMap((seq) => data.CfgBarrierPack(seq) ?? [])
    .map((row) => ({
      offer: { ...row, type: ACTIVITY_TYPE.BarrierPack, name: 16, rewards: row.pack_gift },
      title: Format(Language.Shop.BarrierPack, row.unlock_barrier),
      picture: row.res_id1,
      background: row.res_id2,
      formerPrice: row.fake_price,
    }));
}

function newPack(): SalePage[] {
  const data = NewPackData.Inst();
  const look = { title: Language.Shop.NewPack, picture: 'barriericon_6', background: 'barrierbg_1' };
  return data.GetIsActiveOver() ? pageOf(data.GetOffer(), look) : [];
}

/**
 * Gifts are asked for by place. If the middle one of three has no offer, two pages remain and each
 * keeps the background and end time of its own place.
 */
function growthGifts(): SalePage[] {
  const data = GrowUpGiftData.Inst();
  return places(data.getGiftNum()).flatMap((at) => {
    const background = data.GetGiftCfgAt(at)?.res_id1 ?? '';
    return pageOf(data.GetOffer(at), {
      title: Language.Shop.GrowUpGift,
      background,
      endTime: data.getGiftInfo(at)?.endTime ?? 0,
    });
  });
}

function adFree(): SalePage[] {
  const data = AdFreeData.Inst();
  const look = { title: Language.Shop.AdFree, picture: 'adfreebg', background: 'barrierbg_5' };
  return data.GetIsAdFreeOpen() ? pageOf(data.GetOffer(), look) : [];
}

/**
 * The place serves only to find the hero; the offer and the row go by the hero's id.
 */
function heroGenes(): SalePage[] {
  const data = GeneOrientationData.Inst();
  return places(data.getGiftNum()).flatMap((at) => {
    const heroId = data.GetShopGiftHeroId(at);
    // The hero's id is also the fallback for the one to show, when the row or its res_id2 is
    // missing.
    const { res_id1 = '', res_id2 = heroId } = data.GetGiftCfg(heroId) ?? {};
    return pageOf(data.GetOffer(heroId), { title: Language.Shop.GeneGift, background: res_id1, hero: res_id2 });
  });
}

/**
 * The page has neither picture nor hero, only a title and a background.
 */
function geneStarter(): SalePage[] {
  const data = GeneGiftData.Inst();
  return data.GetIsActiveOver()
    ? pageOf(data.GetOffer(), { title: Language.Shop.GenePack, background: 'gene_gift' })
    : [];
}

/** All that is on sale now, in the order shown. */
export function salesShown(): SaleEntry[] {
  // Asked first, so that no offer is gathered at all while selling is not allowed.
  if (!maySell()) return [];
  // GeneOrientation comes before GenePack here, the other way round than in the enum.
  return [
    { kind: SHOP_GIFT_TYPE.Barrier, pages: chapterPacks() },
    { kind: SHOP_GIFT_TYPE.NewPack, pages: newPack() },
    { kind: SHOP_GIFT_TYPE.GrowUp, pages: growthGifts() },
    { kind: SHOP_GIFT_TYPE.AdFree, pages: adFree() },
    { kind: SHOP_GIFT_TYPE.GeneOrientation, pages: heroGenes() },
    { kind: SHOP_GIFT_TYPE.GenePack, pages: geneStarter() },
  ].filter(({ pages }) => pages.length > 0);
}
