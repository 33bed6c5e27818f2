import { grown } from './grown';
import type { Out } from './Out';
import type { Registry } from './Registry';

/** A role as it is saved. What belongs to one feature stands in a part of its own. */
export interface SavedRole {
  id: number;
  account: string;
  /** The game server that the role lives on. */
  server: number;
  /** Seconds since 1970, like every time here. */
  createTime: number;
  lastLogin: number;
  /** The start of the day for which the daily resets have been sent. */
  day: number;
  parts: Record<string, object>;
}

/** What the server around a role can tell its features. */
export interface World {
  /** Now, in whole seconds. */
  readonly now: number;
  /** When the game server opened. */
  readonly openTime: number;
  /** Development settings are on. */
  readonly gm: boolean;
  /** New players begin with the tutorial battle. */
  readonly tutorial: boolean;
  /** From 0 up to, but not including, 1. */
  chance(): number;
  readonly features: Registry;
  /** The other roles on a role's game server, to be read only: they are kept as long as their saves are the last ones. */
  others(role: SavedRole): Role[];
  /** Changes another role, once this request has been saved. What that role is told waits for its next request. */
  change(roleId: number, change: (other: Role, out: Out) => void): void;
}

/**
 * A role while one request is answered. It is a copy: what a request changes counts only once all of it is done and
 * saved.
 */
export class Role {
  readonly saved: SavedRole;
  private readonly opened = new Map<string, object>();
  private readonly found = new Map<string, unknown>();

  constructor(
    saved: SavedRole,
    /** For another player's role, which is kept, that of the last request. */
    public world: World,
    /** The session's token, which role messages have to carry; '' outside the role's own requests. */
    readonly token = '',
  ) {
    // A part is copied when it is opened: a ranking reads little of many roles.
    this.saved = { ...saved, createTime: Math.min(saved.createTime, world.now), parts: { ...saved.parts } };
  }

  get id(): number {
    return this.saved.id;
  }

  get now(): number {
    return this.world.now;
  }

  /** The start of the day. Players see the same midnight as long as they are in the server's time zone. */
  get today(): number {
    return dayStart(this.world.now);
  }

  /** A whole number from `from` to `to`, both included. */
  whole(from: number, to: number): number {
    return from + Math.floor(this.world.chance() * (to - from + 1));
  }

  oneOf<T>(all: readonly T[]): T | undefined {
    return all[this.whole(0, all.length - 1)];
  }

  /** So many of the list, none of them twice. */
  some<T>(all: readonly T[], count: number): T[] {
    if (count >= all.length) return [...all];
    const left = [...all];
    return Array.from({ length: count }, () => left.splice(this.whole(0, left.length - 1), 1)).flat();
  }

  /** One of the rows, each as likely as its weight says. */
  weighted<T>(rows: readonly T[], weightOf: (row: T) => number): T | undefined {
    let left = this.world.chance() * rows.reduce((sum, row) => sum + weightOf(row), 0);
    return rows.find((row) => (left -= weightOf(row)) < 0);
  }

  /**
   * Of another player's role: finds something out once, as long as its save is the last one. What changes with the time
   * has that in its name.
   */
  remember<T>(name: string, find: (role: Role) => T): T {
    if (!this.found.has(name)) this.found.set(name, find(this));
    return this.found.get(name) as T;
  }

  /** A part with all that it has by now; `part` gives it its type. */
  open(name: string): object {
    const found = this.opened.get(name);
    if (found) return found;
    const made = grown(PARTS.get(name)?.(this) ?? {}, structuredClone(this.saved.parts[name]));
    this.saved.parts[name] = made;
    this.opened.set(name, made);
    return made;
  }
}

/** What each part begins as. */
const PARTS = new Map<string, (role: Role) => object>();

/**
 * A feature's own part of a role's saved state. What an older save lacks begins as it does for a new role, so a part can
 * grow new fields at any time: see `grown`.
 */
export function part<T extends object>(name: string, start: (role: Role) => T): (role: Role) => T {
  if (PARTS.has(name)) throw new Error(`Two features claim the part "${name}" of a role`);
  PARTS.set(name, start);
  return (role) => role.open(name) as T;
}

/**
 * The same, begun anew whenever `since` names another day: the one on which the day, week or period began. See
 * `isSameStart` for `reach`.
 */
export function renewedPart<T extends object>(
  name: string,
  since: (role: Role) => number,
  start: (role: Role) => T,
  reach?: number,
): (role: Role) => T {
  const kept = part<T & { day: number }>(name, (role) => ({ ...start(role), day: since(role) }));
  return (role) => {
    const state = kept(role);
    const day = since(role);
    if (!isSameStart(state.day, day, reach)) Object.assign(state, start(role));
    state.day = day;
    return state;
  };
}

/** The same, begun anew each day. */
export const dailyPart = <T extends object>(name: string, start: (role: Role) => T): ((role: Role) => T) =>
  renewedPart(name, (role) => role.today, start);

/** Seconds. */
export const DAY = 86400;

export function dayStart(seconds: number): number {
  return Math.floor(new Date(seconds * 1000).setHours(0, 0, 0, 0) / 1000);
}

/**
 * Whether a day or a period that is known by its start is the one that starts at `start`. The server may have been
 * started in another time zone since, which moves each midnight by less than `reach`: half a day for days, and a whole
 * one for what lasts longer. A start at any other hour is a tester's, and always a new one.
 */
export const isSameStart = (known: number, start: number, reach = DAY / 2): boolean =>
  known === start || (Math.abs(start - known) < reach && start === dayStart(start));
