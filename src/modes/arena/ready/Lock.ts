import { Views } from '../../../core/mod/Views';
import { Language } from '../../../core/text/Language';
import { UH } from '../../../ui/res/UIHelper';
import type { UiButton } from '../../../uikit/UiButton';

/** A page that is locked holds what the server has saved, and takes no change. */
export class Lock {
  private on = false;

  constructor(private readonly button: UiButton) {}

  get isOn(): boolean {
    return this.on;
  }

  set(on: boolean): void {
    this.on = on;
    UH.SetText(this.button, on ? Language.Arena.BtnUnlock : Language.Arena.BtnLock);
    this.button.grayed = on;
  }

  /** Tells the player when it is locked. */
  refuses(): boolean {
    if (this.on) Views.Inst().Center(Language.Arena.tips3);
    return this.on;
  }
}
