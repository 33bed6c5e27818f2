import { Node } from '../../engine/Node';
import { Stage } from '../../engine/Stage';
import { only } from '../../engine/World';

/** Holds the battle scenes, in the middle of the screen and beneath every view. */
export class BattleCanvas {
  static get I(): BattleCanvas {
    return only(BattleCanvas);
  }

  readonly node = Stage.I.root.addChild(new Node('Canvas'), 0);

  constructor() {
    const centre = (): void => this.node.setPosition(Stage.I.width / 2, Stage.I.height / 2);
    centre();
    Stage.I.events.on('resized', centre);
  }
}
