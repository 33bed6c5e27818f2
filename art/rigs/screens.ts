/*
 * Turns one list of entries into two tables that must agree: the pictures and the rigs that show
 * them. An entry holds a path, the key of a model, a picture and, if wanted, the side of its
 * square. `screenPictures` files the picture under a `show/` name, and `screenRigs` binds `spine/`
 * plus the full path to the model, with that same name for `body`. Both get the name from `shown`,
 * so a new entry needs no second edit. Effects and buildings are bound by hand or by name instead,
 * and the pictures that `chest` and `gate` rely on are added here as well.
 */
import type { RigLike } from '../../src/engine/rig/RigFile';
import { researchBench } from '../adventure/institute';
import { lineUpFlag } from '../adventure/temple';
import { buildings } from '../adventure/territory';
import { versus } from '../arena';
import { ROULETTE_LIGHTS, rouletteLights } from '../draws';
import { banners } from '../events';
import { badge, layer, picture, type Picture, type Pictures } from '../Picture';
import { bushes, flowers } from '../scenes/land';
import { revival } from '../scenes/moments';
import { standing } from '../zombies';
import type { Entry } from './Entry';
import { gardenLife } from './garden';
import { shopFigures } from './shop';

/**
 * The ticket comes first and whatever is in `front` follows, in the order given. Borrowing the
 * parameters of `picture` lets callers pass just what that function takes, a sign by name or a
 * finished layer. The fixed turn of -12 keeps all passes at one slant; only the hue and the front
 * differ.
 */
const pass = (hue: number, ...front: Parameters<typeof picture>): Picture =>
  picture(layer('admission-tickets', { hue, turn: -12 }), ...front);

/** Animated pictures of screens: what moves, and how. */
const entries: Entry[] = [
  ...shopFigures,
  // Gifts and icons on the home screen.
  ['lihe/lihe', 'gift', picture('wrapped-gift'), 84],
  ['huayuan/lijinglibao_TB', 'gift', picture('wrapped-gift', badge('wheel')), 90],
  ['huayuan/lingjianlibao', 'float', picture('toolbox', badge('wheel')), 200],
  ['jianianhua/jianianhua', 'gift', picture('own:chest', layer('sparkles', { x: 0.78, y: 0.2, size: 0.4 })), 88],
  ['card/card', 'float', picture(layer('joker', { turn: -10 }), badge('sparkles')), 96],
  ['zhujiemianshu/zhujiemianshu', 'float', picture('open-book'), 96],
  ['shoujijiangli/shoujijiangli', 'gift', picture('trophy', badge('wrapped-gift')), 84],
  ['xianshihuodong_TB/mogu_TB/mogu_TB', 'gift', picture('mushroom', badge('stopwatch')), 96],
  [
    'xianshihuodong_TB/candouxiaochou_TB/candouxiaochou_TB',
    'gift',
    picture('own:CanDouXiaoChou', badge('wrapped-gift')),
    110,
  ],
  ['xianshihuodong/festival/festival', 'float', banners.festival, 300],
  ['xianshihuodong/round_pass_27/round_pass_27', 'float', pass(60, layer('sunflower', { size: 0.6 })), 260],
  ['yaoqinghaoyou/yaoqinghaoyou', 'float', picture('love-letter', badge('handshake')), 240],
  ['fuhuo/fuhuo', 'stamp', revival, 380],
  ['duanxian/duanxian', 'float', picture('hourglass-not-done', badge('seedling')), 160],
  ['qizi/qizi', 'sway', lineUpFlag, 140],
  // Passes and events: the picture at the top of their screens.
  ['kuangdongzhanling/kuangdongzhanling', 'float', pass(30, layer('pick', { size: 0.72 })), 260],
  ['mowangzhanling/mowangzhanling', 'float', pass(260, layer('ogre', { size: 0.62 })), 260],
  ['diaoyuzhanling/diaoyuzhanling', 'float', pass(200, layer('fishing-pole', { size: 0.66 })), 260],
  ['shenyuanhuiyi/shenyuanhuiyi', 'float', picture('crystal-ball', badge('hourglass-not-done')), 260],
  ['tiaozhanjuanzhou/tiaozhanjuanzhou', 'gift', picture('scroll', badge('crossed-swords')), 96],
  ['qiri/qiritianle', 'float', banners.sevenDays, 300],
  ['gengzhongri/gengzhongri_top', 'sway', banners.planting, 300],
  ['houzhaitanxian/houzhaitanxian', 'float', banners.trail, 300],
  ['jiangshichongchongchong/jiangshichongchongchong', 'float', standing(3), 300],
  ['shouweihouyuan/shouweihouyuan_tc', 'float', picture('house-with-garden', badge('shield', { x: 0.24 })), 260],
  ['shouweihouyuan/shouweihouyuan_BOX', 'gift', picture(layer('own:chest', { hue: 90 })), 90],
  // The arena.
  ['PVP/PVP_pipei', 'wheel', picture('own:hoop2', layer('crossed-swords', { size: 0.56 })), 360],
  ['PVP/PVP-pipeidao', 'stamp', versus, 200],
  ['PVP/PVP_shop', 'sway', picture('own:stall', badge('crossed-swords')), 330],
  ['PVP/PVP_libao', 'gift', picture('wrapped-gift', badge('trophy')), 96],
  // Weapons.
  ['hunqi/hunqizhuanpan', 'wheel', rouletteLights, ROULETTE_LIGHTS],
  ['hunqi/hunqizhuanpan_TB', 'wheel', picture('own:wheel', layer('dagger', { size: 0.5 })), 96],
  ['hunqi/hunqirenwu_TB', 'gift', picture('clipboard', badge('dagger')), 96],
  [
    'hunqi/hunqishop',
    'float',
    picture(
      layer('own:chestOpen', { y: 0.58, size: 0.84, hue: 230 }),
      layer('dagger', { x: 0.3, y: 0.3, size: 0.5 }),
      layer('nazar-amulet', { x: 0.72, y: 0.32, size: 0.34 }),
    ),
    240,
  ],
  // The institute.
  ['huayuan/yanjiusuo_in', 'float', researchBench, 200],
  // Grass and leaves behind the home screen.
  ['zhubeijing/zhubeijing_cao01', 'sway', picture('own:grass'), 140],
  ['zhubeijing/zhubeijing_cao02', 'sway', picture('own:grass', layer('tulip', { x: 0.66, y: 0.5, size: 0.5 })), 140],
  ['zhubeijing/zhubeijing_piaoye01', 'drift', picture(layer('fallen-leaf', { hue: 40 })), 60],
  ['zhubeijing/zhubeijing_piaoye02', 'drift', picture('maple-leaf'), 50],
];

/**
 * Keeps only the last step of a path: `xianshihuodong_TB/mogu_TB/mogu_TB` becomes `show/mogu_TB`.
 * The folders are lost, so two entries must not end in the same name, or the later picture would
 * replace the earlier one for both rigs. `split` gives at least one item, so the fallback merely
 * satisfies the type.
 */
const shown = (path: string): string => `show/${path.split('/').at(-1) ?? path}`;

/** The game's name with flowers: "logo", "logoSc" or "logoTc". */
const title = (name: string): Picture => ({
  ...picture(
    `own:${name}`,
    layer('sunflower', { x: 0.36, y: 0.11, size: 0.17, turn: -12 }),
    layer('own:tulip', { x: 0.66, y: 0.12, size: 0.14, turn: 14 }),
  ),
  size: [480, 480],
});

/** For the first screen, by the suffix of the language. */
export const titles: Pictures = {
  'loader/login/login_logo': title('logo'),
  'loader/login/login_logo_sc': title('logoSc'),
  'loader/login/login_logo_tc': title('logoTc'),
};

/**
 * Later keys win: an entry would replace a garden picture of the same name, and the fixed ones
 * below would replace both. The side from the entry overrides the picture's own size, so
 * `lihe/lihe` with 84 gives `show/lihe` at 84 by 84; without a fourth item it is 120. The two
 * chests share one size, because the model swaps them in mid-clip and a difference would show as a
 * jump. The hedge has half the width and height that `gate` draws it at, 900 by 2000, which keeps
 * its proportions.
 */
export const screenPictures: Pictures = {
  ...gardenLife,
  ...Object.fromEntries(entries.map(([path, , of, size = 120]) => [shown(path), { ...of, size: [size, size] }])),
  'show/chest': { ...picture('own:chest'), size: [170, 170] },
  'show/chestOpen': { ...picture('own:chestOpen'), size: [170, 170] },
  'show/hedge': {
    layers: [],
    ground: bushes(450, 1000, 56, 5) + flowers(400, 980, [0xffffff, 0xff9ac0, 0xffe27a], 60, 9, 10),
    size: [450, 1000],
  },
  'show/gateMark': { ...picture('sunflower'), size: [240, 240] },
  'show/sapling': picture('seedling'),
  // The farm's tools.
  'show/manure': { ...picture('own:sack'), size: [90, 90] },
  'show/spray': { ...picture('lotion-bottle'), size: [90, 90] },
  'show/kettle': { ...picture('own:wateringCan'), size: [100, 100] },
  'show/sickle': { ...picture('own:sickle'), size: [90, 90] },
  'show/hoe': { ...picture('own:hoe'), size: [90, 90] },
};

/**
 * Each `like` has to be a key in the merged models. The effects on top give no pictures, since
 * their models name their own; one of them overrides the start, so that `puff` begins with its
 * quiet loop instead of the burst. Buildings take `Territory/` pictures and not ones from the
 * table above. The last rig borrows the picture of the entry `PVP/PVP-pass`: `shown` only forms
 * the name, so that entry must stay for the picture to exist.
 */
export const screenRigs: Record<string, RigLike> = {
  'effect/ui/1208007': { like: 'chest' },
  'effect/ui/1208021': { like: 'gate' },
  'effect/ui/1208041': { like: 'gate' },
  'effect/ui/1208028': { like: 'puff' },
  'effect/ui/1208016': { like: 'puff', start: 'idle' },
  'effect/ui/denglu': { like: 'title' },
  'effect/buff/1058014': { like: 'puff' },
  ...Object.fromEntries(
    entries.map(([path, like]): [string, RigLike] => [`spine/${path}`, { like, pictures: { body: shown(path) } }]),
  ),
  ...Object.fromEntries(
    Object.keys(buildings).map((name): [string, RigLike] => [
      `spine/huayuan/${name}`,
      { like: 'stand', pictures: { body: `Territory/${name}` } },
    ]),
  ),
  // The English one shows no words either.
  'spine/PVP/PVP-pass_en': { like: 'float', pictures: { body: shown('PVP/PVP-pass') } },
};
