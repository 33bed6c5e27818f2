import type { NodeTemplate } from '../../src/engine/Templates';
import { INK } from '../pen';
import { boardParts } from './board';
import { pictureNode } from './pictureNode';
import { fightLayers, fightNodes } from './scene';

const strip = (width: number, tint: number): NodeTemplate => ({
  size: [width, 1600],
  parts: [{ is: 'Picture', path: 'skin/white', tint }],
});

/** The arena: a platform with two sides, each of which has half the screen and three columns. */
export const arenaTemplates: Record<string, NodeTemplate> = {
  'battle/BattlePlatform': {
    name: 'BattlePlatform',
    children: [{ name: 'SceneRoot' }, { name: 'Divider', children: [strip(14, INK), strip(7, 0xd0924c)] }],
    parts: [{ is: 'BattlePlatform', SceneRoot: 'SceneRoot', Divider: 'Divider' }],
  },
  'battle/ArenaBattleScene': {
    name: 'ArenaBattleScene',
    children: [{ name: 'RootMask', size: [400, 1600], parts: [{ is: 'Mask' }], children: fightLayers(3) }],
    parts: [{ is: 'ArenaBattleScene', RootMask: 'RootMask', ...fightNodes('RootMask/') }],
  },
  'battle/ArenaSceneBG': {
    name: 'ArenaSceneBG',
    children: [
      pictureNode('BGIcon'),
      pictureNode('Road', { size: [392, 420], y: 300 }),
      // Large enough for the screen's edges when they are drawn at the size of the fight.
      pictureNode('TopImg', { size: [800, 764], anchor: [0.5, 0], y: 400 }),
      ...boardParts,
      pictureNode('BottomImg', { size: [640, 683], anchor: [0.5, 1], y: -470 }),
      { name: 'Home', y: -520 },
    ],
    parts: [
      {
        is: 'ArenaSceneBG',
        ...Object.fromEntries(
          ['TopImg', 'BottomImg', 'BGIcon', 'Road', 'CellRoot', 'Frame', 'Home', 'MaskList'].map((name) => [
            name,
            name,
          ]),
        ),
      },
    ],
  },
};
