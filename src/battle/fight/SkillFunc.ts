import { Component } from '../../engine/Component';
import type { Node } from '../../engine/Node';
import type { MonsterObj } from './MonsterObj';

export declare class SkillFunc extends Component {
  playNode: Node;
  hp: number;
  scale: number;
  isCheckCollider: boolean;
  Play(): void;
  Stop(): void;
  Reset(): void;
  SetExcludeObj(monster: MonsterObj, mark?: number): void;
}
