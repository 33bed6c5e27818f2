/*
 * Holds the server's message for the gene packs and gives the ladder in PackLadderData its
 * activity type and table rows. The packs count as active only for a player who has got as far as
 * genes.
 */
import { PB_SCRaGeneNewbeeGiftInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { isModOpen } from '../../../core/mod/FunOpen';
import { Mod } from '../../../core/mod/Mod';
import { GENE_LEVEL } from '../../../core/model/geneRows';
import { HeroData } from '../../../core/model/HeroData';
import { PackLadderData } from '../PackLadderData';

/** The packs for a player who has just met genes. */
export class GeneGiftData extends PackLadderData<PB_SCRaGeneNewbeeGiftInfo> {
  protected readonly actType = ACTIVITY_TYPE.GeneGift;

  OnGeneGiftInfo(info: PB_SCRaGeneNewbeeGiftInfo): void {
    this.SetInfo(info);
  }

  protected get rows() {
    return Cfg.CfgGeneGift?.dna_new_pack;
  }

  override GetIsActiveOver(): boolean {
    // The gene feature must be open and IsHeroLevel must hold for GENE_LEVEL before the ladder's
    // own condition is asked at all.
    const hasGenes = isModOpen(Mod.HeroInfo.Gene) && HeroData.Inst().IsHeroLevel(GENE_LEVEL);
    return hasGenes && super.GetIsActiveOver();
  }
}
