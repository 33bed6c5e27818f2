import { MeshGeometry } from 'pixi.js';

/** Radii, clockwise from the top left corner. */
export type Corners = readonly [number, number, number, number];

/** Straight pieces in a quarter of a circle. */
const PIECES = 8;

/** A rectangle with round corners, from (0, 0) to (1, 1), to be stretched to the size given. */
export function roundedGeometry(width: number, height: number, corners: Corners): MeshGeometry {
  const points = corners.flatMap((radius, corner) => {
    const [across, down] = [Math.min(0.5, radius / width || 0), Math.min(0.5, radius / height || 0)];
    const x = corner === 0 || corner === 3 ? across : 1 - across;
    const y = corner < 2 ? down : 1 - down;
    return Array.from({ length: radius > 0 ? PIECES + 1 : 1 }, (_, piece) => {
      const angle = ((2 + corner + piece / PIECES) * Math.PI) / 2;
      return [x + across * Math.cos(angle), y + down * Math.sin(angle)];
    });
  });
  const fan = points.slice(2).flatMap((_, at) => [0, at + 1, at + 2]);
  const uvs = Float32Array.from(points.flat());
  return new MeshGeometry({ positions: uvs.slice(), uvs, indices: Uint32Array.from(fan) });
}
