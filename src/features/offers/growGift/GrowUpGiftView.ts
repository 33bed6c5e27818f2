/*
 * Pages through the growth gifts in the common offer window. The field index alone picks the gift:
 * figure, offer and show read it, InitData and the arrows set it, and a turn ends with a redraw.
 * After an order, offer goes back to the first gift.
 */
import { ICON_TYPE } from '../../../core/enums/Icons';
import { Mod } from '../../../core/mod/Mod';
import { Language } from '../../../core/text/Language';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { TimeMeter } from '../../../ui/view/TimeMeter';
import { UiButton } from '../../../uikit/UiButton';
import { UiObject } from '../../../uikit/UiObject';
import type { Offer } from '../../orders/Offer';
import { OFFER_NODES, OfferView } from '../OfferView';
import { GrowUpGiftData } from './GrowUpGiftData';

/** The growth gifts, one at a time. */
@BaseView.registView
export class GrowUpGiftView extends OfferView {
  override readonly viewRegcfg = popup('GrowUpGift');
  override readonly viewNode = nodes({
    ...OFFER_NODES,
    Icon: EGLoader,
    GpTime: UiObject,
    timer: TimeMeter,
    BtnLeft: UiButton,
    BtnRight: UiButton,
  });
  protected readonly data = GrowUpGiftData.Inst();
  protected readonly modKey = Mod.GrowUpGift.View;
  // The gift that is bought leaves the list, so the window goes on with the first.
  protected override readonly payOptions = { onOrder: () => (this.afterOrder = true) };
  private index = 0;
  private afterOrder = false;

  protected get figure(): string {
    return `libao/${this.data.GetGiftCfgAt(this.index)?.res_id2}`;
  }

  override InitData(param?: { readonly index?: number | undefined }): void {
    this.index = param?.index ?? 0;
    this.viewNode.BtnLeft.onClick(() => this.turn(-1));
    this.viewNode.BtnRight.onClick(() => this.turn(1));
    // Opening the window counts as having seen the gifts, so the reminder goes out for this
    // period.
    this.data.ClearFirstRemind();
  }

  protected offer(): Offer | undefined {
    // onOrder only raises the flag; the index moves when the offer is next asked for. The flag is
    // dropped at once, so later redraws keep the page the player has turned to.
    if (this.afterOrder) this.index = 0;
    this.afterOrder = false;
    return this.data.GetOffer(this.index);
  }

  protected override show(offer: Offer): void {
    super.show(offer);
    const { Icon, GpTime, timer, BtnLeft, BtnRight } = this.viewNode;
    const { data, index } = this;
    UH.SetIcon(Icon, data.GetGiftCfgAt(index)?.res_id1, ICON_TYPE.GROWPACK);
    const end = data.getGiftInfo(index)?.endTime ?? 0;
    GpTime.visible = timer.Until(end, TimeFormatType.TYPE_TIME_0, Language.UiTimeMeter.TimeLimit2);
    // With three gifts, index 0 hides the left arrow and index 2 the right one, since 2 < 2 fails.
    // This keeps the index inside the list, as turn adds to it without looking at the ends.
    BtnLeft.visible = index > 0;
    BtnRight.visible = index < data.getGiftNum() - 1;
  }

  private turn(by: number): void {
    this.index += by;
    // A turn of the page cancels a reset that is still pending, or else offer would throw the
    // player back to the first gift.
    this.afterOrder = false;
    this.FlushShow();
  }
}
