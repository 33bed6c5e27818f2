import type { FishRow } from '../../../../config/fish';
import { Chance } from '../../../engine/Random';
import type { UISpineShow } from '../../../ui/effect/UISpineShow';
import { ResPath } from '../../../ui/res/ResPath';
import type { UiObject } from '../../../uikit/UiObject';
import { FishConfig } from '../FishConfig';
import { FishData } from '../FishData';

interface Point {
  readonly pos_x: number;
  readonly pos_y: number;
}

const WIDTH = 800;
const HEIGHT = 1600;
/** Pixels a second, on each axis. */
const SPEED = FishConfig.BOX_FISH_SPEED / 0.05;

const anyOf = <T>(all: readonly T[]): T | undefined => all[Chance.I.looks.whole(0, all.length - 1)];

function GetRandPoint(type: number): Point {
  const { looks } = Chance.I;
  const point = anyOf(FishData.Inst().CfgRandPointsByType(type));
  return point ?? { pos_x: looks.whole(0, WIDTH), pos_y: looks.whole(0, HEIGHT) };
}

/** Frees a species and takes one that no other swimmer shows. */
function GetBoxRandFish(previous: number | undefined): FishRow<'fish_info'> | undefined {
  const data = FishData.Inst();
  const shown = data.FlushData.BoxFish.filter((id) => id !== previous);
  const fish = anyOf(data.GetBoxInfoShowList().filter(({ co }) => !shown.includes(co.fish_id)))?.co;
  data.FlushData.BoxFish = fish ? [...shown, fish.fish_id] : shown;
  return fish;
}

const towards = (from: number, to: number, step: number): number =>
  Math.abs(to - from) < step ? to : from + Math.sign(to - from) * step;

/** One place in the tank. Its fish swims from point to point; one that leaves the screen makes way for another. */
export class FishBoxViewFishItem {
  private fish: FishRow<'fish_info'> | undefined;
  private goal: Point = { pos_x: 0, pos_y: 0 };

  constructor(
    private readonly figure: UISpineShow,
    private readonly tank: UiObject,
  ) {}

  /** Takes a fish anew; the caller has freed all species. */
  reset(): void {
    this.fish = undefined;
    this.pick();
  }

  swim(seconds: number): void {
    const { figure, goal, fish } = this;
    if (!fish) return;
    figure.setPosition(towards(figure.x, goal.pos_x, SPEED * seconds), towards(figure.y, goal.pos_y, SPEED * seconds));
    if (figure.x !== goal.pos_x || figure.y !== goal.pos_y) return;
    if (this.isOutside(goal)) this.pick(goal);
    else this.head(fish);
  }

  private isOutside({ pos_x, pos_y }: Point): boolean {
    return pos_x < 0 || pos_x > this.tank.width || pos_y < 0 || pos_y > HEIGHT;
  }

  /** The points are spread over the whole width of a wider tank. */
  private somewhere(type: number): Point {
    const { pos_x, pos_y } = GetRandPoint(type);
    return { pos_x: (pos_x * this.tank.width) / WIDTH, pos_y };
  }

  private pick(from?: Point): void {
    const fish = GetBoxRandFish(this.fish?.fish_id);
    this.fish = fish;
    if (!fish) return this.figure.StopAllEff();
    const { pos_x, pos_y } = from ?? this.somewhere(fish.type);
    this.figure.setPosition(pos_x, pos_y);
    this.figure.LoadSpine(ResPath.Fish(fish.res_id), true, (node) => node.setScale(1));
    this.head(fish);
  }

  /** A goal that is where the fish is already lets it rest until the next step. */
  private head({ type, scale }: FishRow<'fish_info'>): void {
    this.goal = this.somewhere(type);
    this.figure.setScale(this.goal.pos_x > this.figure.x ? scale : -scale, scale);
  }
}
