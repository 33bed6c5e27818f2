import { layer, painted, type Picture, picture, type Pictures } from './Picture';

/** From the middle of one cell to that of the next. One flat colour, so that the pieces of a path join without a seam. */
const stretch = (width: number, fill: string): Picture =>
  painted(84 + width, width, `<rect width="${84 + width}" height="${width}" rx="${width / 2}" fill="${fill}"/>`);

/** What stands on the board of the tower defence. */
export const defencePictures: Pictures = {
  'battle/defPathEdge': stretch(72, '#b8935a'),
  'battle/defPath': stretch(62, '#e8d2a0'),
  'battle/defArrow': painted(
    40,
    40,
    '<path d="M13 7l15 13-15 13" fill="none" stroke="#d8562b" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>',
  ),
  'battle/defGate': painted(
    92,
    64,
    '<ellipse cx="46" cy="36" rx="43" ry="25" fill="#8a5f36" stroke="#55310f" stroke-width="4"/><ellipse cx="46" cy="34" rx="30" ry="15" fill="#2b1a0c"/>',
  ),
  'battle/defPot': painted(
    76,
    48,
    '<g stroke="#55310f" stroke-width="3" stroke-linejoin="round"><path d="M9 22h58l-6 19q-1 5-7 5H22q-6 0-7-5z" fill="#c96f3e"/><rect x="2" y="10" width="72" height="17" rx="8" fill="#e8935a"/><ellipse cx="38" cy="12" rx="35" ry="10" fill="#f2ad78"/></g><ellipse cx="38" cy="12" rx="28" ry="6" fill="#5a3a1e"/>',
  ),
  'battle/defBlock': { ...picture(layer('rock', { y: 0.55, size: 0.9 })), size: [76, 76] },
};
