import { HandleCollector } from '../../core/base/HandleCollector';
import { Singleton } from '../../core/base/Singleton';
import type { SMDName } from '../../core/base/SmartData';
import { careFor, type SMDHandle } from '../../core/base/SMDHandle';
import { Timer } from '../../core/base/Timer';
import { FrameTimerHandle } from '../../core/base/TimerHandles';
import { Assets } from '../../engine/assets/Assets';
import { guard, report } from '../../engine/Errors';
import type { Vec } from '../../engine/geometry';
import { picturesMissing, wakePackage } from '../../uikit/loadUi';
import type { UiComponent } from '../../uikit/UiComponent';
import type { UiLoader } from '../../uikit/UiLoader';
import type { UiObject } from '../../uikit/UiObject';
import { UiPackages } from '../../uikit/UiPackages';
import { BaseBoard } from '../list/BaseBoard';
import { ResManager } from '../res/ResManager';
import { extendPackage } from './extensions';
import { RegNodeInfo } from './nodes';
import { packageFailed } from './packageFailed';
import type { BoardCfg, ExtendsCfg, PanelOwner, ViewRegcfg } from './ViewCfg';
import { ViewManager } from './ViewManager';
import { registView, type ViewRecord } from './ViewRegistry';
import { ViewRoot } from './ViewRoot';

/** Seconds after which a view opens although something that it waits for has not come. */
const MOST_WAIT = 5;
/** The same for a kept view while there is no other screen to look at. */
const SHORT_WAIT = 0.5;

type Pictures = Awaited<ReturnType<typeof wakePackage>>;

/** Something that a view waits for before it shows itself, such as its background. */
export interface WaitHandle {
  readonly name: string;
  complete: boolean;
}

/** What a view passes on to the boards and panels in it, as far as they want it. */
interface ViewPart {
  SelectTabbar?(modKey: number): void;
  WindowSizeChange?(): void;
}

class Shared extends Singleton {
  InitShowReady = false;
  readonly pivots: Record<string, Vec> = {
    MainOtherView: { x: 0.96, y: 0.1 },
    BoxPreviewView: { x: 0.5, y: 0.2 },
    HeroSkillInfoView: { x: 0.5, y: 0.5 },
  };
}

/**
 * A screen or a popup. It describes itself in `viewRegcfg`, names its children in `viewNode` and overrides the hooks that
 * it needs; the view manager opens and closes it. In this order:
 *
 * `InitData` binds buttons and watchers, `InitUI` fills the screen for the first time, `DoOpenWaitHandle` begins what the
 * view waits for, `OpenCallBack` comes when the player sees it, `CloseCallBack` ends what still runs.
 */
export abstract class BaseView implements PanelOwner {
  /** Stands on every view class: `@BaseView.registView`. The class's name is the key by which the view is opened. */
  static readonly registView = registView;
  /** Loaded and closed again before the player first asks for them; the main menu sets `InitShowReady` meanwhile. */
  static readonly VIEW_NAME_INIT: readonly string[] = ['HeroView', 'ShopView'];
  static readonly handleKeys = { WaitOpen: 'WaitOpen' } as const;

  static get InitShowReady(): boolean {
    return Shared.Inst().InitShowReady;
  }

  static set InitShowReady(value: boolean) {
    Shared.Inst().InitShowReady = value;
  }

  /** From where a view springs up, by its name, as parts of its width and height. Others do from their middle. */
  static get ViewShowAnimPivot(): Record<string, Vec> {
    return Shared.Inst().pivots;
  }

  abstract readonly viewRegcfg: ViewRegcfg;
  /** The children that the view uses; see `nodes`. */
  readonly viewNode: object = {};
  /** Classes for components of the view's package. */
  readonly extendsCfg: readonly ExtendsCfg[] = [];
  /** The tabs of a window that has some. */
  readonly boardCfg: BoardCfg | undefined;

  name = '';
  /** What it holds is released when the view closes. */
  readonly handleCollector = HandleCollector.Create();
  private root: ViewRoot | undefined;
  private readonly parts: ViewPart[] = [];
  private waits: WaitHandle[] = [];
  /** Those of its packages, held for as long as it has a root. */
  private heldPictures: Pictures = [];
  /** Of a kept view: take out what an opening has bound to the root and its children. */
  private unbind: (() => void)[] = [];
  /** Changes with every opening and closing, so that what was begun before knows that it is over. */
  private opening = 0;
  private state: 'closed' | 'loading' | 'built' = 'closed';

  constructor(private readonly record: ViewRecord) {}

  // Hooks

  InitData(_param?: unknown): void {}
  InitUI(): void {}
  DoOpenWaitHandle(): void {}
  OpenCallBack(): void {}
  CloseCallBack(): void {}
  /** The screen has another size now. */
  WindowSizeChange(): void {}

  // What the view is made of

  /** The root component. */
  get view(): UiComponent {
    if (!this.root) throw new Error(`${this.name} is still loading`);
    return this.root.component;
  }

  get isBuilt(): boolean {
    return this.root !== undefined;
  }

  ViewRegCfg(): ViewRegcfg {
    return this.viewRegcfg;
  }

  ViewNode(): object {
    return this.viewNode;
  }

  BoardCfg(): BoardCfg | undefined {
    return this.boardCfg;
  }

  /** What the view was opened with. */
  ViewParams(): unknown {
    return this.record.param;
  }

  addChild<T extends UiObject>(component: T): T {
    return this.view.addChild(component);
  }

  /** A board or a panel in the view: it hears of the screen's size, and of the tab that somebody asks for. */
  AddComponent(component: object): void {
    this.parts.push(component);
  }

  /** Makes the view's own classes those of its package again, after another view has bound others. */
  ResetExtension(): void {
    extendPackage(this.viewRegcfg.UIPackName, this.extendsCfg);
  }

  // For the views

  closeView(): void {
    ViewManager.Inst().CloseView(this);
  }

  /** Calls `fn` after every change of one of the named fields, or of any, until the view closes. */
  AddSmartDataCare<T extends object>(record: T, fn: () => void, ...names: NoInfer<SMDName<T>>[]): SMDHandle {
    return careFor(this.handleCollector, record, fn, ...names);
  }

  createWaitHandle(name: string): WaitHandle {
    return { name, complete: false };
  }

  /** The view shows itself when all of its handles are complete; for use in `DoOpenWaitHandle`. */
  AddWaitHandle(handle: WaitHandle): void {
    this.waits.push(handle);
  }

  /** Lets a background cover the whole screen. */
  refreshBgSize(loader: UiLoader): void {
    loader.fill = 'cover';
    this.root?.cover(loader);
  }

  // For the view manager

  /** Begins an opening; the answer tells whether it still goes on. */
  Begin(): () => boolean {
    this.opening += 1;
    const mine = this.opening;
    this.state = this.root ? 'built' : 'loading';
    return () => this.opening === mine;
  }

  /** Calls `built` when the children are there, and `ready` when nothing is left to wait for. */
  async LoadResource(goesOn: () => boolean, built: () => void, ready: () => void): Promise<void> {
    const { RelyOnPack = [], UIPackName } = this.viewRegcfg;
    const pictures: Pictures = [];
    const failed = (name: string, error: unknown): void => {
      if (!goesOn()) return;
      this.closeView();
      packageFailed(name, error, () => ViewManager.Inst().openUnchecked(this.record.key, this.record.param));
    };
    for (const name of [...RelyOnPack, UIPackName]) {
      try {
        await ResManager.Inst().LoadPackage(name);
        pictures.push(...(await wakePackage(name)));
      } catch (error) {
        failed(name, error);
        return;
      }
      if (!goesOn()) return;
    }
    this.heldPictures = pictures;
    for (const one of pictures) Assets.I.sheets.hold(one);
    try {
      this.build();
    } catch (error) {
      report(error);
      this.closeView();
      return;
    }
    built();
    if (goesOn()) guard(() => this.DoOpenWaitHandle(), undefined);
    const missing = this.root && picturesMissing(this.root.component);
    if (missing) {
      try {
        await missing;
      } catch (error) {
        failed(UIPackName, error);
        return;
      }
    }
    if (goesOn()) this.waitOpen(ready);
  }

  /** Brings back the pictures of a kept view that have left the graphics card. Undefined when none has. */
  WakePictures(): Promise<unknown> | undefined {
    const missing = this.root && picturesMissing(this.root.component);
    // What does not come is asked for again when it is drawn.
    return missing?.catch(() => undefined);
  }

  /** Calls `ready` when a kept view has its pictures. `isAwaited`: the player has no other screen to look at. */
  Return(isAwaited: boolean, ready: () => void): void {
    const missing = this.WakePictures();
    if (missing) {
      const pictures = this.createWaitHandle('pictures');
      this.AddWaitHandle(pictures);
      void missing.then(() => (pictures.complete = true));
    }
    this.waitOpen(ready, isAwaited ? SHORT_WAIT : MOST_WAIT);
  }

  /** Puts the view on the screen. */
  Open(): void {
    const warmUp = BaseView.InitShowReady && BaseView.VIEW_NAME_INIT.includes(this.name);
    this.root?.show(BaseView.ViewShowAnimPivot[this.name], warmUp);
    this.ReSetWindowSize();
    guard(() => this.OpenCallBack(), undefined);
  }

  /** The view was loaded out of sight; now the player wants it. */
  Reveal(): void {
    this.root?.reveal();
  }

  /** May be called again: what is closed stays as it is. */
  Close(): void {
    if (this.state === 'closed') return;
    const wasBuilt = this.state === 'built';
    this.opening += 1;
    this.state = 'closed';
    this.waits = [];
    if (wasBuilt) guard(() => this.CloseCallBack(), undefined);
    const kept = this.viewRegcfg.ViewCache || this.record.isNew;
    if (kept) this.handleCollector.RemoveAll();
    else HandleCollector.Destory(this.handleCollector);
    for (const fn of this.unbind) fn();
    this.root?.leave(!kept);
    if (!kept || !this.root) for (const one of this.heldPictures.splice(0)) Assets.I.sheets.release(one);
  }

  SelectTabbar(modKey: number): void {
    for (const one of this.parts) one.SelectTabbar?.(modKey);
  }

  /** Fits the view to the screen. */
  ReSetWindowSize(): void {
    this.root?.fit();
    guard(() => this.WindowSizeChange(), undefined);
    for (const one of this.parts) guard(() => one.WindowSizeChange?.(), undefined);
  }

  private build(): void {
    const { UIPackName, ViewName, IsNotice = false } = this.viewRegcfg;
    this.ResetExtension();
    const component = UiPackages.I.create(`${UIPackName}/${ViewName}`);
    if (!component) throw new Error(`${this.name}: the package ${UIPackName} has no component ${ViewName}`);
    component.node.harmless = IsNotice;
    this.root = new ViewRoot(component, this.viewRegcfg);
    this.state = 'built';
    RegNodeInfo(this.viewNode, component);
    if (this.viewRegcfg.ViewCache) this.unbind = [component, ...component.children].map((one) => one.events.bookmark());
    for (const child of component.children) {
      if (!(child instanceof BaseBoard)) continue;
      child.SetParentView(this);
      if (this.boardCfg) guard(() => child.SetData(), undefined);
    }
  }

  private waitOpen(ready: () => void, longest = MOST_WAIT): void {
    const waiting = (): boolean => this.waits.some(({ complete }) => !complete);
    if (!waiting()) {
      ready();
      return;
    }
    const timer = Timer.Inst();
    const end = timer.RunTime + longest;
    const look = (): void => {
      if (waiting() && timer.RunTime < end) return;
      this.handleCollector.KeyRemove(BaseView.handleKeys.WaitOpen);
      ready();
    };
    this.handleCollector.KeyAdd(BaseView.handleKeys.WaitOpen, FrameTimerHandle.Create(look, 1));
  }
}
