import { type PB_GeneNode, type PB_HeroNode, PB_SCGeneInfo, PB_SCHeroInfo } from '#proto';
import { Singleton } from '../base/Singleton';
import { Views } from '../mod/Views';
import { Language } from '../text/Language';

const GENE_BAG_SIZE = 290;

/** The heroes and genes that the player owns, below everything that reads them; `HeroData` keeps them up to date. */
export class OwnedHeroes extends Singleton {
  heroInfo = PB_SCHeroInfo.create();
  geneInfo = PB_SCGeneInfo.create();

  get heroes(): PB_HeroNode[] {
    return this.heroInfo.heroList;
  }

  get genes(): PB_GeneNode[] {
    return this.geneInfo.geneList;
  }

  hero(heroId: number): PB_HeroNode | undefined {
    return this.heroes.find((one) => one.heroId === heroId);
  }

  /** 0 for a hero that is not owned. */
  level(heroId: number): number {
    return this.hero(heroId)?.heroLevel ?? 0;
  }

  gene(geneIndex: number): PB_GeneNode | undefined {
    return this.genes.find((one) => one.geneIndex === geneIndex);
  }

  /** No further gene fits; `tell` says so to the player. */
  genesFull(tell = true): boolean {
    const full = this.genes.length >= GENE_BAG_SIZE;
    if (full && tell) Views.Inst().Center(Language.Hero.GeneBagMax);
    return full;
  }
}
