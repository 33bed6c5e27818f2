import { Singleton } from '../base/Singleton';

/** A battle that the player has not finished. */
export interface SavedBattle {
  Continue(): void;
  Drop(): void;
}

/** What awaits the player behind the login screen. Each feature puts its own function here; without it, nothing comes. */
export class Arrival extends Singleton {
  /** A role that has never played begins here. True when the battle has taken over. */
  TutorialBattle: () => boolean = () => false;
  SavedBattle: () => SavedBattle | undefined = () => undefined;
  /** Leads a new player on as soon as the home screen is free. False when there is nothing left to show. */
  LeadOn: () => boolean = () => false;
  /** Opens today's notice of the zombie rush, if it is due. */
  RushNotice: () => boolean = () => false;
  /** Opens one advertisement of an activity after the other. */
  ActivityNotices: () => void = () => {};
  /** The arena is open to the role. */
  AskArena: () => void = () => {};
}
