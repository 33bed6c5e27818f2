import { HeroId } from '../config/ids';
import { type Layer, layer, type Picture, type Pictures, picture, within } from './Picture';

/** A face on a plant: where its middle lies, and how wide it is. */
const face = (mood: string, x: number, y: number, size: number, turn = 0): Layer =>
  layer(`own:${mood}`, { x, y, size, turn });

/** Every plant hero by name: a plant, a face, and what tells its trade. */
export const heroes: Record<keyof typeof HeroId, Picture> = {
  TouDanShou: picture(layer('pea-pod', { turn: -8 }), face('happy', 0.5, 0.52, 0.5)),
  BingShuang: picture(
    layer('seedling', { hue: 90, light: 1.15 }),
    face('smile', 0.5, 0.74, 0.42),
    layer('scarf', { x: 0.5, y: 0.9, size: 0.3, hue: 210 }),
    layer('snowflake', { x: 0.5, y: 0.14, size: 0.24 }),
  ),
  ErMo: picture(
    layer('own:horns', { y: 0.46, size: 0.78 }),
    layer('own:flame', { hue: -18 }),
    face('fierce', 0.5, 0.68, 0.54),
  ),
  ShiLaiMu: picture('own:slime', face('cute', 0.5, 0.58, 0.56)),
  YingTaoZhaDan: picture('cherries', face('fierce', 0.26, 0.74, 0.33), face('brave', 0.74, 0.72, 0.33)),
  YeZiBaoLei: picture(
    layer('own:cannon', { y: 0.2, size: 0.46 }),
    layer('own:coconut', { y: 0.58, size: 0.86 }),
    face('brave', 0.5, 0.6, 0.52),
  ),
  HuiMieGu: picture(
    layer('own:batWings', { y: 0.62, size: 1.04 }),
    layer('mushroom', { hue: -90, light: 0.62, size: 0.92 }),
    face('brave', 0.5, 0.72, 0.38),
  ),
  CaiSen: picture(
    layer('leafy-green', { size: 0.94 }),
    face('brave', 0.5, 0.5, 0.54),
    layer('own:gloves', { y: 0.6, size: 1 }),
  ),
  XiTieHua: picture(
    layer('tulip', { hue: 200 }),
    layer('magnet', { x: 0.5, y: 0.24, size: 0.46, turn: 180 }),
    face('smile', 0.5, 0.5, 0.36),
  ),
  YuMiJiQiRen: picture(layer('ear-of-corn'), layer('robot', { x: 0.5, y: 0.44, size: 0.52 })),
  GongChengShi: picture(
    layer('carrot', { turn: 40, y: 0.58, size: 0.92 }),
    layer('own:helmet', { y: 0.17, size: 0.56 }),
    face('happy', 0.5, 0.5, 0.46),
    layer('wrench', { x: 0.84, y: 0.8, size: 0.36 }),
  ),
  MuNaiLi: picture('pear', layer('own:bandage', { x: 0.48, y: 0.62, size: 0.72 }), face('eyes', 0.5, 0.58, 0.46)),
  BingDongGu: picture(
    layer('mushroom', { hue: 200 }),
    face('sleepy', 0.5, 0.74, 0.36),
    layer('ice', { x: 0.84, y: 0.82, size: 0.32 }),
  ),
  MuBei: picture(
    'headstone',
    face('sleepy', 0.5, 0.45, 0.44),
    layer('herb', { x: 0.16, y: 0.7, size: 0.46, turn: -20 }),
    layer('herb', { x: 0.86, y: 0.72, size: 0.42, turn: 24, flip: true }),
  ),
  MeiHuoGu: picture(
    layer('mushroom', { hue: -40, light: 1.1 }),
    face('wink', 0.5, 0.74, 0.38),
    layer('red-heart', { x: 0.84, y: 0.2, size: 0.28 }),
  ),
  HuiXuanHua: picture(
    layer('cherry-blossom', { hue: 60 }),
    face('happy', 0.5, 0.5, 0.42),
    layer('boomerang', { x: 0.82, y: 0.8, size: 0.38 }),
  ),
  ShuiLian: picture('lotus', face('sleepy', 0.5, 0.58, 0.44)),
  JingJiCao: picture('own:thorns', face('fierce', 0.5, 0.68, 0.5)),
  LianOuMaiKeFeng: picture(
    'own:lotusRoot',
    face('happy', 0.5, 0.58, 0.54),
    layer('microphone', { x: 0.84, y: 0.76, size: 0.4 }),
  ),
  YouLingLaJiao: picture(
    layer('hot-pepper', { turn: 10 }),
    face('fierce', 0.6, 0.5, 0.42),
    layer('ghost', { x: 0.2, y: 0.78, size: 0.36 }),
  ),
  JianGuoQiang: picture('own:walnut', face('stern', 0.5, 0.54, 0.58)),
  HaiDaiEMo: picture(layer('own:horns', { y: 0.28, size: 0.84 }), 'own:kelp', face('fierce', 0.5, 0.62, 0.5)),
  XianRenZhang: picture(
    layer('cactus', { y: 0.56, size: 0.9 }),
    face('cool', 0.5, 0.42, 0.38),
    layer('own:cowboyHat', { y: 0.15, size: 0.52 }),
  ),
  CanDouXiaoChou: picture(
    layer('own:bean', { y: 0.6, size: 0.82 }),
    layer('own:jesterCap', { y: 0.24, size: 0.68 }),
    face('wink', 0.52, 0.62, 0.5),
  ),
  YouYuMoGu: picture(
    layer('brown-mushroom', { hue: 170, y: 0.58, size: 0.86 }),
    face('sad', 0.5, 0.78, 0.34),
    layer('cloud-with-rain', { y: 0.2, size: 0.56 }),
  ),
  NanGua: picture(layer('jack-o-lantern', { y: 0.6, size: 0.86 }), layer('own:wizardHat', { y: 0.2, size: 0.6 })),
  DaLiHua: picture(layer('rosette', { hue: -36, light: 0.92 }), face('brave', 0.5, 0.5, 0.46)),
  KFDou: picture(
    layer('own:bean', { hue: -60 }),
    face('brave', 0.52, 0.52, 0.54),
    layer('own:headband', { x: 0.53, y: 0.36, size: 0.82 }),
  ),
  LingJing: picture('own:crystal', face('smile', 0.5, 0.56, 0.5)),
  XiangPuMao: picture('own:cattail', face('cute', 0.5, 0.48, 0.5)),
  HuoJu: picture(
    layer('tulip', { hue: 60, y: 0.56, size: 0.92 }),
    layer('fire', { y: 0.2, size: 0.42 }),
    face('happy', 0.5, 0.44, 0.4),
  ),
  SiBaDaZhu: picture(
    layer('own:bamboo', { y: 0.56, size: 0.88 }),
    layer('own:plume', { y: 0.24, size: 0.56 }),
    face('brave', 0.5, 0.58, 0.42),
    layer('shield', { x: 0.84, y: 0.74, size: 0.34, hue: 160 }),
  ),
  LaBi: picture('own:crayon', face('wink', 0.5, 0.66, 0.42)),
  PuTaoQiu: picture('grapes', face('happy', 0.52, 0.56, 0.42)),
  XJChuanZhang: picture(
    layer('banana', { y: 0.55, size: 0.9 }),
    face('wink', 0.42, 0.66, 0.36),
    layer('own:captainHat', { x: 0.56, y: 0.2, size: 0.5 }),
  ),
  WoGua: picture('own:squash', face('stern', 0.5, 0.56, 0.6)),
  MeiGui: picture(
    layer('rose', { y: 0.54, size: 0.94 }),
    face('smile', 0.5, 0.34, 0.34),
    layer('crown', { y: 0.09, size: 0.26 }),
  ),
  TieChuiLan: picture(
    layer('hibiscus', { sat: 0.12, light: 1.22 }),
    face('brave', 0.44, 0.48, 0.4),
    layer('hammer', { x: 0.8, y: 0.78, size: 0.46, hue: 60 }),
  ),
  LuWei: picture('own:reed', face('brave', 0.5, 0.38, 0.42), layer('high-voltage', { x: 0.84, y: 0.74, size: 0.38 })),
  LiuLian: picture(
    'own:durian',
    face('fierce', 0.5, 0.58, 0.5),
    layer('flexed-biceps', { x: 0.86, y: 0.74, size: 0.34, hue: 20 }),
  ),
  HuoLongGuo: picture(
    layer('own:batWings', { y: 0.5, hue: 60 }),
    layer('own:dragonFruit', { size: 0.94 }),
    face('fierce', 0.5, 0.6, 0.52),
  ),
  DiShuiBingLian: picture(
    'own:iceLotus',
    face('smile', 0.5, 0.66, 0.42),
    layer('droplet', { x: 0.5, y: 0.18, size: 0.26 }),
  ),
  DaZuiHua: picture('own:bigMouth', face('eyes', 0.5, 0.3, 0.5)),
  XiangMuGongShou: picture(
    layer('deciduous-tree', { light: 0.95 }),
    layer('own:hood', { y: 0.36, size: 0.62 }),
    face('brave', 0.5, 0.42, 0.36),
    layer('bow-and-arrow', { x: 0.82, y: 0.74, size: 0.42 }),
  ),
  LianXiaoPeng: picture('own:lotusPod', face('brave', 0.5, 0.6, 0.46), layer('own:fists')),
  ELi: picture(layer('crocodile', { x: 0.84, y: 0.78, size: 0.4 }), 'avocado', face('fierce', 0.45, 0.5, 0.46)),
};

/** How a hero looks while it grows on the board: a seedling, plain, in flower, and crowned. */
const GROWTH: ((hero: Picture) => Picture)[] = [
  (hero) => picture(...within(hero, 0.5, 0.4, 0.72), layer('own:potFront', { y: 0.86, size: 0.5 })),
  (hero) => hero,
  (hero) => picture('own:bloom', ...within(hero, 0.5, 0.5, 0.82)),
  (hero) => picture('own:glory', ...within(hero, 0.5, 0.54, 0.78), layer('crown', { y: 0.1, size: 0.3 })),
];

const all = Object.entries(heroes).map(([name, hero]) => ({ id: HeroId[name as keyof typeof HeroId], hero }));

/** Board pieces and small icons: ten times the hero's id and how far it has grown. */
export const rolePictures: Pictures = Object.fromEntries(
  all.flatMap(({ id, hero }) =>
    GROWTH.map((grow, at) => {
      const also =
        at === 1
          ? [`hero_small/${id}`, `hero_sy/${id}`, `head_icon/${100 + id}`].map((name) => `loader/icon/${name}`)
          : [];
      return [`loader/icon/role/${id * 10 + at}`, { ...grow(hero), also }];
    }),
  ),
);

/** The same heroes, large. */
export const portraits: Pictures = Object.fromEntries(
  all.map(({ id, hero }) => [
    `loader/icon/hero_big/${id}`,
    {
      ...hero,
      also: ['hero_main', 'hero_drawing']
        .map((folder) => `loader/icon/${folder}/${id}`)
        .concat(`loader/icon/draw_card/icon_${id}`),
    },
  ]),
);
