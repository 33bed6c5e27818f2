/*
 * Raises one or more spouts at the place of a single monster per attack, and by chance sends huge
 * waves. Spouts report to OnHitEvent and waves to a callback of their own, but both deal their
 * damage through GongJiSkillAction, so a burning monster can give off steam under either. The
 * class keeps no counters between attacks: numbers, sizes and bonuses are looked up in the entries
 * when they are needed.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { BattleDynamicHelper } from '../fight/BattleDynamicHelper';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { JiTuiBuff } from '../fight/monsterBuffs/JiTuiBuff';
import type { MonsterObj } from '../fight/MonsterObj';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { eachOnce, firstOnce } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The entries that Cattail Cat looks up. Those that end in `_A` are the stronger forms of those without it. */
export enum SkillIdType {
  skill1 = 255,
  skill2 = 256,
  skill3 = 257,
  skill4 = 258,
  skill5 = 259,
  skill6 = 260,
  skill7 = 261,
  skill8 = 390,
  skill9 = 391,
  skill10 = 442,
  skill11 = 612,
  skill12 = 613,
  skill13 = 614,
  skill14 = 615,
  skill11_A = 727,
  skill12_A = 728,
  skill13_A = 729,
  skill14_A = 730,
}

/** The skill objects of Cattail Cat. */
export enum XiangPuMaoRes {
  Normal = 'xiangpumao_1',
  JuLang = 'xiangpumao_julang',
}

const Id = SkillIdType;
const MORE_SPOUTS = [Id.skill1, Id.skill11, Id.skill11_A];
/**
 * Used in two ways: holding one of them doubles the size of a spout, and their value is a damage
 * percentage for spouts and waves alike.
 */
const LARGE = [Id.skill5, Id.skill13, Id.skill13_A];
const STRONGER_STEAM = [Id.skill10, Id.skill14, Id.skill14_A];
const RES = {
  [XiangPuMaoRes.Normal]: SkillFuncResInit.Create(),
  [XiangPuMaoRes.JuLang]: SkillFuncResUnlock.Create(Id.skill7),
};
const PUSH_TIME = 0.15;

/** Hero 30: spouts of water under the monster that came first, wherever that stands. */
export class XiangPuMaoControl extends PlantControl {
  override attackRange = new HeroAttackRange(5, 5);
  override skillFuncRes = RES;

  get playCount(): number {
    return 1 + this.value(MORE_SPOUTS);
  }

  override Init(): void {
    this.RegisterSkill(SkillPlayType.Before, Id.skill7, (row) => this.SkillAction7(row));
  }

  override DefaultSkillAction(): void {
    const monster = BattleDynamicHelper.FindPosRandomMonster(this.here, undefined, this.hero.tag);
    // The spouts of one attack all aim at this monster's place. Without a monster none rises,
    // though the sound still plays.
    if (monster) for (let i = 0; i < this.playCount; i++) this.ZhaoHuanShuiZhu(monster.worldPosition);
    this.sound(AudioTag.xiangpumao);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    const hitsAll = this.has(Id.skill8);
    // Without skill8 the collision check is switched off at the first hit event, so that monsters
    // which walk in later are spared. With skill8 it stays on.
    event.skillFunc.isCheckCollider = hitsAll;
    (hitsAll ? eachOnce : firstOnce)(event, (monster) => this.GongJiSkillAction(monster));
  }

  private ZhaoHuanShuiZhu(at: Vec): void {
    this.launch(XiangPuMaoRes.Normal, { at, size: this.has(LARGE) ? 2 : 1 });
  }

  private GongJiSkillAction(monster: MonsterObj): void {
    // The roll is made only for burning monsters, so the others give off no steam.
    const steam = monster.HasBuff(MonsterObjBuffType.ZhuoShao) ? this.lucky(Id.skill2) : null;
    if (steam) {
      this.show(SceneEffectConfig.XiangPuMaoShuiBao, monster.worldPosition);
      // With pram3 of 80 and a bonus of 50 this is 1.5 times 80 percent, thus 120 percent. It is
      // worked out once and is the same for each monster around.
      const damage = this.percent(steam.pram3) * (1 + this.value(STRONGER_STEAM) / 100);
      for (const one of this.GetRoundMonsters(1, monster.centerWorldPos)) this.hurt(one, damage);
    }
    this.hurt(monster, this.CalculateAttackValue(this.value(LARGE) / 100));
  }

  /** Huge waves, one a second. */
  private SkillAction7({ pram1 }: CfgSkillData): void {
    if (!MathHelper.RandomResult(pram1)) return;
    // With pram1 of 3 the waves are given delays of 0, 1 and 2 seconds; without skill9 there is
    // one wave, with no delay.
    for (let k = 0; k < (this.entry(Id.skill9)?.pram1 ?? 1); k++) this.after(k, () => this.CreateJuLang());
  }

  private CreateJuLang(): void {
    const wash = (monster: MonsterObj): void => {
      // The push comes before the damage, so it is added even when the hit then kills.
      monster.AddBuff(JiTuiBuff.CreateData(this.hero, 1, PUSH_TIME));
      this.GongJiSkillAction(monster);
    };
    this.launch(XiangPuMaoRes.JuLang, { ground: true, onHit: (event) => firstOnce(event, wash) });
  }
}

registerHeroControl(30, XiangPuMaoControl);
