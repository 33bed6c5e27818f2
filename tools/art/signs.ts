import { readFileSync } from 'node:fs';
import type { Layer } from '../../art/Picture';
import { drawings } from '../../art/drawings';

interface IconSet {
  icons: Record<string, { body: string; width?: number; height?: number }>;
  aliases?: Record<string, { parent: string }>;
  width?: number;
  height?: number;
}

const read = new Map<string, IconSet>();

function iconSet(name: string): IconSet {
  let set = read.get(name);
  if (!set) {
    set = JSON.parse(readFileSync(`node_modules/@iconify-json/${name}/icons.json`, 'utf8')) as IconSet;
    read.set(name, set);
  }
  return set;
}

interface Sign {
  body: string;
  w: number;
  h: number;
}

/** The drawing behind a sign's name; throws when there is none. */
function findSign(name: string): Sign {
  const cut = name.indexOf(':');
  const [prefix, rest] = [name.slice(0, Math.max(0, cut)), name.slice(cut + 1)];
  if (prefix === 'own') {
    const body = drawings[rest];
    if (!body) throw new Error(`art/drawings.ts has no "${rest}"`);
    return { body, w: 100, h: 100 };
  }
  if (prefix === 'word') return wordSign(rest);
  const set = iconSet(prefix === 'game' ? 'game-icons' : 'fluent-emoji');
  const icon = set.icons[rest] ?? set.icons[set.aliases?.[rest]?.parent ?? ''];
  if (!icon) throw new Error(`there is no sign "${name}"${alike(rest, Object.keys(set.icons))}`);
  const [w, h] = [icon.width ?? set.width ?? 16, icon.height ?? set.height ?? 16];
  // Signs of one colour get a dark edge: they must be read on any ground.
  const edge = '<g fill="#3a2418" stroke="#3a2418" stroke-width="40" stroke-linejoin="round">';
  if (prefix === 'game') {
    return { body: `${edge}${icon.body.replaceAll('currentColor', '#3a2418')}</g>${icon.body}`, w: w + 40, h: h + 40 };
  }
  return { body: icon.body, w, h };
}

/** Signs that share a word with a name that does not exist, for the message about it. */
function alike(name: string, names: readonly string[]): string {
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
  return {
    body: `<defs>${shine}</defs><text ${at} ${edge}>${text}</text><text ${at} fill="url(#w)">${text}</text>`,
    w: 100,
    h: 100,
  };
}

/** As the font files name themselves. */
const FAMILIES: Record<string, string> = { KuaiLe: 'ZCOOL KuaiLe', Fredoka: 'Fredoka Light SemiBold' };

/** The layer as an SVG fragment within a picture of w × h; `mark` differs between the layers of one picture. */
export function layerSvg(layer: Layer, w: number, h: number, mark: string): string {
  const sign = findSign(layer.of);
  // Two copies of one sign would share the names of their gradients.
  let body = sign.body
    .replaceAll(/\bid="([^"]+)"/g, `id="${mark}$1"`)
    .replaceAll(/url\(#([^)]+)\)/g, `url(#${mark}$1)`)
    .replaceAll(/href="#([^"]+)"/g, `href="#${mark}$1"`);
  body = recolour(body, layer);
  const side = (layer.size ?? 1) * Math.min(w, h);
  const x = (layer.x ?? 0.5) * w;
  const y = (layer.y ?? 0.5) * h;
  const turns = [`translate(${x} ${y})`];
  if (layer.turn) turns.push(`rotate(${layer.turn})`);
  if (layer.flip) turns.push('scale(-1 1)');
  const scale = side / Math.max(sign.w, sign.h);
  turns.push(`scale(${scale}) translate(${-sign.w / 2} ${-sign.h / 2})`);
  return `<g transform="${turns.join(' ')}"${layer.alpha === undefined ? '' : ` opacity="${layer.alpha}"`}>${body}</g>`;
}

export const hex = (colour: number): string => `#${colour.toString(16).padStart(6, '0')}`;

function recolour(body: string, { hue = 0, sat = 1, light = 1, tint }: Layer): string {
  const tinted = tint === undefined ? body : body.replaceAll('currentColor', hex(tint));
  if (hue === 0 && sat === 1 && light === 1) return tinted;
  return tinted.replaceAll(/#([0-9a-fA-F]{6}|[0-9a-fA-F]{3})\b/g, (_, digits: string) => {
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
  const s = span === 0 ? 0 : span / (1 - Math.abs(2 * l - 1));
  return fromHsl((hue * 60 + turn + 720) % 360, Math.min(1, s * sat), Math.min(1, l * light));
}

function fromHsl(hue: number, s: number, l: number): string {
  const part = (offset: number): number => {
    const k = (offset + hue / 30) % 12;
    return Math.round(255 * (l - s * Math.min(l, 1 - l) * Math.max(-1, Math.min(k - 3, 9 - k, 1))));
  };
  return hex((part(0) << 16) | (part(8) << 8) | part(4));
}
