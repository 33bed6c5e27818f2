import { basename } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { Gate } from '../../src/engine/Gate';
import { BUILD, filesUnder, hashOf } from '../cache';
import { complaintsOf, launchChromium } from '../chromium';
import { buildPage } from '../page';
import { serve } from '../serve';
import { NOON, PageServer } from './pageServer';

export const sceneFiles = (): string[] => filesUnder('test/scenes');

export interface Showing {
  files: readonly string[];
  /** Only these scenes; all if there are none. */
  only?: readonly string[];
  langs: readonly string[];
  viewport: { width: number; height: number };
  notch?: string;
  /** How many files are played at once. */
  pages?: number;
  /** Called while a scene is on the screen. */
  shown?: (page: Page, file: string, scene: string, lang: string) => Promise<unknown>;
  /** Called when a file has been played in one language. */
  done?: (file: string, lang: string) => Promise<unknown>;
}

export interface Played {
  complaints: string[];
  /** The views that have been on the screen. */
  views: Set<string>;
}

interface InPage {
  scenes: string[];
  play(name: string): Promise<string[]>;
}

const PAGES = 3;
const WALL = new Date(NOON).getTime();
/** The game logs this when a view that was loaded out of sight is asked for, and shows it. */
const ALREADY_OPEN = '界面已打开';

/** Plays files of scenes in a browser, each in each language with a server and a player of its own. */
export async function playScenes(showing: Showing): Promise<Played> {
  const { files, langs, pages = PAGES } = showing;
  // Each set of files has its own page, so that several runs do not overwrite each other's.
  const name = `scenes-${hashOf(...files).slice(0, 8)}`;
  await buildPage(
    name,
    `import { startScenes } from './tools/look/views';
     const files = { ${files.map((file) => `'${file}': () => import('./${file}')`).join(', ')} };
     files[new URLSearchParams(location.search).get('file')]().then((scenes) => startScenes(scenes));`,
  );
  const played: Played = { complaints: [], views: new Set() };
  const browser = await launchChromium();
  const gate = new Gate(() => pages);
  const runs = files.flatMap((file) =>
    langs.map((lang) => gate.pass(() => playFile(browser, name, file, lang, showing, played))),
  );
  await Promise.all(runs).finally(() => browser.close());
  return played;
}

async function playFile(browser: Browser, name: string, file: string, lang: string, showing: Showing, played: Played) {
  const { only = [], viewport, notch = '0', shown, done } = showing;
  const served = await serve(`${BUILD}/site`, new PageServer(WALL).handle, 0);
  const page = await browser.newPage({ viewport });
  page.setDefaultTimeout(180_000);
  const complaints = complaintsOf(page);
  const complain = (scene: string): void => {
    const faults = complaints.splice(0).filter((one) => !one.startsWith(ALREADY_OPEN));
    played.complaints.push(...faults.map((one) => `${basename(file)} ${scene} (${lang}): ${one}`));
  };
  try {
    await page.goto(`${served.address}/${name}.html?${new URLSearchParams({ file, lang, notch, wall: `${WALL}` })}`);
    await page
      .waitForFunction(() => 'play' in window, undefined, { polling: 50 })
      .catch((error: unknown) => complaints.push(String(error)));
    const all = await page.evaluate(() => (window as unknown as InPage).scenes ?? []);
    const missing = only.filter((one) => !all.includes(one));
    if (missing.length > 0) complaints.push(`there is no scene "${missing.join('", "')}"; there are ${all.join(', ')}`);
    complain('');
    for (const scene of only.length > 0 ? only.filter((one) => all.includes(one)) : all) {
      const views = await page
        .evaluate((one) => (window as unknown as InPage).play(one), scene)
        .catch((error: unknown) => void complaints.push(String(error)));
      for (const view of views ?? []) played.views.add(view);
      await shown?.(page, basename(file, '.ts'), scene, lang);
      complain(scene);
    }
    await done?.(basename(file, '.ts'), lang);
  } finally {
    await page.close();
    await served.close();
  }
}
