/*
 * Sends whirls side by side up the field for a set number of cells and hurts the monsters they go
 * through. Owned entries decide how many whirls there are, how far they go and which object is
 * used; the getters read them anew for each attack. Hits return to OnHitEvent, which deals damage
 * first and then rolls for a stun and a push. A separate note, registered in Init, weakens without
 * dealing damage.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { XuanYunBuff } from '../fight/monsterBuffs/holds';
import { JiTuiBuff } from '../fight/monsterBuffs/JiTuiBuff';
import { RuoHuaSuBuff } from '../fight/monsterBuffs/strongest';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import { SkillShoot } from '../fight/motions/SkillShoot';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { CELL_WIDTH } from '../state/BattleConst';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { outwards } from './shared/counts';
import { firstOnce, motion } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Lotus Mic. */
export enum LianOuMaiKeFengRes {
  Normal = 'lianoumaikefeng_1',
  JuFeng = 'lianoumaikefeng_2',
  YinFu = 'lianoumaikefeng_yinfu',
}

const Id = HeroSkillId.LianOuMaiKeFeng;
const Res = LianOuMaiKeFengRes;
const RES = {
  [Res.Normal]: SkillFuncResInit.Create(),
  [Res.JuFeng]: SkillFuncResUnlock.Create(Id.JuFeng),
  [Res.YinFu]: SkillFuncResUnlock.Create(Id.RuoHua),
};
/** Pixels between whirls side by side. */
const GAP = 50;
const PUSH_TIME = 0.5;

/** Hero 19: sings whirls that go a few cells up the field, through everybody. */
export class LianOuMaiKeFengCtrl extends PlantControl {
  override attackRange = new HeroAttackRange(1, 2);
  override skillFuncRes = RES;

  get longjuanfeng_num(): number {
    // The two entries are looked up as one list, so a single row gives the number; without one
    // there is a single whirl.
    return this.entry([Id.MultipleNum, Id.Skill9])?.pram1 ?? 1;
  }

  get longjuanfeng_resname(): LianOuMaiKeFengRes {
    // The same entry also adds damage in GetTotalAttackValue and allows the stun in OnHitEvent.
    return this.has(Id.JuFeng) ? Res.JuFeng : Res.Normal;
  }

  /** In cells of the board. */
  get longjuanfeng_dis(): number {
    return this.entry(Id.AddDis)?.pram1 ?? 2;
  }

  override OnSkillChange(): void {
    // Follows the reach of the whirls: 2 cells give a height of 4, and 3 cells give 6. The box
    // must be rebuilt afterwards to take in the new height.
    this.attackRange.h = 2 * this.longjuanfeng_dis;
    this.attackRange.ReSetAABB();
  }

  override Init(): void {
    this.RegisterSkill(SkillPlayType.Before, Id.RuoHua, (row) => this.SkillRuoHuaBefore(row));
  }

  override DefaultSkillAction(): void {
    this.sound(AudioTag.lianou);
    const res = this.longjuanfeng_resname;
    // Turns cells into pixels. It is worked out once before the loop, so the whirls of one attack
    // go equally far.
    const length = this.longjuanfeng_dis * CELL_WIDTH;
    for (const dx of outwards(this.longjuanfeng_num, GAP))
      this.launch(res, { dx, setup: (whirl) => (motion(whirl, SkillShoot).shootLength = length) });
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    firstOnce(event, (monster) => {
      // Damage comes before the stun and the push, so neither can affect the damage of the hit
      // that causes it.
      this.hurt(monster, this.GetTotalAttackValue(monster));
      const loud = this.entry(Id.JuFeng);
      // The extra stun time has no effect by itself: it counts only when this roll succeeds.
      if (loud && MathHelper.RandomResult(loud.pram2))
        monster.AddBuff(XuanYunBuff.CreateData(this.hero, loud.pram3 + this.value(Id.AddXuanYunTime)));
      // Rolled apart from the stun, so one hit may do both, and a push does not need the storm
      // entry.
      if (this.lucky(Id.Skill10)) monster.AddBuff(JiTuiBuff.CreateData(this.hero, 1, PUSH_TIME));
    });
  }

  override GetTotalAttackValue(monster: MonsterObj): number {
    const burning = monster.HasBuff(MonsterObjBuffType.ZhuoShao) ? this.value([Id.HitZhuoShao, Id.Skill11]) : 0;
    // Both bonuses are summed before the division: 30 against a burning monster and 20 from the
    // storm are passed on as 0.5.
    return this.CalculateAttackValue((burning + this.value(Id.JuFeng)) / 100);
  }

  /** A false note: whom it strikes does less to the base. */
  private SkillRuoHuaBefore({ pram1, pram2 }: CfgSkillData): void {
    // The percentage is bound at launch, so a note in flight keeps the strength of the row that
    // sent it.
    if (MathHelper.RandomResult(pram1)) this.launch(Res.YinFu, { onHit: (event) => this.OnRuoHuoHit(event, pram2) });
  }

  private OnRuoHuoHit(event: SkillColliderEvent, percent: number): void {
    firstOnce(event, (monster) => monster.AddBuff(RuoHuaSuBuff.CreateData(this.hero, MonterBuff.DefaultTime, percent)));
  }
}

registerHeroControl(19, LianOuMaiKeFengCtrl);
