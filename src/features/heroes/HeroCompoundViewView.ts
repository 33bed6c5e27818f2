/*
 * Fills the merge preview of one hero. The view asks HeroData for the stage rows that belong to
 * the hero's id and its current att, and each row is drawn by a HeroViewCompoundItem. Once the
 * list has its rows, it is fitted to them and the board is sized around it, so filling, fitting
 * and measuring have to stay in that order.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { HeroData } from '../../core/model/HeroData';
import type { HeroDataModel } from '../../core/model/HeroDataModel';
import type { BattleStageShow } from '../../core/model/HeroTables';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';

/** Between the last row and the window's lower edge. */
const MARGIN = 44;

class HeroViewCompoundItem extends BaseItem {
  override readonly viewNode = nodes({
    Bg: UiObject,
    Plate: EGLoader,
    Icon: EGLoader,
    Attr: UiText,
    Arrow: UiObject,
    Times: UiText,
    StarList: UiList,
  });

  override SetData(row: BattleStageShow): void {
    super.SetData(row);
    const { Bg, Plate, Icon, Attr, Arrow, Times, StarList } = this.viewNode;
    // Only odd stages have a background, which makes the rows alternate.
    Bg.visible = row.stage % 2 === 1;
    Plate.icon = row.stage > 0 ? `battle/plate${row.stage}` : '';
    UH.SetIcon(Icon, row.resId, ICON_TYPE.ROLE, undefined, true);
    UH.SetText(Attr, Language.Hero.attHarm + row.harm);
    UH.SetText(Times, Format(Language.Hero.multiple, row.mulriple));
    // The multiplier and its arrow start at stage 2; a row of stage 1 shows its harm alone.
    Arrow.visible = Times.visible = row.stage > 1;
    // One star for each stage: stage 3 makes three items.
    StarList.numItems = row.stage;
  }
}

/** What a hero looks like and deals at each stage that merging brings it to. */
@BaseView.registView
export class HeroCompoundViewView extends BaseView {
  override readonly viewRegcfg = popup('HeroCompound');
  override readonly viewNode = nodes({ Board: CommonBoard3, List: UiList });
  override readonly extendsCfg = [{ ResName: 'CompoundItem', ExtendsClass: HeroViewCompoundItem }];

  override InitData(hero: HeroDataModel): void {
    const { Board, List } = this.viewNode;
    Board.SetData(new BoardData(this));
    // A hero without a level row is looked up with an att of 0.
    List.SetData(HeroData.Inst().GetHeroBattleInfoCfg(hero.hero_id, hero.GetLevelCfg()?.att ?? 0));
    List.resizeToFit();
    // The height runs from the board's own top to MARGIN below the list. With the list at 200 and
    // 600 high and the board at 150, it is 200 + 600 + 44 - 150 = 694. Measured before
    // resizeToFit, it would follow the height from the layout instead of the rows.
    Board.height = List.y + List.height + MARGIN - Board.y;
  }
}
