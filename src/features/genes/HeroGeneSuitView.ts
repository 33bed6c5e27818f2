/*
 * Shows what the suit of the hero on screen gives, in a tip placed by the tapped position. The
 * caller passes the number of worn genes, while the hero comes from `HeroScreens`. The view
 * registers no data care, so the tiers stay as they were on opening.
 */
import { SUIT_NEEDS } from '../../core/model/geneRows';
import { HeroCtrl } from '../../core/model/HeroCtrl';
import type { Vec } from '../../engine/geometry';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { bubble } from '../../ui/view/popup';
import { UiComponent } from '../../uikit/UiComponent';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { HeroScreens } from '../heroes/HeroScreens';
import { placeTip } from '../heroes/placeTip';
import { Inherit, suitName, suitTiers } from './suit';

/** A tip about the three tiers of a hero's suit, under the one that was tapped. */
@BaseView.registView
export class HeroGeneSuitView extends BaseView {
  override readonly viewRegcfg = bubble('HeroGeneSuit');
  override readonly viewNode = nodes({ BtnClose: UiComponent, GpTip: UiObject, SuitName: UiText, List: UiList });
  override readonly extendsCfg = [{ ResName: 'Inherit', ExtendsClass: Inherit }];

  /** `num` own genes are worn; `type` is the tier, from 1. */
  override InitData({ pos, num, type }: { pos: Vec; num: number; type: number }): void {
    const { BtnClose, GpTip, SuitName, List } = this.viewNode;
    const { hero_id } = HeroScreens.Inst();
    BtnClose.onClick(() => this.closeView());
    // The last tier moves the tip by -300, the others by -150. Comparing with the length of
    // `SUIT_NEEDS` keeps this tied to the last one if tiers are added.
    placeTip(this.view, GpTip, pos, type === SUIT_NEEDS.length ? -300 : -150, 30);
    UH.SetText(SuitName, suitName(hero_id));
    // Uses the count that was passed in, so the tip agrees with the button that was tapped.
    List.SetData(suitTiers(hero_id, num));
    HeroCtrl.Inst().SendOpenGeneSuit();
  }
}
