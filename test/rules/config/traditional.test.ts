/*
 * Checks the conversion from simplified to traditional Chinese on chosen phrases and against the
 * server's own pairs of texts.
 */
import { expect, it } from 'vitest';
import { traditional } from '../../../config/traditional';
import * as server from '../../../server/host/side/texts';

// Context decides some characters: 只 becomes 隻 when it counts zombies but stays in 只唱低音.
it.each([
  ['击败{0}只僵尸', '擊敗{0}隻殭屍'],
  ['只唱低音', '只唱低音'],
  ['这只是开始', '這只是開始'],
  ['{0}天后开启', '{0}天後開啟'],
  ['僵尸冲冲冲', '殭屍衝衝衝'],
  ['大回旋花', '大迴旋花'],
  ['打开{0}个周宝箱', '打開{0}個週寶箱'],
  ['要退出登录吗？', '要登出嗎？'],
  ['登录后点击刷新', '登入後點擊刷新'],
  ['账号信息', '帳號資訊'],
  ['冻结概率+{0}%', '凍結機率+{0}%'],
])('writes "%s" as players in Taiwan do', (simplified, expected) => {
  expect(traditional(simplified)).toBe(expected);
});

it('agrees with what the server says by itself', () => {
  // Exports that are not objects, such as functions, carry no pair of texts.
  const texts = Object.values(server).filter((one) => typeof one === 'object');
  expect(texts.map(({ tc }) => tc)).toEqual(texts.map(({ sc }) => traditional(sc)));
});
