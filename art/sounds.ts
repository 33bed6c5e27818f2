/*
 * Describes the game's sounds as data, from which the zzfx synthesizer can make them without
 * recordings. `tone` turns named settings into the row of numbers that zzfx expects, and the
 * helpers below it build typical noises from one or more tones. A helper returns either one voice
 * or a list, so entries of the table place the first kind directly and spread the second. Voices
 * of one sound may overlap; `at` sets when each begins. To move a finished voice, the table copies
 * it with a new `at`.
 */
import type { SoundsFile, Voice } from '../src/engine/sound/SoundFile';

/** A voice in words; what is absent has zzfx's own value. */
interface Tone {
  /**
   * When the voice begins, counted from the start of its sound. Voices without it start together.
   */
  at?: number;
  volume?: number;
  /** Share by which the pitch differs from time to time, so that many of a kind do not grate. */
  vary?: number;
  /**
   * The pitch at the start, before `slide` and `wobble` act on it.
   */
  hz: number;
  /**
   * Attack, hold and fade are seconds and follow one another, so a voice lasts at least their sum.
   */
  attack?: number;
  hold?: number;
  fade?: number;
  shape?: 'sine' | 'triangle' | 'saw' | 'tan' | 'rough';
  curve?: number;
  /**
   * One unit moves the pitch by 500 Hz in a second. `pop(520, 10)` lasts 0.1 seconds and so climbs
   * from about 520 to 1020 Hz; a negative value falls.
   */
  slide?: number;
  /**
   * Changes the slide itself as time passes, so a tone can rise first and then sink.
   */
  bend?: number;
  jump?: number;
  jumpAt?: number;
  /**
   * Seconds after which pitch and slide start afresh, while the loudness runs on. Short values
   * turn a slide into a buzz.
   */
  repeat?: number;
  noise?: number;
  wobble?: number;
  crush?: number;
  echo?: number;
  /**
   * Seconds in which the loudness falls from its peak to `body`. With `body` left at 1 there is
   * nothing to fall to, so the two belong together.
   */
  decay?: number;
  body?: number;
  tremolo?: number;
  /** Below 0 lets the low tones through, above 0 the high ones. */
  filter?: number;
}

/**
 * The numbers are zzfx's own codes for its wave shapes and must not be renumbered.
 */
const SHAPES = { sine: 0, triangle: 1, saw: 2, tan: 3, rough: 4 } as const;

export function tone(t: Tone): Voice {
  // zzfx reads its 21 settings by position, so the order here is fixed and differs from that of
  // the interface: `body` comes before `decay`. An absent setting still needs its default in the
  // row, or all later ones would slip forward. A bare `hz` gives a sine at volume 1 that fades in
  // 0.1 seconds.
  const zzfx = [
    ...[t.volume ?? 1, t.vary ?? 0.04, t.hz, t.attack ?? 0, t.hold ?? 0, t.fade ?? 0.1],
    ...[SHAPES[t.shape ?? 'sine'], t.curve ?? 1, t.slide ?? 0, t.bend ?? 0, t.jump ?? 0, t.jumpAt ?? 0],
    ...[t.repeat ?? 0, t.noise ?? 0, t.wobble ?? 0, t.crush ?? 0, t.echo ?? 0],
    ...[t.body ?? 1, t.decay ?? 0, t.tremolo ?? 0, t.filter ?? 0],
  ];
  // A start of 0 is left out like an absent one. Code that shifts a voice must therefore read
  // `one.at ?? 0`, as the second phrase of `shengli` does: its first note has no `at` and lands on
  // 0.52, right after four notes of 0.13.
  return t.at ? { at: t.at, zzfx } : { zzfx };
}

/** Half tones above the A of 440 Hz. */
const pitch = (half: number): number => Math.round(4400 * 2 ** (half / 12)) / 10;

/** Clear notes one after the other: what is won, opened or reached. */
const chime = (notes: number[], step = 0.08, fade = 0.3): Voice[] =>
  notes.map((note, at) =>
    tone({ at: at * step, hz: pitch(note), volume: 0.7, vary: 0, fade, shape: 'triangle', decay: 0.06, body: 0.5 }),
  );
/** A soft drop or bubble. */
const pop = (hz: number, slide = 8): Voice => tone({ hz, slide, hold: 0.01, fade: 0.09, volume: 0.9 });
/**
 * A rough burst over a lower, shorter sine. `boom(100, 0.4)` holds 100 Hz for 0.06 seconds and
 * fades for 0.4, while the sine starts at 70 Hz and fades in 0.28. `volume` reaches the burst
 * alone; the sine stays at 0.9.
 */
const boom = (hz: number, length = 0.45, volume = 1.2): Voice[] => [
  tone({ hz, volume, hold: length * 0.15, fade: length, shape: 'rough', slide: -1.2, noise: 1.6, filter: -900 }),
  tone({ hz: hz * 0.7, volume: 0.9, fade: length * 0.7, slide: -1.5 }),
];
/** A dull blow, named by its lowest tone; it begins two octaves above, since small speakers are deaf below 250 Hz. */
const thud = (hz: number): Voice => tone({ hz: hz * 4, fade: 0.12, slide: -8, volume: 0.9, noise: 0.4 });
/**
 * The swell comes on top of `length`: 0.5 gives 0.2 seconds of attack and 0.5 of fade, 0.7 in all.
 * A negative slide makes the swish sink.
 */
const swish = (hz: number, length = 0.16, slide = 6): Voice =>
  tone({ hz, attack: length * 0.4, fade: length, shape: 'rough', slide, noise: 1, volume: 0.4, filter: 1200 });
/**
 * The pitch drops by about 135 Hz and springs back every 0.03 seconds, which makes the crackle;
 * without the repeat it would be one falling tone.
 */
const zap = (hz: number, length = 0.16): Voice =>
  tone({ hz, fade: length, shape: 'saw', slide: -9, wobble: 30, volume: 0.45, repeat: 0.03, noise: 0.3 });
/**
 * Two notes a fifth apart, the upper one 0.03 seconds late, and a short hiss for the crack.
 * `glass(5)` rings at 1174.7 and 1760 Hz. The hiss keeps its 2600 Hz whatever the note.
 */
const glass = (half: number): Voice[] => [
  tone({ hz: pitch(half + 12), fade: 0.22, volume: 0.5, shape: 'triangle' }),
  tone({ at: 0.03, hz: pitch(half + 19), fade: 0.26, volume: 0.35 }),
  tone({ hz: 2600, fade: 0.05, noise: 2, volume: 0.25, filter: 2400 }),
];
/**
 * A muffled rush, and 0.05 seconds later a rising drop at 1.4 times its pitch: 588 Hz for
 * `splash(420)`.
 */
const splash = (hz: number): Voice[] => [
  tone({ hz, attack: 0.02, fade: 0.28, shape: 'rough', noise: 1.4, volume: 0.5, filter: -1800 }),
  tone({ at: 0.05, hz: hz * 1.4, slide: 7, fade: 0.1, volume: 0.7 }),
];
/**
 * Lasts longer than `length`, which is the fade alone: 0.15 gives 0.04 + 0.045 + 0.15 = 0.235
 * seconds.
 */
const flame = (hz: number, length = 0.3): Voice =>
  tone({ hz, attack: 0.04, hold: length * 0.3, fade: length, shape: 'rough', noise: 2.4, volume: 0.6, filter: -1400 });
const boing = (hz: number): Voice => tone({ hz, fade: 0.22, slide: 4, wobble: 12, shape: 'triangle', volume: 0.8 });
/**
 * Here `length` covers hold and fade, half each, and only the attack of 0.05 is added: 1.2 makes
 * 1.25 seconds.
 */
const growl = (hz: number, length = 0.5): Voice =>
  tone({
    hz,
    attack: 0.05,
    hold: length * 0.5,
    fade: length * 0.5,
    shape: 'saw',
    wobble: 6,
    noise: 0.5,
    volume: 0.6,
    filter: -700,
  });

/** Every sound of the game by its file name. */
export const sounds: SoundsFile = {
  // The screens.
  dianjianniu: [pop(520, 10), tone({ at: 0.02, hz: 1150, fade: 0.03, volume: 0.3 })],
  tanchujiemian: [pop(330, 14), tone({ at: 0.06, hz: pitch(7), fade: 0.14, volume: 0.4, shape: 'triangle' })],
  huodedaoju: chime([3, 7, 10, 15], 0.07),
  yingxiongshengji: [...chime([-2, 3, 7, 10, 15, 19], 0.08, 0.4), swish(500, 0.5, 3)],
  zhuanjieduan: [swish(300, 0.4, 4), ...chime([0, 7], 0.16, 0.4)],
  baoxiangdan: [thud(180), ...chime([7, 10, 15], 0.09, 0.4)],
  baoxiangquanbu: [thud(160), ...chime([3, 7, 10, 15, 19, 22, 27], 0.07, 0.45)],
  fanpai: [swish(900, 0.12, 7), ...chime([7, 14], 0.06, 0.16)],
  shengjie: [...chime([3, 10, 15, 22], 0.12, 0.5), swish(700, 0.6, 3)],
  // The board and the fight.
  sanxiao: chime([3, 7, 10], 0.06, 0.18),
  sixiao: chime([3, 7, 10, 15], 0.06, 0.22),
  wuxiao: [...chime([3, 7, 10, 15, 19], 0.06, 0.3), swish(900, 0.35, 5)],
  // Pieces change places, refuse to, and arrive.
  huanwei: [swish(620, 0.1, 5), pop(420, 5)],
  yaotou: [thud(210), { ...thud(160), at: 0.09 }],
  luodi: [tone({ hz: 600, fade: 0.07, slide: -14, volume: 0.9, noise: 0.3 })],
  shengli: [
    ...chime([3, 3, 3, 7], 0.13, 0.2),
    ...chime([10, 7, 10, 15], 0.13, 0.5).map((one) => ({ ...one, at: (one.at ?? 0) + 0.52 })),
  ],
  shibai: [6, 5, 4, 3].map((note, at) =>
    tone({
      at: at * 0.24,
      hz: pitch(note - 12),
      hold: 0.1,
      fade: at === 3 ? 0.7 : 0.12,
      shape: 'triangle',
      wobble: at === 3 ? 5 : 0,
    }),
  ),
  guaiwulaixi: [growl(82, 0.9), ...chime([-9, -8, -9, -8], 0.18, 0.2)],
  boss: [growl(58, 1.2), ...boom(70, 0.7)],
  zhuangjichengbao: [thud(160), tone({ hz: 240, fade: 0.1, noise: 4, volume: 0.5 })],
  chengbaobaozha: boom(60, 0.9, 1.2),
  zhandoumanji: [...chime([7, 12, 19], 0.05, 0.3), zap(900, 0.2)],
  // Plants, when they attack and when they hit.
  toudanshou: [pop(300, 12)],
  xiaoemo: [flame(260, 0.2), pop(420, -6)],
  dici: [tone({ hz: 700, fade: 0.07, slide: 14, shape: 'saw', volume: 0.4 }), thud(200)],
  shilaimu: [boing(330)],
  bingshuang: glass(5),
  bingshuangshouji: glass(7),
  bingjian: [swish(1300, 0.14, 9), ...glass(12)],
  nova: [...glass(0), ...glass(7).map((one) => ({ ...one, at: (one.at ?? 0) + 0.08 }))],
  huimiegu: [swish(420, 0.22, -3), growl(120, 0.2)],
  xitiehua: [
    tone({ hz: 95, hold: 0.12, fade: 0.2, wobble: 40, shape: 'saw', volume: 0.4 }),
    tone({ at: 0.14, hz: 880, fade: 0.12, volume: 0.5 }),
  ],
  meihuogu: [tone({ hz: 620, hold: 0.1, fade: 0.35, wobble: 7, slide: 1.4, volume: 0.6 })],
  yezidapaogongji: [...boom(120, 0.2, 0.9), pop(180, 10)],
  yezidapaobaozha: boom(85, 0.5),
  caisen: [thud(240), thud(180)].map((one, at) => ({ ...one, at: at * 0.07 })),
  dijinggongchengshi: [
    swish(240, 0.35, 8),
    tone({ hz: 140, fade: 0.3, slide: 3, shape: 'saw', volume: 0.3, noise: 0.5 }),
  ],
  gongchengshi: boom(100, 0.4),
  duyejiqiren: [880, 660, 990].map((hz, at) =>
    tone({ at: at * 0.05, hz, hold: 0.03, fade: 0.03, shape: 'tan', volume: 0.25 }),
  ),
  huonv: [flame(340, 0.4), swish(600, 0.3, 4)],
  jiangshi: [thud(150), swish(800, 0.1, 8)],
  kafeidou: [thud(260), tone({ hz: 980, fade: 0.06, volume: 0.4 })],
  kongjumowang: [growl(100, 0.35), swish(300, 0.3, -2)],
  haidaiemoshouji: [growl(140, 0.16), ...splash(280)],
  luoqi: [tone({ hz: 90, hold: 0.2, fade: 0.25, shape: 'saw', repeat: 0.06, noise: 0.6, volume: 0.7 })],
  jianguoshouji: [thud(130), tone({ hz: 420, fade: 0.06, noise: 0.8, volume: 0.5 })],
  munaiyi: [swish(500, 0.2, 3), tone({ at: 0.08, hz: 330, fade: 0.12, slide: -3, volume: 0.5 })],
  najia: splash(420),
  sairen: [
    tone({ hz: pitch(7), hold: 0.12, fade: 0.25, wobble: 9, shape: 'triangle', volume: 0.6 }),
    tone({ hz: pitch(14), fade: 0.3, wobble: 9, volume: 0.3 }),
  ],
  xiaochou: [boing(420), swish(1400, 0.1, 10)],
  xiaolu: [thud(90), tone({ hz: 200, attack: 0.1, fade: 0.4, noise: 0.6, volume: 0.5, shape: 'saw', filter: -1200 })],
  xiaopang: [...boom(70, 0.35, 1), boing(130)],
  huixuanhua: [tone({ hz: 380, hold: 0.1, fade: 0.2, repeat: 0.06, slide: 5, noise: 0.5, volume: 0.45 })],
  huixuanhuashouji: [thud(300)],
  youlinglajiaofashe: [tone({ hz: 520, attack: 0.04, fade: 0.3, wobble: 5, slide: 3, volume: 0.5 }), flame(420, 0.2)],
  youlinglajiaobaozha: [flame(260, 0.5), ...boom(110, 0.35, 0.8)],
  youyumogu: [
    tone({ hz: 390, hold: 0.1, fade: 0.4, slide: -0.8, wobble: 4, volume: 0.6 }),
    tone({ at: 0.1, hz: 900, fade: 0.05, slide: 9, volume: 0.3 }),
  ],
  dalihua: [swish(900, 0.18, 7), swish(1200, 0.18, 7)].map((one, at) => ({ ...one, at: at * 0.06 })),
  dazuihua: [tone({ hz: 160, fade: 0.08, slide: 6, volume: 1 }), { ...thud(120), at: 0.09 }],
  xiangpumao: [
    tone({
      hz: 560,
      attack: 0.05,
      hold: 0.06,
      fade: 0.2,
      slide: 2.4,
      bend: -1,
      shape: 'saw',
      volume: 0.3,
      filter: -1600,
    }),
    ...splash(500),
  ],
  guidie: [swish(700, 0.12, 4), pop(700, 6)],
  labi: [flame(500, 0.15), tone({ hz: 300, fade: 0.14, slide: 8, shape: 'saw', volume: 0.3 })],
  xianrenzhang: [tone({ hz: 1100, fade: 0.1, slide: -8, shape: 'triangle', volume: 1.1 })],
  jingjicaoxuebao: [swish(380, 0.1, 6), thud(170)],
  xiangjiaoshouji: [pop(260, -5), thud(210)],
  xiangjiaobaozha: [...boom(130, 0.35, 0.9), boing(300)],
  bawangliulian: [...boom(78, 0.4), zap(500, 0.12)],
  shandianluwei: [zap(1400, 0.22), tone({ hz: 60, fade: 0.4, noise: 2, volume: 0.6, filter: -500 })],
  diyuhuolongguoshouji: [flame(200, 0.4), thud(120)],
  tiechuilan: [tone({ hz: 310, fade: 0.5, wobble: 60, volume: 0.5, shape: 'triangle' }), thud(100)],
  shenpan: [...chime([10, 15, 22], 0.05, 0.6), ...boom(90, 0.4, 0.7)],
  // Digging, matching and fishing.
  wajue: [tone({ hz: 900, fade: 0.05, volume: 0.5, shape: 'triangle' }), thud(190)],
  wajuehuobi: [thud(190), ...chime([15, 22], 0.06, 0.25)],
  zuantou: [tone({ hz: 130, hold: 0.3, fade: 0.15, repeat: 0.02, shape: 'saw', noise: 0.4, volume: 0.45 })],
  zhadan: boom(66, 0.7, 1.15),
  pipeizhong: chime([0, 5], 0.14, 0.2),
  pipeidao: chime([0, 3, 7, 12], 0.09, 0.4),
  huigan: [swish(600, 0.3, 7)],
  yugourushui: splash(360),
  diaoyuzhong: [tone({ hz: pitch(12), hold: 0.04, fade: 0.06, repeat: 0.09, volume: 0.5 }), ...splash(240)],
  huodeyu: [...splash(300), ...chime([7, 10, 15, 19], 0.09, 0.35).map((one) => ({ ...one, at: (one.at ?? 0) + 0.15 }))],
};
