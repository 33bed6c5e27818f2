/**
 * The pen that all figures are drawn with: shapes with a dark line, light from the upper left and a shadow at the lower
 * right. Everything answers SVG. The width of the line is inherited: the build sets it, so that it is the same in all
 * sizes.
 */

/** The colour of every line and outline. */
export const INK = 0x38200f;

export const hex = (colour: number): string => `#${colour.toString(16).padStart(6, '0')}`;

const channels = (make: (bits: number) => number): number =>
  [16, 8, 0].reduce((sum, bits) => sum | (Math.round(make(bits)) << bits), 0);

/** `part` of the way from one colour to another. */
export const mix = (from: number, to: number, part: number): number =>
  channels((bits) => ((from >> bits) & 255) * (1 - part) + ((to >> bits) & 255) * part);

export const times = (one: number, other: number): number =>
  channels((bits) => (((one >> bits) & 255) * ((other >> bits) & 255)) / 255);

/** The colour in shadow: darker and richer, never grey. */
export const shaded = (colour: number): number =>
  channels((bits) => 255 * (((colour >> bits) & 255) / 255) ** 1.4 * (bits === 0 ? 0.92 : 0.86));

export const lit = (colour: number): number => mix(colour, 0xfffde8, 0.34);

const short = (value: number): number => Math.round(value * 10) / 10;

/** Equal shapes get equal ids, so a picture's text, and with it the build's cache, does not depend on the order. */
function idOf(text: string): string {
  let hash = 5381;
  for (let at = 0; at < text.length; at++) hash = (Math.imul(hash, 33) ^ text.charCodeAt(at)) >>> 0;
  return `p${hash.toString(36)}`;
}

const LINE = `stroke="${hex(INK)}" stroke-linejoin="round" stroke-linecap="round"`;

// Outlines, as path data.

export const oval = (x: number, y: number, rx: number, ry = rx): string =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;

export const box = (x: number, y: number, w: number, h: number, r = 3): string =>
  `M${x + r} ${y}h${w - 2 * r}q${r} 0 ${r} ${r}v${h - 2 * r}q0 ${r} ${-r} ${r}h${2 * r - w}q${-r} 0 ${-r} ${-r}v${2 * r - h}q0 ${-r} ${r} ${-r}z`;

const onOval = (x: number, y: number, rx: number, ry: number, part: number): string =>
  `${short(x + rx * Math.sin(part * 2 * Math.PI))} ${short(y - ry * Math.cos(part * 2 * Math.PI))}`;

/** A star, or with many points a thorny skin. */
export const burst = (x: number, y: number, inner: number, outer: number, points: number): string =>
  `M${Array.from({ length: points * 2 }, (_, at) => {
    const reach = at % 2 ? inner : outer;
    return onOval(x, y, reach, reach, at / points / 2);
  }).join('L')}z`;

/** An oval with a bumpy edge: a cloud, a bush, a blossom. */
export function puffy(x: number, y: number, rx: number, ry: number, bumps: number): string {
  const chord = (at: number): number => {
    const angle = ((at + 1) / bumps) * 2 * Math.PI;
    return 2 * Math.sin(Math.PI / bumps) * Math.hypot(rx * Math.cos(angle), ry * Math.sin(angle));
  };
  const arcs = Array.from({ length: bumps }, (_, at) => {
    const r = short(chord(at) * 0.6);
    return `A${r} ${r} 0 0 1 ${onOval(x, y, rx, ry, (at + 1.5) / bumps)}`;
  });
  return `M${onOval(x, y, rx, ry, 0.5 / bumps)}${arcs.join('')}z`;
}

// What is drawn.

/** A solid shape. `depth` is the width of its shadow; `marks` are painted on it and end at its edge. */
export function form(path: string, colour: number, depth = 5, marks = ''): string {
  const id = idOf(path + colour);
  return (
    `<clipPath id="${id}"><path d="${path}"/></clipPath>` +
    `<linearGradient id="${id}g" x2=".3" y2="1"><stop stop-color="${hex(lit(colour))}"/><stop offset=".6" stop-color="${hex(colour)}"/></linearGradient>` +
    `<path d="${path}" fill="${hex(shaded(colour))}"/>` +
    `<g clip-path="url(#${id})"><path d="${path}" transform="translate(${short(-depth * 0.7)} ${-depth})" fill="url(#${id}g)"/>${marks}</g>` +
    `<path d="${path}" fill="none" ${LINE}/>`
  );
}

/** A small shape: one colour and the line. */
export const chip = (path: string, colour: number): string => `<path d="${path}" fill="${hex(colour)}" ${LINE}/>`;

/** Colour without a line. */
export const paint = (path: string, colour: number, alpha = 1): string =>
  `<path d="${path}" fill="${hex(colour)}"${alpha < 1 ? ` fill-opacity="${alpha}"` : ''}/>`;

export const line = (path: string, width = 2, colour = INK, alpha = 1): string =>
  `<path d="${path}" fill="none" stroke="${hex(colour)}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${alpha < 1 ? ` stroke-opacity="${alpha}"` : ''}/>`;

/** A stem, an arm, a handle: a thick line with a dark edge. */
export const limb = (path: string, width: number, colour: number, edge = 1.8): string =>
  line(path, width + 2 * edge) + line(path, width, colour);

export const ball = (x: number, y: number, r: number, colour: number, ry = r): string =>
  form(oval(x, y, r, ry), colour, short(Math.min(5, r * 0.24)));

/** Where the light is mirrored. */
export const gloss = (x: number, y: number, size: number, turn = -35): string =>
  turned(turn, x, y, paint(oval(x, y, size, short(size * 0.46)), 0xffffff, 0.7));

export const glint = (x: number, y: number, r: number, colour = 0xffffff): string =>
  paint(
    `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}z`,
    colour,
  );

/** A leaf or a petal that grows from a point; at `turn` 0 it points up. */
export function leaf(x: number, y: number, length: number, turn: number, colour: number, fat = 0.42): string {
  const w = short(length * fat);
  const [low, high, tip] = [0.15, 0.7, 1].map((part) => short(y - length * part));
  const path = `M${x} ${y}C${x - w} ${low} ${x - w} ${high} ${x} ${tip}C${x + w} ${high} ${x + w} ${low} ${x} ${y}z`;
  const vein = line(`M${x} ${low}V${high}`, 1.4, shaded(shaded(colour)), 0.6);
  return turned(turn, x, y, form(path, colour, short(w * 0.3), vein));
}

/** Keeps its colours when a picture turns the hue of the rest: the gold on a chest. */
export const fast = (...parts: string[]): string =>
  parts.join('').replaceAll(/(fill|stop-color)="#(\w\w)(\w\w)(\w\w)"/g, (_, what: string, ...hexes: string[]) => {
    return `${what}="rgb(${hexes
      .slice(0, 3)
      .map((one) => Number.parseInt(one, 16))
      .join(',')})"`;
  });

// Placing.

export const turned = (degrees: number, x: number, y: number, ...parts: string[]): string =>
  `<g transform="rotate(${degrees} ${x} ${y})">${parts.join('')}</g>`;

/** A drawing of 100 × 100 with its middle at a point, so wide. */
export const put = (x: number, y: number, size: number, ...parts: string[]): string =>
  `<g transform="translate(${x} ${y}) scale(${size / 100}) translate(-50 -50)">${parts.join('')}</g>`;

/** Left and right of the middle of a field of 100. */
export const both = (...parts: string[]): string =>
  `${parts.join('')}<g transform="matrix(-1 0 0 1 100 0)">${parts.join('')}</g>`;

/** So many times around a point. */
export const around = (count: number, x: number, y: number, part: string, first = 0): string =>
  Array.from({ length: count }, (_, at) => turned(short(first + (at * 360) / count), x, y, part)).join('');

/** One drawing of several parts, the first at the back. */
export const drawing = (...parts: string[]): string => parts.join('');

/** Colours that many figures share. */
export const tone = {
  leaf: 0x5cbf3e,
  leafDark: 0x35963f,
  gold: 0xffc62e,
  red: 0xf04a3c,
  wood: 0xbd7c3e,
  steel: 0xc3cfdf,
  iron: 0x66728c,
  cream: 0xfff3d6,
  white: 0xffffff,
  night: 0x3f3a63,
  mouth: 0x7a1a2a,
} as const;
