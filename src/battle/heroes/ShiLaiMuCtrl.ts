import type { CfgSkillData } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { HeroControl } from '../fight/HeroControl';
import { SkillRotate } from '../fight/motions/SkillRotate';
import type { MonsterObj } from '../fight/MonsterObj';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { splash } from '../fight/splash';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType } from '../state/BattleEnums';

/** Its skill entries. */
export enum ShiLaiMuCtrlSkillIdType {
  addJian = 72,
  fangda,
  zansha = 75,
  addRound,
  Wubeishanghai = 79,
  skill8 = 340,
  skill9,
  Skill10 = 417,
}

/** Raises the share of health below which it executes. */
const HIGHER_SHARE = 78;

enum SkillRes {
  /** A whirlwind of blades. */
  JianRenXuanFeng = 'JianRenXuanFeng',
}

const { addJian, fangda, zansha, addRound, Wubeishanghai, skill8, skill9, Skill10 } = ShiLaiMuCtrlSkillIdType;
const RES = { [SkillRes.JianRenXuanFeng]: SkillFuncResUnlock.Create(skill9) };
/** Diameter of its range in cells, with blades of the plain size. */
const REACH = 3;

/** Hero 4: swings a ring of blades around itself. */
export class ShiLaiMuCtrl extends HeroControl {
  /** Blades in an attack, and their size. */
  jianShuLiang = 1;
  jianScale = 1;
  /** Seconds between two whirlwinds; 0: none. */
  jianRenTime = 0;
  private _jianRenTime = 0;
  override attackRange = new HeroAttackRange(0, 0, REACH);
  override skillFuncRes = RES;

  override Init(): void {
    this.RegisterSkillHandle(addJian, ({ pram1 }) => (this.jianShuLiang = pram1 + 1));
    this.RegisterSkillHandle(skill8, ({ pram1 }) => (this.jianShuLiang = Math.max(this.jianShuLiang, pram1)));
    this.RegisterSkillHandle(fangda, (row) => this.SetJianScale(row));
    this.RegisterSkillHandle(Skill10, (row) => this.SetJianScale(row));
  }

  override OnSkillChange(): void {
    if (this.jianRenTime !== 0) return;
    this.jianRenTime = this.GetHasSkill(skill9)?.pram1 ?? 0;
    this._jianRenTime = this.jianRenTime;
  }

  override OnFightStart(): void {
    this._jianRenTime = 0;
    // Its reach is that of the fight before, also for a piece that has just been put on the board again.
    for (const row of [this.GetHasSkill(fangda), this.GetHasSkill(Skill10)]) if (row) this.SetJianScale(row);
  }

  override DefaultSkillAction(): void {
    const turns = this.GetHasSkill(addRound) ? 2 : 1;
    for (let i = 0; i < this.jianShuLiang; i++) {
      this.CrateSkillFunc(this.shootEffectPath, (blade) => {
        blade.SetEulerAngle((i * 360) / this.jianShuLiang);
        blade.SetScale(this.jianScale);
        if (blade instanceof SkillRotate) blade.rotationValue = 360 * turns;
      });
    }
  }

  override Run(dt: number): void {
    if (this.jianRenTime === 0) return;
    this._jianRenTime += dt;
    if (this._jianRenTime < this.jianRenTime) return;
    this._jianRenTime = 0;
    this.PlayJianRenXuanFeng();
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    event.SetAllExcludeObj();
    for (const monster of event.objs) {
      splash(SceneEffectConfig.HitBlade, monster);
      if (this.IsZhanSha(monster)) monster.ZhanSha(this.hero);
      else monster.DeductHp(this.hero, this.CalculateAttackValue(0, this.IsWuBeiShangHai(monster) ? 5 : 1));
    }
    AudioManager.Inst().Play(AudioTag.ShiLaiMuJiZhong);
  }

  private SetJianScale({ pram1 }: CfgSkillData): void {
    const scale = 1 + pram1 / 100;
    if (scale <= this.jianScale) return;
    this.jianScale = scale;
    this.attackRange.r = REACH * scale;
  }

  /** It takes stunned monsters that have little health left. */
  private IsZhanSha(monster: MonsterObj): boolean {
    const row = monster.HasBuff(MonsterObjBuffType.XuanYun) ? this.GetHasSkill(zansha) : null;
    if (!row) return false;
    return monster.hpProgress < (this.GetHasSkill(HIGHER_SHARE) ?? row).pram1 / 100;
  }

  /** It may hit weak monsters five times as hard. */
  private IsWuBeiShangHai(monster: MonsterObj): boolean {
    const row = this.GetHasSkill(Wubeishanghai);
    if (!row || monster.hpProgress >= row.pram1 / 100) return false;
    return this.skillBuff.otherValue > MathHelper.GetRandomNum(1, 100);
  }

  private PlayJianRenXuanFeng(): void {
    const onHit = (event: SkillColliderEvent): void => this.OnJianRenXuanFeng(event);
    this.CrateHitSkillFuncByName(SkillRes.JianRenXuanFeng, this.here, onHit, (whirl) => this.PlaySkill(whirl));
  }

  private OnJianRenXuanFeng(event: SkillColliderEvent): void {
    event.SetAllExcludeObj();
    const scale = (this.GetHasSkill(skill9)?.pram2 ?? 0) / 100;
    for (const monster of event.objs) monster.DeductHp(this.hero, this.CalculateAttackValue(0, scale));
  }
}

registerHeroControl(4, ShiLaiMuCtrl);
