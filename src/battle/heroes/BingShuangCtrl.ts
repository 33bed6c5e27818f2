import type { CfgSkillData } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { MonterBuff } from '../fight/MonterBuff';
import type { MonsterObj } from '../fight/MonsterObj';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { splash } from '../fight/splash';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import { registerHeroControl } from '../state/battleClasses';
import { SkillPlayType } from '../state/BattleEnums';
import { MonsterEventType } from '../state/BattleEvents';
import { IceControl } from './IceControl';

/** Its skill entries. */
export enum BingShuangCtrlSkillIdType {
  bingdong = 54,
  zhouweijiansu = 57,
  bingdongjianse = 58,
  jian_se_jian_su = 337,
  skill10 = 415,
}

enum SkillRes {
  /** Shards that fly from a frozen monster. */
  JianSe = 'bingshuang_jianse',
}

const { bingdong, zhouweijiansu, bingdongjianse, jian_se_jian_su, skill10 } = BingShuangCtrlSkillIdType;
const RES = { [SkillRes.JianSe]: SkillFuncResUnlock.Create([bingdongjianse, jian_se_jian_su]) };

/** Hero 2: every hit slows, and some freeze. */
export class BingShuangCtrl extends IceControl {
  /** Up, or 180 for down. */
  angleNum = 0;
  override attackRange = new HeroAttackRange(0.3, 20);
  override skillFuncRes = RES;

  override Init(): void {
    this.RegisterSkill(SkillPlayType.After, bingdong, (row, event) => this.BingDong(row, event));
  }

  override OnMonsterEnter(monster: MonsterObj): void {
    this.angleNum = this.columnAngle(monster);
  }

  override DefaultSkillAction(): void {
    this.CrateSkillFunc(this.shootEffectPath, (skill) => skill.SetEulerAngle(this.angleNum));
    AudioManager.Inst().Play(AudioTag.BingShuangJiZhong);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    super.OnHitEvent(event);
    const target = event.GetFirstHitObj();
    if (!target) return;
    splash(SceneEffectConfig.HitIce, target);
    target.DeductHp(this.hero, this.CalculateAttackValue());
    this.StopSkill(event.skillFunc);
    this.chill(target);
    AudioManager.Inst().Play(AudioTag.bingshuangshouji);
  }

  GetBingDongTime(): number {
    const longer = this.GetHasSkill(skill10);
    return (this.hero.attriCfg?.cold_time ?? 0) + (longer ? this.GetSkillCount(longer) * longer.pram1 : 0);
  }

  private BingDong({ pram1 }: CfgSkillData, event: SkillColliderEvent): void {
    const monster = event.GetFirstHitObj();
    if (!monster || !MathHelper.RandomResult(pram1 + this.skillBuff.bingdonggailv)) return;
    this.freeze(monster);
    this.ZhouWeiJianSu(monster);
    if (this.GetHasSkill(bingdongjianse)) monster.OnEvent(MonsterEventType.Die, () => this.BingDongJianSe(monster));
  }

  /** The cold spreads to who stands near. */
  private ZhouWeiJianSu(monster: MonsterObj): void {
    const row = this.GetHasSkill(zhouweijiansu);
    if (row) for (const one of this.around(monster, 0.5)) this.slowDown(one, row.pram1);
  }

  /** A frozen monster bursts when it dies. */
  private BingDongJianSe(monster: MonsterObj): void {
    const onHit = (event: SkillColliderEvent): void => this.OnBombHitEvent(event);
    this.CrateHitSkillFuncByName(SkillRes.JianSe, monster.centerWorldPos, onHit, (shards) => this.PlaySkill(shards));
  }

  private OnBombHitEvent(event: SkillColliderEvent): void {
    event.SetAllExcludeObj();
    const isSlowing = this.GetHasSkill(jian_se_jian_su) !== null;
    for (const monster of event.objs) {
      monster.DeductHp(this.hero, this.GetTotalAttackValue() * this.skillBuff.jianseHarmScale);
      if (isSlowing) this.slowDown(monster, MonterBuff.DefaultTime);
    }
  }
}

registerHeroControl(2, BingShuangCtrl);
