import { Singleton } from '../../core/base/Singleton';
import { UiRoot } from '../../uikit/UiRoot';
import { UH } from '../res/UIHelper';

export interface Size {
  readonly width: number;
  readonly height: number;
}

/** What a mini-game host tells of the screen: the lower edge of the notch and the screen's height, in its own points. */
export interface SafeArea {
  readonly top: number;
  readonly screenHeight: number;
  readonly platform: string;
}

/** Where a notch or the like covers the screen. The host adapter sets what it knows. */
export class Notch extends Singleton {
  safeArea: () => SafeArea | undefined = () => undefined;
  /** True on the hosts that have a `safeArea`, also when they do not tell it. */
  isMiniGame = false;
  /** The launch package's own value, in the page's pixels. */
  inseid = 0;
}

/** On iOS the notch may reach so far into the picture. */
const IOS_ALLOWANCE = 18;
/** The second size leaves room for the host's own buttons. */
const HOST_BUTTONS = 180;

export function GetShowScreenSize(): Size {
  const { width, height } = UiRoot.I;
  return { width, height };
}

/** The screen without the notch. */
export function GetLiuHaiScreenSize(): Size {
  const { width, height } = UiRoot.I;
  const { isMiniGame, inseid, safeArea } = Notch.Inst();
  if (!isMiniGame) return { width, height: inseid ? height - inseid / UH.GetScreenAdapter().scale : height };
  const area = safeArea();
  if (!area?.top) return { width, height };
  const allowance = area.platform === 'ios' ? IOS_ALLOWANCE : 0;
  const covered = area.top > allowance ? area.top - allowance : area.top;
  return { width, height: height - (height / area.screenHeight) * covered };
}

export function GetLiuHaiScreenSize2(): Size {
  const { width, height } = UiRoot.I;
  const { isMiniGame, inseid, safeArea } = Notch.Inst();
  if (!isMiniGame) return { width, height: height - inseid };
  return { width, height: height - 2 * (safeArea()?.top ?? 0) - HOST_BUTTONS };
}
