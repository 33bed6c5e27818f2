/** A number as players read it: the sum of 0.1 and 0.2 is "0.3", and nobody needs a third decimal. */
export const plainNumber = (value: number): string => String(Math.round(Number((value * 100).toPrecision(14))) / 100);
