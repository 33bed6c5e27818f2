import { AudioTag } from '../audio/AudioTag';
import type { ViewRegcfg } from './ViewCfg';
import { ViewLayer, ViewMask } from './ViewLayer';

/**
 * How most windows describe themselves: they spring up over the darkened screen, with the sounds of a popup, and a tap
 * beside them closes them. What differs can be given.
 */
export function popup(UIPackName: string, ViewName = `${UIPackName}View`, other: Partial<ViewRegcfg> = {}): ViewRegcfg {
  return {
    UIPackName,
    ViewName,
    LayerType: ViewLayer.Normal,
    ViewMask: ViewMask.BgBlockClose,
    ShowAnim: true,
    ...POPUP_SOUNDS,
    ...other,
  };
}

/** A view that fills the screen and is simply there: no mask, no movement and no sound, unless given. */
export function wholeScreen(
  UIPackName: string,
  ViewName = `${UIPackName}View`,
  other: Partial<ViewRegcfg> = {},
): ViewRegcfg {
  return { UIPackName, ViewName, LayerType: ViewLayer.Normal, ...other };
}

/** The sounds of a popup, for `other`. */
export const POPUP_SOUNDS = { OpenAudio: AudioTag.TanChuJieMian, CloseAudio: AudioTag.TongYongClick } as const;

/** A tip beside what it tells of. It darkens nothing; its own package closes it at any tap. */
export const bubble = (UIPackName: string, other: Partial<ViewRegcfg> = {}): ViewRegcfg => ({
  UIPackName,
  ViewName: `${UIPackName}View`,
  LayerType: ViewLayer.Normal,
  ShowAnim: true,
  CloseAudio: AudioTag.TongYongClick,
  ...other,
});
