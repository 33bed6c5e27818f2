import type { UiComponent } from '../../uikit/UiComponent';
import type { ViewMask } from './ViewLayer';

/** How a view describes itself. */
export interface ViewRegcfg {
  readonly UIPackName: string;
  /** The component of the package that is the view's root. */
  readonly ViewName: string;
  readonly LayerType?: number;
  readonly ViewMask?: ViewMask;
  /** Opens and closes with a small movement. */
  readonly ShowAnim?: boolean;
  /** Closes at once although it opens with a movement. */
  readonly NotHideAnim?: boolean;
  readonly OpenAudio?: string;
  readonly CloseAudio?: string;
  /** Keeps the view after it is closed; it then opens again without loading. */
  readonly ViewCache?: boolean;
  /** Only tells something: taps cost nothing, so they count however hastily they come. */
  readonly IsNotice?: boolean;
  /** Packages to load before the view's own. */
  readonly RelyOnPack?: readonly string[];
}

/** Objects of a component of the view's package are of this class. */
export interface ExtendsCfg {
  readonly ResName: string;
  readonly ExtendsClass: new () => UiComponent;
}

/** What a tab of a window shows: a panel that drives a component. */
export interface Panel {
  view: UiComponent;
  parentView: PanelOwner;
  readonly extendsCfg: readonly ExtendsCfg[];
  InitExtends(packageName: string): void;
  Init(): void;
  OnVisible(): void;
  OnUnVisible(): void;
  OnEnable(): void;
  Close(): void;
}

/** What a panel and a board need of the view around them. */
export interface PanelOwner {
  readonly name: string;
  readonly view: UiComponent;
  ViewRegCfg(): ViewRegcfg;
  BoardCfg(): BoardCfg | undefined;
  ViewParams(): unknown;
  AddComponent(component: object): void;
  closeView(): void;
}

export interface TabberCfg {
  readonly panel: new () => Panel;
  /** The panel's component in the view's package. */
  readonly viewName: string;
  readonly titleName: string;
  readonly modKey?: number;
  /** Shows the red dot of the group of `modKey`, or with "own" that of the key alone. */
  readonly isRemind?: boolean | 'own';
  /** For tabs of a window's own kind, such as the name of an icon. */
  readonly param?: unknown;
}

export interface BoardCfg {
  readonly TabberCfg: readonly TabberCfg[];
  readonly HideTabbar?: boolean;
  /** The window's title is that of the tab. */
  readonly ShowTabName?: boolean;
}
