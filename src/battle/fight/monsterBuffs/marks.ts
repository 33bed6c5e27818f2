/*
 * Registers three kinds of monster buff under their types. Two of them change no numbers here. The
 * third shifts the monster's damage scale and defence offset when an entry starts, and takes the
 * same amounts back when it ends.
 */
import { ResPath } from '../../../ui/res/ResPath';
import type { HeroObj } from '../../board/HeroObj';
import { registerMonsterBuff } from '../../state/battleClasses';
import { MonsterObjBuffType } from '../../state/BattleEnums';
import type { MonsterBuffData } from '../../state/buffs';
import { MonterBuff } from '../MonterBuff';

/** Nothing touches the monster. */
export class WuDiBuff extends MonterBuff {}

/** For the hero that looks for its own mark. */
export class BingXueYinJiBuff extends MonterBuff {
  override get path(): string {
    return ResPath.Buff(10480195);
  }
}

/** `p1` percent more damage, and defences changed by `p2` percent. */
export class YiShangBuff extends MonterBuff {
  static CrateData(hero: HeroObj, time: number | undefined, percent: number, defDown = 0): MonsterBuffData {
    // `defDown` comes in as a positive loss and is stored negated: 10 becomes a `p2` of -10.
    return { buffType: MonsterObjBuffType.YiShang, hero, time, p1: percent, p2: 0 - defDown };
  }

  override get path(): string {
    return ResPath.Buff(1058010);
  }

  protected override DoStart(entry: MonsterBuffData): void {
    this.change(entry, 1);
  }

  protected override DoEnd(entry: MonsterBuffData): void {
    this.change(entry, -1);
  }

  /**
   * Start and end must see the same `p1` and `p2`, or a remainder stays on the monster: `p1` 20
   * adds 0.2 and later takes 0.2 off.
   */
  private change({ p1 = 0, p2 = 0 }: MonsterBuffData, sign: 1 | -1): void {
    this.monster.damgeScale += (sign * p1) / 100;
    this.monster.defOffset += sign * p2;
  }
}

registerMonsterBuff(MonsterObjBuffType.WuDi, WuDiBuff);
registerMonsterBuff(MonsterObjBuffType.BingXueYinJi, BingXueYinJiBuff);
registerMonsterBuff(MonsterObjBuffType.YiShang, YiShangBuff);
