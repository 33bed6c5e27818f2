/*
 * Fills a popup that lists what attack a hero has at its levels and marks the level it stands at
 * now. InitData takes the hero's id and a type, sets title and picture, and hands the preview rows
 * to the list. Each item then writes its own row and asks HeroData for the hero's current level.
 */
import { CommonAttriType } from '../../core/enums/Battle';
import { ICON_TYPE } from '../../core/enums/Icons';
import { bonusText } from '../../core/model/Gene';
import { HeroData } from '../../core/model/HeroData';
import type { HeroLevelRow } from '../../core/model/heroRows';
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
import { UiText } from '../../uikit/UiText';

class HeroLvPreviewAttShowItem extends BaseItem {
  override readonly viewNode = nodes({ Level: UiText, Attr: UiText });

  override SetData(row: HeroLevelRow): void {
    super.SetData(row);
    UH.SetText(this.viewNode.Level, Format(Language.Hero.lv2, row.hero_level));
    UH.SetText(this.viewNode.Attr, bonusText({ type: CommonAttriType.HarmValue, value: row.att }));
    // The comparison becomes a page number: for a hero at level 7 the row of level 7 gets 1, the
    // present page, and the others get 0.
    this.setPage('state', Number(HeroData.Inst().GetHeroLevel(row.hero_id) === row.hero_level));
  }
}

/** A hero's attack at every level. */
@BaseView.registView
export class HeroLvPreviewView extends BaseView {
  override readonly viewRegcfg = popup('HeroLvPreview');
  override readonly viewNode = nodes({ Board: CommonBoard3, Hero: EGLoader, List: UiList });
  override readonly extendsCfg = [{ ResName: 'AttShowItem', ExtendsClass: HeroLvPreviewAttShowItem }];

  /**
   * The type does two jobs: it forms the key of the title, title0 for 0, and it chooses the list
   * that HeroData returns.
   */
  override InitData({ heroid, type }: { heroid: number; type: 0 }): void {
    this.viewNode.Board.SetData(new BoardData(this, Language.Hero.HeroLvPreview[`title${type}`]));
    UH.SetIcon(this.viewNode.Hero, heroid, ICON_TYPE.HEROSBIG);
    this.viewNode.List.SetData(HeroData.Inst().GetHeroPreviewList(type, heroid));
  }
}
