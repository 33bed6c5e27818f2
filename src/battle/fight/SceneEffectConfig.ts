import { SceneType } from '../../core/enums/Battle';

/** An effect of the battlefield. */
export interface SceneEffectCfg {
  /** Its node template, by resource path. */
  path: string;
  /** Where the field stands, whatever its value, a plain effect is played; without it a skeletal one. */
  isSpine?: boolean;
  /** The clip of a skeletal effect. */
  animName?: string;
}

/** The effects of the battlefield by name. */
export const SceneEffectConfig = {
  HeroUp: { path: 'effect/ui/1208001' },
  HeroHide: { path: 'effect/ui/1208002' },
  ChangAn: { path: 'effect/ui/1208003' },
  MonsterCreate: { path: 'effect/ui/1208005' },
  MonsterDie: { path: 'effect/ui/1208006' },
  MonsterDieClip: { path: 'effect/ui/1208049', isSpine: false },
  MonsterDieCoin: { path: 'effect/ui/1208048', isSpine: false },
  Box1: { path: 'effect/ui/1208007', animName: 'box01' },
  Box2: { path: 'effect/ui/1208007', animName: 'box02' },
  Box3: { path: 'effect/ui/1208007', animName: 'box03' },
  PassStage: { path: 'effect/ui/1208008' },
  MaxLevel: { path: 'effect/ui/1208010' },
  MaxLevelLoop: { path: 'effect/ui/1208012', isSpine: false },
  JinRuZhanDou: { path: 'effect/ui/1208011' },
  EnterBattle: { path: 'effect/ui/1208021' },
  HeroOut: { path: 'effect/ui/1208028', animName: 'out' },
  HeroIn: { path: 'effect/ui/1208028', animName: 'in' },
  FailEffect: { path: 'effect/ui/1208031' },
  FailEffect2: { path: 'effect/ui/1208032', isSpine: false },
  YuMiBaoZa: { path: 'effect/blueheros/1038006', isSpine: false },
  CaiSenQiGongBaoZha: { path: 'effect/blueheros/10390021', isSpine: false },
  BingDongGuBingHuan: { path: 'effect/purpleheros/10490171', isSpine: true },
  BingDongGuBaoFengXue: { path: 'effect/purpleheros/10490172', isSpine: true },
  XiangPuMaoShuiBao: { path: 'effect/purpleheros/10490141', isSpine: false },
  XiangMuGongShouBaoZha: { path: 'effect/purpleheros/10480204', isSpine: false },
  WoGuaDiLie: { path: 'effect/blueheros/10380151' },
  JiTuiMonster: { path: 'effect/buff/1058017' },
  DiLeiBaoZa: { path: 'effect/greenheros/10290131', isSpine: false },
  TianLei: { path: 'effect/greenheros/1028002' },
  MeiGuiHuaYu: { path: 'effect/purpleheros/10480125', isSpine: false },
  ShanDianBaoZa: { path: 'effect/purpleheros/10480162' },
  BaoLieMoFa: { path: 'effect/purpleheros/10480188' },
  LiuLianJiZhong: { path: 'effect/purpleheros/10480013', isSpine: false },
  GuangMingZhuFu: { path: 'effect/purpleheros/10480153', isSpine: false },
  ShengGuangShenPan: { path: 'effect/purpleheros/10480155' },
  DaZuiHuaGongJi: { path: 'effect/purpleheros/10480141' },
  ELiJuXingNianYe: { path: 'effect/purpleheros/10480224', isSpine: true },
  NanGuaHuoHai: { path: 'effect/purpleheros/firestorm', isSpine: false },
  HitBats: { path: 'effect/hit/bats', isSpine: false },
  HitBean: { path: 'effect/hit/bean', isSpine: false },
  HitIce: { path: 'effect/hit/ice', isSpine: false },
  HitBlade: { path: 'effect/hit/blade', isSpine: false },
  GetSkillShow1: { path: 'effect/buff/1058013' },
  GetSkillShow2: { path: 'effect/buff/1058014', animName: 'levelup' },
  BOSS_15020: { path: 'effect/boss/15020' },
  BOSS_15022: { path: 'effect/boss/15022' },
  BOSS_15025: { path: 'effect/boss/15025' },
  BOSS_15023: { path: 'effect/boss/15023' },
  BOSS_15026: { path: 'effect/boss/15026' },
  BOSS_15027: { path: 'effect/boss/15027' },
  BOSS_15024: { path: 'effect/boss/15024' },
  BOSS_15029: { path: 'effect/boss/15029' },
  BOSS_15028: { path: 'effect/boss/15028' },
} as const satisfies Record<string, SceneEffectCfg>;

/** Needed in bursts: so many nodes are made before the first one is. */
export const PreloadSceneEffectConfig: readonly { effectCfg: SceneEffectCfg; preloadCount: number }[] = [
  { effectCfg: SceneEffectConfig.HeroUp, preloadCount: 5 },
  { effectCfg: SceneEffectConfig.HeroHide, preloadCount: 10 },
  { effectCfg: SceneEffectConfig.MonsterCreate, preloadCount: 6 },
  { effectCfg: SceneEffectConfig.MonsterDie, preloadCount: 5 },
  { effectCfg: SceneEffectConfig.Box1, preloadCount: 2 },
  { effectCfg: SceneEffectConfig.GetSkillShow1, preloadCount: 10 },
  { effectCfg: SceneEffectConfig.GetSkillShow2, preloadCount: 10 },
  { effectCfg: SceneEffectConfig.HitBean, preloadCount: 10 },
  { effectCfg: SceneEffectConfig.HitIce, preloadCount: 10 },
  { effectCfg: SceneEffectConfig.HitBlade, preloadCount: 10 },
  { effectCfg: SceneEffectConfig.HeroOut, preloadCount: 2 },
  { effectCfg: SceneEffectConfig.MaxLevelLoop, preloadCount: 1 },
];

/** What is left of a monster; elsewhere it is `MonsterDie`. */
export const MonsterDieEffectConfig: Readonly<Partial<Record<SceneType, SceneEffectCfg>>> = {
  [SceneType.Main]: SceneEffectConfig.MonsterDie,
  [SceneType.DayChallenge]: SceneEffectConfig.MonsterDie,
  [SceneType.Coin]: SceneEffectConfig.MonsterDieCoin,
  [SceneType.Fragment]: SceneEffectConfig.MonsterDieClip,
  [SceneType.RunRunRun]: SceneEffectConfig.MonsterDie,
};
