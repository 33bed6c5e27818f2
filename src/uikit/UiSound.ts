import { only } from '../engine/World';

/** Plays what buttons and transitions sound like; the game's audio service puts its player here. */
export class UiSound {
  static get I(): UiSound {
    return only(UiSound);
  }

  /** The click of buttons that name no sound of their own. */
  buttonSound = '';
  /** 0: the kit is silent. */
  volume = 1;
  player: (name: string) => void = () => {};

  play(name: string): void {
    if (name && this.volume > 0) this.player(name);
  }
}
