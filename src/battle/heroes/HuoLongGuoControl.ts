/*
 * Throws fireballs at nearby monsters that leave burning cells behind, and at intervals sets off a
 * blast. An attack picks its targets, turns each direction into one or three cells, and lights
 * these when the ball stops. A lucky roll adds a gale that pushes monsters back, and a further
 * roll turns the fires of that throw into revenge fires. The blast then searches the scene for
 * fires by node name and raises storms on them, so the names in SkillRes take part in the logic.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import { rectsTouch, type Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { DIRECTIONS } from '../board/SanXiaoLogic';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { JiTuiBuff } from '../fight/monsterBuffs/JiTuiBuff';
import { ZuoShaoBuff } from '../fight/monsterBuffs/wounds';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import type { SkillFunc } from '../fight/SkillFunc';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { reached } from './shared/counts';
import { angleTo, placeOf } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Dragon Fruit. */
export enum SkillRes {
  Normal = 'HuoLongGuo_1',
  HuoYan = 'HuoYan',
  GangFeng = 'GangFeng',
  HuoYanFengBao = 'HuoYanFengBao',
  FuChouHuoYan = 'FuChouHuoYan',
  FuChouHuoYanFengBao = 'FuChouHuoYanFengBao',
}

const Id = HeroSkillId.HuoLongGuo;
const LONGER_FIRE = [Id.Skill2, Id.Skill12, Id.Skill12_A];
const ON_FEAR = [Id.Skill4, Id.Skill13, Id.Skill13_A];
const BLAST = [Id.Skill7, Id.Skill14, Id.Skill14_A];
const REVENGE_STORM = [Id.Skill11, Id.Skill15, Id.Skill15_A];
const RES = {
  [SkillRes.Normal]: SkillFuncResInit.Create(),
  [SkillRes.HuoYan]: SkillFuncResInit.Create(),
  [SkillRes.GangFeng]: SkillFuncResUnlock.Create(Id.Skill3),
  [SkillRes.HuoYanFengBao]: SkillFuncResUnlock.Create(BLAST),
  [SkillRes.FuChouHuoYan]: SkillFuncResUnlock.Create(Id.Skill10),
  [SkillRes.FuChouHuoYanFengBao]: SkillFuncResUnlock.Create(REVENGE_STORM),
};
/** The burning ground of other heroes. */
const GROUND_FIRE = 'DianRang';
/** Steps in rows and columns: up, then clockwise. */
const STEPS = DIRECTIONS.slice(1);
const LONG_LINE = 3;
const PUSH_TIME = 0.15;

/** Hero 41: sets the cells on fire that lie between it and the monsters near. */
export class HuoLongGuoControl extends PlantControl {
  /** Seconds that a cell burns without entries. */
  readonly huoyanTime = 2;
  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;
  /** Seconds of fight since the last blast. */
  override kept = { runTime: 0 };

  /** So many monsters it throws at. */
  get playCount(): number {
    // At least 1, so the plant still throws when Skill1 gives 0.
    return Math.max(1, this.value(Id.Skill1));
  }

  override DefaultSkillAction(): void {
    const near = this.GetRoundMonsters(1, this.here).slice(0, this.playCount);
    // Rolled once per attack: the throws of one attack have a gale together or not at all.
    const hasGale = this.lucky(Id.Skill3, this.value(Id.Skill9)) !== null;
    for (const monster of near) this.PlayNormalSkill(monster.worldPosition, hasGale);
  }

  override Run(dt: number): void {
    const row = this.entry(BLAST);
    // Time is counted only while the entry is there, so picking it does not bring a blast for the
    // time before.
    if (row && reached(this.kept, 'runTime', row.pram1, dt)) this.PlayBaoLieMoFa(row.pram2);
  }

  override GetTotalAttackValue(monster: MonsterObj): number {
    // The ON_FEAR value is in percentage points: 40 makes 140 percent against a monster with the
    // KonJu buff.
    return this.percent(100 + (monster.HasBuff(MonsterObjBuffType.KonJu) ? this.value(ON_FEAR) : 0));
  }

  /** The middles of `count` cells in a line from the plant towards a point; they may lie beside the board. */
  GetPlayPosList(to: Readonly<Vec>, count: number): Vec[] {
    // Adding half a sector centres the eight directions on multiples of 45 degrees. An angle of 0
    // gives 22.5 / 45, rounded up to sector 1, and 90 gives 112.5 / 45, rounded up to sector 3. An
    // angle of 337.5 wraps to sector 0.
    const sector = Math.ceil(((MathHelper.GetVecAngle(this.here, to) + 22.5) % 360) / 45);
    // Sectors count from 1, hence the subtraction. Sector 0 becomes index -1, which `at` reads as
    // the last step, the one just before "up" in clockwise order.
    const [rows, columns] = STEPS.at(sector - 1) ?? [1, 0];
    const { i, j } = this.hero;
    const { battleBG } = this.scene;
    // The plant's own cell is left out by k + 1: from 2,2 with a step of 1,1 a count of 3 gives
    // 3,3, 4,4 and 5,5.
    return Array.from({ length: count }, (_, k) => battleBG.GetWorldPos(i + (k + 1) * rows, j + (k + 1) * columns));
  }

  private PlayNormalSkill(to: Vec, hasGale: boolean): void {
    const cells = this.GetPlayPosList(to, hasGale ? LONG_LINE : 1);
    // Revenge fires need a gale first, and this roll is made anew for each throw.
    const revenge = hasGale && this.lucky(Id.Skill10) !== null;
    // Aims at the middle of the first cell rather than at the monster, so the ball and its fires
    // lie on one line.
    const angle = angleTo(this.here, cells[0] ?? to);
    this.launch(SkillRes.Normal, {
      angle,
      // The ball itself hits nobody; damage comes from the fires that onStop lights.
      setup: (ball) => (ball.isCheckCollider = false),
      onStop: () => cells.forEach((at) => this.PlayHuoYan(at, revenge)),
    });
    if (hasGale) this.PlayGangFeng(angle);
  }

  private PlayHuoYan(at: Vec, revenge: boolean): void {
    const setup = (fire: SkillFunc): void => {
      // Sets the burning time outright: 2 seconds plus 1.5 stacked gives 3.5.
      fire.playTime = this.huoyanTime + this.stacked(LONGER_FIRE);
      this.sound(AudioTag.diyuhuolongguoshouji);
    };
    const cell = { at, setup, ground: true };
    if (revenge) this.sweep(SkillRes.FuChouHuoYan, cell, (monster) => this.OnFuChouFireHieEvent(monster));
    else this.sweep(SkillRes.HuoYan, cell, (monster) => this.OnFireHieEvent(monster));
  }

  private OnFireHieEvent(monster: MonsterObj, scale = 1): void {
    // The scale is applied before both uses, so a revenge fire strengthens the hit as well as the
    // burning that follows.
    const damage = this.GetTotalAttackValue(monster) * scale;
    this.hurt(monster, damage);
    this.AddHuoYanBuff(monster, damage);
  }

  private OnFuChouFireHieEvent(monster: MonsterObj): void {
    // A pram2 of 50 gives a scale of 1.5, and without a row the scale stays 1.
    this.OnFireHieEvent(monster, 1 + (this.entry(Id.Skill10)?.pram2 ?? 0) / 100);
  }

  private AddHuoYanBuff(monster: MonsterObj, damage: number): void {
    monster.AddBuff(ZuoShaoBuff.CreateData(this.hero, MonterBuff.DefaultTime, MonterBuff.DefaultDamge(damage)));
  }

  private PlayGangFeng(angle: number): void {
    this.launch(SkillRes.GangFeng, { angle, onHit: (event) => this.OnGangFengHitEvent(event) });
  }

  /** Whom it has not pushed it tries again at the next test. */
  private OnGangFengHitEvent(event: SkillColliderEvent): void {
    // One roll per event, with pram2 as the largest number of monsters pushed. A failed roll gives
    // slice(0, 0), so nobody is pushed or excluded.
    for (const monster of event.objs.slice(0, this.lucky(Id.Skill5)?.pram2 ?? 0)) {
      monster.AddBuff(JiTuiBuff.CreateData(this.hero, JiTuiBuff.DEFAULT_CELL, PUSH_TIME));
      event.SetExcludeObj(monster);
    }
  }

  /** Hurts all around, and raises a storm on each fire in range but its plain cells. */
  private PlayBaoLieMoFa(percent: number): void {
    this.show(SceneEffectConfig.BaoLieMoFa, this.here);
    for (const monster of this.GetRoundMonsters(1, this.here)) this.hurt(monster, this.percent(percent));
    for (const fire of this.GetRangeHuoYan()) {
      // The kind of fire is known by its node name. A revenge fire without a REVENGE_STORM entry,
      // like the burning ground of others, raises the plain storm.
      const revenge = fire.node.name === SkillRes.FuChouHuoYan ? this.entry(REVENGE_STORM) : null;
      if (revenge) this.PlayFuChouHuoYanFengBao(placeOf(fire), revenge);
      else this.PlayHuoYanFengBao(placeOf(fire));
    }
  }

  private PlayHuoYanFengBao(at: Vec): void {
    this.sweep(SkillRes.HuoYanFengBao, { at, ground: true }, (monster) => this.OnHuoYanFengBaoHit(monster));
  }

  private OnHuoYanFengBaoHit(monster: MonsterObj): void {
    this.hurt(monster, this.GetTotalAttackValue(monster));
  }

  private PlayFuChouHuoYanFengBao(at: Vec, { pram2 }: CfgSkillData): void {
    // Prolongs the storm's own time, unlike PlayHuoYan, which replaces it.
    const setup = (storm: SkillFunc): void => void (storm.playTime += pram2);
    this.sweep(SkillRes.FuChouHuoYanFengBao, { at, setup, ground: true }, (one) => this.OnFuChouHuoYanFengBaoHit(one));
  }

  private OnFuChouHuoYanFengBaoHit(monster: MonsterObj): void {
    // A value of 50 multiplies the attack by 1.5, on top of any bonus from ON_FEAR.
    this.hurt(monster, this.GetTotalAttackValue(monster) * (1 + this.value(REVENGE_STORM) / 100));
  }

  private GetRangeHuoYan(): SkillFunc[] {
    const range = this.attackRange.GetWordAABB(this.here, 1);
    return this.scene.dynamic.GetAllSkill().filter((skill) => {
      // Plain HuoYan cells do not match either name, so they raise no storm.
      if (skill.node.name !== GROUND_FIRE && skill.node.name !== SkillRes.FuChouHuoYan) return false;
      // The box has to be brought up to date before worldAABB is read, or the test could use an
      // old position.
      skill.refreshShape();
      return rectsTouch(range, skill.worldAABB);
    });
  }
}

registerHeroControl(41, HuoLongGuoControl);
