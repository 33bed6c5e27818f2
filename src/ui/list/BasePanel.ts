import { HandleCollector } from '../../core/base/HandleCollector';
import type { SMDName } from '../../core/base/SmartData';
import { careFor, type SMDHandle } from '../../core/base/SMDHandle';
import type { UiComponent } from '../../uikit/UiComponent';
import { extendPackage } from '../view/extensions';
import { RegNodeInfo } from '../view/nodes';
import type { ExtendsCfg, Panel, PanelOwner } from '../view/ViewCfg';

/** What a tab of a window shows. It is made when the tab is first chosen, and lives as long as the window. */
export class BasePanel implements Panel {
  /** The panel's own component, and the window's view; the window sets both before `Init`. */
  view!: UiComponent;
  parentView!: PanelOwner;
  /** The children that the panel uses; see `nodes`. */
  readonly viewNode: object = {};
  /** Classes for components of the window's package. */
  readonly extendsCfg: readonly ExtendsCfg[] = [];
  readonly handleCollector = HandleCollector.Create();

  // Hooks

  /** Once: buttons, watchers and lists, then the first filling. */
  InitPanelData(): void {}
  InitPanel(): void {}
  OpenPanel(): void {}
  /** The window is gone: end what still runs. */
  ClosePanel(): void {}
  /** The tab is chosen, or another one is. */
  OnVisible(): void {}
  OnUnVisible(): void {}
  /** The window is shown again with this tab. */
  OnEnable(): void {}

  /** Calls `fn` after every change of one of the named fields, or of any, for as long as the panel lives. */
  AddSmartDataCare<T extends object>(record: T, fn: () => void, ...names: NoInfer<SMDName<T>>[]): SMDHandle {
    return careFor(this.handleCollector, record, fn, ...names);
  }

  // For the window

  InitExtends(packageName: string): void {
    extendPackage(packageName, this.extendsCfg);
  }

  Init(): void {
    RegNodeInfo(this.viewNode, this.view);
    this.InitPanelData();
    this.InitPanel();
  }

  Close(): void {
    HandleCollector.Destory(this.handleCollector);
    this.ClosePanel();
  }
}
