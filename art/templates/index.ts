import type { NodeTemplate } from '../../src/engine/Templates';
import { arenaTemplates } from './arena';
import { beamTemplates } from './beams';
import { boardTemplates } from './board';
import { defenceTemplates } from './defence';
import { fightTemplates } from './fight';
import { sceneTemplates } from './scene';
import { skillTemplates } from './skills';

/**
 * Nodes of the battle with what stands on them, by resource path. `Templates.I.make(path)` makes one at once,
 * `NodePools` keeps spare ones. A skeleton or an effect needs no template to be shown.
 */
export const templates: Record<string, NodeTemplate> = {
  ...sceneTemplates,
  ...boardTemplates,
  ...defenceTemplates,
  ...arenaTemplates,
  ...beamTemplates,
  ...fightTemplates,
  ...skillTemplates,
};
