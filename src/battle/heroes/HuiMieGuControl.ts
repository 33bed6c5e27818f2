/*
 * Sends out bats in three independent ways: circling bats on attack, guards that hit whatever
 * touches them, and a timed swarm that crosses the field. Attack bats go through OnHitEvent, which
 * adds bleeding and, on a kill, splash damage. Guards are renewed from Run, where guardsOut and
 * kept.batTime together decide when the next set may come, and hits on the base call a further
 * ring. The swarm has its own timer, but its "already out" flag is shared by the copies of the
 * plant.
 */
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { LiuXueBuff } from '../fight/monsterBuffs/wounds';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import { SkillHover } from '../fight/motions/SkillHover';
import { SkillShoot } from '../fight/motions/SkillShoot';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { FIGHT_CELL_WIDTH } from '../state/BattleConst';
import { MonsterObjBuffType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { DUE, reached } from './shared/counts';
import { eachOnce, motion } from './shared/hits';
import { type Launch, PlantControl } from './shared/PlantControl';

/** The skill objects of Demise-shroom. */
export enum HuiMieGuRes {
  Normal = 'huimiegu_1',
  BianFuBaoZa = 'BianFuBaoZa',
  YiYunBianFu = 'YiQunBianFu',
}

const Id = HeroSkillId.HuiMieGu;
const ROUNDS = [Id.LianXuFeiXing, Id.Skill11, Id.Skill11_A];
const MORE_BATS = [Id.TianJiaBianFu, Id.Skill12, Id.Skill12_A];
const SPLASH = [Id.JiZhongLiuXue, Id.Skill14, Id.Skill14_A];
const RES = {
  [HuiMieGuRes.BianFuBaoZa]: SkillFuncResUnlock.Create(Id.Skill8),
  [HuiMieGuRes.YiYunBianFu]: SkillFuncResUnlock.Create(Id.Skill9),
};
/** Pixels from the plant to the innermost circle, and from one circle to the next. */
const RADIUS = 80;
const WIDER = 40;
/** Guards without entries, and the seconds until new ones come. */
const GUARDS = 4;
const GUARD_REST = 5;
const SWARM_START = { x: 0, y: -1000 };

class Copies {
  /**
   * Raised when a swarm is set up and lowered when it stops, whichever copy sent it.
   */
  isSwarmOut = false;
}

/** Hero 7: bats circle it and make monsters bleed. */
export class HuiMieGuControl extends PlantControl {
  /** Seconds since the last swarm. */
  _YiYunBianFuTime = DUE;
  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;
  /** Seconds until new guards may come. */
  override kept = { batTime: 0 };
  /**
   * Guards of the current set that have not stopped yet. New ones wait until it is back at 0 and
   * the rest is over.
   */
  private guardsOut = 0;

  get flyRoundNum(): number {
    return this.entry(ROUNDS)?.pram1 ?? 1;
  }

  /** Bats of an attack beside the first. */
  get playNum(): number {
    return this.entry(MORE_BATS)?.pram1 ?? 1;
  }

  override OnFightStart(): void {
    // With the entry in hand at the start, a full interval has to pass first. Otherwise the timer
    // stays at DUE, as Run advances it only while the entry exists, and a swarm is due as soon as
    // the entry is picked during the fight.
    this._YiYunBianFuTime = this.has(Id.Skill9) ? 0 : DUE;
    // Registered whether or not the entry is there; CreateFiveBat checks at the time of the hit,
    // so an entry picked later works too.
    this.fight.onBaseHit(() => this.CreateFiveBat());
  }

  override DefaultSkillAction(): void {
    this.CreateBat(RADIUS);
    // These come on top of the first bat, starting from the same circle: a playNum of 3 gives
    // heights of 80, then 80, 120 and 160.
    for (let k = 0; k < this.playNum; k++) this.CreateBat(RADIUS + WIDER * k);
  }

  override Run(dt: number): void {
    // Counted down before PlayDefBat, so new guards can come in the same frame in which the rest
    // ends. The floor of 0 keeps a long frame from leaving a negative rest.
    this.kept.batTime = Math.max(0, this.kept.batTime - dt);
    this.PlayDefBat();
    const swarm = this.entry(Id.Skill9);
    if (swarm && reached(this, '_YiYunBianFuTime', swarm.pram1, dt)) this.PlayYiQunBianFu();
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    // Worked out once per event, so the monsters of one event take the same damage and bleed from
    // the same value.
    const damage = this.CalculateAttackValue();
    eachOnce(event, (monster) => {
      // Read before the damage, because the splash needs the place where the monster stood when it
      // was hit.
      const at = monster.centerWorldPos;
      this.hurt(monster, damage);
      if (monster.hp < 0) this.ZhouWeiJianSu(at);
      // Counts only bleeding that comes from this hero. At a LiuXueCount of 3, a monster with 2
      // gets a third and one with 3 gets no more.
      if (monster.GetBuffCountByHero(MonsterObjBuffType.LiuXue, this.hero) < this.skillBuff.LiuXueCount)
        this.bleed(monster, damage);
    });
    this.sound(AudioTag.HuiMieGu);
  }

  private CreateBat(height: number): void {
    // The number of rounds is fixed as the bat sets out, so an entry picked later changes the next
    // bats and not those in flight.
    this.shoot({ setup: (bat) => Object.assign(motion(bat, SkillHover), { height, roundCount: this.flyRoundNum }) });
  }

  private bleed(monster: MonsterObj, hit: number): void {
    monster.AddBuff(LiuXueBuff.CreateData(this.hero, this.hero.attriCfg?.blood_time, MonterBuff.DefaultDamge(hit)));
  }

  /** A kill hurts all around it. */
  private ZhouWeiJianSu(at: Vec): void {
    const row = this.entry(SPLASH);
    if (!row) return;
    // A pram1 of 50 makes the splash 150 percent of the attack.
    const damage = this.percent(100 + row.pram1);
    this.show(SceneEffectConfig.HitBats, at);
    // Survivors bleed, without the limit used in OnHitEvent. A splash kill sets off no further
    // splash, since this loop does not call back into the method.
    for (const monster of this.GetRoundMonsters(1, at)) if (!this.hurt(monster, damage)) this.bleed(monster, damage);
  }

  private PlayDefBat(): void {
    // The entry is looked up in each frame, so guards appear soon after it is picked. The first
    // two tests keep a second set from joining one that is still out or has just gone.
    if (this.guardsOut > 0 || this.kept.batTime > 0 || !this.has(Id.DatDef) || !this.IsCanBattle()) return;
    this.AddDefSkillObj(GUARDS + this.skillBuff.BatCount);
  }

  private AddDefSkillObj(count: number): void {
    // Must equal the number of guards sent, because each stop takes one off: 4 guards plus a
    // BatCount of 2 need six stops before the rest begins.
    this.guardsOut = count;
    const circle = { count, radius: FIGHT_CELL_WIDTH, rounds: 6, onStop: () => this.OnDefStopEvent() };
    this.guards(this.shootEffectPath, circle, (monster) => this.OnDefHitEvent(monster));
  }

  private OnDefStopEvent(): void {
    this.guardsOut -= 1;
    // The rest runs from the end of the last guard, not from the first loss.
    if (this.guardsOut === 0) this.kept.batTime = GUARD_REST;
  }

  private CreateFiveBat(): void {
    // Flies one cell width plus 40 from the plant, outside the guards' circle. It has no onStop,
    // so these bats leave guardsOut and the rest alone.
    const circle = { count: 5, radius: FIGHT_CELL_WIDTH + WIDER, rounds: 1 };
    if (this.has(Id.FiveBat)) this.guards(this.shootEffectPath, circle, (monster) => this.OnDefHitEvent(monster));
  }

  private OnDefHitEvent(monster: MonsterObj): void {
    const at = monster.centerWorldPos;
    this.hurt(monster, this.GetDefAttackValue());
    this.sound(AudioTag.HuiMieGu);
    // The blast is centred on the monster's place before the hit. It only deals damage, so blasts
    // do not set off more blasts.
    if (this.has(Id.Skill8)) this.sweep(HuiMieGuRes.BianFuBaoZa, { at }, (one) => this.OnDefBombEvent(one));
  }

  private GetDefAttackValue(): number {
    return this.CalculateAttackValue(0, 2);
  }

  private OnDefBombEvent(monster: MonsterObj): void {
    this.hurt(monster, this.percent(this.value(Id.Skill8)));
  }

  /** One swarm at a time for all copies; one that is due meanwhile is skipped. */
  private PlayYiQunBianFu(): void {
    const copies = this.shared(Copies);
    if (copies.isSwarmOut) return;
    const swarm: Launch = {
      at: this.middle,
      setup: (skill) => {
        motion(skill, SkillShoot).startPos = SWARM_START;
        // Set while the skill object is being prepared, so the flag goes up together with the
        // object whose onStop lowers it.
        copies.isSwarmOut = true;
      },
      onStop: () => (copies.isSwarmOut = false),
    };
    this.sweep(HuiMieGuRes.YiYunBianFu, swarm, (monster) => this.OnYiQunBianFu(monster));
  }

  private OnYiQunBianFu(monster: MonsterObj): void {
    // The row is looked up when the swarm hits, not when it leaves.
    this.hurt(monster, this.percent(this.entry(Id.Skill9)?.pram2 ?? 0));
  }
}

registerHeroControl(7, HuiMieGuControl);
