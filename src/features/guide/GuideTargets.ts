import { Singleton } from '../../core/base/Singleton';
import type { UiObject } from '../../uikit/UiObject';

/** The controls that a guide can point at, by their keys. Screens name theirs here; the guide looks them up. */
export class GuideTargets extends Singleton {
  private readonly targets = new Map<string, UiObject>();
  /** A step of a guide is being carried out; the guide puts its function here. */
  IsStep: () => boolean = () => false;

  AddGuideUi(key: string, target: UiObject): string {
    this.targets.set(key, target);
    return key;
  }

  /** With a target, only while the key is still its own. */
  ClearGuideUi(key: string, target?: UiObject): void {
    if (!target || this.targets.get(key) === target) this.targets.delete(key);
  }

  GetGuideUi(key: string): UiObject | undefined {
    return this.targets.get(key);
  }
}
