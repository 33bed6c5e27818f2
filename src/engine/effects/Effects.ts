/*
 * Keeps recipes in one map that `add` fills and `get` reads; a path not added yet gives undefined.
 */
import { only } from '../World';
import type { EffectFile, EffectsFile } from './EffectFile';

/** All effect recipes that are loaded, by resource path. */
export class Effects {
  static get I(): Effects {
    return only(Effects);
  }

  private readonly recipes = new Map<string, EffectFile>();

  add(file: EffectsFile): void {
    // A path that comes again replaces its earlier recipe.
    for (const [path, recipe] of Object.entries(file)) this.recipes.set(path, recipe);
  }

  get(path: string): EffectFile | undefined {
    return this.recipes.get(path);
  }
}
