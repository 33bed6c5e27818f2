import { SingletonCom } from './SingletonCom';

/** Stands on the UI root. Touches go to the nodes themselves, so its hooks are empty. */
export class InputManager extends SingletonCom {
  onTouchStart(): void {}

  onTouchMove(): void {}

  onTouchEnd(): void {}
}
