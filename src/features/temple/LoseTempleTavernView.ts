/*
 * Lets the player hire a helper from the tavern's offers. InitData stores the event and binds the
 * buttons, InitUI draws the offers and selects the first, and OnClickSelect sends the choice. The
 * popup then closes, unless the run holds TAVERN_RELIC and this was the first pick. The count of
 * picks links the two halves: OnClickSelect raises it, and FlushShow reads it to tell when an
 * update should close the popup.
 */
import { AdType } from '../../core/enums/Role';
import { Views } from '../../core/mod/Views';
import { HeroDataModel } from '../../core/model/HeroDataModel';
import { heroName } from '../../core/model/heroRows';
import { Language } from '../../core/text/Language';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { PublicPopupCtrl } from '../../ui/popup/PublicPopupCtrl';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { AdvertButton } from '../../ui/widget/AdvertButton';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { LoseTempleCtrl } from './LoseTempleCtrl';
import { LoseTempleData } from './LoseTempleData';
import { showHero } from './LoseTempleHeroitem';
import { TAVERN_RELIC } from './templeRules';

/** Shines behind what the player can choose. */
const OFFER_EFFECT = 1208077;

/** A hero that the tavern lends. */
class LoseHeroItem extends BaseItemGB {
  override readonly viewNode = nodes({
    bg1: EGLoader,
    HeroIcon: EGLoader,
    RaceIcon: EGLoader,
    LevelShow: UiText,
    Name: UiText,
    BtnHeroInfo: UiButton,
    UIEffectShow,
  });
  /**
   * Built from the offer in SetData; the info button opens the hero's details with it and does
   * nothing before then.
   */
  private model: HeroDataModel | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnHeroInfo.onClick(() => this.model && Views.Inst().OpenView('HeroInfoView', this.model));
    this.viewNode.UIEffectShow.PlayEff(OFFER_EFFECT);
  }

  override SetData(offer: { heroid: number; heroLevel: number }): void {
    super.SetData(offer);
    this.model = new HeroDataModel(offer.heroid, offer.heroLevel, true);
    showHero(this.viewNode, this.model);
    UH.SetText(this.viewNode.Name, heroName(this.model.data));
  }
}

/** Three heroes, of whom one joins the run; with the right relic, two. */
@BaseView.registView
export class LoseTempleTavernView extends BaseView {
  override readonly viewRegcfg = popup('LoseTempleTavern');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    list: UiList,
    BtnSelect: UiButton,
    BtnRefresh: AdvertButton,
    BtnClose: UiButton,
  });
  override readonly extendsCfg = [{ ResName: 'ButtonLoseHeroItem', ExtendsClass: LoseHeroItem }];
  private eventId = 0;
  /**
   * The offers as last drawn, so that the id sent belongs to the card which the player sees at
   * that index.
   */
  private offers: readonly { heroid: number; heroLevel: number }[] = [];
  /**
   * Counts the requests sent, not the answers received.
   */
  private picks = 0;

  override InitData(eventId: number): void {
    const { Board, BtnSelect, BtnClose } = this.viewNode;
    this.eventId = eventId;
    Board.SetData(new BoardData(this));
    // The popup has its own BtnClose, which asks before leaving; the board's button would be a
    // second way out.
    Board.SetBtnCloseVisible(false);
    BtnSelect.onClick(() => this.OnClickSelect());
    BtnClose.onClick(() => PublicPopupCtrl.Inst().DialogTips(Language.LoseTemple.pubTip, () => this.closeView()));
    this.AddSmartDataCare(LoseTempleData.Inst().FlushData, () => this.FlushShow(), 'FlushInfo');
  }

  override InitUI(): void {
    this.FlushShow();
    // This follows FlushShow because the list needs its cards before one can be selected. Later
    // redraws leave the selection alone.
    this.viewNode.list.selectedIndex = 0;
    this.offerRefresh(false);
  }

  private FlushShow(): void {
    const data = LoseTempleData.Inst();
    // The first of two heroes may have been taken on an earlier visit.
    if (this.picks > 0 && data.BlockPass === 1) return this.closeView();
    // An event known to the data takes precedence; the id given at opening serves while pubEvent
    // is 0.
    this.offers = data.GEtPubList(data.pubEvent || this.eventId);
    this.viewNode.list.SetData(this.offers);
  }

  /** Once for each opening. */
  private offerRefresh(spent: boolean): void {
    const { BtnRefresh, BtnSelect } = this.viewNode;
    BtnRefresh.SetData({
      kind: AdType.pub_flush,
      title: Language.Common.Refresh1,
      spent,
      // Once the advert has played, the button is set up again as spent.
      onPlay: () => this.offerRefresh(true),
    });
    if (!BtnRefresh.visible) BtnSelect.x = (this.view.width - BtnSelect.width) / 2;
  }

  private OnClickSelect(): void {
    const { list } = this.viewNode;
    LoseTempleCtrl.Inst().SendLoseSelectPubHero(list.selectedIndex, this.offers[list.selectedIndex]?.heroid);
    // Raised before the test below. Without the relic the first pick closes the popup; with it the
    // first leaves picks at 1 and the popup open, and the second makes it 2 and closes.
    this.picks += 1;
    if (this.picks > 1 || !LoseTempleData.Inst().GetRemainsListData().includes(TAVERN_RELIC)) return this.closeView();
    // Moves the choice off the hero just taken and wraps at the end: with three offers, index 2
    // goes to 0.
    list.selectedIndex = (list.selectedIndex + 1) % list.numItems;
    Views.Inst().Center(Language.LoseTemple.OneMore);
  }
}
