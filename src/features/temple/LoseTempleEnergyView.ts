/*
 * Offers a hero one point of stamina, paid with an advert or with a flask from the store. Both
 * ways end in the same step, which tells the opener and closes the popup. Only the flask is
 * requested here; the advert button gets the hero's id as its parameter and reports back when it
 * has played.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { AdType } from '../../core/enums/Role';
import { Views } from '../../core/mod/Views';
import { HeroDataModel } from '../../core/model/HeroDataModel';
import { heroName } from '../../core/model/heroRows';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { placePair } from '../../ui/view/placePair';
import { popup } from '../../ui/view/popup';
import { AdvertButton } from '../../ui/widget/AdvertButton';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { LoseTempleCtrl } from './LoseTempleCtrl';
import { LoseTempleData } from './LoseTempleData';

/** One point of stamina for a hero, for an advert or out of the store. */
@BaseView.registView
export class LoseTempleEnergyView extends BaseView {
  override readonly viewRegcfg = popup('LoseTempleEnergy');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    HeroIcon: EGLoader,
    Title: UiText,
    Stored: UiText,
    BtnAd: AdvertButton,
    BtnEnergy: UiButton,
  });

  override InitData({ heroid, confirmFunc }: { heroid: number; confirmFunc: () => void }): void {
    const { Board, HeroIcon, Title, Stored, BtnAd, BtnEnergy } = this.viewNode;
    const data = LoseTempleData.Inst();
    const hero = new HeroDataModel(heroid, data.GetHeroInfo(heroid)?.heroLevel);
    // The opener is told first, while this popup is still open. The hero card uses that call to
    // time its refill effect.
    const done = (): void => {
      confirmFunc();
      this.closeView();
    };
    Board.SetData(new BoardData(this));
    UH.SetIcon(HeroIcon, hero.GetLevelCfg()?.res_id, ICON_TYPE.ROLE);
    UH.SetText(Title, Format(Language.LoseTemple.Energy, heroName(hero.data)));
    const kind = AdType.Energ_recover;
    // Midnight brings new adverts. After the last one of a day the button stays, in grey.
    const offerAdvert = (): void => {
      // A button that is already shown is left alone, so a later change of the advert data does
      // not set it up again.
      if (BtnAd.visible) return;
      BtnAd.SetData(RoleData.Inst().IsCanAD(kind) ? { kind, param: heroid, onPlay: done } : undefined);
      placePair(this.view, BtnEnergy, BtnAd);
    };
    // Must come before the first offerAdvert, which returns at once if the button is visible.
    BtnAd.visible = false;
    this.AddSmartDataCare(RoleData.Inst().FlushData, offerAdvert, 'FlushAdInfo');
    offerAdvert();
    BtnEnergy.grayed = data.GetEnergyNum() === 0;
    UH.SetText(Stored, data.GetEnergyNum());
    BtnEnergy.onClick(() => {
      // The store is counted again at the tap, because the greying above is set only once. With no
      // flask left the player gets a message, and no request is sent.
      if (data.GetEnergyNum() === 0) return Views.Inst().Center(Language.LoseTemple.EnergyBonfire);
      LoseTempleCtrl.Inst().SendLoseEnergyConsume(heroid);
      done();
    });
  }
}
