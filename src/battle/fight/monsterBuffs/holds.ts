/*
 * Holds a monster in place for several reasons that differ mainly in the effect shown. The common
 * base pauses the monster at the start of a record and releases it at the end, and the subclasses
 * supply the effect's path. The charm also changes the damage scale, and so extends both steps.
 * Registration on import ties each class to its buff type.
 */
import { ResPath } from '../../../ui/res/ResPath';
import type { HeroObj } from '../../board/HeroObj';
import { registerMonsterBuff } from '../../state/battleClasses';
import { MonsterObjBuffType } from '../../state/BattleEnums';
import type { MonsterBuffData } from '../../state/buffs';
import { BuffEffAlignment, MonterBuff } from '../MonterBuff';

/** The monster stands still as long as any of these lasts. */
abstract class HoldBuff extends MonterBuff {
  protected override DoStart(_entry: MonsterBuffData): void {
    // Every start needs its matching end, since different holds can lie on one monster at the same
    // time. A subclass that overrides DoStart or DoEnd must call the one here as well, or the
    // monster is not held or not let go.
    this.monster.Pause(true);
  }

  protected override DoEnd(_entry: MonsterBuffData): void {
    this.monster.Pause(false);
  }
}

export class BingShuangBingDongBuff extends HoldBuff {
  override get path(): string {
    return ResPath.Buff(1019000);
  }
}

export class XuanYunBuff extends HoldBuff {
  static CreateData(hero: HeroObj, time?: number): MonsterBuffData {
    return { buffType: MonsterObjBuffType.XuanYun, hero, time };
  }

  override get path(): string {
    return ResPath.Buff(1058003);
  }
}

export class JinGuBuff extends HoldBuff {
  static CrateData(hero: HeroObj, time?: number): MonsterBuffData {
    return { buffType: MonsterObjBuffType.JinGu, hero, time };
  }

  override get path(): string {
    return ResPath.Buff(1058008);
  }
}

export class ChanRaoBuff extends HoldBuff {
  static CreateData(hero: HeroObj, time?: number): MonsterBuffData {
    return { buffType: MonsterObjBuffType.ChanRao, hero, time };
  }

  override get path(): string {
    return ResPath.Buff(1058005);
  }

  override get effAlignment(): BuffEffAlignment {
    return BuffEffAlignment.Buttom;
  }
}

/** Charmed; `p1` percent more damage on top. */
export class MeiHuoBuff extends HoldBuff {
  override get path(): string {
    return ResPath.Buff(1058007);
  }

  protected override DoStart(entry: MonsterBuffData): void {
    super.DoStart(entry);
    // Added to the scale and not multiplied, so that several sources can come and go in any order:
    // a `p1` of 20 adds 0.2, and DoEnd takes off 0.2. Without a `p1` the charm only holds.
    this.monster.damgeScale += (entry.p1 ?? 0) / 100;
  }

  protected override DoEnd(entry: MonsterBuffData): void {
    super.DoEnd(entry);
    this.monster.damgeScale -= (entry.p1 ?? 0) / 100;
  }
}

registerMonsterBuff(MonsterObjBuffType.BingDong, BingShuangBingDongBuff);
registerMonsterBuff(MonsterObjBuffType.XuanYun, XuanYunBuff);
registerMonsterBuff(MonsterObjBuffType.JinGu, JinGuBuff);
registerMonsterBuff(MonsterObjBuffType.ChanRao, ChanRaoBuff);
registerMonsterBuff(MonsterObjBuffType.MeiHuo, MeiHuoBuff);
