import type { NodeTemplate } from '../../src/engine/Templates';

const CELL = 116;

const empty = (name: string): NodeTemplate => ({ name });

/** The layers of a fight over a board. Only `Root` shrinks for the fight, so monsters and shots keep their size. */
export const fightLayers = (columns: number): NodeTemplate[] => [
  {
    name: 'Root',
    children: [
      empty('BGRoot'),
      empty('BottomSkillRoot'),
      {
        name: 'HeroRoot',
        // Over the pieces that have nobody to fight.
        children: [
          {
            name: 'FightMask',
            anchor: [0, 0],
            size: [CELL * columns, CELL * 6],
            active: false,
            parts: [{ is: 'Picture', path: 'skin/white', tint: 0x3a2008, alpha: 0.2, corners: [26, 26, 26, 26] }],
          },
        ],
      },
    ],
  },
  empty('BottomEffectRoot'),
  // Signs of special ground: over the pieces, and under whoever walks there.
  empty('TopSkillRoot'),
  empty('MonsterRoot'),
  empty('TopRoot'),
  // Pieces and monsters are made like these.
  { name: 'HeroSource', like: 'battle/HeroObj', active: false },
  { name: 'MonsterSource', like: 'battle/MonsterObj', active: false },
];

const PATHS = [
  ...['Root', 'Root/BGRoot', 'Root/BottomSkillRoot', 'Root/HeroRoot', 'Root/HeroRoot/FightMask'],
  ...['BottomEffectRoot', 'TopSkillRoot', 'MonsterRoot', 'TopRoot', 'HeroSource', 'MonsterSource'],
];

/** How a scene finds those layers. */
export const fightNodes = (under = ''): Record<string, string> =>
  Object.fromEntries(PATHS.map((path) => [path.slice(path.lastIndexOf('/') + 1), under + path]));

/** The match-3 battle. */
export const sceneTemplates: Record<string, NodeTemplate> = {
  'battle/BattleScene': {
    name: 'BattleScene',
    children: [
      ...fightLayers(6),
      // Its pictures are loaded with the scene.
      { name: 'BossSource', like: 'battle/BossRange', active: false },
      { name: 'CloudSource', like: 'battle/CloudObj', active: false },
    ],
    parts: [{ is: 'BattleScene', ...fightNodes(), CloudSource: 'CloudSource' }],
  },
};
