import { readFileSync, rmSync, writeFileSync } from 'node:fs';

/** Makes a file that names this process, unless another one that still runs has made it. */
export function tryLock(file: string): boolean {
  if (create(file)) return true;
  if (isHeld(file)) return false;
  // A process that was killed leaves its lock behind.
  rmSync(file, { force: true });
  return create(file);
}

function create(file: string): boolean {
  try {
    writeFileSync(file, String(process.pid), { flag: 'wx' });
    return true;
  } catch {
    return false;
  }
}

function isHeld(file: string): boolean {
  try {
    process.kill(Number(readFileSync(file, 'utf8')), 0);
    return true;
  } catch {
    return false;
  }
}
