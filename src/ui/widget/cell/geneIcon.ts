/*
 * Fills the four children of a gene icon: background by colour, picture by gene id, a hero's small
 * icon or a common one, and the level.
 */
import { ICON_TYPE } from '../../../core/enums/Icons';
import type { Gene } from '../../../core/model/Gene';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { UiText } from '../../../uikit/UiText';
import { EGLoader } from '../../res/EGLoader';
import { UH } from '../../res/UIHelper';
import type { Nodes } from '../../view/nodes';

/** The children that `GeneIcon` gives a component. */
export const GENE_ICON = { Bg: EGLoader, Icon: EGLoader, AttrIcon: EGLoader, Lv: UiText };

export function showGene({ Bg, Icon, AttrIcon, Lv }: Nodes<typeof GENE_ICON>, gene: Gene): void {
  // The colour is part of the sprite's name: 3 asks for 'TuBiaoDi3'.
  UH.SpriteName(Bg, 'CommonAtlas', `TuBiaoDi${gene.color}`);
  UH.SetIcon(Icon, Item.GetIconId(gene.node.geneId), ICON_TYPE.ITEM);
  // Both branches set a picture, so an icon drawn again keeps nothing of a former hero.
  if (gene.heroId > 0) UH.SetIcon(AttrIcon, gene.heroId, ICON_TYPE.HEROSMALL);
  else UH.SpriteName(AttrIcon, 'CommonAtlas', 'HeroAttr1');
  UH.SetText(Lv, Format(Language.Hero.lv, gene.level));
}
