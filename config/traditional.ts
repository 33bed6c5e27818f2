import { Converter } from 'opencc-js/cn2t';

/** What the converter writes, and what players in Taiwan expect in its place. */
const MENDED: readonly (readonly [string | RegExp, string])[] = [
  // A measure word, not "only": after a number, or after a place for one.
  [/(?<=[\d}一兩幾每這哪])只(?!是|有|能|會|要)/g, '隻'],
  // Signs of another word.
  ['沖沖衝', '衝衝衝'],
  ['沖擊波', '衝擊波'],
  ['天后開', '天後開'],
  ['風后', '風後'],
  ['回旋', '迴旋'],
  ['盡快回復', '盡快回覆'],
  ['幹河床', '乾河床'],
  ['發黴', '發霉'],
  ['周積分', '週積分'],
  ['周寶箱', '週寶箱'],
  ['布 陣', '佈 陣'],
  ['信 息', '資 訊'],
  ['激 活', '啟 用'],
  // Words of games, which the converter takes for those of offices.
  ['重新整理', '刷新'],
  ['點選', '點擊'],
  ['檢視', '查看'],
  ['開啟門', '打開門'],
  ['新增到桌面', '加到主畫面'],
  ['新增桌面', '加到主畫面'],
  ['賬號', '帳號'],
  ['前登陸', '前登入'],
  ['號已登出', '號已註銷'],
  ['臺', '台'],
  ['叄', '參'],
  ['充值', '儲值'],
  ['首充', '首儲'],
  ['累充', '累儲'],
  ['通過郵件', '透過郵件'],
  ['黃油', '奶油'],
];

let convert: ((text: string) => string) | undefined;

/** A text in the traditional Chinese of Taiwan, with its signs and words. */
export function traditional(simplified: string): string {
  // Its dictionaries take a moment.
  convert ??= Converter({ from: 'cn', to: 'twp' });
  return MENDED.reduce((text, [wrong, right]) => text.replaceAll(wrong, right), convert(simplified));
}
