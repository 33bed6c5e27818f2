/*
 * Shoots a crystal at the closest monster, and along with it may send homing darts and, after
 * enough attacks, a ray. Darts can burst where they hit, and the burst can stun or weaken. The
 * damage of each kind goes through strike with its own percentage, so the bonus against poisoned
 * monsters applies throughout. Copies of this plant share one pool of darts, from which the sword
 * of light is paid.
 */
import type { CfgSkillData } from '../../core/config/rows';
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { BattleDynamicHelper } from '../fight/BattleDynamicHelper';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { XuanYunBuff } from '../fight/monsterBuffs/holds';
import { RuoHuaSuBuff } from '../fight/monsterBuffs/strongest';
import type { MonsterObj } from '../fight/MonsterObj';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { reached } from './shared/counts';
import { eachOnce, pierce } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Crystal Bud. */
export enum LingJingRes {
  Normal1 = 'lingjing_1',
  FeiDan = 'lingjing_feidan',
  FeiDanBomb = 'lingjing_fdbomb',
  Ray = 'lingjing_ray',
  GuangJian = 'lingjing_guangjian',
}

const Id = HeroSkillId.LingJing;
const DARTS = [Id.FeiDan, Id.Skill11, Id.Skill11_A];
const BURST = [Id.FeiDanBomb, Id.Skill12, Id.Skill12_A];
const MORE_DARTS = [Id.FeiDanCount, Id.Skill13, Id.Skill13_A];
const RAY = [Id.Ray, Id.Skill14, Id.Skill14_A];
const RES = {
  [LingJingRes.Normal1]: SkillFuncResInit.Create(),
  [LingJingRes.FeiDan]: SkillFuncResUnlock.Create(DARTS),
  [LingJingRes.FeiDanBomb]: SkillFuncResUnlock.Create(BURST),
  [LingJingRes.Ray]: SkillFuncResUnlock.Create(RAY),
  [LingJingRes.GuangJian]: SkillFuncResUnlock.Create(Id.GuangJian),
};
/** Where the sword of light sets out: below the screen. */
const SWORD_Y = -500;

/**
 * One object for the copies of the plant, reached through shared(). A field on the control itself
 * would count the darts of one copy alone.
 */
class Copies {
  /** Darts that have not yet been spent on a sword. */
  feidanCount = 0;
}

/** Hero 29: crystals at the closest monster, homing darts, a ray, and for the darts of all copies a sword of light. */
export class LingJingControl extends PlantControl {
  override attackRange = new HeroAttackRange(5, 5);
  override skillFuncRes = RES;
  /** Attacks since the last ray. */
  override kept = { rayAtkCount: 0 };

  override Init(): void {
    this.RegisterSkill(SkillPlayType.Before, Id.GuangJian, (row) => this.SkillGuangJianBefore(row));
  }

  override DefaultSkillAction(): void {
    const target = this.closest();
    // Without a target the attack ends here: no darts are rolled for, and the ray's count does not
    // move.
    if (!target) return;
    this.launch(LingJingRes.Normal1, { angle: this.aimAt(target), hp: 1 });
    this.sound(AudioTag.lingJincao);
    this.SkillFeiDanBefore();
    this.SkillRayBefore();
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    pierce(event, (monster) => this.strike(monster, 100));
  }

  private strike(monster: MonsterObj, percent: number): void {
    this.hurt(monster, this._calculateAttackValue(monster, percent));
  }

  private _calculateAttackValue(monster: MonsterObj, percent: number): number {
    // The poison bonus is added in points of percent: a crystal at 100 with a bonus of 25 deals
    // 125, and a dart at 60 deals 85.
    return this.percent(percent + (monster.HasBuff(MonsterObjBuffType.ZhongDu) ? this.value(Id.ZhongDuDam) : 0));
  }

  private SkillFeiDanBefore(): void {
    // The second argument carries the value of the rate entry into the roll; the row comes back
    // only on success.
    const row = this.lucky(DARTS, this.value(Id.FeiDanRate));
    if (!row) return;
    const count = row.pram2 + this.stacked(MORE_DARTS);
    // Darts are counted when they are sent, not when they hit, and just by copies that own the
    // sword entry. A pram2 of 2 with 1 more dart adds 3.
    if (this.has(Id.GuangJian)) this.shared(Copies).feidanCount += count;
    for (let i = 0; i < count; i++) this.sendFeiDan(row.pram3);
  }

  private sendFeiDan(percent: number): void {
    this.homing(LingJingRes.FeiDan, (monster, at) => this.feiDanHitEvent(monster, at, percent));
  }

  private feiDanHitEvent(monster: MonsterObj, at: Vec, percent: number): void {
    this.strike(monster, percent);
    // The burst is placed at the spot that the homing dart reports. Its hits go to
    // feiDanBombHitEvent, which starts no further burst.
    if (this.has(BURST)) this.sweep(LingJingRes.FeiDanBomb, { at }, (one) => this.feiDanBombHitEvent(one));
  }

  private feiDanBombHitEvent(monster: MonsterObj): void {
    const stunning = this.entry(Id.FeiDanBombDam);
    // One entry gives both the extra percentage and the stun; without it the burst deals its own
    // value and stuns nobody.
    this.strike(monster, this.value(BURST) + (stunning?.pram1 ?? 0));
    if (stunning) monster.AddBuff(XuanYunBuff.CreateData(this.hero, stunning.pram2));
    if (this.lucky(Id.BombRuoHua)) monster.AddBuff(RuoHuaSuBuff.CreateData(this.hero));
  }

  private SkillRayBefore(): void {
    const row = this.entry(RAY);
    // The count is kept per plant, unlike the darts, and moves only while a ray entry is owned.
    if (!row || !reached(this.kept, 'rayAtkCount', row.pram1)) return;
    // Aimed at a random monster, so the ray need not follow the crystal of the same attack.
    const angle = this.aimAt(BattleDynamicHelper.FindRandomMonster(undefined, this.hero.tag));
    this.launch(LingJingRes.Ray, { angle, onHit: (event) => this.rayHitEvent(event, row.pram2) });
  }

  private rayHitEvent(event: SkillColliderEvent, percent: number): void {
    eachOnce(event, (monster) => this.strike(monster, percent));
  }

  private SkillGuangJianBefore({ pram1, pram2 }: CfgSkillData): void {
    const copies = this.shared(Copies);
    if (copies.feidanCount < pram1) return;
    // Takes off the price instead of clearing the pool, so the surplus stays: 25 darts at a price
    // of 20 leave 5. One call sends at most one sword, and a larger surplus waits for the next.
    copies.feidanCount -= pram1;
    const leader = this.leader(LingJingControl);
    const at = { x: this.middle.x, y: SWORD_Y };
    // Whichever copy pays, the leader sends the sword and strikes with it, so the damage comes
    // from the leader's attack and entries, while pram2 is from the row of the copy that paid.
    leader?.sweep(LingJingRes.GuangJian, { at }, (monster) => leader.strike(monster, pram2));
  }
}

registerHeroControl(29, LingJingControl);
