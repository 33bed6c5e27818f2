/*
 * Takes the text codec away from the host, installs the replacement and compares it with the real
 * one, which is made beforehand.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { installTextCodec } from '../../../src/engine/platform/textCodec';

const real = { encoder: new TextEncoder(), decoder: new TextDecoder() };
afterEach(() => vi.unstubAllGlobals());

function withoutCodec(): void {
  vi.stubGlobal('TextEncoder', undefined);
  vi.stubGlobal('TextDecoder', undefined);
  installTextCodec();
}

// The texts cover the borders between one, two and three bytes, characters of four bytes and half
// of a pair.
test.each(['', 'Pea', '\u007f\u0080\u07ff\u0800\uffff', '花园英雄', '🌻 and 🧟', 'half \ud83c of one'])(
  'a host without a text codec gets one that writes and reads %j like any other',
  (text) => {
    // Encoded before the codec is taken away, so that the expected bytes come from the host.
    const bytes = real.encoder.encode(text);
    withoutCodec();
    expect([...new TextEncoder().encode(text)]).toEqual([...bytes]);
    expect(new TextDecoder().decode(bytes)).toBe(real.decoder.decode(bytes));
  },
);

// Each list ends in 0x41, the letter A, which must survive the broken character before it.
test.each([
  ['cut short', [0xe8, 0x8a, 0x41]],
  ['without its first byte', [0x8a, 0x41]],
  ['written too long', [0xc0, 0xaf, 0x41]],
  ['beyond the last one', [0xf7, 0xbf, 0xbf, 0xbf, 0x41]],
])('a character that is %s is replaced, and the next one is kept', (_, bytes) => {
  withoutCodec();
  expect(new TextDecoder().decode(Uint8Array.from(bytes))).toBe('\ufffdA');
});
