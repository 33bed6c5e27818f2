import type { Vec } from '../../engine/geometry';
import type { CfgMonsterSkill } from '../state/rows';
import type { MonsterControl } from './MonsterControl';

/** Something that a monster can do besides walking. */
export class SkillMonster {
  cfg!: CfgMonsterSkill;
  ctrl!: MonsterControl;
  private sinceLast = 0;
  /** Seconds since the monster set out; -1 once the skill has ended. */
  private running = 0;

  /** Right after it was made. */
  init(): void {}
  /** The monster sets out. */
  Start(): void {}
  /** The monster has lost health and lives. */
  Hit(_damage: number): void {}
  Die(): void {}

  /** Acts. A number says after how many seconds the skill ends. */
  protected doPlay(): number | void {}
  protected doEnd(): void {}

  /** Called once in every second of the battle while the monster lives. */
  play(seconds: number): void {
    if (this.running < 0) return;
    this.running += seconds;
    this.sinceLast += seconds;
    if (this.sinceLast < Number(this.cfg.parm1)) return;
    this.sinceLast = 0;
    this.ctrl.monsterObj.raiseArms();
    const length = this.doPlay();
    if (!length || this.running < length) return;
    this.running = -1;
    this.doEnd();
  }

  /** Brings the monsters that the row names, all to one place. */
  protected creatMonster(at: Vec): void {
    this.ctrl.monsterObj.scene.PlayRoundAction(this.cfg, false, at);
  }

  /** Brings them from where monsters come from. */
  protected creatMonster2(): void {
    this.ctrl.monsterObj.scene.PlayRoundAction(this.cfg);
  }
}
