import { CommonEvent } from '../../core/base/CommonEvent';
import { EventCtrl } from '../../core/base/EventCtrl';
import { Singleton } from '../../core/base/Singleton';
import { FunOpen } from '../../core/mod/FunOpen';
import { ModManger } from '../../core/mod/ModManger';
import type { ParamOf, ViewName, ViewParam } from '../../core/mod/ViewName';
import { Views } from '../../core/mod/Views';
import { guard } from '../../engine/Errors';
import type { UiComponent } from '../../uikit/UiComponent';
import { UiPackages } from '../../uikit/UiPackages';
import { UiRoot } from '../../uikit/UiRoot';
import type { BaseView } from './BaseView';
import { showForBattle } from './battleSwitch';
import { DrawOrders } from './DrawOrders';
import { SetExtension } from './extensions';
import type { MaskView } from './MaskView';
import { RegNodeInfo } from './nodes';
import { registComp, registParent, returnParent } from './otherParent';
import { GetLiuHaiScreenSize, GetLiuHaiScreenSize2, GetShowScreenSize } from './screenSize';
import { startUi, loadCommonPackages } from './startUi';
import { ViewLayer } from './ViewLayer';
import { type ViewClass, type ViewRecord, ViewRegistry, type ViewTarget } from './ViewRegistry';

/** Never counted as the view on top. */
const ASIDE: readonly ViewName[] = ['TopLayerView', 'MainMenu', 'GuideView', 'WaitView'];
/** The home screen with its tabs. */
const MAIN_SHOW_VIEW: readonly ViewName[] = ['MainMenu', 'MainView'];

/** Opens and closes every screen of the game. A view is named by its class, its class's name or an instance. */
export class ViewManager extends Singleton {
  /** The main menu has begun to load the screens behind its tabs. */
  mainViewLoaded = false;
  /** A guide that waits for another view ends when one is opened; the guide puts its function here. */
  onOpenView: (key: ViewName) => void = () => {};
  /** What is open or on its way there. */
  readonly _views = new Map<ViewName, BaseView>();
  /** By layer, then in the order in which they were asked for. */
  private _openStart: ViewName[] = [];
  /** What the player sees, in the order in which it appeared. */
  readonly _opens = new Set<ViewName>();
  private readonly windowSizeChangeAction: (() => void)[] = [];
  private packsLoaded = false;

  constructor() {
    super();
    const views = Views.Inst();
    views.OpenView = (view, ...param) => void this.openUnchecked(view, param[0]);
    views.CloseView = (view) => this.CloseView(view);
    views.IsOpen = (view) => this.IsOpen(view);
  }

  // Start

  /** Loads what the first screens need: fonts, texts and packages. */
  Init(ready: () => void): void {
    this.windowSizeChangeAction.length = 0;
    // Not the stage: the root has to fit first, since views take their size from it.
    UiRoot.I.events.on('sizeChanged', () => this.windowSizeChange());
    void startUi().then(ready);
  }

  /** The packages of all other screens. */
  LoadCommonPack(done: () => void): void {
    if (this.packsLoaded) {
      done();
      return;
    }
    void loadCommonPackages().then(() => {
      this.packsLoaded = true;
      done();
    });
  }

  get commonPkgLoaded(): boolean {
    return this.packsLoaded;
  }

  // Packages

  readonly SetExtension = SetExtension;
  readonly RegNodeInfo = RegNodeInfo;

  GetPackageItem(packageName: string, component: string, parent: UiComponent): UiComponent {
    const made = UiPackages.I.create(`${packageName}/${component}`);
    if (!made) throw new Error(`There is no component ${packageName}/${component}`);
    parent.addChild(made).setPosition(0, 0);
    return made;
  }

  // Opening

  /** `param` is what the view's `InitData` takes. `loadOnly` keeps the view from counting as the top one. */
  OpenView<N extends ViewName>(
    key: N,
    ...args: [...ViewParam<N>, skipCheck?: boolean, loadOnly?: boolean]
  ): BaseView | undefined;
  OpenView<V extends BaseView>(
    target: ViewClass<V> | V,
    ...args: [...ParamOf<V>, skipCheck?: boolean, loadOnly?: boolean]
  ): V | undefined;
  OpenView(target: ViewTarget, param?: unknown, _skipCheck = false, loadOnly = false): BaseView | undefined {
    return this.openUnchecked(target, param, loadOnly);
  }

  /** For a view that is known only while the game runs: the compiler cannot tell whether the parameter fits it. */
  openUnchecked(target: ViewTarget, param?: unknown, loadOnly = false): BaseView | undefined {
    const record = this.getViewRegInfo(target);
    if (!record) return undefined;
    const { key } = record;
    record.isOnlyLoad = loadOnly;
    record.param = param;
    const there = this._views.get(key);
    if (there) {
      console.error('界面已打开', key);
      there.Reveal();
      return there;
    }
    const view = this.instanceOf(record);
    view.name = key;
    this._views.set(key, view);
    this.putAtEnd(key);
    EventCtrl.Inst().emit(CommonEvent.VIEW_OPEN, key, record.viewClass);
    // Before it begins: a kept view may be there at once, and start a guide.
    this.onOpenView(key);
    this.begin(record, view);
    return view;
  }

  /** Opens the view of a module, or its tab. False when the module is not open to the player yet. */
  OpenViewByKey(
    modKey: number | string,
    param?: unknown,
    skipCheck: boolean | number = false,
    loadOnly = false,
  ): boolean {
    const asked = Number(modKey);
    if (Number(skipCheck) !== 1) {
      const { is_open, content } = FunOpen.Inst().GetFunIsOpen(asked);
      if (!is_open) {
        Views.Inst().Center(content);
        return false;
      }
    }
    const { key, param_t } = ModManger.Inst().ParseKey(asked);
    const record = this.recordOf(key);
    if (!record) return true;
    const open = this._views.get(record.key);
    if (open) {
      open.Reveal();
      open.SelectTabbar(asked);
      EventCtrl.Inst().emit(CommonEvent.VIEW_OPEN, key, record.viewClass);
    } else {
      this.openUnchecked(record.key, param ?? param_t, loadOnly);
    }
    return true;
  }

  // Closing

  CloseView(target: ViewTarget): void {
    const record = this.getViewRegInfo(target);
    const view = record?.view;
    if (!record || !view) return;
    const { key } = record;
    record.isOnlyLoad = false;
    this._opens.delete(key);
    this._openStart = this._openStart.filter((one) => one !== key);
    this._views.delete(key);
    view.Close();
    // A kept view that was closed while it still loaded has nothing to keep.
    const kept = (view.ViewRegCfg().ViewCache || record.isNew) && view.isBuilt;
    if (!kept && record.view === view && !this._views.has(key)) record.view = undefined;
    EventCtrl.Inst().emit(CommonEvent.VIEW_CLOSE, key, record.viewClass);
    this.getMask()?.Leave(view);
    this.placeMask();
  }

  CloseViewByKey(modKey: number | string): void {
    const record = this.recordOf(ModManger.Inst().ParseKey(Number(modKey)).key);
    if (record) this.CloseView(record.key);
  }

  /** Closes every screen and popup, for a way that leads elsewhere. */
  ShowSkip(): void {
    for (const [key, view] of [...this._views]) if (layerOf(view) === ViewLayer.Normal) this.CloseView(key);
  }

  // Questions

  /** True from the opening request on, also while the view still loads. */
  IsOpen(target: ViewTarget): boolean {
    const record = this.getViewRegInfo(target);
    return record !== undefined && this._views.has(record.key);
  }

  /** True when the player sees the view. */
  IsOpened(target: ViewTarget): boolean {
    const record = this.getViewRegInfo(target);
    return record !== undefined && this._opens.has(record.key);
  }

  IsOpenByKey(modKey: number | string): boolean {
    const record = this.recordOf(ModManger.Inst().ParseKey(Number(modKey)).key);
    return record !== undefined && this.IsOpen(record.key);
  }

  IsViewOpened(key: ViewName): boolean {
    return this._views.has(key);
  }

  getView<V extends BaseView>(target: ViewClass<V> | V): V | undefined;
  getView(target: ViewName): BaseView | undefined;
  getView(target: ViewTarget): BaseView | undefined {
    const record = this.getViewRegInfo(target);
    return record && this._views.get(record.key);
  }

  /** Whether the view was asked for last, or with a depth, before so many others. */
  IsTopView(target: ViewTarget, depth = 0): boolean {
    const record = this.getViewRegInfo(target);
    if (!record || record.isOnlyLoad) return false;
    return this._openStart.filter((key) => !ASIDE.includes(key)).at(-1 - depth) === record.key;
  }

  getMask(): MaskView | undefined {
    const mask = this._views.get('MaskView');
    return mask?.isBuilt ? (mask as MaskView) : undefined;
  }

  CurViewOnlyMain(): boolean {
    return this._opens.size <= 5;
  }

  // Showing

  ShowView(target: ViewTarget, visible: boolean): void {
    const record = this.getViewRegInfo(target);
    const view = record && this._views.get(record.key);
    if (view?.isBuilt) view.view.visible = visible;
  }

  ShowMain(visible: boolean): void {
    for (const key of MAIN_SHOW_VIEW) this.ShowView(key, visible);
  }

  IsMainViewActive(): boolean {
    return this._opens.has('MainView') && this._views.get('MainView')?.view.visible === true;
  }

  /** A battle begins or ends: the home screens make room for it, everything else closes. */
  ShowBattle(inBattle: boolean): void {
    showForBattle(this, inBattle);
  }

  // Layers

  /** `moved` is told when the order is changed, which keeps layers apart that are never empty. */
  AddOrder(layer: number, moved?: (order: number) => void): number {
    return DrawOrders.Inst().add(layer, moved);
  }

  RemoveOrder(order: number): void {
    DrawOrders.Inst().remove(order);
  }

  // Window

  readonly GetShowScreenSize = GetShowScreenSize;
  readonly GetLiuHaiScreenSize = GetLiuHaiScreenSize;
  readonly GetLiuHaiScreenSize2 = GetLiuHaiScreenSize2;

  windowSizeChange(): void {
    for (const key of [...this._opens]) this._views.get(key)?.ReSetWindowSize();
    for (const fn of [...this.windowSizeChangeAction]) guard(fn, undefined);
  }

  OnWindowChange(fn: () => void): void {
    this.windowSizeChangeAction.push(fn);
  }

  OffWindowChange(fn: () => void): void {
    const at = this.windowSizeChangeAction.indexOf(fn);
    if (at >= 0) this.windowSizeChangeAction.splice(at, 1);
  }

  // Components that stand elsewhere for a while

  readonly registComp = registComp;
  readonly registParent = registParent;
  readonly returnParent = returnParent;

  private getViewRegInfo(target: ViewTarget): ViewRecord | undefined {
    return ViewRegistry.Inst().find(target);
  }

  private recordOf(modKey: number): ViewRecord | undefined {
    const name = ModManger.Inst().GetView(modKey);
    return name === undefined ? undefined : this.getViewRegInfo(name);
  }

  /** The kept instance, or a new one. */
  private instanceOf(record: ViewRecord): BaseView {
    const kept = record.isNew || record.view?.ViewRegCfg().ViewCache;
    if (!record.view || !kept) record.view = new record.viewClass(record);
    return record.view;
  }

  private begin(record: ViewRecord, view: BaseView): void {
    const goesOn = view.Begin();
    const built = (): void => {
      guard(() => view.InitData(record.param), undefined);
      // A view without its data closes itself there.
      if (goesOn()) guard(() => view.InitUI(), undefined);
    };
    const ready = (): void => {
      if (!goesOn()) return;
      this._opens.delete(record.key);
      this._opens.add(record.key);
      view.Open();
      if (goesOn()) this.placeMask();
    };
    if (view.isBuilt) {
      built();
      if (goesOn()) view.Return(!this.hasHomeScreen(), ready);
    } else {
      void view.LoadResource(goesOn, built, ready);
    }
  }

  /** One of the tabs' screens is there. */
  private hasHomeScreen(): boolean {
    return [...this._opens].some((key) => layerOf(this._views.get(key)) === ViewLayer.ButtomMain);
  }

  /** The mask lies under the view that appeared last, if that one wants it. Home screens appear below all popups. */
  private placeMask(): void {
    const view = [...this._opens]
      .map((key) => this._views.get(key))
      .filter((one) => layerOf(one) !== ViewLayer.ButtomMain)
      .at(-1);
    if (view?.ViewRegCfg().ViewMask) this.getMask()?.SetParentView(view);
  }

  /** Within a layer, what was asked for last comes last. */
  private putAtEnd(key: ViewName): void {
    const layer = (one: ViewName): number => layerOf(this._views.get(one)) ?? 0;
    this._openStart = [...this._openStart.filter((one) => one !== key), key].sort((a, b) => layer(a) - layer(b));
  }
}

const layerOf = (view: BaseView | undefined): number | undefined => view?.ViewRegCfg().LayerType;
