import { Component } from '../../engine/Component';
import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import { registerComponent } from '../../engine/Templates';
import type { CfgDefBlock, IJ } from './BattleSceneModelDef';

export enum DefBlockType {
  /** A pot that takes a hero. */
  Hero = 1,
  Block,
}

/** A hero stands so far above its pot. */
const ABOVE_POT = 40;

/** A pot or an obstacle on the board of the tower defence. */
export class DefBlockObj extends Component {
  static readonly nodes: readonly string[] = ['Block', 'Pot'];

  Block!: Node;
  Pot!: Node;
  data!: CfgDefBlock;

  get blockType(): DefBlockType {
    return this.data.block_type;
  }

  get ij(): IJ {
    return { i: this.data.pos_i, j: this.data.pos_j };
  }

  SetData(row: CfgDefBlock): void {
    this.data = row;
    this.Pot.active = this.blockType === DefBlockType.Hero;
    this.Block.active = this.blockType === DefBlockType.Block;
  }

  /** Where a hero on it stands, in the world. */
  PutPos(): Vec {
    return { x: this.Pot.worldX, y: this.Pot.worldY + ABOVE_POT };
  }
}

registerComponent('DefBlockObj', DefBlockObj);
