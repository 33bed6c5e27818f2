/*
 * Shows a weapon's level, stars, attributes and skills, with a toggle that previews it fully grown
 * and buttons that open other views. The toggle itself holds the preview state: a change of it
 * redraws through `FlushPanel`, which hands the stored weapon to `show`. Leaving the tab resets
 * the toggle and hides the skill bubble, so the panel comes back showing the present state.
 */
import { COLORS } from '../../core/enums/Colors';
import { Views } from '../../core/mod/Views';
import type { WeaponItemModel } from '../../core/model/WeaponItemModel';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { showValues, WeaponIconShow, WeaponViewActBtn, WeaponViewAttItem } from './weaponItems';
import { SkillDescBubble, WeaponSkillListInfo } from './weaponSkills';
import { WeaponTabPanel } from './WeaponTabPanel';

/** The weapon as it is, or as it will be when it is fully grown. */
export class WeaponInfoPanel extends WeaponTabPanel {
  override readonly viewNode = nodes({
    Weapon: WeaponIconShow,
    Level: UiText,
    StarList: UiList,
    Attack: WeaponViewAttItem,
    Speed: WeaponViewAttItem,
    SkillInfo: WeaponSkillListInfo,
    Bubble: SkillDescBubble,
    ZhuanPanBtn: WeaponViewActBtn,
    LiBaoBtn: WeaponViewActBtn,
    AttBtn: UiButton,
    ToggleBtn: UiButton,
  });

  override onConstruct(): void {
    super.onConstruct();
    const { ZhuanPanBtn, LiBaoBtn, AttBtn, ToggleBtn, SkillInfo, Bubble } = this.viewNode;
    const views = Views.Inst();
    ZhuanPanBtn.SpineShow('hunqi/hunqizhuanpan_TB');
    ZhuanPanBtn.onClick(() => views.OpenView('HorcruxesActivityView'));
    LiBaoBtn.SpineShow('hunqi/hunqirenwu_TB');
    LiBaoBtn.onClick(() => views.OpenView('HorcruxesTaskView'));
    // The sums belong to the hero who bears the weapon, so the hero's id is passed and not the
    // weapon's.
    AttBtn.onClick(() => this.weapon && views.OpenView('WeaponAdditionView', { hero_id: this.weapon.cfg.hero_id }));
    ToggleBtn.events.on('changed', () => this.FlushPanel());
    // The skill list works with the panel's own bubble, the one that `OnUnVisible` hides.
    SkillInfo.bubble = Bubble;
  }

  override OnUnVisible(): void {
    this.viewNode.ToggleBtn.selected = false;
    this.viewNode.Bubble.visible = false;
  }

  /** The model is shared with the hero's detail and the other tabs, so it previews only while this is drawn. */
  protected show(weapon: WeaponItemModel): void {
    const { Level, StarList, SkillInfo, LiBaoBtn, ToggleBtn } = this.viewNode;
    // Whatever should follow the toggle must be read between this line and the reset below; a read
    // after the reset gives the present values even with the toggle on.
    weapon.isShowMax = ToggleBtn.selected;
    UH.SetText(Level, weapon.active ? Format(Language.Hero.lv, weapon.level) : Language.Weapon.Txt1);
    showValues(this.viewNode, weapon, weapon.isShowMax ? COLORS.Green3 : COLORS.Brown);
    SkillInfo.SetData(weapon);
    StarList.numItems = weapon.stage;
    weapon.isShowMax = false;
    LiBaoBtn.freshTaskRedPoint();
  }
}
