import type { Message, MessageClass, PB_CSBattleRet } from '#proto';
import type { Deed } from '../../config/deeds';
import type { ItemNum } from '../../config/row';
import type { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import type { SceneType } from '../../src/core/enums/Battle';
import { RANK_TYPE } from '../../src/core/enums/Rank';
import type { AdType } from '../../src/core/enums/Role';
import type { Neighbour } from './neighbours';
import type { Out } from './Out';
import type { Role } from './Role';

/**
 * All that the server does for one feature of the game. A file under `features/` exports it as `feature`, and the build
 * finds it. Every number that a client sends may be made up.
 */
export interface Feature {
  /** When it speaks at a login, and wakes up before a request. Most features do not care. */
  turn?: Turn;
  /** Says the whole state at a login, also when there is nothing. */
  login?: Step;
  /** Brings the state up to now, before each request. */
  wakeUp?: Step;
  /** Says what a new day has changed, before the day's first request is handled. */
  newDay?: Step;
  requests?: readonly Request[];
  activities?: Partial<Record<ACTIVITY_TYPE, Activity>>;
  /** Type of an order → what is on sale to this role under the order's two numbers, if anything. */
  offers?: Readonly<Record<number, Offers>>;
  /** What a watched advert brings. One that is refused does not count as watched. */
  adverts?: Partial<Record<AdType, Advert>>;
  battles?: Partial<Record<SceneType, Battle>>;
  /** What testers can ask for, by the keys of their panel. */
  commands?: Readonly<Record<string, Operation>>;
  /** Gives the testers' late-game role what a player of many months has here. Its bag is full already. */
  stock?: Step;
  /** The value by which a player is ranked, the highest first. Invented players need one too. */
  rankings?: Partial<Record<RANK_TYPE, Score>>;
  hears?: Partial<Record<Deed, Listener>>;
}

/** The client stores everything under the role's id, and takes the settings as the sign that the role is complete. */
export enum Turn {
  Clock,
  Role,
  Bag,
  Heroes,
  Adverts,
  Activities,
  Any,
  Settings,
}

/** `role` is the player who looks at the ranking. */
export type Score = (one: Neighbour, role: Role) => number;

export type Step = (role: Role, out: Out) => void;
export type Operation = (role: Role, out: Out, ...params: number[]) => void;
export type Operations = Readonly<Record<number, Operation>>;
export type Advert = (role: Role, out: Out, param: number) => void;
export type Listener = (role: Role, out: Out, count: number, subject: number) => void;

export interface Period {
  start: number;
  end: number;
}

/** The period that runs now, or else the next one; nothing when none is to come. */
export type Schedule = (role: Role) => Period | undefined;

export interface Activity {
  /** Without one, it follows the calendar table, or begins anew each month. */
  schedule?: Schedule;
  /** Says what a new period has changed. */
  newPeriod?: Step;
  /** Its part of the request that all activities share. They are refused while it does not run. */
  operations?: Operations;
}

export interface Offer {
  /** In tenths of the currency's unit. */
  price: number;
  items: readonly ItemNum[];
  /** What the purchase changes beside giving the items. */
  deliver?: Step;
}

export type Offers = (role: Role, seq: number, param: number) => Offer | undefined;

/** What a client says of a battle that it has fought. */
export interface Result {
  win: boolean;
  stage: number;
  /** The rounds that were fought to their end. */
  rounds: number;
  /** So many of them have been paid for already. */
  paidRounds: number;
  /** The same battle has been reported before, and its price is paid. */
  again: boolean;
  message: PB_CSBattleRet;
}

export interface Battle {
  /** Stamina that one battle costs. */
  energy: number;
  /** Whether the player can fight there at all. */
  isOpen(role: Role, stage: number): boolean;
  /** Notes what was reached, gives what that earns, and answers with it. */
  settle(role: Role, result: Result, out: Out): ItemNum[];
}

export interface Request {
  type: MessageClass;
  /** The operations that it answers, if other features may answer others of the same message. */
  operations?: readonly number[];
  answer(role: Role, request: Message, out: Out): void;
}

/** Binds a request to what the server does with it. */
export function handle<T extends Message>(
  type: MessageClass<T>,
  answer: (role: Role, request: T, out: Out) => void,
): Request {
  return { type, answer: (role, request, out) => answer(role, request as T, out) };
}

/** More than any operation takes. */
const MOST_PARAMS = 64;

/** The same for a request that names an operation and its numbers. Features can share one, each with its operations. */
export function operations<T extends Message>(
  type: MessageClass<T>,
  read: (request: T) => readonly [operation: number, ...params: number[]],
  table: Operations,
): Request {
  const request = handle(type, (role, message, out) => {
    const [operation, ...params] = read(message);
    table[operation]?.(role, out, ...params.slice(0, MOST_PARAMS));
  });
  return { ...request, operations: Object.keys(table).map(Number) };
}

/** For what a client only lets the server know. */
export const noted = (): void => {};

/** Says the role's whole state, as at a login. */
export const tellEverything: Step = (role, out) => {
  for (const feature of role.world.features.all) feature.login?.(role, out);
};
