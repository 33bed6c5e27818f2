import { BattleHelper } from '../../battle/fight/BattleHelper';
import type { MonsterObj } from '../../battle/fight/MonsterObj';
import { Waves } from '../../battle/scene/Waves';
import { MonsterCreateInfo } from '../../battle/state/MonsterCreateInfo';
import type { CfgMonsterSkill, CfgRoundData } from '../../battle/state/rows';
import type { CfgCtrlList } from '../../core/config/rows';
import { MonsterType } from '../../core/enums/Battle';
import type { DefBattleScene } from './DefBattleScene';

/** Along the cells of a route, at the zombie's own speed. */
const ALONG_ROUTE: CfgCtrlList = { ctrl_type: 0, move_type: 101, spwan: [], param: '', speed: 10000 };
/** A boss is so tall that it would seem to walk beside its path. */
const BOSS_DOWN = -80;

/** Each row comes through the gate of its route. Only its first zombie waits; the others follow at once. */
export class DefWaves extends Waves<DefBattleScene> {
  PlayRoundAction(row: CfgRoundData | CfgMonsterSkill): void {
    // Zombies have no skills here, so none summons others.
    if (!('monster_id' in row)) return;
    const route = this.scene.dataModel.GetMonsterRoute(row.route_id);
    if (!route) return;
    const { i, j } = route.StartIJ;
    const at = BattleHelper.GetDefWorldPos(i, j);
    for (let k = 0; k < row.monster_num; k++) {
      const wait = k === 0 ? row.out_speed : 0;
      const info = MonsterCreateInfo.Create(wait, row.monster_id, row.monster_exp, at, k, j, ALONG_ROUTE);
      info.param = route;
      this.enqueue(info, i, j);
    }
  }

  protected override appeared(monster: MonsterObj): void {
    monster.SetBodyY(monster.data.monster_type === MonsterType.Boss ? BOSS_DOWN : 0);
  }
}
