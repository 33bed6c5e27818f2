import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import type { ViewRegcfg } from '../../ui/view/ViewCfg';
import { ViewLayer } from '../../ui/view/ViewLayer';
import type { UiObject } from '../../uikit/UiObject';

const EDGE = 12;

/** Puts a tip beside a point of the world, as far as the screen leaves room for it. */
export function placeTip(view: UiObject, tip: UiObject, pos: Readonly<Vec>, dx: number, dy: number): void {
  const { x, y } = view.fromWorld(pos.x, pos.y);
  const within = (value: number, room: number): number => Math.max(EDGE, Math.min(value, room - EDGE));
  tip.setPosition(within(x + dx, view.width - tip.width), within(y + dy, view.height - tip.height));
}

/** How tips describe themselves: nothing darkens behind them. */
export function tip(UIPackName: string, other: Partial<ViewRegcfg> = {}): ViewRegcfg {
  const base = { LayerType: ViewLayer.Normal, ShowAnim: true, CloseAudio: AudioTag.TongYongClick };
  return { UIPackName, ViewName: `${UIPackName}View`, ...base, ...other };
}
