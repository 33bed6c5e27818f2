import { platform } from '../../engine/platform/Platform';
import { Singleton } from '../base/Singleton';

/** What a host asks of the game, and the adapter of screens and features. Whoever owns a thing puts its function here. */
export class HostHooks extends Singleton {
  /** The host has logged its player in: the account is to be verified. */
  Verify: () => void = () => {};
  /** The player has tapped the host's own start button. */
  EnterGame: () => void = () => {};
  /** Back to the login screen. */
  Logout: () => void = () => {};
  /** The player has bought that adverts need not be watched. */
  IsAdFree: () => boolean = () => false;
  /** A payment has ended, one way or another: the server knows what was bought. */
  CheckMai: (seconds: number) => void = () => {};
  /** Tells something and waits for the player; it needs nothing loaded. */
  Modal: (title: string, text: string, confirm: () => void) => void = (_title, _text, confirm) => confirm();
  Restart: () => void = () => platform().restart();
}
