import { md5 } from '@noble/hashes/legacy.js';

/** Signs requests to services that ask for it; nothing secret may rest on it. */
export class MD5 {
  /** The digest of the text's UTF-8 bytes as 32 lower-case hexadecimal digits. */
  static encode(text: string): string {
    const digest = md5(new TextEncoder().encode(text));
    return Array.from(digest, (byte) => byte.toString(16).padStart(2, '0')).join('');
  }
}
