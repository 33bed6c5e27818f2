import { Singleton } from '../base/Singleton';
import type { BehaveEvent } from '../enums/BehaveType';

/** A hero as it fights in one stage of a battle. */
export interface BattleStage {
  res_id: string | number;
  coefficients: number;
}

/**
 * What the player model asks of the rest of the client. Whoever owns a thing puts its function here at the start; until
 * then the answers are those of a client without it.
 */
export class Outside extends Singleton {
  // The battle.
  IsBattle: () => boolean = () => false;
  /** The same, or one is about to begin: whatever opens now would lie over its board. */
  HasBattle: () => boolean = () => false;
  /** Developers try out a battle: no guide may come between. */
  IsBattleDebug: () => boolean = () => false;
  /** What stands for hero 0, the coin, in a stage. */
  CoinStage: (stage: number) => BattleStage | undefined = () => undefined;

  // Features.
  /** The main menu marks its entry for the shop. */
  FlushMainMenu: () => void = () => {};
  ArenaTickets: () => number = () => 0;
  /** Opened boxes have raised the level of the shop's boxes, and nobody has been told. */
  BoxLevelRose: () => boolean = () => false;
  /** Seconds left of what a module shows for a limited time; undefined for a module that stays. */
  CountDown: (modKey: number) => number | undefined = () => undefined;
  /** The prize of the running weapon draw that an item is, if it is one. */
  TurnItem: (itemId: number) => { readonly is_rare: number } | undefined = () => undefined;
  /** The modules whose buttons stand in a group of the main screen, in their order. */
  ActButtons: (type: number) => readonly number[] = () => [];
  /** The main screen shall draw its buttons anew. */
  ActButtonsChanged: () => void = () => {};
  /** No unlock notice is left to show. */
  AfterUnlockNotices: () => void = () => {};

  // The launch data.
  PackageSpid: () => string = () => '';
  /** The channel's id. */
  Spid: () => string = () => '';
  /** The package is being reviewed by the host, which hides what is for sale. */
  InReview: () => boolean = () => false;
  Account: () => string = () => '';

  // The host and the sound.
  /** An event for the host's analytics, with its parameters. */
  Behaveious: (event: BehaveEvent, params?: Readonly<Record<string, string>>) => void = () => {};
  /** Tells the host who plays. */
  ReportRole: (levelUp: boolean) => void = () => {};
  PlayMusic: (on: boolean) => void = () => {};
  PlaySounds: (on: boolean) => void = () => {};
  /** Loads a player's own picture; the answer is undefined when that fails. */
  LoadAvatar: (address: string) => Promise<object | undefined> = () => Promise.resolve(undefined);
  /** The whole role has arrived, so the host's game-club data can be reported. */
  CheckGameClub: () => void = () => {};
}
