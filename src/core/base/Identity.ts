import { Singleton } from './Singleton';

/**
 * Who plays, as far as services below the player model need to know. The player model and the login put their own
 * getters here.
 */
export class Identity extends Singleton {
  /** 0 until the role information has arrived. */
  roleId: () => number = () => 0;
  /** The chosen server; undefined before one is chosen. */
  serverId: () => number | undefined = () => undefined;
}
