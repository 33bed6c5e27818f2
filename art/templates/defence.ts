/*
 * Describes the tower defence as data: trees of nodes by resource path, which `index.ts` spreads
 * into the table of the whole battle. The scene lays out its layers, then inactive source nodes
 * that point to other templates through `like`; the hero's and the monster's stand in `board.ts`
 * and `fight.ts`, the block's stands here. Parts refer to children by name, so a node and the
 * field that names it have to change together.
 */
import type { NodeTemplate } from '../../src/engine/Templates';
import { pictureNode } from './pictureNode';

/**
 * Takes one parameter, so `LAYERS.map(empty)` is fine: the index that `map` also passes is
 * ignored.
 */
const empty = (name: string): NodeTemplate => ({ name });
/**
 * Maps each name to itself: `named('Pot', 'Block')` gives `{ Pot: 'Pot', Block: 'Block' }`. This
 * fits where a part's field and the child it points to share one name.
 */
const named = (...names: string[]): Record<string, string> => Object.fromEntries(names.map((name) => [name, name]));

/**
 * Used twice in the scene, for the child nodes and for the part's fields, so a layer added here
 * gets both. The order here is the order of the children.
 */
const LAYERS = ['BGRoot', 'BottomSkillRoot', 'HeroRoot', 'BottomEffectRoot', 'TopSkillRoot', 'MonsterRoot', 'TopRoot'];

/** The tower defence. Its cells are as small as those of other battles in the fight, so nothing is zoomed. */
export const defenceTemplates: Record<string, NodeTemplate> = {
  'battle/DefBattleScene': {
    name: 'DefBattleScene',
    children: [
      ...LAYERS.map(empty),
      { name: 'HeroSource', like: 'battle/HeroObj', scale: 0.76, active: false },
      { name: 'MonsterSource', like: 'battle/MonsterObj', active: false },
      { name: 'BlockSource', like: 'battle/DefBlock', active: false },
      // The bed in which a run of blocks stands.
      {
        name: 'BlockFrame',
        size: [84, 72],
        anchor: [0, 0.5],
        active: false,
        parts: [{ is: 'Picture', path: 'skin/white16', tint: 0x2c5a1c, alpha: 0.34 }],
      },
    ],
    parts: [
      {
        is: 'DefBattleScene',
        Root: '',
        ...named(...LAYERS, 'HeroSource', 'MonsterSource', 'BlockSource', 'BlockFrame'),
      },
    ],
  },
  'battle/DefSceneBattleBG': {
    name: 'DefSceneBattleBG',
    children: [
      pictureNode('BGIcon', { y: -260 }),
      pictureNode('TopImg', { size: [800, 764], anchor: [0.5, 0], y: 330 }),
      empty('PathRoot'),
      empty('ArrowRoot'),
      pictureNode('BottomImg', { size: [800, 853], anchor: [0.5, 1], y: -432 }),
      { name: 'Home', y: -440 },
    ],
    parts: [{ is: 'DefSceneBG', ...named('BGIcon', 'TopImg', 'PathRoot', 'ArrowRoot', 'BottomImg', 'Home') }],
  },
  'battle/DefBlock': {
    name: 'DefBlock',
    children: [
      { name: 'Pot', y: -20, size: [76, 48], picture: 'battle/defPot' },
      { name: 'Block', size: [76, 76], picture: 'battle/defBlock' },
    ],
    parts: [{ is: 'DefBlockObj', ...named('Pot', 'Block') }],
  },
  'battle/DefPathEdge': { size: [156, 72], picture: 'battle/defPathEdge' },
  'battle/DefPath': { size: [146, 62], picture: 'battle/defPath' },
  'battle/DefArrow': { size: [34, 34], picture: 'battle/defArrow', alpha: 0.8 },
  'battle/DefGate': { size: [92, 64], picture: 'battle/defGate' },
  'battle/BossTip': { children: [{ y: 44, size: [104, 104], picture: 'battle/bossMark' }] },
};
