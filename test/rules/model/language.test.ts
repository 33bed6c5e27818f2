/*
 * Checks the choice of language, the filling in of text templates and the short forms of numbers.
 * The bare client loads a small language table before each test, and LH.init() then combines the
 * language of the package with the stored choice of the player. Server texts pass through
 * DataHelper, which resolves bracketed names and item marks against that table.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { DataHelper } from '../../../src/core/text/DataHelper';
import { Language } from '../../../src/core/text/Language';
import { LanguageChange, LH } from '../../../src/core/text/LH';
import { TextHelper } from '../../../src/core/text/TextHelper';
import { NodePlatform } from '../../../src/engine/platform/NodePlatform';
import { platform } from '../../../src/engine/platform/Platform';
import { startBareClient } from '../../../tools/play/bareClient';

/**
 * "nested" puts one template inside another, and "loop" names itself twice, so it would double
 * with each expansion.
 */
const texts = {
  reward: '{0}得到了{1}',
  role_name_1: '{0}',
  nested: '[reward,{0},[role_name_1,B]]',
  loop: '[loop][loop]',
  coin: '金币',
};
const CfgLanguage = { language: Object.fromEntries(Object.entries(texts).map(([id, language]) => [id, { language }])) };

beforeEach(() => void startBareClient({ CfgLanguage, CfgOtherData: { 40000: { name: 'coin' } } }));

// The stored choice wins over the package for the type and the texts, while the code written back
// still follows the package. With an empty code or an unreadable choice the simplified Chinese
// texts remain.
test.each([
  ['zh_CN', undefined, 0, '确 定', 'zh'],
  ['zh_TW', undefined, 1, '確 定', 'zh_f'],
  ['zh-CN', undefined, 1, '確 定', 'zh_f'],
  ['ja', undefined, 2, 'Confirm', 'en'],
  ['zh_CN', '1', 1, '確 定', 'zh'],
  ['en_US', '0', 0, '确 定', 'en'],
  ['', undefined, undefined, '确 定', ''],
  ['en_US', 'x', NaN, '确 定', 'en'],
])('the package says %j, the player chose %s', (language, chosen, type, confirm, simplified) => {
  if (chosen) platform().storage.set('GetLanguageKey2', chosen);
  const packageData = { language };
  LH.init(packageData);
  expect([LH.LangType, Language.Common.Confirm, packageData.language]).toEqual([type, confirm, simplified]);
});

test('another language is told to the host, confirmed, and holds after the restart', () => {
  const { storage } = new NodePlatform();
  startBareClient({}, storage);
  LH.init({ language: 'zh_CN' });
  // Replaced so that the restart is counted and the test goes on.
  const restart = vi.spyOn(platform(), 'restart').mockImplementation(() => {});
  const asked: unknown[] = [];
  LanguageChange.Inst().TellHost = (code) => asked.push(code);
  LanguageChange.Inst().Ask = (confirm) => asked.push(confirm);

  // Setting the language already in use asks nothing.
  LH.LangType = 0;
  expect(asked).toEqual([]);
  LH.LangType = 2;
  // The host is told at once, but the type stays 0 and nothing restarts until the player confirms.
  expect([asked[0], LH.LangType, restart.mock.calls.length]).toEqual(['en', 0, 0]);
  (asked[1] as () => void)();
  expect(restart).toHaveBeenCalledOnce();

  // The storage is the one from before the restart, so the confirmed choice must beat the zh_CN of
  // the package.
  startBareClient({}, storage);
  LH.init({ language: 'zh_CN' });
  expect(Language.Common.Confirm).toBe('Confirm');
});

// An item mark without a count means one, and text around it in the same argument is dropped. An
// unknown name loses its brackets only. The last row makes sure that $& and {0} inside an argument
// stay literal instead of being expanded again.
test.each([
  ['plain', 'plain'],
  ['[reward,A,{i;40000;3}]!', 'A得到了金币X3!'],
  ['[reward,A,x{i;40000}y]', 'A得到了金币X1'],
  ['[unknown,1] [unknown,1]', 'unknown,1 unknown,1'],
  ['[nested,A]', 'A得到了B '],
  ['[reward,$&,{0}]', '$&得到了{0}'],
])('the server writes %s', (text, shown) => {
  expect(DataHelper.BytesToString(DataHelper.StringToByte(text))).toBe(shown);
});

test('texts that name each other come to an end', () => {
  expect(TextHelper.LanguageForamt('[loop]').length).toBeLessThan(10_000);
});

// The two columns differ: in language 0 money counts in 万 and 亿, plain numbers in k and m. Surplus
// decimals are cut, not rounded, so 12,345 reads 1.23万 or 12.34k. In language 2 money shortens
// from 1000 on.
test.each([
  [0, 9999, '9999', '9999'],
  [0, 12_345, '1.23万', '12.34k'],
  [0, 300_000_000, '3亿', '300m'],
  [0, 5_000_000, '500万', '5000k'],
  [2, 999, '999', '999'],
  [2, 1000, '1k', '1000'],
  [2, 10_000_000, '10m', '10m'],
  [2, -5, '-5', '-5'],
])('in language %i, %i is written short', (type, value, money, number) => {
  LH.setLanguage = type;
  LH.LangPath();
  expect([DataHelper.ConverMoney(value), DataHelper.ConverNum(value)]).toEqual([money, number]);
});

test('rows are grouped by one column or more', () => {
  const rows = [
    { stage: 2, round: 1 },
    { stage: 1, round: 1 },
    { stage: 2, round: 3 },
  ];
  // Rows of one group keep their order. A second column nests another level, so stage 2 and round
  // 3 lead to a single row.
  expect(DataHelper.TabGroup(rows, 'stage')[2]).toEqual([rows[0], rows[2]]);
  expect(DataHelper.TabGroup(rows, 'stage', 'round')[2]?.[3]).toEqual([rows[2]]);
});
