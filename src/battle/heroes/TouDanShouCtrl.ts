import type { CfgSkillData } from '../../core/config/rows';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import { registerHeroControl } from '../state/battleClasses';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { HeroControl } from '../fight/HeroControl';
import type { MonsterObj } from '../fight/MonsterObj';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { splash } from '../fight/splash';

/** The thrower's skill entries. */
export enum SkillIdType {
  Skill1 = 41,
  Skill2,
  Skill3,
  Skill4,
  Skill5,
  Skill6,
  Skill7,
  Skill8 = 334,
  Skill9,
  Skill10 = 414,
}

/** Seconds between two volleys of one attack. */
const VOLLEY_EVERY = 0.1;
/** Degrees between two shots of a volley. */
const SPREAD = 10;

/** Throws volleys up and down its column. It also stands in for plants that have no control of their own. */
export class TouDanShouCtrl extends HeroControl {
  /** Up, or 180 for down. */
  angleNum = 0;
  /** How many monsters one shot may hit. */
  bulletHp = 1;
  /** Volleys in an attack, and shots in a volley. */
  forBulletCount = 1;
  bulletCount = 1;
  override attackRange = new HeroAttackRange(0.3, 20);

  override Init(): void {
    this.RegisterSkillHandle(SkillIdType.Skill1, (row) => this.SetBulletCount(row));
    this.RegisterSkillHandle(SkillIdType.Skill5, (row) => this.SetForBullet(row));
    this.RegisterSkillHandle(SkillIdType.Skill9, (row) => this.SetBulletCount(row));
    this.RegisterSkillHandle(SkillIdType.Skill2, (row) => this.SetBulletHp(row));
    this.RegisterSkillHandle(SkillIdType.Skill8, (row) => this.SetBulletHp(row));
    this.RegisterSkill(SkillPlayType.After, SkillIdType.Skill3, (row, event) => this.GongJiXuanYun(row, event));
  }

  override OnMonsterEnter(monster: MonsterObj): void {
    this.angleNum = this.columnAngle(monster);
  }

  override DefaultSkillAction(): void {
    for (let i = 0; i < this.forBulletCount; i++) this.after(VOLLEY_EVERY * i, () => this.PlayBullet());
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    super.OnHitEvent(event);
    const { skillFunc } = event;
    const target = event.GetFirstHitObj();
    if (!target) return;
    event.SetExcludeObj(target);
    skillFunc.DeductHp();
    splash(SceneEffectConfig.HitBean, target);
    target.DeductHp(this.hero, this.attackValue);
    AudioManager.Inst().Play(AudioTag.TouDanShouJiZhong);
    this.JiShaJiaGongSu(target);
  }

  private SetForBullet({ pram1 }: CfgSkillData): void {
    this.forBulletCount = Math.max(this.forBulletCount, pram1);
  }

  private SetBulletCount({ pram1 }: CfgSkillData): void {
    this.bulletCount = Math.max(this.bulletCount, pram1);
  }

  private SetBulletHp({ pram1 }: CfgSkillData): void {
    this.bulletHp = Math.max(this.bulletHp, 1 + pram1);
  }

  private PlayBullet(): void {
    if (!this.isBattle) return;
    const half = (this.bulletCount - 1) / 2;
    for (let k = 0 - half; k <= half; k++) this.CreateBullet(SPREAD * k);
  }

  private CreateBullet(offset: number): void {
    const onHit = (event: SkillColliderEvent): void => this.OnHitEvent(event);
    this.CrateHitSkillFunc(this.shootEffectPath, this.here, onHit, (skill) => {
      skill.SetEulerAngle(this.angleNum + offset);
      skill.hp = this.bulletHp;
      this.PlaySkill(skill);
    });
  }

  /** Stunned monsters bleed. */
  private GongJiXuanYun({ pram1, pram2 }: CfgSkillData, event: SkillColliderEvent): void {
    const { hero } = this;
    const monster = event.GetFirstHitObj();
    if (!monster?.HasBuff(MonsterObjBuffType.XuanYun)) return;
    if (monster.GetBuffCountByHero(MonsterObjBuffType.LiuXue, hero) > 0) return;
    const scale = (this.GetHasSkill(SkillIdType.Skill10)?.pram1 ?? pram2) / 100;
    const p1 = this.CalculateAttackValue(0, scale);
    monster.AddBuff({ buffType: MonsterObjBuffType.LiuXue, hero, time: pram1, p1 });
  }

  /** A kill makes all throwers faster for a while. */
  private JiShaJiaGongSu(monster: MonsterObj): void {
    const row = monster.IsDied() ? this.GetHasSkill(SkillIdType.Skill7) : null;
    if (row) this.AddAttackSpeedFor(row.pram1 / 100, row.pram2);
  }
}

registerHeroControl(1, TouDanShouCtrl);
