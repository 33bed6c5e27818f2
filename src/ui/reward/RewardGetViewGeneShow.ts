/*
 * Turns a card number into a gene of the bag, counted back from its end, then draws that gene's
 * icon and its common and rolled bonuses.
 */
import { bonusText, Gene } from '../../core/model/Gene';
import { HeroData } from '../../core/model/HeroData';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { UH } from '../res/UIHelper';
import { nodes } from '../view/nodes';
import { GENE_ICON, showGene } from '../widget/cell/geneIcon';
import { PopItem } from './PopItem';

/** A gene that was won: the newest ones stand at the end of the bag. */
export class RewardGetViewGeneShow extends PopItem {
  override readonly viewNode = nodes({
    GpShow: UiObject,
    ...GENE_ICON,
    AttrNum1: UiText,
    AttrNum2: UiText,
  });

  override SetData(card: number): void {
    super.SetData(card);
    const heroes = HeroData.Inst();
    // With 12 genes, card 0 reads index 11 and card 2 reads index 9. A number beyond the bag finds
    // no node, and the card keeps its old content.
    const node = heroes.GetGeneInfoIndex(heroes.GetGeneNum() - card - 1);
    if (!node) return;
    const gene = new Gene(node);
    showGene(this.viewNode, gene);
    UH.SetText(this.viewNode.AttrNum1, bonusText(gene.common));
    UH.SetText(this.viewNode.AttrNum2, bonusText(gene.rolled));
  }
}
