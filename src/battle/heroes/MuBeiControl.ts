/*
 * Fires one to three leaves in a quick row at the closest monster. Each shot runs through
 * doNormalAtk, whose hit callback deals damage, poisons and may entangle through strike, and then
 * may push the monster back. The later shots wait on two timers that a new attack cancels. Damage
 * grows with distance up to a limit, while the poison is figured from the plain attack value.
 */
import type { Vec } from '../../engine/geometry';
import { distance } from '../../engine/math';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { ChanRaoBuff } from '../fight/monsterBuffs/holds';
import { JiTuiBuff } from '../fight/monsterBuffs/JiTuiBuff';
import { ZhongDuBuff } from '../fight/monsterBuffs/wounds';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import { SkillFuncResInit } from '../fight/SkillFuncRes';
import { splash } from '../fight/splash';
import { registerHeroControl } from '../state/battleClasses';
import { FIGHT_CELL_WIDTH } from '../state/BattleConst';
import { HeroSkillId } from './HeroSkillId';
import { pierce } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Gravestone Ivy. */
export enum MuBeiRes {
  Normal1 = 'mubei_normal1',
  Normal2 = 'mubei_normal2',
  Normal3 = 'mubei_normal3',
}

const Id = HeroSkillId.MuBei;
/**
 * The launch names Normal1 at every stage; the two stage entries name the objects for stages 3 and
 * 5.
 */
const RES = {
  [MuBeiRes.Normal1]: SkillFuncResInit.Create([
    { stage: 3, resName: MuBeiRes.Normal2 },
    { stage: 5, resName: MuBeiRes.Normal3 },
  ]),
};
/** Seconds between two shots of an attack. */
const REPEAT = 0.1;

/** Hero 14: poisoned leaves at the closest monster; they may entangle it. */
export class MuBeiControl extends PlantControl {
  /** From this distance on, the bonus for distance is whole. */
  static readonly MAX_DIS_DAM_ADD = 8 * FIGHT_CELL_WIDTH;

  override attackRange = new HeroAttackRange(5, 5);
  override skillFuncRes = RES;
  /** The second and the third shot of an attack. */
  private delayAtkTimer = 0;
  private delayAtkTimer2 = 0;

  override DefaultSkillAction(): void {
    this.doNormalAtk();
    // At a high pace an attack comes before the last one is through, and takes its place.
    this.cancel(this.delayAtkTimer);
    this.cancel(this.delayAtkTimer2);
    // DoubleAtk2 brings both extra shots, after 0.1 and 0.2 seconds, so it has to appear in this
    // test too; DoubleAtk alone brings just the second.
    if (this.has([Id.DoubleAtk, Id.DoubleAtk2])) this.delayAtkTimer = this.after(REPEAT, () => this.doNormalAtk());
    if (this.has(Id.DoubleAtk2)) this.delayAtkTimer2 = this.after(2 * REPEAT, () => this.doNormalAtk());
  }

  private doNormalAtk(): void {
    // Local to the call, so each shot has its own allowance of pushes.
    let _jituiCount = 0;
    const hit = (monster: MonsterObj): void => {
      // Damage, poison and entangling come first and do not depend on the push, which can end the
      // callback early.
      this.strike(monster);
      const push = this.lucky(Id.JiTui);
      // With a pram2 of 2, the third lucky hit of the same shot pushes nobody.
      if (!push || _jituiCount >= push.pram2) return;
      _jituiCount += 1;
      monster.AddBuff(JiTuiBuff.CreateData(this.hero));
    };
    const hp = this.has(Id.ThroughAtk) ? Infinity : 1;
    // The target is chosen when the shot leaves, so a delayed shot aims at whichever monster is
    // closest by then.
    this.launch(MuBeiRes.Normal1, { angle: this.aimAt(this.closest()), hp, onHit: (event) => pierce(event, hit) });
  }

  private strike(monster: MonsterObj): void {
    const { here, hero } = this;
    const at = monster.centerWorldPos;
    // A share from 0 to 1: at four cells it is 0.5, and from eight cells on the minimum holds it
    // at 1.
    const far = Math.min(1, distance(here.x, here.y, at.x, at.y) / MuBeiControl.MAX_DIS_DAM_ADD);
    splash(SceneEffectConfig.HitBean, monster);
    // Only the part above 100 grows with distance. A pram1 of 140 at a share of 0.5 gives 100 + 40
    // * 0.5 = 120 percent; without the entry that part is 0 and the damage stays at 100.
    this.hurt(monster, this.percent(100 + ((this.entry(Id.DisDamage)?.pram1 ?? 100) - 100) * far));
    const poison = MonterBuff.DefaultDamge(this.CalculateAttackValue());
    monster.AddBuff(ZhongDuBuff.CreateData(hero, hero.attriCfg?.methysis_time, poison));
    // The position was read before the damage, so the entangling spreads from where the monster
    // was struck.
    this.entangle(monster, at);
    this.sound(AudioTag.mubei);
  }

  private entangle(monster: MonsterObj, at: Vec): void {
    // One roll decides for the whole group; the monsters caught by the spread do not roll for
    // themselves.
    const row = this.lucky(Id.ChanRao, this.stacked(Id.ChanRaoRate));
    if (!row) return;
    const spread = this.entry(Id.ChanRaoInfect);
    // A pram1 of 1 and a stacked ChanRaoRange of 50 give a radius of 1.5. Without ChanRaoInfect
    // the list holds just the struck monster.
    const caught = spread ? this.GetRoundMonsters(spread.pram1 + this.stacked(Id.ChanRaoRange) / 100, at) : [monster];
    for (const one of caught) one.AddBuff(ChanRaoBuff.CreateData(this.hero, row.pram2));
  }
}

registerHeroControl(14, MuBeiControl);
