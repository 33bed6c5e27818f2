/*
 * Runs the gene tab of a hero: the slots, the suit's tiers, the links between slots and the held
 * materials. `SetData` binds the tab to a hero and subscribes to gene and bag changes, and
 * `FlushShow` then redraws all of it from `HeroData`. A tapped slot leaves its number and gene
 * index in `HeroScreens`; a later flush compares them with what is worn to notice a gene just put
 * in. The tab and its views share that state, so the order of reading and writing it matters.
 */
import { ItemId } from '../../../config/ids';
import { ICON_TYPE } from '../../core/enums/Icons';
import { ItemColor } from '../../core/enums/Items';
import { Views } from '../../core/mod/Views';
import { BagData } from '../../core/model/BagData';
import { bonusText, Gene, GENE_MATERIAL } from '../../core/model/Gene';
import { SUIT_NEEDS } from '../../core/model/geneRows';
import { HeroData } from '../../core/model/HeroData';
import { HeroDataModel } from '../../core/model/HeroDataModel';
import { Language, textOf } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseItemCare, BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes, slots } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { GENE_ICON, showGene } from '../../ui/widget/cell/geneIcon';
import { UiButton } from '../../uikit/UiButton';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { HeroScreens } from '../heroes/HeroScreens';
import { GENE_LINKS } from './links';
import { MaterialItem } from './MaterialItem';
import { suitName } from './suit';

const LIGHT_EFFECT = 1208070;
const LINK_EFFECT = 1208073;
/**
 * Position decides which `Material` slot shows which item, and the length sets how many slots are
 * bound.
 */
const MATERIALS = [ItemId.GeneCore, ItemId.GeneCrystal, GENE_MATERIAL];

/** The place of one gene on a hero. */
export class ButtonGene extends BaseItemGB {
  override readonly viewNode = nodes({
    ...GENE_ICON,
    Place: UiText,
    Name: UiText,
    AttrNum1: UiText,
    AttrNum2: UiText,
    Aura: UIEffectShow,
    Apparel: UIEffectShow,
    RedPoint,
  });
  /**
   * What the last flush showed, undefined for an empty slot; clicks and the next flush's
   * comparison rely on it.
   */
  private gene: Gene | undefined;
  private type = 0;

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => this.choose());
  }

  /** `type` is the slot, from 1. */
  FlushShow(geneIndex: number, type: number): void {
    const { Place, Name, AttrNum1, AttrNum2, Aura, RedPoint } = this.viewNode;
    const gene = Gene.at(geneIndex);
    // Has to run before `this.gene` is replaced below. A gene of the same colour leaves the aura
    // running; going from empty to purple stops all and plays 1208072, and going to empty just
    // stops it.
    if (gene?.color !== this.gene?.color) {
      Aura.StopAllEff();
      if (gene) Aura.PlayEff(gene.color === ItemColor.Purple ? 1208072 : 1208071);
    }
    // Starts the slot's own animation when the button first gets its number, and not again on
    // later flushes with the same one.
    if (type !== this.type) this.getTransition(`GeneAni${type}`)?.play(undefined, -1);
    this.gene = gene;
    this.type = type;
    this.setPage('GeneState', gene ? 1 : 0);
    UH.SetText(Place, Format(Language.Hero.Place, textOf(Language.Hero.GeneSlots, type - 1)));
    // An empty slot signals that something fits: four free genes give 1, none gives 0. A filled
    // slot uses the gene's own value.
    RedPoint.SetNum(gene ? gene.red : Math.min(1, HeroData.Inst().GetGeneBagList(type).length));
    // The name and bonuses below need a gene; an empty slot relies on page 0 set above.
    if (!gene) return;
    showGene(this.viewNode, gene);
    UH.SetText(Name, gene.name);
    UH.SetText(AttrNum1, bonusText(gene.common));
    UH.SetText(AttrNum2, bonusText(gene.rolled));
  }

  /** A gene has just been put in. */
  apparelEffShow(): void {
    // Earlier effects are stopped first, so that a quick second change starts afresh instead of
    // piling up.
    const { Apparel } = this.viewNode;
    Apparel.StopAllEff();
    if (this.gene) Apparel.PlayEff(this.gene.color === ItemColor.Purple ? 1208080 : 1208079);
  }

  /**
   * Notes the slot and its present gene before opening a view, 0 meaning empty. The tab needs this
   * later to tell a new gene from the old one.
   */
  private choose(): void {
    const { type } = this;
    const geneIndex = this.gene?.index ?? 0;
    const screens = HeroScreens.Inst();
    screens.geneType = type;
    screens.geneIndex = geneIndex;
    // A filled slot first offers details or replacement beside the button; an empty one goes
    // straight to the bag.
    if (this.gene) Views.Inst().OpenView('GeneBtnShowView', { type, geneIndex, pos: this.toWorld(this.width / 4, 30) });
    else Views.Inst().OpenView('HeroGeneBagView', { type, geneIndex });
  }
}

/** One tier of the hero's suit. */
export class BtnInherit extends BaseItemGB {
  override readonly viewNode = nodes({ Dark: EGLoader, Icon: EGLoader, Bar: UiObject });
  private num = 0;
  private type = 0;

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => {
      // The middle of the button's lower edge, from which the tip is placed.
      const pos = this.toWorld(this.width / 2, this.height);
      Views.Inst().OpenView('HeroGeneSuitView', { pos, num: this.num, type: this.type });
    });
  }

  /**
   * Takes the tier from 1 and keeps it with the count, so that a tap can pass both to the tip.
   */
  FlushShow(reached: boolean, count: number, tier: number): void {
    const { Dark, Icon, Bar } = this.viewNode;
    const needed = SUIT_NEEDS[tier - 1] ?? 0;
    this.num = count;
    this.type = tier;
    UH.SpriteName(Dark, 'HeroInfo', `ChuanChengAn${tier}`);
    UH.SpriteName(Icon, 'HeroInfo', `ChuanCheng${tier}`);
    Icon.visible = Bar.visible = reached;
    // The count is capped at the need: 5 worn for a need of 3 reads 3/3, while 2 worn reads 2/3.
    this.text = `${Math.min(count, needed)}/${needed}`;
  }
}

/** The gene tab of a hero's detail: five slots, and the suit that the hero's own genes make. */
export class HeroInfoViewGeneShow extends BaseItemCare {
  override readonly viewNode = nodes({
    SuitName: UiText,
    Drawing: EGLoader,
    Light: UIEffectShow,
    Gene: slots(ButtonGene, 5),
    Inherit: slots(BtnInherit, SUIT_NEEDS.length),
    Link: slots(UIEffectShow, GENE_LINKS.length),
    Material: slots(MaterialItem, MATERIALS.length),
    BtnCompound: UiButton,
    BtnAddition: UiButton,
    RedPoint,
  });
  private heroId = 0;

  override InitData(): void {
    const { BtnCompound, BtnAddition } = this.viewNode;
    BtnCompound.onClick(() => Views.Inst().OpenView('GeneCompoundView'));
    // The model is made at the tap, so it is for the hero that the tab shows then.
    BtnAddition.onClick(() => Views.Inst().OpenView('GeneAdditionView', new HeroDataModel(this.heroId)));
  }

  override SetData({ hero_id }: HeroDataModel): void {
    const { SuitName, Drawing, Light } = this.viewNode;
    const heroes = HeroData.Inst();
    this.heroId = hero_id;
    // Forgets the slot tapped for an earlier hero. With 0, `FlushShow` looks at `buttons[-1]`,
    // which is undefined, so switching heroes cannot set off the effect of a gene put in.
    HeroScreens.Inst().geneType = 0;
    // `SetData` can run again for another hero; without this the cares below would pile up and
    // each change would flush several times.
    this.handleCollector.RemoveAll();
    this.AddSmartDataCare(heroes.ResultData, () => this.FlushShow(), 'geneInfoFlush', 'heroInfoFlush');
    this.AddSmartDataCare(BagData.Inst().BagItemData, () => this.FlushShow(), 'OtherChange');
    this.FlushShow();
    UH.SetText(SuitName, suitName(hero_id));
    UH.SetIcon(Drawing, heroes.GetGeneSuitCfg(hero_id)?.res_id, ICON_TYPE.HERODRAWING);
    Light.PlayEff(LIGHT_EFFECT);
    this.getTransition('HeroAni')?.play(undefined, -1);
  }

  private FlushShow(): void {
    const { Gene: buttons, Inherit, Link, Material, RedPoint } = this.viewNode;
    const heroes = HeroData.Inst();
    const worn = (slot: number): Gene | undefined => Gene.worn(this.heroId, slot);
    const count = heroes.GetGeneSuitNum(this.heroId);
    // An empty slot passes 0 as its gene index. Positions count from 0 and slots from 1, hence `at
    // + 1` for both.
    buttons.forEach((button, at) => button.FlushShow(worn(at + 1)?.index ?? 0, at + 1));
    // A tier is reached when the count is at least its need, so an exact match is enough.
    SUIT_NEEDS.forEach((needed, at) => Inherit[at]?.FlushShow(count >= needed, count, at + 1));
    GENE_LINKS.forEach((pair, at) => {
      // A link lights up when all its slots hold this hero's own genes. An empty slot yields
      // undefined, which does not match, so the link goes dark.
      if (pair.every((slot) => worn(slot)?.heroId === this.heroId)) Link[at]?.PlayEff(LINK_EFFECT);
      else Link[at]?.StopEff(LINK_EFFECT);
    });
    MATERIALS.forEach((itemId, at) => Material[at]?.ShowHeld(itemId));
    RedPoint.SetNum(heroes.GetGeneCompoundRed());

    const screens = HeroScreens.Inst();
    // Compares the tapped slot with what it held at the tap. If it was empty (0) and now holds
    // gene 7, the effect plays; if it was emptied, or still holds the same gene, nothing happens.
    const tapped = worn(screens.geneType)?.index ?? 0;
    if (tapped !== 0 && tapped !== screens.geneIndex) buttons[screens.geneType - 1]?.apparelEffShow();
    // Stored after the comparison, so the next flush finds 7 equal to 7 and does not repeat the
    // effect.
    screens.geneIndex = tapped;
  }
}
