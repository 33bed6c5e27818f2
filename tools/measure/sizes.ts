/*
 * Turns file sizes and their limits from bytes into rows in megabytes.
 */
import { MB, sizes } from '../sizes';
import type { Measured } from './Measured';

export function measure(): Measured[] {
  return sizes().map(({ name, bytes, most }) => ({ what: name, value: bytes / MB, budget: most / MB, unit: 'MB' }));
}
