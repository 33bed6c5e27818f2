/*
 * Three widgets show parts of a hero: a skill with its unlocking level, the level-up price and the
 * hero's weapon. Data enters through SetData, which repaints the nodes. The skill and the weapon
 * widgets also keep their model in a field, because their click handlers are set once in
 * onConstruct and look the model up only when the tap comes.
 */
import { COLORS } from '../../core/enums/Colors';
import { ICON_TYPE } from '../../core/enums/Icons';
import { Views } from '../../core/mod/Views';
import { HeroData } from '../../core/model/HeroData';
import type { HeroSkillData } from '../../core/model/HeroSkillData';
import type { WeaponItemModel } from '../../core/model/WeaponItemModel';
import { Highlight } from '../../core/text/highlight';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { linkedHeroes, showSkill, skillRow, skillText } from './heroTexts';

/** One of a hero's skills, with the level that brings it. */
export class BtnSkill extends BaseItemGB {
  override readonly viewNode = nodes({
    Frame: EGLoader,
    Icon: EGLoader,
    SkillNum: UiText,
    LevelLock: UiText,
    Title: UiText,
    HeadList: UiList,
  });
  private skill: HeroSkillData | undefined;

  override onConstruct(): void {
    super.onConstruct();
    // Set once for the widget's life. The skill is read at the tap, so a cell that was given
    // another skill opens the new one, and a cell without data does nothing.
    this.onFreeClick(() => {
      const pos = this.toWorld(this.width / 4, this.height / 2);
      if (this.skill) Views.Inst().OpenView('HeroSkillInfoView', { data: this.skill, pos });
    });
  }

  override SetData(skill: HeroSkillData): void {
    this.skill = skill;
    const { Frame, Icon, SkillNum, LevelLock, Title, HeadList } = this.viewNode;
    // A heroLv of 0 or none falls back to the level of the player's own hero. At hero level 3 a
    // skill of level 5 is locked (3 < 5); at level 5 it is open.
    const isLocked = (skill.heroLv || HeroData.Inst().GetHeroLevel(skill.heroid)) < skill.skillLv;
    showSkill(this.viewNode, skill.skillid);
    Frame.grayed = Icon.grayed = isLocked;
    // Page 1 means locked here, while in HeroInfoWeaponItem page 1 means active.
    this.setPage('state', Number(isLocked));
    UH.SetText(SkillNum, skillRow(skill.skillid)?.icon_num);
    UH.SetText(LevelLock, Format(isLocked ? Language.Hero.level2 : Language.Hero.level, skill.skillLv));
    UH.SetText(Title, skillText(skill.skillid, Highlight.OnCream));
    HeadList.SetData(linkedHeroes(skill));
    // Has to follow SetData, since it reads the count that the new list leaves.
    HeadList.visible = HeadList.numItems > 0;
  }
}

/** The level-up button with its price in gold. */
export class BtnUpgrade extends BaseItemGB {
  override readonly viewNode = nodes({ consume: UiText, Face: UiObject });

  override SetData({ num, isUp }: { num: number; isUp: boolean }): void {
    UH.SetText(this.viewNode.consume, num, isUp ? COLORS.White : COLORS.Red1);
  }

  /** All but the price, which has to stay red to tell what is lacking. */
  setGrey(grey: boolean): void {
    this.viewNode.Face.grayed = grey;
  }
}

/** The way to a hero's weapon. */
export class HeroInfoWeaponItem extends BaseItemGB {
  override readonly viewNode = nodes({ Icon: EGLoader, Level: UiText, StarList: UiList, RedPoint });
  private weapon: WeaponItemModel | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => this.weapon && Views.Inst().OpenView('WeaponView', this.weapon));
  }

  override SetData(weapon: WeaponItemModel): void {
    this.weapon = weapon;
    const { Icon, Level, StarList, RedPoint } = this.viewNode;
    UH.SetIcon(Icon, weapon.cfg.icon_res_id, ICON_TYPE.WEAPON_ICON);
    UH.SetText(Level, weapon.active ? `${weapon.name} ${Format(Language.Hero.lv, weapon.level)}` : weapon.name);
    // The 0 clears the stars that a previously shown, active weapon may have left.
    StarList.numItems = weapon.active ? weapon.stage : 0;
    RedPoint.SetNum(weapon.GetRemindNum());
    this.setPage('state', Number(weapon.active));
  }
}
