/*
 * Announces a weapon won in fragments and tells the opener when the announcement is over. InitData
 * keeps the callback and fills the nodes; CloseCallBack then runs it.
 */
import { Item } from '../../core/model/Item';
import type { WeaponItemModel } from '../../core/model/WeaponItemModel';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import { UiText } from '../../uikit/UiText';
import { WEAPON_NEWS, WeaponNews } from './WeaponNews';

/** The roulette has given fragments of a weapon. The other prizes wait until this closes. */
@BaseView.registView
export class HorcruxesGetWeaponView extends WeaponNews {
  override readonly viewRegcfg = wholeScreen('HorcruxesGetWeapon', 'HorcruxesGetWeaponView', { IsNotice: true });
  override readonly viewNode = nodes({ ...WEAPON_NEWS, Word: UiText, SkillEffect: UIEffectShow });
  private call_back: (() => void) | undefined;

  override InitData({ weapon, call_back }: { weapon: WeaponItemModel | undefined; call_back?: () => void }): void {
    // Kept before the weapon is looked at, so closing still runs the callback when there is no
    // weapon and the method stops early.
    this.call_back = call_back;
    this.show(weapon);
    if (!weapon) return;
    UH.SetText(this.viewNode.Word, Item.GetDesc(weapon.cfg.zs_debris_id));
    this.viewNode.SkillEffect.PlayEff(1208016);
  }

  override CloseCallBack(): void {
    // The callback is optional, so a view opened without one closes quietly.
    this.call_back?.();
  }
}
