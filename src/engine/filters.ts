import type { Container, Filter } from 'pixi.js';

const without = (view: Container, filter: Filter): Filter[] =>
  [view.filters ?? []].flat().filter((one) => one !== filter);

/** Draws the view through the filter, after those that it already has. */
export function addFilter(view: Container, filter: Filter): void {
  view.filters = [...without(view, filter), filter];
}

export function removeFilter(view: Container, filter: Filter): void {
  if (!view.destroyed) view.filters = without(view, filter);
}
