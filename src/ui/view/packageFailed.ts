import { Singleton } from '../../core/base/Singleton';
import { LogWxError } from '../../core/log/Debugger';
import { Language } from '../../core/text/Language';
import { platform } from '../../engine/platform/Platform';

/** The host's dialog with one button; the host adapter puts its own here. */
export class HostModal extends Singleton {
  show: (title: string, text: string, confirm: () => void) => void = (title, text) => console.error(title, text);
}

/** Without its packages the game cannot go on: the player is asked to start it again. */
export function packageFailed(name: string, error: unknown): void {
  LogWxError('包加载失败', name, error);
  console.error(`包加载失败 ${name}`, error);
  const { LoadAssetFialTitle, LoadAssetFialTips } = Language.Common;
  HostModal.Inst().show(LoadAssetFialTitle, LoadAssetFialTips, () => platform().restart());
}
