import '#views';
import { onTestFinished } from 'vitest';
import type { ViewName } from '../../src/core/mod/ViewName';
import { LH } from '../../src/core/text/LH';
import { Assets } from '../../src/engine/assets/Assets';
import { Errors } from '../../src/engine/Errors';
import type { Vec } from '../../src/engine/geometry';
import { Input } from '../../src/engine/Input';
import { Node } from '../../src/engine/Node';
import { type NodeOptions, NodePlatform } from '../../src/engine/platform/NodePlatform';
import { setPlatform } from '../../src/engine/platform/Platform';
import { Stage } from '../../src/engine/Stage';
import { Time } from '../../src/engine/Time';
import { newWorld, only } from '../../src/engine/World';
import type { BaseView } from '../../src/ui/view/BaseView';
import { FillView } from '../../src/ui/view/FillView';
import { MaskView } from '../../src/ui/view/MaskView';
import { RedPoint } from '../../src/ui/view/RedPoint';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { nameOf, type ViewClass } from '../../src/ui/view/ViewRegistry';
import { UiComponent } from '../../src/uikit/UiComponent';
import type { UiObject } from '../../src/uikit/UiObject';
import { UiRoot } from '../../src/uikit/UiRoot';
import { below } from '../../tools/play/child';

export const minutes = (count: number): number => count * 60;
export const hours = (count: number): number => count * 3600;

const REWARD_VIEWS: readonly ViewName[] = ['RewardGetView', 'RewardGetBoxView', 'RoleLevelUpView', 'FunUnlockView'];

export interface ClientOptions extends NodeOptions {
  /** The device's time at the start: "2027-03-01 23:59". */
  at?: string;
  /** 0 simplified Chinese, 1 traditional Chinese, 2 English. */
  language?: 0 | 1 | 2;
  /** The screen in device pixels. */
  screen?: readonly [number, number];
}

/**
 * A client without a screen, from the built files. Time moves only while the test waits. An error that the client
 * reports fails the test, unless the test takes it out of `errors`.
 */
export class Client {
  readonly errors: unknown[] = [];
  readonly platform: NodePlatform;
  readonly views: ViewManager;

  constructor(options: ClientOptions) {
    newWorld();
    this.platform = new NodePlatform(options);
    setPlatform(this.platform);
    only(Errors).handler = (error) => this.errors.push(error);
    if (options.at) Time.I.setWall(new Date(options.at).getTime());
    if (options.screen) Stage.I.resize(...options.screen);
    if (options.language !== undefined) LH.setLanguage = options.language;
    this.views = ViewManager.Inst();
  }

  /** As the game's start does: the resources, the first packages, and the views that are always open. */
  async start(): Promise<void> {
    const { bundles } = Assets.I;
    await bundles.readSettings();
    await bundles.load('resources');
    await new Promise<void>((done) => this.views.Init(done));
    await new Promise<void>((done) => this.views.LoadCommonPack(done));
    await this.open(FillView);
    await this.open(MaskView);
  }

  /** Opens a view and waits until the player sees it. */
  async open<V extends BaseView>(target: ViewClass<V>, param?: unknown): Promise<V>;
  async open(target: ViewName, param?: unknown): Promise<BaseView>;
  async open(target: ViewClass | ViewName, param?: unknown): Promise<BaseView> {
    const name = typeof target === 'string' ? target : nameOf(target);
    const view = this.views.openUnchecked(name, param);
    if (!view) throw new Error(`There is no view ${name}, or it lacks @BaseView.registView`);
    await this.until(() => this.views.IsOpened(name) || !this.views.IsOpen(name), `${name} opens`);
    return view;
  }

  /** Lets the game's time pass, and all that loads meanwhile arrive. */
  async wait(seconds: number): Promise<void> {
    const steps = Math.max(1, Math.round(seconds * 60));
    for (let i = 0; i < steps; i++) {
      await turn();
      Time.I.step();
    }
    await turn();
  }

  /** Waits for something, ten seconds at most. */
  async until(met: () => boolean, what = 'it', seconds = 10): Promise<void> {
    for (let i = 0; i < seconds * 60; i++) {
      await turn();
      if (met()) return;
      Time.I.step();
    }
    throw new Error(`${seconds} seconds have passed before ${what}`);
  }

  /**
   * What the view on top shows under a name, or behind a path of names: "Board/BtnClose". A number is the entry of a
   * list: "List/0/BtnGet".
   */
  see(path: string): UiObject;
  see<T extends UiObject>(path: string, kind: abstract new (...args: never[]) => T): T;
  see(path: string, kind?: abstract new (...args: never[]) => UiObject): UiObject {
    const views = [...this.views._views.values()].reverse().filter((view) => view.isBuilt && view.view.visible);
    // The panel that a window with tabs shows has no name, and counts as the window.
    const roots = views.flatMap(({ view }) => [view, ...view.children.filter((one) => one.visible && !one.name)]);
    for (const root of roots) {
      const found = below(root, path.split('/'));
      if (found && (!kind || found instanceof kind)) return found;
    }
    throw new Error(`No view shows ${path}; open are ${views.map(({ name }) => name).join(', ')}`);
  }

  /** Presses where the object is, as a finger would, and lets go. */
  async tap(target: string | UiObject): Promise<void> {
    const isDark = (): boolean => UiRoot.I.getChild('Dawn') !== undefined;
    // A player would not wait for longer, either.
    if (isDark()) await this.until(() => !isDark(), 'it is light again after a battle', 2);
    const object = typeof target === 'string' ? this.see(target) : target;
    const at = object.toWorld(object.width / 2, object.height / 2);
    const hit = Input.I.pick(at.x, at.y);
    if (!isWithin(hit, object.node)) throw new Error(`A finger on ${object.name} touches ${pathOf(hit)}`);
    await this.tapAt(at.x, Stage.I.height - at.y);
  }

  /** Lets the server answer, and closes the popups that tell of gains and level-ups. */
  async closeRewards(): Promise<void> {
    for (;;) {
      await this.wait(0.3);
      const open = REWARD_VIEWS.find((name) => this.views.IsOpen(name));
      if (!open) return;
      this.views.CloseView(open);
    }
  }

  /** Whether the red dot of a button, or the dot itself, is lit. */
  redDot(path: string): boolean {
    const shown = this.see(path);
    const children = shown instanceof UiComponent ? shown.children : [];
    const dot = [shown, ...children].find((one) => one instanceof RedPoint);
    if (!dot) throw new Error(`${path} has no red dot`);
    return shown.visible && dot.visible && dot.num > 0;
  }

  /** Presses at the first point of the world, moves through the others, and lets go at the last. */
  async drag(from: Vec, ...through: Vec[]): Promise<void> {
    const touch = async (what: 'touchStart' | 'touchMove' | 'touchEnd', { x, y }: Vec): Promise<void> => {
      Input.I.push(what, 1, x, y);
      await this.wait(0.05);
    };
    await touch('touchStart', from);
    for (const point of through) await touch('touchMove', point);
    await touch('touchEnd', through.at(-1) ?? from);
  }

  /** From the screen's top left corner. */
  async tapAt(x: number, y: number): Promise<void> {
    Input.I.push('touchStart', 1, x, Stage.I.height - y);
    await this.wait(0.05);
    Input.I.push('touchEnd', 1, x, Stage.I.height - y);
    await this.wait(0.05);
  }
}

function isWithin(node: Node | undefined, outer: Node): boolean {
  for (let up = node; up; up = up.parent) if (up === outer) return true;
  return false;
}

function pathOf(node: Node | undefined): string {
  const names: string[] = [];
  for (let up = node; up; up = up.parent) if (up.name) names.unshift(up.name);
  return names.join('/') || 'nothing';
}

/** Everything that can go on without time going on does so. */
const turn = (): Promise<void> => new Promise((done) => setImmediate(done));

export async function newClient(options: ClientOptions = {}): Promise<Client> {
  // What the client before still loads must arrive there: in this one it would fail, and open a dialog over everything.
  await turn();
  const client = new Client(options);
  onTestFinished(() => {
    if (client.errors.length > 0) throw client.errors[0];
  });
  await client.start();
  return client;
}
