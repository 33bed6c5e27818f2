/*
 * Shoots bolts along the hero's row, towards the side on which a monster last entered its range,
 * and in more directions through the skills that Init registers. Hits come back to OnHitEvent,
 * which deals the damage and then may set off a blast, root a survivor or count a rooted kill that
 * strengthens later hits. Each attack also raises a counter in skillBuff; when it is full,
 * CheckTianLei queues one thunder strike per monster. Run gives the queue its time, and
 * PlayTianLei lands the strikes.
 */
import { MonsterType } from '../../core/enums/Battle';
import { MathHelper } from '../../core/util/MathHelper';
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { JinGuBuff } from '../fight/monsterBuffs/holds';
import type { MonsterObj } from '../fight/MonsterObj';
import { QueuePlayFunc } from '../fight/QueuePlayFunc';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { outwards, reached } from './shared/counts';
import { firstOnce } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Magnet Bloom. */
export enum XiTieHuaRes {
  Normal = 'xitiehua_1',
  Normal2 = 'xitiehua_2',
  Normal3 = 'xitiehua_3',
  Bomb = 'xitiehua_bomb_1',
}

interface TianLeiPlayInfo {
  out_time: number;
  monster: MonsterObj;
  /** Its node may be another monster by the time that its turn comes. */
  objId: number;
}

const Id = HeroSkillId.XiTieHua;
const RES = {
  [XiTieHuaRes.Normal]: SkillFuncResInit.Create([
    { stage: 3, resName: XiTieHuaRes.Normal2 },
    { stage: 4, resName: XiTieHuaRes.Normal3 },
  ]),
  [XiTieHuaRes.Bomb]: SkillFuncResUnlock.Create(Id.HitZhuoShao),
};
/** A bolt lies to the right of its node, and is stretched so much. */
const RIGHT = 0;
const LEFT = 180;
const STRETCH = 2.2;
/** Percent: that a bolt roots a monster. */
const ROOT_CHANCE = 25;
const THUNDER_EVERY = 0.01;

/** Hero 9: bolts along its row. All copies count their attacks towards a thunderstorm. */
export class XiTieHuaControl extends PlantControl {
  angleNum = RIGHT;
  /** Rooted monsters that it has killed in this fight. */
  killJingGuCount = 0;
  override attackRange = new HeroAttackRange(20, 0.8);
  override skillFuncRes = RES;
  private readonly tianLeiSkillQueue = new QueuePlayFunc<TianLeiPlayInfo>();

  /** Bolts side by side. */
  get dianbo_num(): number {
    return this.entry(Id.MultipleDianBo)?.pram1 ?? 1;
  }

  /**
   * Bolts that fly up and down need targets above and below the row, so h grows from 0.8 to 20
   * before the box is set anew.
   */
  override OnSkillChange(): void {
    if (!this.has(Id.FourDianBo)) return;
    this.attackRange.h = 20;
    this.attackRange.ReSetAABB();
  }

  override Init(): void {
    this.RegisterSkill(SkillPlayType.Before, Id.TwoDianBo, () => this.SkillTowDirectionBefore());
    this.RegisterSkill(SkillPlayType.Before, Id.FourDianBo, () => this.SkillFourDirectionBefore());
    this.tianLeiSkillQueue.OnPlay((info) => this.PlayTianLei(info));
  }

  override OnFightStart(): void {
    this.killJingGuCount = 0;
    this.tianLeiSkillQueue.Reset();
  }

  override OnMonsterEnter(monster: MonsterObj): void {
    this.angleNum = monster.worldPosition.x >= this.here.x ? RIGHT : LEFT;
  }

  override DefaultSkillAction(): void {
    this.sound(AudioTag.XiTieHua);
    this.DoAttackAction(this.angleNum);
    // Added before the check, so that the attack under way counts too; CheckTianLei itself adds
    // nothing.
    this.skillBuff.otherValue += 1;
    this.CheckTianLei();
  }

  override Run(dt: number): void {
    this.tianLeiSkillQueue.Update(dt);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    firstOnce(event, (monster) => {
      // Place and root are read before the damage, because the hit may kill the monster. A kill
      // counts for killJingGuCount only if the root was there beforehand.
      const at = monster.worldPosition;
      const isRooted = monster.HasBuff(MonsterObjBuffType.JinGu);
      const isKilled = this.hurt(monster, this.GetTotalAttackValue(monster));
      // Burning is looked up after the hit, and a monster that has just died may explode as well.
      // Those of the JingYing type do not set off a blast, and no roll is made for them.
      const mayExplode =
        monster.HasBuff(MonsterObjBuffType.ZhuoShao) && monster.data.monster_type !== MonsterType.JingYing;
      if (mayExplode && this.lucky(Id.HitZhuoShao)) this.explode(at);
      if (!isKilled) this.root(monster, isRooted);
      else if (isRooted) this.killJingGuCount += 1;
    });
  }

  override GetTotalAttackValue(monster: MonsterObj): number {
    const frozen = monster.HasBuff(MonsterObjBuffType.BingDong) ? this.lucky(Id.HitBingDong) : null;
    const growth = this.entry(Id.Skill8);
    // Grows in proportion, without rounding: with 20 rooted kills, pram1 of 10 and pram2 of 5 it
    // is 20 / 10 * 5 / 100 = 0.1, a tenth of baseAttackValue. The factor for frozen monsters
    // leaves this part alone.
    const extra = growth ? ((this.killJingGuCount / growth.pram1) * growth.pram2) / 100 : 0;
    return this.attackValue * (frozen?.pram2 ?? 1) + this.baseAttackValue * extra;
  }

  private SkillTowDirectionBefore(): void {
    // The subtraction turns 0 into 180 and 180 into 0, the opposite side. With FourDianBo this
    // skill stays out, because that one covers the same side and the bolts would double.
    if (!this.has(Id.FourDianBo)) this.DoAttackAction(LEFT - this.angleNum);
  }

  private SkillFourDirectionBefore(): void {
    for (const angle of [LEFT - this.angleNum, 90, -90]) this.DoAttackAction(angle);
  }

  /** All bolts of one direction. */
  private DoAttackAction(angle: number): void {
    const { x, y } = this.here;
    const isLevel = angle === RIGHT || angle === LEFT;
    for (const [k, dx] of outwards(this.dianbo_num, 10).entries()) {
      // Level bolts are stacked by k: three of them lie at y + 25, y - 5 and y - 35, moved 15
      // towards their side. Upright ones ignore k and spread sideways by dx.
      const at = isLevel ? { x: x + (angle === RIGHT ? 15 : -15), y: y + 25 - 30 * k } : { x: x + dx, y };
      this.launch(XiTieHuaRes.Normal, { at, angle, setup: ({ node }) => node.setScale(STRETCH, 1) });
    }
  }

  private explode(at: Vec): void {
    const size = 1 + this.value(Id.AddYinBaoRange) / 100;
    this.sweep(XiTieHuaRes.Bomb, { at, size }, (monster) => this.BombHitEvent(monster));
  }

  private BombHitEvent(monster: MonsterObj): void {
    this.hurt(monster, this.GetTotalAttackValue(monster) * (1 + this.stacked(Id.Skill10) / 100));
  }

  private root(monster: MonsterObj, isRooted: boolean): void {
    // Without seconds there is nothing to root with. A monster that was rooted before the hit has
    // its root lengthened without a roll; others get a new one at ROOT_CHANCE.
    const seconds = this.stacked(Id.AddBanTime);
    if (seconds === 0) return;
    if (isRooted) monster.OffsetBuffTime(MonsterObjBuffType.JinGu, seconds);
    else if (MathHelper.RandomResult(ROOT_CHANCE)) monster.AddBuff(JinGuBuff.CrateData(this.hero, seconds));
  }

  private CheckTianLei(): void {
    if (!reached(this.skillBuff, 'otherValue', this.entry(Id.Skill9)?.pram1, 0)) return;
    for (const monster of this.monsters)
      this.tianLeiSkillQueue.PushData({ out_time: THUNDER_EVERY, monster, objId: monster.objId });
  }

  private PlayTianLei({ monster, objId }: TianLeiPlayInfo): void {
    // A strike is dropped if its monster has died since it was queued, or if the object now
    // carries another objId, so that a newcomer is not struck in its place.
    if (monster.objId !== objId || monster.IsDied()) return;
    this.show(SceneEffectConfig.TianLei, monster.worldPosition, this.scene.TopRoot);
    this.hurt(monster, this.percent(this.entry(Id.Skill9)?.pram2 ?? 0));
  }
}

registerHeroControl(9, XiTieHuaControl);
