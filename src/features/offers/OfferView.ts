/*
 * Holds the shared course of windows that sell one pack. A subclass supplies the data, the guard
 * key, the animation and `offer()`; `InitUI` then draws the window once and draws it again
 * whenever `FlushInfo` changes. Each pass asks `offer()` anew, so the window either shows the
 * current pack or closes.
 */
import type { InfoData } from '../../core/net/InfoData';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes, optional } from '../../ui/view/nodes';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UNSEEN } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { GiftCell } from '../orders/GiftCell';
import type { Offer } from '../orders/Offer';
import { payButton, type PayOptions } from '../orders/payButton';

/**
 * `Discount` is optional because not every package has that text; the other nodes are required.
 */
export const OFFER_NODES = {
  Board: CommonBoard3,
  Figure: UISpineShow,
  Discount: optional(UiText),
  List: UiList,
  BtnBuy: UiButton,
};

/** The window of a pack that is sold for money. It closes itself when nothing is on sale. Its package is an `OfferPopup`. */
export abstract class OfferView extends BaseView {
  override readonly viewNode = nodes(OFFER_NODES);
  override readonly extendsCfg = [{ ResName: 'GiftCell', ExtendsClass: GiftCell }];
  protected abstract readonly data: InfoData<unknown>;
  /** Names the pay guard. */
  protected abstract readonly modKey: number;
  /** The animation, below "spine/"; empty for none. */
  protected abstract readonly figure: string;
  /**
   * A subclass overrides this to pass options on to `payButton`; by default there are none.
   */
  protected readonly payOptions: PayOptions = {};

  protected abstract offer(): Offer | undefined;

  override InitUI(): void {
    this.viewNode.Board.SetData(new BoardData(this));
    // The watcher covers later changes, and the direct call below covers the info that is already
    // there. Without that call the window would stay unfilled until the next update.
    this.AddSmartDataCare(this.data.FlushData, () => this.FlushShow(), 'FlushInfo');
    this.FlushShow();
  }

  override OpenCallBack(): void {
    // Some offers come up by themselves.
    this.viewNode.BtnBuy.ignoreTaps(UNSEEN.surprise);
  }

  /**
   * An undefined offer closes the window, also during `InitUI`. So a purchase that leaves nothing
   * to sell ends the window as soon as its info arrives, and a following pack replaces the old one
   * in place.
   */
  protected FlushShow(): void {
    const offer = this.offer();
    if (offer) this.show(offer);
    else this.closeView();
  }

  /**
   * Runs again on every update, so whatever is added here must bear being repeated on the same
   * nodes.
   */
  protected show(offer: Offer): void {
    const { Figure, Discount, List, BtnBuy } = this.viewNode;
    if (this.figure) Figure.LoadSpine(ResPath.Spine(this.figure));
    UH.SetText(Discount, `${offer.discount}%`);
    List.SetData(offer.rewards);
    // The guard key is the module key with "-1" behind it, so two windows with different `modKey`
    // values get different keys.
    payButton(BtnBuy, `${this.modKey}-1`, offer, this.payOptions);
  }
}
