/*
 * Plays a thrower whose hits end in doDamge, apart from the fear bomb, which only hands out a
 * buff. An attack launches one shot and raises atkCount; the registered skill reads that count and
 * sends a ring of knives once it is high enough. doDamge hurts and marks, and may then burst a
 * bomb, push the monster or set off the fear bomb. Both counters go back to zero in OnFightStart,
 * and Run only feeds the fear timer.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { JiTuiBuff } from '../fight/monsterBuffs/JiTuiBuff';
import { KongJuBuff } from '../fight/monsterBuffs/KongJuBuff';
import { YiShangBuff } from '../fight/monsterBuffs/marks';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { pierce } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Jester Bean. */
export enum CDXiaoChouRes {
  Normal1 = 'cdxiaochou_normal1',
  Normal2 = 'cdxiaochou_normal2',
  Normal3 = 'cdxiaochou_normal3',
  BombPoke = 'cdxiaochou_bombpoke',
  BombFeiDao = 'cdxiaochou_bombfeidao',
  KongJuBomb = 'cdxiaochou_kongjubomb',
}

const Id = HeroSkillId.CDXiaoChou;
const RES = {
  [CDXiaoChouRes.Normal1]: SkillFuncResInit.Create([
    { stage: 3, resName: CDXiaoChouRes.Normal2 },
    { stage: 5, resName: CDXiaoChouRes.Normal3 },
  ]),
  [CDXiaoChouRes.BombFeiDao]: SkillFuncResUnlock.Create(Id.BombFeiDao),
  [CDXiaoChouRes.BombPoke]: SkillFuncResUnlock.Create(Id.BombPoke),
  [CDXiaoChouRes.KongJuBomb]: SkillFuncResUnlock.Create(Id.KongJuBomb),
};
/** Seconds until the second ring of knives. */
const SECOND_RING = 0.2;

/** Hero 24: throws at the closest monster, and marks whom it hurts: they take more from everybody. */
export class CanDouXiaoChouControl extends PlantControl {
  /** Seconds between two fear bombs of one piece. */
  static readonly KongJuBombIntervel = 3;
  /** Marks that one piece may have on a monster. */
  static readonly YiShangBaseNum = 1;

  /** Attacks since the last ring of knives. */
  atkCount = 0;
  /**
   * Seconds since the last fear bomb or, before the first one, since the fight began.
   */
  kongjuBombTimer = 0;
  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;

  override Init(): void {
    this.RegisterSkill(SkillPlayType.Before, Id.BombFeiDao, (row) => this.SkillBombFeiDaoBefore(row));
  }

  override OnFightStart(): void {
    this.atkCount = 0;
    this.kongjuBombTimer = 0;
  }

  override DefaultSkillAction(): void {
    this.launch(CDXiaoChouRes.Normal1, { angle: this.aimAt(this.closest()), hp: 1 });
    this.atkCount += 1;
    this.sound(AudioTag.candou);
  }

  override Run(dt: number): void {
    this.kongjuBombTimer += dt;
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    pierce(event, (monster) => this.doDamge(monster));
  }

  private SkillBombFeiDaoBefore({ pram1 }: CfgSkillData): void {
    // The count has to go past pram1, not just reach it: with 5, a count of 5 still returns and 6
    // sends the ring.
    if (this.atkCount <= pram1) return;
    this.atkCount = 0;
    // A function because it may run twice. It reads this.here on each run, so the delayed ring
    // starts from where the piece is by then.
    const ring = (): void => this.sendBomb(CDXiaoChouRes.BombFeiDao, this.here, (one) => this.onBombFeiDaoHit(one));
    ring();
    if (this.has(Id.FeiDaoCount)) this.after(SECOND_RING, ring);
  }

  private doDamge(monster: MonsterObj, scale = 1): void {
    // Read before the hit, so that the bombs below still have a place if the monster dies of it.
    const at = monster.centerWorldPos;
    // Has to be asked before mark runs: a kill bursts only if the monster bore a mark from an
    // earlier hit, not through the one that this hit gives.
    const bursts = monster.HasBuff(MonsterObjBuffType.YiShang) && this.has(Id.BombPoke);
    const isKilled = this.hurt(monster, this.CalculateAttackValue(0, scale));
    this.mark(monster);
    if (isKilled && bursts) this.sendBomb(CDXiaoChouRes.BombPoke, at);
    const push = monster.HasBuff(MonsterObjBuffType.JinGu) ? this.entry(Id.JiTui) : null;
    if (push && MathHelper.RandomResult(this.stacked(Id.JiTui)))
      monster.AddBuff(JiTuiBuff.CreateData(this.hero, push.pram2));
    this.frighten(at);
  }

  private mark(monster: MonsterObj): void {
    const most = CanDouXiaoChouControl.YiShangBaseNum + this.stacked(Id.YiShangNum);
    // The limit counts this hero's own marks, so marks of other pieces leave its share free. With
    // 2 from the entries the limit is 3; at 3 a further hit neither adds nor renews a mark.
    if (monster.GetBuffCountByHero(MonsterObjBuffType.YiShang, this.hero) >= most) return;
    const percent = MonterBuff.DefaultPer + this.stacked(Id.YiShangDam);
    monster.AddBuff(YiShangBuff.CrateData(this.hero, MonterBuff.DefaultTime, percent, this.value(Id.YiShangDefOff)));
  }

  private frighten(at: Vec): void {
    // The timer runs on past the interval until a hit comes, and then goes back to 0 instead of
    // losing 3. After 7 seconds without a hit the next one brings one bomb, not two.
    if (!this.has(Id.KongJuBomb) || this.kongjuBombTimer < CanDouXiaoChouControl.KongJuBombIntervel) return;
    this.kongjuBombTimer = 0;
    this.sendBomb(CDXiaoChouRes.KongJuBomb, at, (one) => this.kongjuBombHit(one));
  }

  /**
   * Without a handler of its own a bomb deals a full hit through doDamge, so one that kills
   * another marked monster can burst again there.
   */
  private sendBomb(res: CDXiaoChouRes, at: Vec, onBombHit = (one: MonsterObj): void => this.doDamge(one)): void {
    this.sweep(res, { at }, onBombHit);
  }

  private onBombFeiDaoHit(monster: MonsterObj): void {
    // With 50 in the entry the scale is 1.5.
    this.doDamge(monster, 1 + this.value(Id.FeiDaoDam) / 100);
  }

  private kongjuBombHit(monster: MonsterObj): void {
    monster.AddBuff(KongJuBuff.CrateData(this.hero, this.value(Id.KongJuBomb)));
  }
}

registerHeroControl(24, CanDouXiaoChouControl);
