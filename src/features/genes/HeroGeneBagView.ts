/*
 * Shows the genes that can go into one slot and opens the info view for the one that is tapped.
 * `InitUI` builds `genes` afresh from the worn gene and the bag, then feeds the list from it, so
 * rows and array share one order. Changes of hero, gene or bag data run `InitUI` again while the
 * view is open.
 */
import { COLORS } from '../../core/enums/Colors';
import { Views } from '../../core/mod/Views';
import { BagData } from '../../core/model/BagData';
import { Gene } from '../../core/model/Gene';
import { HeroData } from '../../core/model/HeroData';
import { Language, textOf } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { RedPoint } from '../../ui/view/RedPoint';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { GENE_ICON, showGene } from '../../ui/widget/cell/geneIcon';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { HeroScreens } from '../heroes/HeroScreens';

const RAISED = 0xe5ffb9;
const OWN_LINE = 0x20843e;

class ButtonGene extends BaseItemGB {
  override readonly viewNode = nodes({ ...GENE_ICON, Name: UiText, Equipped: UiObject, RedPoint });

  override SetData({ gene, isWorn }: { gene: Gene; isWorn: boolean }): void {
    const { Lv, Name, Equipped, RedPoint } = this.viewNode;
    showGene(this.viewNode, gene);
    // A gene of level 1 has a plain white number; from level 2 on it is tinted and outlined. Both
    // branches set both properties, because a virtual list reuses its items and an old look would
    // otherwise stay.
    Lv.color = gene.level > 1 ? RAISED : COLORS.White;
    Lv.setOutline(COLORS.Brown, gene.level > 1 ? 3 : 0);
    // The name is green when the gene belongs to the hero on screen, and brown otherwise.
    UH.SetText(Name, gene.name, gene.heroId === HeroScreens.Inst().hero_id ? OWN_LINE : COLORS.Brown);
    Equipped.visible = isWorn;
    RedPoint.SetNum(gene.red);
  }
}

/** The genes that fit one slot: the one that the hero wears there, and those that nobody wears. */
@BaseView.registView
export class HeroGeneBagView extends BaseView {
  override readonly viewRegcfg = popup('HeroGeneBag');
  override readonly viewNode = nodes({ Board: CommonBoard3, List: UiList, EmptyShow: UiObject });
  override readonly extendsCfg = [{ ResName: 'ButtonGene', ExtendsClass: ButtonGene }];
  private type = 0;
  /**
   * Row for row what the list shows; the click handler finds the tapped gene by its position here.
   */
  private genes: Gene[] = [];

  /** `type` is the slot, from 1. */
  override InitData({ type }: { type: number; geneIndex: number }): void {
    const { Board, List } = this.viewNode;
    this.type = type;
    // Slot names are looked up from 0, so slot 1 reads entry 0.
    Board.SetData(new BoardData(this, Format(Language.Hero.Place1, textOf(Language.Hero.GeneSlots, type - 1))));
    List.events.on('clickItem', (item) => {
      const gene = this.genes[List.indexOf(item)];
      // The info view takes the slot from 0, hence `type - 1`. A position without a gene opens
      // nothing.
      if (gene) Views.Inst().OpenView('HeroGeneInfoView', { geneIndex: gene.index, index: type - 1 });
    });
    this.AddSmartDataCare(HeroData.Inst().ResultData, () => this.InitUI(), 'heroInfoFlush', 'geneInfoFlush');
    this.AddSmartDataCare(BagData.Inst().BagItemData, () => this.InitUI(), 'GeneChange', 'OtherChange');
  }

  override InitUI(): void {
    const { List, EmptyShow } = this.viewNode;
    const worn = Gene.worn(HeroScreens.Inst().hero_id, this.type);
    const free = HeroData.Inst().GetGeneBagList(this.type);
    // The worn gene, if there is one, comes first; without it the list starts with the bag's
    // genes.
    this.genes = [...(worn ? [worn] : []), ...free.map((node) => new Gene(node))];
    // This compares objects, not indexes: `worn` itself was put into the array while the free
    // genes are new objects, so at most one row gets the tick.
    List.SetData(this.genes.map((gene) => ({ gene, isWorn: gene === worn })));
    EmptyShow.visible = this.genes.length === 0;
  }
}
