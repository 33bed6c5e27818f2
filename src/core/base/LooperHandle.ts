import { ObjectPool } from '../pool/ObjectPool';
import { registClassName } from './DecoratorUtil';
import { HandleBase } from './HandleBase';

/** A handle that comes from the object pool and goes back to it when it is released. */
@registClassName('LooperHandle')
export class LooperHandle extends HandleBase {
  static Create(fn: () => void): LooperHandle {
    const handle = ObjectPool.Get(LooperHandle);
    handle.init(fn, null);
    return handle;
  }

  reInit(): void {}

  onPoolReset(): void {
    this.fn = undefined;
    this.arg = undefined;
  }

  protected override onRelease(): void {
    ObjectPool.Push(this);
  }
}
