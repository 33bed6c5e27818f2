/*
 * Describes the pictures of the game's screens as data, one group per package. `inPackage` ties
 * each group to its package, which matters because short names such as `LiBao` and `TuBiaoKuang`
 * recur in several groups. An entry is either a bare sign name or a full `Picture`, and the
 * helpers here build the repeated kinds: plates, numbered runs, chests and signs drawn as markup.
 * Everything is worked out once at load, with no state kept between entries.
 */
import { bunting } from './arena';
import { drawnCards, roulette } from './draws';
import { props } from './figures/props';
import { lit } from './pen';
import { badge, inPackage, layer, type Picture, picture, type Pictures } from './Picture';
import { poster } from './posters';
import { lair } from './scenes/gardens';
import { flowers, glow, hex, hills, stand } from './scenes/land';
import { cup, gloating, skillCard } from './scenes/moments';
import { color, type Plate } from './theme';

/**
 * `more` is spread last, so it can replace the radius, fill or edge set here; a replaced edge must
 * be given whole, with colour and width. A radius of half the side makes a circle, as with 60 on a
 * 120 by 120 `SkillQuaCell`. To add layers, pass `{}` for `more` first.
 */
const plate = (
  w: number,
  h: number,
  fill: number,
  edge: number,
  more: Partial<Plate> = {},
  ...layers: Picture['layers']
): Picture => ({
  size: [w, h],
  plate: { radius: 16, fill, edge: { color: edge, width: 4 }, ...more },
  layers,
});
/**
 * Both callbacks get the same index, counted from 0, so any offset is the caller's to add. For the
 * line-up, index 5 gives the name `MainHero32` and the third quality. If two indexes yield one
 * name the later picture wins, and a count of 0 gives an empty record.
 */
const times = <T>(count: number, make: (at: number) => T, name: (at: number) => string): Record<string, T> =>
  Object.fromEntries(Array.from({ length: count }, (_, at) => [name(at), make(at)]));

/** Numbered pictures of one sign each. */
const row = (name: string, signs: readonly string[], from = 1): Record<string, Picture> =>
  Object.fromEntries(signs.map((sign, at) => [`${name}${at + from}`, picture(sign)]));

/** Fill and edge by quality, from none to yellow. */
const QUALITY = [
  [0xe3dccd, 0xa89f8d],
  [0xbfe6a0, 0x58a53a],
  [0xa9cbf3, 0x4a7fc4],
  [0xd5b8f5, 0x8a55c8],
  [0xffdf8f, 0xd98a1c],
  [0xffb8a0, 0xd0482c],
] as const;
/**
 * An index outside 0 to 5 falls back to the first pair instead of failing, so a wrong quality
 * shows as plain. The pair is in the order fill, edge, because callers spread it straight into
 * `plate` and `stone`.
 */
const shades = (at: number): readonly [fill: number, edge: number] => QUALITY[at] ?? QUALITY[0];
/**
 * Both ends are included, hence the `+ 1`: `PinZhi` from 0 to 5 makes six plates. The number in
 * the name is also the index into `QUALITY`, so `JinDuDi` from 1 to 4 skips the plain pair. With
 * `from` above `to` the result is empty.
 */
const quality = (
  name: string,
  from: number,
  to: number,
  w: number,
  h: number,
  more: Partial<Plate> = {},
): Record<string, Picture> =>
  times(
    to - from + 1,
    (at) => plate(w, h, ...shades(at + from), more),
    (at) => `${name}${at + from}`,
  );
/**
 * The third argument is a count, unlike the inclusive end in `quality`. Start and index are added
 * for both hue and name, so a number keeps its colour wherever the run starts: `LiBao0` to
 * `LiBao3` get 0, 75, 180 and 245. Numbers past the seven hues stay untinted.
 */
const chests = (name: string, from: number, count: number): Record<string, Picture> =>
  times(
    count,
    (at) => picture(layer('own:chest', { hue: [0, 75, 180, 245, 15, -30, 120][at + from] ?? 0 })),
    (at) => `${name}${at + from}`,
  );
/**
 * One pair of names shared by `DefenseHome`, `Zombie` and `HorcruxesActivity`, so a change here
 * shows in all three. The packages that call their chests `LiHe` and `LiHeKai` don't use it.
 */
const closedAndOpen = { BaoXiang: 'own:chest', BaoXiangKai: 'own:chestOpen' } as const;
/**
 * The greyed twin of a sign, for the `ChuanChengAn` run. Its four signs must stay in the same
 * order as the `ChuanCheng` row above them, or a grey picture no longer matches its coloured one.
 * The `'star'` fallback there is only for the type checker, since four indexes meet four signs.
 */
const faded = (sign: string): Picture => picture(layer(sign, { sat: 0, light: 0.85, alpha: 0.7 }));
/**
 * Lettering asked for through a layer name of three parts split by colons: kind, font and text, so
 * `MVP` becomes `word:Fredoka:MVP`. The text is part of the name, and each new word is therefore a
 * layer of its own.
 */
const word = (text: string): Picture => ({ size: [200, 100], layers: [layer(`word:Fredoka:${text}`, { size: 3 })] });

/** What a hero of the line-up stands on. */
const stone = (fill: number, edge: number, inFlower: boolean): Picture => ({
  size: [170, 74],
  layers: [],
  ground:
    `<ellipse cx="85" cy="46" rx="80" ry="25" fill="${hex(edge)}"/><ellipse cx="85" cy="36" rx="80" ry="25" fill="${hex(fill)}"/>` +
    '<ellipse cx="85" cy="33" rx="64" ry="18" fill="#fff" fill-opacity=".35"/>' +
    (inFlower
      ? `<g transform="translate(8 34)">${flowers(26, 26, [0xffffff, 0xffe27a], 4, 7)}</g>`
      : `<g transform="translate(136 34)">${flowers(26, 26, [0xff9ac0, 0xffffff], 4, 4)}</g>`),
});

/** The fairground on which the best three of a ranking stand. */
const podium = (sky: readonly [number, number], ground: number, tree: string): Picture =>
  poster(
    760,
    520,
    sky,
    glow(380, 200, 260, 0xfffbe0) +
      hills(760, 520, 380, 70, lit(ground), 3) +
      stand(tree, 20, 440, 240) +
      stand(tree, 740, 440, 240) +
      hills(760, 520, 450, 30, ground, 8) +
      `<g transform="scale(.845)">${bunting(30, 40)}</g>`,
  );

/**
 * The markup is drawn on a 100 by 100 grid and scaled by .6 to fill the 60 by 60 picture, so the
 * two numbers must change together. Strokes shrink too: a width of 5 ends up as 3. In `bars`, each
 * height is 90 minus the top, so a bar starting at 48 is 42 tall and all of them stand on one
 * line.
 */
const hudSign = (ground: string): Picture => ({
  size: [60, 60],
  layers: [],
  ground: `<g transform="scale(.6)">${ground}</g>`,
});
/** Who has done how much. */
const bars = [
  [14, 48, '#ffd23e'],
  [40, 26, '#ff8a3d'],
  [66, 60, '#6fd03f'],
]
  .map(
    ([x, y, fill]) =>
      `<rect x="${x}" y="${y}" width="20" height="${90 - Number(y)}" rx="5" fill="${fill}" stroke="#7a3f10" stroke-width="5"/>`,
  )
  .join('');

/**
 * In `MainMenu` each sign yields two entries: the plain name at 104 and the name with a 1 at 80,
 * slightly darker, so `JiaYuan` also gives `JiaYuan1`. Rows start at 1 unless told otherwise; the
 * farm ones pass 0, which makes the sack `DaoJu0`. In `Rank` the `TuBiao` signs are written by
 * hand because their numbers skip 4 and 5. The order of entries in a row is its numbering, so
 * inserting a sign in the middle renames those after it.
 */
export const featurePictures: Pictures = {
  ...inPackage('MainMenu', {
    ...Object.fromEntries(
      Object.entries({
        JiaYuan: 'own:island',
        ShangDian: 'own:stall',
        ZhuJieMian: 'house',
        YingXiong: 'sunflower',
        HuoDongGuanQia: 'own:signpost',
      }).flatMap(([name, sign]): [string, Picture][] => [
        [name, { ...picture(sign), size: [104, 104] }],
        [`${name}1`, { ...picture(layer(sign, { light: 0.94 })), size: [80, 80] }],
      ]),
    ),
  }),
  ...inPackage('Main', {
    LiHe: 'wrapped-gift',
    LiHeKai: 'own:chestOpen',
    Lair: lair,
    // By quality; the last digit tells the two halves of the line-up apart.
    ...times(
      8,
      (at) => stone(...shades(Math.floor(at / 2) + 1), at % 2 === 1),
      (at) => `MainHero${Math.floor(at / 2) + 1}${(at % 2) + 1}`,
    ),
    MainHeroWeapon1: stone(0xffb07a, 0xb5391c, false),
    MainHeroWeapon2: stone(0xffb07a, 0xb5391c, true),
    ...quality('JinDuDi', 1, 4, 60, 30, { radius: 12 }),
  }),
  ...inPackage('ActivityCombat', {
    Big40000: 'money-bag',
    GengDuoYingXiongKa: 'own:shard',
    JiangShiTuBiao: 'own:zombieHead',
    ZhouChangJiFen: 'classical-building',
    MeiRiTaoZhan: picture('own:calendar', layer('crossed-swords', { y: 0.64, size: 0.5 })),
    FangShou: picture('house-with-garden', badge('shield')),
  }),
  ...inPackage('FunUnlock', {
    YouQianHua: picture('pig', badge('gem-stone')),
    RiQian: picture('spiral-calendar', badge('star')),
    MiaoBiao: 'stopwatch',
    JiJinTuBiao: picture('potted-plant', badge('coin')),
    KaPai: 'joker',
    ZhangJieLiBao: picture('open-book', badge('wrapped-gift')),
  }),
  ...inPackage('BreakLine', {
    DuanXian: {
      ...picture(layer('snail', { size: 0.92 }), badge('cross-mark', { x: 0.2, y: 0.2, size: 0.36 })),
      size: [160, 160],
    },
  }),
  // Behind the number of a new level, and over what was won.
  ...inPackage('RoleLevelUp', { XingXing: { ...picture('star'), size: [360, 360] } }),
  ...inPackage('RewardGet', { XingXing: { ...picture('star'), size: [100, 100] } }),
  ...inPackage('SelectServer', {
    WeiHu: 'construction',
    XinFu: 'seedling',
    YongJi: 'hourglass-not-done',
    BaoManDi: 'fire',
    CeShi: 'test-tube',
  }),
  ...inPackage('Battle', {
    SkillQua1: skillCard(0x6cc84a),
    SkillQua2: skillCard(0x4aa4f5),
    SkillQua3: skillCard(0xa868ec),
    ...quality('SkillQuaCell', 1, 3, 120, 120, { radius: 60 }),
    DunPai1: 'shield',
    BaoJi: 'collision',
    PoJia: 'broken-heart',
    ZhongJi: 'hammer',
    // The last day, on which the stage's boss comes.
    MuBiaoicon: picture(layer('ogre', { y: 0.58, size: 0.84 }), layer('crown', { y: 0.17, size: 0.56 })),
    BossFlag: 'ogre',
    RiLi: picture('own:calendar', layer('own:zombieHead', { y: 0.62, size: 0.62 })),
    ZanTing: hudSign(
      '<path d="M28 22h16v56H28zM56 22h16v56H56z" fill="#fff" stroke="#7a3f10" stroke-width="7" stroke-linejoin="round" paint-order="stroke"/>',
    ),
    ShangHai: hudSign(bars),
    TeShu: { ...picture('own:signpost'), size: [120, 120] },
    BuShu: picture('own:moves'),
    KaBei: picture(layer('sunflower', { light: 1.05 }), layer('own:halo', { alpha: 0.35 })),
  }),
  ...inPackage('BattleFinish', {
    MVP: word('MVP'),
    SVP: word('SVP'),
    Ying: cup,
    Shu: gloating,
    HintIcon1: picture('wrapped-gift', badge('sunflower')),
    HintIcon2: picture('shopping-bags', badge('sunflower')),
    HintIcon3: picture('sunflower', badge('own:arrowUp')),
  }),
  ...inPackage('BattleHarmInfo', {
    ...quality('Qua', 0, 4, 90, 90),
    ...row('Type', ['crossed-swords', 'droplet', 'crescent-moon', 'skull', 'fire', 'mountain', 'sun']),
  }),
  ...inPackage('ArenaReady', {
    skill_icon: 'open-book',
    ...quality('Qua', 0, 4, 110, 110),
    ...quality('SkillQua', 1, 3, 60, 60),
    ...quality('YuanQua', 0, 4, 96, 96, { radius: 48 }),
  }),
  ...inPackage('ArenaOther', {
    Ying: 'trophy',
    Shu: 'wilted-flower',
    GongJi: 'crossed-swords',
    FangShou: 'shield',
    1: '1st-place-medal',
    2: '2nd-place-medal',
    3: '3rd-place-medal',
  }),
  ...inPackage('Task', {
    TuBiaoKuang: plate(100, 100, 0xffe3a8, color.tan),
    TuBiaoKuangBai: plate(100, 100, 0xffffff, 0xd9cdb8),
    ...chests('LiBao', 0, 4),
    TongYongRenWuDi: plate(680, 130, color.creamLight, color.tan),
    ZhuanShuRenWuDi: plate(680, 130, 0xf1e2ff, 0x9a6fd0),
    SpecialBg0: plate(680, 150, 0xcfe8ff, 0x5a9ad8),
    SpecialBg1: plate(680, 150, 0xffe0b0, 0xe0902c),
    SpecialBg2: plate(680, 150, 0xdff3bd, 0x7fb94d),
  }),
  ...inPackage('TopLayer', {
    TuBiaoKuang: plate(100, 100, 0xffe3a8, color.tan),
    TuBiaoKuangBai: plate(100, 100, 0xffffff, 0xd9cdb8),
    TongYongRenWuDi: plate(620, 110, color.creamLight, color.tan),
    ZhuanShuRenWuDi: plate(620, 110, 0xf1e2ff, 0x9a6fd0),
  }),
  ...inPackage('Rank', {
    BeiJing: podium([0x48a8f0, 0xdcf4ff], 0x7cc850, props.oak),
    BiaoTiDi: plate(420, 80, 0xf39a3b, 0xb8621c),
    bg: podium([0xf59a6a, 0xffeab8], 0xa4c84e, props.maple),
    BiaoTi: plate(420, 80, 0x77c04b, 0x3d7d25),
    ArenaBG: podium([0x4a3a8a, 0xf2946a], 0x5fae4e, props.fir),
    DiaoYuJingJiChangBeiJing: podium([0x38b8f5, 0xd8f8ff], 0xf5d88c, props.palm),
    ZhuXianZhangJieTuBiao: 'triangular-flag',
    YingXiong: 'sunflower',
    TuBiao0: picture('triangular-flag', badge('star')),
    TuBiao1: picture('own:zombieHead', badge('crossed-swords')),
    TuBiao2: picture('sunflower', badge('star')),
    TuBiao3: picture('shield', badge('sun')),
    TuBiao6: picture('tropical-fish', badge('star')),
  }),
  ...inPackage('DefenseHome', closedAndOpen),
  ...inPackage('Zombie', closedAndOpen),
  ...inPackage('HorcruxesActivity', {
    ...closedAndOpen,
    HunQiLunPan: 'own:wheel',
    HunQiShangCheng: picture('shopping-bags', badge('nazar-amulet')),
    HunQiDuiHuan: picture('balance-scale', badge('dagger')),
    ...roulette,
  }),
  ...inPackage('DrawCardEffect', drawnCards),
  ...inPackage('DrawCard', { ChouJiang: 'crystal-ball', RenWu: 'clipboard', LiBao: 'wrapped-gift' }),
  ...inPackage('LoseTempleAchievement', { LiHe: 'wrapped-gift', LiHeKai: 'own:chestOpen' }),
  ...inPackage('HeroInfo', {
    ...row('ChuanCheng', ['seedling', 'herb', 'blossom', 'sunflower']),
    ...times(
      4,
      (at) => faded(['seedling', 'herb', 'blossom', 'sunflower'][at] ?? 'star'),
      (at) => `ChuanChengAn${at + 1}`,
    ),
  }),
  ...inPackage('Farm', row('DaoJu', ['own:sack', 'lotion-bottle', 'own:wateringCan', 'own:sickle', 'own:hoe'], 0)),
  ...inPackage('FarmFitment', row('TuBiao', ['fountain', 'own:sack', 'scissors'], 0)),
  ...inPackage('Fish', quality('PinZhi', 0, 5, 112, 112)),
  ...inPackage('FishBoxInfo', quality('PinZhi', 1, 5, 112, 112)),
};
