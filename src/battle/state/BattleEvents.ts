import { event } from '../../core/base/EventName';
import type { SceneType } from '../../core/enums/Battle';
import type { HeroObj } from '../board/HeroObj';
import type { MonsterObj } from '../fight/MonsterObj';
import type { BattleObjTag } from './BattleEnums';
import type { MonsterBuffData } from './buffs';

/** What battles announce on the event bus. Listeners run before the sender goes on. */
export const BattleEventType = {
  /** A scene has taken its data. */
  SceneLoaded: event('battle_scene_loaded'),
  /** The battle freezes or thaws. Only `BattlePause` sends it: hold and release a reason there. */
  Pause: event<[pause: boolean]>('battle_pause'),
  /** The player chose speed 1, 2 or 3. */
  Speed: event<[speed: number]>('battle_speed'),
  /** A piece was tapped in the tutorial. */
  ClickHero: event<[hero: HeroObj]>('battle_click_hero'),
  /** Two pieces have changed places. */
  Swap: event<[a: HeroObj, b: HeroObj]>('battle_Swap'),
  Discard: event<[hero: HeroObj]>('battle_Discard'),
  /** An offer of three entries is shown. */
  SetSelectSkill: event('battle_SetSelectSkill'),
  /** A monster has struck the base of this side. */
  BeAttack: event<[side: BattleObjTag]>('battle_BeAttack'),
  RoundChange: event<[round: number]>('battle_round_change'),
  /** A monster has left the fight, killed or at the base. */
  MonsterDie: event<[monster: MonsterObj]>('battle_monster_die'),
  /** A piece has killed a monster, or a buff that a piece has put on it. */
  MonsterDieByHero: event<[monster: MonsterObj, by: HeroObj | MonsterBuffData]>('battle_monster_die_hero'),
  MonsterDieByWall: event<[monster: MonsterObj]>('battle_monster_die_wall'),
  BattleExit: event<[type: SceneType]>('battle_exit'),
  GameOver: event<[won: boolean]>('battle_game_over'),
  /** The board zooms for the fight: true when it begins, false when it is done. */
  FigthAimation: event<[running: boolean]>('battle_fight_animation'),
} as const;

/** What a monster announces on itself. */
export enum MonsterEventType {
  Die = 'kpt-die',
}
