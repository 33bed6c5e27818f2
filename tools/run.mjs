// Runs one of the TypeScript tools: node tools/run.mjs tools/NAME.ts [arguments]
// Plain JavaScript without packages, since it also installs them on a fresh clone.
import './navigator.mjs';
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';

/** Errors of a disk that is full, or that this user can't write to. */
const DISK = ['ENOSPC', 'EDQUOT', 'EROFS', 'EACCES', 'EPERM'];

process.chdir(resolve(dirname(fileURLToPath(import.meta.url)), '..'));

/** Asked before anything is loaded that an older Node.js can't read. */
function checkVersion() {
  const [, major, minor] = /(\d+)\.(\d+)/.exec(JSON.parse(readFileSync('package.json', 'utf8')).engines.node);
  const [ownMajor, ownMinor] = process.versions.node.split('.');
  if (ownMajor * 1000 + +ownMinor >= major * 1000 + +minor) return;
  console.error(`Garden Heroes needs Node.js ${major}.${minor} or newer; this is ${process.versions.node}.`);
  process.exit(1);
}

/** The packages that the lock file names and node_modules lacks or has in another version. */
function missing() {
  if (!existsSync('node_modules/.package-lock.json')) return ['all packages'];
  const read = (file) => JSON.parse(readFileSync(file, 'utf8')).packages;
  const there = read('node_modules/.package-lock.json');
  return Object.entries(read('package-lock.json'))
    .filter(([path, wanted]) => path !== '' && !wanted.optional && there[path]?.version !== wanted.version)
    .map(([path]) => path.replace('node_modules/', ''));
}

function install() {
  const names = missing();
  if (names.length === 0) return;
  console.log(`Installing ${names.slice(0, 3).join(', ')}${names.length > 3 ? ` and ${names.length - 3} more` : ''} …`);
  // `ci` clears the folder first, which would pull it from under whatever runs there; so it is for a fresh clone only.
  const how = existsSync('node_modules') ? ['install', '--no-save'] : ['ci'];
  const npm = spawnSync('npm', [...how, '--include=dev', '--loglevel=error'], {
    stdio: ['ignore', 'inherit', 'inherit'],
    shell: process.platform === 'win32',
  });
  if (npm.status !== 0) {
    console.error('npm could not install the packages; see its message above.');
    process.exit(1);
  }
}

const [tool, ...args] = process.argv.slice(2);
if (!tool) {
  console.error('Usage: node tools/run.mjs tools/NAME.ts [arguments]');
  process.exit(1);
}
checkVersion();
install();
try {
  const { bundleTool } = await import('./bundle.mjs');
  if (!existsSync('.build/proto')) {
    // Tools that play the game import its messages, and could not even be bundled without them.
    const { makeProto } = await import(pathToFileURL(await bundleTool('tools/proto.ts')).href);
    await makeProto();
  }
  // Likewise the lists of views, controllers and plants; an old list may name a file that is gone.
  await (await import(pathToFileURL(await bundleTool('tools/lists.ts')).href)).writeLists();
  const file = await bundleTool(tool);
  process.argv.splice(1, process.argv.length - 1, file, ...args);
  process.setSourceMapsEnabled(true);
  await import(pathToFileURL(file).href);
} catch (error) {
  // What esbuild finds in the sources it has printed; the tool may bundle others, too.
  const isPrinted = error instanceof Error && 'errors' in error && 'warnings' in error;
  if (DISK.includes(error?.code)) console.error(`Stopped: ${error.message}`);
  else if (!isPrinted) throw error;
  process.exit(1);
}
