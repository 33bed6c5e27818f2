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

const STRINGS: Record<Lang, string> = { sc: 'SC', tc: 'TC', en: 'En' };

/** Shows one component in the middle of the screen; the address says which one, in which language and state. */
async function show(): Promise<void> {
  setPlatform(new BrowserPlatform());
  const { component = '', lang = 'sc', pages = '{}', texts = '{}', width, height } = platform().query;
  const { bundles } = Assets.I;
  await bundles.readSettings();
  await bundles.load('resources');
  await startScreen(document.querySelector('canvas') as HTMLCanvasElement);
  await loadLanguage(lang as Lang, `localization/Localization${STRINGS[lang as Lang]}`);
  await loadPackage(component.split('/')[0] ?? '');
  const made = UiPackages.I.create(component);
  if (!made) throw new Error(`There is no component ${component}.`);
  for (const [name, page] of Object.entries(JSON.parse(pages) as Record<string, number>)) made.setPage(name, page);
  for (const [name, text] of Object.entries(JSON.parse(texts) as Record<string, string>)) {
    const child = made.getChild(name);
    if (child) child.text = text;
  }
  const root = UiRoot.I;
  made.setSize(Number(width ?? made.width), Number(height ?? made.height));
  made.setPosition((root.width - made.width) / 2, (root.height - made.height) / 2);
  root.addChild(made);
  Time.I.after(0.5, () => document.body.setAttribute('data-ready', ''));
}

await show();
