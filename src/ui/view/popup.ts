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
    OpenAudio: AudioTag.TanChuJieMian,
    CloseAudio: AudioTag.TongYongClick,
    ...other,
  };
}

/** A tip beside what it tells of. It darkens nothing; its own package closes it at any tap. */
export const bubble = (UIPackName: string, other: Partial<ViewRegcfg> = {}): ViewRegcfg => ({
  UIPackName,
  ViewName: `${UIPackName}View`,
  LayerType: ViewLayer.Normal,
  ShowAnim: true,
  CloseAudio: AudioTag.TongYongClick,
  ...other,
});
