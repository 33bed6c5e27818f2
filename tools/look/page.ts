/*
 * Sets up the platform, the settings, the screen and the texts of one language, and then offers
 * `show` on the window. Each call of `show` loads the package of the component asked for, puts the
 * component alone on the root, lets its movements run for a moment and draws once by hand.
 */
import { Assets } from '../../src/engine/assets/Assets';
import { BrowserPlatform } from '../../src/engine/platform/BrowserPlatform';
import { platform, setPlatform } from '../../src/engine/platform/Platform';
import { startScreen } from '../../src/engine/platform/screen';
import { Time } from '../../src/engine/Time';
import '../../src/uikit/kinds';
import { loadLanguage, loadPackage } from '../../src/uikit/loadUi';
import type { Lang } from '../../src/uikit/PackageFile';
import { UiPackages } from '../../src/uikit/UiPackages';
import { UiRoot } from '../../src/uikit/UiRoot';

/** A component and the state to show it in. */
export interface Look {
  /**
   * The package's name, a slash and the component's name: the part before the slash is loaded
   * first.
   */
  component: string;
  pages: Record<string, number>;
  texts: Record<string, string>;
  /**
   * Without a width or height, the component keeps its own.
   */
  width?: number;
  height?: number;
}

const STRINGS: Record<Lang, string> = { sc: 'SC', tc: 'TC', en: 'En' };

/** Long enough for what moves in to have arrived. */
const CALM = 0.3;

/** Shows one component in the middle of the screen in place of the one before; called by the tool. */
async function show(look: Look): Promise<void> {
  await loadPackage(look.component.split('/')[0] ?? '');
  const made = UiPackages.I.create(look.component);
  if (!made) throw new Error(`There is no component ${look.component}.`);
  for (const [name, page] of Object.entries(look.pages)) made.setPage(name, page);
  for (const [name, text] of Object.entries(look.texts)) {
    const child = made.getChild(name);
    if (child) child.text = text;
  }
  const root = UiRoot.I;
  root.removeChildren(true);
  // The size comes before the position, because centring reckons with the final width and height.
  made.setSize(look.width ?? made.width, look.height ?? made.height);
  made.setPosition((root.width - made.width) / 2, (root.height - made.height) / 2);
  root.addChild(made);
  await new Promise<void>((done) => Time.I.after(CALM, done));
  draw();
}

setPlatform(new BrowserPlatform());
const lang = (platform().query['lang'] ?? 'sc') as Lang;
const { bundles } = Assets.I;
await bundles.readSettings();
await bundles.load('resources');
const draw = await startScreen(document.querySelector('canvas') as HTMLCanvasElement, true);
await loadLanguage(lang, `localization/Localization${STRINGS[lang]}`);
// This stays last: `show` uses `draw`, which has no value until the screen has started.
Object.assign(window, { show });
