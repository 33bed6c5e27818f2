/**
 * Where the roads lie on the screen, below the yard and the buildings. These keep their size on every screen, which the
 * background does not.
 */
export const ROADS = {
  /** From the buildings to the yard and to the road out. */
  Ways: { x: 130, y: 380, width: 460, height: 880 },
  WayOut: { x: 330, y: 930, width: 110, height: 910 },
} as const;

/** The yard with its rails. */
export const YARD = { x: 0, y: 460, width: 800, height: 670 } as const;

/** The point of a slot that rolls on its rails, from the slot's corner. */
export const ON_RAILS = { x: 130, y: 128 } as const;

/**
 * How far each slot's rails lie below the slot's own way. The ways are so close that loads, carts and heads on them would
 * hide each other.
 */
export const RAILS_LOWER = [-72, -45, -8, 24, 56] as const;

/** The corner of a rail's time, from the slot's corner when its resource is at the owner's end: beside the buffer. */
export const TIME_AT = { x: -3, y: 192 } as const;
