import type { PB_GeneNode } from '#proto';
import { ItemId } from '../../../config/ids';
import { CommonAttriType } from '../enums/Battle';
import { Language, textOf } from '../text/Language';
import { Format } from '../text/TextHelper';
import { rolledValue } from './geneRows';
import { HeroData } from './HeroData';
import { Item } from './Item';
import type { ItemRow } from './ItemData';

/** Comes from dismantled genes, and improves the others. */
export const GENE_MATERIAL = ItemId.GeneMaterial;

export interface Bonus {
  type: CommonAttriType;
  value: number;
}

/** Attack is an amount; all other attributes count in hundredths of a percent. */
export function attributeValue(type: CommonAttriType, value: number): string {
  return type === CommonAttriType.HarmValue ? String(value) : `${value / 100}%`;
}

/** "Attack: 120". */
export const bonusText = ({ type, value }: Bonus): string =>
  Format(Language.Hero.AttrShow, textOf(Language.Hero.fixedType, type), attributeValue(type, value));

/** One of the player's genes, with what the tables say about it. */
export class Gene {
  constructor(readonly node: Pick<PB_GeneNode, 'geneIndex' | 'geneId' | 'randAttr'>) {}

  /** Nothing for 0, the empty slot, and for a gene that the player does not have. */
  static at(geneIndex: number | undefined): Gene | undefined {
    const node = geneIndex ? HeroData.Inst().GEtGeneInfo(geneIndex) : undefined;
    return node && new Gene(node);
  }

  /** Slots count from 1. */
  static worn(heroId: number, slot: number): Gene | undefined {
    return Gene.at(HeroData.Inst().GetHeroInfo(heroId)?.geneId[slot - 1]);
  }

  get index(): number {
    return this.node.geneIndex;
  }

  get name(): string {
    return Item.GetName(this.node.geneId);
  }

  get level(): number {
    return this.item?.item_level ?? 0;
  }

  get color(): number {
    return this.item?.color ?? 0;
  }

  /** The hero whose line it belongs to; 0 for a gene of anybody. */
  get heroId(): number {
    return HeroData.Inst().GetGeneCfg(this.node.geneId)?.hero_id ?? 0;
  }

  /** The bonus that this very gene has rolled. */
  get rolled(): Bonus {
    const type = this.node.randAttr;
    return { type, value: rolledValue(this.item, type) };
  }

  /** The bonus that all genes of its kind have. */
  get common(): Bonus {
    return { type: this.item?.unfixed_type ?? CommonAttriType.HarmValue, value: this.item?.unfixed_att ?? 0 };
  }

  /** What an upgrade makes of it. */
  get next(): Gene | undefined {
    const { geneIndex, randAttr } = this.node;
    const geneId = this.item?.level_up_id;
    return geneId ? new Gene({ geneIndex, geneId, randAttr }) : undefined;
  }

  /** 1 when it can be upgraded. */
  get red(): number {
    return HeroData.Inst().GetGeneUpRed(this.node.geneId);
  }

  private get item(): ItemRow | undefined {
    return Item.GetConfig(this.node.geneId);
  }
}
