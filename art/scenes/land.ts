import { hex, INK, oval, paint, put } from '../pen';

/** Pieces of landscape as SVG: everything is placed in the picture's own units. */

/** The same row of numbers between 0 and 1 each time, so that a scene is drawn alike in every build. */
export function dice(seed: number): () => number {
  let state = seed * 7919 + 17;
  return () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
}

export { hex };

/** From one colour above to another below. */
export const fade = (id: string, w: number, h: number, top: number, bottom: number, y = 0): string =>
  `<defs><linearGradient id="${id}" x2="0" y2="1"><stop offset="0" stop-color="${hex(top)}"/><stop offset="1" stop-color="${hex(bottom)}"/></linearGradient></defs><rect y="${y}" width="${w}" height="${h}" fill="url(#${id})"/>`;

/** A drawing of the pen that stands on a point, with its shadow. Its line is about as wide whatever its size. */
export const stand = (drawing: string, x: number, foot: number, size: number, shadow = true): string =>
  (shadow ? paint(oval(x, foot - size * 0.05, size * 0.42, size * 0.09), 0x1c1430, 0.16) : '') +
  `<g stroke-width="${(34 / size ** 0.55).toFixed(2)}">${put(x, foot - size / 2, size, drawing)}</g>`;

/** A soft light. */
export const glow = (x: number, y: number, r: number, colour: number): string =>
  `<radialGradient id="glow${colour}"><stop stop-color="${hex(colour)}" stop-opacity=".8"/><stop offset="1" stop-color="${hex(colour)}" stop-opacity="0"/></radialGradient><circle cx="${x}" cy="${y}" r="${r}" fill="url(#glow${colour})"/>`;

/** A soft line of hills across the picture; everything below it is filled. */
export function hills(w: number, h: number, y: number, swing: number, colour: number, seed: number): string {
  const roll = dice(seed);
  const steps = 5;
  let path = `M0 ${y}`;
  for (let i = 0; i < steps; i++) {
    const x = (w * (i + 1)) / steps;
    const top = y - swing * (0.3 + roll());
    path += `Q${x - w / steps / 2} ${top} ${x} ${y - swing * 0.2 * roll()}`;
  }
  return `<path d="${path}V${h}H0z" fill="${hex(colour)}"/>`;
}

/** Tufts of grass strewn over an area. */
export function tufts(w: number, h: number, count: number, colour: number, seed: number, y = 0): string {
  const roll = dice(seed);
  return `<g stroke="${hex(colour)}" stroke-width="3.4" stroke-linecap="round" fill="none">${Array.from(
    { length: count },
    () => {
      const [x, top] = [roll() * w, y + roll() * h];
      return `<path d="M${x.toFixed(0)} ${top.toFixed(0)}q-2-9-7-13m7 13q0-12 1-18m-1 18q3-9 8-12"/>`;
    },
  ).join('')}</g>`;
}

/** Soft darker and lighter patches, so that a plain ground is not flat. */
export function patches(w: number, h: number, colour: number, count: number, seed: number): string {
  const roll = dice(seed);
  return `<g fill="${hex(colour)}" fill-opacity=".35">${Array.from({ length: count }, () => {
    const size = 50 + roll() * 130;
    return `<ellipse cx="${(roll() * w).toFixed(0)}" cy="${(roll() * h).toFixed(0)}" rx="${size.toFixed(0)}" ry="${(size * 0.42).toFixed(0)}"/>`;
  }).join('')}</g>`;
}

/** Little dots of flowers. */
export function flowers(w: number, h: number, colours: readonly number[], count: number, seed: number, y = 0): string {
  const roll = dice(seed);
  return Array.from({ length: colours.length > 0 ? count : 0 }, (_, at) => {
    const [x, top, r] = [roll() * w, y + roll() * h, 3.4 + roll() * 2.4];
    const petals = [0, 72, 144, 216, 288]
      .map((turn) => `<circle cy="${-r}" r="${(r * 0.72).toFixed(1)}" transform="rotate(${turn})"/>`)
      .join('');
    return `<g transform="translate(${x.toFixed(0)} ${top.toFixed(0)})"><g fill="${hex(colours[at % colours.length] ?? 0xffffff)}">${petals}</g><circle r="${(r * 0.6).toFixed(1)}" fill="#ffd24a"/></g>`;
  }).join('');
}

/** A white picket fence from edge to edge. Broken ones lean and lack planks. */
export function fence(w: number, y: number, height: number, colour: number, shade: number, broken = false): string {
  const roll = dice(5);
  const gap = 34;
  let out = '';
  for (const at of [0.3, 0.68])
    out += `<rect x="0" y="${y + height * at}" width="${w}" height="${height * 0.11}" fill="${hex(shade)}"/>`;
  for (let x = 6; x < w; x += gap) {
    const lean = broken ? (roll() - 0.5) * 34 : 0;
    if (broken && roll() < 0.3) continue;
    out += `<path transform="translate(${x} ${y}) rotate(${lean.toFixed(0)} 11 ${height})" d="M0 ${height}V12L11 0l11 12v${height - 12}z" fill="${hex(colour)}" stroke="${hex(INK)}" stroke-width="3" stroke-linejoin="round"/>`;
  }
  return out;
}

/** A round, leafy hedge along the picture's top or side. */
export function hedge(w: number, h: number, dark: number, light: number, seed: number): string {
  const roll = dice(seed);
  const down = h > w;
  const length = down ? h : w;
  const thick = down ? w : h;
  let out = '';
  for (const [colour, share, size] of [
    [dark, 0.5, 0.52],
    [light, 0.42, 0.34],
  ] as const) {
    for (let at = 0; at <= length; at += thick * 0.42) {
      const side = thick * (share + (roll() - 0.5) * 0.16);
      const [x, y] = down ? [side, at] : [at, side];
      out += `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${(thick * size * (0.8 + roll() * 0.3)).toFixed(0)}" fill="${hex(colour)}"/>`;
    }
  }
  return out;
}

/** Bushes in rows above each other, all over the picture; only the right edge shows their round outline. */
export function bushes(w: number, h: number, size: number, seed: number): string {
  const roll = dice(seed);
  const leaf = (x: number, y: number, colour: number): string =>
    `<path transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${(roll() * 360).toFixed(0)})" d="M-${size * 0.13} 0q${size * 0.13}-${size * 0.12} ${size * 0.26} 0q-${size * 0.13} ${size * 0.12}-${size * 0.26} 0z" fill="${hex(colour)}"/>`;
  let out =
    '<defs><linearGradient id="bush" x2="0" y2="1"><stop offset="0" stop-color="#7ccc58"/><stop offset=".6" stop-color="#3f9a44"/><stop offset="1" stop-color="#22693a"/></linearGradient></defs>';
  for (let row = 0, y = 0; y < h + size; row++, y += size * 0.86) {
    for (let x = w - size - (row % 2) * size * 0.08; x > -size; x -= size * 1.24) {
      const [left, top] = [
        x + (row % 2 ? size * 0.62 : 0) * (x < w - size * 1.5 ? 1 : 0),
        y + (roll() - 0.5) * size * 0.12,
      ];
      out += `<circle cx="${left.toFixed(0)}" cy="${top.toFixed(0)}" r="${size}" fill="url(#bush)" stroke="#1f6334" stroke-opacity=".35" stroke-width="2"/>`;
      for (let at = 0; at < 10; at++) {
        const turn = roll() * Math.PI * 2;
        const far = size * (0.25 + roll() * 0.55);
        out += leaf(left + Math.cos(turn) * far, top + Math.sin(turn) * far, at % 2 ? 0x9be070 : 0x3a9140);
      }
    }
  }
  return out;
}

export const cloud = (x: number, y: number, size: number, alpha = 0.9): string =>
  `<g transform="translate(${x} ${y}) scale(${size / 100})" fill="#fff" opacity="${alpha}"><circle cx="26" cy="40" r="20"/><circle cx="50" cy="28" r="26"/><circle cx="76" cy="40" r="20"/><rect x="10" y="40" width="82" height="20" rx="10"/></g>`;
