import { HostHooks } from './core/host/HostHooks';
import { Application } from './core/start/Application';
import { Preload } from './core/start/Preload';
import type { LaunchSettings } from './engine/Launch';
import { platform } from './engine/platform/Platform';
import { installTextCodec } from './engine/platform/textCodec';
import { GameStart } from './GameStart';
import { plainDialog } from './ui/view/plainDialog';
import '#views';

/**
 * The whole way from the first line to the login screen. The screen is opened when something has to be shown: a newer
 * program that takes over brings its own.
 */
export async function startGame(openScreen: () => Promise<void>, settings?: LaunchSettings): Promise<void> {
  // The list of servers is read before the host adapter starts.
  installTextCodec();
  let opened: Promise<void> | undefined;
  const screen = (): Promise<void> => (opened ??= openScreen());
  HostHooks.Inst().Modal = (title, text, confirm) =>
    void screen()
      .then(() => platform().endLaunchScreen?.())
      .then(() => plainDialog(title, text, confirm));

  if (!(await new Application().start(settings))) return;
  // Side by side; a machine that can't draw says so at once, however long the rest takes.
  const [goesOn] = await Promise.all([Preload.Inst().start(), screen()]);
  if (!goesOn) return;
  await new GameStart().start();
}
