import type { PB_HeroNode } from '#proto';
import { isModOpen } from '../mod/FunOpen';
import { Mod } from '../mod/Mod';
import { BagData } from './BagData';
import { type HeroLevelRow, heroLevelRow, type HeroRow, heroRow } from './heroRows';
import { type HeroSkillData, heroSkills } from './HeroSkillData';
import { OwnedHeroes } from './OwnedHeroes';
import { WeaponItemModel } from './WeaponItemModel';

/** One hero as screens show it: the player's own, or any other at a level. */
export class HeroDataModel {
  readonly level: number;
  readonly data: HeroRow | undefined;
  readonly skill: readonly HeroSkillData[];
  private record: PB_HeroNode | undefined;
  private ownWeapon: WeaponItemModel | undefined;

  /** Without a level, or with 0, it is that of the owned hero, or the one at which a hero is lent. */
  constructor(
    readonly hero_id: number,
    private readonly givenLevel = 0,
    readonly lend_show = false,
    readonly Name_show = false,
  ) {
    this.data = heroRow(hero_id);
    const usual = lend_show ? (this.data?.jihuo_level ?? 0) : OwnedHeroes.Inst().level(hero_id);
    this.level = givenLevel || usual;
    this.skill = heroSkills(hero_id, givenLevel);
  }

  /** The same hero as it is now: the player's own may have grown since this model was made. */
  renewed(): HeroDataModel {
    return this.givenLevel || this.lend_show ? this : new HeroDataModel(this.hero_id, 0, false, this.Name_show);
  }

  get heroInfo(): PB_HeroNode | undefined {
    return this.record ?? OwnedHeroes.Inst().hero(this.hero_id);
  }

  /** Another player's hero brings its own record. */
  set heroInfo(record: PB_HeroNode | undefined) {
    this.record = record;
  }

  get weapon(): WeaponItemModel | undefined {
    return (this.ownWeapon ??= WeaponItemModel.Create(this.hero_id));
  }

  /** A hero that is not owned is shown as it begins. */
  GetLevelCfg(): HeroLevelRow | undefined {
    return heroLevelRow(this.hero_id, this.level) ?? heroLevelRow(this.hero_id, 1);
  }

  GetHeroLevelSkill(level: number): HeroSkillData | undefined {
    return this.skill.find((one) => one.skillLv === level);
  }

  DebrisNum(): number {
    return BagData.Inst().GetItemNum(this.data?.jihuo[0]?.item_id ?? 0);
  }

  IsActive(): boolean {
    return this.level > 0;
  }

  ToBattleInfo(): { heroId: number; heroLevel: number } {
    return { heroId: this.hero_id, heroLevel: this.level };
  }

  IsShowWeapon(): boolean {
    return isModOpen(Mod.Weapon.View) && this.weapon !== undefined;
  }

  IsActiveWeapon(): boolean {
    return (this.heroInfo?.horcruxesLevel ?? 0) > 0;
  }

  Remind(): number {
    return this.IsActive() && this.weapon?.GetActiveFlag() === 1 ? 1 : 0;
  }
}
