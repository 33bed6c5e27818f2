import { Assets } from '../engine/assets/Assets';
import type { FontFile } from '../engine/assets/FontFile';
import { Glyphs } from '../engine/text/Glyphs';
import type { ElementDef, Lang, PackageFile, StringFile } from './PackageFile';
import { Fonts } from './text/Fonts';
import { UiPackages } from './UiPackages';

const ENTITIES: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'" };

/** Reads a language's texts: one `string` element each, named by its key. */
export function parseStrings(xml: string): StringFile {
  const texts: StringFile = {};
  for (const [, name, text] of xml.matchAll(/<string name="([^"]+)"[^>]*>([^<]*)<\/string>/g)) {
    if (name) texts[name] = (text ?? '').replace(/&(#?\w+);/g, (all, code: string) => entity(code) ?? all);
  }
  return texts;
}

function entity(code: string): string | undefined {
  return code.startsWith('#') ? String.fromCodePoint(Number(code.slice(1))) : ENTITIES[code];
}

/** Loads the language's fonts; packages that are added from now on speak it. */
export async function loadLanguage(lang: Lang, strings: string): Promise<void> {
  const assets = Assets.I;
  const [file, texts] = await Promise.all([assets.json<FontFile>('font/fonts'), assets.load(strings, 'text')]);
  const stack = file.stacks[lang]?.faces ?? [];
  await Promise.all(stack.map((family) => assets.load(`font/${family}`, 'font')));
  Glyphs.I.families = [...stack, 'sans-serif'].join(', ');
  Fonts.I.setFonts(file, lang);
  UiPackages.I.setLanguage(lang, parseStrings(texts));
}

/**
 * Loads a package with those it needs and the pictures of them all, and holds these until the package is removed. The
 * answer comes when its components can be made.
 */
export async function loadPackage(name: string): Promise<void> {
  const packages = UiPackages.I;
  if (packages.get(name)) return;
  const file = await Assets.I.json<PackageFile>(`ui/${name}`);
  const pictures = [...picturesOf(file)];
  await Promise.all([...file.needs.map(loadPackage), ...pictures.map((path) => Assets.I.picture(path))]);
  if (!packages.get(name)) packages.add(file);
}

function picturesOf(file: PackageFile): Set<string> {
  const paths = new Set(Object.values(file.pictures));
  const element = (def: ElementDef): void => {
    if (def.is === 'image' && def.src) paths.add(def.src);
  };
  for (const component of Object.values(file.components)) {
    component.elements.forEach(element);
    for (const controller of component.controllers ?? [])
      for (const pages of Object.values(controller.changes))
        for (const values of Object.values(pages)) if (values.src) paths.add(values.src);
  }
  return paths;
}
