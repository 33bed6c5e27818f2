const REPLACEMENT = 0xfffd;
/** By the number of bytes that follow a character's first one: that byte's high bits, and the lowest code they stand for. */
const LEAD = [0, 0xc0, 0xe0, 0xf0];
const LOWEST = [0, 0x80, 0x800, 0x10000];

const isCharacter = (code: number): boolean => code < 0xd800 || (code > 0xdfff && code <= 0x10ffff);

class Utf8Encoder {
  encode(text = ''): Uint8Array {
    const bytes: number[] = [];
    for (const character of text) {
      const given = character.codePointAt(0) ?? 0;
      const code = isCharacter(given) ? given : REPLACEMENT;
      const more = LOWEST.filter((lowest) => code >= lowest).length - 1;
      bytes.push((LEAD[more] ?? 0) | (code >> (6 * more)));
      for (let left = more - 1; left >= 0; left--) bytes.push(0x80 | ((code >> (6 * left)) & 0x3f));
    }
    return Uint8Array.from(bytes);
  }
}

class Utf8Decoder {
  /** A damaged character becomes the replacement character; what follows it is kept. */
  decode(bytes: Uint8Array = new Uint8Array()): string {
    let text = '';
    for (let at = 0; at < bytes.length;) {
      const first = bytes[at++] ?? 0;
      const more = first < 0xc0 ? 0 : first < 0xe0 ? 1 : first < 0xf0 ? 2 : 3;
      let code = first - (LEAD[more] ?? 0);
      let left = more;
      for (; left > 0 && ((bytes[at] ?? 0) & 0xc0) === 0x80; left--) code = (code << 6) | ((bytes[at++] ?? 0) & 0x3f);
      const isWhole = more === 0 ? first < 0x80 : left === 0 && code >= (LOWEST[more] ?? 0) && isCharacter(code);
      text += String.fromCodePoint(isWhole ? code : REPLACEMENT);
    }
    return text;
  }
}

/** Some mini-game hosts have no `TextEncoder` and `TextDecoder`; they get these. */
export function installTextCodec(): void {
  if (typeof TextEncoder === 'undefined') Object.assign(globalThis, { TextEncoder: Utf8Encoder });
  if (typeof TextDecoder === 'undefined') Object.assign(globalThis, { TextDecoder: Utf8Decoder });
}
