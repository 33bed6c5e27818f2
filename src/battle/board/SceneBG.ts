import { LogWxError } from '../../core/log/Debugger';
import { Component } from '../../engine/Component';
import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import { Picture } from '../../engine/Picture';
import { Templates } from '../../engine/Templates';
import { ViewManager } from '../../ui/view/ViewManager';
import { UiRoot } from '../../uikit/UiRoot';
import type { BaseSceneBG } from '../state/BaseBattleScene';
import { GardenPictures } from './GardenPictures';

/** What the rows of all kinds of ground have. */
export interface GroundRow {
  readonly def_id: string;
  readonly defeat_id: number;
}

/** A picture, and the nodes that show it. */
export type Shown = [path: string, ...nodes: Node[]];

export const adornPath = (name: string): string => `loader/scene/adorn/${name}`;
export const cellPath = (name: string): string => `loader/scene/cell/${name}`;

/** The ground of any battle: a meadow between the horizon and the base, fitted to the window. */
export abstract class SceneBG<Row extends GroundRow = GroundRow> extends Component implements BaseSceneBG {
  static readonly nodes: readonly string[] = ['TopImg', 'BottomImg', 'BGIcon', 'Home'];

  /** The upper and the lower garden, and the meadow behind everything. */
  TopImg!: Node;
  BottomImg!: Node;
  BGIcon!: Node;
  /** Monsters strike when they reach it. */
  Home!: Node;

  data: Row | undefined;
  private readonly pictures = new GardenPictures();
  private topSize: Vec = { x: 0, y: 0 };
  private bottomSize: Vec = { x: 0, y: 0 };
  private readonly fit = (): void => this.fitWindow();

  abstract readonly maxCol: number;
  abstract GetMapLeftX(): number;
  abstract GetMapRightX(): number;
  abstract GetMapTopY(): number;
  abstract GetWorldPos(row: number, column: number): Vec;
  protected abstract picturesOf(row: Row): Shown[];
  /** Makes the meadow cover a screen of this size. */
  protected abstract fitMeadow(width: number, height: number): void;

  override onLoad(): void {
    const { TopImg, BottomImg } = this;
    this.topSize = { x: TopImg.width, y: TopImg.height };
    this.bottomSize = { x: BottomImg.width, y: BottomImg.height };
    this.fitWindow();
    ViewManager.Inst().OnWindowChange(this.fit);
  }

  override onDestroy(): void {
    ViewManager.Inst().OffWindowChange(this.fit);
    this.pictures.release();
  }

  SetData(row: Row): void {
    this.data = row;
  }

  /** `done` is called when all have come, or failed; never within this call. */
  LoadIcon(done: () => void): void {
    if (this.data) this.load(this.picturesOf(this.data), done);
  }

  /** The base lies in ruins. */
  SetFailImg(done?: () => void): void {
    this.load([[adornPath(this.data?.def_id ?? ''), this.BottomImg]], done, true);
  }

  private load(shown: readonly Shown[], done: (() => void) | undefined, beside = false): void {
    this.pictures.load(
      shown.map(([path]) => path),
      (arrived) => {
        if (!this.isValid) return;
        for (const [path, ...nodes] of shown) if (arrived.has(path)) for (const node of nodes) showPicture(node, path);
        done?.();
      },
      (path, error) => LogWxError('背景icon加载失败', path, error),
      beside,
    );
  }

  /** Screens of other shapes see more of the garden. */
  private fitWindow(): void {
    const { width, height } = UiRoot.I;
    const ratio = width / height / 0.5;
    const top = ratio >= 1.1 ? ratio : 2.2 - ratio;
    const bottom = ratio >= 1 ? ratio : 2 - ratio;
    this.TopImg.setSize(this.topSize.x * top, this.topSize.y * top);
    this.BottomImg.setSize(this.bottomSize.x * bottom, this.bottomSize.y * bottom);
    this.fitMeadow(width, height);
  }
}

export function showPicture(node: Node, path: string): void {
  const picture = node.get(Picture);
  if (picture) picture.path = path;
}

export function fromTemplate(path: string): Node {
  const node = Templates.I.make(path);
  if (!node) throw new Error(`There is no template ${path}.`);
  return node;
}

/** Makes a scene's ground from its template. */
export function makeGround<T extends SceneBG>(path: string, Ground: new () => T, parent: Node): T {
  const ground = Templates.I.make(path)?.get(Ground);
  if (!ground) {
    LogWxError('战斗场景背景BG加载失败', path);
    throw new Error(`There is no garden in ${path}.`);
  }
  parent.addChild(ground.node);
  return ground;
}
