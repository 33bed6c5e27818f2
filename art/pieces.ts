import { type Layer, layer, type Picture, type Pictures, picture } from './Picture';
import { cloud } from './scenes/land';
import { stagePictures } from './stages';

/** A box of the match-3 board, in the colour of what is in it. */
const box = (stage: number): Picture => picture(layer(`own:box${stage}`, { size: 0.8 + stage * 0.06 }), ...pips(stage));
/** Boxes differ without their colours, too. */
const pips = (count: number): Layer[] =>
  Array.from({ length: count }, (_, at) =>
    layer('star', { x: 0.5 + (at - (count - 1) / 2) * 0.27, y: 0.84, size: 0.3 }),
  );

/** Clouds drift between the ground and the pieces, as soft as mist. */
const drift = (clouds: string): Picture => ({
  size: [300, 180],
  ground: `<filter id="soft"><feGaussianBlur stdDeviation="9"/></filter><g filter="url(#soft)">${clouds}</g>`,
  layers: [],
});

/** What stands on the match-3 board beside the heroes, and over it. The numbers are the stages of the piece. */
export const piecePictures: Pictures = {
  'loader/icon/role/0': picture(layer('coin', { size: 0.74 })),
  ...Object.fromEntries(
    [1, 2, 3].flatMap((stage): [string, Picture][] => [
      [`loader/icon/role/${stage}`, box(stage)],
      [`battle/box${stage}`, { ...picture(`own:box${stage}`), size: [130, 130] }],
      [`battle/boxOpen${stage}`, { ...picture(`own:boxOpen${stage}`), size: [130, 130] }],
    ]),
  ),
  ...stagePictures,
  // The badge behind a piece's stage.
  'battle/badge': {
    size: [44, 44],
    ground: '<circle cx="22" cy="22" r="20" fill="#fff6d8"/><circle cx="22" cy="22" r="16.5" fill="#f2a23a"/>',
    layers: [],
  },
  // Where a boss will come down: hot ground, wider than one column. It is drawn three times as high.
  'battle/bossGround': {
    size: [348, 360],
    ground:
      '<defs><linearGradient id="side"><stop offset="0" stop-color="#ff2a1a" stop-opacity="0"/><stop offset=".3" stop-color="#ff2a1a" stop-opacity=".3"/><stop offset=".7" stop-color="#ff2a1a" stop-opacity=".3"/><stop offset="1" stop-color="#ff2a1a" stop-opacity="0"/></linearGradient><linearGradient id="up" x2="0" y2="1"><stop offset="0" stop-color="#000"/><stop offset=".2" stop-color="#fff"/></linearGradient><mask id="far"><rect width="348" height="360" fill="url(#up)"/></mask></defs><rect width="348" height="360" fill="url(#side)" mask="url(#far)"/>' +
      [70, 120, 170, 220, 270, 320]
        .map((y) => `<path d="M114 ${y}l60 16 60-16v13l-60 16-60-16z" fill="#ff3a20" fill-opacity=".42"/>`)
        .join(''),
    layers: [],
  },
  'battle/bossMark': { ...picture(layer('own:pow', { hue: -40 }), layer('ogre', { size: 0.7 })), size: [120, 120] },
  'battle/cloud1': drift(cloud(32, 18, 236, 1)),
  'battle/cloud2': drift(cloud(20, 46, 170, 1) + cloud(114, 20, 160, 1)),
  'battle/cloud3': drift(cloud(34, 50, 146, 1) + cloud(140, 44, 126, 1)),
};
