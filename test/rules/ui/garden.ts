/*
 * Registers small views that all show the same screen and differ in layer, mask, cache and
 * animation, so that tests can open and close them. Each view writes what happens to it into the
 * log of the one Garden object, with its own name in front, and takes what it must wait for from
 * there too. A test thus steers and watches the views through Garden alone. The tests add the
 * package GARDEN before they open a view, because every view here takes its component Screen from
 * it.
 */
import { Singleton } from '../../../src/core/base/Singleton';
import { CreateSMD, smartdata } from '../../../src/core/base/SmartData';
import { FrameTimerHandle } from '../../../src/core/base/TimerHandles';
import { BaseItem } from '../../../src/ui/list/BaseItem';
import { BaseView, type WaitHandle } from '../../../src/ui/view/BaseView';
import { nodes } from '../../../src/ui/view/nodes';
import { ViewLayer, ViewMask } from '../../../src/ui/view/ViewLayer';
import type { ViewClass } from '../../../src/ui/view/ViewRegistry';
import type { ElementDef, PackageFile } from '../../../src/uikit/PackageFile';
import { UiButton } from '../../../src/uikit/UiButton';
import { UiList } from '../../../src/uikit/UiList';

/**
 * The button covers x 300 to 500 and y 700 to 800, so a tap at 20, 20 misses it.
 */
const at = { x: 300, y: 700, w: 200, h: 100 };
const elements: ElementDef[] = [
  { is: 'use', id: 'a', name: 'BtnSun', src: 'Press', ...at },
  { is: 'list', id: 'b', name: 'List', item: 'Bed', virtual: true, x: 0, y: 900, w: 400, h: 200 },
];

/** A package like those of the game, but small. */
export const GARDEN: PackageFile = {
  id: 'garden00',
  name: 'Garden',
  needs: [],
  pictures: {},
  components: {
    Screen: { id: 'screen', w: 800, h: 1600, elements },
    Press: { id: 'press', kind: 'button', w: 200, h: 100, elements: [] },
    Bed: { id: 'bed', w: 400, h: 50, elements: [] },
  },
};

/**
 * The views watch FlushInfo alone; a change of FlushSun must leave the log as it is.
 */
class GardenFlushData {
  @smartdata FlushInfo = false;
  @smartdata FlushSun = false;
}

/** What the views of the tests watch, and what they were asked to do. */
export class Garden extends Singleton {
  readonly FlushData = CreateSMD(GardenFlushData);
  /**
   * Tests empty this array in place and never replace it. A line reads like "SunView InitUI".
   */
  readonly log: string[] = [];
  /** What the next views wait for. */
  handles: WaitHandle[] = [];
}

/** Does what most views do, and tells of it. */
abstract class GardenView extends BaseView {
  /**
   * The names must be those of the elements above, and the classes must fit them.
   */
  override readonly viewNode = nodes({ BtnSun: UiButton, List: UiList });

  /**
   * A kept view runs this again at each opening. What is bound here must therefore be let go at
   * closing, or one click would be logged twice.
   */
  override InitData(param?: unknown): void {
    this.log(`InitData ${String(param)}`);
    this.AddSmartDataCare(Garden.Inst().FlushData, () => this.log('flushed'), 'FlushInfo');
    this.viewNode.BtnSun.onClick(() => this.log('clicked'));
    // Nine rows of 50 make 450, more than the 200 that the list is high.
    this.viewNode.List.SetData([1, 2, 3, 4, 5, 6, 7, 8, 9]);
    // The timer does nothing; it is there so that closing has something to release.
    this.handleCollector.Add(FrameTimerHandle.Create(() => undefined, 7));
  }

  override InitUI(): void {
    this.log('InitUI');
  }

  override DoOpenWaitHandle(): void {
    // Handles must be set before the view opens, but a test may complete them later, since the
    // objects themselves are passed on.
    for (const one of Garden.Inst().handles) this.AddWaitHandle(one);
  }

  override OpenCallBack(): void {
    this.log('OpenCallBack');
  }

  override CloseCallBack(): void {
    this.log('CloseCallBack');
  }

  private log(what: string): void {
    Garden.Inst().log.push(`${this.name} ${what}`);
  }
}

/**
 * Both classes stand for the same component Bed, so an item's class tells which view made it.
 */
export class SunBed extends BaseItem {}
export class MoonBed extends BaseItem {}

const screen = { UIPackName: 'Garden', ViewName: 'Screen', LayerType: ViewLayer.Normal };

@BaseView.registView
export class SunView extends GardenView {
  override readonly viewRegcfg = { ...screen, ViewMask: ViewMask.BgBlockClose, ShowAnim: true };
  override readonly extendsCfg = [{ ResName: 'Bed', ExtendsClass: SunBed }];
}

@BaseView.registView
export class MoonView extends GardenView {
  override readonly viewRegcfg = { ...screen, ViewMask: ViewMask.BgBlock, ShowAnim: true, NotHideAnim: true };
  override readonly extendsCfg = [{ ResName: 'Bed', ExtendsClass: MoonBed }];
}

@BaseView.registView
export class RainView extends GardenView {
  override readonly viewRegcfg = { ...screen, ViewMask: ViewMask.BlockClose };
}

@BaseView.registView
export class BattleSaveView extends GardenView {
  override readonly viewRegcfg = { ...screen, ViewMask: ViewMask.Block };
}

@BaseView.registView
export class PlainView extends GardenView {
  override readonly viewRegcfg = screen;
}

@BaseView.registView
export class GuideView extends GardenView {
  override readonly viewRegcfg = { ...screen, LayerType: ViewLayer.Top };
}

@BaseView.registView
export class ShopView extends GardenView {
  override readonly viewRegcfg = { ...screen, LayerType: ViewLayer.ButtomMain, ViewCache: true };
}

@BaseView.registView
export class HeroView extends GardenView {
  override readonly viewRegcfg = { ...screen, LayerType: ViewLayer.ButtomMain, ViewCache: true, ShowAnim: true };
}

/** Named like a screen that a battle only hides. */
@BaseView.registView
export class ArenaMainView extends GardenView {
  /**
   * Its settings are those of PlainView; only the name sets it apart.
   */
  override readonly viewRegcfg = screen;
}

/** Its data is missing, so it closes itself while it opens. */
@BaseView.registView
export class ShyView extends GardenView {
  override readonly viewRegcfg = screen;

  override InitData(): void {
    // The bindings are made first, so the closing has to undo them. Neither InitUI nor
    // OpenCallBack follows.
    super.InitData();
    this.closeView();
  }
}

export const GARDEN_VIEWS: readonly ViewClass[] = [
  SunView,
  MoonView,
  RainView,
  BattleSaveView,
  PlainView,
  GuideView,
  ShopView,
  HeroView,
  ShyView,
];
