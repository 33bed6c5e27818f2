// What the requests of the timed events ask for.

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
