/*
 * Sends an arrow at the closest monster with each attack and, once enough attacks have been
 * counted, a volley of eight. DefaultSkillAction raises atkCount and SkillAction1 spends it, so
 * the two belong together. Arrows report to OnHitEvent and from there to GongJiSkillAction. A
 * barrel and the puddle that follows it carry their own callbacks into gunTongHitEvent, so the
 * arrows' bonuses do not touch them.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { BingShuangJianSuBuff } from '../fight/monsterBuffs/slows';
import type { MonsterObj } from '../fight/MonsterObj';
import { SkillRange } from '../fight/motions/SkillRange';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import type { SkillFunc } from '../fight/SkillFunc';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { around, reached } from './shared/counts';
import { firstOnce, motion, pierce } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The entries that Oak Archer looks up. Those that end in `_A` are the stronger forms of those without it. */
export enum SkillIdType {
  skill1 = 531,
  skill2 = 532,
  skill3 = 533,
  skill4 = 534,
  skill5 = 535,
  skill6 = 536,
  skill7 = 537,
  skill8 = 538,
  skill9 = 539,
  skill10 = 540,
  skill11 = 662,
  skill12 = 663,
  skill13 = 664,
  skill14 = 665,
  skill11_A = 777,
  skill12_A = 778,
  skill13_A = 779,
  skill14_A = 780,
}

/** The skill objects of Oak Archer. */
export enum XiangMuGongShouRes {
  Normal1 = 'xiangmugongshou_normal1',
  Normal2 = 'xiangmugongshou_normal2',
  GunTong1 = 'xiangmugongshou_guntong1',
  GunTong2 = 'xiangmugongshou_guntong2',
}

const Id = SkillIdType;
const Res = XiangMuGongShouRes;
/**
 * Each of these lists is handed over whole to has, value or lucky, so beside the enum a further
 * form of an entry needs adding only to its list.
 */
const ON_STUNNED = [Id.skill2, Id.skill11, Id.skill11_A];
const BARREL = [Id.skill5, Id.skill12, Id.skill12_A];
const EXPLOSIVE = [Id.skill7, Id.skill13, Id.skill13_A];
const HEAVY = [Id.skill10, Id.skill14, Id.skill14_A];
const RES = {
  [Res.Normal1]: SkillFuncResInit.Create(),
  [Res.Normal2]: SkillFuncResUnlock.Create(HEAVY),
  [Res.GunTong1]: SkillFuncResUnlock.Create(BARREL),
  [Res.GunTong2]: SkillFuncResUnlock.Create(BARREL),
};

/** Hero 44: arrows at the closest monster, volleys all around, and barrels. */
export class XiangMuGongShouControl extends PlantControl {
  /** Attacks since the last volley. */
  atkCount = 0;
  override attackRange = new HeroAttackRange(5, 5);
  override skillFuncRes = RES;

  override Init(): void {
    this.RegisterSkill(SkillPlayType.Before, Id.skill1, (row) => this.SkillAction1(row));
    for (const id of BARREL) this.RegisterSkill(SkillPlayType.Before, id, () => this.SkillAction5());
  }

  override OnFightStart(): void {
    this.atkCount = 0;
  }

  override DefaultSkillAction(): void {
    this.loose(this.aimAt(this.closest()));
    // Only the aimed arrow counts; those of the volley go through loose and leave atkCount alone.
    this.atkCount += 1;
    this.sound(AudioTag.BingShuangJiZhong);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    pierce(event, (monster) => this.GongJiSkillAction(monster));
    this.sound(AudioTag.bingshuangshouji);
  }

  private loose(angle: number): void {
    this.launch(this.SkillName(), { angle, hp: this.SkillHp() });
  }

  private SkillName(): XiangMuGongShouRes {
    return this.has(HEAVY) ? Res.Normal2 : Res.Normal1;
  }

  private SkillHp(): number {
    // Infinity is not used up by any number of hits, so the arrow goes through everybody; with 1
    // the first monster ends it.
    return this.has(Id.skill3) ? Infinity : 1;
  }

  /** The volley all around. */
  private SkillAction1({ pram1 }: CfgSkillData): void {
    // The step is 0 because DefaultSkillAction has already counted the attacks. With pram1 of 5,
    // five attacks earn a volley.
    if (reached(this, 'atkCount', pram1, 0)) for (const angle of around(8)) this.loose(angle);
  }

  private GongJiSkillAction(monster: MonsterObj): void {
    const extra = this.value(HEAVY) / 100;
    // Belongs to the direct hit alone: a value of 50 makes it 1.5 against a stunned monster. The
    // blast takes pram2 of its own row instead, while extra goes into both.
    const scale = 1 + (monster.HasBuff(MonsterObjBuffType.XuanYun) ? this.value(ON_STUNNED) / 100 : 0);
    const blast = this.lucky(EXPLOSIVE);
    if (blast) {
      this.show(SceneEffectConfig.XiangMuGongShouBaoZha, monster.worldPosition);
      for (const one of this.GetRoundMonsters(1, monster.centerWorldPos))
        this.hurt(one, this.CalculateAttackValue(extra, blast.pram2 / 100));
    }
    this.hurt(monster, this.CalculateAttackValue(extra, scale));
  }

  /** A barrel rolls up the field and leaves a puddle where it breaks. */
  private SkillAction5(): void {
    // One roll settles the whole barrel: the row also gives the puddle its playTime, and the
    // damage percentages, pram2 for the barrel and pram4 for the puddle.
    const row = this.lucky(BARREL);
    if (!row) return;
    const setup = (puddle: SkillFunc): void => {
      puddle.playTime = row.pram3;
      motion(puddle, SkillRange).timeClear = 1;
    };
    this.launch(Res.GunTong1, {
      onHit: (event) => this.gunTongHitEvent(row.pram2, event),
      // The puddle has to wait for the barrel to stop, as its place is not known earlier.
      onStop: (at) =>
        this.launch(Res.GunTong2, {
          at,
          setup,
          ground: true,
          onHit: (event) => this.gunTongHitEvent(row.pram4, event),
        }),
    });
  }

  private gunTongHitEvent(percent: number, event: SkillColliderEvent): void {
    firstOnce(event, (monster) => {
      const slow = this.entry(Id.skill9);
      // The slowing is added before the damage, whether or not the hit kills. Its pram1 is a
      // percentage, so 30 is passed on as 0.3.
      if (slow) monster.AddBuff(BingShuangJianSuBuff.CreateData(this.hero, slow.pram2, slow.pram1 / 100));
      this.hurt(monster, this.percent(percent));
    });
    this.sound(AudioTag.bingjian);
  }
}

registerHeroControl(44, XiangMuGongShouControl);
