/** Seconds per unit. */
export enum TimeType {
  TIME_MINUTE_SECOND_NUM = 60,
  TIME_HOUR_SECOND_NUM = 3600,
  TIME_DAY_SECOND_NUM = 86400,
  TIME_WEEK_SECOND_NUM = 604800,
}

/**
 * The annotation widens the enum member to a plain number, 86400.
 */
export const DAY: number = TimeType.TIME_DAY_SECOND_NUM;
