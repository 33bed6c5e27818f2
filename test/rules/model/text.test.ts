/*
 * Checks by tables of input and exact result that templates are filled by position and that whole
 * numbers are spelled in Chinese words.
 */
import { beforeEach, expect, test } from 'vitest';
import { Format, TextHelper } from '../../../src/core/text/TextHelper';
import { newWorld } from '../../../src/engine/World';

beforeEach(newWorld);

// D2 pads to two digits, so 1 gives 01 while 125 stays whole. Inserted text is final: $& and {0}
// come out as they are.
test.each([
  ['{1}{0}', ['a', 'b'], 'ba'],
  ['{0}', ['a', 'b', 'c'], 'a'],
  ['{0:D2}:{1:D2}:{2:D2}', [1, 12, 125], '01:12:125'],
  ['{0}%', [1.5], '1.5%'],
  ['{0} s, {1}', [0.8 * 3, -7.000000000000001], '2.4 s, -7'],
  ['UID:{2}', ['a', 'b'], 'UID:'],
  ['<color=#{0}>{1}</color>', ['$&', '{0}'], '<color=#$&>{0}</color>'],
])('%s is filled with %j', (template, values, text) => {
  expect(Format(template, ...values)).toBe(text);
});

test.each([
  [0, '零'],
  [10, '十'],
  [15, '十五'],
  [20, '二十'],
  [105, '一百零五'],
  [110, '一百一十'],
  [1000, '一千'],
  [10001, '一万零一'],
  [99999, '九万九千九百九十九'],
  [100000, ''],
  [-10, '负十'],
])('%i in words is %s', (value, words) => {
  expect(TextHelper.NumToWrord(value)).toBe(words);
});
