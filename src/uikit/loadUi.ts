import type { Texture } from 'pixi.js';
import { Assets } from '../engine/assets/Assets';
import type { FontFile } from '../engine/assets/FontFile';
import { Glyphs } from '../engine/text/Glyphs';
import { Time } from '../engine/Time';
import { only } from '../engine/World';
import type { ElementDef, Lang, PackageFile, StringFile } from './PackageFile';
import { Fonts } from './text/Fonts';
import { UiPackages } from './UiPackages';

const ENTITIES: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'" };

/** Seconds that the first screen has for itself before the fonts come that it can do without. */
const LATE_FONTS = 3;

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
  const { faces: stack = [], late = [] } = file.stacks[lang] ?? {};
  const load = (families: readonly string[]): Promise<unknown> =>
    Promise.all(families.map((family) => assets.load(`font/${family}`, 'font')));
  await load(stack.filter((family) => !late.includes(family)));
  // Letters that were drawn without them are drawn again. If they don't come, the machine's own fonts stay.
  Time.I.after(
    LATE_FONTS,
    () =>
      void load(late).then(
        () => Glyphs.I.reset(),
        () => undefined,
      ),
  );
  Glyphs.I.families = [...stack, 'sans-serif'].join(', ');
  Fonts.I.setFonts(file, lang);
  UiPackages.I.setLanguage(lang, parseStrings(texts));
}

/** The pictures that each loaded package keeps in memory. */
class Held {
  readonly pictures = new Map<string, readonly Texture[]>();
}

/**
 * Loads a package with those it needs and the pictures of them all, and holds these until the package is removed. The
 * answer comes when its components can be made.
 */
export async function loadPackage(name: string): Promise<void> {
  const packages = UiPackages.I;
  if (packages.get(name)) return;
  const file = await Assets.I.json<PackageFile>(`ui/${name}/${name}`);
  const [pictures] = await Promise.all([
    Promise.all(Array.from(picturesOf(file), (path) => Assets.I.picture(path))),
    ...file.needs.map(loadPackage),
  ]);
  if (packages.get(name)) return;
  for (const one of pictures) Assets.I.sheets.hold(one);
  only(Held).pictures.set(name, pictures);
  packages.add(file);
}

/** Forgets a package. What was made from it lives on. */
export function dropPackage(name: string): void {
  const { pictures } = only(Held);
  for (const one of pictures.get(name) ?? []) Assets.I.sheets.release(one);
  pictures.delete(name);
  UiPackages.I.remove(name);
}

function picturesOf(file: PackageFile): Set<string> {
  const paths = new Set(Object.values(file.pictures));
  const element = (def: ElementDef): void => {
    if ((def.is === 'image' || def.is === 'loader') && def.src) paths.add(def.src);
    if (def.is === 'use' && def.icon) paths.add(def.icon);
  };
  for (const component of Object.values(file.components)) {
    component.elements.forEach(element);
    for (const controller of component.controllers ?? [])
      for (const pages of Object.values(controller.changes))
        for (const values of Object.values(pages)) for (const one of [values.src, values.icon]) if (one) paths.add(one);
  }
  return paths;
}
