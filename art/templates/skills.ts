import type { EffectFile, Show, Trail } from '../../src/engine/effects/EffectFile';
import type { NodeTemplate, PartTemplate } from '../../src/engine/Templates';
import { skills } from '../plants';
import { plantPictures } from '../plants/pictures';
import type { Skill } from '../plants/shapes';

const CURVED: ReadonlySet<Skill['is']> = new Set(['SkillShootBack', 'SkillRotate', 'SkillRoundMove', 'SkillHover']);

const PATH = 'skill_asset/';
/** Degrees that a shot's picture turns in a second, out of its recipe. */
const turnOf = ({ angle, time }: Show): number => (angle ? 360 / time : 0);
const isSteady = (recipe: EffectFile): boolean =>
  recipe.parts.every(
    (part) => part.is === 'trail' || (part.is === 'show' && part.repeat === -1 && !part.alpha && !part.dy),
  );

/**
 * Hundreds of shots fly at a time, so what only flies is plain pictures that cost nothing in a step; everything else
 * plays its recipe.
 */
function lookOf(name: string, recipe: EffectFile, curved: boolean): NodeTemplate[] {
  if (!isSteady(recipe)) return [effect(name, recipe)];
  return recipe.parts.map((part) => {
    if (part.is === 'trail') return curved ? streak(part) : tail(part);
    return flight(part as Show);
  });
}

/** Behind what does not fly straight on; there are few of them. */
const streak = ({ life, width, colors }: Trail): NodeTemplate => ({
  name: 'streak',
  parts: [{ is: 'MotionStreak', fadeTime: life, stroke: width, tint: colors[0] ?? 0xffffff }],
});

function tail({ width, colors }: Trail): NodeTemplate {
  const look: PartTemplate = { is: 'Picture', path: 'fx/tail', tint: colors[0] ?? 0xffffff, alpha: 0.75 };
  return { name: 'tail', anchor: [0.5, 1], size: [width * 1.5, width * 5], parts: [look] };
}

function flight(part: Show): NodeTemplate {
  const size = part.size[0] ?? 40;
  // As in a recipe, a picture keeps its shape; here the size is that of its longer side.
  const [width, height] = plantPictures[part.picture]?.size ?? [1, 1];
  const scale = size / Math.max(width, height);
  const turn = turnOf(part);
  const look: PartTemplate = { is: 'Picture', path: part.picture, ...(part.tint ? { tint: part.tint } : {}) };
  return {
    name: 'flight',
    size: [width * scale, height * scale],
    parts: [look, ...(turn ? [{ is: 'Spin', speed: turn }] : [])],
  };
}

const effect = (name: string, { time }: EffectFile): NodeTemplate => ({
  name: 'effect',
  parts: [
    { is: 'Effect', path: PATH + name, playOnAwake: false },
    { is: 'UISPineConf', playOnAwake: true, loop: time === 0 },
  ],
});

function template(name: string, skill: Skill): NodeTemplate {
  const { is, size, look, anchor = [0.5, 0.5], out = 0, slanting = false, ...values } = skill;
  const children = lookOf(name, look, CURVED.has(is));
  const body: NodeTemplate = { name: 'body', size, anchor, y: out, children };
  const what: PartTemplate = { is, ...values, playNode: 'play', colliderTrans: 'play/body' };
  if (slanting) what['colliderType'] = 2;
  const parts = [what];
  if (children.some((child) => child.name === 'streak'))
    parts.push({ is: 'SkillScaleChange', motionStreak: 'play/body/streak' });
  return { name, children: [{ name: 'play', children: [body] }], parts };
}

export const skillTemplates: Record<string, NodeTemplate> = Object.fromEntries(
  Object.entries(skills).map(([name, skill]) => [PATH + name, template(name, skill)]),
);
