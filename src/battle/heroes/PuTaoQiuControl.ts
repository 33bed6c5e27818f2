/*
 * Fires beams along a column, poisons what they strike and finishes off the weak. The side on
 * which a monster enters sets the angle, the attack repeats beams at that angle, and hits come
 * back through OnHitEvent to be weighed one monster at a time. Execution or damage comes first,
 * then the poison and its spread for survivors, or a further skill object where the monster died.
 * Both kinds of hit share one routine for the poison, so its strength is worked out in a single
 * place.
 */
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { ZhongDuBuff } from '../fight/monsterBuffs/wounds';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { FIGHT_CELL_WIDTH } from '../state/BattleConst';
import { MonsterObjBuffType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { eachOnce } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Grape Bouncer, beside the beam that its row names. */
export enum SkillRes {
  PuTaoDan = 'PuTaoZhi',
}

const Id = HeroSkillId.PuTaoQiu;
const ON_ROOTED = [Id.Skill2, Id.Skill11, Id.Skill11_A];
/**
 * The ids of such a list are asked for together, as forms of one skill.
 */
const STRONGER_POISON = [Id.Skill4, Id.Skill12, Id.Skill12_A];
const FINISH = [Id.Skill7, Id.Skill13, Id.Skill13_A];
const RES = { [SkillRes.PuTaoDan]: SkillFuncResUnlock.Create(Id.Skill5) };
/** Pixels: the beam as its template has it. */
const BEAM = 162;
/** Seconds between two beams of an attack. */
const REPEAT = 0.4;

/** Hero 34: squirts juice up or down its column, which poisons. */
export class PuTaoQiuControl extends PlantControl {
  angleNum = 0;
  shootLength = BEAM;
  override attackRange = new HeroAttackRange(1, 5);
  override skillFuncRes = RES;

  override OnSkillChange(): void {
    if (!this.has(Id.Skill3)) return;
    const { attackRange } = this;
    // Counted from the plain height of 5, not from the present one, so a repeated call does not
    // lengthen it twice. A stacked value of 2 gives a height of 9.
    attackRange.h = 5 + 2 * this.stacked(Id.Skill3);
    attackRange.ReSetAABB();
    // Half the column without the plant's own cell: a height of 9 makes the beam 4 cells long.
    this.shootLength = (FIGHT_CELL_WIDTH * (attackRange.h - 1)) / 2;
  }

  override OnMonsterEnter(monster: MonsterObj): void {
    // A monster level with the plant counts as above it. The angle is read as each beam goes out,
    // so a later beam of the same attack may already turn.
    this.angleNum = monster.centerWorldPos.y >= this.here.y ? 0 : 180;
  }

  override DefaultSkillAction(): void {
    // Skill9 takes precedence and adds to the one beam, so a value of 2 makes 3; the number in
    // Skill1 is the total itself.
    const beams = this.has(Id.Skill9) ? 1 + this.value(Id.Skill9) : (this.entry(Id.Skill1)?.pram1 ?? 1);
    this.repeat(beams, REPEAT, () => this.DoLianXuPlay());
    this.sound(AudioTag.munaili);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    eachOnce(event, (monster) => this.OnHitMonster(monster));
  }

  private DoLianXuPlay(): void {
    // Stretches the length alone and leaves the width: 324 pixels over the template's 162 give a y
    // scale of 2.
    this.shoot({ angle: this.angleNum, setup: ({ node }) => node.setScale(1, this.shootLength / BEAM) });
  }

  private OnHitMonster(monster: MonsterObj): void {
    // Read before the blow, since the position is still needed once the monster may be dead.
    const at = monster.worldPosition;
    // The entry holds a percentage and hpProgress a share: a value of 15 executes below 0.15.
    if (monster.hpProgress < this.value(FINISH) / 100) monster.ZhanSha(this.hero);
    else
      this.hurt(monster, this.percent(100 + (monster.HasBuff(MonsterObjBuffType.JinGu) ? this.value(ON_ROOTED) : 0)));
    if (monster.IsDied()) {
      // The dead get no poison and spread none; they leave through this branch.
      if (this.has(Id.Skill5)) this.PlayPuTaoDan(at);
      return;
    }
    this.AddZhongDu(monster);
    if (this.has(Id.Skill10)) this.ChuanRanMonster(at);
  }

  private PlayPuTaoDan(at: Vec): void {
    this.launch(SkillRes.PuTaoDan, { at, ground: true, onHit: (event) => this.OnPuTaoDaoHit(event) });
  }

  private OnPuTaoDaoHit(event: SkillColliderEvent): void {
    // Poison without a blow, so these hits do not call for another such object by themselves.
    eachOnce(event, (monster) => this.AddZhongDu(monster));
  }

  /** The poison spreads to those around who have none. */
  private ChuanRanMonster(at: Vec): void {
    for (const one of this.GetRoundMonsters(1, at)) if (!one.HasBuff(MonsterObjBuffType.ZhongDu)) this.AddZhongDu(one);
  }

  private AddZhongDu(monster: MonsterObj): void {
    // A stacked value of 50 bases the poison on 150 percent instead of 100.
    const damage = MonterBuff.DefaultDamge(this.percent(100 + this.stacked(STRONGER_POISON)));
    monster.AddBuff(ZhongDuBuff.CreateData(this.hero, MonterBuff.DefaultTime, damage));
  }
}

registerHeroControl(34, PuTaoQiuControl);
