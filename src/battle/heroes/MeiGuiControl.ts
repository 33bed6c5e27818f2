/*
 * Throws roses that do no damage themselves: each monster struck sets off a burst, and the burst
 * does the harm. OnHitEvent launches the burst and applies rot, OnMonsterHit deals the damage, and
 * a kill there leads to onKill with its petals and guards. Two counters drive the larger effects:
 * the hero's own killCount for guards, and otherValue on skillBuff, which attacks raise and
 * MeiGuiYu checks for the rain.
 */
import type { CfgSkillData } from '../../core/config/rows';
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { BattleHarmShowIconType } from '../fight/BattleHarmShowIconType';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { ChanRaoBuff } from '../fight/monsterBuffs/holds';
import { YiShangBuff } from '../fight/monsterBuffs/marks';
import { FuBaiBuff } from '../fight/monsterBuffs/wounds';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { FIGHT_CELL_WIDTH, ZHONG_JI_SCALE } from '../state/BattleConst';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { reached } from './shared/counts';
import { eachOnce, pierce } from './shared/hits';
import { ColumnControl } from './shared/PlantControl';

/** The skill objects of Lady Rose. */
export enum SkillRes {
  Normal = 'meigui_1',
  Hit = 'meigui_hit_1',
  HuaBan = 'meiguihuaban',
  DefSkill = 'meigui_shouhu',
}

const Id = HeroSkillId.MeiGui;
const ROT = [Id.Skill1, Id.Skill11, Id.Skill11_A];
const STRONGER_ROT = [Id.Skill8, Id.Skill13, Id.Skill13_A];
const RAIN = [Id.Skill10, Id.Skill14, Id.Skill14_A];
const RES = {
  [SkillRes.Normal]: SkillFuncResInit.Create(),
  [SkillRes.Hit]: SkillFuncResInit.Create(),
  [SkillRes.HuaBan]: SkillFuncResUnlock.Create([Id.Skill5, Id.Skill12, Id.Skill12_A]),
  [SkillRes.DefSkill]: SkillFuncResUnlock.Create(Id.Skill7),
};
const ENTANGLE_TIME = 1;

/** Hero 37: roses along its column that burst into petals. All copies count their attacks towards a rain of roses. */
export class MeiGuiControl extends ColumnControl {
  /** Kills since the last guards, in this fight. */
  killCount = 0;
  override attackRange = new HeroAttackRange(0.8, 20);
  override skillFuncRes = RES;

  get jianseScale(): number {
    // Percent to factor: a stacked value of 30 makes the burst 1.3 times as large, and 0 leaves it
    // as it is.
    return 1 + this.stacked(Id.Skill4) / 100;
  }

  override Init(): void {
    // The three ids are registered one by one, and the handler takes its numbers from the row it
    // is given, so it need not know which of them is active.
    for (const id of RAIN) this.RegisterSkill(SkillPlayType.Before, id, (row) => this.MeiGuiYu(row));
  }

  override OnFightStart(): void {
    // Without this, kills left over from one fight would bring the guards early in the next.
    this.killCount = 0;
  }

  override DefaultSkillAction(): void {
    this.launch(SkillRes.Normal, { angle: this.angleNum, hp: 1 });
    this.sound(AudioTag.meiguifashi);
    // This counter sits on skillBuff and not on the hero, which is how the copies come to share
    // it; killCount above belongs to one hero.
    this.skillBuff.otherValue += 1;
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    pierce(event, (monster) => {
      const at = monster.worldPosition;
      // The burst has its own onHit, so its hits do not come back to OnHitEvent and cannot set off
      // further bursts.
      this.launch(SkillRes.Hit, { at, size: this.jianseScale, onHit: (burst) => this.OnBombHitEvent(burst) });
      const rot = this.entry(ROT);
      // Rot goes to the monster that the rose touched, not to the others in the burst. Its time is
      // pram1 plus the stacked SKill6, so 3 and 2 give 5.
      if (rot) this.AddMonsterFuBai(monster, this.percent(rot.pram2), rot.pram1 + this.stacked(Id.SKill6));
    });
  }

  private MeiGuiYu({ pram1, pram2, pram3 }: CfgSkillData): void {
    // DefaultSkillAction has already raised the count, hence the 0 as last argument here, where
    // the other call of reached leaves that argument out.
    if (!reached(this.skillBuff, 'otherValue', pram1, 0)) return;
    const damage = this.percent(pram2);
    // The rain has no range test: it goes through the whole of monsters, and each one also gets
    // the YiShang mark for pram3.
    for (const monster of this.monsters) {
      this.hurt(monster, damage);
      monster.AddBuff(YiShangBuff.CrateData(this.hero, pram3, MonterBuff.DefaultPer));
    }
    this.show(SceneEffectConfig.MeiGuiHuaYu, this.middle);
  }

  private AddMonsterFuBai(monster: MonsterObj, damage: number, time: number): void {
    const factor = this.entry(STRONGER_ROT);
    // Set before the buff is added, and assigned instead of multiplied, so that repeated hits do
    // not pile up: a pram1 of 150 gives 1.5 however often this runs.
    if (factor) this.skillBuff.fubaiScale = factor.pram1 / 100;
    monster.AddBuff(FuBaiBuff.CrateData(this.hero, time, damage));
  }

  private AddMonsterCanRao(monster: MonsterObj): void {
    monster.AddBuff(ChanRaoBuff.CreateData(this.hero, ENTANGLE_TIME));
  }

  private OnBombHitEvent(event: SkillColliderEvent): void {
    eachOnce(event, (monster) => this.OnMonsterHit(monster));
  }

  private OnMonsterHit(monster: MonsterObj): void {
    // Taken before the damage, since a kill needs the place for its petals.
    const at = monster.worldPosition;
    // One roll decides both the damage scale and the icon, so the two cannot disagree.
    const isHeavy = this.lucky(Id.Skill2) !== null;
    const damage = this.CalculateAttackValue(0, isHeavy ? ZHONG_JI_SCALE : 1);
    // A kill and the entangling roll exclude each other: only a monster that survives the burst
    // can be entangled.
    if (this.hurt(monster, damage, isHeavy ? BattleHarmShowIconType.zhongji : undefined)) this.onKill(at);
    else if (this.lucky(Id.Skill9)) this.AddMonsterCanRao(monster);
  }

  private onKill(at: Vec): void {
    const petals = this.lucky(Id.Skill5);
    // The row of the successful roll is kept for the hits to come, so the petals do not roll again
    // for each monster they touch.
    if (petals) this.sweep(SkillRes.HuaBan, { at, ground: true }, (monster) => this.OnHuaBanHit(monster, petals));
    const guards = this.entry(Id.Skill7);
    if (reached(this, 'killCount', guards?.pram1)) this.PlayDefSkill(guards?.pram2 ?? 0);
  }

  private OnHuaBanHit(monster: MonsterObj, { pram2, pram3 }: CfgSkillData): void {
    // Petals hurt through a DeductHp buff and not through hurt, so this method never reaches
    // onKill.
    monster.AddBuff({ buffType: MonsterObjBuffType.DeductHp, hero: this.hero, time: pram3, p1: this.percent(pram2) });
  }

  private PlayDefSkill(count: number): void {
    // pram2 of the entry sets how many guards there are, on a circle one cell in radius.
    const circle = { count, radius: FIGHT_CELL_WIDTH, rounds: 6 };
    this.guards(this.skillAssetPath(SkillRes.DefSkill), circle, (monster) => this.OnDefHitEvent(monster));
  }

  private OnDefHitEvent(monster: MonsterObj): void {
    // Twice the attack value. The result of hurt is dropped, so kills by the guards do not count
    // towards the next guards.
    this.hurt(monster, this.CalculateAttackValue(0, 2));
  }
}

registerHeroControl(37, MeiGuiControl);
