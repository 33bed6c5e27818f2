/*
 * Fills two small pictures with data: a gene on its disc, and an item beside its count. `showGene`
 * needs the four children that `GENE_ICON` declares.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import type { CfgItem } from '../../core/model/CfgItem';
import { Item } from '../../core/model/Item';
import { BaseItemGL } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import type { Nodes } from '../../ui/view/nodes';
import { UiText } from '../../uikit/UiText';
import type { Gene } from './Gene';

/** The children that `GeneIcon` gives a component. */
export const GENE_ICON = { Bg: EGLoader, Icon: EGLoader, AttrIcon: EGLoader, Lv: UiText };

export function showGene({ Bg, Icon, AttrIcon, Lv }: Nodes<typeof GENE_ICON>, gene: Gene): void {
  UH.SpriteName(Bg, 'CommonAtlas', `TuBiaoDi${gene.color}`);
  UH.SetIcon(Icon, Item.GetIconId(gene.node.geneId), ICON_TYPE.ITEM);
  // A `heroId` above 0 puts that hero's small picture in the corner; with 0 the corner gets a
  // fixed sprite instead.
  if (gene.heroId > 0) UH.SetIcon(AttrIcon, gene.heroId, ICON_TYPE.HEROSMALL);
  else UH.SpriteName(AttrIcon, 'CommonAtlas', 'HeroAttr1');
  UH.SetText(Lv, `Lv.${gene.level}`);
}

/** A picture and a number: an item, and how many of it. */
export class MaterialItem extends BaseItemGL {
  override SetData({ item_id, num }: CfgItem): void {
    UH.GoldIcon(this, item_id);
    this.text = String(num);
  }

  ShowHeld(item_id: number): void {
    // The count is read once, at this call, so call it again after the holdings change.
    this.SetData({ item_id, num: Item.GetNum(item_id) });
  }
}
