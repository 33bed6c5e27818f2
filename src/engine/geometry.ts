export interface Vec {
  x: number;
  y: number;
}

/** From the bottom left corner (y up) or the top left one (y down): the tests below hold for both. */
export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** An affine map: x' = a x + c y + tx, y' = b x + d y + ty. */
export interface Matrix {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
}

export const matrix = (): Matrix => ({ a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 });

export function applyMatrix<T extends Vec>(m: Matrix, x: number, y: number, out: T): T {
  out.x = m.a * x + m.c * y + m.tx;
  out.y = m.b * x + m.d * y + m.ty;
  return out;
}

export function applyInverse<T extends Vec>(m: Matrix, x: number, y: number, out: T): T {
  const det = m.a * m.d - m.b * m.c;
  const dx = x - m.tx;
  const dy = y - m.ty;
  if (det === 0) {
    out.x = NaN;
    out.y = NaN;
  } else {
    out.x = (m.d * dx - m.c * dy) / det;
    out.y = (m.a * dy - m.b * dx) / det;
  }
  return out;
}

/** Edges that touch count as overlap: a range without width still finds what stands on it. */
export function rectsTouch(a: Rect, b: Rect): boolean {
  return a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;
}

export function rectHolds(r: Rect, x: number, y: number): boolean {
  return x >= r.x && x <= r.x + r.width && y >= r.y && y <= r.y + r.height;
}

export function circleTouchesRect(x: number, y: number, radius: number, r: Rect): boolean {
  const dx = x - Math.max(r.x, Math.min(x, r.x + r.width));
  const dy = y - Math.max(r.y, Math.min(y, r.y + r.height));
  return dx * dx + dy * dy <= radius * radius;
}

/** Whether a rectangle and a convex polygon touch: no line along an edge of either separates them. */
export function rectTouchesPolygon(r: Rect, points: readonly Vec[]): boolean {
  let left = Infinity;
  let right = -Infinity;
  let low = Infinity;
  let high = -Infinity;
  for (const p of points) {
    if (p.x < left) left = p.x;
    if (p.x > right) right = p.x;
    if (p.y < low) low = p.y;
    if (p.y > high) high = p.y;
  }
  if (left > r.x + r.width || right < r.x || low > r.y + r.height || high < r.y) return false;
  for (let i = 0; i < points.length; i++) {
    const p = points[i] as Vec;
    const q = points[(i + 1) % points.length] as Vec;
    if (separates(q.y - p.y, p.x - q.x, r, points)) return false;
  }
  return true;
}

function separates(nx: number, ny: number, r: Rect, points: readonly Vec[]): boolean {
  let low = Infinity;
  let high = -Infinity;
  for (const p of points) {
    const at = p.x * nx + p.y * ny;
    if (at < low) low = at;
    if (at > high) high = at;
  }
  const x2 = r.x + r.width;
  const y2 = r.y + r.height;
  const near = Math.min(r.x * nx, x2 * nx) + Math.min(r.y * ny, y2 * ny);
  const far = Math.max(r.x * nx, x2 * nx) + Math.max(r.y * ny, y2 * ny);
  return near > high || far < low;
}

/** The upright rectangle around a rectangle carried through a matrix. */
export function boundsOf<T extends Rect>(m: Matrix, r: Rect, out: T): T {
  const w = r.width;
  const h = r.height;
  const x = m.a * r.x + m.c * r.y + m.tx;
  const y = m.b * r.x + m.d * r.y + m.ty;
  out.x = x + Math.min(0, m.a * w) + Math.min(0, m.c * h);
  out.y = y + Math.min(0, m.b * w) + Math.min(0, m.d * h);
  out.width = Math.abs(m.a * w) + Math.abs(m.c * h);
  out.height = Math.abs(m.b * w) + Math.abs(m.d * h);
  return out;
}
