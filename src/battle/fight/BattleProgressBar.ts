/*
 * Shows a value as the filled part of the picture on `img`, and hides or shows the bar's whole
 * node.
 */
import { Component } from '../../engine/Component';
import type { Node } from '../../engine/Node';
import { Picture } from '../../engine/Picture';
import { registerComponent } from '../../engine/Templates';

/** The bar under a hero whose skill rests. */
export class BattleProgressBar extends Component {
  static readonly nodes: readonly string[] = ['img'];

  img: Node | undefined;

  /** From 0 to 1. */
  SetValue(value: number): void {
    // Without the node or its picture the value is dropped silently; its range is not checked
    // here.
    const picture = this.img?.get(Picture);
    if (picture) picture.fill = value;
  }

  SetActive(on: boolean): void {
    this.node.active = on;
  }
}

registerComponent('BattleProgressBar', BattleProgressBar);
