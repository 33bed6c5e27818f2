import type { MonsterControl } from '../fight/MonsterControl';
import type { CfgMonsterSkill } from './rows';

/** Something that a monster can do besides walking. */
export class SkillMonster {
  cfg!: CfgMonsterSkill;
  ctrl!: MonsterControl;

  /** Right after it was made. */
  init(): void {}
  /** The monster sets out. */
  Start(): void {}
  /** Called once in every second of the battle while the monster lives. */
  play(_seconds: number): void {}
  /** The monster has lost health and lives. */
  Hit(_damage: number): void {}
  Die(): void {}
}
