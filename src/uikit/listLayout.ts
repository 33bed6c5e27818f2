import type { Align, ListDef, VAlign } from './PackageFile';
import { alignBy } from './text/layout';

export interface ArrangeOptions {
  layout: NonNullable<ListDef['layout']>;
  /** Items in a line of a flow; 0: as many as fit. */
  columns: number;
  gap: readonly [x: number, y: number];
  /** Room before the first and behind the last item: top, right, bottom, left. */
  margin: readonly [number, number, number, number];
  align: Align;
  valign: VAlign;
  viewWidth: number;
  viewHeight: number;
}

/** Where the items of a list stand; the numbers of items never decrease along the direction in which it scrolls. */
export interface Places {
  x: number[];
  y: number[];
  width: number;
  height: number;
}

interface Size {
  w: number;
  h: number;
}

/**
 * Puts items in lines. A column has one item in each line, a row has all in one; flows break. Sideways flows are the
 * same with x and y exchanged.
 */
export function arrange(sizes: readonly Size[], o: ArrangeOptions): Places {
  const sideways = o.layout === 'flowx';
  const [top, right, bottom, left] = o.margin;
  const along = sideways ? 'h' : 'w';
  const across = sideways ? 'w' : 'h';
  const gapAlong = sideways ? o.gap[1] : o.gap[0];
  const gapAcross = sideways ? o.gap[0] : o.gap[1];
  const room = sideways ? o.viewHeight - top - bottom : o.viewWidth - left - right;
  const most = o.layout === 'row' ? Infinity : o.layout === 'column' ? 1 : o.columns || Infinity;
  const breaks = o.layout !== 'row' && o.layout !== 'column' && !o.columns;

  const a: number[] = [];
  const b: number[] = [];
  let lineStart = 0;
  let at = 0;
  let thick = 0;
  let line = 0;
  let widest = 0;
  const endLine = (end: number): void => {
    const taken = at - gapAlong;
    widest = Math.max(widest, taken);
    const side = sideways ? o.valign : o.align;
    const shift = taken < room ? alignBy(side, room, taken) : 0;
    for (let i = lineStart; i < end; i++) a[i] = (a[i] ?? 0) + shift;
  };
  sizes.forEach((size, i) => {
    const full = i - lineStart >= most || (breaks && i > lineStart && at + size[along] > room + 0.5);
    if (full) {
      endLine(i);
      line += thick + gapAcross;
      lineStart = i;
      at = 0;
      thick = 0;
    }
    a.push(at);
    b.push(line);
    at += size[along] + gapAlong;
    thick = Math.max(thick, size[across]);
  });
  if (sizes.length > 0) endLine(sizes.length);
  const deep = sizes.length > 0 ? line + thick : 0;
  const roomAcross = sideways ? o.viewWidth - left - right : o.viewHeight - top - bottom;
  const down = deep < roomAcross ? alignBy(sideways ? o.align : o.valign, roomAcross, deep) : 0;
  const x = (sideways ? b : a).map((value) => value + left + (sideways ? down : 0));
  const y = (sideways ? a : b).map((value) => value + top + (sideways ? 0 : down));
  return {
    x,
    y,
    width: left + right + (sideways ? deep : widest),
    height: top + bottom + (sideways ? widest : deep),
  };
}
