import { SanXiaoMarkType } from '../state/BattleEnums';
import type { HeroObj } from './HeroObj';

/** What the rules look at in a piece. */
export interface LinePiece {
  /** Row, from the base on, and column. */
  readonly i: number;
  readonly j: number;
  readonly data: { readonly hero_id: number; readonly stage: number };
  sanxiaoMark: SanXiaoMarkType;
  IsFull(): boolean;
}

/** A move that the player could make; directions count clockwise from 1, which is up. */
export interface Remind<P = HeroObj> {
  hero: P;
  dir: number;
}

/** The board's columns, each from the base on; an empty cell is undefined. */
export type Columns<P = HeroObj> = (P | undefined)[][];

/** Rows and columns to the neighbour, by direction. */
export const DIRECTIONS: readonly (readonly [row: number, column: number])[] = [
  [0, 0],
  [1, 0],
  [1, 1],
  [0, 1],
  [-1, 1],
  [-1, 0],
  [-1, -1],
  [0, -1],
  [1, -1],
];

const STRAIGHT = [1, 3, 5, 7];
const ALL = [1, 2, 3, 4, 5, 6, 7, 8];
const LINE = 3;

type Kind = LinePiece['data'];
const alike = (a: Kind, b: Kind): boolean => a.hero_id === b.hero_id && a.stage === b.stage;

/** Finds lines and hints on a board. It moves nothing; what is full joins no line. */
export class SanXiaoLogic<P extends LinePiece = HeroObj> {
  private cellOKGroups: P[][] = [];
  private remindHeros: Remind<P>[] = [];

  /** @param diagonal tells whether pieces may be swapped across corners now. */
  constructor(
    readonly items: Columns<P>,
    private readonly diagonal: () => boolean = () => false,
  ) {}

  /** All lines of three or more, each from its lowest or leftmost piece on. A crossing stands in both of its lines. */
  GetcellOKGroups(): P[][] {
    this.cellOKGroups = [];
    this.visit((hero) => {
      this.line(hero, 1, 0, SanXiaoMarkType.Row);
      this.line(hero, 0, 1, SanXiaoMarkType.Col);
    });
    this.ClearRemind();
    return this.cellOKGroups;
  }

  /**
   * The next move to suggest: those that make the longest lines come first. If there are none, one that prepares a line
   * is suggested, and then those that bring two alike together.
   */
  GetRemindCell(): Remind<P> | undefined {
    if (this.remindHeros.length === 0) this.search();
    return this.remindHeros.shift();
  }

  /** The board has changed: what was found no longer holds. */
  ClearRemind(): void {
    this.remindHeros = [];
  }

  private visit(fn: (hero: P) => boolean | void): void {
    for (const column of this.items) for (const hero of column) if (hero && fn(hero)) return;
  }

  /** Takes the line that begins at a piece; one that begins before it has been taken there. */
  private line(first: P, dRow: number, dColumn: number, mark: SanXiaoMarkType): void {
    const joins = (one: P | undefined): one is P => one !== undefined && alike(one.data, first.data);
    if (first.IsFull() || joins(this.at(first.i - dRow, first.j - dColumn))) return;
    const found: P[] = [];
    let next: P | undefined = first;
    while (joins(next)) {
      found.push(next);
      next = this.at(first.i + dRow * found.length, first.j + dColumn * found.length);
    }
    if (found.length < LINE) return;
    for (const one of found) one.sanxiaoMark = mark;
    this.cellOKGroups.push(found);
  }

  private search(): void {
    const found = this.remindHeros;
    const add = (hero: P, dir: number | undefined): boolean => {
      if (dir !== undefined) found.push({ hero, dir });
      return dir !== undefined;
    };
    for (const others of [4, 3, 2]) this.visit((hero) => void add(hero, this.HeroRemindDir(hero, others)));
    if (found.length === 0) this.visit((hero) => add(hero, this.HeroRemindDirIsTow(hero)));
    if (found.length === 0) this.visit((hero) => void add(hero, this.HeroRemindDir(hero, 1)));
  }

  /** The first direction in which a piece would stand in line with so many of a kind. */
  private HeroRemindDir(hero: P, others: number, kind = hero.data): number | undefined {
    return this.direction(hero, (target) => this.IsRemindCondition(hero, target, kind, others));
  }

  /** The first direction in which a piece changes places with one that could then complete a line for it. */
  private HeroRemindDirIsTow(hero: P): number | undefined {
    return this.direction(hero, (target) => this.HeroRemindDir(target, LINE - 1, hero.data) !== undefined);
  }

  private direction(hero: P, holds: (target: P) => boolean): number | undefined {
    if (hero.IsFull()) return undefined;
    return (this.diagonal() ? ALL : STRAIGHT).find((dir) => {
      const [row, column] = DIRECTIONS[dir] ?? [0, 0];
      const target = this.at(hero.i + row, hero.j + column);
      return target !== undefined && !alike(target.data, hero.data) && holds(target);
    });
  }

  /** Whether so many of a kind stand in one line with the target's cell, once the piece has left its own. */
  private IsRemindCondition(hero: P, target: P, kind: Kind, others: number): boolean {
    return this.inLine(hero, target, kind, 1, 0) >= others || this.inLine(hero, target, kind, 0, 1) >= others;
  }

  /** How many of a kind join the target's cell on both of its sides; `hero` has left. */
  private inLine(hero: P, target: P, kind: Kind, dRow: number, dColumn: number): number {
    let count = 0;
    for (let side = -1; side <= 1; side += 2) {
      for (let n = side; ; n += side) {
        const one = this.at(target.i + dRow * n, target.j + dColumn * n);
        if (!one || one === hero || !alike(one.data, kind)) break;
        count += 1;
      }
    }
    return count;
  }

  private at(row: number, column: number): P | undefined {
    return this.items[column]?.[row];
  }
}
