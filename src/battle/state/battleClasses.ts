import type { SceneType } from '../../core/enums/Battle';
import type { BaseControl } from '../board/BaseControl';
import type { HeroBuff } from '../fight/HeroBuff';
import type { HeroControl } from '../fight/HeroControl';
import type { MonsterControl } from '../fight/MonsterControl';
import type { MonterBuff } from '../fight/MonterBuff';
import type { SkillMonster } from '../fight/SkillMonster';
import type { BaseCellSpCell } from './BaseCellSpCell';
import type { BattleAction } from './BattleAction';
import type { BattleModel, CellSpType, HeroObjBuffType, MonsterObjBuffType } from './BattleEnums';
import type { BattleSaveData } from './BattleSave';

type Class<T> = new () => T;

/**
 * Classes that tables choose by a number. Each registers itself when its file is read, and `src/battle/index.ts` reads
 * them all: so no file has to know every other one. They describe the program, not a running battle.
 */
class ClassTable<K extends number, T> {
  private readonly classes = new Map<number, Class<T>>();

  /** @param fallback is taken for a number without a class of its own. */
  constructor(private readonly fallback?: K) {}

  set(key: K, type: Class<T>): void {
    this.classes.set(key, type);
  }

  get(key: number): Class<T> | undefined {
    return this.classes.get(key) ?? (this.fallback === undefined ? undefined : this.classes.get(this.fallback));
  }
}

/** The control of a plant, by its row's `ctrl_type`; the plain thrower stands in for all that have none. */
export const HeroCtrlMap = new ClassTable<number, HeroControl>(1);
/** How a monster moves, by the `move_type` of its control row. */
export const MonsterCtrlMap = new ClassTable<number, MonsterControl>();
export const MonsterBUffTypeMap = new ClassTable<MonsterObjBuffType, MonterBuff>();
export const HeroBUffTypeMap = new ClassTable<HeroObjBuffType, HeroBuff>();
/** Special cells, by the `block_type` of their row. */
export const CellSPTypeMap = new ClassTable<CellSpType, BaseCellSpCell>();
/** What monsters can do, by the `skill_type` of the skill's row. */
export const MONSTER_SKILL_INDEX = new ClassTable<number, SkillMonster>();

export const registerHeroControl = (type: number, control: Class<HeroControl>): void => HeroCtrlMap.set(type, control);
export const registerMonsterControl = (type: number, control: Class<MonsterControl>): void =>
  MonsterCtrlMap.set(type, control);
export const registerMonsterBuff = (type: MonsterObjBuffType, buff: Class<MonterBuff>): void =>
  MonsterBUffTypeMap.set(type, buff);
export const registerHeroBuff = (type: HeroObjBuffType, buff: Class<HeroBuff>): void => HeroBUffTypeMap.set(type, buff);
export const registerSpCell = (type: CellSpType, cell: Class<BaseCellSpCell>): void => CellSPTypeMap.set(type, cell);
export const registerMonsterSkill = (type: number, skill: Class<SkillMonster>): void =>
  MONSTER_SKILL_INDEX.set(type, skill);

/** What a battle begins with. */
export interface StartData {
  readonly sceneId: number;
  readonly sceneType: SceneType;
  /** One that is taken up again. */
  readonly saveData?: BattleSaveData | undefined;
}

/** How a battle of each model is loaded and begun. */
export const START_ACTIONS = new Map<BattleModel, new (data: StartData) => BattleAction>();

/** How the player touches a piece where there is no match-3 board, by the battle's model. */
export const PIECE_CONTROLS = new Map<BattleModel, Class<BaseControl>>();
