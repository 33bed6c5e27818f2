import type { Pictures } from './Picture';
import type { SkinName } from './theme';
import { heroes } from './heroes';

/** Pictures that are loaded together. */
export interface Atlas {
  name: string;
  /** `main` comes first and holds only what the start shows. */
  bundle: 'main' | 'resources';
  /** Pixels for one unit of the 800 × 1600 screen. */
  scale: number;
  /** 1 to 99; 100 keeps every pixel as it is. */
  quality: number;
  /** Size of the pictures that name none. */
  size: [number, number];
  pictures: Pictures;
  skins?: SkinName[];
}

export const atlases: Atlas[] = [
  { name: 'heroes', bundle: 'resources', scale: 1.5, quality: 88, size: [120, 120], pictures: heroes },
];
