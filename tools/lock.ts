import { mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';

/** Milliseconds. Taking a lock needs less than one of them; what lasts longer was killed in the middle of it. */
const LONG = 10_000;

/**
 * Makes a file that names this process, unless another one that still runs has made it. Throws where nothing can be
 * written.
 */
export function tryLock(file: string): boolean {
  if (isHeld(file)) return false;
  // Who looks and then writes has to be alone with it: a folder can be made only once, on every system.
  const turn = `${file}.turn`;
  if (!begin(turn)) return false;
  try {
    if (isHeld(file)) return false;
    writeFileSync(file, `${process.pid} ${bornAt(process.pid)}`);
    return true;
  } finally {
    end(turn);
  }
}

function begin(turn: string): boolean {
  if (make(turn)) return true;
  const since = statSync(turn, { throwIfNoEntry: false })?.mtimeMs ?? Infinity;
  if (Date.now() - since < LONG) return false;
  end(turn);
  return make(turn);
}

const end = (turn: string): void => rmSync(turn, { recursive: true, force: true });

function make(folder: string): boolean {
  try {
    mkdirSync(folder);
    return true;
  } catch (error) {
    if (error instanceof Error && 'code' in error && error.code === 'EEXIST') return false;
    throw error;
  }
}

/**
 * A process that was killed leaves its lock behind, and a full disk an empty one. In a container the next start soon has
 * the same number, or one of its other processes and threads has.
 */
function isHeld(file: string): boolean {
  const [pid, born = ''] = read(file).split(' ');
  if (Number(pid) === process.pid || !isRunning(Number(pid))) return false;
  return born === '' || born === bornAt(Number(pid));
}

function read(file: string): string {
  try {
    return readFileSync(file, 'utf8');
  } catch {
    return '';
  }
}

function isRunning(pid: number): boolean {
  try {
    // Zero and less would mean whole groups of processes.
    return pid > 0 && process.kill(pid, 0);
  } catch {
    // Nor does one of another user count: it could not share the folder.
    return false;
  }
}

/** When a process began, which tells it from others that had its number; only Linux says so, and there it matters. */
function bornAt(pid: number): string {
  const [, afterName = ''] = /^.*\) (.*)/s.exec(read(`/proc/${pid}/stat`)) ?? [];
  return afterName.split(' ')[19] ?? '';
}
