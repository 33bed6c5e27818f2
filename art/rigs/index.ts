import type { RigsFile } from '../../src/engine/rig/RigFile';
import { boardModels, boardRigs } from './board';
import { gardenModels, gardenRigs } from './garden';
import { models } from './models';
import { plant, plantRigs } from './plant';
import { screenRigs } from './screens';
import { zombieModels, zombieRigs } from './zombie';

/** All skeletal animations, by resource path. */
export const rigs: RigsFile = {
  models: { ...models, ...gardenModels, ...boardModels, ...zombieModels, plant },
  rigs: { ...plantRigs, ...gardenRigs, ...zombieRigs, ...screenRigs, ...boardRigs },
};
