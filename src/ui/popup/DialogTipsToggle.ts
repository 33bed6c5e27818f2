import { ofRole } from '../../core/storage/Prefskey';
import { Language } from '../../core/text/Language';

export enum DialogTipsToggleType {
  /** The player is not asked again until tomorrow. */
  DayTime = 1,
}

/** What a dialog can stop asking about. */
export const DialogTipsToggleKey = { BattleJumpStep: 'BattleJumpStep', DrawCard: 'DrawCard' } as const;
export type DialogTipsToggleKey = keyof typeof DialogTipsToggleKey;

/** The box in a dialog that keeps it from asking again. */
export class DialogTipsToggle {
  /** Each role on the device has its own. */
  readonly key: string;

  constructor(
    toggleKey: string,
    readonly type: DialogTipsToggleType,
    readonly toggleText: string,
  ) {
    this.key = toggleKey + ofRole('');
  }

  static CreateDay(toggleKey: DialogTipsToggleKey): DialogTipsToggle {
    return new DialogTipsToggle(toggleKey, DialogTipsToggleType.DayTime, Language.Common.DialogDayTip);
  }
}
