/*
 * Punches ahead on each default attack, with two entries hooked in at the Before stage: a second
 * punch backwards and a wave that waits for enough attacks. They meet in kept.atkCount, which the
 * default action raises and the wave clears. Punch and wave both try to finish a weak monster
 * first and deal damage only if that fails, with the same bonus against the ZhuoShao buff.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { JiTuiBuff } from '../fight/monsterBuffs/JiTuiBuff';
import type { MonsterObj } from '../fight/MonsterObj';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { splash } from '../fight/splash';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { eachOnce } from './shared/hits';
import { ColumnControl } from './shared/PlantControl';

/** The skill objects of Coach Cabbage. */
export enum CaiSenRes {
  NormalFront1 = 'caisen_normal_fr1',
  NormalFront2 = 'caisen_normal_fr2',
  NormalFront3 = 'caisen_normal_fr3',
  QiGong = 'caisen_qigong',
}

const Id = HeroSkillId.CaiSen;
const RES = {
  [CaiSenRes.NormalFront1]: SkillFuncResInit.Create([
    { stage: 3, resName: CaiSenRes.NormalFront2 },
    { stage: 5, resName: CaiSenRes.NormalFront3 },
  ]),
  [CaiSenRes.QiGong]: SkillFuncResUnlock.Create(Id.QiGong),
};
const PUSH_TIME = 0.15;

/** Hero 8: a punch that goes through all in front of it, and now and then a wave. */
export class CaiSenControl extends ColumnControl {
  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;
  /** Attacks since the last wave. */
  override kept = { atkCount: 0 };

  override Init(): void {
    this.RegisterSkill(SkillPlayType.Before, Id.DoubleAtk, () => this.SkillDoubleAtkBefore());
    this.RegisterSkill(SkillPlayType.Before, Id.QiGong, (row) => this.SkillQiGongBefore(row));
  }

  override DefaultSkillAction(): void {
    this.kept.atkCount += 1;
    this.slash(this.angleNum);
    this.sound(AudioTag.CaiSen);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    // Both values are percentages of full health: 20 and 10 push monsters below 0.3. If both are
    // 0, no monster with health left is pushed.
    const pushedBelow = (this.value(Id.JiTui) + this.stacked(Id.JiTuiEasy)) / 100;
    const cells = JiTuiBuff.DEFAULT_CELL * (1 + this.value(Id.JiTuiDis) / 100);
    eachOnce(event, (monster) => {
      if (this.checkZhanSha(monster)) return;
      // Tested against the health before this punch's damage, so a punch that takes a monster
      // below the bound does not push it yet.
      if (monster.hpProgress < pushedBelow) monster.AddBuff(JiTuiBuff.CreateData(this.hero, cells, PUSH_TIME));
      this.hurt(monster, this.totalAttackValue(monster));
    });
  }

  private slash(angle: number): void {
    this.launch(CaiSenRes.NormalFront1, { angle });
  }

  private SkillDoubleAtkBefore(): void {
    this.slash(this.angleNum - 180);
  }

  private SkillQiGongBefore({ pram1, pram3 }: CfgSkillData): void {
    // The count must exceed pram1: at 5, the wave waits until six attacks are counted, then
    // counting restarts from 0.
    if (this.kept.atkCount <= pram1) return;
    this.kept.atkCount = 0;
    const scale = (pram3 + this.stacked(Id.QiGongDam)) / 100;
    // Degrees from the hero's own angle: ahead, behind and to both sides; without the entry, ahead
    // alone.
    for (const offset of this.has(Id.FourthQiGong) ? [0, -180, -90, 90] : [0]) this.emitQiGong(scale, offset);
  }

  private emitQiGong(scale: number, offset: number): void {
    const wave = { angle: this.angleNum + offset, size: this.has(Id.QiGongBigger) ? 2 : 1 };
    this.sweep(CaiSenRes.QiGong, wave, (monster) => {
      splash(SceneEffectConfig.CaiSenQiGongBaoZha, monster);
      if (!this.checkZhanSha(monster)) this.hurt(monster, this.totalAttackValue(monster, scale));
    });
  }

  private totalAttackValue(monster: MonsterObj, scale = 1): number {
    // Added to the scale, not multiplied with it: a wave at 2 with a bonus of 30 percent hits at
    // 2.3.
    const more = monster.HasBuff(MonsterObjBuffType.ZhuoShao) ? this.value(Id.ZhuoShaoDam) / 100 : 0;
    return this.CalculateAttackValue(0, scale + more);
  }

  /** Knocks out a monster that has little health left. */
  private checkZhanSha(monster: MonsterObj): boolean {
    // The bound itself counts: at 15 percent, a monster at exactly 0.15 is finished. The answer
    // true tells the caller to deal no damage on top.
    if (monster.hpProgress > this.value(Id.ZhanSha) / 100) return false;
    monster.ZhanSha(this.hero);
    return true;
  }
}

registerHeroControl(8, CaiSenControl);
