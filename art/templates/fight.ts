import type { NodeTemplate } from '../../src/engine/Templates';

/** What stands and hovers on the battlefield. */
export const fightTemplates: Record<string, NodeTemplate> = {
  // Its figure is that of its row: "actors/monster/<id>".
  'battle/MonsterObj': {
    name: 'MonsterObj',
    children: [{ name: 'ShowRoot' }],
    parts: [{ is: 'MonsterObj', ShowRoot: 'ShowRoot' }],
  },
  // Under a hero whose skill rests; it is seen as soon as it stands there.
  'battle/ProgressBar': {
    name: 'ProgressBar',
    alpha: 0,
    children: [
      { name: 'back', size: [64, 12], parts: [{ is: 'Picture', path: 'skin/white', tint: 0x3a2412 }] },
      { name: 'img', size: [60, 8], parts: [{ is: 'Picture', path: 'skin/white', tint: 0xffc83a, fill: 0 }] },
    ],
    parts: [{ is: 'BattleProgressBar', img: 'img' }],
  },
};
