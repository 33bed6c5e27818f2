/** How a battle is played; `SceneType` says which kind of stage it is. */
export enum BattleModel {
  Normal = 1,
  Defense,
  Arena,
}

export enum BattleState {
  /** The player merges pieces. */
  SanXiao = 1,
  /** The heroes fight on their own. */
  Figth,
  Win,
  Fail,
}

/** The side of a battle; only the arena has a second one. */
export enum BattleObjTag {
  Player = 1,
  Robot,
}

/** The elements of heroes' attacks and monsters' defences. */
export enum HeroAttriType {
  WuLi = 1,
  Shui,
  An,
  Du,
  Huo,
  Tu,
  Guang,
}

/** The rules of a daily challenge. */
export enum BattleChallengeRuleType {
  HeroAttackSpeed = 1,
  JingYingMonsterHp,
  MonsterMoveSpeed,
  MonsterHp,
  HeroAttackHarm,
}

/** Where a skill entry comes from. */
export enum BattleSkillSource {
  Normal,
  /** Drawn only once the institute has unlocked it. */
  Institute,
}

/** Whether a plant's skill runs before or after its attack. */
export enum SkillPlayType {
  Before,
  After,
}

/** How the search for lines has marked a piece. */
export enum SanXiaoMarkType {
  None,
  /** In a vertical line. */
  Row,
  /** In a horizontal line. */
  Col,
}

export enum HeroAnimationType {
  UpRemind = 'up_remind',
  UpRightRemind = 'up_right_remind',
  RightRemind = 'right_remind',
  DownRightRemind = 'down_right_remind',
  DownRemind = 'down_remind',
  DownLeftRemind = 'down_left_remind',
  LeftRemind = 'left_remind',
  UpLeftRemind = 'up_left_remind',
  Create = 'create',
  Destroy = 'destroy',
  Await = 'await',
  Attack = 'attack',
  InFight = 'InFight',
  Dou = 'dou',
}

export enum MonsterObjBuffType {
  JianSu = 1,
  BingDong,
  XuanYun,
  LiuXue,
  ZhuoShao,
  FuBai,
  JinGu,
  ZhongDu,
  KonJu,
  JianTa,
  MeiHuo,
  JiTui,
  RuoHua,
  ChanRao,
  WuDi,
  YiShang,
  HuoJuJianSu,
  DeductHp,
  BingXueYinJi,
}

export enum HeroObjBuffType {
  ChongDian = 1,
  XuanYun,
  Yang,
  Stop,
  /** The piece is about to be removed. */
  WaitDie,
  Sleep,
  ShiXue,
  TimeProgress,
  HuoJu,
  GuangMingZhuFu,
  KuangNu,
  JiLi,
}

/** Kinds of damage: the elements, and from 101 on what buffs deal. Each has its own figures. */
export enum MonsterHarmType {
  WuLi = 1,
  Shui,
  An,
  Du,
  Huo,
  Tu,
  Gunag,
  BingDong = 101,
  CanRao,
  KonJu,
  LiuXue,
  MeiHuo,
  ZhongDu,
  ZuoShao,
}

/** A leg of a monster's way. */
export enum ENUM_BATTLE_MOVE_TYPE {
  NORMAL,
  ARC,
}

export enum CellSpType {
  Harm = 1,
  AttackSpeed,
  Dizziness,
  Swap,
  Property,
}

/** Why an offer of skill entries is shown; it decides what follows the pick. */
export enum OfferType {
  Box = 1,
  Level,
  Stage,
}
