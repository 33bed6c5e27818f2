import type { Rgba } from '../../engine/materials/looks';
import type { Material } from '../../engine/materials/Material';
import { Materials } from '../../engine/materials/Materials';
import type { Node } from '../../engine/Node';
import type { Rig } from '../../engine/rig/Rig';
import { registerComponent } from '../../engine/Templates';
import { type Tween, tween } from '../../engine/Tween';
import { SpriteMaterial } from '../res/SpriteMaterial';

/** Draws what is on its node, or a skeleton, with a material. */
export class CocSpriteGradient extends SpriteMaterial {
  /** The skeleton that takes the material; absent: what the node shows. */
  sprite: Rig | undefined;
  mat_name = '';
  /** The material is this component's alone. */
  nnew = false;
  /** The battle in which colours may run; without one they stand still. */
  scene: Node | undefined;
  private _mat: Material | undefined;
  private isOwn = false;
  private _active = true;
  private to: Tween | undefined;
  /** Where the material is on. */
  private shownOn: Node['view'] | undefined;

  get mat(): Material | undefined {
    return this._mat;
  }

  get active(): boolean {
    return this._active;
  }

  set active(value: boolean) {
    this._active = value;
    this.refresh();
  }

  override onEnable(): void {
    if (this._mat) this.refresh();
    else this.load();
  }

  override onDestroy(): void {
    this.drop();
    this.mat_name = '';
    this._active = true;
  }

  /** `onReady` is called when another material than before is in place. */
  setMaterialName(name: string, onReady?: () => void, isNew = false): void {
    const same = name === this.mat_name && this._mat !== undefined;
    this.mat_name = name;
    this.nnew = isNew;
    if (same) this.refresh();
    else this.load(onReady);
  }

  setColor(start: Rgba, end: Rgba): void {
    this._mat?.setProperty('startColor', start);
    this._mat?.setProperty('endColor', end);
  }

  /** Lightens the object by a share that goes from one value to another. */
  addColor(from: number, to: number, seconds = 1, onDone?: () => void): void {
    const { _mat, scene } = this;
    if (!_mat || !scene) return;
    this.to?.kill();
    this.to = tween({
      from,
      to,
      time: seconds,
      while: () => this.isValid && scene.isValid,
      onUpdate: (value) => _mat.setProperty('addColor', [value, value, value, 0]),
      onDone: () => {
        this.to = undefined;
        onDone?.();
      },
    });
  }

  private load(onReady?: () => void): void {
    if (!this.mat_name) return;
    const material = Materials.I.get(this.mat_name, this.nnew);
    // What is there stays when there is no such material.
    if (!material) return;
    this.drop();
    this._mat = material;
    this.isOwn = this.nnew;
    this.refresh();
    if (this._active) onReady?.();
  }

  private refresh(): void {
    const view = this._active ? (this.sprite?.view ?? this.node.view) : undefined;
    if (this.shownOn && this.shownOn !== view) this._mat?.remove(this.shownOn);
    this.shownOn = view;
    if (view) this._mat?.apply(view);
  }

  private drop(): void {
    this.to?.kill();
    this.to = undefined;
    if (this.shownOn) this._mat?.remove(this.shownOn);
    this.shownOn = undefined;
    if (this.isOwn) this._mat?.destroy();
    this._mat = undefined;
  }
}

registerComponent('CocSpriteGradient', CocSpriteGradient);
