import { BOX_MAX, CfgCoinData } from '../state/BattleConst';
import type { BattleSkillAttriData } from '../state/BattleSkillAttriData';
import type { HeroBattleRow } from '../state/rows';
import type { HeroObj } from './HeroObj';

/** A piece that will stand where another one was taken into a line. */
export interface Upgrade {
  /** What it grows out of, and by how many stages. */
  curData: HeroBattleRow;
  i: number;
  j: number;
  level: number;
}

type Flags = Pick<BattleSkillAttriData, 'isMeiRiHeChengAdd' | 'isWuXiaoBuff' | 'isWuXiaoHuoDeJinBi'>;

const FIVE = 5;

/**
 * What the lines of one pass leave behind, by the piece in whose cell it will stand. Longer lines choose first; a piece
 * at a crossing is given once.
 */
export class Upgrades extends Map<HeroObj, Upgrade> {
  /**
   * Three heroes leave one that is a stage higher, four leave two, five three; coins and boxes always leave one. It
   * stands where the player has put the piece that made the line, or else in its middle.
   */
  merge(line: readonly HeroObj[], swapped: readonly HeroObj[]): void {
    const item = line[0]?.IsItem() ?? false;
    const level = item ? Math.min(line.length - 2, BOX_MAX) : 1;
    if (item || line.length === 3) {
      const moved = line.find((hero) => swapped.includes(hero) && !this.has(hero));
      if (moved) {
        this.raise(moved, level);
        return;
      }
    }
    for (let at = 1; at < line.length - 1; at++) {
      const free = [line[at], line[0], line.at(-1)].find((hero) => hero && !this.has(hero));
      if (free) this.raise(free, level);
      if (item) return;
    }
  }

  /** What entries add to a merge of heroes. */
  extra(line: readonly HeroObj[], flags: Flags, isFirstOfRound: boolean): void {
    if (line[0]?.IsItem() ?? true) return;
    const free = (): HeroObj | undefined => line.find((hero) => !this.has(hero));
    const more = free();
    if (isFirstOfRound && flags.isMeiRiHeChengAdd && more) this.raise(more, 1);
    if (line.length !== FIVE) return;
    const middle = line[2];
    if (flags.isWuXiaoBuff && middle && !middle.IsFull()) this.raise(middle, Math.min(2, middle.NeedFull()));
    const [coin] = CfgCoinData;
    const left = free();
    if (flags.isWuXiaoHuoDeJinBi && left && coin) this.set(left, { ...placeOf(left), curData: coin, level: 0 });
  }

  private raise(hero: HeroObj, level: number): void {
    this.set(hero, { ...placeOf(hero), curData: hero.data, level });
  }
}

const placeOf = ({ i, j }: HeroObj): { i: number; j: number } => ({ i, j });
