import { ObjectPool, type Pooled } from '../../core/pool/ObjectPool';

/** What a skeletal animation shall play. */
export class UISpinePlayData implements Pooled<[]> {
  name = 'ani1';
  loop = false;
  /** Called whenever this animation comes to its end. */
  comp: (() => void) | undefined;
  /** Seconds within the animation; NaN: its own start and end. */
  start = NaN;
  end = NaN;
  /** Leaves an animation alone that plays already. */
  check = false;
  /** -1 plays backwards, from `start` if that is set. */
  timeScale = 1;

  reInit(): void {
    this.onPoolReset();
  }

  onPoolReset(): void {
    Object.assign(this, new UISpinePlayData());
  }
}

/** A request out of the pool; `UISpineShow.play` gives it back. */
export const clip = (
  name: string,
  how: Partial<Pick<UISpinePlayData, 'loop' | 'comp' | 'timeScale'>> = {},
): UISpinePlayData => Object.assign(ObjectPool.Get(UISpinePlayData), { name }, how);
