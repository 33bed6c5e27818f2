declare module 'subset-font' {
  interface Options {
    targetFormat?: 'woff2' | 'woff' | 'truetype';
    noHinting?: boolean;
    dropTables?: string[];
    /** Where a font can vary: the one look that is wanted. */
    variationAxes?: Record<string, number>;
  }
  /** Answers the font with only the letters of `text`. */
  export default function subsetFont(font: Uint8Array, text: string, options?: Options): Promise<Uint8Array>;
}
