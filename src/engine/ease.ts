/**
 * Curves from a tween's elapsed share to its progress; `flip` and `both` derive the out and in-out
 * forms from the in forms.
 */
export type Ease = (part: number) => number;

const flip =
  (ease: Ease): Ease =>
  (t) =>
    1 - ease(1 - t);
/**
 * The second half mirrors the first: `quadInOut(0.75)` is 1 - 0.5² / 2 = 0.875.
 */
const both =
  (ease: Ease): Ease =>
  (t) =>
    t < 0.5 ? ease(2 * t) / 2 : 1 - ease(2 - 2 * t) / 2;

const quad: Ease = (t) => t * t;
const cubic: Ease = (t) => t * t * t;
const quart: Ease = (t) => t * t * t * t;
const sine: Ease = (t) => 1 - Math.cos((t * Math.PI) / 2);
/**
 * Below 0 until t is about 0.63, so users must bear values outside 0 to 1.
 */
const back: Ease = (t) => t * t * (2.70158 * t - 1.70158);
/**
 * Without the exact ends, t = 1 would give about 1.0005.
 */
const elastic: Ease = (t) =>
  t === 0 || t === 1 ? t : Math.pow(2, -10 * t) * Math.sin(((t - 0.075) * 2 * Math.PI) / 0.3) + 1;

function bounce(t: number): number {
  if (t < 1 / 2.75) return 7.5625 * t * t;
  // Centres `u` on the current arc, whose lowest point the next line adds.
  const u = t < 2 / 2.75 ? t - 1.5 / 2.75 : t < 2.5 / 2.75 ? t - 2.25 / 2.75 : t - 2.625 / 2.75;
  return 7.5625 * u * u + (t < 2 / 2.75 ? 0.75 : t < 2.5 / 2.75 ? 0.9375 : 0.984375);
}

/** How a tween goes from 0 to 1. */
export const ease = {
  linear: (t: number) => t,
  quadIn: quad,
  quadOut: flip(quad),
  quadInOut: both(quad),
  cubicIn: cubic,
  cubicOut: flip(cubic),
  cubicInOut: both(cubic),
  quartIn: quart,
  quartOut: flip(quart),
  quartInOut: both(quart),
  sineIn: sine,
  sineOut: flip(sine),
  sineInOut: both(sine),
  backIn: back,
  backOut: flip(back),
  elasticOut: elastic,
  bounceOut: bounce,
} satisfies Record<string, Ease>;

export type EaseName = keyof typeof ease;
