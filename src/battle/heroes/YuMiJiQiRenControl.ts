/*
 * Fires a shot along the angle stored when a monster entered range; its one hit damages, stuns and
 * sends a kernel from that place to another random monster. The kernel picks a new target after
 * each hit until its hits are used up, and its kills charge nearby heroes and may leave poison.
 * `SendDaoDan` is a separate way in: a homing missile whose blast strikes with the same damage
 * formula. That formula is asked anew for each monster, because it depends on the health of the
 * one being struck.
 */
import { MathHelper } from '../../core/util/MathHelper';
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { XuanYunBuff } from '../fight/monsterBuffs/holds';
import { ZhongDuBuff } from '../fight/monsterBuffs/wounds';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { HeroObjBuffType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { angleTo, pierce, turnTo } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The entries that Corn-Bot looks up. */
export enum YuMiJiQiRenControlSkillIdType {
  chongdian = 116,
  yumizi = 119,
  yumizifanwei = 120,
  jiashang = 121,
  tanshushuliang = 324,
  skill9 = 352,
  skill10 = 353,
  Skill11 = 423,
}

/** The skill objects of Corn-Bot. */
export enum YuMiJiQiRenRes {
  DaoDan = 'gongchengshi_daodan',
  DaoDanBomb = 'gongchengshi_hit_1',
  YuMiZi = 'yumizi',
  TanSe = 'yumi_2',
}

const Id = YuMiJiQiRenControlSkillIdType;
const { RobotAtk } = HeroSkillId.GongChengShi;
const RES = {
  [YuMiJiQiRenRes.TanSe]: SkillFuncResInit.Create(),
  [YuMiJiQiRenRes.DaoDan]: SkillFuncResUnlock.Create(RobotAtk),
  [YuMiJiQiRenRes.DaoDanBomb]: SkillFuncResUnlock.Create(RobotAtk),
  [YuMiJiQiRenRes.YuMiZi]: SkillFuncResUnlock.Create(Id.yumizi),
};

/** Hero 10: a cob that stuns, and a kernel that bounces on from there. */
export class YuMiJiQiRenControl extends PlantControl {
  angleNum = 0;
  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;

  override OnMonsterEnter(monster: MonsterObj): void {
    // Attacks reuse this angle as it is; it changes only when the next monster is reported.
    this.angleNum = this.GetAngle(monster);
  }

  override DefaultSkillAction(): void {
    this.sound(AudioTag.yumijiqiren);
    this.shoot({ angle: this.angleNum, hp: 1, setup: (shell) => (shell.scale = this.skillBuff.attackRangeScale) });
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    pierce(event, (target) => {
      // Read before the blow, since a monster that dies of it no longer vouches for its place.
      const at = target.worldPosition;
      this.hurt(target, this.GetTotalAttackValue(target));
      this.show(SceneEffectConfig.YuMiBaoZa, at);
      this.AddJiYun(target, this.GetBingDongTime());
      this.RandomAttackMonster(target, at);
      const burst = this.lucky(Id.skill10);
      // `pram1` was the chance and `pram2` is the stun in seconds. The target is left out because
      // it has just had its own stun.
      if (burst) for (const one of this.GetRoundMonsters(1, at)) if (one !== target) this.AddJiYun(one, burst.pram2);
    });
  }

  /** Healthy monsters lose a share of their health on top. */
  override GetTotalAttackValue(monster: MonsterObj): number {
    const row = this.entry(Id.jiashang);
    // With `pram1` 80 and `pram2` 5, a monster above 80 percent whose `data.hp` is 2000 takes 100
    // more; at exactly 80 percent it takes nothing extra.
    const more = row && monster.hpProgress > row.pram1 / 100 ? (monster.data.hp * row.pram2) / 100 : 0;
    return this.CalculateAttackValue() + more;
  }

  /** At an engineer's word. */
  SendDaoDan(): void {
    this.homing(YuMiJiQiRenRes.DaoDan, (_, at) => this.DaoDanHitEvent(at));
  }

  private DaoDanHitEvent(at: Vec): void {
    // The missile itself does no damage: its target is hurt only as one of those whom the blast
    // touches.
    this.sweep(YuMiJiQiRenRes.DaoDanBomb, { at }, (one) => this.hurt(one, this.GetTotalAttackValue(one)));
  }

  private GetAngle(monster: MonsterObj): number {
    return angleTo(this.here, monster.worldPosition);
  }

  /** Seconds that a cob stuns. */
  private GetBingDongTime(): number {
    return (this.hero.attriCfg?.xuanyun_time ?? 0) + this.skillBuff.xuanyuanTime;
  }

  private AddJiYun(monster: MonsterObj, seconds: number): void {
    monster.AddBuff(XuanYunBuff.CreateData(this.hero, seconds));
  }

  private GetRandomMonster(except: readonly MonsterObj[]): MonsterObj | undefined {
    const others = this.monsters.filter((one) => !except.includes(one));
    return others.length > 0 ? others[MathHelper.GetRandomNum(0, others.length - 1)] : undefined;
  }

  private RandomAttackMonster(source: MonsterObj, at: Vec): void {
    // With nobody but the source on the field no kernel is launched.
    const next = this.GetRandomMonster([source]);
    if (!next) return;
    this.launch(YuMiJiQiRenRes.TanSe, {
      at,
      angle: angleTo(at, next.worldPosition),
      hp: this.skillBuff.tansheshuliang + 1,
      onHit: (event) => this.OnTanSeHitEvent(event),
      // The kernel starts where the source stands and would otherwise spend its first hit on it.
      setup: (kernel) => kernel.SetExcludeObj(source),
    });
  }

  private OnTanSeHitEvent(event: SkillColliderEvent): void {
    const kernel = event.skillFunc;
    pierce(event, (monster) => {
      // `pierce` has already taken off one hit and excluded this monster, so a kernel that is
      // still running has hits left and cannot choose the same one again. Without a candidate it
      // flies straight on.
      if (kernel.isRunning) turnTo(kernel, this.GetRandomMonster(kernel.excludeObjs));
      const at = monster.worldPosition;
      // `hurt` is true only for the killing blow, so what follows happens once for each kill.
      if (!this.hurt(monster, this.GetTotalAttackValue(monster))) return;
      this.ChongDian();
      this.PlayYuMiZi(at);
    });
  }

  /** Charges the heroes around it. */
  private ChongDian(): void {
    const row = this.entry(Id.chongdian);
    if (!row) return;
    // The later form only replaces the strength; without the `chongdian` row nothing is charged,
    // and the time comes from that row as well.
    const p1 = this.value([Id.chongdian, Id.Skill11]) / 100;
    const time = row.pram2 + this.skillBuff.chongDian;
    for (const hero of this.GetRoundHeros(1)) hero.AddBuff({ buffType: HeroObjBuffType.ChongDian, time, p1 });
  }

  /** Butter that poisons. */
  private PlayYuMiZi(at: Vec): void {
    if (!this.has(Id.yumizi)) return;
    const size = 1 + this.stacked(Id.yumizifanwei) / 100;
    this.sweep(YuMiJiQiRenRes.YuMiZi, { at, size, ground: true }, (monster) => this.OnYuMiZiHitEvent(monster));
  }

  private OnYuMiZiHitEvent(monster: MonsterObj): void {
    // The butter does no direct damage; the poison is worked out from what a blow on this monster
    // would do now.
    const damage = MonterBuff.DefaultDamge(this.GetTotalAttackValue(monster));
    monster.AddBuff(ZhongDuBuff.CreateData(this.hero, MonterBuff.DefaultTime, damage));
  }
}

registerHeroControl(10, YuMiJiQiRenControl);
