import type { HeroId } from '../../config/ids';
import type { EffectFile } from '../../src/engine/effects/EffectFile';
import type { RigClip } from '../../src/engine/rig/RigFile';

/** A skill object: how it moves, what it hits with, and how it looks. */
export interface Skill {
  /** The classes are in `src/battle/fight/motions/`; `SkillRange` stays where it is. */
  is:
    | 'SkillShoot'
    | 'SkillShootBack'
    | 'SkillShootBig'
    | 'SkillStraight'
    | 'SkillBulletTrack'
    | 'SkillRotate'
    | 'SkillRoundMove'
    | 'SkillHover'
    | 'SkillRange';
  /** In pixels; a cell of the fight has 81. */
  size: [width: number, height: number];
  look: EffectFile;
  anchor?: [x: number, y: number];
  /** Seconds; each motion gives it its own meaning. An area with 0 stays for the whole fight. */
  playTime: number;
  /** The blade is so far from what it turns around. */
  out?: number;
  /** Long shapes that may point anywhere are tested as they lie. */
  slanting?: boolean;
  /** 4: a cross within its size; 8: a star. */
  arms?: number;
  /** False: it may leave the screen, or begin outside. */
  isScreenEliminate?: boolean;
  speed?: number;
  rotSpeed?: number;
  shootLength?: number;
}

/** All that is seen of one hero's fighting. */
export interface PlantArt {
  hero: HeroId;
  attack: RigClip;
  /** By the names that its control and its rows give them. */
  skills: Record<string, Skill>;
}

type Size = number | Skill['size'];
const both = (size: Size): Skill['size'] => (typeof size === 'number' ? [size, size] : size);

/** Flies so far in so many seconds; unless told, over the whole field. */
export const shot = (size: Size, look: EffectFile, shootLength = 1500, playTime = 1.2): Skill => ({
  is: 'SkillShoot',
  size: both(size),
  look,
  shootLength,
  playTime,
});

/** Flies the way it looks, and can be turned on its way. */
export const straight = (size: Size, look: EffectFile, speed = 800, playTime = 1.6): Skill => ({
  is: 'SkillStraight',
  size: both(size),
  look,
  speed,
  playTime,
});

/** It turns in a circle that is smaller than a zombie, so it cannot orbit its target. */
export const homing = (size: Size, look: EffectFile, speed = 620): Skill => ({
  ...straight(size, look, speed, 3),
  is: 'SkillBulletTrack',
  rotSpeed: speed,
  isScreenEliminate: false,
});

export const boomerang = (size: Size, look: EffectFile, shootLength: number, playTime = 0.8): Skill => ({
  ...shot(size, look, shootLength, playTime),
  is: 'SkillShootBack',
  isScreenEliminate: false,
});

export const area = (size: Size, look: EffectFile, playTime = 0.55): Skill => ({
  is: 'SkillRange',
  size: both(size),
  look,
  playTime,
  isScreenEliminate: false,
});

/** An area that begins at the plant and lies the way that the plant turns it. */
export const ahead = (size: Size, look: EffectFile, playTime: number): Skill => ({
  ...area(size, look, playTime),
  anchor: [0.5, 0],
});

/** Goes around the plant once in so many seconds. */
export const circling = (
  is: 'SkillRotate' | 'SkillRoundMove' | 'SkillHover',
  size: Size,
  look: EffectFile,
  playTime: number,
  out = 0,
): Skill => ({ is, size: both(size), look, playTime, out, isScreenEliminate: false });
