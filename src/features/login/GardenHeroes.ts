import { Timer, type TimerHandle } from '../../core/base/Timer';
import { Chance } from '../../engine/Random';
import { clip } from '../../ui/effect/UISpinePlayData';
import type { UISpineShow } from '../../ui/effect/UISpineShow';
import { ResPath } from '../../ui/res/ResPath';

/** Those that every player begins with. */
const HEROES = [3, 1, 2, 4] as const;
const SIZE = 1.5;
/** Seconds between two who look around by themselves. */
const CALM = 2.5;
/** Seconds from one to the next when all of them greet. */
const WAVE = 0.12;

/** The plants on the lawn: they stand about, and greet the player. */
export class GardenHeroes {
  private readonly timers: TimerHandle[] = [];

  constructor(private readonly places: readonly UISpineShow[]) {
    places.forEach((place, at) => {
      place.setScale(SIZE);
      place.LoadSpine(ResPath.Spine(`hero/${HEROES[at] ?? 1}`), true, () => this.act(at, 'create'));
    });
    this.later(CALM, -1, () => this.act(Chance.I.looks.whole(0, places.length - 1), 'InFight'));
  }

  /** One after the other, from the left. */
  greet(): void {
    this.places.forEach((_, at) => this.later(at * WAVE, 1, () => this.act(at, 'InFight')));
  }

  end(): void {
    for (const timer of this.timers) Timer.Inst().CancelTimer(timer);
  }

  private act(at: number, name: string): void {
    this.play(at, name, false, () => this.play(at, 'await', true));
  }

  private play(at: number, name: string, loop: boolean, comp?: () => void): void {
    this.places[at]?.play(clip(name, { loop, comp }), true);
  }

  private later(seconds: number, count: number, fn: () => void): void {
    this.timers.push(Timer.Inst().AddRunTimer(fn, seconds, count));
  }
}
