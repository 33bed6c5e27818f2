import { Cfg } from '../../core/config/Cfg';
import type { CfgCtrlList } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import type { Vec } from '../../engine/geometry';
import type { Node } from '../../engine/Node';
import { MAP_COL, MAX_MAP_ROW } from '../state/BattleConst';
import { BattleData } from '../state/BattleData';
import { MonsterType } from '../state/BattleEnums';
import { MonsterCreateInfo } from '../state/MonsterCreateInfo';
import type { CfgMonsterSkill, CfgRoundData } from '../state/rows';
import type { BattleScene } from './BattleScene';
import { QueuePlayFunc } from './QueuePlayFunc';
import { SceneEffect } from '../fight/SceneEffect';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';

/** Up to this round monsters come only where a hero stands. */
const EARLY_ROUNDS = 3;
/** Milliseconds until a monster whose turn has come is there. */
const COMING = [300, 600] as const;
const EFFECT_UP = 50;

type SpawnPoint = CfgCtrlList['spwan'][number];

/** A row of the wave table, or what a monster summons. */
interface Wave {
  round: number;
  gap: number;
  monster: number;
  exp: number;
  count: number;
  ctrl: number;
}

/** Brings the monsters of a round: rows, then queues above the board, then one by one. */
export class Waves {
  readonly roundActionQueue = new QueuePlayFunc<CfgRoundData>();
  readonly monsterQueueMap = new Map<number, QueuePlayFunc<MonsterCreateInfo>>();
  /** One effect at a time at each queue; undefined while it loads. */
  private readonly monsterQueueEffectMap = new Map<number, Node | undefined>();
  /** Monsters whose turn has come, but who are not there yet. */
  private createMonsterdProgress = 0;

  constructor(private readonly scene: BattleScene) {
    this.roundActionQueue.OnPlay((row) => this.PlayRoundAction(row));
  }

  /** `dt` is the battle's time. */
  update(dt: number): void {
    this.roundActionQueue.Update(dt);
    for (const queue of this.monsterQueueMap.values()) queue.Update(dt);
  }

  /** Every round begins alike, whether the battle has just been taken up again or not. */
  Reset(rows: CfgRoundData[]): void {
    this.roundActionQueue.Reset(rows);
    this.monsterQueueMap.clear();
  }

  /** Nobody else will come; who is on the way still does. */
  Clear(): void {
    this.roundActionQueue.Clear();
    for (const queue of this.monsterQueueMap.values()) queue.Clear();
  }

  IsRoundEnd(): boolean {
    return this.createMonsterdProgress === 0 && this.scene.dynamic.monsters.size === 0 && this.isFinish();
  }

  /** Sends one row. With `pos` all come from there. */
  PlayRoundAction(row: CfgRoundData | CfgMonsterSkill, showEffect = true, pos?: Vec): void {
    const wave = waveOf(row);
    const monster = BattleData.Inst().GetSceneMonsterCfg(wave.monster);
    const rows = Cfg.CfgMonsterCtrl?.ctrl_list;
    const ctrl = rows?.[wave.ctrl - 1] ?? rows?.[0];
    if (!monster || !ctrl) return;
    const heroes = wave.round <= EARLY_ROUNDS ? this.heroPoints() : [];
    const send = (point: SpawnPoint | undefined, queue: number): void => {
      const at = pos ?? (point && this.scene.battleBG.GetTopMonsterPos(point[0], point[1]));
      if (!at) return;
      const { gap, exp } = wave;
      const info = MonsterCreateInfo.Create(gap, wave.monster, exp, at, MAX_MAP_ROW, queue, ctrl);
      info.hero_point = heroes;
      info.showEffect = showEffect;
      this.GetMonsterQueueByIJ(MAX_MAP_ROW, queue).PushData(info);
    };

    const column = monster.monster_type === MonsterType.Boss ? this.scene.bossColumns.next() : undefined;
    if (column) {
      // The marks on the board have promised this place, whatever heroes stand there.
      send(ctrl.spwan[column] ?? ctrl.spwan.at(-1), column);
      return;
    }
    const points = heroes.length > 0 ? ctrl.spwan.filter(([x]) => isOpen(x, heroes)) : ctrl.spwan;
    this.spread(wave.count, points, send, pos !== undefined);
  }

  /** A monster's turn has come: it appears a moment later, whatever the battle's speed is. */
  PlayMonsterAction(info: MonsterCreateInfo): void {
    this.createMonsterdProgress += 1;
    const [least, most] = COMING;
    this.scene.after(MathHelper.GetRandomNum(least, most) / 1000, () => this.create(info));
    if (info.showEffect && info.pos) this.showEffect(info.i * MAP_COL + info.j, info.pos);
  }

  GetMonsterQueueByIJ(row: number, index: number): QueuePlayFunc<MonsterCreateInfo> {
    const key = row * MAP_COL + index;
    let queue = this.monsterQueueMap.get(key);
    if (!queue) {
      queue = new QueuePlayFunc();
      queue.OnPlay((info) => this.PlayMonsterAction(info));
      this.monsterQueueMap.set(key, queue);
    }
    return queue;
  }

  private isFinish(): boolean {
    for (const queue of this.monsterQueueMap.values()) if (!queue.IsFinish()) return false;
    return this.roundActionQueue.IsFinish();
  }

  /** Column and row of the fighting hero that is nearest to the base, for each column that has one. */
  private heroPoints(): [column: number, row: number][] {
    const points = new Map<number, number>();
    this.scene.board.ForeachHeros((hero, row, column) => {
      if (!hero.IsItem() && hero.stage > 0 && !points.has(column)) points.set(column, row);
    });
    return [...points];
  }

  /** Enough monsters stand on every point in turn; fewer choose different points. */
  private spread(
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

  private create(info: MonsterCreateInfo): void {
    const { dynamic, dataModel } = this.scene;
    const monster = dynamic.CreateMonster(info).GetData();
    this.createMonsterdProgress -= 1;
    if (!dataModel.IsMonsterTip(monster)) return;
    BattleData.Inst().AddMonsterTip(monster);
    dataModel.RecordMonsterTip(monster);
  }

  private showEffect(key: number, pos: Readonly<Vec>): void {
    if (this.monsterQueueEffectMap.has(key)) return;
    this.monsterQueueEffectMap.set(key, undefined);
    SceneEffect.Inst().Play(
      SceneEffectConfig.MonsterCreate,
      this.scene.BottomEffectRoot,
      { x: pos.x, y: pos.y + EFFECT_UP },
      (node) => void this.monsterQueueEffectMap.set(key, node),
      () => void this.monsterQueueEffectMap.delete(key),
    );
  }
}

/** Points beside the board are open to all. */
function isOpen(column: number, heroes: readonly (readonly [column: number, row: number])[]): boolean {
  return column < 0 || column >= MAP_COL || heroes.some(([own]) => own === column);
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
