/*
 * Changes a hero's attack strengths through its `LocalAttriBuff` while a buff lasts, and takes
 * back the same amount at the end. The simple boosts add up, record by record, in the one field
 * that their class names. Torches compete instead: all their records are kept, but `affectData`
 * points to the one whose values are counted at the moment, and another is elected when that one
 * goes. The registrations at the end run on import and tie each class to its buff type.
 */
import { ResPath } from '../../../ui/res/ResPath';
import type { HeroObj } from '../../board/HeroObj';
import { registerHeroBuff } from '../../state/battleClasses';
import { HeroObjBuffType } from '../../state/BattleEnums';
import type { BattleHeroAttriBuff } from '../../state/BattleHeroAttriBuff';
import type { HeroBuffData } from '../../state/buffs';
import { HeroBuff } from '../HeroBuff';

const PURPLE = 3;

/** Adds `p1` to one of the piece's own strengths. */
abstract class BoostBuff extends HeroBuff {
  protected abstract readonly what: keyof BattleHeroAttriBuff;

  protected override DoStart({ p1 = 0 }: HeroBuffData): void {
    // The sum is shared with other boosts, so it is changed by a difference and never set. `p1`
    // must stay the same until DoEnd, which subtracts whatever the record holds by then.
    this.hero.LocalAttriBuff[this.what] += p1;
  }

  protected override DoEnd({ p1 = 0 }: HeroBuffData): void {
    this.hero.LocalAttriBuff[this.what] -= p1;
  }
}

export class ChongDianBuff extends BoostBuff {
  protected readonly what = 'harmScale';

  override get path(): string {
    return ResPath.Buff(1018001);
  }
}

export class H_JiLiBuff extends ChongDianBuff {
  override get path(): string {
    return ResPath.SkillEffect(10480214, PURPLE);
  }
}

export class H_ShiXueBuff extends BoostBuff {
  protected readonly what = 'harmScale';

  static CrateData(time: number, p1: number): HeroBuffData {
    return { buffType: HeroObjBuffType.ShiXue, time, p1 };
  }

  override get path(): string {
    return ResPath.Buff(10480051);
  }
}

export class H_GuangMingZhuFuBuff extends BoostBuff {
  protected readonly what = 'attackSpeed';

  override get path(): string {
    return ResPath.SkillEffect(10480154, PURPLE);
  }
}

/** A mark: the plant's own control asks for it. */
export class H_KuangNuBuff extends HeroBuff {
  override get path(): string {
    return ResPath.SkillEffect(10480213, PURPLE);
  }
}

/** Torches: only the strongest one works, `p1` on the attack and `p2` on its speed. */
export class H_HuoJuBuff extends HeroBuff {
  affectData: HeroBuffData | undefined;

  static CrateData(p1: number, p2: number, hero?: HeroObj): HeroBuffData {
    // A torch has no end of its own: its record stays until somebody removes it. `hero` is kept so
    // that FlushAttri can find the buff again.
    return { buffType: HeroObjBuffType.HuoJu, time: Number.MAX_VALUE, p1, p2, hero };
  }

  /** Another strength for a torch that burns already; the others are asked again only when it goes out. */
  static FlushAttri(record: HeroBuffData, p1: number, p2: number): void {
    const buff = record.hero?.buffMap.get(HeroObjBuffType.HuoJu);
    // Only the counted torch has its values in the hero's sums, so only there is the difference
    // passed on: from 10 to 15 adds 5. For a waiting torch, changing the record is enough.
    if (buff instanceof H_HuoJuBuff && buff.affectData === record) {
      buff.change(p1 - (record.p1 ?? 0), p2 - (record.p2 ?? 0));
    }
    // Written after the difference was taken from the old values. DoEnd later subtracts what
    // stands here, so record and sums must agree.
    record.p1 = p1;
    record.p2 = p2;
  }

  override get path(): string {
    return ResPath.Buff(10380241);
  }

  override Add(record: HeroBuffData): void {
    if (this.isHeld(record)) return;
    const { affectData } = this;
    if (!affectData || (record.p1 ?? 0) > (affectData.p1 ?? 0)) {
      // The old torch has to go before `affectData` changes, since DoEnd ignores a record that is
      // not the counted one. With 10 counted and 15 coming, 10 is taken off here and DoStart adds
      // 15. On equal `p1` the earlier torch stays, whatever the `p2`.
      if (affectData) this.DoEnd(affectData);
      this.affectData = record;
    }
    super.Add(record);
  }

  override RemoveBuffData(record: HeroBuffData): boolean {
    const isHeld = super.RemoveBuffData(record);
    if (isHeld && record === this.affectData) this.elect();
    return isHeld;
  }

  override Update(): void {
    super.Update();
    // Catches a counted record that has left the list during the update without passing through
    // RemoveBuffData.
    if (this.affectData && !this.isValid && !this.isHeld(this.affectData)) this.elect();
  }

  override Delete(): void {
    super.Delete();
    // Cleared last, so that a DoEnd during the deletion still recognises the counted record.
    this.affectData = undefined;
  }

  protected override DoStart(record: HeroBuffData): void {
    if (record === this.affectData) this.change(record.p1 ?? 0, record.p2 ?? 0);
  }

  protected override DoEnd(record: HeroBuffData): void {
    if (record === this.affectData) this.change(0 - (record.p1 ?? 0), 0 - (record.p2 ?? 0));
  }

  private elect(): void {
    let best: HeroBuffData | undefined;
    for (const record of this.records) if (!best || (record.p1 ?? 0) > (best.p1 ?? 0)) best = record;
    this.affectData = best;
    // This only adds the new torch's values; those of the former one must be off the sums by now.
    if (best) this.DoStart(best);
  }

  private change(harm: number, speed: number): void {
    const { LocalAttriBuff } = this.hero;
    LocalAttriBuff.harmValue += harm;
    LocalAttriBuff.attackSpeed += speed;
  }
}

registerHeroBuff(HeroObjBuffType.ChongDian, ChongDianBuff);
registerHeroBuff(HeroObjBuffType.JiLi, H_JiLiBuff);
registerHeroBuff(HeroObjBuffType.ShiXue, H_ShiXueBuff);
registerHeroBuff(HeroObjBuffType.GuangMingZhuFu, H_GuangMingZhuFuBuff);
registerHeroBuff(HeroObjBuffType.KuangNu, H_KuangNuBuff);
registerHeroBuff(HeroObjBuffType.HuoJu, H_HuoJuBuff);
