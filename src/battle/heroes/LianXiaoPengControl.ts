/*
 * Shoots seeds along the column and goes in and out of a rage in which a fist strikes monsters
 * that come near. Run drives the rage: it waits for a monster, sweeps the fist, and counts down to
 * the next rage. Kills by seeds, fist and explosions pass through strike and add up until a wave
 * is released. The flag for the fist and the countdown must agree, since Run picks its branch by
 * them and calmDown ends the rage by them.
 */
import { MathHelper } from '../../core/util/MathHelper';
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { H_TimeProgressBuff } from '../fight/heroBuffs/H_TimeProgressBuff';
import type { MonsterObj } from '../fight/MonsterObj';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { splash } from '../fight/splash';
import { registerHeroControl } from '../state/battleClasses';
import { HeroObjBuffType, MonsterObjBuffType } from '../state/BattleEnums';
import { reached, stepsLost } from './shared/counts';
import { pierce } from './shared/hits';
import { ColumnControl, type Launch } from './shared/PlantControl';

/** The entries that Podling looks up. Those that end in `_A` are the stronger forms of those without it. */
export enum SkillIds {
  Skill1 = 541,
  Skill2 = 542,
  Skill3 = 543,
  Skill4 = 544,
  Skill5 = 545,
  Skill6 = 546,
  Skill7 = 547,
  Skill8 = 548,
  Skill9 = 549,
  Skill10 = 550,
  Skill11 = 667,
  Skill12 = 668,
  Skill13 = 669,
  Skill14 = 670,
  Skill11_A = 782,
  Skill12_A = 783,
  Skill13_A = 784,
  Skill14_A = 785,
}

/** The skill objects of Podling. */
export enum SkillRes {
  Normal = 'LianXiaoPeng_1',
  QuanTou = 'LianXiaoPeng_QuanTou',
  QiGongBo = 'QiGongBo',
  BaoPo = 'LianXiaoPengBaoPo',
}

const Id = SkillIds;
/**
 * Forms of one entry. The list both unlocks the fist in RES and gives the rage its numbers, so an
 * id has to be in it to do either.
 */
const RAGE = [Id.Skill1, Id.Skill11, Id.Skill11_A];
const ON_BLEEDING = [Id.Skill2, Id.Skill12, Id.Skill12_A];
const CHEER = [Id.Skill5, Id.Skill13, Id.Skill13_A];
const WAVE = [Id.Skill7, Id.Skill14, Id.Skill14_A];
const RES = {
  [SkillRes.Normal]: SkillFuncResInit.Create(),
  [SkillRes.QuanTou]: SkillFuncResUnlock.Create(RAGE),
  [SkillRes.QiGongBo]: SkillFuncResUnlock.Create(WAVE),
  [SkillRes.BaoPo]: SkillFuncResUnlock.Create(Id.Skill9),
};

/** Hero 45: shoots seeds along its column. In a rage it brings its fist down on who comes too near. */
export class LianXiaoPengControl extends ColumnControl {
  /** Seconds until the next rage; they begin to run with the fist. */
  kuangnuCD = 0;
  /** The fist is under way. */
  quantouing = false;
  /** The opening wave of this fight is still to come. */
  fisrtQiGongBo = true;
  override attackRange = new HeroAttackRange(0.3, 20);
  override skillFuncRes = RES;
  /** Kills since the last wave. */
  override kept = { killCount: 0 };

  override OnFightStart(): void {
    this.kuangnuCD = 0;
    this.quantouing = false;
    this.fisrtQiGongBo = true;
    // Has to come after the resets, because it sets the countdown that they clear.
    this.AddKuangNu();
    const cheer = this.entry(CHEER);
    if (!cheer) return;
    const buffType = HeroObjBuffType.JiLi;
    // A hero that already has the buff is passed over, so several Podlings do not stack it; the
    // strength given first stays.
    for (const hero of this.GetRoundHeros(1))
      if (!hero.HasBuff(buffType)) hero.AddBuff({ buffType, time: Infinity, p1: cheer.pram1 / 100 });
  }

  override DefaultSkillAction(): void {
    this.launch(SkillRes.Normal, { angle: this.angleNum, hp: 1 });
    // The flag is lowered before the wave goes out, so just one attack in a fight can open with
    // it.
    if (!this.fisrtQiGongBo || !this.has(Id.Skill10)) return;
    this.fisrtQiGongBo = false;
    this.PlayQiGongBo();
  }

  override Run(dt: number): void {
    // While the rage waits for a monster, the return holds the countdown still. Once the fist is
    // out, this branch is skipped and the time runs.
    if (this.hero.HasBuff(HeroObjBuffType.KuangNu) && !this.quantouing) {
      if (this.GetRoundMonsters(1, this.here).length > 0) this.PlayQuanTou();
      return;
    }
    this.kuangnuCD -= dt;
    // Without a rage entry the countdown sinks below 0 and AddKuangNu does nothing, so an entry
    // gained in mid-fight brings its rage on the next call. A fist that outlasts the countdown
    // holds the new rage back until it has stopped.
    if (this.kuangnuCD <= 0 && !this.quantouing) this.AddKuangNu();
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    pierce(event, (monster) => {
      const at = monster.worldPosition;
      splash(SceneEffectConfig.HitBean, monster);
      this.strike(monster, this.GetTotalAttackValue(monster));
      const row = this.entry(Id.Skill9);
      // The health is read after the strike, so the damage just dealt can bring the monster under
      // the limit. With pram1 = 30, the roll is made below 0.3.
      if (row && monster.hpProgress < row.pram1 / 100 && MathHelper.RandomResult(row.pram2)) this.PlayBaoPo(at);
    });
    this.sound(AudioTag.guidie);
  }

  override GetTotalAttackValue(monster: MonsterObj): number {
    const bleeding = monster.HasBuff(MonsterObjBuffType.LiuXue) ? this.value(ON_BLEEDING) : 0;
    const row = this.entry(Id.Skill3);
    // Grows with the health lost: 3 steps at a pram2 of 10 give 30, and with 20 against bleeding
    // the sum passed on is 0.5.
    const wounded = row ? stepsLost(monster, row.pram1) * row.pram2 : 0;
    return this.CalculateAttackValue((bleeding + wounded) / 100);
  }

  private AddKuangNu(): void {
    const row = this.entry(RAGE);
    if (!row) return;
    this.hero.AddBuff({ buffType: HeroObjBuffType.KuangNu, time: Infinity });
    // A pram2 of 10 with 2 seconds taken off gives 8.
    this.kuangnuCD = row.pram2 - this.stacked(Id.Skill8);
  }

  private PlayQuanTou(): void {
    // The flag goes up when the fist is set up and down when it stops, so it follows the object
    // itself.
    const fist: Launch = { setup: () => (this.quantouing = true), onStop: () => this.calmDown() };
    this.sweep(SkillRes.QuanTou, fist, (monster) => this.OnQuanTouHitEvent(monster));
    this.sound(AudioTag.CaiSen);
  }

  private OnQuanTouHitEvent(monster: MonsterObj): void {
    this.strike(monster, this.CalculateAttackValue(this.value(RAGE) / 100));
  }

  private calmDown(): void {
    // Lowered before the check, so that it is cleared even when the plant can no longer fight.
    this.quantouing = false;
    if (!this.IsCanBattle()) return;
    const { hero, kuangnuCD } = this;
    hero.RemoveBuffAtType(HeroObjBuffType.KuangNu);
    // Shows what is left of the wait: of 8 seconds, a fist of 1 second leaves 7. Nothing is added
    // if the time is already up or such a buff is there.
    if (kuangnuCD > 0 && !hero.HasBuff(HeroObjBuffType.TimeProgress))
      hero.AddBuff(H_TimeProgressBuff.Create(kuangnuCD));
  }

  private PlayQiGongBo(): void {
    if (this.has(WAVE)) this.sweep(SkillRes.QiGongBo, { angle: this.angleNum }, (one) => this.OnQiGongBoEvent(one));
  }

  /** A wave's kills do not count towards the next one. */
  private OnQiGongBoEvent(monster: MonsterObj): void {
    // The two percentages add up: 200 from the wave and 50 from the other entry deal 250 percent.
    // It calls hurt directly instead of strike, which is what keeps its kills out of the count.
    this.hurt(monster, this.percent((this.entry(WAVE)?.pram2 ?? 0) + this.value(Id.Skill10)));
  }

  private PlayBaoPo(at: Vec): void {
    this.sweep(SkillRes.BaoPo, { at }, (monster) => this.OnBaoPoEvent(monster));
  }

  private OnBaoPoEvent(monster: MonsterObj): void {
    this.strike(monster, this.percent(this.entry(Id.Skill9)?.pram3 ?? 0));
  }

  private strike(monster: MonsterObj, damage: number): void {
    // A true result from hurt counts as a kill. An explosion's kill also comes through here and
    // may release a wave.
    if (this.hurt(monster, damage)) this.KillMonster();
  }

  private KillMonster(): void {
    if (reached(this.kept, 'killCount', this.entry(WAVE)?.pram1)) this.PlayQiGongBo();
  }
}

registerHeroControl(45, LianXiaoPengControl);
