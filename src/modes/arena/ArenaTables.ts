/*
 * Answers questions about the arena from the config tables and keeps no state of its own. Most
 * lookups fall back to a default when a table or row is missing, so callers can use them early.
 * The season, found by server time, also decides which heroes are lent and at what level.
 */
import type { ArenaTable } from '../../../config/arena';
import type { ArenaGiftTable } from '../../../config/arena_daily_gift';
import { numbers } from '../../../config/row';
import { Cfg } from '../../core/config/Cfg';
import { heroRow } from '../../core/model/heroRows';
import { DataBase } from '../../core/net/DataBase';
import { TimeCtrl } from '../../core/time/TimeCtrl';

export type RankRow = ArenaTable['rank'][number];
export type SkinRow = ArenaTable['pvp_skin'][number];
export type ShopRow = ArenaTable['shop'][number];
export type PlaceRow = ArenaTable['rank_reward'][number];
export type GiftRow = ArenaGiftTable['gift_list'][number];

/** A hero of a line-up. Level 0 stands for one that the season lends. */
export interface HeroNode {
  heroId: number;
  heroLevel: number;
  horcruxesLevel?: number;
  horcruxesSteps?: number;
}

/** What the tables say about the arena. */
export abstract class ArenaTables extends DataBase {
  get maxFightItemNum(): number {
    return Cfg.CfgArena?.other[0]?.challenge_item_max ?? 0;
  }

  get unlockQuickFightNum(): number {
    return Cfg.CfgArena?.other[0]?.auto_fight_num ?? 0;
  }

  /** The season; its `time_stamp` is its end. */
  GetCurTimeCfg(): ArenaTable['time_stamp'][number] | undefined {
    const now = TimeCtrl.Inst().ServerTime;
    // Takes the first end later than now, so the rows must be in order of time. With ends at 100,
    // 200 and 300, a time of 150 gives 200, and 200 itself already gives 300.
    return Cfg.CfgArena?.time_stamp.find(({ time_stamp }) => time_stamp > now);
  }

  GetRankCfg(rank: number, order: number): RankRow | undefined {
    const rows = Cfg.CfgArena?.rank;
    // A pair that is not in the table gets the first row.
    return rows?.find((row) => row.rank === rank && row.rank_order === order) ?? rows?.[0];
  }

  GetFreeHeroList(): HeroNode[] {
    return numbers(this.freeRow?.hero_id ?? '').map((heroId) => ({ heroId, heroLevel: 0 }));
  }

  GetFreeHeroLevel(heroId: number): number {
    const { hero_id = '', hero_level = '' } = this.freeRow ?? {};
    // The two lists run in parallel: with ids 11, 12 and levels 40, 50, hero 12 gets 50. An id
    // that is not lent has index -1, finds nothing and gets 1.
    return numbers(hero_level)[numbers(hero_id).indexOf(heroId)] ?? 1;
  }

  /** The level at which a hero fights and is shown. */
  LevelOf({ heroId, heroLevel }: HeroNode): number {
    return heroLevel || this.GetFreeHeroLevel(heroId);
  }

  GetHeroBattleStage(hero: HeroNode): number {
    // Id 0 stands for no hero and has stage 0; a hero without a matching row gets 1.
    if (hero.heroId === 0) return 0;
    const color = heroRow(hero.heroId)?.hero_color;
    const level = this.LevelOf(hero);
    return Cfg.CfgArena?.change_level.find((row) => row.color === color && row.level === level)?.stage ?? 1;
  }

  GetSkinCfg(seq: number): SkinRow | undefined {
    return Cfg.CfgArena?.pvp_skin.find((row) => row.seq === seq);
  }

  GetRobotCfg(seq: number): ArenaTable['robot'][number] | undefined {
    return Cfg.CfgArena?.robot.find((row) => row.seq === seq);
  }

  GetDailyGiftCfg(): readonly GiftRow[] {
    return Cfg.CfgArenaDailyGift?.gift_list ?? [];
  }

  GetDailyGiftOtherCfg(): ArenaGiftTable['other'][number] | undefined {
    return Cfg.CfgArenaDailyGift?.other[0];
  }

  private get freeRow(): ArenaTable['free_hero'][number] | undefined {
    const season = this.GetCurTimeCfg();
    // Picks by position, not by search: season 3 reads `free_hero[3]`, so the order of that table
    // matters.
    return season && Cfg.CfgArena?.free_hero[season.time_seq];
  }
}
