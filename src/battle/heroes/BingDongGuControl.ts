import type { CfgSkillData } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import type { Vec } from '../../engine/geometry';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import type { MonsterObj } from '../fight/MonsterObj';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SceneEffect } from '../fight/SceneEffect';
import { type SceneEffectCfg, SceneEffectConfig } from '../fight/SceneEffectConfig';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { IceControl } from './IceControl';

/** Its skill entries; `_A` and the later numbers are better forms of the first ones. */
export enum SkillIdType {
  skill1 = 136,
  skill2,
  skill3,
  skill4,
  skill5,
  skill6,
  skill7,
  skill8 = 358,
  skill9,
  skill10 = 426,
  skill11 = 567,
  skill12,
  skill13,
  skill14,
  skill11_A = 682,
  skill12_A,
  skill13_A,
  skill14_A,
}

const { skill4, skill8, skill9, skill10 } = SkillIdType;
const SPREADING = [SkillIdType.skill1, SkillIdType.skill11, SkillIdType.skill11_A];
const FREEZING = [SkillIdType.skill2, SkillIdType.skill12, SkillIdType.skill12_A];
const RING = [SkillIdType.skill6, SkillIdType.skill13, SkillIdType.skill13_A];
const BLIZZARD = [SkillIdType.skill7, SkillIdType.skill14, SkillIdType.skill14_A];
/** Chances in percent: of a freeze instead of a slow, and that a freeze takes hold of a neighbour. */
const EVEN = 50;
const CATCHING = 10;

/** Hero 13: shoots ice along its column; the cold spreads, and at times a blizzard falls on the whole field. */
export class BingDongGuControl extends IceControl {
  /** Degrees: up, or down. */
  shootDir: 0 | 180 = 0;
  override attackRange = new HeroAttackRange(0.2, 20);

  /** Shots of all copies since the last blizzard. */
  get shootNum(): number {
    return this.skillBuff.otherValue;
  }

  set shootNum(value: number) {
    this.skillBuff.otherValue = value;
  }

  override Init(): void {
    for (const id of SPREADING)
      this.RegisterSkill(SkillPlayType.After, id, (row, event) => this.SkillAction1(row, event));
  }

  override OnMonsterEnter(monster: MonsterObj): void {
    this.shootDir = this.columnAngle(monster);
  }

  override DefaultSkillAction(): void {
    this.CrateSkillFunc(this.shootEffectPath, (shot) => {
      shot.SetEulerAngle(this.shootDir);
      shot.hp = 1;
    });
    AudioManager.Inst().Play(AudioTag.bingdonggu);
    const row = this.GetGoodSkill(...BLIZZARD);
    if (!row) return;
    this.shootNum += 1;
    if (this.shootNum < row.pram1) return;
    this.shootNum = 0;
    this.PlayBaoFengXue();
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    super.OnHitEvent(event);
    const target = event.GetFirstHitObj();
    if (!target) return;
    event.SetExcludeObj(target);
    event.skillFunc.DeductHp();
    this.GongJiSkillAction(target);
  }

  GetBingDongTime(): number {
    return (this.hero.attriCfg?.cold_time ?? 0) + (this.GetHasSkill(skill10)?.pram1 ?? 0);
  }

  /** The cold takes hold of some of those around the target. */
  private SkillAction1({ pram1 }: CfgSkillData, event: SkillColliderEvent): void {
    const target = event.GetFirstHitObj();
    if (!target) return;
    const freezing = EVEN + (this.GetGoodSkill(...FREEZING)?.pram1 ?? 0);
    for (const monster of this.around(target, 1)) {
      if (!MathHelper.RandomResult(pram1 + this.skillBuff.bingdonggailv)) continue;
      this.freezeOrSlow(monster, freezing);
      if (!this.GetHasSkill(skill4) || !monster.HasBuff(MonsterObjBuffType.BingDong)) continue;
      for (const neighbour of this.around(monster, 1))
        if (MathHelper.RandomResult(CATCHING)) this.AddBingDongBuff(neighbour);
    }
  }

  private GongJiSkillAction(monster: MonsterObj): void {
    const ring = this.GetGoodSkill(...RING);
    if (ring && MathHelper.RandomResult(ring.pram1)) {
      this.PlayBingHuan(monster);
      const again = this.GetHasSkill(skill8);
      const { objId } = monster;
      // By then its node may be another monster.
      if (again && MathHelper.RandomResult(again.pram1))
        this.after(1, () => monster.objId === objId && this.PlayBingHuan(monster));
    }
    monster.DeductHp(this.hero, this.CalculateAttackValue());
    this.chill(monster);
  }

  /** A ring of ice closes around a monster. */
  private PlayBingHuan(monster: MonsterObj): void {
    const row = this.GetGoodSkill(...RING);
    if (!row || monster.IsDied()) return;
    const at = monster.centerWorldPos;
    monster.DeductHp(this.hero, this.CalculateAttackValue(0, row.pram2 / 100));
    this.showOnField(SceneEffectConfig.BingDongGuBingHuan, at);
    this.freezeOrSlow(monster, EVEN);
  }

  private AddBingDongBuff(monster: MonsterObj): void {
    if (monster.IsDied()) return;
    const fatal = this.GetHasSkill(skill9);
    if (fatal && MathHelper.RandomResult(fatal.pram2) && monster.hpProgress < fatal.pram1 / 100)
      monster.ZhanSha(this.hero);
    else this.freeze(monster);
  }

  private freezeOrSlow(monster: MonsterObj, chance: number): void {
    if (MathHelper.RandomResult(chance)) this.AddBingDongBuff(monster);
    else this.slowDown(monster);
  }

  private PlayBaoFengXue(): void {
    const { node, dynamic } = this.scene;
    this.showOnField(SceneEffectConfig.BingDongGuBaoFengXue, { x: node.worldX, y: node.worldY });
    for (const monster of [...dynamic.monsters.values()]) this.freezeOrSlow(monster, EVEN);
  }

  private showOnField(effect: SceneEffectCfg, at: Readonly<Vec>): void {
    SceneEffect.Inst().Play(effect, this.scene.node, at, undefined, undefined, this.hero.tag);
  }
}

registerHeroControl(13, BingDongGuControl);
