// What the requests of the timed events ask for.

/** Of events that only tell how they stand and give their rewards. */
export enum ClaimOp {
  Info,
  Claim,
}

export enum DrawOp {
  FetchTask = 1,
  Draw,
}

export enum HorcruxesReqType {
  /** Only lets the server know that the player looks at a weapon. */
  OpenWeapon = 0,
  Turn = 2,
  StageReward = 3,
  Exchange = 4,
  TaskReward = 6,
}

export enum FestivalOp {
  TaskInfo,
  ShopInfo,
  Fetch,
  Buy,
}

export enum SevenDayType {
  INFO,
  TASK,
  STAGE,
}

/** The `sendType` of a message that names only the days that have changed. */
export const SEVEN_DAY_PARTIAL = 1;

export enum TrailOp {
  Info,
  Take,
}

/** The `item_type` of a cell of the backyard trail that is taken for an advert. */
export const ADVERT_CELL = 1;

export enum PlantingOp {
  FetchTask = 1,
  OpenCell,
  Buy,
  FetchBox,
}
