import { cavePictures } from './adventure/cave';
import { institutePictures, talentIcons } from './adventure/institute';
import { templePictures } from './adventure/temple';
import { territoryPictures } from './adventure/territory';
import { arenaBackgrounds, arenaPictures } from './arena';
import { commonPictures } from './common';
import { defencePictures } from './defence';
import { digitPictures } from './digits';
import { effectPictures } from './effects/pictures';
import { eventPictures } from './events';
import { featurePictures } from './features';
import { fishingPictures } from './fishing/pictures';
import { portraits, rolePictures } from './heroes';
import { folderPictures, moreItems, skillPictures } from './icons';
import { currencyPictures, itemPictures } from './items';
import type { Pictures } from './Picture';
import { piecePictures } from './pieces';
import { plantPictures } from './plants/pictures';
import { posterPictures } from './posters';
import { screenPictures, titles } from './rigs/screens';
import { GARDEN_COUNT, gardenPictures } from './scenes/gardens';
import { backgrounds } from './scenes/screens';
import { shopPictures } from './shop';
import { type SkinName, skins } from './theme';
import { windowPictures } from './windows';
import { zombiePictures } from './zombies';

const skinNames = Object.keys(skins) as SkinName[];

/** Pictures that are drawn alike. The build sorts them into sheets by their use: see `tools/art/sheets.ts`. */
export interface Atlas {
  name: string;
  /** `main` comes first and holds only what the start shows. */
  bundle: 'main' | 'resources';
  /** Pixels for one unit of the 800 × 1600 screen. */
  scale: number;
  /** Keeps every pixel as it is. */
  lossless?: boolean;
  /** Size of the pictures that name none. */
  size: [number, number];
  pictures: Pictures;
  skins?: SkinName[];
  /** All are needed at the same time, so they share a sheet whatever their folder. */
  together?: boolean;
}

/** The skins of the start screen; it must not wait for the resources. */
const START: SkinName[] = ['panel', 'buttonOrange', 'trough', 'barGreen', 'white'];

export const atlases: Atlas[] = [
  {
    name: 'start',
    together: true,
    bundle: 'main',
    scale: 2,
    lossless: true,
    size: [64, 64],
    pictures: {},
    skins: START,
  },
  {
    name: 'launch',
    bundle: 'main',
    scale: 1.5,
    size: [480, 480],
    pictures: titles,
  },
  {
    name: 'skins',
    together: true,
    bundle: 'resources',
    scale: 2,
    lossless: true,
    size: [64, 64],
    pictures: {},
    skins: skinNames,
  },
  {
    name: 'common',
    bundle: 'resources',
    scale: 1.5,
    size: [72, 72],
    pictures: { ...commonPictures, ...currencyPictures },
  },
  {
    name: 'items',
    bundle: 'resources',
    scale: 1.5,
    size: [100, 100],
    pictures: { ...itemPictures, ...moreItems },
  },
  {
    name: 'heroes',
    bundle: 'resources',
    scale: 1.5,
    size: [112, 112],
    pictures: { ...rolePictures, ...piecePictures },
  },
  { name: 'skills', bundle: 'resources', scale: 1.25, size: [80, 80], pictures: skillPictures },
  { name: 'icons', bundle: 'resources', scale: 1.25, size: [96, 96], pictures: folderPictures },
  {
    name: 'adventure',
    bundle: 'resources',
    scale: 1.25,
    size: [84, 84],
    pictures: { ...cavePictures, ...institutePictures, ...talentIcons, ...templePictures, ...territoryPictures },
  },
  { name: 'features', bundle: 'resources', scale: 1.25, size: [84, 84], pictures: featurePictures },
  { name: 'shop', bundle: 'resources', scale: 1.25, size: [128, 128], pictures: shopPictures },
  { name: 'defence', bundle: 'resources', scale: 1.5, size: [84, 84], pictures: defencePictures },
  { name: 'events', bundle: 'resources', scale: 1.25, size: [88, 88], pictures: eventPictures },
  { name: 'arena', bundle: 'resources', scale: 1.25, size: [88, 88], pictures: arenaPictures },
  { name: 'fishing', bundle: 'resources', scale: 1.25, size: [88, 88], pictures: fishingPictures },
  { name: 'windows', bundle: 'resources', scale: 1.25, size: [620, 120], pictures: windowPictures },
  { name: 'posters', bundle: 'resources', scale: 1, size: [740, 220], pictures: posterPictures },
  { name: 'digits', together: true, bundle: 'resources', scale: 1.25, size: [42, 54], pictures: digitPictures },
  { name: 'zombies', bundle: 'resources', scale: 1.5, size: [96, 96], pictures: zombiePictures },
  { name: 'screens', bundle: 'resources', scale: 1.25, size: [120, 120], pictures: screenPictures },
  {
    name: 'effects',
    bundle: 'resources',
    scale: 1.25,
    size: [48, 48],
    pictures: { ...effectPictures, ...plantPictures },
  },
  { name: 'portraits', bundle: 'resources', scale: 1.25, size: [260, 260], pictures: portraits },
  ...Array.from({ length: GARDEN_COUNT }, (_, at): Atlas => ({
    name: `garden${at + 1}`,
    together: true,
    bundle: 'resources',
    scale: 1,
    size: [84, 84],
    pictures: gardenPictures(at),
  })),
  // One sheet for each, so that only what is on the screen is in memory.
  ...Object.entries({ ...backgrounds, ...arenaBackgrounds }).map(([name, of]): Atlas => ({
    name: `back-${name.split('/').at(-1) ?? ''}`,
    bundle: 'resources',
    // Calm ground can be soft, and several of them are in memory at a time. A shopkeeper's face cannot.
    scale: name.includes('/Merchant') ? 1 : 0.75,
    size: [900, 1800],
    pictures: { [name]: of },
  })),
];
