/** A hit on a monster. */
export interface AttackReport {
  /** The place of the hero in the round's `heroList`. */
  heroIndex: number;
  /** Seconds since the fight began. */
  attackerTime: number;
  damage: number;
}

export interface MonsterReport {
  id: number;
  hp: number;
  attackList: AttackReport[];
}

/** What happened in one round; the server gets it with the result. */
export class BattleRoundReport {
  totalTime = 0;
  /** One for each cell, in the cells' order; zeros for an empty one. */
  heroList: { heroId: number; heroLevel: number; heroStage: number }[] = [];
  /** Those that reached the base, and bosses. */
  monsterList: MonsterReport[] = [];
  /** The skill entries that were picked. */
  buffId: number[] = [];
  /** Swaps, as the cells of both pieces. */
  moveList: { heroIndex: number; moveDir: number }[] = [];
  comboAddStep = 0;
}
