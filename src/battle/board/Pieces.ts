import { MathHelper } from '../../core/util/MathHelper';
import { HeroObjBuffType } from '../state/BattleEnums';
import type { HeroBattleRow } from '../state/rows';
import type { HeroObj } from './HeroObj';

/** Counts of `GetHeroCount` that are no stage: every piece, or every one that fights. */
const EVERY = -1;
const FIGHTING = -2;

/** The pieces of a scene, and what plants and entries ask about them. Each scene keeps them in its own way. */
export abstract class Pieces {
  /** A new list, in the board's order. */
  abstract all(wanted?: (hero: HeroObj) => boolean): HeroObj[];
  abstract GetHero(row: number, column: number): HeroObj | null;

  /** All pieces, by their cell's index. */
  pieces(): Map<number, HeroBattleRow> {
    return new Map(this.all().map((hero) => [hero.ijNum, hero.data]));
  }

  GetHeroCount(heroId: number, stage: number): number {
    const counts = (one: number): boolean => stage === EVERY || (stage === FIGHTING ? one > 0 : one === stage);
    return this.all(({ data }) => data.hero_id === heroId && counts(data.stage)).length;
  }

  GetMaxStageHero(heroId: number): HeroObj | null {
    return highest(this.all(({ data }) => data.hero_id === heroId)) ?? null;
  }

  GetHeroListById(heroId: number): HeroObj[] {
    return this.all((hero) => !hero.IsItem() && hero.data.hero_id === heroId);
  }

  /** The fighting heroes in the square of so many cells around a piece, without itself. */
  GetRoundHeros(hero: HeroObj, radius: number): HeroObj[] {
    const near = (one: HeroObj): boolean =>
      Math.abs(one.i - hero.i) <= radius && Math.abs(one.j - hero.j) <= radius && one !== hero;
    return this.all((one) => near(one) && !one.IsItem() && one.stage > 0);
  }

  GetRandomHero(exclude?: HeroObj, noItem = false, minStage = 0): HeroObj | undefined {
    const heroes = this.all((hero) => mayBeDrawn(hero, exclude, noItem, minStage));
    return heroes.length > 0 ? heroes[MathHelper.GetRandomNum(0, heroes.length - 1)] : undefined;
  }

  /** Shows on a hero's pieces that they have grown stronger. */
  SanSuoHero(heroId: number): void {
    for (const hero of this.GetHeroListById(heroId)) if (hero.stage > 0) hero.ShowUpAttri();
  }
}

export function mayBeDrawn(hero: HeroObj, exclude: HeroObj | undefined, noItem: boolean, minStage: number): boolean {
  if (hero === exclude || hero.HasBuff(HeroObjBuffType.WaitDie)) return false;
  return !(noItem && hero.IsItem()) && hero.stage >= minStage;
}

/** The first of those with the highest stage. */
export function highest(heroes: readonly HeroObj[]): HeroObj | undefined {
  let best: HeroObj | undefined;
  for (const hero of heroes) if (!best || hero.stage > best.stage) best = hero;
  return best;
}
