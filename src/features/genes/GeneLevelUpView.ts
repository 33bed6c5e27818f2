/*
 * Celebrates an upgrade by showing the gene as it is now, with its level and rolled bonus before
 * and after. `InitData` fills all texts while the nodes are still hidden; `OpenCallBack` then runs
 * the show in steps of sound, effects, burst and reveal. The colour kept by `InitData` picks one
 * of the effects, so it must be set before the show starts.
 */
import type { PB_GeneNode } from '#proto';
import { ItemColor } from '../../core/enums/Items';
import { bonusText, Gene } from '../../core/model/Gene';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { Celebration } from '../../ui/reward/Celebration';
import { BaseView } from '../../ui/view/BaseView';
import { loadBackground } from '../../ui/view/loadBackground';
import { nodes } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import { GENE_ICON, showGene } from '../../ui/widget/cell/geneIcon';
import { UiButton } from '../../uikit/UiButton';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';

const BACKGROUND = 'loader/gene/GeneBg';
/**
 * Played together as the show starts, followed by one effect that depends on the gene's colour.
 */
const STAR_AND_LIGHT = [1208042, 1208050];
/**
 * Held back until the first timer fires.
 */
const BURST = 1208085;

class GeneLevelItem extends BaseItem {
  override readonly viewNode = nodes(GENE_ICON);

  FlushShow(gene: Gene): void {
    showGene(this.viewNode, gene);
  }
}

/** A gene has been upgraded. */
@BaseView.registView
export class GeneLevelUpView extends Celebration {
  override readonly viewRegcfg = wholeScreen('GeneLevelUp', 'GeneLevelUpView', { IsNotice: true });
  override readonly viewNode = nodes({
    bg: EGLoader,
    bg2: UiObject,
    GeneItem: GeneLevelItem,
    GpAttr: UiObject,
    Level1: UiText,
    Level2: UiText,
    Attr1: UiText,
    Attr2: UiText,
    Effects: UIEffectShow,
    WordEffect: UIEffectShow,
    BtnOnGo: UiButton,
  });
  override readonly extendsCfg = [{ ResName: 'GeneLevelItem', ExtendsClass: GeneLevelItem }];
  /**
   * Colour of the gene before the upgrade, carried from `InitData` to `OpenCallBack`.
   */
  private color = 0;

  /**
   * The pair is ordered: first the gene as it was, then as it has become. Swapping them would show
   * the upgrade backwards.
   */
  override InitData([old, grown]: readonly [PB_GeneNode, PB_GeneNode]): void {
    const { GeneItem, Level1, Level2, Attr1, Attr2, BtnOnGo } = this.viewNode;
    const [before, now] = [new Gene(old), new Gene(grown)];
    this.color = before.color;
    BtnOnGo.onClick(() => this.closeView());
    // The icon shows the upgraded gene, though the effect's colour comes from the old one.
    GeneItem.FlushShow(now);
    UH.SetText(Level1, Format(Language.Hero.lv, before.level));
    UH.SetText(Level2, Format(Language.Hero.lv, now.level));
    UH.SetText(Attr1, bonusText(before.rolled));
    UH.SetText(Attr2, bonusText(now.rolled));
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, BACKGROUND);
  }

  override OpenCallBack(): void {
    const { bg2, GeneItem, GpAttr, Effects, WordEffect } = this.viewNode;
    AudioManager.Inst().PlayUIAudio(AudioTag.HeroLevelUp);
    WordEffect.PlayEff(LH.GetLangEffectShow('1208083', '1208083_1'));
    // A blue gene gets 1208042, 1208050 and 1208084; a gene of another colour gets 1208086 as the
    // third.
    for (const effect of [...STAR_AND_LIGHT, this.color === ItemColor.Blue ? 1208084 : 1208086])
      Effects.PlayEff(effect);
    // `bg2` appears together with the burst, 0.2 before the texts that lie over it.
    this.after(1, () => {
      Effects.PlayEff(BURST);
      AudioManager.Inst().PlayUIAudio(AudioTag.baoxiangquanbu);
      bg2.visible = true;
    });
    // Both nodes are hidden in the layout, so they are made visible right before the transition
    // that brings them in.
    this.after(1.2, () => {
      GpAttr.visible = GeneItem.visible = true;
      this.play('GeneUpAni');
    });
  }
}
