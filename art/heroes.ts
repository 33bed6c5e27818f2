import type { HeroId } from '../config/ids';
import { type Layer, layer, type Picture, picture } from './Picture';

/** A face on a plant: where its middle lies, and how wide it is. */
const face = (mood: string, x: number, y: number, size: number, turn = 0): Layer =>
  layer(`own:${mood}`, { x, y, size, turn });

/** Every plant hero by name: a plant, a face, and what tells its trade. */
export const heroes: Record<keyof typeof HeroId, Picture> = {
  TouDanShou: picture(layer('pea-pod', { turn: -8 }), face('brave', 0.5, 0.52, 0.5)),
  BingShuang: picture(
    layer('blossom', { hue: -50, sat: 1.6 }),
    face('smile', 0.5, 0.38, 0.4),
    layer('snowflake', { x: 0.84, y: 0.2, size: 0.3 }),
  ),
  ErMo: picture(
    layer('own:horns', { y: 0.24, size: 0.7 }),
    layer('tomato', { y: 0.56, size: 0.88 }),
    face('fierce', 0.5, 0.62, 0.56),
  ),
  ShiLaiMu: picture('own:slime', face('cute', 0.5, 0.58, 0.56)),
  YingTaoZhaDan: picture('cherries', face('fierce', 0.26, 0.74, 0.33), face('brave', 0.74, 0.72, 0.33)),
  YeZiBaoLei: picture(
    layer('own:cannon', { y: 0.2, size: 0.46 }),
    layer('own:coconut', { y: 0.58, size: 0.86 }),
    face('brave', 0.5, 0.6, 0.52),
  ),
  HuiMieGu: picture(
    layer('mushroom', { hue: -90, light: 0.62 }),
    face('fierce', 0.5, 0.74, 0.36),
    layer('skull', { x: 0.5, y: 0.28, size: 0.26 }),
  ),
  CaiSen: picture(layer('leafy-green', {}), face('stern', 0.5, 0.55, 0.54)),
  XiTieHua: picture(
    layer('tulip', { hue: 200 }),
    layer('magnet', { x: 0.5, y: 0.24, size: 0.46, turn: 180 }),
    face('smile', 0.5, 0.5, 0.36),
  ),
  YuMiJiQiRen: picture(layer('ear-of-corn'), layer('robot', { x: 0.5, y: 0.44, size: 0.52 })),
  GongChengShi: picture(
    layer('potato', { y: 0.58, size: 0.86 }),
    layer('own:helmet', { x: 0.5, y: 0.22, size: 0.6 }),
    face('happy', 0.5, 0.62, 0.5),
    layer('wrench', { x: 0.84, y: 0.8, size: 0.36 }),
  ),
  MuNaiLi: picture('pear', layer('own:bandage', { y: 0.6, size: 0.72 }), face('eyes', 0.5, 0.58, 0.46)),
  BingDongGu: picture(
    layer('mushroom', { hue: 200 }),
    face('sleepy', 0.5, 0.74, 0.36),
    layer('ice', { x: 0.84, y: 0.82, size: 0.32 }),
  ),
  MuBei: picture('headstone', face('sleepy', 0.5, 0.45, 0.44)),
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
  ShuiLian: picture('lotus', face('cute', 0.5, 0.58, 0.44)),
  JingJiCao: picture(layer('herb', { size: 1 }), face('stern', 0.5, 0.6, 0.4)),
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
  JianGuoQiang: picture('chestnut', face('stern', 0.5, 0.58, 0.52)),
  HaiDaiEMo: picture('own:kelp', face('fierce', 0.5, 0.62, 0.5)),
  XianRenZhang: picture('cactus', face('cool', 0.5, 0.42, 0.4)),
  CanDouXiaoChou: picture(
    layer('pea-pod', { hue: 20, turn: 90, size: 0.95 }),
    layer('clown-face', { x: 0.5, y: 0.5, size: 0.6 }),
  ),
  YouYuMoGu: picture(layer('brown-mushroom', { hue: 220 }), face('sad', 0.5, 0.74, 0.36)),
  NanGua: picture('jack-o-lantern'),
  DaLiHua: picture(
    layer('rosette', { hue: -20 }),
    face('brave', 0.5, 0.5, 0.46),
    layer('flexed-biceps', { x: 0.85, y: 0.75, size: 0.36 }),
  ),
  KFDou: picture('own:coffeeBean', face('happy', 0.5, 0.55, 0.5)),
  LingJing: picture(
    'four-leaf-clover',
    layer('gem-stone', { x: 0.5, y: 0.46, size: 0.56 }),
    face('smile', 0.5, 0.46, 0.34),
  ),
  XiangPuMao: picture('own:cattail', face('cute', 0.5, 0.48, 0.5)),
  HuoJu: picture('own:torch', face('happy', 0.5, 0.72, 0.5)),
  SiBaDaZhu: picture(
    layer('own:bamboo', { y: 0.56, size: 0.88 }),
    layer('own:plume', { y: 0.24, size: 0.56 }),
    face('brave', 0.5, 0.58, 0.42),
  ),
  LaBi: picture(layer('own:batWings', { y: 0.55 }), layer('carrot', { size: 0.92 }), face('wink', 0.4, 0.58, 0.42)),
  PuTaoQiu: picture('grapes', face('happy', 0.52, 0.56, 0.42)),
  XJChuanZhang: picture(
    layer('banana', { y: 0.55, size: 0.9 }),
    face('wink', 0.42, 0.66, 0.36),
    layer('own:captainHat', { x: 0.56, y: 0.2, size: 0.5 }),
  ),
  WoGua: picture('own:squash', face('stern', 0.5, 0.56, 0.6)),
  MeiGui: picture(layer('rose'), face('smile', 0.5, 0.3, 0.34), layer('magic-wand', { x: 0.82, y: 0.72, size: 0.4 })),
  TieChuiLan: picture('hibiscus', face('brave', 0.44, 0.48, 0.4), layer('hammer', { x: 0.8, y: 0.78, size: 0.44 })),
  LuWei: picture('own:reed', face('brave', 0.5, 0.38, 0.42), layer('high-voltage', { x: 0.84, y: 0.74, size: 0.38 })),
  LiuLian: picture('own:durian', face('fierce', 0.5, 0.58, 0.5), layer('crown', { y: 0.13, size: 0.36 })),
  HuoLongGuo: picture(
    'own:dragonFruit',
    face('fierce', 0.5, 0.6, 0.52),
    layer('fire', { x: 0.86, y: 0.84, size: 0.32 }),
  ),
  DiShuiBingLian: picture(
    layer('lotus', { hue: -110 }),
    face('smile', 0.5, 0.58, 0.44),
    layer('droplet', { x: 0.86, y: 0.2, size: 0.26 }),
  ),
  DaZuiHua: picture('own:bigMouth', face('eyes', 0.5, 0.3, 0.5)),
  XiangMuGongShou: picture(
    'deciduous-tree',
    face('brave', 0.5, 0.4, 0.4),
    layer('bow-and-arrow', { x: 0.82, y: 0.74, size: 0.42 }),
  ),
  LianXiaoPeng: picture('own:lotusPod', face('cute', 0.5, 0.6, 0.46)),
  ELi: picture('avocado', face('happy', 0.45, 0.5, 0.44)),
};
