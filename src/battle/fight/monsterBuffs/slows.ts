/*
 * Slows monsters by handing an entry's share to `AddSpeedScale`, negative at the start and
 * positive at the end. The second class inherits this arithmetic and differs in buff type and
 * picture; both are registered under their own types.
 */
import { ResPath } from '../../../ui/res/ResPath';
import type { HeroObj } from '../../board/HeroObj';
import { registerMonsterBuff } from '../../state/battleClasses';
import { MonsterObjBuffType } from '../../state/BattleEnums';
import type { MonsterBuffData } from '../../state/buffs';
import { MonterBuff } from '../MonterBuff';

/** Slower by the share `p1`; entries add up. */
export class BingShuangJianSuBuff extends MonterBuff {
  static CreateData(hero: HeroObj, time: number, share: number): MonsterBuffData {
    // The share is a fraction and goes on undivided: 0.3 reaches `AddSpeedScale` as -0.3.
    return { buffType: MonsterObjBuffType.JianSu, hero, time, p1: share };
  }

  override get path(): string {
    return ResPath.Buff(1019001);
  }

  protected override DoStart(entry: MonsterBuffData): void {
    this.monster.AddSpeedScale(0 - (entry.p1 ?? 0));
  }

  /**
   * Gives back what `DoStart` took, so `p1` has to stay unchanged while the entry runs.
   */
  protected override DoEnd(entry: MonsterBuffData): void {
    this.monster.AddSpeedScale(entry.p1 ?? 0);
  }
}

/** Trampled on. */
export class JianTaJianSuBuff extends BingShuangJianSuBuff {
  static override CreateData(hero: HeroObj, time: number, share: number): MonsterBuffData {
    return { buffType: MonsterObjBuffType.JianTa, hero, time, p1: share };
  }

  override get path(): string {
    return ResPath.Buff(10390001);
  }
}

registerMonsterBuff(MonsterObjBuffType.JianSu, BingShuangJianSuBuff);
registerMonsterBuff(MonsterObjBuffType.JianTa, JianTaJianSuBuff);
