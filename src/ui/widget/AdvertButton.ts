import type { AdType } from '../../core/enums/Role';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { advertIsDue, playAdvert } from '../../core/host/watchAdvert';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { CountDown } from '../../core/util/CountDown';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { BaseItemGBCare } from '../list/BaseItem';
import { UH } from '../res/UIHelper';
import { widget } from '../view/extensions';
import { nodes } from '../view/nodes';

export interface AdvertOffer {
  readonly kind: AdType;
  /** "Free" unless given. */
  readonly title?: string;
  /** Goes to the server with the request for the reward. */
  readonly param?: number;
  /** The screen has no use for the advert now: the button is grey and only tells of a wait. */
  readonly spent?: boolean;
  /** The screen tells the host's analytics of the button itself. */
  readonly unreported?: boolean;
  /** Hears how many adverts can be watched right now: none during the wait. */
  readonly onReady?: (left: number) => void;
  /** The advert has begun. */
  readonly onPlay?: () => void;
}

/**
 * Plays an advert for a reward. It tells how many are left today, counts the wait for the next one down, and is hidden
 * from a player who gets no such adverts.
 */
@widget('CommonWidgets', 'AdvertButton')
export class AdvertButton extends BaseItemGBCare {
  override readonly viewNode = nodes({ GpNum: UiObject, NumShow: UiText });
  private offer: AdvertOffer | undefined;
  private readonly wait = new CountDown((text) => UH.SetText(this, text));

  override InitData(): void {
    this.onClick(() => {
      const { offer } = this;
      if (!offer || !advertIsDue(offer.kind) || offer.spent) return;
      if (playAdvert(offer.kind, offer.param)) offer.onPlay?.();
    });
    this.wait.SetCallBack(() => this.FlushShow());
    this.AddSmartDataCare(RoleData.Inst().FlushData, () => this.FlushShow(), 'FlushAdInfo');
  }

  /** Without an offer the button is hidden. */
  override SetData(offer: AdvertOffer | undefined): void {
    super.SetData(offer);
    this.offer = offer;
    this.FlushShow();
    if (offer && this.visible && !offer.unreported) ChannelAgent.Inst().reportAdvert(offer.kind);
  }

  override onDestroy(): void {
    this.wait.Dispose();
    super.onDestroy();
  }

  private FlushShow(): void {
    const role = RoleData.Inst();
    const { offer } = this;
    this.visible = offer !== undefined && role.IsCanAD(offer.kind, false);
    if (!offer) return;
    const { kind, title = Language.Shop.FreeShow, spent = false } = offer;
    const most = role.CfgAdTypeSeq(kind)?.ad_param ?? 0;
    const next = role.GetAdNextFetchTime(kind);
    const isLeft = role.IsCanAD(kind);
    const waits = isLeft && next > TimeCtrl.Inst().ServerTime;
    this.viewNode.GpNum.visible = most > 0;
    UH.SetText(this.viewNode.NumShow, `${role.AdvertsLeft(kind)}/${most}`);
    this.grayed = waits || spent || !isLeft;
    offer.onReady?.(waits ? 0 : role.AdvertsLeft(kind));
    if (waits) this.wait.StampTime(next, TimeFormatType.TYPE_TIME_0);
    else this.wait.SetTime(title);
  }
}
