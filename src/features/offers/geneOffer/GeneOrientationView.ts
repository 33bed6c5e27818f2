/*
 * Shows the gene gift of one hero in the common offer window, with the hero's drawing and a
 * count-down added. InitData settles on a hero, offer looks up that hero's gift whenever it is
 * asked, and show takes the end time from the place found there. The hero is kept and not the
 * place, because places move when a gift ends.
 */
import { ICON_TYPE } from '../../../core/enums/Icons';
import { Mod } from '../../../core/mod/Mod';
import { HeroData } from '../../../core/model/HeroData';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { TimeMeter } from '../../../ui/view/TimeMeter';
import { UiObject } from '../../../uikit/UiObject';
import type { Offer } from '../../orders/Offer';
import { OFFER_NODES, OfferView } from '../OfferView';
import { GeneOrientationData } from './GeneOrientationData';

/** The genes of one hero: those of the button that was tapped, or else the newest. */
@BaseView.registView
export class GeneOrientationView extends OfferView {
  override readonly viewRegcfg = popup('GeneOrientation');
  override readonly viewNode = nodes({ ...OFFER_NODES, Hero: EGLoader, GpTime: UiObject, timer: TimeMeter });
  protected readonly data = GeneOrientationData.Inst();
  protected readonly modKey = Mod.GeneOrientation.View;
  protected readonly figure = '';
  protected override readonly payOptions = { before: () => !Item.IsGeneBagMax() };
  /** The window stays with its hero: the gift that moves up after a purchase was not asked for. */
  private heroId = 0;

  override InitData(param?: { readonly index?: number | undefined }): void {
    const { data } = this;
    // Place 0 is a real gift, so only undefined means that no button was named. With heroes [12,
    // 30] both running, index 0 opens the gift of 12, and no index opens that of 30, the last one
    // running.
    this.heroId = param?.index === undefined ? data.getNewGiftHeroId() : data.getIndexGiftHeroId(param.index);
  }

  protected offer(): Offer | undefined {
    return this.data.GetOffer(this.heroId);
  }

  protected override show(offer: Offer): void {
    super.show(offer);
    const { Hero, GpTime, timer } = this.viewNode;
    // The place comes from the offer, not from the index the window was opened with, which may be
    // out of date by now.
    const end = this.data.getEndTime(offer.seq);
    UH.SetIcon(Hero, HeroData.Inst().GetGeneSuitCfg(this.heroId)?.res_id, ICON_TYPE.HERODRAWING);
    GpTime.visible = timer.Until(end, TimeFormatType.TYPE_TIME_0, Language.Hero.TodayGain.TimeShow, () =>
      this.FlushShow(),
    );
  }
}
