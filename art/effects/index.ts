/*
 * Merges screen, battle and skill effects into one table of paths; for equal paths the later
 * spread wins.
 */
import type { EffectFile, EffectsFile } from '../../src/engine/effects/EffectFile';
import { skills } from '../plants';
import { battleEffects } from './battle';
import { screenEffects } from './screens';

/**
 * The folder is joined as it stands and needs its closing slash: 'effect/' and 'buff/1019001' give
 * 'effect/buff/1019001'.
 */
const under = (folder: string, effects: Record<string, EffectFile>): EffectsFile =>
  Object.fromEntries(Object.entries(effects).map(([name, effect]) => [folder + name, effect]));

/** All effects, by resource path. */
export const effects: EffectsFile = {
  ...under('effect/ui/', screenEffects),
  ...under('effect/', battleEffects),
  ...Object.fromEntries(Object.entries(skills).map(([name, { look }]) => [`skill_asset/${name}`, look])),
};
