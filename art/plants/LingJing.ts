import { HeroId } from '../../config/ids';
import { hit, once } from '../effects/make';
import { flying, ray } from './looks';
import { attack } from './moves';
import { ahead, area, homing, type PlantArt, shot, straight } from './shapes';

/** Crystal Bud rings like a glass. */
export const LingJing: PlantArt = {
  hero: HeroId.LingJing,
  attack: attack(0.45, 0.08, {
    scaleY: '0:1 0.08:1.24 0.16:0.94 0.24:1.1 0.32:0.98 0.45:1',
    scaleX: '0:1 0.08:0.86 0.16:1.06 0.45:1',
  }),
  skills: {
    lingjing_1: straight(36, flying('light', 'crystalShard', 46), 900),
    lingjing_feidan: homing(30, flying('dark', 'crystalShard', 32)),
    lingjing_fdbomb: area(110, hit('dark', 130, 'shard'), 0.4),
    lingjing_ray: { ...ahead([56, 900], once(0.5, ...ray('dark', 900, 56, 0.5)), 0.5), slanting: true },
    lingjing_guangjian: {
      ...shot([420, 300], flying('light', 'swordOfLight', 520, 0, { tint: 0xfff2b0 }), 2600, 1.5),
      isScreenEliminate: false,
    },
  },
};
