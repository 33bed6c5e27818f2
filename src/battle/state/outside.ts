import { Singleton } from '../../core/base/Singleton';
import type { StartTables } from '../../core/config/StartTables';
import type { BattleObjTag } from './BattleEnums';
import type { HeroRecord } from './rows';

export type ChallengeRule = Pick<
  StartTables['CfgDailyChallengeData']['challenges_rule'][number],
  'rule_type' | 'pram1'
>;

/** A talent of the institute, and how far it has been researched. */
export interface TalentLevel {
  talentId: number;
  talentLevel: number;
}

export interface ArenaHero extends HeroRecord {
  horcruxesSteps: number;
  horcruxesLevel: number;
  /** An opponent's genes; the player's own are known. */
  geneId?: readonly number[];
}

/** Who fights in an arena, and with what. */
export interface ArenaSide {
  buffList: readonly number[];
  heroes: readonly ArenaHero[];
  skinSeq: number;
  /** Only the opponent's need to be told. */
  talentList?: readonly TalentLevel[];
  /** Per 10000. */
  heroDamage?: number;
  roleId?: number;
}

/**
 * What battles ask of the features around them. Each feature puts its function here at its start; until then the
 * answers are those of a player who has not come to it yet.
 */
export class BattleOutside extends Singleton {
  /** The daily challenge of a stage: who fights, and by which two rules. */
  Challenge: (
    stage: number | undefined,
  ) => { heroes: readonly HeroRecord[]; rules: readonly ChallengeRule[] } | undefined = () => undefined;
  /** The race that is strong in today's zombie rush. */
  DailyWeakness: () => number = () => 0;
  TempleHeroes: () => readonly HeroRecord[] = () => [];
  /** The relics of this run, and how many of each. */
  TempleRelics: () => readonly { skillId: number; num: number }[] = () => [];
  /** The role's talents. */
  Talents: () => readonly TalentLevel[] = () => [];
  Arena: (side: BattleObjTag) => ArenaSide | undefined = () => undefined;
  ArenaHeroLevel: (heroId: number, side: BattleObjTag) => number = () => 1;
  LentHeroLevel: (heroId: number) => number = () => 1;
  /** Shows how the arena fight that was just left has moved the player. */
  ArenaRankChange: () => void = () => {};
  /** The supply card of seven days: faster battles and two entries. */
  SupplyCard: () => boolean = () => false;
  /** The record that announces a change of the supply card. */
  SupplyCardChanges: () => object | undefined = () => undefined;
  /** Asks the server to revive the base for diamonds. */
  Relive: () => void = () => {};
  /** The player has bought something before. */
  HasRecharged: () => boolean = () => false;
  /** What waits for the player after a battle: an offer of genes, and the question how the game is liked. */
  ShowGeneGift: () => void = () => {};
  AskForRating: () => void = () => {};
  /** The home screen shows the newest stage again. */
  ShowNewestStage: () => void = () => {};
}
