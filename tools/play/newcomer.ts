import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import type { Vec } from '../../src/engine/geometry';
import { Stage } from '../../src/engine/Stage';
import { Time } from '../../src/engine/Time';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { UiInput } from '../../src/uikit/UiInput';
import type { UiObject } from '../../src/uikit/UiObject';
import { type Shown, watchFinger } from './finger';

export const wait = (seconds: number): Promise<void> => new Promise((done) => Time.I.after(seconds, done));

/** What a new player sees to do next, in the page's pixels: the login's buttons, then what the finger shows. */
export async function nextMove(): Promise<Shown | 'wait' | 'fight'> {
  const views = ViewManager.Inst();
  const data = BattleData.Inst();
  if (data.IsGuide()) {
    const shown = await watchFinger(wait);
    return shown ? { from: onPage(shown.from), to: onPage(shown.to) } : 'wait';
  }
  if (data.battleInfo.GetBattleState() === BattleState.Figth) return 'fight';
  const login = views.getView('LoginView');
  if (!login || !views.IsOpened('LoginView') || views.IsOpen('WaitView')) return 'wait';
  const name = login.view.getChild('accountInput');
  if (name instanceof UiInput && name.text === '') name.type('anna');
  const button = ['play', 'ButtonLogin'].map((one) => login.view.getChild(one)).find((one) => one?.visible);
  return button ? tap(button) : 'wait';
}

export function tap(object: UiObject): Shown {
  const at = onPage(object.toWorld(object.width / 2, object.height / 2));
  return { from: at, to: at };
}

export function onPage({ x, y }: Vec): Vec {
  const { height, pagePixels, pageLeft } = Stage.I;
  return { x: pageLeft + x * pagePixels, y: (height - y) * pagePixels };
}
