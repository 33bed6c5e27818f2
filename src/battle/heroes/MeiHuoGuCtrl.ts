/*
 * Sends a wave along the column and, after an attack, may send a second one that charms. The first
 * wave's hits deal damage and, when they kill a frightened monster, raise a timed bonus that
 * GetTotalAttackValue reads for later hits. The charming wave gets a fixed stock of charms in
 * meihuo_num at launch, and its hits use that stock up. Range and wave length both depend on the
 * stacked AttackDis, so the range is set again whenever the skills change.
 */
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import type { MonsterObj } from '../fight/MonsterObj';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { firstOnce } from './shared/hits';
import { ColumnControl } from './shared/PlantControl';

/** The skill objects of Charmcap. */
export enum MeiHuoGuRes {
  Normal = 'meihuogu_1',
  MeiHuo = 'meihuogu_meihuo_1',
}

const Id = HeroSkillId.MeiHuoGu;
const RES = {
  [MeiHuoGuRes.Normal]: SkillFuncResInit.Create(),
  [MeiHuoGuRes.MeiHuo]: SkillFuncResUnlock.Create(Id.MeiHuo),
};
const CHARM_TIME = 2;

/** Hero 15: a wave up or down its column; a second one may charm monsters, so that they stand and stare. */
export class MeiHuoGuCtrl extends ColumnControl {
  /** Percent more damage, for a while after it has killed a frightened monster. */
  kill_fear_add_attack = 0;
  /** Charms that its last charming wave has left. */
  meihuo_num = 0;
  override attackRange = new HeroAttackRange(0.5, 4);
  override skillFuncRes = RES;
  /**
   * Handle of the timer that ends the kill bonus, kept so that a new kill can replace it.
   */
  private timeHt = 0;

  override OnSkillChange(): void {
    this.ReSetAttackRange();
  }

  override Init(): void {
    // The charming wave is tied to the After phase and not called from DefaultSkillAction, which
    // launches just the damaging wave.
    this.RegisterSkill(SkillPlayType.After, Id.MeiHuo, () => this.SkillMeiHuoAfter());
  }

  override OnFightStart(): void {
    this.kill_fear_add_attack = 0;
  }

  override DefaultSkillAction(): void {
    this.sound(AudioTag.MeiHuoGu);
    // Stretches the node along y only: a stacked value of 50 gives 1.5 times the length at the
    // same width.
    const length = 1 + this.stacked(Id.AttackDis) / 100;
    this.launch(MeiHuoGuRes.Normal, { angle: this.angleNum, setup: ({ playNode }) => playNode.setScale(1, length) });
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    super.OnHitEvent(event);
    firstOnce(event, (monster) => {
      // Fear is tested before the damage, so that the answer does not depend on what a kill does
      // to the monster's buffs.
      const row = monster.HasBuff(MonsterObjBuffType.KonJu) ? this.entry(Id.KillFearAddAttack) : null;
      // hurt must stand first in this condition. With the test of row before it, a monster without
      // fear would take no damage at all.
      if (!this.hurt(monster, this.GetTotalAttackValue()) || !row) return;
      // Assigned, not added, so several such kills renew the bonus but do not stack it.
      this.kill_fear_add_attack = row.pram1;
      // Without this, the timer of an earlier kill would end the renewed bonus too soon.
      this.cancel(this.timeHt);
      this.timeHt = this.after(row.pram2, () => (this.kill_fear_add_attack = 0));
    });
  }

  override GetTotalAttackValue(): number {
    // The kill bonus adds to the percentage, while DamFear multiplies the result: a bonus of 20
    // and a stacked 10 give percent(120) * 1.1.
    return this.percent(100 + this.kill_fear_add_attack) * (1 + this.stacked(Id.DamFear) / 100);
  }

  private ReSetAttackRange(): void {
    // Counted from the base of 4 each time, so repeated calls do not add up. The box is refreshed
    // right after, because it has to follow the new height.
    this.attackRange.h = 4 + this.stacked(Id.AttackDis) / 100;
    this.attackRange.ReSetAABB();
  }

  private SkillMeiHuoAfter(): void {
    const row = this.lucky(Id.MeiHuo, this.stacked(Id.MeiHuoRate));
    if (!row) return;
    // Overwrites the stock, so charms left from an earlier wave are lost. A pram2 of 3 and a
    // stacked 2 allow five charming hits.
    this.meihuo_num = row.pram2 + this.stacked(Id.MeiHuoNum);
    this.launch(MeiHuoGuRes.MeiHuo, { onHit: (event) => this.OnMeiHuoHitEvent(event) });
  }

  /** It looks only at the nearest monster: while that is charmed, the wave does nothing. */
  private OnMeiHuoHitEvent(event: SkillColliderEvent): void {
    const monster = event.GetFirstHitObj();
    if (this.meihuo_num <= 0 || !monster || isCharmed(monster)) return;
    // One charm pays for the whole hit, however many neighbours are caught with it.
    this.meihuo_num -= 1;
    // Monsters already charmed are left out before the cut below, so they do not use up places.
    const others = this.GetRoundMonsters(1, monster.worldPosition).filter((one) => one !== monster && !isCharmed(one));
    const time = CHARM_TIME + this.value(Id.AddMeiHuoTime);
    // The struck monster is added on top of the limit: a Skill10 value of 2 charms up to three,
    // and 0 charms just the one struck.
    for (const one of [...others.slice(0, this.value(Id.Skill10)), monster])
      one.AddBuff({ buffType: MonsterObjBuffType.MeiHuo, hero: this.hero, time, p1: this.stacked(Id.Skill9) });
  }
}

/**
 * Declared after the class that uses it, which works because methods call it only once the module
 * has finished loading.
 */
const isCharmed = (monster: MonsterObj): boolean => monster.HasBuff(MonsterObjBuffType.MeiHuo);

registerHeroControl(15, MeiHuoGuCtrl);
