/*
 * Turns paths into nodes that the pools can hand out. Start-up fills the tables of rigs, effects
 * and templates and gives the pools their loader. For each path, that loader takes a template or
 * makes one up from a skeleton or effect, waits for its pictures, and returns a function that
 * builds a node. The same walk through the tables answers which pictures a path needs, so both
 * uses depend on loadFigures having finished.
 */
import { NodePools } from '../../core/pool/NodePools';
import { Assets } from '../../engine/assets/Assets';
import type { EffectFile, EffectPart, EffectsFile } from '../../engine/effects/EffectFile';
import { Effects } from '../../engine/effects/Effects';
import type { Node } from '../../engine/Node';
import type { RigsFile } from '../../engine/rig/RigFile';
import { Rigs } from '../../engine/rig/Rigs';
import { type NodeTemplate, type PartTemplate, registerComponent, Templates } from '../../engine/Templates';
import { FollowTarget } from './FollowTarget';
import { SpSkeleton } from './SpSkeleton';
import { SpSkeletonBase } from './SpSkeletonBase';
import { UIEffectConf } from './UIEffectConf';
import { UISPineConf } from './UISPineConf';

registerComponent('FollowTarget', FollowTarget);
registerComponent('SpSkeleton', SpSkeleton);
registerComponent('SpSkeletonBase', SpSkeletonBase);
registerComponent('UIEffectConf', UIEffectConf);
registerComponent('UISPineConf', UISPineConf);

/** What the plain shapes of effects are drawn with. */
const SHAPES = ['fx/ring', 'fx/glow', 'fx/beam'];

/** Reads what there is of skeletal animations and effects; from then on the node pools make nodes of them. */
export async function loadFigures(): Promise<void> {
  const [rigs, effects, templates] = await Promise.all([
    Assets.I.json<RigsFile>('rigs'),
    Assets.I.json<EffectsFile>('effects'),
    Assets.I.json<Record<string, NodeTemplate>>('templates'),
  ]);
  Rigs.I.add(rigs);
  Effects.I.add(effects);
  Templates.I.add(templates);
  // Set last, so that a pool that loads through it finds all three tables filled.
  NodePools.Inst().load = loadNode;
}

/** The paths of the pictures that a template, skeleton or effect shows. */
export function picturesOfFigure(path: string): string[] {
  const template = templateOf(Assets.I.redirect(path));
  return template ? [...picturesOf(template)] : [];
}

/**
 * A template of its own wins over one made up from a skeleton or effect of the same path.
 */
const templateOf = (path: string): NodeTemplate | undefined => Templates.I.get(path) ?? figure(path);

async function loadNode(path: string): Promise<() => Node> {
  const own = Assets.I.redirect(path);
  const template = templateOf(own);
  if (!template) throw new Error(`There is no template, skeleton or effect ${own}`);
  // The builder runs without waiting, so the pictures have to be there before it is handed out.
  await Promise.all([...picturesOf(template)].map((picture) => Assets.I.picture(picture)));
  return () => Templates.I.build(template);
}

/** The node of a skeleton or an effect that has no template of its own. */
function figure(path: string): NodeTemplate | undefined {
  const recipe = Effects.I.get(path);
  const hasRig = Rigs.I.has(path);
  if (!recipe && !hasRig) return undefined;
  const parts: PartTemplate[] = [];
  if (hasRig) parts.push({ is: 'SpSkeletonBase', path });
  // A recipe that only shows the same skeleton would show it twice.
  if (recipe && !(hasRig && recipe.parts.every(({ is }) => is === 'figure')))
    parts.push({ is: 'Effect', path, playOnAwake: false });
  // A skeleton begins by itself, and what shows it decides the rest.
  const conf = { destroyAuto: true, loop: recipe?.time === 0, playOnAwake: !hasRig, on_enable: !hasRig };
  // The name is what follows the last slash: "fx/ring" gives "ring", and a path without a slash
  // stays whole, since -1 + 1 is 0. Without a recipe, `loop` is false, because undefined is not 0.
  return { name: path.slice(path.lastIndexOf('/') + 1), parts: [...parts, { is: 'UISPineConf', ...conf }] };
}

/**
 * One set is passed down through base, parts and children, so a picture that several of them show
 * is listed once.
 */
function picturesOf(template: NodeTemplate, found = new Set<string>()): Set<string> {
  if (template.like !== undefined) {
    const base = Templates.I.get(template.like);
    if (base) picturesOf(base, found);
  }
  if (template.picture) found.add(template.picture);
  if (template.rig) rigPictures(template.rig, found);
  if (template.effect) effectPictures(Effects.I.get(template.effect), found);
  // A part of another kind may have a path too; if no rig goes by it, rigPictures adds nothing.
  for (const { is, path } of template.parts ?? []) {
    if (typeof path !== 'string') continue;
    if (is === 'Effect') effectPictures(Effects.I.get(path), found);
    else if (is === 'Picture') found.add(path);
    else rigPictures(path, found);
  }
  for (const one of template.children ?? []) picturesOf(one, found);
  return found;
}

function rigPictures(path: string, found: Set<string>): void {
  const model = Rigs.I.get(path);
  if (!model) return;
  for (const { picture } of model.parts) if (picture) found.add(picture);

  // Clips can swap pictures while they play, so those in their keys count as well as the ones the
  // parts begin with.
  for (const { pictures } of model.clips.values())
    for (const { track } of pictures) for (const [, picture] of track.keys) if (picture) found.add(picture);
}

function effectPictures(recipe: EffectFile | undefined, found: Set<string>): void {
  if (!recipe) return;
  // These are added for every known recipe, whether or not its parts draw shapes.
  for (const shape of SHAPES) found.add(shape);
  const add = (part: EffectPart): void => {
    // A figure within an effect brings in its whole rig, clips included.
    if (part.is === 'figure') rigPictures(part.rig, found);
    else if (part.is === 'frames') for (const picture of part.pictures) found.add(picture);
    else if ('picture' in part && part.picture) found.add(part.picture);
  };
  recipe.parts.forEach(add);
}
