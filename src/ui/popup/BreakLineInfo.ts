import { ObjectPool, type Pooled } from '../../core/pool/ObjectPool';

/** What `BreakLineView` says. It goes back to its pool when the view closes. */
export class BreakLineInfo implements Pooled<[]> {
  title = '';
  tip = '';
  /** The left button. */
  str_close = '';
  showClose = true;
  /** The right button. */
  str_tautology = '';
  showTautology = true;
  /** A picture of the package "BreakLine"; null for none, empty for the view's own. */
  res_icon: string | null = '';

  static Create(values: Partial<Omit<BreakLineInfo, keyof Pooled<[]>>>): BreakLineInfo {
    return Object.assign(ObjectPool.Get(BreakLineInfo), values);
  }

  reInit(): void {}

  onPoolReset(): void {
    Object.assign(this, { title: '', tip: '', str_close: '', str_tautology: '', res_icon: '' });
    this.showClose = true;
    this.showTautology = true;
  }
}
