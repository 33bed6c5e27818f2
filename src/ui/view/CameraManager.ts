import { Singleton } from '../../core/base/Singleton';
import { Node } from '../../engine/Node';
import { Stage } from '../../engine/Stage';

/** Whether the game is drawn at all, and the place where battles are. */
export class CameraManager extends Singleton {
  /** Holds the battle scenes, in the middle of the screen and beneath every view. */
  readonly canvas = Stage.I.root.addChild(new Node('Canvas'), 0);
  private readonly camera = Stage.I.root.view;

  constructor() {
    super();
    const centre = (): void => this.canvas.setPosition(Stage.I.width / 2, Stage.I.height / 2);
    centre();
    Stage.I.events.on('resized', centre);
  }

  CameraShow(): void {
    this.camera.visible = this.canvas.active = true;
  }

  /** Nothing is drawn, and a battle's scenes stand still. */
  CameraHide(): void {
    this.camera.visible = this.canvas.active = false;
  }
}
