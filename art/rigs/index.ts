import type { RigsFile } from '../../src/engine/rig/RigFile';
import { fishingModels, fishingRigs } from '../fishing/rigs';
import { boardModels, boardRigs } from './board';
import { gardenModels, gardenRigs } from './garden';
import { models } from './models';
import { plant, plantRigs } from './plant';
import { screenRigs } from './screens';
import { zombieModels, zombieRigs } from './zombie';

/** All skeletal animations, by resource path. */
export const rigs: RigsFile = {
  models: { ...models, ...fishingModels, ...gardenModels, ...boardModels, ...zombieModels, plant },
  rigs: { ...plantRigs, ...fishingRigs, ...gardenRigs, ...zombieRigs, ...screenRigs, ...boardRigs },
};
