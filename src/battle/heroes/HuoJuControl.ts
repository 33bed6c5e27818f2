/*
 * Strengthens neighbouring heroes and weakens monsters instead of attacking. Each neighbour has a
 * buff record in heroBuffData, which is refilled in place when an entry changes the numbers. The
 * glow consists of one or two held areas whose monsters are tracked by damAddMonsters; entry
 * changes may end the areas, and Run lays them again. A separate aura marks monsters once per
 * attack, with hitExcludeMons as its memory. What was given to heroes and the areas are taken back
 * at the end of the fight.
 */
import type { HeroObj } from '../board/HeroObj';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { H_HuoJuBuff } from '../fight/heroBuffs/boosts';
import { YiShangBuff } from '../fight/monsterBuffs/marks';
import { HuoJuJianSuBuff } from '../fight/monsterBuffs/strongest';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import { SkillRange } from '../fight/motions/SkillRange';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import type { SkillFunc } from '../fight/SkillFunc';
import { SkillFuncResInit } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType } from '../state/BattleEnums';
import type { HeroBuffData } from '../state/buffs';
import { HeroSkillId } from './HeroSkillId';
import { reached } from './shared/counts';
import { HeldSkill, motion } from './shared/hits';
import { Influence } from './shared/Influence';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Torch Lily. */
export enum HuoJuRes {
  DamAddRow = 'huoju_damadd_1',
  DamAddCol = 'huoju_damadd_2',
  DamAddRect = 'huoju_damadd_3',
  YiShang = 'huoju_yishang',
}

const Id = HeroSkillId.HuoJu;
/**
 * Built from the enum, so a new name there is registered without a change here.
 */
const RES = Object.fromEntries(Object.values(HuoJuRes).map((name) => [name, SkillFuncResInit.Create()]));
/** Share of their interval that its neighbours save without entries. */
const SPEED = 0.33;

class Copies {
  /** Torches that have been counted towards the next heal. */
  huojuNum = 0;
}

/** Hero 31: attacks nobody. Its neighbours hit harder and faster, and its glow weakens monsters. */
export class HuoJuControl extends PlantControl {
  override attackRange = new HeroAttackRange(20, 20);
  override skillFuncRes = RES;
  /** What it has given to each neighbour. */
  private readonly heroBuffData = new Map<HeroObj, HeroBuffData>();
  /** Who stands in its glow. */
  private readonly damAddMonsters = new Influence(
    (monster) => this.applySkillSpeedDown(monster),
    (monster) => monster.RemoveBuffByHero(this.hero, MonsterObjBuffType.HuoJuJianSu),
  );
  /**
   * Empty means that the glow has to be laid; flushDamAddSkillFunc fills it and endAreas empties
   * it.
   */
  private areas: HeldSkill[] = [];
  /**
   * Kept apart from `areas`, so endAreas does not touch the aura when the glow changes shape.
   */
  private readonly yishangBuffFunc = new HeldSkill();
  /** Whom the aura has marked since the last attack, by `objId`. */
  private readonly hitExcludeMons = new Set<number>();

  override OnFightStart(): void {
    const { fight } = this;
    this.flushHeroBuffState();
    this.flushDamAddSkillFunc();
    fight.onEntry([Id.BuffScope], () => this.onBuffScopeSkillChange());
    // These entries change numbers but not who is a neighbour, so refilling the existing records
    // is enough.
    fight.onEntry([Id.BuffAtk, Id.BuffSpeed, Id.BuffPower, Id.BuffPower2, Id.NumGain], () => this.flushHeroBuffAttri());
    fight.onEntry([Id.DamAdd], () => this.applySkillDamAdd());
    fight.onEntry([Id.SpeedDown], () => this.onSpeedDownSkillChange());
    fight.atEnd(() => {
      this.endAreas();
      // Buffs are removed by record, so the map has to keep the very records that were given out
      // until this point.
      for (const [hero, record] of this.heroBuffData) hero.RemoveBuffByData(record);
      this.heroBuffData.clear();
    });
  }

  override DefaultSkillAction(): void {
    // Forgetting the marked monsters at each attack lets the aura mark them again, once per attack
    // interval.
    this.hitExcludeMons.clear();
  }

  override OnMonsterEnter(): void {
    // The aura is laid as monsters enter, and one that is still held is not laid twice.
    this.addYiShangBuffFunc();
  }

  /** Areas cannot be laid at the moment when an entry is picked: the battle may still be paused. */
  override Run(): void {
    // Costs little in most frames, as it returns at once while areas exist or neither entry is
    // there.
    this.flushDamAddSkillFunc();
  }

  override OnHitEvent({ objs }: SkillColliderEvent): void {
    for (const monster of objs) {
      // The aura can report the same monster repeatedly; without this test each report would add
      // another buff.
      if (this.hitExcludeMons.has(monster.objId)) continue;
      this.hitExcludeMons.add(monster.objId);
      monster.AddBuff(YiShangBuff.CrateData(this.hero, this.value(Id.YiShangBuff), MonterBuff.DefaultPer));
    }
  }

  override OnFightEnd(): void {
    const row = this.entry(Id.HpRecover);
    // The copies add to one shared count. With a pram1 of 3, the third torch counted brings the
    // heal, and the others bring none.
    if (row && reached(this.shared(Copies), 'huojuNum', row.pram1)) this.battleInfo.AddHP(row.pram2);
  }

  private onBuffScopeSkillChange(): void {
    this.flushHeroBuffState();
    // The glow changes from two strips to one rectangle. Ending the old areas is enough, since the
    // next Run finds none and lays the new shape.
    this.endAreas();
  }

  private onSpeedDownSkillChange(): void {
    // The slowdown is otherwise applied on entering the glow, so monsters already inside need it
    // applied here.
    for (const monster of this.damAddMonsters.monsters) this.applySkillSpeedDown(monster);
  }

  private addYiShangBuffFunc(): void {
    if (!this.has(Id.YiShangBuff) || this.yishangBuffFunc.skill) return;
    this.launch(HuoJuRes.YiShang, { ground: true, setup: (aura) => this.yishangBuffFunc.hold(aura) });
  }

  /** Torches do not strengthen torches. */
  private get neighbours(): HeroObj[] {
    const { i, j, data } = this.hero;
    const corners = this.has(Id.BuffScope);
    return this.GetRoundHeros(1).filter(
      (one) => one.data.hero_id !== data.hero_id && (corners || one.i === i || one.j === j),
    );
  }

  private flushHeroBuffState(): void {
    const { neighbours, heroBuffData } = this;
    // Heroes who are no longer neighbours lose their buff first. Deleting the current key while
    // iterating over a Map is well defined.
    for (const [hero, record] of heroBuffData) {
      if (neighbours.includes(hero)) continue;
      hero.RemoveBuffByData(record);
      heroBuffData.delete(hero);
    }
    for (const hero of neighbours) {
      // A known neighbour keeps its record, so that it can still be removed later. The zeros of a
      // new one are overwritten by flushHeroBuffData before AddBuff sees them.
      const record = heroBuffData.get(hero) ?? H_HuoJuBuff.CrateData(0, 0, hero);
      heroBuffData.set(hero, record);
      hero.AddBuff(this.flushHeroBuffData(record));
    }
  }

  private flushHeroBuffAttri(): void {
    // Changes the records in place and adds no buffs, which relies on the heroes using these same
    // objects.
    for (const record of this.heroBuffData.values()) this.flushHeroBuffData(record);
  }

  private flushHeroBuffData(record: HeroBuffData): HeroBuffData {
    // An att of 100, coefficients of 2 and a power of 1.4 give 280. Without a config row the
    // attack share is 0.
    const attack = (this.hero.attriCfg?.att ?? 0) * this.hero.data.coefficients * this.power;
    // BuffSpeed stacks are percentage points on top of SPEED: 10 stacked gives 0.33 + 0.10 = 0.43.
    H_HuoJuBuff.FlushAttri(record, attack, SPEED + this.stacked(Id.BuffSpeed) / 100);
    return record;
  }

  /** Its neighbours gain so many times its own attack. */
  private get power(): number {
    // BuffPower replaces the basic 100, and BuffPower2 has no effect without it.
    const base = this.has(Id.BuffPower) ? this.value([Id.BuffPower, Id.BuffPower2]) : 100;
    // A base of 100, 20 from BuffAtk and 2 copies at 10 each add up to 140, so the factor is 1.4.
    return (base + this.stacked(Id.BuffAtk) + this.fightingCopies * this.value(Id.NumGain)) / 100;
  }

  private flushDamAddSkillFunc(): void {
    if (this.areas.length > 0 || !this.has([Id.DamAdd, Id.SpeedDown])) return;
    // The glow's effect is set before the areas are laid, so that it is in place for the first
    // monsters inside.
    this.applySkillDamAdd();
    const setup = (skill: SkillFunc): void => {
      const held = new HeldSkill();
      held.hold(skill);
      // Filling the list here is what stops the next Run from laying the same areas again.
      this.areas.push(held);
      this.damAddMonsters.follow(motion(skill, SkillRange));
      // The area gets no hit handler; its monsters are followed through damAddMonsters, and
      // marking is left to the aura.
      skill.OnHit(undefined);
    };
    const shapes = this.has(Id.BuffScope) ? [HuoJuRes.DamAddRect] : [HuoJuRes.DamAddRow, HuoJuRes.DamAddCol];
    for (const shape of shapes) this.launch(shape, { ground: true, setup });
  }

  private endAreas(): void {
    // Takes the effects off the monsters before the areas that tracked them are stopped.
    this.damAddMonsters.clear();
    for (const area of this.areas) area.stop();
    this.areas = [];
  }

  private applySkillDamAdd(): void {
    // A stacked 25 becomes 0.25. With only SpeedDown picked, the stack of DamAdd decides the scale
    // all the same.
    this.damAddMonsters.set({ damgeScale: this.stacked(Id.DamAdd) / 100 });
  }

  private applySkillSpeedDown(monster: MonsterObj): void {
    // Needed because monsters also enter a glow that was laid for DamAdd alone.
    if (this.has(Id.SpeedDown)) HuoJuJianSuBuff.FlushData(monster, this.hero, this.stacked(Id.SpeedDown));
  }
}

registerHeroControl(31, HuoJuControl);
