/*
 * Draws the fishing tools in the colours of their skins, together with the angler, his boat and a
 * few other pieces of the scene, as inner SVG text by name. `LOOKS` lists each tool first without
 * a skin and then once for each entry of `SKINS`. `drawingsOf` turns a look into named drawings by
 * way of `rod`, `spool` or `float`, and `tackleDrawings` gathers them beside the pieces that have
 * no skins.
 */
import { SKINS, Tool } from '../../config/item/species';
import { hex } from '../scenes/land';

// The angler, his boat and his tools, on fields of 100 × 100. A tool is drawn once for each of its skins.

type Colors = readonly [number, number];

/**
 * The dark outline as attributes. The width is in units of the drawing, so it grows or shrinks
 * with any scale around it.
 */
const edge = (width: number): string =>
  `stroke="#3a2418" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"`;

/**
 * `rod` strokes this twice, dark at 4 and wood at 2.5, which leaves a rim of 0.75 on each side.
 * The rings repeat the curve by hand because the round caps set here would lengthen each dash, so
 * both copies of the curve must change together. `TIP` in art/fishing/rigs.ts counts on the upper
 * end, 96 across and 95 up; move it and the line no longer hangs from the rod's tip.
 */
const SHAFT = 'd="M5 95Q40 40 96 5" fill="none" stroke-linecap="round"';

/** From the lower left corner to the upper right one; `thick` for an icon. */
const rod = ([wood, rings]: Colors, thick = 1): string =>
  `<path ${SHAFT} stroke="#3a2418" stroke-width="${4 * thick}"/><path ${SHAFT} stroke="${hex(wood)}" stroke-width="${2.5 * thick}"/>` +
  `<path d="M5 95Q40 40 96 5" fill="none" stroke="${hex(rings)}" stroke-width="${2.5 * thick}" stroke-dasharray="4 9"/>` +
  `<circle cx="22" cy="79" r="${3 + 2 * thick}" fill="${hex(rings)}" ${edge(thick)}/><circle cx="22" cy="79" r="${1.6 * thick}" fill="#fff6d8"/>`;

/**
 * The rims come last to cover the ends of the thread, which reaches 3 units under each of them.
 * The last curve of the glint is the loose end of the line, hanging down at the right.
 */
const spool = ([thread, glint]: Colors): string =>
  `<rect x="26" y="20" width="48" height="60" fill="${hex(thread)}" ${edge(3)}/>` +
  `<path d="M28 36l44-6M28 50l44-6M28 64l44-6M74 60q20 4 16 30" fill="none" stroke="${hex(glint)}" stroke-width="4" stroke-linecap="round"/>` +
  `<g fill="#d9a25c" ${edge(3)}><rect x="16" y="10" width="68" height="13" rx="6"/><rect x="16" y="77" width="68" height="13" rx="6"/></g>`;

/**
 * The lower colour fills the whole ball, then the upper one covers its top half with an edge that
 * sags 6 units in the middle. The ball's outline is drawn again without a fill, so that it lies
 * over both colours. The stick comes first, and its foot disappears behind the ball.
 */
const float = ([top, bottom]: Colors): string =>
  `<rect x="45" y="4" width="10" height="30" rx="5" fill="${hex(top)}" ${edge(4)}/><circle cx="50" cy="60" r="33" fill="${hex(bottom)}"/>` +
  `<path d="M17 60a33 33 0 0 1 66 0q-33 12-66 0z" fill="${hex(top)}" ${edge(3)}/><circle cx="50" cy="60" r="33" fill="none" ${edge(4)}/>` +
  '<ellipse cx="38" cy="43" rx="9" ry="5" fill="#fff" fill-opacity=".55" transform="rotate(-30 38 43)"/>';

/** The tools that can be seen on the angler, without a skin. */
const PLAIN = {
  [Tool.Rod]: [0xb97a3c, 0x7a4a1e],
  [Tool.Line]: [0xffffff, 0xbfe0f2],
  [Tool.Float]: [0xf0483a, 0xffffff],
} as const;

/**
 * One tool in one set of colours; tool and skin together make the name of its drawing.
 */
export interface Look {
  tool: Tool;
  /** The skin's number, 0 for none. */
  skin: number;
  /**
   * What the pair means depends on the tool: wood and rings for the rod, thread and glint for the
   * line, top and bottom for the float.
   */
  colors: Colors;
}

/**
 * A skin's number is its place in `SKINS` plus one, counted through all tools and not anew for
 * each. The first entry is skin 1 whatever its tool, and an entry put in the middle renumbers, and
 * so renames, the drawings of all that follow.
 */
export const LOOKS: readonly Look[] = [
  ...([Tool.Rod, Tool.Line, Tool.Float] as const).map((tool) => ({ tool, skin: 0, colors: PLAIN[tool] })),
  ...SKINS.map(({ tool, colors }, at) => ({ tool, skin: at + 1, colors })),
];

/**
 * Returns a list because a rod has two drawings and the others one; `flatMap` joins the lists into
 * entries for `Object.fromEntries`. A tool that is neither line nor float is drawn as a rod.
 */
function drawingsOf({ tool, skin, colors }: Look): [string, string][] {
  if (tool === Tool.Line) return [[`tackle${tool}-${skin}`, spool(colors)]];
  if (tool === Tool.Float) return [[`tackle${tool}-${skin}`, float(colors)]];
  // The icon's shaft is 11.2 wide, and its round ends would run past the field, to about 101.6 at
  // the right. Scaling by .88 and moving by 6 keeps it centred, since 6 + 88 + 6 is 100. The
  // second drawing, `rod3` for skin 3, is the thin one at full size.
  return [
    [`tackle${tool}-${skin}`, `<g transform="translate(6 6) scale(.88)">${rod(colors, 2.8)}</g>`],
    [`rod${skin}`, rod(colors)],
  ];
}

/** "own:tackle<tool>-<skin>" is a tool's icon. */
export const tackleDrawings: Record<string, string> = {
  ...Object.fromEntries(LOOKS.flatMap(drawingsOf)),
  angler:
    `<path d="M50 24Q40 4 30 6q2 12 14 18M50 24Q50 2 60 2q4 12-6 22M52 24Q66 8 76 14q-6 10-22 12" fill="#6fc04a" ${edge(1.6)}/>` +
    `<path d="M50 34C80 34 88 58 82 76S62 98 50 98 24 94 18 76 20 34 50 34z" fill="#fff3e6" ${edge(1.8)}/><path d="M50 35C70 35 80 46 83 58 62 50 38 50 17 58 20 46 30 35 50 35z" fill="#e87ab0"/>` +
    `<path d="M6 44Q50 24 94 44 88 53 76 48 50 42 24 48 12 53 6 44z" fill="#e8b44c" ${edge(1.8)}/><path d="M28 38Q30 20 50 20T72 38Q50 32 28 38z" fill="#f6d270" ${edge(1.8)}/><path d="M29.5 33Q50 27 70.5 33L71.5 37.5Q50 31.5 28.5 37.5z" fill="#d8483a"/>`,
  hand: `<circle cx="50" cy="50" r="42" fill="#fff3e6" ${edge(9)}/>`,
  boat:
    `<path d="M2 36Q50 46 98 33 94 58 78 65H20Q6 58 2 36z" fill="#b9743a" ${edge(1.2)}/><path d="M7 50Q50 58 93 48M13 59Q50 64 87 58" fill="none" stroke="#8a5226" stroke-width=".9"/>` +
    `<path d="M1 35Q50 45 99 32l-1 5Q50 50 2 40z" fill="#e8a85c" ${edge(1.2)}/><circle cx="72" cy="52" r="5" fill="none" stroke="#3a2418" stroke-width="4.6"/><circle cx="72" cy="52" r="5" fill="none" stroke="#fff" stroke-width="3"/><circle cx="72" cy="52" r="5" fill="none" stroke="#f0483a" stroke-width="3" stroke-dasharray="3.93"/>` +
    '<path d="M10 64q5-4 10 0t10 0 10 0 10 0 10 0 10 0 10 0 10 0" fill="none" stroke="#fff" stroke-opacity=".85" stroke-width="2.4" stroke-linecap="round"/>',
  wave: '<path d="M4 52q11-11 23 0t23 0 23 0 23 0" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round"/>',
  fishShadow: '<path d="M96 50Q70 28 30 46L6 34q8 16 0 32l24-12q40 18 66-4z" fill="#0a2a4a"/>',
  tank:
    `<path d="M28 14h44l-3 8Q94 36 90 62T66 92H34Q14 88 10 62T31 22z" fill="#e0f6ff" ${edge(3)}/><path d="M16 42q17-7 34 0t34 0Q94 78 65 89H35Q6 78 16 42z" fill="#5ac0f0"/>` +
    '<path d="M22 81q28-9 56 0-5 6-13 8H35q-8-2-13-8z" fill="#ecd8a6"/>',
};
