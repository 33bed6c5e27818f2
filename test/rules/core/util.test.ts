/*
 * Checks the helpers for numbers, encodings, bit flags, names, times and ids. Most tests are
 * tables of input and expected output; encodings are compared with what Node itself computes, and
 * random draws by their shares over many tries. The count-down label is the one helper here with a
 * life of its own, so its test moves the clock and follows it from start to disposal.
 */
import { createHash } from 'node:crypto';
import { beforeEach, expect, test } from 'vitest';
import { Timer } from '../../../src/core/base/Timer';
import { decodeUuid } from '../../../src/core/start/localCopies';
import { Base64 } from '../../../src/core/util/Base64';
import { bit } from '../../../src/core/util/bit';
import { ChatFilter } from '../../../src/core/util/ChatFilter';
import { CountDown } from '../../../src/core/util/CountDown';
import { MathHelper } from '../../../src/core/util/MathHelper';
import { MD5 } from '../../../src/core/util/MD5';
import { FormatTimeLeft, TimeFormatType } from '../../../src/core/util/TimeFormat';
import { TimeHelper } from '../../../src/core/util/TimeHelper';
import { Time } from '../../../src/engine/Time';
import { newWorld } from '../../../src/engine/World';

beforeEach(newWorld);

const DAY = 86400;

test('draws keep to their odds', () => {
  const drawn = Array.from({ length: 20000 }, () => MathHelper.GetRandomNum(0, 2));
  const share = (value: number): number => drawn.filter((one) => one === value).length / drawn.length;
  // The ends of the range get half the weight of the middle, 1/4, 1/2 and 1/4, as when a uniform
  // number from 0 to 2 is rounded. In steps of a twentieth that is 5, 10, 5, coarse enough to
  // absorb chance.
  expect([share(0), share(1), share(2)].map((part) => Math.round(part * 20))).toEqual([5, 10, 5]);
  const passed = (value: number, base?: number): number =>
    Array.from({ length: 20000 }, () => MathHelper.RandomResult(value, base)).filter(Boolean).length / 20000;
  // The chance is value divided by base, and a negative value fails. Without a base, 30 passes in
  // about 0.3 of the tries, so the base is then 100.
  expect([passed(0, 100), passed(100, 100), passed(7, 7), passed(-5)]).toEqual([0, 1, 1, 0]);
  expect(passed(30)).toBeCloseTo(0.3, 1);
  expect(MathHelper.GetRandomNumList(0, 1, 2).sort()).toEqual([0, 1]);
  // Nine different numbers do not exist between 3 and 4: the list ends at two instead of searching
  // on.
  expect(MathHelper.GetRandomNumList(3, 4, 9).sort()).toEqual([3, 4]);
  expect(new Set(MathHelper.GetRandomNumList(1, 50, 20)).size).toBe(20);
});

test.each([
  { to: { x: 0, y: 5 }, bearing: 0 },
  { to: { x: 5, y: 0 }, bearing: 90 },
  { to: { x: 0, y: -5 }, bearing: 180 },
  { to: { x: -5, y: 5 }, bearing: 315 },
])('towards ($to.x, $to.y) the bearing is $bearing', ({ to, bearing }) => {
  expect(MathHelper.GetVecAngle({ x: 0, y: 0 }, to)).toBe(bearing);
  // Bearings run clockwise from straight up, these angles counter-clockwise. For (5, 0) the
  // bearing is 90 and the angle -90, which adding 360 turns into 270.
  expect((MathHelper.VecZEuler(to.x, to.y) + 360) % 360).toBe((360 - bearing) % 360);
  expect((MathHelper.SignAngle(0, 1, to.x, to.y) + 360) % 360).toBe((360 - bearing) % 360);
});

// Decimals are cut towards zero, so -2.345 gives -2.34. In floating point 1.15 * 100 is slightly
// below 115, and a plain cut would lose a hundredth.
test.each([
  [1.15, 1.15],
  [1.999, 1.99],
  [-2.345, -2.34],
  [30000, 30000],
])('%d is written with two decimals as %d', (value, written) => {
  expect(MathHelper.PreciseDecimal(value, 2)).toBe(written);
});

test('texts are encoded as the services expect them', () => {
  // Lengths of one, two and three bytes cover each Base64 padding, the flower is a surrogate pair,
  // and 1000 letters fill more than one MD5 block.
  for (const text of ['', 'a', 'ab', 'abc', '向日葵🌻?>', 'x'.repeat(1000)]) {
    expect(Base64.encode(text)).toBe(Buffer.from(text).toString('base64'));
    expect(Base64.utf8_decode(Base64.utf8_encode(text))).toBe(text);
    expect(MD5.encode(text)).toBe(createHash('md5').update(text).digest('hex'));
  }
  expect(Base64.utf8_encode('é')).toBe('\u00c3\u00a9');
});

test('flags reach up to the highest bit', () => {
  expect([bit.hasflag(2 ** 31, 31), bit.hasflag(5, 1), bit.hasflag(5, 2)]).toEqual([true, false, true]);
  for (const value of [0, 1, 2 ** 31, 0xffffffff, 0x12345678]) expect(bit.b2d(bit.d2b(value))).toBe(value);
  // The digits are stored from index 1, highest first: bit 0 sits at index 32 and bit 31 at index
  // 1.
  expect([bit.d2b(1)[32], bit.d2b(1)[31], bit.d2b(2 ** 31)[1]]).toEqual([1, 0, 1]);
  // JavaScript's bitwise operators give signed 32-bit results, so the highest bit would make this
  // negative without a conversion to unsigned.
  expect(bit.flag([0, 31])).toBe(2 ** 31 + 1);
  expect(bit.Uint8ArrayToString(bit.StringToUint8Array('\u0000\u00ffA'))).toBe('\u0000\u00ffA');
});

// Case, dots, spaces and full-width letters must not hide a word, while ordinary words that merely
// contain such letters have to pass.
test.each([
  ['Fuck', true],
  ['f.u.c.k', true],
  ['操 你', true],
  ['ＧＭ小王', true],
  ['who really', false],
  ['Classic Cassandra', false],
  ['妈妈的花园', false],
  ['🌻', false],
])('the name %s is illegal: %s', (name, illegal) => {
  expect(ChatFilter.IsIllegal(name)).toBe(illegal);
});

// DAY + 3661 is 90061 s: the clock form runs on to 25 hours, while the form with units drops the
// seconds once there is a day. A frame with {0} takes the time in that place; one without it is
// put in front.
test.each([
  [TimeFormatType.TYPE_TIME_0, DAY + 3661, '', '25:01:01'],
  [TimeFormatType.TYPE_TIME_2, 9, '', '9'],
  [TimeFormatType.TYPE_TIME_4, DAY + 3661, '剩余:{0}', '剩余:1天1时1分'],
  [TimeFormatType.TYPE_TIME_4, 3661, '剩余时间：', '剩余时间：1时1分1秒'],
  [TimeFormatType.TYPE_TIME_7, 2 * DAY + 3600, '', '2天1时'],
  [TimeFormatType.TYPE_TIME_7, 7260, '', '2时1分'],
  [TimeFormatType.TYPE_TIME_7, 59, '', '0分59秒'],
  [TimeFormatType.TYPE_TIME_8, 3 * DAY, '{0}到期', '3天到期'],
])('format %i writes %i s in "%s" as %s', (type, seconds, frame, text) => {
  expect(FormatTimeLeft(seconds, type, frame)).toBe(text);
});

test('the time since a moment is told in its largest unit', () => {
  Time.I.setWall(1_800_000_000_000);
  expect(TimeHelper.Ago(1_800_000_000 - 30)).toBe('30秒');
  expect(TimeHelper.Ago2(1_800_000_000 - 25 * 3600)).toBe('1天前');
  expect(TimeHelper.FormatDHMS(DAY + 3600 + 60 + 1.7)).toEqual({ day: 1, hour: 1, minute: 1, second: 1 });
});

test('a time label counts down, can be stopped, started again and disposed', () => {
  Time.I.setWall(1_800_000_000_000);
  const texts: string[] = [];
  const left: number[] = [];
  const label = new CountDown((text) => texts.push(text));
  let ends = 0;
  label.TotalTime(3, TimeFormatType.TYPE_TIME_2);
  label.SetCallBack(
    () => (ends += 1),
    (now, end) => left.push(Math.round(end - now)),
  );
  Time.I.run(5);
  expect([...new Set(texts.splice(0))]).toEqual(['3', '2', '1', '0']);
  expect([ends, left]).toEqual([1, [3, 2, 1]]);

  // Five seconds have already run, so the 5 in the stamp leaves nine to go.
  label.StampTime(1_800_000_000 + 5 + 9, TimeFormatType.TYPE_TIME_2, '刷新:');
  Time.I.run(2);
  // A fixed text also stops the count-down: '0' stays for 20 seconds, and the end callback is not
  // called a second time.
  label.SetTime('0');
  Time.I.run(20);
  expect(texts.at(-1)).toBe('0');
  label.StampTime(1_800_000_000 + 100, TimeFormatType.TYPE_TIME_0);
  // Starting again replaces the running count-down, which leaves one timer.
  label.TotalTime(2, TimeFormatType.TYPE_TIME_0);
  expect(Timer.Inst().count).toBe(1);
  label.Dispose();
  Time.I.run(3);
  expect([ends, Timer.Inst().count]).toEqual([1, 0]);
});

// The first two characters are hex digits already; each following pair of Base64 characters holds
// 12 bits, or three digits. 'I0' is 8 * 64 + 52 = 564, hex 234. What follows @ is kept, and a text
// not in the short form comes back unchanged.
test.each([
  ['01I0VniavN7wEjRWeJq83v', '01234567-89ab-cdef-0123-456789abcdef'],
  ['ffAAAAAAAAAAAAAAAAAA//@f9941', 'ff000000-0000-0000-0000-000000000fff@f9941'],
  ['ui/Main@frame', 'ui/Main@frame'],
])('the long form of the id %s', (short, long) => {
  expect(decodeUuid(short)).toBe(long);
});
