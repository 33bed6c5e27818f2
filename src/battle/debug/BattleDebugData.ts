import { Singleton } from '../../core/base/Singleton';

/** What testers have switched in a battle. */
export class BattleDebugData extends Singleton {
  /** Never on: the game's behaviour must not depend on who looks. */
  static readonly BATTLE_DEBUG_MODE = false;
  IsMonsterAttack = true;
  /** -1 lets the waves of a round come again and again. */
  monsterRoundCount = -1;
}
