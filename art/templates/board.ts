import type { NodeTemplate } from '../../src/engine/Templates';
import { INK } from '../pen';
import { pictureNode } from './pictureNode';

/** Half a cell. */
const HALF = 58;

/** A rounded plate of the board's frame, so far inside its outer edge. */
const rim = (name: string, inset: number, tint: number): NodeTemplate => ({
  name,
  anchor: [0.5, 0],
  y: inset,
  parts: [{ is: 'Picture', path: 'skin/white', tint, corners: Array<number>(4).fill(44 - inset) }],
});

/** The board itself; it is laid out for its number of cells. */
export const boardParts: NodeTemplate[] = [
  {
    name: 'Frame',
    anchor: [0.5, 0],
    y: -496,
    children: [rim('Edge', 0, INK), rim('Wood', 4, 0xd0924c), rim('Groove', 15, INK)],
  },
  { name: 'CellRoot' },
  { name: 'MaskList', children: ['BottomLeft', 'TopLeft', 'BottomRight', 'TopRight'].map((name) => ({ name })) },
];

/** The garden with the match-3 board, what stands on it, and what flies over it. */
export const boardTemplates: Record<string, NodeTemplate> = {
  'battle/MainSceneBG': {
    name: 'MainSceneBG',
    children: [
      pictureNode('BGIcon', { size: [1250, 2500] }),
      pictureNode('Road', { size: [736, 420], y: 360 }),
      // Both are as wide as a screen that is drawn at the size of the fight.
      pictureNode('TopImg', { size: [1150, 1099], anchor: [0.5, 0], y: 400 }),
      pictureNode('LeftIcon', { size: [76, 1070], x: -400, y: -12 }),
      pictureNode('RightIcon', { size: [76, 1070], x: 400, y: -12 }),
      ...boardParts,
      { name: 'BossRoot' },
      pictureNode('ZhuangShi1', { size: [92, 92], x: -400, y: 560 }),
      pictureNode('ZhuangShi2', { size: [92, 92], x: 400, y: 560 }),
      // The fence stands before the hedges' feet.
      pictureNode('BottomImg', { size: [1150, 1227], anchor: [0.5, 1], y: -452 }),
      { name: 'Home', y: -520 },
    ],
    parts: [
      {
        is: 'MainSceneBG',
        ...Object.fromEntries(
          [
            ...['TopImg', 'BottomImg', 'BGIcon', 'Road', 'LeftIcon', 'RightIcon', 'ZhuangShi1', 'ZhuangShi2'],
            ...['CellRoot', 'Frame', 'BossRoot', 'Home', 'MaskList'],
          ].map((name) => [name, name]),
        ),
      },
    ],
  },
  'battle/Cell': pictureNode('Cell', { size: [2 * HALF, 2 * HALF] }),
  'battle/BossRange': {
    name: 'BossRange',
    size: [348, 954],
    anchor: [0.5, 0],
    picture: 'battle/bossGround',
    children: [{ name: 'Mark', size: [120, 120], anchor: [0.5, 0], picture: 'battle/bossMark' }],
  },
  'battle/HeroObj': {
    name: 'HeroObj',
    size: [2 * HALF, 2 * HALF],
    children: [
      {
        name: 'Icon',
        parts: [
          { is: 'SpSkeletonBase', path: 'battle/piece' },
          { is: 'CocSpriteGradient', mat_name: 'mat_OutLine', active: false },
        ],
      },
      { name: 'Level', x: 36, y: -34, active: false, picture: 'battle/badge' },
    ],
    parts: [
      { is: 'PieceLook', Icon: 'Icon', Level: 'Level' },
      { is: 'SceneSpeedChange', skeleton: 'Icon' },
      { is: 'HeroObj' },
    ],
  },
  'battle/CloudObj': {
    name: 'CloudObj',
    parts: [{ is: 'Rig', path: 'battle/cloud' }, { is: 'CloudObj' }],
  },
};
