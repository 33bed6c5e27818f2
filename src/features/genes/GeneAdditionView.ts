/*
 * Lists five attributes of one hero in a popup, each with the hero's own value beside what its
 * genes add. `InitData` reads the level config and the gene sums, joins them by position into
 * `Addition` rows, and the row item turns a row into text. No data care is registered here, so the
 * figures are those of the moment of opening.
 */
import type { CommonAttriType } from '../../core/enums/Battle';
import { attributeValue } from '../../core/model/Gene';
import { HeroData } from '../../core/model/HeroData';
import type { HeroDataModel } from '../../core/model/HeroDataModel';
import { Language, textOf } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { BaseItem } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';

interface Addition {
  type: CommonAttriType;
  /** The hero's own. */
  base: string;
  /** What its genes add. */
  added: number;
}

class GeneAdditionItem extends BaseItem {
  override readonly viewNode = nodes({ Name: UiText, Attr1: UiText, Attr2: UiText });

  override SetData({ type, base, added }: Addition): void {
    const { Name, Attr1, Attr2 } = this.viewNode;
    UH.SetText(Name, Format(Language.Hero.AttrShow, textOf(Language.Hero.fixedType, type)));
    UH.SetText(Attr1, base);
    // The plus sign is fixed text, so a sum of 0 carries it too.
    UH.SetText(Attr2, `+${attributeValue(type, added)}`);
  }
}

/** What a hero's genes add up to. */
@BaseView.registView
export class GeneAdditionView extends BaseView {
  override readonly viewRegcfg = popup('GeneAddition');
  override readonly viewNode = nodes({ Board: CommonBoard3, List: UiList });
  override readonly extendsCfg = [{ ResName: 'AdditionItem', ExtendsClass: GeneAdditionItem }];

  override InitData(hero: HeroDataModel): void {
    // A hero without a level config gets 0 for both figures instead of failing.
    const { att = 0, att_speed = 0 } = hero.GetLevelCfg() ?? {};
    const { harmValue, attackSpeedScale, harmScale, baoji, baojiScale } = HeroData.Inst().GetGeneAttriBuff(
      hero.hero_id,
    );
    // The genes make the seconds between two attacks fewer.
    const base = [String(att), Format(Language.Common.Seconds, att_speed)];
    // Order matters here: a sum's position plus 1 becomes its attribute type, and `base` is read
    // at the same position. So `harmScale`, at position 2, gets type 3 and the own value '0', as
    // `base` has just two entries.
    const sums = [harmValue, attackSpeedScale, harmScale, baoji, baojiScale];
    this.viewNode.Board.SetData(new BoardData(this));
    this.viewNode.List.SetData(sums.map((added, at): Addition => ({ type: at + 1, base: base[at] ?? '0', added })));
  }
}
