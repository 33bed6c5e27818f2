import type { CfgSkillData } from '../../../core/config/rows';
import { MathHelper } from '../../../core/util/MathHelper';
import type { Vec } from '../../../engine/geometry';
import { AudioManager } from '../../../ui/audio/AudioManager';
import type { AudioTag } from '../../../ui/audio/AudioTag';
import { BattleDynamicHelper } from '../../fight/BattleDynamicHelper';
import type { BattleHarmShowIconType } from '../../fight/BattleHarmShowIconType';
import { HeroControl } from '../../fight/HeroControl';
import type { MonsterObj } from '../../fight/MonsterObj';
import { SkillHover } from '../../fight/motions/SkillHover';
import { SceneEffect } from '../../fight/SceneEffect';
import type { SceneEffectCfg } from '../../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../../fight/SkillColliderEvent';
import type { SkillFunc } from '../../fight/SkillFunc';
import { around } from './counts';
import { angleTo, eachOnce, motion, pierce, placeOf } from './hits';

/** An entry's id, or the ids of an entry and its later forms: of those the last that is owned counts. */
export type Entry = number | readonly number[];

/** How a skill object starts. Without anything: at the plant, upwards, and its hits come to `OnHitEvent`. */
export interface Launch {
  /** In the world. */
  at?: Readonly<Vec>;
  /** Pixels beside the plant. */
  dx?: number;
  /** Counter-clockwise; 0 is up the field. */
  angle?: number;
  size?: number;
  /** So many monsters it may hit, for `pierce`. */
  hp?: number;
  /** It lies under the monsters. */
  ground?: boolean;
  onHit?: (event: SkillColliderEvent) => void;
  /** With where it has ended. */
  onStop?: (at: Vec) => void;
  /** Last of all, before it starts. */
  setup?: (skill: SkillFunc) => void;
}

/** Seconds until a plant that has strikes left looks again for somebody to strike. */
const AGAIN = 0.2;
/** For `GetHeroCount`: every stage but that of seedlings. */
const FIGHTERS = -2;
/** Seconds that a guard needs for a round. */
const GUARD_ROUND = 4;

/** What plants do in the same way: read their entries, find monsters of their own side, and let things fly. */
export abstract class PlantControl extends HeroControl {
  // Entries

  protected entry(entry: Entry): CfgSkillData | null {
    return typeof entry === 'number' ? this.GetHasSkill(entry) : this.GetGoodSkill(...entry);
  }

  protected has(entry: Entry): boolean {
    return this.entry(entry) !== null;
  }

  /** `pram1`, or 0 when it is not owned. */
  protected value(entry: Entry): number {
    return this.entry(entry)?.pram1 ?? 0;
  }

  /** `pram1` for each time that it is owned. */
  protected stacked(entry: Entry): number {
    const row = this.entry(entry);
    return row ? row.pram1 * this.GetSkillCount(row) : 0;
  }

  /** `pram2` for every `pram1` of something that it has counted. */
  protected perStep(entry: Entry, count: number): number {
    const row = this.entry(entry);
    return row ? Math.floor(count / row.pram1) * row.pram2 : 0;
  }

  /** Its row, if it is owned and a roll with its `pram1` and `more` percent succeeds. */
  protected lucky(entry: Entry, more = 0): CfgSkillData | null {
    const row = this.entry(entry);
    return row && MathHelper.RandomResult(row.pram1 + more) ? row : null;
  }

  // Monsters

  /** A copy: they may die while it is walked. */
  protected get monsters(): MonsterObj[] {
    return [...this.scene.dynamic.monsters.values()];
  }

  protected closest(to: Readonly<Vec> = this.here, except?: readonly MonsterObj[]): MonsterObj | undefined {
    return BattleDynamicHelper.FindClosestMonster(to, except, this.hero.tag);
  }

  /** The nearest monster that a skill object has not hit yet. */
  protected nextFor(skill: SkillFunc): MonsterObj | undefined {
    return this.closest(placeOf(skill), skill.excludeObjs);
  }

  /** The rotation from the plant to a monster's middle; up the field without one. */
  protected aimAt(monster: MonsterObj | undefined): number {
    return monster ? angleTo(this.here, monster.centerWorldPos) : 0;
  }

  /** So many percent of its attack. */
  protected percent(percent: number): number {
    return this.CalculateAttackValue(0, percent / 100);
  }

  /** True when this very blow has killed the monster. Read its place and its buffs before. */
  protected hurt(monster: MonsterObj, damage: number, icon?: BattleHarmShowIconType): boolean {
    if (monster.IsDied()) return false;
    monster.DeductHp(this.hero, damage, icon);
    return monster.IsDied();
  }

  /** Strikes `count` times at who is within a cell. What is left over follows as soon as somebody is, in this fight. */
  protected strikeAround(count: number, strike: (monster: MonsterObj) => void, afterEachLook?: () => void): void {
    const near = this.GetRoundMonsters(1, this.here).slice(0, count);
    for (const monster of near) strike(monster);
    afterEachLook?.();
    if (near.length < count) this.after(AGAIN, () => this.strikeAround(count - near.length, strike, afterEachLook));
  }

  /** At once, and then every so many real seconds, `count` times in all. */
  protected repeat(count: number, every: number, act: () => void): void {
    act();
    for (let k = 1; k < count; k++) this.after(every * k, act);
  }

  // Skill objects

  /** One of `skillFuncRes`. */
  protected launch(res: string, how?: Launch): void {
    this.launchPath(this.skillAssetPath(res), how);
  }

  /** The shot that the hero's row names. */
  protected shoot(how?: Launch): void {
    this.launchPath(this.shootEffectPath, how);
  }

  protected launchPath(path: string, how: Launch = {}): void {
    if (!this.IsCanBattle()) return;
    const { at = this.here, dx = 0, onHit = (event) => this.OnHitEvent(event), onStop } = how;
    const start = (skill: SkillFunc): void => {
      skill.SetEulerAngle(how.angle ?? 0);
      skill.SetScale(how.size ?? 1);
      skill.hp = how.hp ?? Infinity;
      if (onStop) skill.OnStop(() => onStop(placeOf(skill)));
      how.setup?.(skill);
      this.PlaySkill(skill);
    };
    const layer = how.ground ? this.scene.BottomEffectRoot : undefined;
    this.CrateHitSkillFunc(path, { x: at.x + dx, y: at.y }, onHit, start, layer);
  }

  /** Something that does the same to everybody whom it touches, once. */
  protected sweep(res: string, how: Launch, visit: (monster: MonsterObj) => unknown): void {
    this.launch(res, { ...how, onHit: (event) => eachOnce(event, visit) });
  }

  /** A shot that sets out in any direction and passes all monsters but its target. It tells where it has met that. */
  protected homing(res: string, onTarget: (monster: MonsterObj, at: Vec) => void, at = this.here): void {
    const { locker } = this;
    const onHit = (event: SkillColliderEvent): void => {
      const target = locker.OnHitEvent(event);
      if (!target) return;
      const place = placeOf(event.skillFunc);
      locker.EndLock(event.skillFunc);
      this.StopSkill(event.skillFunc);
      onTarget(target, place);
    };
    const setup = (skill: SkillFunc): void => {
      skill.isTrueToTarget = true;
      locker.BeginLock(skill);
    };
    this.launch(res, { at, angle: MathHelper.GetRandomNum(0, 360), onHit, setup });
  }

  /** Guards that circle the plant, evenly spaced; each ends at the first monster that it meets. */
  protected guards(
    path: string,
    { count, radius, rounds, ...how }: Pick<Launch, 'onStop'> & { count: number; radius: number; rounds: number },
    visit: (monster: MonsterObj) => unknown,
  ): void {
    for (const angle of around(count)) {
      const circle = { height: radius, startAngle: angle + 360 / count, roundCount: rounds, playTime: GUARD_ROUND };
      const setup = (skill: SkillFunc): void => void Object.assign(motion(skill, SkillHover), circle);
      this.launchPath(path, { ...how, hp: 1, onHit: (event) => pierce(event, visit), setup });
    }
  }

  /** This hero's pieces of stage 1 and more, itself among them. */
  protected get fightingCopies(): number {
    return this.scene.GetHeroCount(this.heroData.hero_id, FIGHTERS);
  }

  /** The control of this hero's highest piece, which casts for all of them. */
  protected leader<T extends PlantControl>(kind: new () => T): T | undefined {
    const control = this.scene.GetMaxStageHero(this.heroData.hero_id)?.heroCtrl;
    // One that was put on the board in this very step cannot act yet.
    return control instanceof kind && control.hero ? control : undefined;
  }

  // For eye and ear

  /** The middle of its side's battlefield. */
  protected get middle(): Vec {
    const { node } = this.scene;
    return { x: node.worldX, y: node.worldY };
  }

  protected show(effect: SceneEffectCfg, at: Readonly<Vec>, under = this.scene.node): void {
    SceneEffect.Inst().Play(effect, under, at);
  }

  protected sound(tag: AudioTag): void {
    AudioManager.Inst().Play(tag);
  }
}

/** Shoots up its column, or down when the first monster in range is behind it. */
export abstract class ColumnControl extends PlantControl {
  angleNum = 0;

  override OnMonsterEnter(monster: MonsterObj): void {
    this.angleNum = this.columnAngle(monster);
  }
}
