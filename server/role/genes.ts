import { type Fields, type PB_GeneNode, PB_SCGeneInfo } from '#proto';
import { Deed } from '../../config/deeds';
import { addCount, pay } from './counts';
import { did } from './deeds';
import { listOf } from './grown';
import type { Out } from './Out';
import { part, type Role } from './Role';
import { tables } from './tables';

interface Gene {
  /** Names this gene among the player's, and is never used again. */
  geneIndex: number;
  geneId: number;
  /** The attribute, 1 to 5, that it rolled. */
  randAttr: number;
}

/** How the client is told of genes. */
enum Send {
  All,
  Added,
  Changed,
  Removed,
}

/** The most that a player can hold, the worn ones among them. */
const MOST = 290;

const genes = part('genes', () => ({
  last: 0,
  list: listOf<Gene>(() => ({ geneIndex: 0, geneId: 0, randAttr: 1 })),
}));

export const allGenes = (role: Role): PB_SCGeneInfo =>
  PB_SCGeneInfo.create({ sendType: Send.All, geneList: genes(role).list });

export const geneOf = (role: Role, index: number): Gene | undefined =>
  genes(role).list.find((gene) => gene.geneIndex === index);

export function addGene(role: Role, out: Out, geneId: number): void {
  const state = genes(role);
  // What no longer fits becomes what it would be taken apart for.
  if (state.list.length >= MOST) return giveWorth(role, out, geneId);
  state.last += 1;
  const gene = { geneIndex: state.last, geneId, randAttr: role.whole(1, 5) };
  state.list.push(gene);
  tell(out, Send.Added, gene);
}

export function raiseGene(role: Role, out: Out, index: number): void {
  const gene = geneOf(role, index);
  const next = gene && tables.gene(gene.geneId)?.level_up_id;
  if (!gene || !next || !pay(role, out, tables.geneUse(gene.geneId)?.up ?? [])) return;
  gene.geneId = next;
  tell(out, Send.Changed, gene);
  did(role, out, Deed.GeneUp);
}

/** Takes apart a gene that no hero wears. */
export function takeGeneApart(role: Role, out: Out, index: number): void {
  const state = genes(role);
  const gene = geneOf(role, index);
  if (!gene) return;
  state.list = state.list.filter((one) => one !== gene);
  tell(out, Send.Removed, gene);
  giveWorth(role, out, gene.geneId);
}

function giveWorth(role: Role, out: Out, geneId: number): void {
  const { item_id, num } = tables.geneWorth(geneId);
  addCount(role, out, item_id, num);
}

function tell(out: Out, sendType: Send, gene: Fields<PB_GeneNode>): void {
  out.push(PB_SCGeneInfo.create({ sendType, geneList: [gene] }));
}
