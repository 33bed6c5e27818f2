import type { ViewsByName } from '#views';
import type { VIEWS_TO_COME } from './toCome';

/** The name of a view's class. */
export type ViewName = keyof ViewsByName | (typeof VIEWS_TO_COME)[number];

/** What a view's `InitData` wants to know, as a list of arguments. */
export type ParamOf<V extends { InitData(param: never): void }> =
  Parameters<V['InitData']> extends [] ? [param?: undefined] : Parameters<V['InitData']>;

/** What the view of a name is opened with; anything, while the view is still to come. */
export type ViewParam<N extends ViewName> = N extends keyof ViewsByName ? ParamOf<ViewsByName[N]> : [param?: unknown];
