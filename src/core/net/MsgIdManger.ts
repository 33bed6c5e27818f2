import { Singleton } from '../base/Singleton';
import { registerMessages } from './messageIds';

/** Fills the registry of message ids at the start of the client. */
export class MsgIdManger extends Singleton {
  Init(): void {
    registerMessages();
  }
}
