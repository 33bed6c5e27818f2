import type { Picture } from '../Picture';

type Model = 'float' | 'gift' | 'sway' | 'drift' | 'wheel' | 'stamp';

/** An animated picture of a screen: its path below "spine/", how it moves, what it shows, and how large it is. */
export type Entry = [path: string, model: Model, picture: Picture, size?: number];
