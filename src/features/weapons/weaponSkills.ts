/*
 * Puts a weapon's skills into words, as a list with one description below it and as a bubble that
 * tells both phases. SetData stores the skills, selects the first and describes it; a tap
 * describes the tapped one and may open the bubble over it. The text of the second phase is built
 * anew each time the bubble opens, from the config row and the player's present unlock state.
 */
import { Cfg } from '../../core/config/Cfg';
import { CommonAttriType } from '../../core/enums/Battle';
import { WeaponData } from '../../core/model/WeaponData';
import type { WeaponItemModel, WeaponSkillShow } from '../../core/model/WeaponItemModel';
import { Highlight } from '../../core/text/highlight';
import { Language, textOf } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { BaseItem } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { skillRow, skillText } from '../heroes/heroTexts';

const describe = (skillId: number): string => skillText(skillId, Highlight.OnCream);

/** What a skill becomes in its second phase, and what the hero needs for that. */
function secondPhase({ skill_id, star_num }: WeaponSkillShow): string {
  const texts = Language.Weapon;
  const row = Cfg.CfgHorcruxes?.horcruxes_skill.find((one) => one.horcruxes_skill_id === skill_id);
  if (!row) return texts.JieDuan2ZanWu;
  const effect = describe(row.horcruxes_skill_id2);
  // A star_num above 0 settles it as locked, and WeaponData is then not asked at all. Otherwise
  // its check decides, with hero id 0 if the skill has no row.
  if (!star_num && WeaponData.Inst().IsWeaponSkillUnlcok2(row, skillRow(skill_id)?.hero_id ?? 0))
    return `${texts.JieDuan2}${texts.YiJiHuo}\n${effect}`;
  const name = textOf(Language.Common.AttName, row.att_type);
  // HarmValue is written as it stands, other attributes are divided by 100: an att_num of 1500
  // reads 1500 for the first and 15 for the rest.
  const condition =
    row.att_type === CommonAttriType.HarmValue
      ? Format(texts.JieDuanJieSuo1, name, row.att_num)
      : Format(texts.JieDuanJieSuo2, name, row.att_num / 100);
  return `${texts.JieDuan2}${texts.WeiJieSuo}\n${texts.JieSuoTiaoJian}${condition}${effect}`;
}

/** Tells both phases of a skill, over its icon. */
export class SkillDescBubble extends BaseItem {
  override readonly viewNode = nodes({ GpBubble: UiObject, Arrow: UiObject, Phase1: UiText, Phase2: UiText });

  override onConstruct(): void {
    super.onConstruct();
    // Hiding also makes the bubble ready again, since the list opens it only while visible is
    // false.
    this.onClick(() => (this.visible = false));
  }

  Show(skill: WeaponSkillShow, over: UiObject): void {
    const { GpBubble, Arrow, Phase1, Phase2 } = this.viewNode;
    // The middle of the icon's top edge goes through world coordinates, because the icon has a
    // different parent. Only x is used afterwards.
    const middle = over.toWorld(over.width / 2, 0);
    const { x } = this.fromWorld(middle.x, middle.y);
    UH.SetText(Phase1, `${Language.Weapon.JieDuan1}\n${describe(skill.skill_id)}`);
    UH.SetText(Phase2, secondPhase(skill));
    // The bubble slides in proportion to x, so it stays inside this item's width. With a width of
    // 600 and a bubble of 400, x = 0 gives 0, x = 300 gives 100 and x = 600 gives 200, where the
    // right edges meet.
    GpBubble.x = ((this.width - GpBubble.width) * x) / this.width;
    Arrow.x = x - Arrow.width / 2;
    this.visible = true;
  }
}

/** A weapon's skills, and the words of the one that was tapped. */
export class WeaponSkillListInfo extends BaseItem {
  override readonly viewNode = nodes({ List: UiList, Desc: UiText });
  /**
   * Set from outside; without it a tap only changes the description.
   */
  bubble: SkillDescBubble | undefined;
  /**
   * In the same order as the list's rows, so that selectedIndex finds the skill.
   */
  private skills: WeaponSkillShow[] = [];

  override onConstruct(): void {
    super.onConstruct();
    const { List } = this.viewNode;
    List.events.on('clickItem', (item) => {
      const skill = this.skills[List.selectedIndex];
      this.describeSelected();
      // A tap while the bubble is open leaves it where it is, with its old text.
      if (skill && this.bubble?.visible === false) this.bubble.Show(skill, item);
    });
  }

  override SetData(weapon: WeaponItemModel): void {
    const { List } = this.viewNode;
    this.skills = weapon.GetShowSkillList();
    List.SetData(this.skills);
    List.selectedIndex = 0;
    this.describeSelected();
  }

  private describeSelected(): void {
    const { List, Desc } = this.viewNode;
    // With no skills, id 0 is described, which replaces the words of the weapon before.
    UH.SetText(Desc, describe(this.skills[List.selectedIndex]?.skill_id ?? 0));
  }
}
