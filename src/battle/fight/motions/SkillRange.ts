import { registerComponent } from '../../../engine/Templates';
import { BattleData } from '../../state/BattleData';
import type { MonsterObj } from '../MonsterObj';
import { SkillFunc } from '../SkillFunc';

type Told = (monsters: MonsterObj[]) => void;

/** An area that lasts and tells who enters and who leaves. */
export class SkillRange extends SkillFunc {
  OnMonsterEnterRange: Told | undefined;
  OnMonsterExitRange: Told | undefined;
  /** Who was inside at the last test. */
  InRangeMonsters: readonly MonsterObj[] = [];
  /** After so many seconds everybody can be hit again; 0: never. */
  timeClear = 0;
  playing = false;
  /** The same monster or the next one on its node: their numbers tell. */
  private inside = new Set<number>();
  private lived = 0;
  private cleared = 0;

  override Reset(): void {
    super.Reset();
    this.OnMonsterEnterRange = undefined;
    this.OnMonsterExitRange = undefined;
    this.InRangeMonsters = [];
    this.inside.clear();
    this.timeClear = 0;
    this.lived = 0;
    this.cleared = 0;
  }

  override Play(): void {
    super.Play();
    this.playing = true;
  }

  override Stop(): void {
    this.playing = false;
    super.Stop();
  }

  /** It counts where it is, not how it came there. */
  override mark(): void {
    this.refreshShape();
  }

  override update(dt: number): void {
    const player = BattleData.Inst().GetBattleInfo();
    if (!this.playing || player.isPause) return;
    const time = dt * player.globalTimeScale;
    this.lived += time;
    // Before everybody can be hit again: the last test is for those whom no other has met.
    if (this.playTime > 0 && this.lived >= this.playTime - 1e-9) {
      this.arrive();
      return;
    }
    if (this.timeClear <= 0) return;
    this.cleared += time;
    if (this.cleared < this.timeClear - 1e-9) return;
    this.cleared = 0;
    this.ClearExclude();
  }

  override ColliderHit(monsters: MonsterObj[]): void {
    super.ColliderHit(monsters);
    const { OnMonsterEnterRange: enter, OnMonsterExitRange: exit, InRangeMonsters: before, inside } = this;
    // Its owner may have stopped it.
    if (!this.playing || (before.length === 0 && monsters.length === 0)) return;
    this.InRangeMonsters = monsters;
    if (!enter && !exit) return;
    const now = new Set(monsters.map((one) => one.objId));
    this.inside = now;
    if (monsters.length === 0) {
      exit?.([...before]);
      return;
    }
    const left = before.filter((one) => one.isValid && !one.IsDied() && inside.has(one.objId) && !now.has(one.objId));
    const come = monsters.filter((one) => !one.IsDied() && !inside.has(one.objId));
    if (left.length > 0) exit?.(left);
    if (come.length > 0) enter?.(come);
  }
}

registerComponent('SkillRange', SkillRange);
