import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { ZuoShaoBuff } from '../fight/monsterBuffs/wounds';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { BattleData } from '../state/BattleData';
import { MonsterObjBuffType } from '../state/BattleEnums';
import { eachOnce } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** Its skill entries. Some of them only change what their kinds say. */
export enum ErMoCtrlSkillIdType {
  zuoshao = 64,
  zuoshaoleiji,
  bingdongjiashang,
  jiazuoshaoshijian,
  dianranzhouwei,
  Skill8 = 338,
  Skill9,
  Skill10 = 416,
}

enum ErMoRes {
  /** Fire on the ground. */
  DianRan = 'DianRang',
}

const { zuoshao, bingdongjiashang, dianranzhouwei, Skill8, Skill10 } = ErMoCtrlSkillIdType;
const RES = { [ErMoRes.DianRan]: SkillFuncResUnlock.Create(dianranzhouwei) };

/** Hero 3: spits fire at all around it; each bolt explodes. */
export class ErMoCtrl extends PlantControl {
  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;

  /** One bolt for each monster near; what is left over flies a little later, as long as the fight goes on. */
  override DefaultSkillAction(): void {
    this.strikeAround(this.value(Skill10) || 1, (monster) => this.shoot({ angle: this.aimAt(monster) }));
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    const target = event.GetFirstHitObj();
    if (target) this.burn(target);
    this.StopSkill(event.skillFunc);
    this.sound(AudioTag.ErMoJiZhong);
    const path = this.hitEffectPath;
    const at = target?.centerWorldPos;
    if (path && at)
      this.launchPath(path, { at, size: this.skillBuff.jianseRange, onHit: (blast) => this.blast(blast) });
  }

  /** Frozen monsters feel the heat. */
  override GetTotalAttackValue(monster?: MonsterObj): number {
    const isFrozen = monster?.HasBuff(MonsterObjBuffType.BingDong) === true;
    return this.CalculateAttackValue(isFrozen ? this.value(bingdongjiashang) / 100 : 0);
  }

  private burn(monster: MonsterObj): void {
    const row = this.entry(zuoshao);
    if (!row) return;
    for (let fires = this.value(Skill8) || 1; fires > 0; fires--)
      monster.AddBuff(ZuoShaoBuff.CreateData(this.hero, this.burnTime(row.pram1), this.percent(row.pram2)));
  }

  /** Seconds of a burn. */
  private burnTime(plain: number): number {
    return plain + this.skillBuff.zuoshaotime;
  }

  private blast(event: SkillColliderEvent): void {
    // Where it stands before it may die of this.
    const at = event.GetFirstHitObj()?.worldPosition;
    eachOnce(event, (monster) => this.hurt(monster, this.GetTotalAttackValue(monster)));
    if (at && this.lucky(dianranzhouwei)) this.lightGround(at);
  }

  private lightGround(at: Readonly<Vec>): void {
    this.sweep(ErMoRes.DianRan, { at, size: this.skillBuff.dianranRange, ground: true }, (monster) => {
      const time = this.burnTime(BattleData.Inst().GetSkillCfg(zuoshao)?.pram1 ?? 0);
      const damage = MonterBuff.DefaultDamge(this.GetTotalAttackValue(monster)) * this.skillBuff.dianranHarmScale;
      monster.AddBuff(ZuoShaoBuff.CreateData(this.hero, time, damage));
    });
  }
}

registerHeroControl(3, ErMoCtrl);
