/*
 * Turns the tutorial's config table into a side's columns of pieces, its entry offers and its
 * fighting heroes.
 */
import { Cfg } from '../../core/config/Cfg';
import { GUIDE_HEROS } from '../state/BattleConst';
import type { BattleInfo } from '../state/BattleInfo';
import type { HeroBattleRow } from '../state/rows';

/** Gives a side the pieces, offers and heroes of the tutorial. */
export function SetGuideData(battleInfo: BattleInfo): void {
  const { data } = battleInfo;
  const { position = [], entry = [] } = Cfg.CfgBattleGuide ?? {};
  const columns: HeroBattleRow[][] = [];
  for (const { x_pos, hero_id, stage } of position) {
    const row = data.GetHeroBattleCfg(hero_id, stage);
    // An unknown hero and stage is skipped, so later pieces of that column move one place forward.
    if (row) (columns[x_pos] ??= []).push(row);
  }
  battleInfo.SetGuideHeroData(columns);
  // Ids without a config row drop out, so an offer may hold fewer than three.
  battleInfo.SetGuideSkillData(
    entry.map(({ entry1, entry2, entry3 }) => [entry1, entry2, entry3].flatMap((id) => data.GetSkillCfg(id) ?? [])),
  );
  battleInfo.SetInFightHeros(GUIDE_HEROS);
  battleInfo.globalTimeScaleShow = 1;
}
