import type { ViewsByName } from '#views';

/** The name of a view's class. */
export type ViewName = keyof ViewsByName;

/** What a view's `InitData` wants to know, as a list of arguments. */
export type ParamOf<V extends { InitData(param: never): void }> =
  Parameters<V['InitData']> extends [] ? [param?: undefined] : Parameters<V['InitData']>;

/** What the view of a name is opened with. */
export type ViewParam<N extends ViewName> = N extends ViewName ? ParamOf<ViewsByName[N]> : never;
