/*
 * Turns the server's progress and claim flags into quest rows, and derives the reminder and the
 * home screen's offer from them.
 */
import type { PB_SCGeneTaskInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import { GENE_LEVEL } from '../../../core/model/geneRows';
import { HeroData } from '../../../core/model/HeroData';
import { InfoData } from '../../../core/net/InfoData';
import { isQuestDue, type Quest, sortQuests } from '../../../ui/quest/Quest';

/** Achievements that lead the player into the genes. */
export class GeneTaskData extends InfoData<PB_SCGeneTaskInfo> {
  OnGeneTaskInfo(info: PB_SCGeneTaskInfo): void {
    this.SetInfo(info);
  }

  GetTask(): Quest[] {
    const { taskProgress = [], isFetch = [] } = this.Info ?? {};
    // Progress is indexed by `type` but claims by `seq`, so quests of one type share a count: a
    // progress of 7 reads as 7 of 5 in one and 7 of 10 in another.
    const quests = Cfg.CfgDnaTask?.dna_mission.map(({ seq, type, pram1, describe, suc }) => ({
      seq,
      word: describe,
      value: taskProgress[type] ?? 0,
      target: pram1,
      isFetch: isFetch[seq] ?? false,
      rewards: suc,
    }));
    return sortQuests(quests ?? []);
  }

  GetTaskRed(): number {
    return Number(this.GetTask().some(isQuestDue));
  }

  IsAllFetch(): boolean {
    // Before any info has come this is true, which keeps the offer hidden until the server has
    // answered.
    return this.Info?.isFetch.every(Boolean) ?? true;
  }

  /** True while the home screen offers them. */
  GetIsActiveOver(): boolean {
    const heroes = HeroData.Inst();
    return heroes.IsHeroLevel(GENE_LEVEL) && heroes.GeneList.length > 0 && !this.IsAllFetch();
  }
}
