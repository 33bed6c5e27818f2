/*
 * Fires cannonballs along a row, towards the side on which a monster entered. Two entries add
 * shots to the back and across, measured from the same angle. A hit may frighten, lengthens a
 * root, deals damage and may set off a bomb, in that order. A monster that dies in fear may call
 * an anchor, and since every captain hears of the death, a record shared among them lets just one
 * answer.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { KongJuBuff } from '../fight/monsterBuffs/KongJuBuff';
import type { MonsterObj } from '../fight/MonsterObj';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { eachOnce } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Captain Banana. */
export enum XJChanZhangRes {
  Normal1 = 'xjchanzhang_1',
  Bomb = 'xjchuanzhang_bomb',
  ChuanMao = 'xjchuanzhang_chuanmao',
}

const Id = HeroSkillId.XJChanZhang;
const Res = XJChanZhangRes;
const FEAR = [Id.KongJu, Id.Skill11, Id.Skill11_A];
const LONGER_ROOT = [Id.JinGuExtend, Id.Skill12, Id.Skill12_A];
/**
 * The whole list both unlocks the bomb and is rolled on at a hit, so any form of the skill serves
 * for both.
 */
const POWDER = [Id.HitBomb, Id.Skill13, Id.Skill13_A];
const ANCHOR = [Id.ChuanMao, Id.Skill14, Id.Skill14_A];
const RES = {
  [Res.Normal1]: SkillFuncResInit.Create(),
  [Res.Bomb]: SkillFuncResUnlock.Create(POWDER),
  [Res.ChuanMao]: SkillFuncResUnlock.Create(ANCHOR),
};
/**
 * Degrees run counterclockwise from straight up, which puts left at 90 and right at 270.
 */
const LEFT = 90;
const RIGHT = 270;

/**
 * Held once for the captains together and fetched through shared; a field in the control would
 * leave each copy with a record of its own.
 */
class Copies {
  /** The `objId` of the last death that one of them has answered: all hear it, and only the first rolls. */
  answered = 0;
}

/** Hero 35: cannonballs along its row, through everybody. */
export class XJChuanZhangControl extends PlantControl {
  angleNum = LEFT;
  override attackRange = new HeroAttackRange(20, 1);
  override skillFuncRes = RES;

  override Init(): void {
    // Extra shots turn relative to the present angle. Facing left at 90, the back shot goes to 270
    // and the pair across to 0 and 180, so both entries cover four directions.
    this.RegisterSkill(SkillPlayType.Before, Id.DoubleAtk, () => this.SkillDoubleAtkBefore());
    this.RegisterSkill(SkillPlayType.Before, Id.FourthAtk, () => this.SkillFourthAtkBefore());
  }

  override OnFightStart(): void {
    this.fight.onMonsterDie((monster) => this.OnMonsterDie(monster));
  }

  override OnMonsterEnter(monster: MonsterObj): void {
    // A monster at the same x as the plant counts as being on the right.
    this.angleNum = monster.worldPosition.x >= this.here.x ? RIGHT : LEFT;
  }

  override DefaultSkillAction(): void {
    this.fire(0);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    eachOnce(event, (monster) => {
      // Read before the damage, since the bomb goes off at this spot even if the monster is dead
      // by then.
      const at = monster.centerWorldPos;
      // Rolled for each monster. The winning row also gives the time and the extra damage, so
      // without fear both fall away.
      const fear = this.lucky(FEAR, this.stacked(Id.KongJuRate));
      const longer = this.stacked(Id.KongJuTime) + this.value(Id.KongJuTime2);
      // Must come before the damage: a monster killed by this ball then dies in fear and can call
      // the anchor. A pram2 of 2 with 1.5 more lasts 3.5.
      if (fear) monster.AddBuff(KongJuBuff.CrateData(this.hero, fear.pram2 + longer));
      monster.OffsetBuffTime(MonsterObjBuffType.JinGu, this.stacked(LONGER_ROOT));
      // 30 in the row adds 0.3; without fear the bonus is 0.
      this.hurt(monster, this.CalculateAttackValue((fear?.pram3 ?? 0) / 100));
      const powder = this.lucky(POWDER);
      // Handed the row of this roll, so the bomb's damage does not depend on a second lookup.
      if (powder) this.sweep(Res.Bomb, { at }, (one) => this.OnBombHitEvent(one, powder));
    });
    this.sound(AudioTag.xiangjiaoshouji);
  }

  private SkillDoubleAtkBefore(): void {
    this.fire(180);
  }

  private SkillFourthAtkBefore(): void {
    this.fire(-90);
    this.fire(90);
  }

  private fire(turn: number): void {
    this.launch(Res.Normal1, { angle: this.angleNum + turn });
  }

  private OnBombHitEvent(monster: MonsterObj, { pram2 }: CfgSkillData): void {
    this.hurt(monster, this.percent(pram2));
    // Added after the damage, so this fear does not help a monster that the bomb kills to call an
    // anchor. No time is passed here, hence the longer fear of a direct hit does not apply.
    if (this.has(Id.BombKongJu)) monster.AddBuff(KongJuBuff.CrateData(this.hero));
    this.sound(AudioTag.xiangjiaobaozha);
  }

  /** An anchor swings around a monster that dies in fear of a captain. */
  private OnMonsterDie(monster: MonsterObj): void {
    const copies = this.shared(Copies);
    if (copies.answered === monster.objId) return;
    // Noted before the roll, so a failed roll is final and the other captains do not try again for
    // the same death.
    copies.answered = monster.objId;
    // Asks by the kind of hero, not by this copy, so fear from another captain counts as well.
    const row = monster.HasBuffByHeroId(MonsterObjBuffType.KonJu, this.heroData.hero_id) ? this.lucky(ANCHOR) : null;
    if (row) this.sweep(Res.ChuanMao, { at: monster.centerWorldPos }, (one) => this.hurt(one, this.percent(row.pram2)));
  }
}

registerHeroControl(35, XJChuanZhangControl);
