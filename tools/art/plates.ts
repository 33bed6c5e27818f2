/*
 * Builds plates as SVG from closed paths laid over each other. `plateSvg` paints from back to
 * front, so the order in which parts are pushed decides what stays visible. The shapes get their
 * path data from `outline`, and `skinSvg` uses the same painting for the smallest useful size of a
 * skin.
 */
import { hex } from '../../art/pen';
import { type Plate, type SkinName, skinBorder, skins } from '../../art/theme';

/** A plate of any size as SVG; the build draws each one just large enough for its corners. */
export function plateSvg(plate: Plate, w: number, h: number): string {
  const base = plate.base?.height ?? 0;
  const edge = plate.edge?.width ?? 0;
  const bodyH = h - base;
  const inner: Box = {
    x: edge,
    y: edge,
    w: w - 2 * edge,
    h: bodyH - 2 * edge,
    r: Math.max(0, plate.radius - edge),
  };
  const parts: string[] = [];
  // Painted over the full height; the body then covers all but the lowest `base` units.
  if (plate.base) parts.push(shape({ x: 0, y: 0, w, h, r: plate.radius }, plate.corners, fill(plate.base.color)));
  if (plate.edge) {
    // Two outlines in one path with the even-odd rule leave a hole, so the edge's colour does not
    // show through a translucent body.
    const ring = `${outline({ x: 0, y: 0, w, h: bodyH, r: plate.radius }, plate.corners)}${outline(inner, plate.corners)}`;
    parts.push(`<path fill-rule="evenodd" d="${ring}" ${fill(plate.edge.color)}/>`);
  }
  const opacity = plate.opacity === undefined ? '' : ` fill-opacity="${plate.opacity}"`;
  if (opacity !== ' fill-opacity="0"')
    parts.push(shape(inner, plate.corners, fill(plate.sunk ?? plate.fill) + opacity));
  // The whole body has the sunk colour by now. The fill starts 4 units lower, which leaves a strip
  // of it along the top.
  if (plate.sunk !== undefined) {
    const lower = { ...inner, y: inner.y + 4, h: inner.h - 4 };
    parts.push(shape(lower, plate.corners, fill(plate.fill)));
  }
  if (plate.rim) {
    const side = Math.max(3, plate.radius * 0.42);
    const rim = {
      x: inner.x + side,
      y: inner.y + 4,
      w: inner.w - 2 * side,
      h: plate.rim.height,
      r: plate.rim.height / 2,
    };
    parts.push(shape(rim, undefined, fill(plate.rim.color)));
  }
  if (plate.line) {
    const { inset, width } = plate.line;
    // A stroke lies half on either side of its path: with an inset of 3 and a width of 2 the path
    // runs at 4, and the stroke covers 3 to 5.
    const at = inset + width / 2;
    const line = {
      x: inner.x + at,
      y: inner.y + at,
      w: inner.w - 2 * at,
      h: inner.h - 2 * at,
      r: Math.max(2, inner.r - at),
    };
    parts.push(shape(line, plate.corners, `fill="none" stroke="${hex(plate.line.color)}" stroke-width="${width}"`));
  }
  return parts.join('');
}

interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
  r: number;
}

const fill = (colour: number): string => `fill="${hex(colour)}"`;

function shape(box: Box, corners: Plate['corners'], paint: string): string {
  return `<path d="${outline(box, corners)}" ${paint}/>`;
}

/**
 * Runs clockwise from the top left, and `corners` has the same order. A radius is at most half of
 * the shorter side: a box of 100 × 40 with a radius of 30 gets 20, and so round ends.
 */
function outline({ x, y, w, h, r }: Box, corners: Plate['corners'] = [true, true, true, true]): string {
  const [a, b, c, d] = corners.map((round) => (round ? Math.min(r, w / 2, h / 2) : 0)) as [
    number,
    number,
    number,
    number,
  ];
  const arc = (size: number, dx: number, dy: number): string => `a${size} ${size} 0 0 1 ${dx * size} ${dy * size}`;
  return (
    `M${x + a} ${y}H${x + w - b}${arc(b, 1, 1)}V${y + h - c}${arc(c, -1, 1)}` +
    `H${x + d}${arc(d, -1, -1)}V${y + a}${arc(a, 1, -1)}Z`
  );
}

/** A skin's picture: its corners and a few pixels between them. */
export function skinSvg(name: SkinName): {
  svg: string;
  w: number;
  h: number;
  border: [number, number, number, number];
} {
  // The order is left, top, right, bottom. With 12 on all sides the picture is 28 × 28, and the 4
  // units in the middle are what can be stretched.
  const border = skinBorder(name);
  const w = border[0] + border[2] + 4;
  const h = border[1] + border[3] + 4;
  return { svg: plateSvg(skins[name], w, h), w, h, border };
}
