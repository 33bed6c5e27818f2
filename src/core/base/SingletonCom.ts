import { Component } from '../../engine/Component';
import { only } from '../../engine/World';
import { Debugger } from '../log/Debugger';

type Class = abstract new (...args: never[]) => SingletonCom;

class Registered {
  readonly byClass = new Map<object, SingletonCom>();
}

/** A component of which the scene carries one. Subclasses that have `onLoad` or `onDestroy` call these first. */
export abstract class SingletonCom extends Component {
  /** Undefined before the component has loaded and after it is destroyed. */
  static Inst<T extends SingletonCom>(this: abstract new (...args: never[]) => T): T | undefined {
    return only(Registered).byClass.get(this) as T | undefined;
  }

  override onLoad(): void {
    const { byClass } = only(Registered);
    const cls = this.constructor as Class;
    if (byClass.has(cls)) console.error(`Single Create Twice:${cls.name}`);
    else byClass.set(cls, this);
    Debugger.ExportForDebug(cls);
  }

  override onDestroy(): void {
    const { byClass } = only(Registered);
    if (byClass.get(this.constructor) === this) byClass.delete(this.constructor);
  }
}
