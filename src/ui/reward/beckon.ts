import type { UiObject } from '../../uikit/UiObject';
import type { UISpineShow } from '../effect/UISpineShow';
import { ResPath } from '../res/ResPath';

/** A chest that can be opened jumps: its animation, below "spine/", takes the place of its picture. */
export function beckon(picture: UiObject, figure: UISpineShow, animation: string, canOpen: boolean): void {
  picture.visible = !canOpen;
  figure.visible = canOpen;
  if (canOpen) figure.LoadSpine(ResPath.Spine(animation));
}
