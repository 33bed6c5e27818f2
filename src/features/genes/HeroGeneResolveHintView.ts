/*
 * Asks for a yes or no before a gene action and shows the amounts involved. The caller supplies
 * the text, the amounts and the callback, so the dialog sends no request itself. The type picks
 * the page of the layout, and both buttons end by closing the view.
 */
import { CommonId } from '../../core/enums/Items';
import { GENE_MATERIAL } from '../../core/model/Gene';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { MaterialItem } from './MaterialItem';

/**
 * The values double as page indexes of `ResolveHintState`: `Dismantle` is 0, the `gains` page, and
 * `Upgrade` is 1, the `costs` page. Reordering either side alone would swap the two layouts.
 */
export enum ResolveHintType {
  Dismantle,
  Upgrade,
}

export interface ResolveHint {
  content: string;
  type: ResolveHintType;
  /** Gene material, and gold. */
  num1: number;
  /**
   * The layout shows gold on the `costs` page alone, so a dismantling passes 0.
   */
  num2: number;
  confirmFunc?: () => void;
}

/** Asks before a gene is upgraded or dismantled, and tells what that costs or brings. */
@BaseView.registView
export class HeroGeneResolveHintView extends BaseView {
  override readonly viewRegcfg = popup('HeroGeneResolveHint');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Gold: MaterialItem,
    Material: MaterialItem,
    Held: MaterialItem,
    BtnConfirm: UiButton,
    BtnBack: UiButton,
  });
  override readonly extendsCfg = [{ ResName: 'MaterialItem', ExtendsClass: MaterialItem }];

  override InitData({ content, type, num1, num2, confirmFunc }: ResolveHint): void {
    const { Board, Gold, Material, Held, BtnConfirm, BtnBack } = this.viewNode;
    Board.SetData(new BoardData(this, content));
    this.view.setPage('ResolveHintState', type);
    Gold.SetData({ item_id: CommonId.Gold, num: num2 });
    Material.SetData({ item_id: GENE_MATERIAL, num: num1 });
    Held.ShowHeld(GENE_MATERIAL);
    // Without a callback, confirming just closes the dialog through the handler added next.
    BtnConfirm.onClick(() => confirmFunc?.());
    for (const button of [BtnConfirm, BtnBack]) button.onClick(() => this.closeView());
  }
}
