import { Component } from '../../engine/Component';
import type { Node } from '../../engine/Node';

/** Keeps an effect where another node is, as long as there is one. */
export class FollowTarget extends Component {
  target: Node | undefined;

  override update(): void {
    if (this.target?.isValid) this.node.setWorldPosition(this.target.worldX, this.target.worldY);
  }
}
