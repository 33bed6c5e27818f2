import { PB_SCRaGeneGiftInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { Views } from '../../../core/mod/Views';
import { InfoData } from '../../../core/net/InfoData';
import { TimeCtrl } from '../../../core/time/TimeCtrl';
import type { Offer } from '../../orders/Offer';

/** A gift with less time than this does not come up by itself, in seconds. */
const WORTH_A_POPUP = 5400;

/** Sets of genes for single heroes, each on sale for a limited time. A gift is known by its place in the server's list. */
export class GeneOrientationData extends InfoData<PB_SCRaGeneGiftInfo> {
  /** The hero whose gift came up last. */
  private showViewHeroId = 0;

  OnGeneOrientationInfo(info: PB_SCRaGeneGiftInfo): void {
    this.SetInfo(info);
  }

  /** In server seconds. */
  getEndTime(index: number): number {
    return this.Info?.giftEndTime[index] ?? 0;
  }

  getIndexGiftHeroId(index: number): number {
    return this.Info?.giftHeroId[index] ?? 0;
  }

  getIndex(heroId: number): number {
    return Math.max(0, this.Info?.giftHeroId.lastIndexOf(heroId) ?? 0);
  }

  /** Of the gifts that still run. */
  getGiftNum(): number {
    return this.running().length;
  }

  GetIsGeneOrientationOpen(): boolean {
    return this.getGiftNum() > 0;
  }

  getNewGiftHeroId(): number {
    return this.running().at(-1) ?? 0;
  }

  /** The first gift that ends later than the next one: the last, as long as the server keeps them in order. */
  getNewIndex(): number {
    return Math.max(0, this.Info?.giftEndTime.findIndex((end, at) => end > this.getEndTime(at + 1)) ?? 0);
  }

  /** The shop pages through the running gifts by falling hero ids. */
  GetShopGiftHeroId(page: number): number {
    return this.running().sort((a, b) => b - a)[page] ?? 0;
  }

  GetGiftCfg(heroId: number): StartTables['CfgGeneOrientation']['gift'][number] | undefined {
    return Cfg.CfgGeneOrientation?.gift.find(({ hero_id }) => hero_id === heroId);
  }

  /** The order names the hero beside the place, since places move when a gift ends. */
  GetOffer(heroId: number): Offer | undefined {
    const row = this.Info?.giftHeroId.includes(heroId) ? this.GetGiftCfg(heroId) : undefined;
    if (!row) return undefined;
    const { price, discount, item: rewards } = row;
    const seq = this.getIndex(heroId);
    return { type: ACTIVITY_TYPE.GeneOrientation, seq, param2: heroId, price, discount, name: 21, rewards };
  }

  GetIsShowView(): boolean {
    const newest = this.getNewIndex();
    const left = this.getEndTime(newest) - TimeCtrl.Inst().ServerTime;
    return left > WORTH_A_POPUP && this.showViewHeroId !== this.getIndexGiftHeroId(newest);
  }

  setShowView(heroId: number): void {
    this.showViewHeroId = heroId;
  }

  /** After a battle: shows the newest gift, once. */
  GiftViewShow(): void {
    if (!this.getNewGiftHeroId() || !this.GetIsShowView()) return;
    this.setShowView(this.getNewGiftHeroId());
    Views.Inst().OpenView('GeneOrientationView');
  }

  override onSwitch(): void {
    this.showViewHeroId = 0;
    super.onSwitch();
  }

  /** The heroes of the gifts that have not ended. */
  private running(): number[] {
    const now = TimeCtrl.Inst().ServerTime;
    return this.Info?.giftHeroId.filter((_, at) => this.getEndTime(at) > now) ?? [];
  }
}
