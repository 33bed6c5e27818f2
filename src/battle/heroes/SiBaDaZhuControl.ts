/*
 * Thrusts spears at monsters nearby and backs them with two further attacks, a fan rolled for with
 * the thrusts and a grove on a timer. Spear hits go through OnHitMonster, where the bonus for
 * rooted targets and the bleeding are worked out. The fan and the grove hurt through callbacks of
 * their own and cause no bleeding. The grove's interval is taken up in OnSkillChange and must be
 * above 0 before Run counts towards it.
 */
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { LiuXueBuff } from '../fight/monsterBuffs/wounds';
import type { MonsterObj } from '../fight/MonsterObj';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { reached } from './shared/counts';
import { angleTo, eachOnce } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Spartan Bamboo. */
export enum SkillRes {
  Normal = 'sibadazhu_1',
  HuanYingZhu = 'huanyingzhu',
  ShanXIngZuoZi = 'ShanXIngZuoZi',
}

const Id = HeroSkillId.SiBaDaZhu;
const ON_ROOTED = [Id.Skill2, Id.Skill11, Id.Skill11_A];
/**
 * Asked for as one skill: both the unlocking of the object and the later lookups use the whole
 * list.
 */
const PHANTOM = [Id.Skill7, Id.Skill13, Id.Skill13_A];
const FAN = [Id.Skill10, Id.Skill14, Id.Skill14_A];
const RES = {
  [SkillRes.Normal]: SkillFuncResInit.Create(),
  [SkillRes.HuanYingZhu]: SkillFuncResUnlock.Create(PHANTOM),
  [SkillRes.ShanXIngZuoZi]: SkillFuncResUnlock.Create(FAN),
};

/** Hero 32: a thrust of its spear for each of some monsters near, through all behind them. */
export class SiBaDaZhuControl extends PlantControl {
  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;
  /** Seconds between two phantom groves, as the first form of the entry said; and seconds since the last. */
  override kept = { huanyingzhuTime: 0, _huanyingzhuTime: 0 };

  get playCount(): number {
    return this.entry([Id.Skill1, Id.Skill9])?.pram1 ?? 1;
  }

  get skillScale(): number {
    // A stacked value of 20 makes the spear 1.2 times its size.
    return 1 + this.stacked(Id.Skill5) / 100;
  }

  override OnSkillChange(): void {
    const { kept } = this;
    // Later skill changes end here. Without this the interval would follow a new form of the
    // entry, and the timer would be filled up again at every change.
    if (kept.huanyingzhuTime > 0) return;
    kept.huanyingzhuTime = this.value(PHANTOM);
    // The timer starts full, so the first grove is due as soon as Run looks, not one interval
    // later.
    kept._huanyingzhuTime = kept.huanyingzhuTime;
  }

  override DefaultSkillAction(): void {
    const thrust = (monster: MonsterObj): void => this.PlayNormalSkill(monster.worldPosition);
    // The sound and the fan sit in a callback apart from the thrust, so neither is tied to a
    // single target.
    this.strikeAround(this.playCount, thrust, () => {
      this.sound(AudioTag.sibadazu);
      this.PlayShanXing();
    });
  }

  override Run(dt: number): void {
    const { kept } = this;
    // While no entry has set the interval it is 0, and the first test keeps the timer from running
    // against it.
    if (kept.huanyingzhuTime > 0 && reached(kept, '_huanyingzhuTime', kept.huanyingzhuTime, dt)) this.PlayHuanYingZhu();
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    eachOnce(event, (monster) => this.OnHitMonster(monster));
  }

  private PlayNormalSkill(to: Vec): void {
    // Aims at the spot where the monster stood when the spear was launched.
    this.launch(SkillRes.Normal, { angle: angleTo(this.here, to), setup: (spear) => (spear.scale = this.skillScale) });
  }

  private OnHitMonster(monster: MonsterObj): void {
    const rooted = monster.HasBuff(MonsterObjBuffType.JinGu) ? this.value(ON_ROOTED) : 0;
    // The sum binds tighter than ??, so pram1 of Skill8 replaces the whole of it, root bonus
    // included. Without Skill8 a bonus of 50 gives 150 percent.
    const damage = this.percent(this.entry(Id.Skill8)?.pram1 ?? 100 + rooted);
    this.hurt(monster, damage);
    const wound = this.entry(Id.Skill3);
    // The bleeding is a share of this very blow: damage of 200 with pram2 of 30 passes on 60, and
    // so grows with whatever raised the blow.
    if (wound) this.AddLiuXue(monster, wound.pram1, (damage * wound.pram2) / 100);
  }

  private AddLiuXue(monster: MonsterObj, time: number, damage: number): void {
    monster.AddBuff(LiuXueBuff.CreateData(this.hero, time, damage));
  }

  private PlayShanXing(): void {
    // One roll decides for the whole fan, not one for each monster that it reaches.
    if (this.lucky(FAN)) this.sweep(SkillRes.ShanXIngZuoZi, {}, (monster) => this.OnSanXingHitEvent(monster));
  }

  private OnSanXingHitEvent(monster: MonsterObj): void {
    this.hurt(monster, this.percent(this.entry(FAN)?.pram2 ?? 0));
  }

  private PlayHuanYingZhu(): void {
    this.sweep(SkillRes.HuanYingZhu, {}, (monster) => this.OnHitHuanYingZhu(monster));
  }

  private OnHitHuanYingZhu(monster: MonsterObj): void {
    // The entry is read at the hit, so a form gained meanwhile sets the damage, though the
    // interval stays as it was.
    this.hurt(monster, this.percent(this.entry(PHANTOM)?.pram2 ?? 0));
  }
}

registerHeroControl(32, SiBaDaZhuControl);
