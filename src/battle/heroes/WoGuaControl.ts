/*
 * Stomps on the monsters around, slows them and sends out shock waves after a number of stomps.
 * Init ties the slowing and the waves to stages of the attack, while the attack itself only counts
 * the stomps that the waves wait for. Two other counts feed back into it: deaths within range
 * raise the damage for the rest of the fight, and its own stomping kills shorten the wait for the
 * next stomp for a moment.
 */
import type { CfgSkillData } from '../../core/config/rows';
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { XuanYunBuff } from '../fight/monsterBuffs/holds';
import { JianTaJianSuBuff } from '../fight/monsterBuffs/slows';
import type { MonsterObj } from '../fight/MonsterObj';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { around, reached } from './shared/counts';
import { eachOnce, pierce } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Stomping Squash, beside the stomp that its row names. */
export enum WoGuaRes {
  ChongJiBo = 'ChongJiBo',
}

const Id = HeroSkillId.WoGua;
const RES = { [WoGuaRes.ChongJiBo]: SkillFuncResUnlock.Create(Id.Skill8) };
/** Seconds for which kills make it faster. */
const HASTE_TIME = 1;

/** Hero 36: stomps on all around it. */
export class WoGuaControl extends PlantControl {
  /** Deaths within its range in this fight, whoever brought them about. */
  monsterDieCount = 0;
  /** Seconds that its next stomp comes sooner. */
  addSpeed = 0;
  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;
  /** Stomps since the last shock waves, and kills since it was last faster. */
  override kept = { attackCount: 0, jishaCount: 0 };

  override Init(): void {
    this.RegisterSkill(SkillPlayType.After, Id.JianTa, (row, event) => this.JianTa(row, event));
    this.RegisterSkill(SkillPlayType.Before, Id.Skill8, (row) => this.ChongJiBoSkill(row));
  }

  override OnFightStart(): void {
    // These two begin anew with each fight. The counts in kept are not touched here and run on.
    this.monsterDieCount = 0;
    this.addSpeed = 0;
    this.fight.onMonsterDie((monster) => this.OnMonsterDie(monster));
  }

  override GetTotalAttackSpeed(): number {
    // The attack speed is a time between stomps, so faster means less: 2 seconds less 0.3 leave
    // 1.7.
    return this.attackSpeed - this.addSpeed;
  }

  override DefaultSkillAction(): void {
    this.sound(AudioTag.wogua);
    this.shoot({ size: this.skillBuff.attackRangeScale });
    this.crackGround(this.here);
    // The count is raised here and merely tested in ChongJiBoSkill; adding to it there as well
    // would count a stomp twice.
    this.kept.attackCount += 1;
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    super.OnHitEvent(event);
    // hurt answers whether the monster died of it, and && lets only such a blow count as a kill.
    eachOnce(event, (monster) => this.hurt(monster, this.GetTotalAttackValue(monster)) && this.JiShaMonster());
  }

  override GetTotalAttackValue(monster: MonsterObj): number {
    const fallen = this.perStep(Id.SiWangJiaShang, this.monsterDieCount);
    const frightened = monster.HasBuff(MonsterObjBuffType.KonJu) ? this.value(Id.KongJuJiaShang) : 0;
    // Three percentages are summed before the division: 20, 30 and 10 pass on 0.6.
    return this.CalculateAttackValue((this.value(Id.JianTa) + frightened + fallen) / 100);
  }

  private JianTa({ pram1 }: CfgSkillData, { objs }: SkillColliderEvent): void {
    const share = this.GetJianSuValue();
    // The share is the same for the whole event, so it is worked out once before the loop.
    for (const monster of objs) monster.AddBuff(JianTaJianSuBuff.CreateData(this.hero, pram1, share));
  }

  private GetJianSuValue(): number {
    // A base of 20 and a gain of 10 make a share of 0.3. A hero without the row starts from 0.
    return ((this.hero.attriCfg?.moderate_effect ?? 0) + this.skillBuff.slowDown) / 100;
  }

  private OnMonsterDie(monster: MonsterObj): void {
    if (this.CheckAttackRange(monster)) this.monsterDieCount += 1;
  }

  private JiShaMonster(): void {
    const row = this.entry(Id.JiShaJiaGongSu);
    // The kill is counted before the present haste is looked at, so kills made during it count
    // too. The second test keeps a new timer from starting while one is pending, or the older
    // would cut the newer haste short.
    if (!reached(this.kept, 'jishaCount', row?.pram1) || this.addSpeed > 0) return;
    // 30 in the row takes 0.3 seconds off the wait.
    this.addSpeed = (row?.pram2 ?? 0) / 100;
    this.after(HASTE_TIME, () => (this.addSpeed = 0));
  }

  /**
   * The step of 0 tests the count without raising it. With pram1 of 3 the waves wait for three
   * finished stomps and then leave in four directions; a pram2 of 15 gives them 1.5 times the
   * damage.
   */
  private ChongJiBoSkill({ pram1, pram2 }: CfgSkillData): void {
    // The row gives their damage in tenths.
    if (reached(this.kept, 'attackCount', pram1, 0))
      for (const angle of around(4)) this.PlayChongJiBo(angle, pram2 / 10);
  }

  private PlayChongJiBo(angle: number, scale: number): void {
    // The scale travels in the closure, because the hit event does not carry it.
    this.launch(WoGuaRes.ChongJiBo, { angle, hp: 1, onHit: (event) => this.OnChongJiBoHitEvent(event, scale) });
  }

  private OnChongJiBoHitEvent(event: SkillColliderEvent, scale: number): void {
    pierce(event, (monster) => {
      // Read before the damage, as the cracks and the stun need the spot even if the monster dies.
      const at = monster.worldPosition;
      // Passes 0 for the bonus, so fright and fallen monsters raise the stomp but not the waves.
      this.hurt(monster, this.CalculateAttackValue(0, scale));
      const stun = this.entry(Id.Skill9);
      if (!stun) return;
      this.crackGround(at);
      // Stuns the neighbours alone; the one that was struck is left out by the comparison.
      for (const one of this.GetRoundMonsters(1, at))
        if (one !== monster) one.AddBuff(XuanYunBuff.CreateData(this.hero, stun.pram1));
    });
  }

  private crackGround(at: Vec): void {
    this.show(SceneEffectConfig.WoGuaDiLie, at, this.scene.BottomSkillRoot);
  }
}

registerHeroControl(36, WoGuaControl);
