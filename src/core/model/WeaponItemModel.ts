import type { PB_HeroNode } from '#proto';
import { LH } from '../text/LH';
import { isHeld } from './BagData';
import type { CfgItem } from './CfgItem';
import { OwnedHeroes } from './OwnedHeroes';
import {
  weaponOfHero,
  type WeaponRow,
  type WeaponStepRow,
  weaponStepRow,
  weaponStepRows,
  type WeaponUpRow,
  weaponUpRow,
  weaponValues,
} from './weaponRows';

/** Whether something can be done with a weapon. */
export enum WeaponFlag {
  /** Not in the weapon's present state. */
  None = -1,
  Lacking = 0,
  Ready = 1,
}

export interface WeaponSkillShow {
  skill_id: number;
  /** The step that unlocks the skill, while the weapon is below it. */
  star_num?: number;
}

/** One hero's weapon as screens show it. Nothing is cached, so it always tells what the server said last. */
export class WeaponItemModel {
  /** While set, the model reads as the fully grown weapon. */
  isShowMax = false;

  private constructor(readonly cfg: WeaponRow) {}

  /** Nothing for a hero without a weapon. */
  static Create(heroId: number): WeaponItemModel | undefined {
    const row = weaponOfHero(heroId);
    return row && new WeaponItemModel(row);
  }

  get id(): number {
    return this.cfg.horcruxes_id;
  }

  get name(): string {
    return LH.GetLangCfgStrById(this.cfg.horcruxes_name);
  }

  get heroInfo(): PB_HeroNode | undefined {
    return OwnedHeroes.Inst().hero(this.cfg.hero_id);
  }

  get level(): number {
    return this.isShowMax ? this.maxLevel : (this.heroInfo?.horcruxesLevel ?? 0);
  }

  get stage(): number {
    return this.isShowMax ? this.maxStage : (this.heroInfo?.horcruxesSteps ?? 0);
  }

  get maxLevel(): number {
    return this.cfg.level_max;
  }

  get maxStage(): number {
    return this.cfg.step_max;
  }

  get upCfg(): WeaponUpRow | undefined {
    return weaponUpRow(this.id, this.level);
  }

  get stageCfg(): WeaponStepRow | undefined {
    return weaponStepRow(this.id, this.stage);
  }

  get nextStageCfg(): WeaponStepRow | undefined {
    return this.isStageMax ? this.stageCfg : weaponStepRow(this.id, this.stage + 1);
  }

  get lastStageCfg(): WeaponStepRow | undefined {
    return this.stage === 0 ? this.nextStageCfg : weaponStepRow(this.id, this.stage - 1);
  }

  /** The highest level of the present step. */
  get limitLevel(): number {
    return this.stageCfg?.level_max ?? 0;
  }

  get active(): boolean {
    return this.level > 0;
  }

  get isMax(): boolean {
    return this.level >= this.maxLevel;
  }

  get isStageMax(): boolean {
    return this.stage >= this.maxStage;
  }

  get isNeedStage(): boolean {
    return this.level >= this.limitLevel;
  }

  /** By attribute type. A weapon that is not active yet shows what its first level gives. */
  get attNums(): readonly number[] {
    return weaponValues(weaponUpRow(this.id, Math.max(1, this.level)));
  }

  get upCost(): CfgItem[] {
    const { up = [], up_money = [] } = this.upCfg ?? {};
    return [...up, ...up_money];
  }

  /** Without the fragments of other weapons that the player picks. */
  get stageCost(): CfgItem[] {
    const { zs_debris = [], up_money = [] } = this.stageCfg ?? {};
    return [...zs_debris, ...up_money];
  }

  GetShowSkillList(): WeaponSkillShow[] {
    return weaponStepRows(this.id)
      .filter((row) => row.unlock_skill_id > 0)
      .map(({ unlock_skill_id: skill_id, steps }) =>
        this.stage < steps ? { skill_id, star_num: steps } : { skill_id },
      );
  }

  /** A weapon cannot wake before its hero is there. */
  GetActiveFlag(): WeaponFlag {
    return this.active || !this.heroInfo ? WeaponFlag.None : flagOf(this.cfg.unlock);
  }

  GetUpLevelFlag(): WeaponFlag {
    return !this.active || this.isMax || this.isNeedStage ? WeaponFlag.None : flagOf(this.upCost);
  }

  GetUpStageFlag(): WeaponFlag {
    return !this.active || this.isStageMax || !this.isNeedStage ? WeaponFlag.None : flagOf(this.stageCost);
  }

  GetRemindNum(): number {
    return [this.GetActiveFlag(), this.GetUpLevelFlag(), this.GetUpStageFlag()].includes(WeaponFlag.Ready) ? 1 : 0;
  }
}

function flagOf(cost: readonly CfgItem[]): WeaponFlag {
  return cost.every(isHeld) ? WeaponFlag.Ready : WeaponFlag.Lacking;
}
