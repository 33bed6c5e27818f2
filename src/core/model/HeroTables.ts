/*
 * Looks up hero rows in the configuration tables by hero, level, stage, colour, race or piece, and
 * derives the battle figures and preview lists shown for them. The class keeps no state: each call
 * reads the tables again, and a missing table or row gives undefined, an empty list or 0 instead
 * of an error. `HeroGenes` and `HeroData` build on it and add what the player owns.
 */
import { Cfg } from '../config/Cfg';
import type { StartTables } from '../config/StartTables';
import { DataBase } from '../net/DataBase';
import {
  allHeroRows,
  type HeroLevelRow,
  heroLevelRow,
  heroOfPiece,
  type HeroRow,
  heroRow,
  pieceIcon,
} from './heroRows';
import { type HeroSkillData, heroSkills } from './HeroSkillData';
import { type BattleStage, Outside } from './Outside';

type IntegralRow = StartTables['CfgHeroIntegral']['hero_pool_integral'][number];
type TodayGainRow = StartTables['CfgHero']['today_gain'][number];

/** A hero's strength in a stage of a battle, and how much more that is than in the stage before. */
export interface BattleStageShow {
  stage: number;
  resId: string | number;
  harm: number;
  /**
   * A ratio to the stage before, not a difference; 0 when there is nothing to compare with.
   */
  mulriple: number;
}

/** What the tables say about heroes, whoever owns them. */
export abstract class HeroTables extends DataBase {
  GetHeroBaseCfg(heroId: number): HeroRow | undefined {
    return heroRow(heroId);
  }

  GetHeroLevelCfg(heroId: number, level: number): HeroLevelRow | undefined {
    return heroLevelRow(heroId, level);
  }

  /** Hero 0 is the coin. */
  GetHeroBattleCfg(heroId: number, stage: number): BattleStage | undefined {
    if (heroId === 0) return Outside.Inst().CoinStage(stage);
    return Cfg.CfgHero?.battle_info.find((row) => row.hero_id === heroId && row.stage === stage);
  }

  GetHeroBattleInfoCfg(heroId: number, base: number): BattleStageShow[] {
    const rows = Cfg.CfgHero?.battle_info.filter((row) => row.hero_id === heroId) ?? [];
    return rows.map(({ stage, res_id, coefficients }, i) => {
      // The row before in table order counts, whatever its stage number. With base 100 and
      // coefficients 1.5 and 2, harm is 150 and 200, and `mulriple` 0 and 1.33. A coefficient of 0
      // before also gives 0, which avoids dividing by it.
      const before = rows[i - 1]?.coefficients;
      const mulriple = before ? Math.round((coefficients / before) * 100) / 100 : 0;
      return { stage, resId: res_id, harm: Math.floor(base * coefficients), mulriple };
    });
  }

  GetHeroSkill(heroId: number, level: number): HeroSkillData[] {
    // The level is only noted on each skill; it does not shorten the list.
    return heroSkills(heroId, level);
  }

  GetHeroListByRace(race: number): HeroRow[] {
    return allHeroRows().filter((row) => row.hero_race === race);
  }

  GetTodayGainInfoBySeq(seq: number): TodayGainRow | undefined {
    return Cfg.CfgHero?.today_gain.find((row) => row.seq === seq);
  }

  /** Kind 0: the hero at every level. Kind 1: what its levels are worth in the hero pool. */
  GetHeroPreviewList(kind: number, heroId: number): readonly HeroLevelRow[] | readonly IntegralRow[] {
    if (kind === 0) return Cfg.CfgHero?.hero_att.filter((row) => row.hero_id === heroId) ?? [];
    // Any kind but 0 ends here.
    return this.GetHeroIntegralCfg(heroRow(heroId)?.hero_color ?? 0);
  }

  GetHeroIntegralCfg(color: number): IntegralRow[] {
    return Cfg.CfgHeroIntegral?.hero_pool_integral.filter((row) => row.color === color) ?? [];
  }

  GetHeroIntegralLevelCfg(color: number, level: number): IntegralRow | undefined {
    return this.GetHeroIntegralCfg(color).find((row) => row.level === level);
  }

  GetDebrisHeroCfg(itemId: number): HeroRow | undefined {
    return heroOfPiece(itemId);
  }

  GetDebrisHeroId(itemId: number): number {
    // 0 means no hero, yet `GetHeroBattleCfg` takes 0 for the coin.
    return heroOfPiece(itemId)?.hero_id ?? 0;
  }

  GetDebrisHeroIcon(itemId: number, level?: number): string | number {
    return pieceIcon(itemId, level);
  }
}
