/** Base64 with the standard alphabet, and texts as byte strings: one character for each of their UTF-8 bytes. */
export class Base64 {
  static readonly _keyStr = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/=';

  /** Of the UTF-8 bytes of the text. */
  static encode(text: string): string {
    const bytes = new TextEncoder().encode(text);
    const sign = (six: number): string => Base64._keyStr.charAt(six & 63);
    let out = '';
    for (let i = 0; i < bytes.length; i += 3) {
      const [a = 0, b, c] = bytes.subarray(i, i + 3);
      const bits = (a << 16) | ((b ?? 0) << 8) | (c ?? 0);
      out += sign(bits >> 18) + sign(bits >> 12);
      out += b === undefined ? '=' : sign(bits >> 6);
      out += c === undefined ? '=' : sign(bits);
    }
    return out;
  }

  static utf8_encode(text: string): string {
    return Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join('');
  }

  static utf8_decode(bytes: string): string {
    return new TextDecoder().decode(Uint8Array.from(bytes, (char) => char.charCodeAt(0)));
  }
}
