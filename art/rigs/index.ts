import type { RigsFile } from '../../src/engine/rig/RigFile';
import { models } from './models';
import { plant, plantRigs } from './plant';
import { screenRigs } from './screens';
import { zombie, zombieRigs } from './zombie';

/** All skeletal animations, by resource path. */
export const rigs: RigsFile = {
  models: { ...models, plant, zombie },
  rigs: { ...plantRigs, ...zombieRigs, ...screenRigs },
};
