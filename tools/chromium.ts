import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, type Page, chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'microsoft-edge'];

const PLACES: Partial<Record<NodeJS.Platform, readonly string[]>> = {
  linux: ['/usr/lib/chromium/chromium', '/snap/bin/chromium', '/opt/google/chrome/chrome'],
  darwin: [
    '/Applications/Chromium.app/Contents/MacOS/Chromium',
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
    '/Applications/Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
  ],
  win32: ['PROGRAMFILES', 'PROGRAMFILES(X86)', 'LOCALAPPDATA'].flatMap((name) => [
    join(process.env[name] ?? '', 'Google/Chrome/Application/chrome.exe'),
    join(process.env[name] ?? '', 'Microsoft/Edge/Application/msedge.exe'),
  ]),
};

/** The browser's program: the setting CHROMIUM, else one on the PATH, else one in a usual place. */
function find(): string | undefined {
  const set = process.env['CHROMIUM'];
  if (set) {
    if (!existsSync(set)) throw new Error(`CHROMIUM names ${set}, which does not exist.`);
    return set;
  }
  const ending = process.platform === 'win32' ? '.exe' : '';
  const onPath = (process.env['PATH'] ?? '').split(delimiter).filter(Boolean);
  const all = onPath.flatMap((folder) => NAMES.map((name) => join(folder, name + ending)));
  return [...all, ...(PLACES[process.platform] ?? [])].find((path) => existsSync(path));
}

/** Only Debian and its like, and only as root: nobody else's machine is changed without asking. */
function installDebians(): void {
  if (process.getuid?.() !== 0 || spawnSync('apt-get', ['--version']).status !== 0) return;
  console.log('Installing Chromium …');
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  spawnSync('apt-get', ['update', '-qq'], { env, stdio: 'ignore' });
  spawnSync('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium'], { env, stdio: 'ignore' });
}

export function findChromium(): string {
  const found = find();
  if (found) return found;
  installDebians();
  const installed = find();
  if (installed) return installed;
  throw new Error('No Chromium found: install Chromium or Google Chrome, or name its program in CHROMIUM.');
}

/** The first two are pages of the address bar, which nobody sees and which take seconds of work for each window. */
const UNWANTED = [
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'PreloadTopChromeWebUI',
  'AimEnabled',
  'HttpsUpgrades',
  'MediaRouter',
  'OptimizationHints',
  'PaintHolding',
];

/** A browser without a window. WebGL is drawn by the processor, so pictures are the same on every machine. */
export async function launchChromium(): Promise<Browser> {
  const args = ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist', '--mute-audio'];
  args.push(`--disable-features=${UNWANTED.join()}`);
  if (process.getuid?.() === 0) args.push('--no-sandbox');
  return chromium.launch({ executablePath: findChromium(), args });
}

/** The part of a page around its middle. */
export function middle(
  clip: { width: number; height: number },
  page: Page,
): { x: number; y: number; width: number; height: number } {
  const view = page.viewportSize() ?? clip;
  const width = Math.min(view.width, clip.width);
  const height = Math.min(view.height, clip.height);
  return { x: (view.width - width) / 2, y: (view.height - height) / 2, width, height };
}

/** Collects the page's errors from now on. */
export function complaintsOf(page: Page): string[] {
  const found: string[] = [];
  page.on('pageerror', (error) => found.push(error.stack ?? error.message));
  page.on('console', (message) => {
    if (message.type() === 'error') found.push(message.text());
  });
  return found;
}
