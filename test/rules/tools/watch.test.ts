/*
 * Changes a temporary source folder in the ways that tools do, and waits after each change until
 * watchFolders has told of it. One watcher serves all steps, so each step also shows that it
 * survived the one before.
 */
import { mkdirSync, mkdtempSync, renameSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { watchFolders } from '../../../tools/watch';

test('whatever git and editors do to the sources, the next change is seen', async () => {
  const top = mkdtempSync(join(tmpdir(), 'watch-'));
  const [folder, file] = [join(top, 'src'), join(top, 'src/ui/view.ts')];
  const write = (): void => {
    mkdirSync(join(folder, 'ui'), { recursive: true });
    writeFileSync(file, `${Math.random()}`);
  };
  write();
  const tell = vi.fn();
  // The art folder does not exist, and must not keep src from being watched.
  const end = watchFolders([folder, join(top, 'art')], 20, tell);
  const replaceFile = (): void => {
    // Written outside of src first, so that src sees just the rename, which puts a different file
    // in the place of the old one.
    writeFileSync(join(top, 'new'), `${Math.random()}`);
    renameSync(join(top, 'new'), file);
  };
  const replaceFolder = (): void => {
    rmSync(join(folder, 'ui'), { recursive: true });
    write();
  };
  // Fails to be looked at, as a folder does that vanishes in that moment.
  const breakLink = (): void => symlinkSync('loop', join(folder, 'loop'));
  // The order matters: the change after a replaced file or folder shows whether the new one is
  // watched. breakLink comes last, as its link stays.
  for (const change of [write, replaceFile, write, replaceFile, replaceFile, replaceFolder, write, breakLink]) {
    tell.mockClear();
    change();
    await expect.poll(() => tell.mock.calls.length, { message: change.name }).toBeGreaterThan(0);
  }
  end();
  rmSync(top, { recursive: true });
});
