import { Cfg } from '../../core/config/Cfg';
import type { CfgCtrlList } from '../../core/config/rows';
import { MonsterType } from '../../core/enums/Battle';
import { MathHelper } from '../../core/util/MathHelper';
import type { Vec } from '../../engine/geometry';
import { MAX_MAP_ROW } from '../state/BattleConst';
import { BattleData } from '../state/BattleData';
import { MonsterCreateInfo } from '../state/MonsterCreateInfo';
import type { CfgMonsterSkill, CfgRoundData } from '../state/rows';
import type { FightScene } from './FightScene';
import { Waves } from './Waves';

type SpawnPoint = CfgCtrlList['spwan'][number];
export type HeroPoint = [column: number, row: number];

/** A scene whose monsters come from above a grid. */
type GridScene = FightScene & { readonly battleBG: { GetTopMonsterPos(column: number, row?: number): Vec } };

/** A row of the wave table, or what a monster summons. */
interface Wave {
  round: number;
  gap: number;
  monster: number;
  exp: number;
  count: number;
  ctrl: number;
}

/** Spreads each row over the spawn points of its way to move, in queues above the board. */
export abstract class ColumnWaves<Scene extends GridScene> extends Waves<Scene> {
  /** The one spawn point of a boss, by its place among so many; without one it comes like any other monster. */
  protected abstract bossPoint(points: number): number | undefined;

  /** In a round in which monsters come only where heroes stand: those places. */
  protected heroPoints?(round: number): HeroPoint[];

  PlayRoundAction(row: CfgRoundData | CfgMonsterSkill, showEffect = true, pos?: Vec): void {
    const wave = waveOf(row);
    const monster = BattleData.Inst().GetSceneMonsterCfg(wave.monster);
    const rows = Cfg.CfgMonsterCtrl?.ctrl_list;
    const ctrl = rows?.[wave.ctrl - 1] ?? rows?.[0];
    if (!monster || !ctrl) return;
    const { battleBG } = this.scene;
    const heroes = this.heroPoints?.(wave.round) ?? [];
    const send = (point: SpawnPoint | undefined, queue: number): void => {
      const at = pos ?? (point && battleBG.GetTopMonsterPos(point[0], point[1]));
      if (!at) return;
      const info = MonsterCreateInfo.Create(wave.gap, wave.monster, wave.exp, at, MAX_MAP_ROW, queue, ctrl);
      info.hero_point = heroes;
      info.showEffect = showEffect;
      this.enqueue(info, MAX_MAP_ROW, queue);
    };

    const chosen = monster.monster_type === MonsterType.Boss ? this.bossPoint(ctrl.spwan.length) : undefined;
    if (chosen !== undefined) {
      send(ctrl.spwan[chosen] ?? ctrl.spwan.at(-1), chosen);
      return;
    }
    // Points beside the board are open to all.
    const isOpen = ([x]: SpawnPoint): boolean => x < 0 || x >= battleBG.maxCol || heroes.some(([own]) => own === x);
    spread(wave.count, heroes.length > 0 ? ctrl.spwan.filter(isOpen) : ctrl.spwan, send, pos !== undefined);
  }
}

/** Enough monsters stand on every point in turn; fewer choose different points. */
function spread(
  count: number,
  points: readonly SpawnPoint[],
  send: (point: SpawnPoint | undefined, queue: number) => void,
  together: boolean,
): void {
  let free: SpawnPoint[] = [];
  for (let e = 0; e < count; e++) {
    if (together) send(undefined, e);
    else if (points.length === 0) return;
    else if (count >= points.length) send(points[e % points.length], e % points.length);
    else {
      if (free.length === 0) free = [...points];
      const drawn = MathHelper.GetRandomNum(0, free.length - 1);
      send(free.splice(drawn, 1)[0], drawn);
    }
  }
}

function waveOf(row: CfgRoundData | CfgMonsterSkill): Wave {
  if ('monster_id' in row) {
    const { round_id, out_speed, monster_id, monster_exp, monster_num, ctrl_type } = row;
    return {
      round: round_id,
      gap: out_speed,
      monster: monster_id,
      exp: monster_exp,
      count: monster_num,
      ctrl: ctrl_type,
    };
  }
  const { parm2, parm3, parm4, parm5, parm6 } = row;
  return {
    round: 0,
    gap: Number(parm6),
    monster: Number(parm2),
    exp: Number(parm5),
    count: Number(parm3),
    ctrl: Number(parm4),
  };
}
