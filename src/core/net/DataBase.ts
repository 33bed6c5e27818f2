import { Singleton } from '../base/Singleton';
import { DataManager } from './DataManager';

/** The base of every data object: what the server said last, and what follows from it. */
export abstract class DataBase extends Singleton {
  constructor() {
    super();
    DataManager.Inst().RegisterData(this);
  }

  /**
   * Back to the state before the login: the next account must not see what this one had. Observable records stay, since
   * views watch them, and their flags flip. Empty only where nothing belongs to an account.
   */
  abstract onSwitch(): void;
}
