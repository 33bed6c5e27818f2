/*
 * Shows the player's heroes as a grid of glowing item cells. The view hands over hero ids alone,
 * taken once on opening; each cell looks up its hero's base row and shows the first item of jihuo
 * there. The confirm button closes the popup and passes nothing on.
 */
import { HeroData } from '../../core/model/HeroData';
import { Item } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseItem } from '../../ui/list/BaseItem';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';

const GLOW = 1208024;

class FarmRewardViewRewardButton extends BaseItem {
  override readonly viewNode = nodes({ CellShow: ItemCell, EffectShow: UIEffectShow });

  override onConstruct(): void {
    super.onConstruct();
    // The glow is the same for each hero, so it starts once when the cell is built, and SetData
    // leaves it alone.
    this.viewNode.EffectShow.PlayEff(GLOW);
  }

  override SetData(heroId: number): void {
    super.SetData(heroId);
    // Undefined when the hero has no base row or its jihuo is empty. The cell's SetData is called
    // even then, so a cell that showed another hero is told of the change.
    const piece = HeroData.Inst().GetHeroBaseCfg(heroId)?.jihuo[0];
    this.viewNode.CellShow.SetData(piece && Item.Create({ item_id: piece.item_id, num: 1 }, { is_num: true }));
  }
}

/** The heroes that could help on the farm. None can be chosen yet. */
@BaseView.registView
export class FarmRewardView extends BaseView {
  override readonly viewRegcfg = popup('FarmReward');
  override readonly viewNode = nodes({ Board: CommonBoard3, ShowList: UiList, BtnConfirm: UiButton });
  override readonly extendsCfg = [{ ResName: 'ButtonReward', ExtendsClass: FarmRewardViewRewardButton }];

  override InitData(): void {
    this.viewNode.Board.SetData(new BoardData(this, Language.Farm.helpHeroTitle));
    this.viewNode.BtnConfirm.onClick(() => this.closeView());
    this.viewNode.ShowList.SetData(HeroData.Inst().HeroList.map(({ heroId }) => heroId));
  }
}
