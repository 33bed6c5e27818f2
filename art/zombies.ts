import { type Layer, layer, type Picture, type Pictures, picture } from './Picture';

/** How a zombie differs from the plain one. */
interface Zombie {
  /** Colours of coat and trousers. */
  coat: number;
  legs?: number;
  head?: string;
  body?: string;
  /** On the head, and in front of the body. */
  wears?: Layer[];
  holds?: Layer[];
}

const hat = (name: string, y = 0.12, size = 0.8, x = 0.5): Layer => layer(name, { x, y, size });
/** Before the chest. */
const held = (name: string, size = 0.62, x = 0.5, y = 0.56, turn = 0): Layer => layer(name, { x, y, size, turn });

/** By kind. Heads are drawn with room above for what they wear. */
export const zombies: Record<number, Zombie> = {
  1: { coat: 0x8a9a5a },
  2: { coat: 0xb5714a, head: 'zombieBald', wears: [hat('own:pot', 0.1, 0.78)] },
  3: {
    coat: 0xf2c33a,
    body: 'zombieShirt',
    legs: 0xe8574a,
    wears: [hat('own:headband', 0.34, 0.86)],
    holds: [held('running-shoe', 0.5)],
  },
  4: {
    coat: 0xf7cf3c,
    legs: 0x3f6fb5,
    head: 'zombieBald',
    wears: [hat('own:flowerHat', 0.14, 0.86)],
    holds: [held('umbrella', 0.7)],
  },
  5: { coat: 0x9aa3ad, holds: [held('cooking', 0.9)] },
  6: { coat: 0xffb0cc, legs: 0xffffff, head: 'zombieBaby', body: 'zombieShirt', holds: [held('baby-bottle', 0.56)] },
  7: { coat: 0xa8703c, body: 'zombieBarrel', legs: 0x6b4a2c },
  8: {
    coat: 0xf28a3a,
    body: 'zombieShirt',
    wears: [hat('billed-cap', 0.16, 0.62)],
    holds: [held('skateboard', 0.84, 0.5, 0.62)],
  },
  9: {
    coat: 0xd8452f,
    legs: 0x8a2a20,
    head: 'zombieBald',
    wears: [hat('rescue-workers-helmet', 0.18, 0.74)],
    holds: [held('fire-extinguisher', 0.64)],
  },
  10: { coat: 0xee7fa0, body: 'zombieShirt', holds: [held('nesting-dolls', 0.84)] },
  11: {
    coat: 0xf6f1ea,
    legs: 0x5a6070,
    head: 'zombieBald',
    wears: [hat('own:chefHat', 0.12, 0.72)],
    holds: [held('spoon', 0.66)],
  },
  12: { coat: 0x7a55b8, wears: [layer('own:cool', { y: 0.68, size: 0.66 })] },
  13: { coat: 0x8f9a4a, wears: [hat('own:cowboyHat', 0.18, 0.7)], holds: [held('compass', 0.6)] },
  14: { coat: 0xf28a3a, head: 'zombieBald', wears: [hat('own:helmet', 0.28, 0.76)], holds: [held('own:spade', 0.8)] },
  15: {
    coat: 0x4a4a94,
    legs: 0x34346e,
    head: 'zombieBald',
    wears: [hat('own:nightCap', 0.14, 0.78)],
    holds: [held('owl', 0.66)],
  },
  16: {
    coat: 0xe8f6ff,
    legs: 0xbfe0f5,
    head: 'zombieIce',
    body: 'zombieShirt',
    holds: [held('scarf', 0.66, 0.5, 0.26)],
  },
  17: {
    coat: 0xdfe5ee,
    legs: 0xc4cdda,
    head: 'zombieBald',
    body: 'zombieArmour',
    wears: [layer('own:bubble', { y: 0.62, size: 0.92 })],
    holds: [held('rocket', 0.46)],
  },
  18: { coat: 0x3c2f45, legs: 0x2b2436, wears: [hat('own:mohawk', 0.12, 0.7)], holds: [held('guitar', 0.92)] },
  19: {
    coat: 0x9ba09a,
    legs: 0x858a86,
    head: 'zombieStone',
    body: 'zombieArmour',
    wears: [hat('own:moss', 0.2, 0.84)],
  },
  20: {
    coat: 0x3a3550,
    legs: 0x2b2740,
    head: 'zombieHood',
    body: 'zombieShirt',
    holds: [held('dagger', 0.6, 0.5, 0.5)],
  },
  21: { coat: 0xe6e9f5, legs: 0xd5daec, head: 'zombieSheet', body: 'zombieShirt' },
  22: { coat: 0xa9b5c6, legs: 0x8391a6, head: 'zombieTin', body: 'zombieArmour' },
  23: { coat: 0xf09a44, body: 'zombieShirt', holds: [held('hamburger', 0.74)] },
  24: {
    coat: 0x3a5a94,
    legs: 0x2b3a5e,
    head: 'zombieBald',
    wears: [hat('own:bandana', 0.2, 0.82)],
    holds: [held('hook', 0.6)],
  },
  31: {
    coat: 0xffcf3c,
    legs: 0xc8482f,
    head: 'zombieCross',
    body: 'zombieShirt',
    wears: [hat('own:headband', 0.34, 0.86)],
    holds: [held('flexed-biceps', 0.7)],
  },
  32: {
    coat: 0xb8744a,
    legs: 0x8f5a3a,
    head: 'zombieCross',
    body: 'zombieArmour',
    wears: [hat('own:plume', 0.28, 0.86)],
    holds: [held('shield', 0.66)],
  },
  33: {
    coat: 0x5f7a3a,
    legs: 0x4a5f2f,
    head: 'zombieCross',
    wears: [layer('own:wizardHat', { y: 0.18, size: 0.86, hue: 200 })],
    holds: [held('alembic', 0.68)],
  },
  34: { coat: 0xb5803a, head: 'zombieCross', wears: [hat('own:minerLamp', 0.2, 0.74)], holds: [held('bell', 0.74)] },
  35: {
    coat: 0x8a4fc0,
    legs: 0x4b2f6e,
    head: 'zombieCross',
    wears: [hat('own:topHat', 0.12, 0.74)],
    holds: [held('magic-wand', 0.7)],
  },
  36: { coat: 0xf2e6c8, head: 'zombieCross', wears: [hat('own:wool', 0.18, 0.88)], holds: [held('ewe', 0.84)] },
  37: {
    coat: 0xf2e2b0,
    legs: 0xd8b45a,
    head: 'zombieCross',
    wears: [layer('own:cowboyHat', { y: 0.18, size: 0.86, hue: 20, light: 1.5 }), hat('honeybee', 0.34, 0.4, 0.86)],
    holds: [held('honey-pot', 0.8)],
  },
  38: {
    coat: 0xc89a62,
    legs: 0x8f6a40,
    head: 'zombieCross',
    body: 'zombieBarrel',
    wears: [hat('own:crate', 0.1, 0.7)],
    holds: [held('package', 0.9)],
  },
  71: {
    coat: 0x5f7a44,
    head: 'zombieCross',
    wears: [layer('own:topHat', { y: 0.12, size: 0.74, hue: 100 })],
    holds: [held('military-medal', 0.72)],
  },
  72: {
    coat: 0x2f5fa8,
    legs: 0xf2c33a,
    head: 'zombieCross',
    wears: [hat('own:captainHat', 0.2, 0.82)],
    holds: [held('anchor', 0.7)],
  },
  73: {
    coat: 0xe0493a,
    head: 'zombieCross',
    wears: [hat('own:crownBig', 0.2, 0.66)],
    holds: [held('meat-on-bone', 0.8)],
  },
  74: {
    coat: 0x2f2a3c,
    legs: 0x2f2a3c,
    head: 'zombieCross',
    wears: [hat('own:maestro', 0.24, 0.96)],
    holds: [held('musical-score', 0.74)],
  },
  75: {
    coat: 0xc08a3a,
    head: 'zombieStraw',
    wears: [hat('own:flowerHat', 0.16, 0.94)],
    holds: [held('sheaf-of-rice', 0.72)],
  },
  76: {
    coat: 0xd5eefb,
    legs: 0x8fb8d5,
    head: 'zombieIce',
    body: 'zombieArmour',
    wears: [hat('ice', 0.16, 0.48)],
    holds: [held('ice-cream', 0.66)],
  },
  77: { coat: 0x8f4fc8, head: 'zombieCross', wears: [hat('own:jesterCap', 0.2, 0.9)], holds: [held('game-die', 0.66)] },
  78: {
    coat: 0x2a2a5e,
    legs: 0x1d1d44,
    head: 'zombieCross',
    wears: [layer('own:crownBig', { y: 0.2, size: 0.66, hue: 200, sat: 0.45, light: 1.1 })],
    holds: [held('crescent-moon', 0.7)],
  },
  79: {
    coat: 0x85888c,
    legs: 0x707478,
    head: 'zombieStone',
    body: 'zombieArmour',
    wears: [layer('own:crownBig', { y: 0.2, size: 0.66, sat: 0.1 })],
    holds: [held('gem-stone', 0.6)],
  },
  80: {
    coat: 0x8fbf3a,
    legs: 0x5a7a2a,
    head: 'zombieCross',
    wears: [hat('own:veil', 0.4, 1)],
    holds: [held('lotion-bottle', 0.7)],
  },
  81: {
    coat: 0xf2d98a,
    head: 'zombieCross',
    wears: [hat('own:ramHorns', 0.38, 1)],
    holds: [held('postal-horn', 0.74)],
  },
  82: {
    coat: 0x4f7a3a,
    legs: 0x3f5f8a,
    head: 'zombieCross',
    wears: [layer('own:flowerHat', { y: 0.16, size: 0.98, hue: -10 })],
    holds: [held('own:spade', 0.9)],
  },
};

/** Heads have a third more height than width, for hats; `y` of what they wear counts from where a square one would begin. */
const HEAD = { w: 96, h: 128 };
const lower = (one: Layer): Layer => ({ ...one, y: ((one.y ?? 0.5) * HEAD.w + HEAD.h - HEAD.w) / HEAD.h });
const headOf = (zombie: Zombie): Picture => ({
  layers: [layer(`own:${zombie.head ?? 'zombieHead'}`, { y: 0.65, size: 0.7 }), ...(zombie.wears ?? [])].map(lower),
  size: [HEAD.w, HEAD.h],
});
const bodyOf = (zombie: Zombie): Picture => ({
  ...picture(layer(`own:${zombie.body ?? 'zombieCoat'}`, { tint: zombie.coat }), ...(zombie.holds ?? [])),
  size: [56, 56],
});

export const zombiePictures: Pictures = {
  ...Object.fromEntries(
    Object.entries(zombies).flatMap(([kind, zombie]): [string, Picture][] => [
      [`zombie/head${kind}`, headOf(zombie)],
      [`zombie/body${kind}`, bodyOf(zombie)],
    ]),
  ),
  'zombie/leg': { ...picture('own:zombieLeg'), size: [26, 26] },
  'zombie/shoe': { ...picture('own:zombieShoe'), size: [28, 28] },
  'zombie/arm': { ...picture('own:zombieArm'), size: [30, 30] },
  'zombie/hand': { ...picture('own:zombieHand'), size: [22, 22] },
};
