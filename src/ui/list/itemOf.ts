import { HandleCollector } from '../../core/base/HandleCollector';
import type { SMDName } from '../../core/base/SmartData';
import { careFor, type SMDHandle } from '../../core/base/SMDHandle';
import { Component } from '../../engine/Component';
import type { UiComponent } from '../../uikit/UiComponent';
import { RegNodeInfo } from '../view/nodes';

// The language asks for `any` in the constructor of a class that others are derived from in this way.
// eslint-disable-next-line typescript/no-explicit-any
type Kind<T extends UiComponent> = new (...args: any[]) => T;

/** Tells an item whether it is on the screen. */
class Presence extends Component {
  onShow: () => void = () => {};
  onHide: () => void = () => {};

  override onEnable(): void {
    this.onShow();
  }

  override onDisable(): void {
    this.onHide();
  }
}

/** What every class bound to a component of a package has, whatever kind of component it is. */
export function itemOf<K extends Kind<UiComponent>>(Base: K) {
  return class Item extends Base {
    /** The children that the class uses; see `nodes`. */
    readonly viewNode: object = {};
    _data: unknown;

    /** The children are there. Who overrides it calls this one first. */
    override onConstruct(): void {
      super.onConstruct();
      RegNodeInfo(this.viewNode, this);
      const own = Item.prototype;
      if (this.onEnable === own.onEnable && this.onDisable === own.onDisable) return;
      this.node.add(Presence, { onShow: () => this.onEnable(), onHide: () => this.onDisable() });
    }

    /** A list gives each item its entry, again and again while it scrolls. */
    SetData(data: unknown): void {
      this._data = data;
    }

    GetData(): unknown {
      return this._data;
    }

    /** The item is on the screen, or no longer. */
    onEnable(): void {}
    onDisable(): void {}

    /** The end: give back what came from a pool, and stop what still runs. */
    onDestroy(): void {}

    override onDispose(): void {
      this.onDestroy();
      super.onDispose();
    }
  };
}

/** The same for items that fill themselves from the data, without `SetData`. */
export function careOf<K extends Kind<UiComponent>>(Base: K) {
  return class Care extends itemOf(Base) {
    readonly handleCollector = HandleCollector.Create();

    override onConstruct(): void {
      super.onConstruct();
      this.InitData();
      this.InitUI();
    }

    /** Once, when the children are there: buttons and watchers, then the first filling. */
    InitData(): void {}
    InitUI(): void {}

    /** Calls `fn` after every change of one of the named fields, or of any, for as long as the item lives. */
    AddSmartDataCare<T extends object>(record: T, fn: () => void, ...names: NoInfer<SMDName<T>>[]): SMDHandle {
      return careFor(this.handleCollector, record, fn, ...names);
    }

    override onDispose(): void {
      HandleCollector.Destory(this.handleCollector);
      super.onDispose();
    }
  };
}
