import { Converter } from 'opencc-js/cn2t';

/** What the converter writes, and what players in Taiwan expect in its place. */
const MENDED: readonly (readonly [string | RegExp, string])[] = [
  // A measure word, not "only": after a number, or after a place for one.
  [/(?<=[\d}一兩幾每這哪])只(?!是|有|能|會|要)/g, '隻'],
  // Signs of another word.
  ['沖沖衝', '衝衝衝'],
  ['沖擊波', '衝擊波'],
  ['天后開', '天後開'],
  ['回旋', '迴旋'],
  ['盡快回復', '盡快回覆'],
  ['幹河床', '乾河床'],
  ['發黴', '發霉'],
  ['困……困了', '睏……睏了'],
  ['周積分', '週積分'],
  ['周寶箱', '週寶箱'],
  ['粘液', '黏液'],
  ['燻得', '熏得'],
  ['紅巖', '紅岩'],
  ['“', '「'],
  ['”', '」'],
  // Words of games, which the converter takes for those of offices.
  ['重新整理', '刷新'],
  ['點選', '點擊'],
  ['檢視', '查看'],
  ['新增到桌面', '加到主畫面'],
  ['高階', '高級'],
  ['賬號', '帳號'],
  ['號已登出', '號已註銷'],
  ['退出登入', '登出'],
  ['臺', '台'],
  ['叄', '參'],
  ['充值', '儲值'],
  ['首充', '首儲'],
  ['累充', '累儲'],
  ['通過郵件', '透過郵件'],
  ['黃油', '奶油'],
  ['導彈', '飛彈'],
  ['眩暈', '暈眩'],
  ['使用者協議', '使用者條款'],
  ['點贊', '按讚'],
  ['當前', '目前'],
  ['獲取途徑', '取得途徑'],
  ['郵箱', '信箱'],
  ['存錢罐', '存錢筒'],
  // Each kind of float is named after its look: 西瓜漂.
  [/浮漂|漂$/g, '浮標'],
  ['熒光', '螢光'],
  ['集市', '市集'],
  ['宇航員', '太空人'],
  ['拖動', '拖曳'],
  ['匹配', '配對'],
  ['豎排', '直排'],
  ['篝火', '營火'],
  ['胡蘿蔔', '紅蘿蔔'],
  [/(?<=[\d}])米/g, '公尺'],
];

/** Stands for "open", which the converter would make a word for switching things on. */
const OPEN = '\uE000';

let convert: ((text: string) => string) | undefined;

/** A text in the traditional Chinese of Taiwan, with its signs and words. */
export function traditional(simplified: string): string {
  // Its dictionaries take a moment.
  convert ??= Converter({ from: 'cn', to: 'twp' });
  // They know no words with a blank.
  const title = /^([\u4e00-\u9fff]) ([\u4e00-\u9fff])$/.exec(simplified);
  if (title) return [...traditional(`${title[1]}${title[2]}`)].join(' ');
  const converted = convert(simplified.replaceAll('打开', OPEN)).replaceAll(OPEN, '打開');
  return MENDED.reduce((text, [wrong, right]) => text.replaceAll(wrong, right), converted);
}
