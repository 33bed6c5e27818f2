import { existsSync, type FSWatcher, watch } from 'node:fs';

/** Tells of changes below folders, once they have been left alone for `calm` milliseconds. The answer ends it. */
export function watchFolders(folders: readonly string[], calm: number, onChange: () => void): () => void {
  let watchers: (FSWatcher | undefined)[] = [];
  let timer: NodeJS.Timeout | undefined;
  const end = (): void => {
    clearTimeout(timer);
    for (const one of watchers) one?.close();
  };
  const begin = (): void => {
    end();
    watchers = folders.filter((folder) => existsSync(folder)).map((folder) => watchFolder(folder, soon));
  };
  const soon = (): void => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      // On Linux, Node.js 20 loses sight of a file that was replaced, as git and many editors do it.
      begin();
      onChange();
    }, calm);
  };
  begin();
  return end;
}

function watchFolder(folder: string, onChange: () => void): FSWatcher | undefined {
  try {
    // An error means that a folder has vanished while it was looked through.
    return watch(folder, { recursive: true }, onChange).on('error', onChange);
  } catch (error) {
    console.error(`Changes in ${folder} are not seen: ${String(error)}`);
    return undefined;
  }
}
