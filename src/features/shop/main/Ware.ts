import { AdType } from '../../../core/enums/Role';
import { RoleData } from '../../../core/model/RoleData';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { type Nodes, nodes } from '../../../ui/view/nodes';
import { RedPoint } from '../../../ui/view/RedPoint';
import { AdvertButton } from '../../../ui/widget/AdvertButton';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiText } from '../../../uikit/UiText';
import type { Exposure } from './Exposure';
import { Shelf } from './Shelf';

export const WARE_NODES = { Icon: EGLoader, Value: UiText, BtnBuy: UiButton, BtnAd: AdvertButton, RedPoint };

/** The pictures of heaps go up to this one. */
const LARGEST = 6;

/** The place 0 of a shelf is the advert's, also when there is none today. */
export interface WareEntry<Row> {
  readonly place: number;
  readonly row: Row | undefined;
}

function wares<Row>(rows: readonly Row[], hasAdvert: boolean): WareEntry<Row>[] {
  const paid = rows.map((row, at) => ({ place: at + 1, row }));
  return hasAdvert ? [{ place: 0, row: undefined }, ...paid] : paid;
}

/** A shelf that begins with what an advert brings. */
export abstract class WareShelf extends Shelf {
  override readonly viewNode = nodes({ List: UiList });
  private hasAdvert = false;

  /**
   * After the last advert its place stays, in grey, for as long as the player looks: the next tap there would pay if the
   * first ware came into it.
   */
  protected offer(advert: AdType, rows: readonly unknown[]): void {
    this.hasAdvert ||= RoleData.Inst().IsCanAD(advert);
    this.stock(wares(rows, this.hasAdvert));
  }

  override onDisable(): void {
    this.hasAdvert = false;
  }
}

/** A heap of a currency, to be bought or had for an advert. */
export abstract class Ware<Row> extends BaseItem {
  abstract override readonly viewNode: Nodes<typeof WARE_NODES>;
  protected abstract readonly advert: AdType;
  /** The name of its pictures, before their number. */
  protected abstract readonly heap: string;
  /** Stands before the amount that an advert brings. */
  protected abstract readonly sign: string;
  protected abstract readonly exposure: Exposure;

  protected abstract sell(row: Row): void;

  override SetData({ place, row }: WareEntry<Row>): void {
    const { Icon, Value, BtnBuy, BtnAd, RedPoint: dot } = this.viewNode;
    UH.SpriteName(Icon, 'Shop', `${this.heap}${Math.min(place, LARGEST)}`);
    BtnBuy.visible = row !== undefined;
    BtnAd.SetData(row ? undefined : { kind: this.advert, unreported: true, onReady: (left) => dot.SetNum(left) });
    if (row) {
      dot.SetNum(0);
      this.sell(row);
      return;
    }
    UH.SetText(Value, this.sign + (RoleData.Inst().CfgAdTypeSeq(this.advert)?.ad_award[0]?.num ?? 0));
    this.exposure.shown(this.advert);
  }

  override onDisable(): void {
    this.exposure.hidden();
  }
}
