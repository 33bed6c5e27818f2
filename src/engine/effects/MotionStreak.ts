import { Texture } from 'pixi.js';
import { Component } from '../Component';
import { Pictures } from '../Pictures';
import { Stage } from '../Stage';
import { Ribbon } from './Ribbon';

/** The streak behind what flies in a curve. */
export class MotionStreak extends Component {
  /** Its width where it begins, in the world. */
  stroke = 20;
  /** Seconds until it has faded. */
  fadeTime = 0.2;
  tint = 0xffffff;
  private ribbon: Ribbon | undefined;

  override onEnable(): void {
    if (!Stage.I.hasScreen) return;
    this.ribbon ??= new Ribbon(this.node, Pictures.I.get('fx/beam') ?? Texture.EMPTY, this.fadeTime, this.stroke);
    this.ribbon.clear();
  }

  override update(dt: number): void {
    const { ribbon } = this;
    if (!ribbon) return;
    ribbon.width = this.stroke;
    ribbon.mesh.tint = this.tint;
    ribbon.step(dt);
  }
}
