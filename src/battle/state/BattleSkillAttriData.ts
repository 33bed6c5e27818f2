import { DEFAULT_HP } from './BattleConst';
import type { MonsterObjBuffType } from './BattleEnums';
import { BattleHeroAttriBuff } from './BattleHeroAttriBuff';
import type { BattleInfo } from './BattleInfo';

/** What entries and the account's bonuses change for one side. Shares are fractions, chances whole percents. */
export class BattleSkillAttriData {
  monsterExpPercent = 1;
  /** Read it through `GetHarmPercent`. */
  harmPercent = 0;
  attackSpeedPercent = 0;
  /** How fast monsters walk. */
  monsterMoveParcent = 1;
  /** Heroes that go on to the next stage. */
  stageHeroCount = 6;
  // Health of monsters: plain ones, bosses, elites, all.
  xiaoguaiHpPercent = 0;
  bossHpPercent = 0;
  jingyingHpPercent = 0;
  monsterHpPrecent = 0;
  zhongji = 0;
  baoji = 0;
  baojiScale = 0;
  /** Added to every hero's attack as it is. */
  attackValue = 0;
  bossHarmAdd = 0;
  /** Steps for a line of five. */
  wuXiaoJiaBuShu = 0;
  /** Chance in percent that a new piece is a coin. */
  coidRate = 0;
  /** A line of five raises its middle by two stages. */
  isWuXiaoBuff = false;
  /** Pieces may be swapped diagonally. */
  isCanXieJiao = false;
  /** A line of five also leaves a coin. */
  isWuXiaoHuoDeJinBi = false;
  /** The first merge of a round raises one more piece. */
  isMeiRiHeChengAdd = false;
  /** Steps at the start of every round, and of a stage's first one. */
  isMeiRiAddStep = 0;
  isMieJieAddStep = 0;
  /** Stronger while the base is weak; stronger for a great base; a round without a hit heals the base. */
  isChengBao1 = false;
  isChengBao2 = false;
  isChengBao3 = false;
  readonly heroAttriMap = new Map<number, BattleHeroAttriBuff>();
  readonly monsterBuffHarmScaleMap = new Map<MonsterObjBuffType, number>();

  constructor(readonly battleInfo: BattleInfo) {}

  GetHarmPercent(): number {
    const { hp, maxHp } = this.battleInfo;
    const weak = this.isChengBao1 && hp / maxHp < 0.5 ? 0.4 : 0;
    const great = this.isChengBao2 ? Math.floor((maxHp - DEFAULT_HP) / 100) * 0.1 : 0;
    return this.harmPercent + weak + great;
  }

  GetHeroAttriBuff(heroId: number): BattleHeroAttriBuff {
    let buff = this.heroAttriMap.get(heroId);
    if (!buff) this.heroAttriMap.set(heroId, (buff = new BattleHeroAttriBuff()));
    return buff;
  }

  SetHeroAttriBuff(heroId: number, buff: BattleHeroAttriBuff): void {
    this.heroAttriMap.set(heroId, buff);
  }

  /** How much more a monster suffers while it carries a buff of this kind. */
  GetMonsterBuffHarmScale(buff: MonsterObjBuffType): number {
    return this.monsterBuffHarmScaleMap.get(buff) ?? 0;
  }

  AddMonsterBuffHarmScale(buff: MonsterObjBuffType, amount: number): void {
    this.monsterBuffHarmScaleMap.set(buff, this.GetMonsterBuffHarmScale(buff) + amount);
  }
}
