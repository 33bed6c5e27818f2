import type { MonsterObj } from '../fight/MonsterObj';
import { MonsterObjBuffType } from '../state/BattleEnums';
import { ColumnControl } from './shared/PlantControl';

/** A plant that shoots ice up or down its column and chills what it hits. */
export abstract class IceControl extends ColumnControl {
  /** Seconds of a freeze. */
  abstract GetBingDongTime(): number;

  /** Seconds of a slow. */
  GetJianSuTime(): number {
    return (this.hero.attriCfg?.moderate_time ?? 0) + this.skillBuff.jiansutime;
  }

  /** Share of the speed that it takes. */
  GetJianSuValue(): number {
    return ((this.hero.attriCfg?.moderate_effect ?? 0) + this.skillBuff.slowDown) / 100;
  }

  /** The slow of a plain shot. A new one takes the place of the last, whichever copy has shot it: they do not add up. */
  protected chill(monster: MonsterObj): void {
    monster.RenewBuff(this.slow(this.GetJianSuTime()));
  }

  /** On top of what slows it already. */
  protected slowDown(monster: MonsterObj, time = this.GetJianSuTime()): void {
    monster.AddBuff(this.slow(time));
  }

  protected freeze(monster: MonsterObj): void {
    monster.AddBuff({ buffType: MonsterObjBuffType.BingDong, hero: this.hero, time: this.GetBingDongTime() });
  }

  /** All monsters of this side around the middle of one of them, itself included. */
  protected around(monster: MonsterObj, r: number): MonsterObj[] {
    return this.GetRoundMonsters(r, monster.centerWorldPos);
  }

  private slow(time: number) {
    return { buffType: MonsterObjBuffType.JianSu, hero: this.hero, time, p1: this.GetJianSuValue() };
  }
}
