import type { CfgCtrlList } from '../../core/config/rows';
import { ObjectPool } from '../../core/pool/ObjectPool';
import type { Vec } from '../../engine/geometry';
import type { MonsterBuffData } from './buffs';

/** A monster that is about to come. */
export class MonsterCreateInfo {
  /** Seconds that it waits in its queue. */
  out_time = 0;
  /** By place in the stage's `monster_page`, from 1. */
  monster_id = 0;
  /** What killing it brings. */
  monster_exp = 0;
  /** Where it comes from, in the world. */
  pos: Vec | undefined;
  /** The same place among the scene's monsters, which stays true when the scene moves on the screen. */
  scenePos: Vec | undefined;
  /** Row and column of its queue. */
  i = 0;
  j = 0;
  /** Column and row of each column's hero: who comes from the side walks to one of them. */
  hero_point: [column: number, row: number][] = [];
  showEffect = true;
  /** Buffs that it brings. */
  defautBuff: MonsterBuffData[] = [];
  /** Tower defence: the way that it walks. */
  param: unknown;
  cfg_ctrl: CfgCtrlList | undefined;

  constructor(...args: Parameters<MonsterCreateInfo['reInit']>) {
    this.reInit(...args);
  }

  /** Use this instead of the constructor, and `ObjectPool.Push` when the monster has come. */
  static Create(...args: Parameters<MonsterCreateInfo['reInit']>): MonsterCreateInfo {
    return ObjectPool.Get(MonsterCreateInfo, ...args);
  }

  reInit(
    out_time: number,
    monster_id: number,
    monster_exp: number,
    pos: Vec | undefined,
    i: number,
    j: number,
    cfg_ctrl: CfgCtrlList | undefined,
  ): void {
    Object.assign(this, { out_time, monster_id, monster_exp, pos, i, j, cfg_ctrl });
  }

  onPoolReset(): void {
    this.reInit(0, 0, 0, undefined, 0, 0, undefined);
    this.hero_point = [];
    this.defautBuff = [];
    this.showEffect = true;
    this.param = undefined;
    this.scenePos = undefined;
  }
}
