/** The battle family of a stage; it picks the wave table. */
export enum SceneType {
  Main,
  DayChallenge,
  Coin,
  Fragment,
  RunRunRun,
  ShenDian,
  Virtual,
  Defense,
  Arena,
}

/** A hero's attributes. `HarmValue` is an amount, the others are hundredths of a percent. */
export enum CommonAttriType {
  HarmValue = 1,
  AttackSpeedScale,
  harmScale,
  BaojiLv,
  BaoJiJiaCheng,
}

export enum MonsterType {
  Normal,
  /** An elite. */
  JingYing,
  Boss,
}

/** What the dungeons' request asks for. */
export enum DailyReqType {
  /** The scene type, the level and how often. */
  OPER_TYPE_SWEEP,
}
