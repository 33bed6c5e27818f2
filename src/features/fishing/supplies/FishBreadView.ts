/*
 * Offers bread in return for watching an advert and shows how many times are left. The advert type
 * fish_bread is the key to everything here: the button, the award and the remaining count are all
 * looked up by it. InitData sets up the button once, and InitUI redraws award and count when
 * FlushAdInfo changes.
 */
import { AdType } from '../../../core/enums/Role';
import { counted } from '../../../core/model/Item';
import { RoleData } from '../../../core/model/RoleData';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { AdvertButton } from '../../../ui/widget/AdvertButton';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { UiText } from '../../../uikit/UiText';

/** Bread for an advert, a few times a day. */
@BaseView.registView
export class FishBreadView extends BaseView {
  override readonly viewRegcfg = popup('FishBread');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    CellShow: ItemCell,
    TimesShow: UiText,
    BtnGet: AdvertButton,
  });

  override InitData(): void {
    this.viewNode.Board.SetData(new BoardData(this));
    // The button gets the advert type and a title; this view has no click handler of its own for
    // it.
    this.viewNode.BtnGet.SetData({ kind: AdType.fish_bread, title: Language.Fish.Bread.FreeShow });
    this.AddSmartDataCare(RoleData.Inst().FlushData, () => this.InitUI(), 'FlushAdInfo');
  }

  override InitUI(): void {
    const role = RoleData.Inst();
    const advert = role.CfgAdTypeSeq(AdType.fish_bread);
    const left = role.AdvertsLeft(AdType.fish_bread);
    // Just the first award is shown. If the advert type has no config row, counted receives
    // undefined instead of the lookup throwing.
    this.viewNode.CellShow.SetData(counted(advert?.ad_award[0]));
    UH.SetText(this.viewNode.TimesShow, Format(Language.Fish.Bread.TimesShow, left));
  }
}
