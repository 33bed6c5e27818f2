/*
 * Keeps the gene quests: listeners turn gene deeds into counters by kind, and a claim compares the
 * counter with the quest's target. The record is not bound to a period, so progress and claims do
 * not start anew with an activity. The listeners and a successful claim send the whole record.
 */
import { PB_SCGeneTaskInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { dna_guide, GeneQuest } from '../../../config/dna_guide';
import { HeroReqType } from '../../../src/core/enums/Heroes';
import { Notice } from '../../../src/core/enums/Notice';
import type { Feature, Listener } from '../../role/Feature';
import { allGenes } from '../../role/genes';
import { heroOperations } from '../../role/heroes';
import { heroes } from '../../role/heroes';
import type { Out } from '../../role/Out';
import { claimReward } from '../../role/quests';
import { refuse } from '../../role/refuse';
import { part, type Role } from '../../role/Role';
import { tables } from '../../role/tables';
import { add, countList, type Tally } from '../../role/tally';

const quests = part('geneTasks', () => ({ done: {} as Tally, claimed: [] as number[] }));

function tell(role: Role, out: Out): void {
  const { done, claimed } = quests(role);
  const isFetch = dna_guide.dna_mission.map(({ seq }) => claimed.includes(seq));
  out.push(PB_SCGeneTaskInfo.create({ taskProgress: countList(done), isFetch }));
}

function claim(role: Role, out: Out, seq = -1): void {
  const { done, claimed } = quests(role);
  const quest = dna_guide.dna_mission.find((row) => row.seq === seq);
  if (!quest) return refuse(out, Notice.Impossible);
  // A kind that was never counted reads as 0. Claiming does not lower the counter, so quests of
  // one kind are measured against the same total.
  const isReached = (done[quest.type] ?? 0) >= quest.pram1;
  if (claimReward(role, out, claimed, { seq, isReached, reward: quest.suc })) tell(role, out);
}

const counting =
  (kind: GeneQuest): Listener =>
  (role, out, count) => {
    add(quests(role).done, kind, count);
    tell(role, out);
  };

/** The most that were ever worn at once: moving one gene from hero to hero counts once. */
function countWorn(role: Role, out: Out): void {
  const { done } = quests(role);
  // geneId holds slots, and the filter drops the empty ones. With 3 worn, taking one off leaves
  // the counter at 3 and putting it on another hero gives 3 again; a fourth gene raises it.
  const worn = heroes(role).list.flatMap(({ geneId }) => geneId.filter(Boolean)).length;
  done[GeneQuest.Wear] = Math.max(done[GeneQuest.Wear] ?? 0, worn);
  tell(role, out);
}

export const feature: Feature = {
  login: tell,
  requests: [heroOperations({ [HeroReqType.HERO_GENE_TASK]: claim })],
  // Adds the number of genes held at that moment to the Collect counter, without sending a
  // message.
  stock: (role) => add(quests(role).done, GeneQuest.Collect, allGenes(role).geneList.length),
  hears: {
    // An item without a row in tables.gene is no gene: it leaves the counter alone and sends
    // nothing.
    [Deed.Gain]: (role, out, count, itemId) =>
      tables.gene(itemId) && counting(GeneQuest.Collect)(role, out, count, itemId),
    [Deed.WearGene]: countWorn,
    [Deed.GeneUp]: counting(GeneQuest.Upgrade),
    // A hero may have reached the level at which the home screen begins to offer the quests.
    [Deed.HeroUp]: tell,
  },
};
