/** `npm run measure` runs the checks for longer, and from more seeds. */
export const IS_LONG = process.env['LONG'] === '1';

export const SEEDS = IS_LONG ? [1, 2, 3] : [1];
export const steps = (short: number): number => (IS_LONG ? 4 * short : short);
export const PATIENCE = IS_LONG ? 3_600_000 : 900_000;
