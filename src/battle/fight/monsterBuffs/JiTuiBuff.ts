/*
 * Knocks a monster back when the buff starts, and plays an effect where it stood. Distance and
 * duration come from the record, and the monster itself carries out the movement, so nothing has
 * to be undone at the end.
 */
import type { HeroObj } from '../../board/HeroObj';
import { registerMonsterBuff } from '../../state/battleClasses';
import { CELL_WIDTH } from '../../state/BattleConst';
import { MonsterObjBuffType } from '../../state/BattleEnums';
import type { MonsterBuffData } from '../../state/buffs';
import { MonterBuff } from '../MonterBuff';
import { SceneEffect } from '../SceneEffect';
import { SceneEffectConfig } from '../SceneEffectConfig';

/** Pushes the monster back by `p1` cells. */
export class JiTuiBuff extends MonterBuff {
  static readonly DEFAULT_CELL = 1;
  static readonly DEFAULT_TIME = 0.2;

  static CreateData(hero: HeroObj, cells = JiTuiBuff.DEFAULT_CELL, time = JiTuiBuff.DEFAULT_TIME): MonsterBuffData {
    return { buffType: MonsterObjBuffType.JiTui, hero, time, p1: cells };
  }

  protected override DoStart({ p1 = JiTuiBuff.DEFAULT_CELL, time = JiTuiBuff.DEFAULT_TIME }: MonsterBuffData): void {
    const { monster } = this;
    const { scene, worldPosition, tag } = monster;
    SceneEffect.Inst().Play(SceneEffectConfig.JiTuiMonster, scene.node, worldPosition, undefined, undefined, tag);
    // The speed is chosen so that the way takes just the buff's time: 2 cells in 0.2 seconds make
    // 10 cell widths a second. `time` must be above 0, as it is the divisor.
    monster.backYByCell(p1, (p1 * CELL_WIDTH) / time);
  }
}

registerMonsterBuff(MonsterObjBuffType.JiTui, JiTuiBuff);
