/*
 * Sends a frightened monster up past the top of the scene and back to its normal route afterwards.
 * The first record starts the flight and further ones only add their slowdown; `fleeing` keeps the
 * two apart. The route is resumed when the last record has gone.
 */
import { MathHelper } from '../../../core/util/MathHelper';
import { ResPath } from '../../../ui/res/ResPath';
import type { HeroObj } from '../../board/HeroObj';
import { registerMonsterBuff } from '../../state/battleClasses';
import { FIGHT_CELL_WIDTH } from '../../state/BattleConst';
import { MonsterObjBuffType } from '../../state/BattleEnums';
import type { MonsterBuffData } from '../../state/buffs';
import { MonterBuff } from '../MonterBuff';
import type { MovePoint } from '../MoveFunc';

/** So far above the scene's top the flight ends. */
const ABOVE_TOP = 70;
const STEP = FIGHT_CELL_WIDTH / 3;

/** The monster flees in a zigzag, `p1` percent slower, and comes back when its fear is over. */
export class KongJuBuff extends MonterBuff {
  private fleeing = false;

  static CrateData(hero: HeroObj, time?: number): MonsterBuffData {
    return { buffType: MonsterObjBuffType.KonJu, hero, time };
  }

  override get path(): string {
    return ResPath.Buff(1058009);
  }

  protected override DoStart(entry: MonsterBuffData): void {
    if (!this.fleeing) {
      this.fleeing = true;
      const { node, monsterCtrl } = this.monster;
      monsterCtrl.Walk({ node, targetPosList: this.flight() });
    }
    // Each record brings its own share, even during a flight: a `p1` of 30 takes 0.3 off here, and
    // DoEnd gives 0.3 back.
    if (entry.p1) this.monster.AddSpeedScale(0 - entry.p1 / 100);
  }

  protected override DoEnd(entry: MonsterBuffData): void {
    const { monster } = this;
    // Counts on the ending record having left `entries` already. A dead monster is not sent
    // walking again.
    if (this.fleeing && this.entries.size === 0 && !monster.IsDied()) {
      this.fleeing = false;
      monster.monsterCtrl.Walk(monster.monsterCtrl.GetRoute());
    }
    if (entry.p1) monster.AddSpeedScale(entry.p1 / 100);
  }

  /** Between its own column and the next one towards the middle. */
  private flight(): MovePoint[] {
    const { scene, centerWorldPos: from, speed } = this.monster;
    const side = from.x < scene.node.worldX ? 0 : 1;
    // `a` is the left one of the two columns. On the left half the first leg goes right to `a`
    // plus a cell, on the right half it goes left to `a`; the second leg returns to the monster's
    // own column.
    const a = side === 0 ? from.x : from.x - FIGHT_CELL_WIDTH;
    const top = scene.GetTopPos().y + ABOVE_TOP;
    const legs = Math.ceil((top - from.y) / STEP);
    const points: MovePoint[] = [];
    let { y } = from;
    for (let leg = 1; leg <= legs; leg++) {
      // Each leg but the last climbs between half a STEP and a whole one, so none passes the top
      // early. Over 3.5 steps there are 4 legs: three climb 1.5 to 3 steps, and the last covers
      // the rest.
      y = leg === legs ? top : y + MathHelper.GetRandomFloat(STEP * MathHelper.GetRandomFloat(0.5, 1), STEP);
      points.push({ speed, pos: { x: leg % 2 === side ? a : a + FIGHT_CELL_WIDTH, y } });
    }
    return points;
  }
}

registerMonsterBuff(MonsterObjBuffType.KonJu, KongJuBuff);
