/*
 * Composes the figures for passes and offers and lists them as entries, which screens.ts spreads
 * into its own list to make a picture and a rig from each. The two composers treat a given layer
 * differently. `showing` writes its place, size and turn over those of the layer behind, while
 * `heaped` puts its defaults first and lets the layer's own values win, so the crown keeps its
 * size of 0.42.
 */
import type { HeroId } from '../../config/ids';
import { type Layer, layer, type Picture, picture } from '../Picture';
import type { Entry } from './Entry';

/**
 * Places are fractions of the picture, with y growing downwards: 0.24 and 0.8 put a thing at the
 * lower left, by the hero's feet.
 */
const small = (sign: string, x: number, y: number, size = 0.26, turn = 0): Layer => layer(sign, { x, y, size, turn });

/** A hero with a large thing behind it, and a small one at its feet. */
const showing = (hero: keyof typeof HeroId, behind: string | Layer, before: string): Picture =>
  picture(
    { ...(typeof behind === 'string' ? layer(behind) : behind), x: 0.32, y: 0.42, size: 0.62, turn: -10 },
    layer(`own:${hero}`, { x: 0.63, y: 0.56, size: 0.72 }),
    small(before, 0.24, 0.8, 0.34),
  );

/** A thing with treasure heaped before it. */
const heaped = (...things: (string | Layer)[]): Picture =>
  picture(
    ...things.map((one) => ({ y: 0.44, size: 0.78, ...(typeof one === 'string' ? layer(one) : one) })),
    small('coin', 0.16, 0.8, 0.22),
    small('gem-stone', 0.32, 0.84, 0.26, -12),
    small('coin', 0.68, 0.86, 0.2),
    small('gem-stone', 0.84, 0.78, 0.28, 14),
  );

/**
 * Sets nothing but the hue, as the turn depends on the use: `heaped` is handed -12 with it, and
 * `showing` applies its own -10.
 */
const ticket = (hue: number): Layer => layer('admission-tickets', { hue });

/**
 * The order decides the paths: `TouDanShou` gets `chengzhanglibao_01` and `CaiSen` gets `_04`.
 * Moving a name changes which hero appears at which path. The literal types let `showing` accept
 * them as keys of `HeroId`.
 */
const GROWING = ['TouDanShou', 'BingShuang', 'YingTaoZhaDan', 'CaiSen'] as const;

/** The figures at the top of the passes and in the windows of offers. */
export const shopFigures: Entry[] = [
  ['huangjinTXZ/huangjinTXZ', 'float', showing('KFDou', ticket(45), 'crown'), 290],
  ['tongxingzheng/tongxingzheng', 'float', heaped({ ...ticket(45), turn: -12 }, layer('crown', { size: 0.42 })), 300],
  ['PVP/PVP-pass', 'float', showing('LaBi', 'crossed-swords', 'trophy'), 290],
  ['shenyuanshengdian/shenyuanshengdian', 'float', showing('DaLiHua', 'shield', 'own:box3'), 290],
  [
    'jiangshichongchongchong/jiangshichongchongchong_top',
    'float',
    showing('XianRenZhang', 'own:zombieHead', 'own:box2'),
    290,
  ],
  ['shouweihouyuan/shouweihouyuan_top', 'float', showing('JianGuoQiang', 'house-with-garden', 'shield'), 290],
  ['baoxianxiang/baoxianxiang', 'float', heaped('own:boxOpen2'), 250],
  ['baicai/baicai', 'sway', picture('own:CaiSen'), 200],
  [
    'mianguanggao/mianguanggao',
    'float',
    heaped('own:advert', layer('cross-mark', { x: 0.78, y: 0.2, size: 0.36 })),
    290,
  ],
  ['cunqianguan/cunqianguan', 'float', heaped('pig'), 300],
  ['jiyinxinshoulibao/jiyinxinshoulibao', 'float', showing('GongChengShi', 'dna', 'wrapped-gift'), 310],
  ['libao/chengzhanglibao_07', 'float', showing('YingTaoZhaDan', 'wrapped-gift', 'gem-stone'), 310],
  ...GROWING.map((hero, at): Entry => [
    `libao/chengzhanglibao_0${at + 1}`,
    'float',
    showing(hero, 'own:chestOpen', 'gem-stone'),
    290,
  ]),
  ['shouchong/shouchong', 'float', showing('HuiMieGu', 'wrapped-gift', 'gem-stone'), 310],
  ['leichong/leichong', 'float', heaped('own:boxOpen3'), 280],
  ['qiri/qiri', 'float', showing('HuiMieGu', 'spiral-calendar', 'own:shard'), 300],
  ['qirishishi/qirishishi_top', 'float', showing('BingDongGu', 'spiral-calendar', 'wrapped-gift'), 290],
  ['qirishishi/qirishishi_tc', 'float', heaped('own:chestOpen'), 290],
];
