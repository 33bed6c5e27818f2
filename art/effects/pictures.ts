/*
 * Lists the pictures that effect parts name under "fx/". Most are white shapes of our own, so that
 * one shape can serve every hue; the rest, such as the coin and the stone, bring their own
 * colours. The words that burst onto the screen come in pairs, the English one ending in "En", and
 * a new word needs both.
 */
import { layer, type Picture, type Pictures, picture } from '../Picture';

/**
 * Takes the drawing's name without "own:" and overrides the size with a square, so 'halo' and 128
 * give 128 by 128. Key and drawing may differ in name: 'fx/flame' shows the tongue and 'fx/ring'
 * the hoop.
 */
const white = (name: string, size: number): Picture => ({ ...picture(`own:${name}`), size: [size, size] });

/** A word that bursts onto the screen. Chinese ones are written alike in both scripts. */
const word = (text: string, font: 'KuaiLe' | 'Fredoka'): Picture => ({
  ...picture(layer(`word:${font}:${text}`, { size: 3 })),
  size: [480, 160],
});

/** What effects are made of: white shapes that take the effect's colours, and a few painted things. */
export const effectPictures: Pictures = {
  'fx/glow': white('halo', 128),
  'fx/shadow': white('shadow', 96),
  'fx/ring': white('hoop', 160),
  'fx/beam': { ...picture(layer('own:beam', { size: 1 })), size: [64, 64] },
  'fx/rays': white('rays', 240),
  'fx/dot': white('dot', 24),
  'fx/spark': white('spark', 48),
  'fx/smoke': white('smoke', 72),
  'fx/leaf': white('leaf', 32),
  'fx/petal': white('petal', 32),
  'fx/flake': white('flake', 36),
  'fx/shard': white('shard3', 32),
  'fx/confetti': white('confetti', 20),
  'fx/flame': white('tongue', 56),
  'fx/bubble': white('bubble', 40),
  'fx/heart': white('heart', 36),
  'fx/star': white('star', 40),
  'fx/slash': white('slash', 110),
  'fx/bolt': white('bolt', 48),
  'fx/note': white('note', 36),
  'fx/skull': white('skull', 40),
  'fx/arrow': white('arrowWhite', 40),
  'fx/spike': white('spike', 64),
  'fx/stone': { ...picture('rock'), size: [36, 36] },
  'fx/coin': { ...picture('coin'), size: [40, 40] },
  'fx/clod': { ...picture(layer('own:clod')), size: [36, 36] },
  'fx/dizzy': { ...picture('dizzy'), size: [56, 56] },
  'fx/web': { ...picture(layer('herb', { hue: -20 })), size: [72, 72] },
  'fx/ban': { ...picture('prohibited'), size: [72, 72] },
  'fx/wordGo': word('加油!', 'KuaiLe'),
  'fx/wordGoEn': word('Ready!', 'Fredoka'),
  'fx/wordWow': word('恭喜!', 'KuaiLe'),
  'fx/wordWowEn': word('Wow!', 'Fredoka'),
  'fx/wordDone': word('成功!', 'KuaiLe'),
  'fx/wordDoneEn': word('Great!', 'Fredoka'),
};
