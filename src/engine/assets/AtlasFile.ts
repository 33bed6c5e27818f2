/**
 * Pictures packed on sheets, as the art build writes them. A bundle's `atlas/index.json` lists its atlases; each one is
 * `atlas/<name>.json` beside the sheets that it names.
 */
export interface AtlasFile {
  /** Pixels on the sheet per unit of the design: a frame 150 pixels wide is 100 wide on an 800 × 1600 screen at scale 1.5. */
  scale: number;
  sheets: AtlasSheet[];
  /** Picture name → where it stands. Resource paths ("loader/icon/item/40001") and package pictures ("CommonAtlas/PinZhi1") alike. */
  frames: Record<string, AtlasFrame>;
  /** Further names of the same pictures: name → name in `frames`. */
  also?: Record<string, string>;
}

export interface AtlasSheet {
  /** File name beside the JSON. */
  file: string;
  w: number;
  h: number;
}

/** All in pixels of the sheet; nothing is rotated or trimmed. */
export interface AtlasFrame {
  /** Index of the sheet; absent: the first. */
  sheet?: number;
  x: number;
  y: number;
  w: number;
  h: number;
  /** What keeps its size when the picture is stretched: left, top, right, bottom. */
  border?: [number, number, number, number];
}

/** `atlas/index.json`: the names of the bundle's atlases. */
export type AtlasIndex = string[];
