import { Component } from '../engine/Component';
import type { Transition } from './Transition';

/** Plays the transitions that begin by themselves, each time that their component comes into sight. */
export class AutoPlay extends Component {
  transitions: readonly Transition[] = [];

  override onEnable(): void {
    for (const one of this.transitions) one.play();
  }

  /** What goes on for ever would do so unseen. */
  override onDisable(): void {
    for (const one of this.transitions) one.stop();
  }
}
