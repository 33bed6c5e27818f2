/** The design's size in UI units; a taller or wider screen shows more. */
export const DEFAULT_SCREEN_W = 800;
export const DEFAULT_SCREEN_H = 1600;

/** A member by a key that is only known at run time, such as "HeroRace" and a number in the colours. */
export function GetCfgValue<T extends object>(record: T, key: string | number): T[keyof T] | undefined {
  return Object.hasOwn(record, key) ? record[key as keyof T] : undefined;
}
