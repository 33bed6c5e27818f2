/**
 * Where the roads lie on the screen, below the yard and the buildings. These keep their size on every screen, which the
 * background does not.
 */
export const ROADS = {
  /** From the buildings to the yard and to the road out. */
  Ways: { x: 130, y: 380, width: 460, height: 880 },
  WayOut: { x: 330, y: 930, width: 110, height: 910 },
} as const;
