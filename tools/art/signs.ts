/*
 * Turns one layer of a picture into an SVG fragment. The layer's name leads to a sign, which is a
 * body of SVG with its own size; that body gets unique ids, then its colours, then its place in
 * the picture, and at the end an outline where one is wanted. The icon set is read from disk once,
 * when a name first needs it, and is kept for all later layers.
 */
import { readFileSync } from 'node:fs';
import { drawings } from '../../art/drawings';
import { faces } from '../../art/figures/faces';
import { redrawn } from '../../art/figures/redrawn';
import { hex, INK, times } from '../../art/pen';
import type { Layer } from '../../art/Picture';
import { hasLine, isLight, outlined } from './outline';

/**
 * The width and height of the set apply to icons that have none of their own.
 */
interface IconSet {
  icons: Record<string, { body: string; width?: number; height?: number }>;
  aliases?: Record<string, { parent: string }>;
  width?: number;
  height?: number;
}

let emoji: IconSet | undefined;

function iconSet(): IconSet {
  emoji ??= JSON.parse(readFileSync('node_modules/@iconify-json/fluent-emoji/icons.json', 'utf8')) as IconSet;
  return emoji;
}

interface Sign {
  body: string;
  w: number;
  h: number;
  /** It needs no outline, or has its own. */
  bare?: boolean;
}

/** The drawing behind a sign's name; throws when there is none. */
function findSign({ of: name }: Layer): Sign {
  // A name without a colon gives -1 here, so the prefix is empty and the rest is the whole name;
  // "own:tree" gives "own" and "tree".
  const cut = name.indexOf(':');
  const [prefix, rest] = [name.slice(0, Math.max(0, cut)), name.slice(cut + 1)];
  if (prefix === 'own') {
    const body = drawings[rest];
    if (!body) throw new Error(`art/drawings.ts has no "${rest}"`);
    return { body, w: 100, h: 100, bare: rest in faces || isLight(body) };
  }
  // This is looked up by the full name and before the icon set, so a redrawn sign replaces the
  // icon of the same name.
  const ours = redrawn[name];
  if (ours) return { body: ours, w: 100, h: 100 };
  if (prefix === 'word') return wordSign(rest);
  const set = iconSet();
  // An alias is followed for one step, to its parent.
  const icon = set.icons[name] ?? set.icons[set.aliases?.[name]?.parent ?? ''];
  if (!icon) throw new Error(`there is no sign "${name}"${alike(name, Object.keys(set.icons))}`);
  return { body: icon.body, w: icon.width ?? set.width ?? 16, h: icon.height ?? set.height ?? 16 };
}

/** Signs that share a word with a name that does not exist, for the message about it. */
function alike(name: string, names: readonly string[]): string {
  // Words of one or two letters are left out, since they would match too many names.
  const words = new Set(name.split('-').filter((word) => word.length > 2));
  const found = names.filter((one) => one.split('-').some((word) => words.has(word)));
  return found.length > 0 ? `; there are ${found.slice(0, 12).join(', ')}` : '';
}

/** "Font:text" in bold letters with a dark edge. */
function wordSign(word: string): Sign {
  const [font, text] = word.split(':') as [string, string];
  const at = `x="50" y="60" font-family="${FAMILIES[font]}" font-size="26" text-anchor="middle"`;
  const edge = 'stroke-linejoin="round" stroke="#7a2f10" fill="#7a2f10" stroke-width="5"';
  const shine =
    '<linearGradient id="w" x2="0" y2="1"><stop offset=".2" stop-color="#fff9c8"/><stop offset="1" stop-color="#ffb01f"/></linearGradient>';
  // The text is there twice: the thick stroke first, then the gradient on top, which covers the
  // half of the stroke that lies inside the letters.
  return {
    body: `<defs>${shine}</defs><text ${at} ${edge}>${text}</text><text ${at} fill="url(#w)">${text}</text>`,
    w: 100,
    h: 100,
    bare: true,
  };
}

/** As the font files name themselves. */
const FAMILIES: Record<string, string> = { KuaiLe: 'ZCOOL KuaiLe', Fredoka: 'Fredoka Light SemiBold' };

/** The layer as an SVG fragment within a picture of w × h; `mark` differs between the layers of one picture. */
export function layerSvg(layer: Layer, w: number, h: number, outline: number, mark: string): string {
  const sign = findSign(layer);
  // Two copies of one sign would share the names of their gradients.
  let body = sign.body
    .replaceAll(/\bid="([^"]+)"/g, `id="${mark}$1"`)
    .replaceAll(/url\(#([^)]+)\)/g, `url(#${mark}$1)`)
    .replaceAll(/href="#([^"]+)"/g, `href="#${mark}$1"`);
  // Colours are changed in the text of the body, while the tests for a line below look at the sign
  // as it was before.
  body = recolour(body, layer);
  // The size is a share of the picture's shorter side: 0.5 in a picture of 200 × 100 gives 50, and
  // a sign of 100 × 100 is then scaled by 0.5.
  const side = (layer.size ?? 1) * Math.min(w, h);
  const x = (layer.x ?? 0.5) * w;
  const y = (layer.y ?? 0.5) * h;
  const turns = [`translate(${x} ${y})`];
  if (layer.turn) turns.push(`rotate(${layer.turn})`);
  if (layer.flip) turns.push('scale(-1 1)');
  const scale = side / Math.max(sign.w, sign.h);
  // SVG applies the last transform first: the sign is centred on the origin and scaled, then
  // mirrored, turned and moved to its place. In another order it would turn about its corner.
  turns.push(`scale(${scale}) translate(${-sign.w / 2} ${-sign.h / 2})`);
  // What is small in its picture has a finer line.
  const width = outline * Math.min(1, side / Math.min(w, h, 200)) ** 0.6;
  const lined = hasLine(sign.body);
  // The group's scale also applies to its strokes, so the width is divided by it to come out the
  // same for signs of any size.
  const pen = lined ? ` stroke-width="${((width * 0.8) / scale).toFixed(2)}"` : '';
  const placed = `<g transform="${turns.join(' ')}"${pen}>${body}</g>`;
  // A layer with an opacity returns here, so it gets no outline even if it asks for an edge.
  if (layer.alpha !== undefined) return `<g opacity="${layer.alpha}">${placed}</g>`;
  if (!(layer.edge ?? !sign.bare)) return placed;
  // The corners of a turned square are about 0.71 of its side away from the middle, hence the
  // larger factor for turned layers.
  return outlined(placed, width * (lined ? 0.55 : 1.4), x, y, side * (layer.turn ? 0.72 : 0.56), `${mark}edge`);
}

function recolour(body: string, { hue = 0, sat = 1, light = 1, tint, dye }: Layer): string {
  // The tint goes in first, so a dye then multiplies it like the sign's other colours. Colours
  // equal to the ink keep their value under a dye.
  const own = tint === undefined ? body : body.replaceAll('currentColor', hex(tint));
  const tinted =
    dye === undefined
      ? own
      : own.replaceAll(/#([0-9a-f]{6})\b/g, (all, digits: string) =>
          all === hex(INK) ? all : hex(times(Number.parseInt(digits, 16), dye)),
        );
  if (hue === 0 && sat === 1 && light === 1) return tinted;
  return tinted.replaceAll(/#([0-9a-fA-F]{6}|[0-9a-fA-F]{3})\b/g, (_, digits: string) => {
    // Short colours are written out before they are parsed: "f80" becomes "ff8800".
    const full = digits.length === 3 ? [...digits].map((digit) => digit + digit).join('') : digits;
    return shift(Number.parseInt(full, 16), hue, sat, light);
  });
}

/** Turns hue, colourfulness and light of one colour. */
function shift(colour: number, turn: number, sat: number, light: number): string {
  const [r, g, b] = [(colour >> 16) / 255, ((colour >> 8) & 255) / 255, (colour & 255) / 255];
  const max = Math.max(r, g, b);
  const min = Math.min(r, g, b);
  const span = max - min;
  let hue = 0;
  if (span > 0) {
    if (max === r) hue = ((g - b) / span) % 6;
    else if (max === g) hue = (b - r) / span + 2;
    else hue = (r - g) / span + 4;
  }
  const l = (max + min) / 2;
  // Greys have no span. Without this case black and white would divide zero by zero.
  const s = span === 0 ? 0 : span / (1 - Math.abs(2 * l - 1));
  // The hue can be negative here, and % keeps the sign; adding 720 first avoids that for the usual
  // turns. Pure red turned by 120 arrives as hue 120 with s 1 and l 0.5, which is pure green.
  return fromHsl((hue * 60 + turn + 720) % 360, Math.min(1, s * sat), Math.min(1, l * light));
}

function fromHsl(hue: number, s: number, l: number): string {
  const part = (offset: number): number => {
    const k = (offset + hue / 30) % 12;
    return Math.round(255 * (l - s * Math.min(l, 1 - l) * Math.max(-1, Math.min(k - 3, 9 - k, 1))));
  };
  return hex((part(0) << 16) | (part(8) << 8) | part(4));
}
