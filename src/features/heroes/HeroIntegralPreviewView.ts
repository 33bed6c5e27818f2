/*
 * Fills the table of points by level and colour. The view hands its list nothing but level
 * numbers, with a 0 put in front, and each row looks up its own points in HeroData. The 0 turns
 * the first row into headings, so headings and values share one item class and one set of columns.
 */
import { ItemColor } from '../../core/enums/Items';
import { HeroData } from '../../core/model/HeroData';
import { Language, textOf } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { BaseItem } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes, slots } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';

/**
 * The order sets the columns from left to right and has to agree with the text colours in the
 * layout; the length sets how many Points slots are looked for.
 */
const COLOURS = [ItemColor.Green, ItemColor.Blue, ItemColor.Purple];

/** The points of one level by colour; level 0 is the row of headings. */
class IntegralPreviewItem extends BaseItem {
  override readonly viewNode = nodes({ Bg: UiObject, Level: UiText, Points: slots(UiText, COLOURS.length) });

  override SetData(level: number): void {
    super.SetData(level);
    const { Bg, Level, Points } = this.viewNode;
    // Even levels have the background, the headings at 0 among them.
    Bg.visible = level % 2 === 0;
    UH.SetText(Level, level > 0 ? Format(Language.Hero.lv, level) : Language.Common.level);
    COLOURS.forEach((color, at) => {
      const points = HeroData.Inst().GetHeroIntegralLevelCfg(color, level)?.hero_integral;
      // The colour picks the heading on row 0 and the points on the rows below.
      UH.SetText(Points[at], level > 0 ? points : textOf(Language.Hero.quality, color));
    });
  }
}

/** What heroes count in the hero pool. */
@BaseView.registView
export class HeroIntegralPreviewView extends BaseView {
  override readonly viewRegcfg = popup('HeroIntegralPreview');
  override readonly viewNode = nodes({ Board: CommonBoard3, List: UiList });
  override readonly extendsCfg = [{ ResName: 'IntegralPreviewItem', ExtendsClass: IntegralPreviewItem }];

  override InitData(): void {
    // The levels are read from the green rows alone and stand for the other colours too; a level
    // that green lacks gets no row.
    const rows = HeroData.Inst().GetHeroIntegralCfg(ItemColor.Green);
    this.viewNode.Board.SetData(new BoardData(this));
    this.viewNode.List.SetData([0, ...rows.map(({ level }) => level)]);
  }
}
