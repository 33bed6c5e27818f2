/*
 * Hammers the monsters around the plant and turns the number of blows into two greater attacks. A
 * count of its own leads to a pillar of light on a monster nearby, and a count in skillBuff leads
 * to a judgement on the whole field, which a single leading copy carries out. DefaultSkillAction
 * fixes the order: hammer, own count, pillar, judgement. Apart from that, the start of a fight
 * hands lasting blessings to heroes drawn at random.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { XuanYunBuff } from '../fight/monsterBuffs/holds';
import type { MonsterObj } from '../fight/MonsterObj';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { HeroObjBuffType, MonsterObjBuffType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { reached } from './shared/counts';
import { eachOnce } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Hammer Orchid. */
export enum SkillRes {
  Normal = 'TieChuiLan_1',
  ShengGuangZhiLi = 'ShengGuangZhiLi',
}

const Id = HeroSkillId.TieChuiLan;
const LIGHT = [Id.Skill1, Id.Skill12, Id.Skill12_A];
const ON_BLEEDING = [Id.Skill2, Id.Skill13, Id.Skill13_A];
const HEAVIER = [Id.Skill4, Id.Skill14, Id.Skill14_A];
const BLESSING = [Id.Skill5, Id.Skill15, Id.Skill15_A];
const RES = {
  [SkillRes.Normal]: SkillFuncResInit.Create(),
  [SkillRes.ShengGuangZhiLi]: SkillFuncResUnlock.Create(LIGHT),
};
/**
 * Bounds the repeats of wasted draws, so the loop for blessings ends even when no hero is left to
 * bless.
 */
const MOST_DRAWS = 10;
/** Seconds from the first light of a judgement to its blow. */
const JUDGEMENT_DELAY = 0.5;

/** Hero 38: a hammer on all around it, blessings for others, and for the blows of all copies a judgement. */
export class TieChuiLanControl extends PlantControl {
  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;
  /** Blows since the last pillar of light. */
  override kept = { attackTimes: 0 };

  override OnFightStart(): void {
    // In the next step: the battle is saved in this one, and must draw the same heroes when it is taken up again.
    this.after(0, () => this.PlayZhuFu());
  }

  override DefaultSkillAction(): void {
    this.PlayNormalSkill();
    // Raised before the pillar is considered, so the present blow already counts.
    this.kept.attackTimes += 1;
    this.PlayShengGuangZhiLi();
    // Counted in skillBuff rather than in kept, because the blows of the other copies lead to the
    // same judgement.
    if (reached(this.skillBuff, 'otherValue', this.entry(Id.Skill7)?.pram1)) this.PlayShengGuangShenPanBefore();
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    eachOnce(event, (monster) => this.OnHitMonster(monster));
  }

  private PlayNormalSkill(): void {
    this.launch(SkillRes.Normal, { size: this.skillBuff.attackRangeScale });
    this.sound(AudioTag.tiechuilan);
  }

  private OnHitMonster(monster: MonsterObj): void {
    const bleeding = monster.HasBuff(MonsterObjBuffType.LiuXue) ? this.value(ON_BLEEDING) : 0;
    // The bonuses add up and do not multiply: 50 for bleeding, 20 for weight and 10 for speed give
    // 180 percent.
    this.hurt(monster, this.percent(100 + bleeding + this.stacked(HEAVIER) + this.momentum));
  }

  /** Percent more damage for attacking faster. */
  private get momentum(): number {
    const row = this.entry(Id.Skill10);
    if (!row) return 0;
    const { battleInfo, skillBuff, hero } = this;
    const faster = battleInfo.skillAttri.attackSpeedPercent + skillBuff.attackSpeed + hero.LocalAttriBuff.attackSpeed;
    // Full steps count: 0.35 faster with pram1 of 10 and pram2 of 5 is 3 steps, so 15 percent. The
    // tiny addend guards against rounding, as 100 * 0.29 comes out just under 29 and would lose a
    // step.
    return Math.floor((100 * faster) / row.pram1 + 1e-6) * row.pram2;
  }

  private PlayZhuFu(): void {
    const row = this.entry(BLESSING);
    if (!row) return;
    this.show(SceneEffectConfig.GuangMingZhuFu, this.here);
    const buffType = HeroObjBuffType.GuangMingZhuFu;
    // A draw that finds no hero, or one already blessed, buys another while draws is below the
    // cap. With pram1 of 2 there are at most 10 draws; from 10 upwards none is added.
    for (let draw = 0, draws = row.pram1; draw < draws; draw++) {
      const hero = this.scene.GetRandomHero(undefined, true, 1);
      // The test for the buff keeps one hero from holding two blessings. It does not run out by
      // time, and 20 in the row becomes a share of 0.2.
      if (hero && !hero.HasBuff(buffType)) hero.AddBuff({ buffType, time: Infinity, p1: row.pram2 / 100 });
      else if (draws < MOST_DRAWS) draws += 1;
    }
  }

  private PlayShengGuangZhiLi(): void {
    const row = this.entry(LIGHT);
    // The count must exceed pram1: with 3 in the row, the pillar comes at the fourth blow.
    if (!row || this.kept.attackTimes <= row.pram1) return;
    const [target] = this.GetRoundMonsters(1, this.here);
    // Leaves before the reset, so with nobody near the count stands and the next blow tries again.
    if (!target) return;
    this.kept.attackTimes = 0;
    // Hands on the row that was read at the cast, so damage and base stun do not change while the
    // pillar strikes.
    this.sweep(SkillRes.ShengGuangZhiLi, { at: target.worldPosition }, (one) => this.OnShengGuangZhiLiHit(one, row));
  }

  private OnShengGuangZhiLiHit(monster: MonsterObj, { pram2, pram3 }: CfgSkillData): void {
    this.sound(AudioTag.shenpan);
    this.hurt(monster, this.percent(pram2));
    monster.AddBuff(XuanYunBuff.CreateData(this.hero, pram3 + this.stacked(Id.Skill3)));
  }

  private PlayShengGuangShenPanBefore(): void {
    // The judgement uses the leader's hero and entries, not those of the copy whose blow completed
    // the count. Without a leader nothing happens.
    this.leader(TieChuiLanControl)?.PlayShengGuangShenPan();
  }

  private PlayShengGuangShenPan(): void {
    const { Root } = this.scene;
    // Shown at the root of the scene, not at the plant, as the blow falls on the whole field.
    this.show(SceneEffectConfig.ShengGuangShenPan, { x: Root.worldX, y: Root.worldY });
    this.after(JUDGEMENT_DELAY, () => {
      // Worked out after the delay, as is the list of monsters, so one that arrives within that
      // half second is struck too.
      const damage = this.percent(this.entry(Id.Skill7)?.pram2 ?? 0);
      for (const monster of this.monsters) {
        // The limit itself is included here: a value of 15 executes at exactly 0.15 as well.
        if (monster.hpProgress <= this.value(Id.Skill11) / 100) monster.ZhanSha(this.hero);
        else this.hurt(monster, damage);
      }
    });
  }
}

registerHeroControl(38, TieChuiLanControl);
