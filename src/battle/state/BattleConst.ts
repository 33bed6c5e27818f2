import { SceneType } from '../../core/enums/Battle';
import { HeroAnimationType, MonsterHarmType, MonsterObjBuffType } from './BattleEnums';
import type { HeroBattleRow } from './rows';

// The board. A cell's index is row × 6 + column; row 0 lies next to the base.
export const CELL_WIDTH = 116;
/** The middle of the cell in row 0, column 0. */
export const CELL_OFFSET_POS = { x: -290, y: -420 } as const;
export const MAP_COL = 6;
export const INIT_MAP_ROW = 6;
/** Also the row of the spawn queues, which stand above the board. */
export const MAX_MAP_ROW = 8;
/** The highest stage of a box. */
export const BOX_MAX = 3;
/** How large the board is drawn while the heroes fight. */
export const FIGHT_SCALE = 0.7;
export const FIGHT_CELL_WIDTH = CELL_WIDTH * FIGHT_SCALE;

export const DEF_MAP_COL = 7;
export const DEF_CELL_WIDTH = 84;
export const DEF_CELL_OFFSET_POS = { x: -252, y: -391 } as const;

export const ARENA_MAP_COL = 3;
export const ARENA_MAP_ROW = 6;
export const ARENA_CELL_OFFSET_POS = { x: -116, y: -420 } as const;

// Node templates.
export const BATTLE_SCENE_PATH = 'battle/BattleScene';
export const BATTLE_DEF_SCENE_PATH = 'battle/DefBattleScene';
export const BATTLE_ARENA_SCENE_PATH = 'battle/ArenaBattleScene';
export const BATTLE_PLATFORM_PATH = 'battle/BattlePlatform';

// The fight.
/** Revivals in one battle. */
export const RESURGENCE_COUNT = 1;
/** The base's health at the start. */
export const DEFAULT_HP = 1000;
/** A plant never attacks faster than after this share of its own interval. */
export const MIN_ATTACK_SPEED = 0.5;
export const MONSTER_MIN_SPEED_SCALE = 0.1;
export const ZHONG_JI_SCALE = 2;
export const BAO_JI_SCALE = 1.5;
/** Tweens of a battle do not run by themselves: the battle pauses them and sets their speed. */
export const IS_BATTLE_TWEENER_AUTO = false;
/** The speed that the player chose, and how much faster the battle runs. */
export const BATTLE_SPEED_CFG: Readonly<Record<number, number>> = { 1: 1, 2: 1.5, 3: 2 };

/** Raises all fresh pieces of one hero. */
export const SP_SKILL_ID_A = 26;
/** The pieces of one hero arrive one stage higher. */
export const SP_SKILL_ID_B = 27;
/** Strengthens one race of the line-up. */
export const SP_SKILL_ID_C = 525;
/** Turns all pieces of one hero into another. */
export const SP_SKILL_ID_D = 530;

/** Monsters with these models take no buffs and show no damage. */
export const BATTLE_HP_NO_SHOW: readonly number[] = [150211];

/** Who fights in the tutorial. */
export const GUIDE_HEROS = [1, 2, 3, 4].map((heroId) => ({ heroId, heroLevel: 1 }));

const OPENING = 1208021;
/** The effect that covers the screen while a battle loads. */
const SceneTypeEffect: Readonly<Partial<Record<SceneType, number>>> = {
  [SceneType.DayChallenge]: 1208041,
  [SceneType.Coin]: 1208041,
  [SceneType.Fragment]: 1208041,
  [SceneType.RunRunRun]: 1208041,
};

export function loadingEffect(type: SceneType): number {
  return SceneTypeEffect[type] ?? OPENING;
}

/** Here an opened box offers the line-up's own entries too. */
export const SceneBoxIsHero: ReadonlySet<SceneType> = new Set([SceneType.RunRunRun, SceneType.ShenDian]);
/** Here the battle is lost as soon as the base falls. */
export const SceneIsNoRelive: ReadonlySet<SceneType> = new Set([
  SceneType.ShenDian,
  SceneType.RunRunRun,
  SceneType.Arena,
]);

/** The pieces that are no hero, by stage: the coin, then the green, the blue and the purple box. */
export const CfgCoinData: readonly HeroBattleRow[] = [0, 1, 2, 3].map((stage) => ({
  hero_id: 0,
  stage,
  res_id: stage,
  coefficients: 0,
  bullet_hit_id: 0,
  bullet_res_id: 0,
  name: '',
}));

/** What a piece does to hint at a move, by direction: 1 is up, then clockwise. */
export const HeroAnimationRemind: readonly HeroAnimationType[] = [
  HeroAnimationType.Await,
  HeroAnimationType.UpRemind,
  HeroAnimationType.UpRightRemind,
  HeroAnimationType.RightRemind,
  HeroAnimationType.DownRightRemind,
  HeroAnimationType.DownRemind,
  HeroAnimationType.DownLeftRemind,
  HeroAnimationType.LeftRemind,
  HeroAnimationType.UpLeftRemind,
];

/** The figures that show each kind of damage. */
export const BattleHarmFont: Readonly<Record<MonsterHarmType, string>> = {
  [MonsterHarmType.WuLi]: 'WuLiFont',
  [MonsterHarmType.Shui]: 'ShuiFont',
  [MonsterHarmType.An]: 'AnFont',
  [MonsterHarmType.Du]: 'DuFont',
  [MonsterHarmType.Huo]: 'HuoFont',
  [MonsterHarmType.Tu]: 'TuFont',
  [MonsterHarmType.Gunag]: 'GuangFont',
  [MonsterHarmType.BingDong]: 'BongDongFont',
  [MonsterHarmType.CanRao]: 'CanRaoFont',
  [MonsterHarmType.KonJu]: 'KonJuFont',
  [MonsterHarmType.LiuXue]: 'LiuXueFont',
  [MonsterHarmType.MeiHuo]: 'MeiHuoFont',
  [MonsterHarmType.ZhongDu]: 'ZhongDuFont',
  [MonsterHarmType.ZuoShao]: 'ZuoShaoFont',
};

/** What the damage of a buff counts as. */
export const BuffToHarmType: Readonly<Partial<Record<MonsterObjBuffType, MonsterHarmType>>> = {
  [MonsterObjBuffType.LiuXue]: MonsterHarmType.LiuXue,
  [MonsterObjBuffType.ZhuoShao]: MonsterHarmType.ZuoShao,
  [MonsterObjBuffType.FuBai]: MonsterHarmType.ZhongDu,
  [MonsterObjBuffType.ZhongDu]: MonsterHarmType.ZhongDu,
  [MonsterObjBuffType.DeductHp]: MonsterHarmType.LiuXue,
};
