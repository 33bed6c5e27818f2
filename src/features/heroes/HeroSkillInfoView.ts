/*
 * Shows a tip about one skill and fits its size to the content before placing it. The item sets
 * its texts, measures them, puts the heads of the linked heroes below and derives its own height
 * from the result. The view then uses that height to put the tip above the tapped point, so the
 * item has to be filled first.
 */
import type { HeroSkillData } from '../../core/model/HeroSkillData';
import { Highlight } from '../../core/text/highlight';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import type { Vec } from '../../engine/geometry';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { bubble } from '../../ui/view/popup';
import { UiComponent } from '../../uikit/UiComponent';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { HeroSmallHeadItem } from './HeroSmallHeadItem';
import { linkedHeroes, showSkill, skillText } from './heroTexts';
import { placeTip } from './placeTip';

/** The heroes that a skill involves stand in rows of so many, each so high. */
const HEADS = { perRow: 5, height: 40 } as const;
/** Below the last thing in the tip. */
const MARGIN = 20;
/** The tip ends so far above the middle of the skill that was tapped. */
const ABOVE = 95;

class SkillInfoItem extends BaseItem {
  override readonly viewNode = nodes({
    Bg: UiObject,
    Frame: EGLoader,
    Icon: EGLoader,
    Name: UiText,
    Title: UiText,
    List: UiList,
  });

  override SetData(skill: HeroSkillData): void {
    super.SetData(skill);
    const { Bg, Frame, Name, Title, List } = this.viewNode;
    const heroes = linkedHeroes(skill);
    showSkill(this.viewNode, skill.skillid);
    UH.SetText(Name, Format(Language.Hero.SkillLevel, skill.skillLv));
    UH.SetText(Title, skillText(skill.skillid, Highlight.OnDark));
    // Seven heroes need two rows of five, so 80 of height; with no heroes the list takes up 0.
    List.height = HEADS.height * Math.ceil(heroes.length / HEADS.perRow);
    List.SetData(heroes);
    // The text has to be set before this, as its measured height decides where the heads begin.
    // Rounding up keeps them clear of a fractional last line.
    List.y = Title.y + Math.ceil(Title.textHeight);
    // The lower of icon frame and list decides, so a short text never cuts off the icon. With the
    // frame ending at 120 and the list at 192, the tip is 212 high.
    this.height = Math.max(Frame.y + Frame.height, List.y + List.height) + MARGIN;
    Bg.height = this.height;
  }
}

/** A tip about one skill, over the place that was tapped. */
@BaseView.registView
export class HeroSkillInfoView extends BaseView {
  override readonly viewRegcfg = bubble('HeroSkillInfo');
  override readonly viewNode = nodes({ BtnClose: UiComponent, Item: SkillInfoItem });
  override readonly extendsCfg = [
    { ResName: 'SkillInfoItem', ExtendsClass: SkillInfoItem },
    { ResName: 'HeroSmallHeadItem', ExtendsClass: HeroSmallHeadItem },
  ];

  override InitData({ data, pos }: { data: HeroSkillData; pos: Vec }): void {
    const { BtnClose, Item } = this.viewNode;
    BtnClose.onClick(() => this.closeView());
    Item.SetData(data);
    // The tip's own height is part of the offset, so its bottom edge, not its top, ends up ABOVE
    // the point. A tip 220 high is shifted by -95 - 220 = -315.
    placeTip(this.view, Item, pos, -115, -ABOVE - Item.height);
  }
}
