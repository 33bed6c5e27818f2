/*
 * Gives a hero its wing-flap and three skills: a circling bat, a dark blast and a wide swarm,
 * whose bats are laid out once on load and then spread into a loop.
 */
import { HeroId } from '../../config/ids';
import { blast, loop } from '../effects/make';
import { flying, onCircle, steady } from './looks';
import { attack } from './moves';
import { area, circling, type PlantArt, shot } from './shapes';

/**
 * Each point yields two bats, at 0.45 and all of its distance, with height flattened to 0.35: x
 * 300 gives 135 and 300. Odd and even points bob in opposite directions.
 */
const swarm = onCircle(12, 300).flatMap(([x = 0, y = 0], i) =>
  [0.45, 1].map((out) =>
    steady('bat', 60 + (i % 3) * 14, 0, {
      x: x * out,
      y: y * out * 0.35,
      time: 0.24,
      dy: i % 2 ? [-8, 8, -8] : [8, -8, 8],
    }),
  ),
);

/** Demise-shroom flaps its wings. */
export const HuiMieGu: PlantArt = {
  hero: HeroId.HuiMieGu,
  attack: attack(0.6, 0.1, { scaleX: '0:1 0.1:1.25 0.2:0.85 0.3:1.25 0.4:0.85 0.6:1', y: '0:0 0.2:14 0.4:18 0.6:0' }),
  skills: {
    huimiegu_1: circling('SkillHover', 46, flying('dark', 'bat', 54), 1.6),
    BianFuBaoZa: area(160, blast('dark', 160)),
    YiQunBianFu: { ...shot([760, 220], loop(...swarm), 2000, 2.4), isScreenEliminate: false },
  },
};
