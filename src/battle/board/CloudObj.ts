import { Component } from '../../engine/Component';
import { Rig } from '../../engine/rig/Rig';
import { registerComponent } from '../../engine/Templates';

const CLIPS = ['right', 'left'];

/** A cloud that crosses the garden once. */
export class CloudObj extends Component {
  private movedFunc: ((cloud: CloudObj) => void) | undefined;

  override onLoad(): void {
    this.node.touch = 'none';
    this.anima?.events.on('complete', () => this.OnMoveFinish());
  }

  /** One of the three looks. */
  SetIcon(at: number): void {
    this.anima?.setPicture('body', `battle/cloud${at + 1}`);
  }

  /** Crosses the garden in one of two directions. */
  Play(at: number): void {
    this.anima?.play(CLIPS[at] ?? 'right');
  }

  SetTimeScale(scale: number): void {
    if (this.anima) this.anima.timeScale = scale;
  }

  SetMovedFunc(fn: (cloud: CloudObj) => void): void {
    this.movedFunc = fn;
  }

  private OnMoveFinish(): void {
    this.movedFunc?.(this);
  }

  private get anima(): Rig | undefined {
    return this.node.get(Rig);
  }
}

registerComponent('CloudObj', CloudObj);
