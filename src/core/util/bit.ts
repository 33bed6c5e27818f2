/** Flags in 32-bit numbers, and texts of which each character is one byte. */
export const bit = {
  StringToUint8Array: (text: string): Uint8Array => Uint8Array.from(text, (char) => char.charCodeAt(0)),

  Uint8ArrayToString: (bytes: Uint8Array): string => Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''),

  /** The bits of a number at the places 1 to 32, the highest first; place 0 stays empty. */
  d2b(value: number): number[] {
    const bits: number[] = [];
    for (let place = 1; place <= 32; place++) bits[place] = (value >>> (32 - place)) & 1;
    return bits;
  },

  b2d(bits: readonly number[]): number {
    let value = 0;
    for (let place = 1; place <= 32; place++) value = value * 2 + (bits[place] ?? 0);
    return value;
  },

  hasflag: (value: number, place: number): boolean => ((value >>> place) & 1) === 1,

  /** The mask with these bits set. */
  flag: (places: readonly number[]): number => places.reduce((sum, place) => sum + 2 ** place, 0),
};
