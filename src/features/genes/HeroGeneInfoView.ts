/*
 * Shows one gene and lets the player wear or take it off, dismantle it or upgrade it. The view
 * keeps just the gene's index and the slot, and looks the gene up again on every redraw, so it
 * shows the state after the latest change. Actions go out as requests through `HeroCtrl`; the data
 * cares set in `InitData` redraw the view when gene or bag data change. Dismantling and upgrading
 * first pass through the confirming view.
 */
import { Views } from '../../core/mod/Views';
import { BagData } from '../../core/model/BagData';
import { attributeValue, bonusText, Gene, GENE_MATERIAL } from '../../core/model/Gene';
import { HeroCtrl } from '../../core/model/HeroCtrl';
import { HeroData } from '../../core/model/HeroData';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { GENE_ICON, showGene } from '../../ui/widget/cell/geneIcon';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { HeroScreens } from '../heroes/HeroScreens';
import { ResolveHintType } from './HeroGeneResolveHintView';
import { MaterialItem } from './MaterialItem';
import { Inherit, suitName, suitTiers } from './suit';

/** One gene: what it gives, and all that can be done with it. */
@BaseView.registView
export class HeroGeneInfoView extends BaseView {
  override readonly viewRegcfg = popup('HeroGeneInfo');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    ...GENE_ICON,
    AttrNum: UiText,
    Level: UiText,
    LevelAttr: UiText,
    NextLevel: UiText,
    Effect: UiText,
    List: UiList,
    NoSuit: UiObject,
    Material: MaterialItem,
    BtnResolve: UiButton,
    BtnWear: UiButton,
    BtnUpgrade: UiButton,
  });
  override readonly extendsCfg = [
    { ResName: 'Inherit', ExtendsClass: Inherit },
    { ResName: 'MaterialItem', ExtendsClass: MaterialItem },
  ];
  /**
   * Together with `index`, the slot from 0, this is all the state kept here; a stored `Gene` would
   * go stale after an upgrade.
   */
  private geneIndex = 0;
  private index = 0;

  /** `index` is the slot, from 0. */
  override InitData({ geneIndex, index }: { geneIndex: number; index: number }): void {
    const { Board, BtnResolve, BtnWear, BtnUpgrade } = this.viewNode;
    this.geneIndex = geneIndex;
    this.index = index;
    Board.SetData(new BoardData(this));
    BtnResolve.onClick(() => this.OnClickResolve());
    BtnWear.onClick(() => this.OnClickWear());
    BtnUpgrade.onClick(() => this.OnClickUpgrade());
    this.AddSmartDataCare(HeroData.Inst().ResultData, () => this.InitUI(), 'geneInfoFlush');
    this.AddSmartDataCare(BagData.Inst().BagItemData, () => this.InitUI(), 'OtherChange');
    HeroCtrl.Inst().SendOpenGeneInfoUi();
  }

  override InitUI(): void {
    const gene = Gene.at(this.geneIndex);
    // The gene may be gone by the time of a redraw, for example once it has been dismantled; there
    // is nothing left to show then.
    if (!gene) return this.closeView();
    const { Board, AttrNum, Level, LevelAttr, NextLevel, Effect, List, NoSuit, Material } = this.viewNode;
    // Undefined when the gene has no next level, which blanks `NextLevel` and hides the upgrade
    // button further down.
    const next = gene.next?.rolled;
    Board.SetTitle(gene.name);
    showGene(this.viewNode, gene);
    UH.SetText(AttrNum, bonusText(gene.common));
    UH.SetText(Level, Format(Language.Hero.lv, gene.level));
    UH.SetText(LevelAttr, bonusText(gene.rolled));
    UH.SetText(NextLevel, next && Format(Language.Hero.tip6, attributeValue(next.type, next.value)));
    Material.ShowHeld(GENE_MATERIAL);

    // Another hero's gene does nothing for this one's suit, however complete that is.
    const isOwn = gene.heroId === HeroScreens.Inst().hero_id;
    UH.SetText(Effect, suitName(gene.heroId));
    // For a gene of another hero the count is 0, so the tiers are listed without counting what is
    // worn.
    List.SetData(suitTiers(gene.heroId, isOwn ? HeroData.Inst().GetGeneSuitNum(gene.heroId) : 0));
    // Read after `SetData`, since it depends on the rows just put in: a gene without suit tiers
    // shows the note instead.
    NoSuit.visible = List.numItems === 0;

    const { BtnWear, BtnResolve, BtnUpgrade } = this.viewNode;
    UH.SetText(BtnWear, this.isWorn ? Language.Hero.tip5 : Language.Hero.tip4);
    // A worn gene has to be taken off before it can be dismantled from here.
    BtnResolve.visible = !this.isWorn;
    BtnUpgrade.visible = next !== undefined;
  }

  /**
   * Slots count from 1 in `Gene.worn`, so index 0 asks for slot 1. An empty slot gives undefined,
   * which equals no index, so the gene counts as not worn.
   */
  private get isWorn(): boolean {
    return Gene.worn(HeroScreens.Inst().hero_id, this.index + 1)?.index === this.geneIndex;
  }

  /**
   * Looked up at the time of use; 0 stands in when the gene no longer exists.
   */
  private get geneId(): number {
    return Gene.at(this.geneIndex)?.node.geneId ?? 0;
  }

  /**
   * One button does both: it takes off a worn gene and puts on one that is not. The slot goes out
   * as it is, from 0.
   */
  private OnClickWear(): void {
    const { hero_id } = HeroScreens.Inst();
    if (this.isWorn) {
      HeroCtrl.Inst().SendHeroGeneRemove(hero_id, this.index);
    } else {
      HeroCtrl.Inst().SendHeroGeneWear(hero_id, this.index, this.geneIndex);
      // After wearing, the choice for this slot is made, so the bag closes too; after taking a
      // gene off it is left open.
      Views.Inst().CloseView('HeroGeneBagView');
    }
    this.closeView();
  }

  /**
   * Nothing is sent before the player confirms. The hint gets the amount of material that
   * dismantling brings, and 0 gold.
   */
  private OnClickResolve(): void {
    Views.Inst().OpenView('HeroGeneResolveHintView', {
      content: Language.Hero.tip8,
      type: ResolveHintType.Dismantle,
      num1: HeroData.Inst().GetSellNumCfg(this.geneId),
      num2: 0,
      // The gene is given up here, so this view closes along with the hint.
      confirmFunc: () => {
        HeroCtrl.Inst().SendHeroGeneDEC(this.geneIndex);
        this.closeView();
      },
    });
  }

  private OnClickUpgrade(): void {
    // The order counts: the first entry is the gene material, the second the gold. Without a
    // config or a cost both amounts below become 0.
    const [material, gold] = HeroData.Inst().GetGeneCfg(this.geneId)?.up ?? [];
    Views.Inst().OpenView('HeroGeneResolveHintView', {
      content: Language.Hero.tip7,
      type: ResolveHintType.Upgrade,
      num1: material?.num ?? 0,
      num2: gold?.num ?? 0,
      // The view stays open after an upgrade, and the gene data care redraws it with the new
      // level.
      confirmFunc: () => HeroCtrl.Inst().SendHeroGeneUp(this.geneIndex),
    });
  }
}
