/*
 * Sends single clouds across the garden at random intervals. `update` gathers time until the
 * current wait is over, then draws a new wait and takes a cloud from the pool, which gets it back
 * when its flight ends.
 */
import { lerp } from '../../engine/math';
import { Chance } from '../../engine/Random';
import { CloudObj } from '../board/CloudObj';
import { SmallObjPool } from '../fight/SmallObjPool';
import type { BattleScene } from './BattleScene';

const SPARE = 30;
const FIRST = 20;

/** Clouds drift over the garden now and then, in real time. */
export class Clouds {
  private cloudPool: SmallObjPool | undefined;
  private cloudFlushTime = FIRST;
  /** The first one comes at once. */
  private _cloudFlushTime = FIRST;

  constructor(private readonly scene: BattleScene) {}

  update(dt: number): void {
    this._cloudFlushTime += dt;
    if (this._cloudFlushTime < this.cloudFlushTime) return;
    this._cloudFlushTime = 0;
    // Ten to twenty seconds, in whole ones: a draw of 0.37 gives 13.7, so 14.
    this.cloudFlushTime = Math.round(lerp(10, 20, Chance.I.looks.next()));
    this.CreateCloud();
  }

  Delete(): void {
    this.cloudPool?.Clear();
  }

  private CreateCloud(): void {
    const { scene } = this;
    const { looks } = Chance.I;
    // Made with the first cloud, because `CloudSource` is not yet set when the scene constructs
    // this.
    const pool = (this.cloudPool ??= new SmallObjPool(scene.CloudSource, SPARE));
    const node = pool.Get();
    scene.BottomSkillRoot.addChild(node);
    const cloud = node.get(CloudObj);
    if (!cloud) return;
    // The one in the middle comes more often.
    cloud.SetIcon(Math.round(2 * looks.next()));
    cloud.Play(Math.round(looks.next()));
    cloud.SetTimeScale(lerp(0.85, 1.2, looks.next()));
    // Clouds keep to heights between the board's first and last row.
    const low = scene.battleBG.GetWorldPos(0, 0).y;
    const high = scene.battleBG.GetWorldPos(scene.battleInfo.mapRow - 1, 0).y;
    node.setWorldPosition(scene.node.worldX, lerp(low, high, looks.next()));
    cloud.SetMovedFunc(() => pool.Put(node));
  }
}
