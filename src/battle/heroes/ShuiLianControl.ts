/*
 * Sends out either plain water or a wave, by a roll at each attack. Plain hits hurt, count kills
 * in skillBuff and may push frozen survivors, while a wave pushes a limited number of monsters and
 * hurts them just when an entry says so. The fight's kill events lead to OnMonsterDieEvent, which
 * holds the count against a rising threshold and calls a whirlwind when it is met.
 */
import { MathHelper } from '../../core/util/MathHelper';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { JiTuiBuff } from '../fight/monsterBuffs/JiTuiBuff';
import type { MonsterObj } from '../fight/MonsterObj';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { eachOnce } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Lily Sprite. */
export enum ShuiLianRes {
  Normal = 'shuilian_1',
  HaiLang = 'HaiLang',
  JuFeng = 'JuFeng',
}

const Id = HeroSkillId.ShuiLian;
const RES = {
  [ShuiLianRes.Normal]: SkillFuncResInit.Create(),
  [ShuiLianRes.HaiLang]: SkillFuncResInit.Create(),
  [ShuiLianRes.JuFeng]: SkillFuncResUnlock.Create(Id.JuFeng),
};
/** Frosty Sprout and Frostcap. */
const ICE_HEROES = [2, 13];
const PUSH_TIME = 0.5;

/** Hero 17: water up its column, or a wave that washes monsters back. The kills of all copies call whirlwinds. */
export class ShuiLianControl extends PlantControl {
  override attackRange = new HeroAttackRange(0.5, 3, undefined, 0.5, 0);
  override skillFuncRes = RES;
  /** Which of its whirlwinds comes next. */
  override kept = { JuFengIndex: 1 };

  override OnSkillChange(): void {
    // Puts a new range in place of the old one, so running this again at a later skill change does
    // no harm.
    if (this.has(Id.Skill9)) this.attackRange = new HeroAttackRange(0, 6);
  }

  override Init(): void {
    // These extra shots do not depend on the roll in DefaultSkillAction, so they accompany a wave
    // as well as a plain shot.
    this.RegisterSkill(SkillPlayType.Before, Id.Skill9, () => this.PlaySkill9());
  }

  override OnFightStart(): void {
    this.fight.onKill(() => this.OnMonsterDieEvent());
  }

  override DefaultSkillAction(): void {
    if (MathHelper.RandomResult(this.GetHaiLangGaiLv())) this.PlayHaiLang();
    else this.launch(ShuiLianRes.Normal);
    this.sound(AudioTag.shuilian);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    eachOnce(event, (monster) => {
      // hurt answers whether the blow killed. The kill is counted, and a push is considered for
      // survivors alone.
      if (this.hurt(monster, this.CalculateAttackValue())) this.skillBuff.JiShaCount += 1;
      else this.JiTuiBingDongMonster(monster);
    });
  }

  /** Percent. */
  GetHaiLangGaiLv(): number {
    // Without the wave's own entry, chances gathered in skillBuff count for nothing.
    if (!this.has(Id.HaiLang)) return 0;
    const chance = this.value(Id.HaiLang) + this.skillBuff.HaiLangGaiLv;
    const row = this.entry(Id.JiaJiTuiGaiLv2);
    if (!row) return chance;
    const icy = this.GetRoundHeros(row.pram1).filter(({ data }) => ICE_HEROES.includes(data.hero_id));
    // Full groups of ice heroes count, remainders do not: 5 of them nearby with pram2 of 2 and
    // pram3 of 10 add 2 * 10 = 20 percent.
    return chance + Math.floor(icy.length / row.pram2) * row.pram3;
  }

  private GetJiTuiCount(): number {
    return (this.entry(Id.HaiLang)?.pram2 ?? 0) + this.skillBuff.JiTuiCount;
  }

  private JiTuiMonster(monster: MonsterObj): void {
    monster.AddBuff(JiTuiBuff.CreateData(this.hero, 1, PUSH_TIME));
  }

  private JiTuiBingDongMonster(monster: MonsterObj): void {
    if (monster.HasBuff(MonsterObjBuffType.BingDong) && this.has(Id.JiTuiBingDong)) this.JiTuiMonster(monster);
  }

  /** Shots to both sides and backwards. */
  private PlaySkill9(): void {
    for (const angle of [90, 180, 270]) this.launch(ShuiLianRes.Normal, { angle });
  }

  private PlayHaiLang(): void {
    // The wave has its own handler, so its hits do not pass through OnHitEvent and its kills do
    // not raise JiShaCount there.
    this.launch(ShuiLianRes.HaiLang, { ground: true, onHit: (event) => this.OnHaiLangHitEvent(event) });
  }

  /** Whom it has not pushed it meets again at the next test, and hurts again. */
  private OnHaiLangHitEvent(event: SkillColliderEvent): void {
    // The limit holds for one event. Monsters left over may be pushed at a later one, because
    // those already pushed no longer appear.
    const pushed = this.GetJiTuiCount();
    const percent = this.value(Id.Skill8);
    for (const [k, monster] of event.objs.entries()) {
      // With 2 to push and 5 in the event, places 0 and 1 are pushed and excluded, and 2 to 4 stay
      // eligible.
      if (k < pushed) {
        this.JiTuiMonster(monster);
        event.SetExcludeObj(monster);
      }
      // Applies to the pushed and the others alike; without the entry the wave does no damage.
      if (percent > 0) this.hurt(monster, this.percent(percent));
    }
  }

  private OnMonsterDieEvent(): void {
    const row = this.entry(Id.JuFeng);
    // The count is not reset; the threshold moves instead. With pram1 of 10 the first whirlwind
    // needs 10 kills, the second 20.
    if (!row || this.skillBuff.JiShaCount < row.pram1 * this.kept.JuFengIndex) return;
    // Raised before the whirlwind goes out, so that deaths it causes are measured against the next
    // threshold and cannot call the same one again.
    this.kept.JuFengIndex += 1;
    this.PlayJuFeng();
  }

  private PlayJuFeng(): void {
    this.sweep(ShuiLianRes.JuFeng, {}, (monster) => this.OnJuFengHitEvent(monster));
  }

  private OnJuFengHitEvent(monster: MonsterObj): void {
    this.hurt(monster, this.percent(100 + this.value(Id.Skill10)));
  }
}

registerHeroControl(17, ShuiLianControl);
