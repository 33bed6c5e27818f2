import type { NodeTemplate } from '../../src/engine/Templates';

const empty = (name: string): NodeTemplate => ({ name });

/** The match-3 battle. Only `Root` shrinks for the fight, so monsters and shots keep their size. */
export const sceneTemplates: Record<string, NodeTemplate> = {
  'battle/BattleScene': {
    name: 'BattleScene',
    children: [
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
                size: [696, 696],
                active: false,
                parts: [{ is: 'Mask', radius: 26 }],
                children: [
                  {
                    name: 'Shade',
                    anchor: [0, 0],
                    // As large as the largest board.
                    size: [696, 928],
                    parts: [{ is: 'Picture', path: 'skin/white', tint: 0x3a2008, alpha: 0.2 }],
                  },
                ],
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
      // Pieces, monsters and clouds are made like these.
      { name: 'HeroSource', like: 'battle/HeroObj', active: false },
      { name: 'MonsterSource', like: 'battle/MonsterObj', active: false },
      // Its pictures are loaded with the scene.
      { name: 'BossSource', like: 'battle/BossRange', active: false },
      { name: 'CloudSource', like: 'battle/CloudObj', active: false },
    ],
    parts: [
      {
        is: 'BattleScene',
        Root: 'Root',
        BGRoot: 'Root/BGRoot',
        BottomSkillRoot: 'Root/BottomSkillRoot',
        HeroRoot: 'Root/HeroRoot',
        FightMask: 'Root/HeroRoot/FightMask',
        BottomEffectRoot: 'BottomEffectRoot',
        MonsterRoot: 'MonsterRoot',
        TopSkillRoot: 'TopSkillRoot',
        TopRoot: 'TopRoot',
        HeroSource: 'HeroSource',
        MonsterSource: 'MonsterSource',
        CloudSource: 'CloudSource',
      },
    ],
  },
};
