import type { CfgSkillData } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import type { Vec } from '../../engine/geometry';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { ZuoShaoBuff } from '../fight/monsterBuffs/wounds';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { BattleData } from '../state/BattleData';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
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
  /** How many fires a bolt lights on whom it hits. */
  zuoshaoLevel = 1;
  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;

  override Init(): void {
    this.RegisterSkillHandle(Skill8, ({ pram1 }) => (this.zuoshaoLevel = pram1));
    this.RegisterSkill(SkillPlayType.After, zuoshao, (row, event) => this.ZuoShaoBuff(row, event));
  }

  /** One bolt for each monster near; what is left over flies a little later, as long as the fight goes on. */
  override DefaultSkillAction(): void {
    this.strikeAround(this.value(Skill10) || 1, (monster) => this.PlayNormalSkill(monster.centerWorldPos));
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    super.OnHitEvent(event);
    this.StopSkill(event.skillFunc);
    AudioManager.Inst().Play(AudioTag.ErMoJiZhong);
    const path = this.hitEffectPath;
    const at = event.GetFirstHitObj()?.centerWorldPos;
    if (!path || !at) return;
    const onHit = (blast: SkillColliderEvent): void => this.OnBombHitEvent(blast);
    this.CrateHitSkillFunc(path, at, onHit, (blast) => {
      blast.SetScale(this.skillBuff.jianseRange);
      this.PlaySkill(blast);
    });
  }

  /** Frozen monsters feel the heat. */
  override GetTotalAttackValue(monster?: MonsterObj): number {
    const row = monster?.HasBuff(MonsterObjBuffType.BingDong) ? this.GetHasSkill(bingdongjiashang) : null;
    return this.CalculateAttackValue(row ? row.pram1 / 100 : 0);
  }

  /** Seconds of a burn. */
  private GetZuoShaoTime(pram1: number): number {
    return pram1 + this.skillBuff.zuoshaotime;
  }

  private PlayNormalSkill(at: Readonly<Vec>): void {
    const angle = 360 - MathHelper.GetVecAngle(this.here, at);
    this.CrateSkillFunc(this.shootEffectPath, (bolt) => bolt.SetEulerAngle(angle));
  }

  private ZuoShaoBuff({ pram1, pram2 }: CfgSkillData, event: SkillColliderEvent): void {
    const monster = event.GetFirstHitObj();
    const damage = this.CalculateAttackValue(0, pram2 / 100);
    for (let i = 0; i < this.zuoshaoLevel; i++)
      monster?.AddBuff(ZuoShaoBuff.CreateData(this.hero, this.GetZuoShaoTime(pram1), damage));
  }

  private OnBombHitEvent(event: SkillColliderEvent): void {
    // Where it stands before it may die of this.
    const at = event.GetFirstHitObj()?.worldPosition;
    event.SetAllExcludeObj();
    for (const monster of event.objs) monster.DeductHp(this.hero, this.GetTotalAttackValue(monster));
    if (at) this.DianRanZhouWei(at);
  }

  /** Sets the ground on fire. */
  private DianRanZhouWei(at: Readonly<Vec>): void {
    const row = this.GetHasSkill(dianranzhouwei);
    if (!row || !MathHelper.RandomResult(row.pram1)) return;
    const onHit = (event: SkillColliderEvent): void => this.OnFireHieEvent(event);
    const setup = (fire: SkillColliderEvent['skillFunc']): void => {
      fire.SetScale(this.skillBuff.dianranRange);
      this.PlaySkill(fire);
    };
    this.CrateHitSkillFuncByName(ErMoRes.DianRan, at, onHit, setup, this.scene.BottomEffectRoot);
  }

  private OnFireHieEvent(event: SkillColliderEvent): void {
    event.SetAllExcludeObj();
    const time = this.GetZuoShaoTime(BattleData.Inst().GetSkillCfg(zuoshao)?.pram1 ?? 0);
    for (const monster of event.objs) {
      const damage = MonterBuff.DefaultDamge(this.GetTotalAttackValue(monster)) * this.skillBuff.dianranHarmScale;
      monster.AddBuff(ZuoShaoBuff.CreateData(this.hero, time, damage));
    }
  }
}

registerHeroControl(3, ErMoCtrl);
