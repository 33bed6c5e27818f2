/*
 * Drives a button of the temple map whose type decides its title and the view it opens. SetData
 * stores the button's data and refreshes title, countdown, picture and reminder dot; the click
 * handler, attached once in InitData, looks up the stored type when pressed.
 */
import { ModManger } from '../../core/mod/ModManger';
import { Views } from '../../core/mod/Views';
import { Language } from '../../core/text/Language';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItemGBCare } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { type TempleButton, TempleButtonType, TempleShopKind } from './LoseTempleData';

/**
 * The Record type demands an entry for each TempleButtonType, so a new type won't compile until it
 * has one. Titles are functions so that Language is read when a button is filled, not when the
 * module loads.
 */
const BUTTONS: Record<TempleButtonType, { title: () => string; open: () => void }> = {
  [TempleButtonType.MysteriousShop]: {
    title: () => Language.LoseTemple.shopName1,
    open: () => Views.Inst().OpenView('LoseTempleMerchantView', TempleShopKind.Mysterious),
  },
  [TempleButtonType.TempleShop]: {
    title: () => Language.LoseTemple.shopName,
    open: () => Views.Inst().OpenView('LoseTempleMerchantView', TempleShopKind.Temple),
  },
  [TempleButtonType.Quests]: {
    title: () => Language.LoseTemple.ActTip,
    open: () => Views.Inst().OpenView('LoseTempleAchievementView'),
  },
  [TempleButtonType.Pass]: {
    title: () => Language.LoseTemple.Token,
    open: () => Views.Inst().OpenView('DevilWarorderView'),
  },
};

/** A button over the map: to a shop, the quests or the pass. */
export class BtnItem extends BaseItemGBCare {
  override readonly viewNode = nodes({ icon: EGLoader, timer: TimeMeter, RedPoint, UISpineShow });
  private button: TempleButton | undefined;

  override InitData(): void {
    // A press before the first SetData does nothing, since no button is stored yet.
    this.onClick(() => this.button && BUTTONS[this.button.type].open());
  }

  override SetData(button: TempleButton): void {
    super.SetData(button);
    this.button = button;
    const { type, endTime, mod_key, effect } = button;
    const { icon, timer, RedPoint, UISpineShow } = this.viewNode;
    UH.SetText(this, BUTTONS[type].title());
    timer.Until(endTime, TimeFormatType.TYPE_TIME_7);
    UISpineShow.visible = effect !== undefined;
    icon.visible = !effect;
    // An animation takes the icon's place; without one, the sprite's name is built from the type.
    if (effect) UISpineShow.LoadSpine(effect);
    else UH.SpriteName(icon, 'LoseTemple', `TuBiao${type}`);

    // The key is the same on each refill, so the handle for a new button is filed in the same
    // place as the former one. A button without mod_key gives the dot nothing to follow.
    this.handleCollector.KeyAdd(
      'remind',
      RedPoint.Follow(mod_key === undefined ? undefined : ModManger.TabMod(mod_key)),
    );
  }
}
