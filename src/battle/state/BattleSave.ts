import type { SceneType } from '../../core/enums/Battle';
import type { Random } from '../../engine/Random';
import type { BattleState, MonsterObjBuffType } from './BattleEnums';
import type { BattleHeroAttriBuff } from './BattleHeroAttriBuff';
import type { BattleRoundReport } from './BattleRoundReport';
import type { BattleSkillAttriData } from './BattleSkillAttriData';
import type { HeroRecord } from './rows';

type Plain = Omit<
  BattleSkillAttriData,
  'battleInfo' | 'heroAttriMap' | 'monsterBuffHarmScaleMap' | keyof Methods<BattleSkillAttriData>
>;
type Methods<T> = { [K in keyof T as T[K] extends (...args: never[]) => unknown ? K : never]: T[K] };

export interface SkillAttriSave extends Plain {
  heroAttriInfoList: { heroId: number; skillAttri: BattleHeroAttriBuff }[];
  monsterBuffHarmScaleList: { buffType: MonsterObjBuffType; value: number }[];
}

/** An unfinished battle, as the device keeps it. */
export interface BattleSaveData {
  sceneType: SceneType;
  sceneId: number;
  battleState: BattleState;
  globalTimeScaleShow: number;
  stepNum: number;
  useStepNum: number;
  stageIndex: number;
  roundIndex: number;
  roundProgerss: number;
  roundProgerssMax: number;
  exp: number;
  level: number;
  hp: number;
  maxHp: number;
  kill_elite: number;
  kill_boss: number;
  kill_monster: number;
  combo_num: number;
  box_num: number;
  mapRow: number;
  comp_hero_num: number;
  in_battle_heros: number[];
  hero_infos: HeroRecord[];
  skillAttri: SkillAttriSave;
  heroInfoList: { heroId: number; heroStage: number; posIndex: number }[];
  /** What plants count from fight to fight, by their cell. Older saves lack it. */
  heroKept?: [posIndex: number, kept: Record<string, number>][];
  skillInfoList: { skillId: number; count: number }[];
  /** The entries that were made for one hero or race, which `param` names. */
  SpSkillInfoList: { param: number; skill_id: number; num: number }[];
  harmInfoList: { heroId: number; harmValue: number }[];
  reports: BattleRoundReport[];
  remainResurgence: number;
  showBoosRangeCol: number[];
  isFreeSpeed3: boolean;
  freeBoxTimes: number;
  totalFreeBoxTimes: number;
  /** Where chance stands: who takes the battle up again has no second draw. Older saves lack it. */
  chance?: Random['state'];
  /** How likely each hero is to be chosen for the entry that grows its seedlings. Older saves lack it. */
  growRates?: [heroId: number, rate: number][];
  /** Server seconds at which it ends to be valid; -1: never. */
  storageLifeTime: number;
  /** That of the stage: a save of another one is worth nothing. */
  version: number;
}
