/*
 * Deals repeated damage to monsters. The abstract base counts time and strikes; its subclasses
 * choose which hero attribute scales the damage, and one also sets how long to wait between
 * strikes. The corroding kind raises the monster's damage scale as well, from an entry's start to
 * its end.
 */
import { ResPath } from '../../../ui/res/ResPath';
import type { HeroObj } from '../../board/HeroObj';
import { registerMonsterBuff } from '../../state/battleClasses';
import { MonsterObjBuffType } from '../../state/BattleEnums';
import type { MonsterBuffData } from '../../state/buffs';
import { MonterBuff } from '../MonterBuff';

type Scale = 'lixueScale' | 'zuoshaoScale' | 'zhongduScale' | 'fubaiScale';

/** Damage `p1` again and again. All entries feed one clock, so two of them hurt twice as often. */
abstract class WoundBuff extends MonterBuff {
  /**
   * Belongs to the buff, not to an entry. With an `interval` of 0.25 and a period of 1, one entry
   * strikes on its fourth update; two entries fill the clock in two passes.
   */
  private clock = 0;

  /** What the hero who gave it adds to wounds of this kind. */
  protected abstract readonly scale: Scale;

  protected period(_entry: MonsterBuffData): number {
    return 1;
  }

  protected override DoUpdate(entry: MonsterBuffData): void {
    this.clock += this.interval;
    // The entry whose update fills the clock is the one that strikes, with its own period, hero
    // and `p1`.
    if (this.clock < this.period(entry)) return;
    // Starts again from 0, so time beyond the period is not carried over.
    this.clock = 0;
    const { heroId } = entry;
    // Read at the strike, so a changed hero attribute also counts for wounds already running.
    // Without a hero id the damage stays unscaled.
    const factor = heroId ? this.monster.battleInfo.skillAttri.GetHeroAttriBuff(heroId)[this.scale] : 1;
    this.monster.BuffDeductHp(entry, (entry.p1 ?? 0) * factor);
  }
}

export class LiuXueBuff extends WoundBuff {
  protected readonly scale = 'lixueScale';

  static CreateData(hero: HeroObj, time: number | undefined, damage: number): MonsterBuffData {
    return { buffType: MonsterObjBuffType.LiuXue, hero, time, p1: damage };
  }

  /**
   * The wider type lets a subclass answer `undefined`; with plain `string` that override would not
   * compile.
   */
  override get path(): string | undefined {
    return ResPath.Buff(1058006);
  }
}

/** Loses health, and nobody sees why. */
export class DeductHpBuff extends LiuXueBuff {
  override get path(): undefined {
    return undefined;
  }
}

/** Burns every `p2` seconds. */
export class ZuoShaoBuff extends WoundBuff {
  protected readonly scale = 'zuoshaoScale';

  static CreateData(hero: HeroObj, time: number | undefined, damage: number, interval = 1): MonsterBuffData {
    return { buffType: MonsterObjBuffType.ZhuoShao, hero, time, p1: damage, p2: interval };
  }

  override get path(): string {
    return ResPath.Buff(1058004);
  }

  protected override period(entry: MonsterBuffData): number {
    // Only a missing `p2` falls back to 1; a `p2` of 0 makes the wound strike at each update.
    return entry.p2 ?? 1;
  }
}

export class ZhongDuBuff extends WoundBuff {
  protected readonly scale = 'zhongduScale';

  static CreateData(hero: HeroObj, time: number | undefined, damage: number, p2 = 1): MonsterBuffData {
    return { buffType: MonsterObjBuffType.ZhongDu, hero, time, p1: damage, p2 };
  }

  override get path(): string {
    return ResPath.Buff(1058002);
  }
}

/** Corroded: all damage is `p2` percent greater meanwhile. */
export class FuBaiBuff extends WoundBuff {
  protected readonly scale = 'fubaiScale';

  static CrateData(hero: HeroObj, time: number | undefined, damage: number, share = 0): MonsterBuffData {
    return { buffType: MonsterObjBuffType.FuBai, hero, time, p1: damage, p2: share };
  }

  override get path(): string {
    return ResPath.Buff(1019002);
  }

  /**
   * Here `p2` is a percentage, not a period: 25 adds 0.25, and `DoEnd` needs the same `p2` to take
   * it off again.
   */
  protected override DoStart(entry: MonsterBuffData): void {
    this.monster.damgeScale += (entry.p2 ?? 0) / 100;
  }

  protected override DoEnd(entry: MonsterBuffData): void {
    this.monster.damgeScale -= (entry.p2 ?? 0) / 100;
  }
}

registerMonsterBuff(MonsterObjBuffType.LiuXue, LiuXueBuff);
registerMonsterBuff(MonsterObjBuffType.DeductHp, DeductHpBuff);
registerMonsterBuff(MonsterObjBuffType.ZhuoShao, ZuoShaoBuff);
registerMonsterBuff(MonsterObjBuffType.ZhongDu, ZhongDuBuff);
registerMonsterBuff(MonsterObjBuffType.FuBai, FuBaiBuff);
