import { type Container, Texture } from 'pixi.js';
import { Assets } from '../engine/assets/Assets';
import type { FontFile } from '../engine/assets/FontFile';
import { SheetSource } from '../engine/assets/SheetSource';
import { Pictures } from '../engine/Pictures';
import { Glyphs } from '../engine/text/Glyphs';
import type { ElementDef, Lang, PackageFile, StringFile } from './PackageFile';
import { Fonts } from './text/Fonts';
import type { UiObject } from './UiObject';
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
  const { faces = [], small = [], first = [] } = file.stacks[lang] ?? {};
  const load = (family: string): Promise<unknown> => assets.load(`font/${family}`, 'font');
  await Promise.all(first.map(load));
  const asked = new Set(first);
  Glyphs.I.onNewLetter = (letter, isSmall) => {
    const stack = isSmall ? [...small, ...faces] : faces;
    const family = stack.find((name) => file.faces[name]?.widths.some(([, letters]) => letters.includes(letter)));
    if (!family || asked.has(family)) return;
    asked.add(family);
    // The machine's own fonts stand in until it has come, and for good if it does not.
    load(family).then(
      () => Glyphs.I.reset(),
      () => undefined,
    );
  };
  Glyphs.I.families = [...faces, 'sans-serif'].join(', ');
  Glyphs.I.smallFamilies = [...small, Glyphs.I.families].join(', ');
  Fonts.I.setFonts(file, lang);
  UiPackages.I.setLanguage(lang, parseStrings(texts));
}

/**
 * Loads a package with those it needs. The answer comes when its components can be made: their pictures are known then,
 * and on their way.
 */
export async function loadPackage(name: string): Promise<void> {
  const packages = UiPackages.I;
  if (packages.get(name)) return;
  const file = await packageFile(name);
  const pictures = [...picturesOf(file)];
  await Promise.all([...pictures.map((path) => Assets.I.introduce(path)), ...file.needs.map(loadPackage)]);
  // Who shows one that does not come asks again, and tells.
  for (const path of pictures) Assets.I.picture(path).catch(() => undefined);
  if (!packages.get(name)) packages.add(file);
}

/**
 * The pictures of a loaded package. Those that have left the graphics card since it was last shown are ready to be drawn
 * again; what is still on its way is not waited for.
 */
export function wakePackage(name: string): Promise<Texture[]> {
  const file = UiPackages.I.get(name);
  return Promise.all(
    Array.from(file ? picturesOf(file) : [], (path) => {
      const known = Pictures.I.get(path);
      return known && Assets.I.sheets.lacks(known) ? known : Assets.I.picture(path);
    }),
  );
}

/** An answer when all pictures that the object shows can be drawn; undefined when they can be already. */
export function picturesMissing({ node }: UiObject): Promise<unknown> | undefined {
  const shown = new Set<SheetSource>();
  const look = (view: Container): void => {
    if (!view.visible) return;
    const source = 'texture' in view && view.texture instanceof Texture ? view.texture.source : undefined;
    if (source instanceof SheetSource) shown.add(source);
    view.children.forEach(look);
  };
  // The object itself may still be hidden.
  node.view.children.forEach(look);
  const missing = [...shown].filter(({ isMissing }) => isMissing);
  if (missing.length === 0) return undefined;
  // Those that are there would leave before the last one has come.
  const { sheets } = Assets.I;
  for (const source of shown) sheets.hold({ source });
  return Promise.all(missing.map((source) => source.wake())).finally(() => {
    for (const source of shown) {
      sheets.release({ source });
      // The renderer counts the time without use from its last touch, which may be long ago.
      if (!source.isMissing) sheets.upload(source);
    }
  });
}

/** The paths of all pictures that `loadPackage` would load. */
export async function picturesOfPackage(name: string): Promise<string[]> {
  const file = await packageFile(name);
  const needed = await Promise.all(file.needs.map(picturesOfPackage));
  return [...picturesOf(file), ...needed.flat()];
}

const packageFile = (name: string): Promise<PackageFile> => Assets.I.json(`ui/${name}/${name}`);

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
