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
