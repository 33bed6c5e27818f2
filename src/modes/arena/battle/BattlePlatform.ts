import { Component } from '../../../engine/Component';
import type { Node } from '../../../engine/Node';
import { Stage } from '../../../engine/Stage';
import { registerComponent } from '../../../engine/Templates';
import type { ArenaBattleScene } from './ArenaBattleScene';

/** Holds the two sides of an arena, each in its half of the screen, whatever size that has. */
export class BattlePlatform extends Component {
  static readonly nodes: readonly string[] = ['SceneRoot', 'Divider'];

  SceneRoot!: Node;
  /** The fence between the two gardens. */
  Divider!: Node;
  private sides: readonly ArenaBattleScene[] = [];

  override onLoad(): void {
    Stage.I.events.on('resized', this.fit, this);
  }

  override onDestroy(): void {
    Stage.I.events.offOwner(this);
  }

  /** The left one first. */
  SetSides(sides: readonly ArenaBattleScene[]): void {
    this.sides = sides;
    for (const { node } of sides) this.SceneRoot.addChild(node);
    this.fit();
  }

  private fit(): void {
    const { width, height } = Stage.I;
    this.node.setSize(width, height);
    for (const strip of this.Divider.children) strip.height = height;
    for (const [at, { node, RootMask }] of this.sides.entries()) {
      node.setPosition(((at - 0.5) * width) / 2, 0);
      RootMask.setSize(width / 2, height);
    }
  }
}

registerComponent('BattlePlatform', BattlePlatform);
