import type { PB_GeneNode } from '#proto';
import { Cfg } from '../config/Cfg';
import type { StartTables } from '../config/StartTables';
import { CommonAttriType } from '../enums/Battle';
import { isModOpen } from '../mod/FunOpen';
import { Mod } from '../mod/Mod';
import { BagData, isHeld } from './BagData';
import { rolledValue, SUIT_NEEDS, suitSkills } from './geneRows';
import { HeroTables } from './HeroTables';
import { ItemData } from './ItemData';
import { OwnedHeroes } from './OwnedHeroes';
import { WeaponItemModel } from './WeaponItemModel';

type GeneRow = StartTables['CfgDnaSys']['dna_all'][number];
type SuitRow = StartTables['CfgDnaSys']['dna_skill'][number];

/** What genes add to a hero: attack as an amount, the others in hundredths of a percent. */
export interface GeneBuff {
  harmValue: number;
  attackSpeedScale: number;
  harmScale: number;
  baoji: number;
  baojiScale: number;
}

/** The genes that the player has and that heroes wear. */
export abstract class HeroGenes extends HeroTables {
  get GeneList(): readonly PB_GeneNode[] {
    return OwnedHeroes.Inst().genes;
  }

  GEtGeneInfo(geneIndex: number): PB_GeneNode | undefined {
    return OwnedHeroes.Inst().gene(geneIndex);
  }

  /** By the place in the bag. */
  GetGeneInfoIndex(place: number): PB_GeneNode | undefined {
    return this.GeneList[place];
  }

  GetGeneNum(): number {
    return this.GeneList.length;
  }

  IsGeneBagMax(tell = true): boolean {
    return OwnedHeroes.Inst().genesFull(tell);
  }

  GetGeneCfg(geneId: number): GeneRow | undefined {
    return Cfg.CfgDnaSys?.dna_all.find((row) => row.id === geneId);
  }

  GetGeneSuitCfg(heroId: number): SuitRow | undefined {
    return Cfg.CfgDnaSys?.dna_skill.find((row) => row.dna_id === heroId);
  }

  /** What dismantling the gene brings. */
  GetSellNumCfg(geneId: number): number {
    const item = ItemData.GetConfig(geneId);
    const rows = Cfg.CfgDnaSys?.dna_sell;
    return rows?.find((row) => row.color === item?.color && row.level === item?.item_level)?.sell_num ?? 0;
  }

  /** The genes in the slots of all heroes, 0 for every empty slot. */
  GetPutOnGeneIndex(): number[] {
    return OwnedHeroes.Inst().heroes.flatMap((hero) => hero.geneId);
  }

  /** The genes for a slot, counted from 1, that no hero wears. */
  GetGeneBagList(slotType: number): PB_GeneNode[] {
    const worn = new Set(this.GetPutOnGeneIndex());
    return this.GeneList.filter(
      (gene) => !worn.has(gene.geneIndex) && this.GetGeneCfg(gene.geneId)?.dna_type === slotType,
    );
  }

  /** How many of the genes that a hero wears are its own. */
  GetGeneSuitNum(heroId: number): number {
    return this.worn(heroId).filter((gene) => this.GetGeneCfg(gene.geneId)?.hero_id === heroId).length;
  }

  /** The skills that a hero's own genes bring. */
  GetGeneSuitSkill(heroId: number): number[] | undefined {
    const count = this.GetGeneSuitNum(heroId);
    const row = this.GetGeneSuitCfg(heroId);
    if (!row || count === 0 || !isModOpen(Mod.ActivityCombat.View)) return undefined;
    return suitSkills(row).filter((_, tier) => count >= (SUIT_NEEDS[tier] ?? 0));
  }

  GetGeneAttriBuff(heroId: number): GeneBuff {
    return buffOf(this.worn(heroId).map(({ geneId, randAttr }) => [geneId, randAttr]));
  }

  /** For a line-up that is known by its genes' items: the slot stands for the attribute that a gene rolled. */
  GetGeneAttriBuffByItem(geneIds: readonly number[]): GeneBuff {
    return buffOf(geneIds.map((geneId, slot) => [geneId, slot + 1]));
  }

  /** Sums by attribute type: genes, and for a hero with an active weapon the weapon and, if asked for, its level. */
  GetHeroAllAttriBuff(heroId: number, withLevel: boolean): number[] {
    const genes = this.GetGeneAttriBuff(heroId);
    const sums = [0, genes.harmValue, genes.attackSpeedScale, genes.harmScale, genes.baoji, genes.baojiScale];
    const add = (type: CommonAttriType, value: number | undefined): void => {
      sums[type] = (sums[type] ?? 0) + (value ?? 0);
    };
    const hero = OwnedHeroes.Inst().hero(heroId);
    if (hero?.horcruxesLevel) {
      const weapon = WeaponItemModel.Create(heroId)?.attNums;
      for (const type of [CommonAttriType.HarmValue, CommonAttriType.AttackSpeedScale]) add(type, weapon?.[type]);
      if (withLevel) add(CommonAttriType.HarmValue, this.GetHeroLevelCfg(heroId, hero.heroLevel)?.att);
    }
    return sums;
  }

  /** 1 when the gene can be upgraded. */
  GetGeneUpRed(geneId: number): number {
    const cost = this.GetGeneCfg(geneId)?.up ?? [];

    return cost.length > 0 && cost.every(isHeld) ? 1 : 0;
  }

  /** 1 when a slot could be filled, or the gene in it upgraded. */
  GetGeneHeroAllRed(heroId: number): number {
    const slots = OwnedHeroes.Inst().hero(heroId)?.geneId ?? [];
    const due = slots.some((geneIndex, slot) =>
      geneIndex === 0
        ? this.GetGeneBagList(slot + 1).length > 0
        : this.GetGeneUpRed(this.GEtGeneInfo(geneIndex)?.geneId ?? 0) === 1,
    );
    return due ? 1 : 0;
  }

  /** How many of the first two exchanges of the gold shop can be paid. */
  GetGeneCompoundRed(): number {
    const rows = Cfg.CfgShopData?.shop.filter((row) => row.page === 1).slice(0, 2) ?? [];
    return rows.filter((row) => BagData.Inst().GetItemNum(row.exchange_item_id) >= row.exchange_item_num).length;
  }

  /** A gene that a hero wears but the bag lacks adds nothing. */
  private worn(heroId: number): PB_GeneNode[] {
    const slots = OwnedHeroes.Inst().hero(heroId)?.geneId ?? [];
    return slots.flatMap((geneIndex) => (geneIndex && this.GEtGeneInfo(geneIndex)) || []);
  }
}

/** Each gene adds one of its five fixed values, and one further value of a fixed type. */
function buffOf(genes: readonly (readonly [geneId: number, fixedType: number])[]): GeneBuff {
  const sums = [0, 0, 0, 0, 0, 0];
  for (const [geneId, fixedType] of genes) {
    const row = ItemData.GetConfig(geneId);
    if (!row) continue;

    sums[fixedType] = (sums[fixedType] ?? 0) + rolledValue(row, fixedType);
    const freeType = row.unfixed_type ?? 0;
    sums[freeType] = (sums[freeType] ?? 0) + (row.unfixed_att ?? 0);
  }
  const [, harmValue = 0, attackSpeedScale = 0, harmScale = 0, baoji = 0, baojiScale = 0] = sums;
  return { harmValue, attackSpeedScale, harmScale, baoji, baojiScale };
}
