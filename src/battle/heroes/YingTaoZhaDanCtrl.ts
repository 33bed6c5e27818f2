/*
 * Throws cherries in the direction of the monster that last entered the range; where a cherry
 * stops, a blast is launched, and it is the blast that hurts. OnHitEvent therefore only counts the
 * hit and stops the cherry. The count is spent by SkillShootEnemyBefore on homing missiles, which
 * blast where they hit. Apart from the attacks, Run measures the time between rows of mines, which
 * deal a percentage of their own instead of GetTotalAttackValue.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import type { Vec } from '../../engine/geometry';
import { distance } from '../../engine/math';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { ZuoShaoBuff } from '../fight/monsterBuffs/wounds';
import type { MonsterObj } from '../fight/MonsterObj';
import { SkillShoot } from '../fight/motions/SkillShoot';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { FIGHT_CELL_WIDTH } from '../state/BattleConst';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { DUE, inRow, reached } from './shared/counts';
import { eachOnce, motion, placeOf } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Cherry Popper, beside the bomb and the blast that its row names. */
export enum YingTaoZhaDanRes {
  Daodan = 'daodan_1',
  DaodanBomb = 'daodan_bomb_1',
  ZaDan3 = 'yingtaozhadan_3',
  DiLei = 'yingtaodilei',
}

const Id = HeroSkillId.YingTaoZhaDan;
const Res = YingTaoZhaDanRes;
const RES = {
  [Res.Daodan]: SkillFuncResUnlock.Create(Id.ShootEnemy),
  [Res.DaodanBomb]: SkillFuncResUnlock.Create(Id.ShootEnemy),
  [Res.ZaDan3]: SkillFuncResUnlock.Create(Id.Skill8),
  [Res.DiLei]: SkillFuncResUnlock.Create(Id.Skill9),
};
/** Mines lie so many cells in front of it, give or take some pixels. */
const MINES_AHEAD = 2;
const jitter = (): number => MathHelper.GetRandomNum(-10, 10);
const anyWay = (): number => MathHelper.GetRandomNum(-100, 100) / 100;

/** Hero 5: throws cherries that explode at the first monster, or where they land. */
export class YingTaoZhaDanCtrl extends PlantControl {
  shootDir: Vec = { x: 0, y: 1 };
  /** Seconds since the last row of mines. */
  _skill9Time = DUE;
  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;
  /** Cherries that have hit since the last missiles. */
  override kept = { hit_times: 0 };

  override get shootEffectPath(): string {
    return this.has(Id.Skill8) ? this.skillAssetPath(Res.ZaDan3) : super.shootEffectPath;
  }

  override Init(): void {
    this.RegisterSkill(SkillPlayType.Before, Id.ThreeBomb, () => this.SkillTwreeBombBefore());
    this.RegisterSkill(SkillPlayType.Before, Id.ShootEnemy, (row) => this.SkillShootEnemyBefore(row));
  }

  override OnFightStart(): void {
    // Set back to its initial value, so that no waiting time is carried over from the last fight.
    // The hits in kept are left as they are.
    this._skill9Time = DUE;
  }

  override OnMonsterEnter({ worldPosition: to }: MonsterObj): void {
    const { x, y } = this.here;
    // A monster 30 to the right and 40 up gives a length of 50 and the direction 0.6, 0.8. The 1
    // steps in when both stand on the same spot, where 0 would be divided by 0.
    const length = distance(x, y, to.x, to.y) || 1;
    this.shootDir = { x: (to.x - x) / length, y: (to.y - y) / length };
  }

  override DefaultSkillAction(): void {
    this.throwBomb(this.shootDir);
  }

  override Run(dt: number): void {
    const row = this.entry(Id.Skill9);
    // Time is added only while the entry is held, because the check for the row comes first.
    if (row && reached(this, '_skill9Time', row.pram1, dt)) this.PlayDiLei(row);
  }

  override OnHitEvent({ skillFunc }: SkillColliderEvent): void {
    this.kept.hit_times += 1;
    // Stopping leads to the onStop given in throwBomb, so a cherry that hits and one that lands
    // explode by the same path.
    this.StopSkill(skillFunc);
  }

  override GetTotalAttackValue(monster: MonsterObj): number {
    const isWeak = monster.HasBuff(MonsterObjBuffType.ZhuoShao) || monster.HasBuff(MonsterObjBuffType.BingDong);
    // A monster that both burns and is frozen gets the bonus once. With values of 20 and 30, extra
    // is 50 against it and 30 against a monster that is neither.
    const extra = (isWeak ? this.value(Id.HitZhuoshaoBingdong) : 0) + this.value(Id.DamZhuoShao);
    return this.CalculateAttackValue(extra / 100, this.has(Id.Skill8) ? 3 : 1);
  }

  private throwBomb(direction: Vec): void {
    this.shoot({
      setup: (bomb) => (motion(bomb, SkillShoot).shootDir = direction),
      onStop: (at) => this.OnSkillStop(at),
    });
  }

  private OnSkillStop(at: Vec): void {
    const path = this.hitEffectPath;
    const size = 1 + this.value(Id.AddBombRange) / 100;
    if (path) this.launchPath(path, { at, size, onHit: (event) => this.OnBombHitEvent(event) });
  }

  private OnBombHitEvent(event: SkillColliderEvent): void {
    const burn = this.entry(Id.BuffZhuoshao);
    const heat = this.percent(100 + this.value(Id.AddAttack));
    eachOnce(event, (monster) => {
      // The burn is added before the damage is worked out, so that GetTotalAttackValue can already
      // find the monster burning. With pram2 of 10 it is given a tenth of heat.
      if (burn) monster.AddBuff(ZuoShaoBuff.CreateData(this.hero, burn.pram1, (heat * burn.pram2) / 100));
      this.hurt(monster, this.GetTotalAttackValue(monster));
    });
    this.sound(AudioTag.yingtaobaozha);
  }

  private SkillTwreeBombBefore(): void {
    // Together with the aimed cherry these make three. Their directions ignore shootDir and,
    // unlike it, are not brought to length 1.
    for (let i = 0; i < 2; i++) this.throwBomb({ x: anyWay(), y: anyWay() });
  }

  private SkillShootEnemyBefore({ pram1, pram2, pram3 }: CfgSkillData): void {
    if (!reached(this.kept, 'hit_times', pram1, 0)) return;
    // With pram2 of 2 and pram3 of 3, six missiles start in one go.
    for (let i = 0; i < pram2 * pram3; i++) this.homing(Res.Daodan, (_, at) => this.DaoDanHitEvent(at));
  }

  private DaoDanHitEvent(at: Vec): void {
    this.sweep(Res.DaodanBomb, { at }, (monster) => this.hurt(monster, this.GetTotalAttackValue(monster)));
  }

  private PlayDiLei({ pram2: count, pram3: percent }: CfgSkillData): void {
    const onHit = (event: SkillColliderEvent): void => {
      // The place is read while the mine is still there. StopSkill comes after the damage, so that
      // everybody in this hit event is hurt before the mine is gone.
      this.show(SceneEffectConfig.DiLeiBaoZa, placeOf(event.skillFunc));
      eachOnce(event, (monster) => this.hurt(monster, this.percent(percent)));
      this.StopSkill(event.skillFunc);
      this.sound(AudioTag.yingtaobaozha);
    };
    const { x, y } = this.here;
    for (const dx of inRow(count, FIGHT_CELL_WIDTH)) {
      const at = { x: x + dx + jitter(), y: y + MINES_AHEAD * FIGHT_CELL_WIDTH + jitter() };
      this.launch(Res.DiLei, { at, onHit, ground: true });
    }
  }
}

registerHeroControl(5, YingTaoZhaDanCtrl);
