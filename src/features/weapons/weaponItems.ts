/*
 * Fills the small pieces of the weapon screens: attribute values, the lit icon, skills, the change
 * a break-through makes, and cost slots. Each item names its child nodes in viewNode and writes to
 * them from a setter or from SetData, so a refresh means calling that method again with new data.
 * Larger pieces hand part of their row on to smaller ones, as the unlock panel does with its skill
 * and the cost list with its slots. Only the cost slot remembers its row, because its button
 * passes that row on when it is tapped.
 */
import { CommonAttriType } from '../../core/enums/Battle';
import { COLORSTR } from '../../core/enums/Colors';
import { ICON_TYPE } from '../../core/enums/Icons';
import { Views } from '../../core/mod/Views';
import type { CfgItem } from '../../core/model/CfgItem';
import { attributeValue } from '../../core/model/Gene';
import { Item } from '../../core/model/Item';
import type { WeaponItemModel, WeaponSkillShow } from '../../core/model/WeaponItemModel';
import type { WeaponStepRow } from '../../core/model/weaponRows';
import { DataHelper } from '../../core/text/DataHelper';
import { Highlight } from '../../core/text/highlight';
import { Language } from '../../core/text/Language';
import { Format, TextHelper } from '../../core/text/TextHelper';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItem, BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { nodes, type Nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { showSkill, skillText } from '../heroes/heroTexts';
import { HorcruxesActivityData } from './HorcruxesActivityData';

// The small parts of the weapon window and its popups.

const SHINE = '1208016_idle';

export class WeaponViewAttItem extends BaseItem {
  override readonly viewNode = nodes({ Value: UiText });

  SetValue(text: string, color?: number): void {
    UH.SetText(this.viewNode.Value, text, color);
  }
}

/** The attack and the attack speed that a weapon gives. */
export function showValues(
  { Attack, Speed }: Record<'Attack' | 'Speed', WeaponViewAttItem>,
  { attNums }: WeaponItemModel,
  color?: number,
): void {
  // An attribute with no entry in attNums is written as the value 0, so neither line keeps the
  // figure of a weapon shown before.
  const valueOf = (type: CommonAttriType): string => attributeValue(type, attNums[type] ?? 0);
  Attack.SetValue(valueOf(CommonAttriType.HarmValue), color);
  Speed.SetValue(valueOf(CommonAttriType.AttackSpeedScale), color);
}

/** A way to the weapon festival, with a picture that moves. */
export class WeaponViewActBtn extends BaseItemGB {
  override readonly viewNode = nodes({ Spine: UISpineShow, RedPoint });

  SpineShow(path: string): void {
    this.viewNode.Spine.LoadSpine(ResPath.Spine(path));
  }

  freshTaskRedPoint(): void {
    // The count is read once per call and nothing here listens for changes, so the owner has to
    // call this again when the tasks move on.
    this.viewNode.RedPoint.SetNum(HorcruxesActivityData.Inst().GetTaskRed());
  }
}

/** A weapon in its light. */
export class WeaponIconShow extends BaseItem {
  override readonly viewNode = nodes({ Light: UIEffectShow, Icon: EGLoader });

  override onConstruct(): void {
    super.onConstruct();
    // Started once, when the item is built; SetIcon later swaps the picture without touching the
    // light.
    this.viewNode.Light.PlayEff(SHINE);
  }

  SetIcon(pictureId: number): void {
    UH.SetIcon(this.viewNode.Icon, pictureId, ICON_TYPE.WEAPON);
  }
}

export class WeaponSkillItem extends BaseItemGB {
  override readonly viewNode = nodes({ Frame: EGLoader, Icon: EGLoader, GpLock: UiObject, StarNum: UiText });

  override SetData({ skill_id, star_num = 0 }: WeaponSkillShow): void {
    const { GpLock, StarNum } = this.viewNode;
    showSkill(this.viewNode, skill_id);
    // A star_num of 3 shows the lock group and writes 3; a missing one counts as 0 and hides the
    // group. Visibility is set both ways, so an item given new data does not keep an old lock.
    GpLock.visible = star_num > 0;
    UH.SetText(StarNum, star_num);
  }
}

/** The children that `StepChange` gives a component. */
export const STEP_CHANGE = { OldCap: UiText, NewCap: UiText, OldStars: UiList, NewStars: UiList };

/** The stars and the level caps before and after a break-through. */
export function showStepChange(on: Nodes<typeof STEP_CHANGE>, from?: WeaponStepRow, to?: WeaponStepRow): void {
  // Either row may be undefined. Its cap is then written as level 0 and its star list is emptied,
  // rather than leaving the figures of an earlier call.
  UH.SetText(on.OldCap, Format(Language.Hero.lv, from?.level_max ?? 0));
  UH.SetText(on.NewCap, Format(Language.Hero.lv, to?.level_max ?? 0));
  on.OldStars.numItems = from?.steps ?? 0;
  on.NewStars.numItems = to?.steps ?? 0;
}

/** The skill that a step brings, if it brings one. */
export class WeaponBreakUnlockSkill extends BaseItem {
  override readonly viewNode = nodes({ Skill: WeaponSkillItem, Desc: UiText });

  override SetData({ unlock_skill_id: skill_id }: WeaponStepRow): void {
    // Page 1 is for a step with a skill, page 0 for one whose unlock_skill_id is 0.
    this.setPage('state', Number(skill_id > 0));
    // Only the id is passed on, so star_num falls back to 0 and the skill appears without its
    // lock.
    this.viewNode.Skill.SetData({ skill_id });
    UH.SetText(this.viewNode.Desc, skillText(skill_id, Highlight.OnCream));
  }
}

/** What something costs. Item 0 is the free slot, for fragments that the player picks. */
export interface Stuff extends CfgItem {
  /** In place of what the bag holds. */
  hasNum?: number;
}

export class WeaponStuffItem extends BaseItem {
  override readonly viewNode = nodes({ Cell: ItemCell, BtnFree: UiButton, Num: UiText });
  /**
   * The row given last. The tap handler reads it, and until the first SetData it stands for an
   * empty free slot.
   */
  private stuff: Stuff = { item_id: 0, num: 0 };

  override onConstruct(): void {
    super.onConstruct();
    // The handler is added once and looks up this.stuff at the moment of the tap, so it follows
    // later SetData calls. The window gets the row object itself, not a copy.
    this.viewNode.BtnFree.onClick(() => Views.Inst().OpenView('WeaponStuffSelectView', this.stuff));
  }

  override SetData(stuff: Stuff): void {
    this.stuff = stuff;
    // The bag is asked only when hasNum is undefined; a given 0 stays 0 and counts as nothing
    // held.
    const { item_id, num, hasNum: held = Item.GetNum(item_id) } = stuff;
    const isFree = item_id === 0;
    const count = (color: string, have: string | number): string => `${TextHelper.ColorStr(have, color)}/${num}`;
    const enough = isFree ? '' : count(COLORSTR.Green1, DataHelper.ConverMoney(held));
    this.setPage('show_type', Number(isFree));
    // Item id 0 is only the mark of the free slot, so the cell is given undefined instead of an
    // item made from it.
    this.viewNode.Cell.SetData(isFree ? undefined : Item.Create({ item_id }));
    // With num 3, holding 2 gives a red 2 before /3, and holding 3 gives a green 3. A free slot
    // shows the same red count while it is short, but its text goes blank once enough has been
    // picked.
    UH.SetText(this.viewNode.Num, held >= num ? enough : count(COLORSTR.Red1, held));
  }
}

export class WeaponNeedStuffInfo extends BaseItem {
  override readonly viewNode = nodes({ List: UiList });

  override SetData({ stuffList }: { stuffList: readonly Stuff[] }): void {
    const { List } = this.viewNode;
    // The rows go in before the scroll, because the index used there is counted on the new list.
    List.SetData(stuffList);
    // The free slot stands last, and must not be pushed out of sight by what it picks.
    List.scrollToView(stuffList.length - 1);
  }
}
