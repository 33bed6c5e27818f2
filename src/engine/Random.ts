import { only } from './World';

/** Uniform numbers from a seed (xorshift128), the same on every machine. */
export class Random {
  private a = 0;
  private b = 0;
  private c = 0;
  private d = 0;

  constructor(seed = 1) {
    this.seed(seed);
  }

  seed(seed: number): void {
    // Spreads a small seed over the whole state, or the first numbers would be alike.
    let s = seed | 0;
    const next = (): number => {
      s = (s + 0x9e3779b9) | 0;
      let z = s;
      z = Math.imul(z ^ (z >>> 16), 0x85ebca6b);
      z = Math.imul(z ^ (z >>> 13), 0xc2b2ae35);
      return z ^ (z >>> 16);
    };
    this.a = next() || 1;
    this.b = next();
    this.c = next();
    this.d = next();
  }

  /** From 0 up to, but not including, 1. */
  next(): number {
    let t = this.a;
    t ^= t << 11;
    t ^= t >>> 8;
    this.a = this.b;
    this.b = this.c;
    this.c = this.d;
    this.d = this.d ^ (this.d >>> 19) ^ t;
    return (this.d >>> 0) / 4294967296;
  }

  /** A whole number from `from` to `to`, both included. */
  whole(from: number, to: number): number {
    return from + Math.floor(this.next() * (to - from + 1));
  }

  /** The state, to go on from the same place later. */
  get state(): readonly [number, number, number, number] {
    return [this.a, this.b, this.c, this.d];
  }

  set state(state: readonly [number, number, number, number]) {
    [this.a, this.b, this.c, this.d] = state;
  }
}

/**
 * Two sources, so that what is only looked at never changes how a battle goes. The start seeds both; tests seed them by
 * hand.
 */
export class Chance {
  static get I(): Chance {
    return only(Chance);
  }

  /** For everything that decides something. */
  readonly rules = new Random(1);
  /** For sparks, sounds and idle movements. */
  readonly looks = new Random(2);
}
