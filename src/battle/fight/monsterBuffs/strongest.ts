import { ResPath } from '../../../ui/res/ResPath';
import type { HeroObj } from '../../board/HeroObj';
import { registerMonsterBuff } from '../../state/battleClasses';
import { MonsterObjBuffType } from '../../state/BattleEnums';
import type { MonsterBuffData } from '../../state/buffs';
import type { MonsterObj } from '../MonsterObj';
import { MonterBuff } from '../MonterBuff';

/** Of all entries only the one with the greatest `p1` works. */
abstract class StrongestBuff extends MonterBuff {
  /** The strength that the monster feels. */
  private applied = 0;

  /** Changes the monster by a strength more, or less when it is below 0. */
  protected abstract change(by: number): void;

  protected override DoStart(_entry: MonsterBuffData): void {
    this.choose();
  }

  protected override DoEnd(_entry: MonsterBuffData): void {
    this.choose();
  }

  /** Only what differs from before changes the monster. */
  protected choose(): void {
    let strength = 0;
    for (const { p1 = 0 } of this.entries) strength = Math.max(strength, p1);
    if (strength !== this.applied) this.change(strength - this.applied);
    this.applied = strength;
  }

  override Delete(): void {
    // What is still held no longer counts.
    this.entries.clear();
    this.choose();
    super.Delete();
  }
}

/** It does less to the base, by the share `p1`. */
export class RuoHuaSuBuff extends StrongestBuff {
  static readonly DEFAULT_SCALE = 50;

  static CreateData(hero: HeroObj, time = MonterBuff.DefaultTime, percent = RuoHuaSuBuff.DEFAULT_SCALE) {
    return { buffType: MonsterObjBuffType.RuoHua, hero, time, p1: percent / 100 } satisfies MonsterBuffData;
  }

  override get path(): string {
    return ResPath.Buff(1058018);
  }

  protected override change(by: number): void {
    this.monster.attackHarmScale -= by;
  }
}

/** Slowed by torches, by the share `p1`. */
export class HuoJuJianSuBuff extends StrongestBuff {
  static CreateData(hero: HeroObj, value: number): MonsterBuffData {
    return { buffType: MonsterObjBuffType.HuoJuJianSu, hero, time: Number.MAX_VALUE, p1: value / 100 };
  }

  /** A torch's strength on a monster, from now on; its time stays. */
  static FlushData(monster: MonsterObj, hero: HeroObj, value: number): void {
    const buff = monster.buffs.get(MonsterObjBuffType.HuoJuJianSu);
    if (buff instanceof HuoJuJianSuBuff && buff.flush(hero, value / 100)) return;
    monster.AddBuff(HuoJuJianSuBuff.CreateData(hero, value));
  }

  protected override change(by: number): void {
    this.monster.AddSpeedScale(0 - by);
  }

  private flush(hero: HeroObj, p1: number): boolean {
    for (const entry of this.entries) {
      if (entry.hero !== hero) continue;
      entry.p1 = p1;
      this.choose();
      return true;
    }
    return false;
  }
}

registerMonsterBuff(MonsterObjBuffType.RuoHua, RuoHuaSuBuff);
registerMonsterBuff(MonsterObjBuffType.HuoJuJianSu, HuoJuJianSuBuff);
