import type { NodeTemplate } from '../../src/engine/Templates';

const LENGTH = 100;

/** Beams of monsters: from their eyes down to whom they strike, as long as the way is. */
export const beamTemplates: Record<string, NodeTemplate> = {
  'effect/boss/15022': {
    name: 'beam',
    size: [64, LENGTH],
    children: [
      {
        name: 'play',
        children: [
          {
            name: 'light',
            size: [64, LENGTH],
            anchor: [0.5, 1],
            parts: [{ is: 'Picture', path: 'fx/beam', tint: 0x9a5fe0 }],
          },
          {
            name: 'core',
            size: [24, LENGTH],
            anchor: [0.5, 1],
            parts: [{ is: 'Picture', path: 'fx/beam', tint: 0xf6ecff }],
          },
        ],
      },
    ],
    parts: [{ is: 'SkillLeiShe', playNode: 'play', playTime: 0.6, isScreenEliminate: false }],
  },
};
