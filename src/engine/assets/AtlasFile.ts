/**
 * A sheet with many pictures: `NAME.atlas.json` beside `NAME.webp` or `NAME.png` in the same folder. A frame's name is
 * its path among the resources, such as "loader/icon/item/40001" or "ui/common/board": code loads it by this path like
 * any other picture and need not know the sheet.
 */
export interface AtlasFile {
  /** Pixels of the sheet for one unit of the design; 1 if absent. */
  scale?: number;
  frames: Record<string, AtlasFrame>;
}

/** All in pixels of the sheet. */
export interface AtlasFrame {
  x: number;
  y: number;
  w: number;
  h: number;
  /** The picture's full size and the frame's place in it, when empty edges were cut off. */
  full?: [width: number, height: number, left: number, top: number];
  /** What a nine-slice leaves unstretched: left, top, right, bottom. */
  border?: [number, number, number, number];
}
