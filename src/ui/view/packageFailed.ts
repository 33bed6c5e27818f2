import { Singleton } from '../../core/base/Singleton';
import { LogWxError } from '../../core/log/Debugger';
import { Language } from '../../core/text/Language';
import { DownloadError } from '../../engine/assets/Downloader';
import { platform } from '../../engine/platform/Platform';
import { plainDialog } from './plainDialog';

/** A dialog with one button; a host that has its own puts it here. */
export class HostModal extends Singleton {
  show: (title: string, text: string, confirm: () => void) => void = plainDialog;
}

/**
 * Without its packages and tables the game cannot go on. A player without a connection is asked to try `again`, any other
 * one to start the game anew.
 */
export function packageFailed(name: string, error: unknown, again: () => void): void {
  LogWxError('包加载失败', name, error);
  console.error(`包加载失败 ${name}`, error);
  if (error instanceof DownloadError && error.isOffline) {
    HostModal.Inst().show(Language.Login.Tip, Language.Login.NetCloseTip, again);
    return;
  }
  const { LoadAssetFialTitle, LoadAssetFialTips } = Language.Common;
  HostModal.Inst().show(LoadAssetFialTitle, LoadAssetFialTips, () => platform().restart());
}
