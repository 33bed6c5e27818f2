/*
 * Lets heroes wear genes and take them off, and passes raising and taking apart on to the shared
 * gene code. A hero's slots hold the index of a gene in the player's collection, with 0 for an
 * empty slot. Who wears a gene is recorded nowhere else, so wearerOf searches the slots.
 */
import { Deed } from '../../config/deeds';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { did } from '../role/deeds';
import { type Feature, noted } from '../role/Feature';
import { geneOf, raiseGene, takeGeneApart } from '../role/genes';
import { type Hero, heroes, heroOf, heroOperations, tellHero } from '../role/heroes';
import type { Out } from '../role/Out';
import { Notice, refuse } from '../role/refuse';
import type { Role } from '../role/Role';
import { tables } from '../role/tables';

function wear(role: Role, out: Out, id = 0, slot = -1, index = 0): void {
  const hero = heroOf(role, id);
  const gene = geneOf(role, index);
  if (!hero || !gene || hero.geneId[slot] === undefined) return;
  // Slots count from 0 and dna_type from 1, so slot 0 takes only dna_type 1. A gene that is in
  // some slot already must be taken off first.
  if (tables.geneUse(gene.geneId)?.dna_type !== slot + 1 || wearerOf(role, index)) return;
  if (hero.heroLevel < (tables.hero(id)?.dna_unlock ?? 0)) return refuse(out, Notice.LevelTooLow);
  // A gene that was in this slot is simply overwritten and thereby free again.
  hero.geneId[slot] = index;
  tellHero(out, hero);
  did(role, out, Deed.WearGene);
}

function takeOff(role: Role, out: Out, id = 0, slot = -1): void {
  const hero = heroOf(role, id);
  if (!hero?.geneId[slot]) return;
  hero.geneId[slot] = 0;
  tellHero(out, hero);
}

const wearerOf = (role: Role, gene: number): Hero | undefined =>
  heroes(role).list.find((hero) => hero.geneId.includes(gene));

export const feature: Feature = {
  requests: [
    heroOperations({
      [HeroReqType.HERO_GENE_WEAR]: wear,
      [HeroReqType.HERO_GENE_REMOVE]: takeOff,
      [HeroReqType.HERO_GENE_UP]: (role, out, gene = 0) => raiseGene(role, out, gene),
      [HeroReqType.HERO_GENE_DEC]: (role, out, gene = 0) => {
        // A worn gene is kept, as its hero's slot would otherwise point to nothing.
        if (!wearerOf(role, gene)) takeGeneApart(role, out, gene);
      },
      [HeroReqType.HERO_GENE_OPEN_UI]: noted,
      [HeroReqType.HERO_GENE_OPEN_UI_INFO]: noted,
    }),
  ],
};
