import type { EffectFile, Show, Trail } from '../../src/engine/effects/EffectFile';
import type { NodeTemplate, PartTemplate } from '../../src/engine/Templates';
import { skillEffects } from '../effects/battle';

type Motion =
  | 'SkillShoot'
  | 'SkillShootBack'
  | 'SkillShootBig'
  | 'SkillStraight'
  | 'SkillBulletTrack'
  | 'SkillRotate'
  | 'SkillRoundMove'
  | 'SkillHover'
  | 'SkillRange';

interface Skill {
  /** How it moves, or that it stays. */
  is: Motion;
  /** What it hits with, in pixels. */
  size: [width: number, height: number];
  anchor?: [x: number, y: number];
  /** Seconds; what for is the motion's affair. */
  playTime: number;
  /** The blade is so far from what it turns around. */
  out?: number;
  /** Long and slanting shapes are tested as they lie. */
  slanting?: boolean;
  /** It may leave the screen and come back. */
  isScreenEliminate?: boolean;
  speed?: number;
  shootLength?: number;
}

const CURVED: ReadonlySet<Motion> = new Set(['SkillShootBack', 'SkillRotate', 'SkillRoundMove', 'SkillHover']);

/** Over the whole field in a second or so. */
const shot = (width: number, height = width, playTime = 1.2): Skill => ({
  is: 'SkillShoot',
  size: [width, height],
  playTime,
});
const area = (size: number, playTime: number): Skill => ({ is: 'SkillRange', size: [size, size], playTime });
const boomerang = (size: number, shootLength: number): Skill => ({
  is: 'SkillShootBack',
  size: [size, size],
  playTime: 0.8,
  shootLength,
  isScreenEliminate: false,
});

/** The plain shots of the heroes and what they leave where they hit, by asset name. Their looks are in `effects/`. */
export const skills: Record<string, Skill> = {
  toudanshou_1: shot(30, 36),
  bingshuang_1: shot(32, 42),
  bingshuang_jianse: area(180, 0.35),
  ermo_1: shot(40),
  ermo_hit_1: area(130, 0.4),
  DianRang: area(150, 3),
  shilaimu_1: { is: 'SkillRotate', size: [60, 60], playTime: 0.9, out: 90 },
  JianRenXuanFeng: area(260, 0.9),
  yingtaozhadan_1: shot(44, 44, 1.6),
  yingtaozhadan_bomb_1: area(190, 0.4),
  yezibaolei_1: boomerang(48, 900),
  huimiegu_1: { is: 'SkillHover', size: [46, 46], playTime: 1.6, isScreenEliminate: false },
  yumi_1: shot(34),
  munaili_1: shot(38),
  bingdonggu_1: shot(44),
  huixuanhua_1: boomerang(58, 700),
  jingjicao_hit_1: area(90, 0.3),
  jianguoqiang_1: { is: 'SkillShootBig', size: [66, 66], playTime: 1.8 },
  xianrenzhang_1: shot(24, 46, 1),
  // A beam: it reaches as far up as its owner stretches it.
  putaoqiu_1: { is: 'SkillRange', size: [44, 162], anchor: [0.5, 0], playTime: 0.35 },
  wogua_1: area(170, 0.5),
};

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
function lookOf(name: string, curved: boolean): NodeTemplate[] {
  const recipe = skillEffects[name];
  if (!recipe) throw new Error(`Nobody says how the skill ${name} looks.`);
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
  const turn = turnOf(part);
  const look: PartTemplate = { is: 'Picture', path: part.picture, ...(part.tint ? { tint: part.tint } : {}) };
  return { name: 'flight', size: [size, size], parts: [look, ...(turn ? [{ is: 'Spin', speed: turn }] : [])] };
}

const effect = (name: string, { time }: EffectFile): NodeTemplate => ({
  name: 'effect',
  parts: [
    { is: 'Effect', path: PATH + name, playOnAwake: false },
    { is: 'UISPineConf', playOnAwake: true, loop: time === 0 },
  ],
});

function template(name: string, skill: Skill): NodeTemplate {
  const { is, size, anchor = [0.5, 0.5], out = 0, slanting = false, ...values } = skill;
  const children = lookOf(name, CURVED.has(is));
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
