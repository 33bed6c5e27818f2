import type { Plate } from './theme';

/**
 * What a picture is made of: layers of signs, from the back to the front. One sign alone is enough for most.
 *
 * A sign is an emoji of fluent-emoji ("sunflower") or one of our own drawings ("own:smile", see `drawings.ts`).
 */
export interface Layer {
  of: string;
  /** The middle of the layer, as parts of the picture from its upper left corner; 0.5 unless given. */
  x?: number;
  y?: number;
  /** Width as a part of the picture's; 1 unless given. */
  size?: number;
  /** Degrees, clockwise. */
  turn?: number;
  flip?: boolean;
  /** Turns all colours around the colour wheel, in degrees. */
  hue?: number;
  /** More or less colour and light: 1 leaves them. */
  sat?: number;
  light?: number;
  /** The colour of drawings that leave it to the picture, such as frames. */
  tint?: number;
  /** Multiplies all its colours, as a tint does in the game. */
  dye?: number;
  /** What is given an alpha has no outline. */
  alpha?: number;
  /** Whether it gets the dark outline; all but white shapes, light and faces do by themselves. */
  edge?: boolean;
}

export interface Picture {
  layers: Layer[];
  /** SVG behind all layers, in the picture's own size. */
  ground?: string;
  /** A plate behind the layers. A plate alone keeps its corners when it is stretched. */
  plate?: Plate;
  /** Width and height on the 800 × 1600 screen; its folder's usual size if absent. */
  size?: [number, number];
  /** The same picture under further names. */
  also?: string[];
  /** Keeps its empty edges on the sheet: a mesh that is drawn with it would show its neighbours there. */
  whole?: boolean;
  /** The width of its outline, where it is not to follow from its size. */
  outline?: number;
  /** False: none of its layers gets the outline. */
  edge?: boolean;
}

export type Pictures = Record<string, Picture>;

type Look = Omit<Layer, 'of'>;

/** One layer of a picture. */
export function layer(of: string, look: Look = {}): Layer {
  return { of, ...look };
}

/** A picture of one sign, or of several, the first at the back. */
export function picture(...layers: (string | Layer)[]): Picture {
  return { layers: layers.map((one) => (typeof one === 'string' ? { of: one } : one)) };
}

/** A small mark in a corner. */
export function badge(of: string, look: Look = {}): Layer {
  return { of, x: 0.76, y: 0.76, size: 0.46, ...look };
}

/** A whole picture, smaller, as a part of another one. */
export function within({ layers }: Picture, x: number, y: number, size: number): Layer[] {
  return layers.map((one) => ({
    ...one,
    x: x + ((one.x ?? 0.5) - 0.5) * size,
    y: y + ((one.y ?? 0.5) - 0.5) * size,
    size: (one.size ?? 1) * size,
  }));
}

/** A sign with its middle and its size, as parts of the picture. */
export function placed(of: string, x: number, y: number, size: number, look: Look = {}): Layer {
  return { of, x, y, size, ...look };
}

/** A picture at a size of its own, in place of its atlas's. */
export function sized(of: Picture, width: number, height = width): Picture {
  return { ...of, size: [width, height] };
}

/** A square picture of signs. */
export function thing(size: number, ...layers: (string | Layer)[]): Picture {
  return sized(picture(...layers), size);
}

/** A picture that is nothing but SVG. */
export function painted(width: number, height: number, ground: string): Picture {
  return { size: [width, height], layers: [], ground };
}

/** Pictures of a UI package, by their names in it; a sign's name stands for its picture. */
export function inPackage(name: string, pictures: Record<string, string | Picture>): Pictures {
  return Object.fromEntries(
    Object.entries(pictures).map(([key, of]) => [`${name}/${key}`, typeof of === 'string' ? picture(of) : of]),
  );
}
