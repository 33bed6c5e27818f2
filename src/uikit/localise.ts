import type { ComponentDef, ElementDef, Lang, PackageFile, StringFile } from './PackageFile';

/**
 * The package as a language has it: its texts out of the string file, and the boxes that differ. A key is the package's
 * id, the component's id, "-" and the element's id, with a suffix for parts of an element.
 */
export function localise(file: PackageFile, lang: Lang, strings: StringFile): PackageFile {
  const components: Record<string, ComponentDef> = {};
  for (const [name, def] of Object.entries(file.components)) {
    const key = `${file.id}${def.id}-`;
    components[name] = {
      ...def,
      elements: def.elements.map((el) => element(el, key + el.id, lang, strings)),
      ...(def.controllers
        ? { controllers: def.controllers.map((one) => ({ ...one, changes: changes(one.changes, key, strings) })) }
        : {}),
    };
  }
  return { ...file, components };
}

function element(def: ElementDef, key: string, lang: Lang, strings: StringFile): ElementDef {
  const { size, ...box } = def.lang?.[lang] ?? {};
  const own: ElementDef = { ...def, ...box };
  // What is shown on a page without a text of its own is the element's own text.
  const text = strings[`${key}-texts_def`] ?? strings[key];
  switch (own.is) {
    case 'text':
    case 'input':
      if (text !== undefined) own.text = text;
      if (size !== undefined) own.style = { ...own.style, size };
      if (own.is === 'input') own.prompt = strings[`${key}-prompt`] ?? own.prompt ?? '';
      return own;
    case 'use':
      if (text !== undefined) own.title = text;
      if (own.texts) own.texts = textsOf(own.texts, `${key}-cp-`, strings);
      return own;
    case 'list':
      if (own.items) own.items = own.items.map((one, i) => titled(one, `${key}-${i}`, strings));
      return own;
    default:
      return own;
  }
}

function titled<T extends { title?: string; title2?: string }>(one: T, key: string, strings: StringFile): T {
  const { [key]: title, [`${key}-title2`]: title2 } = strings;
  return { ...one, ...(title !== undefined && { title }), ...(title2 !== undefined && { title2 }) };
}

const textsOf = (texts: Readonly<Record<string, string>>, key: string, strings: StringFile): Record<string, string> =>
  Object.fromEntries(Object.entries(texts).map(([name, text]) => [name, strings[key + name] ?? text]));

type Changes = NonNullable<ComponentDef['controllers']>[number]['changes'];

function changes(all: Changes, key: string, strings: StringFile): Changes {
  const out: Changes = {};
  for (const [id, pages] of Object.entries(all)) {
    out[id] = {};
    for (const [page, values] of Object.entries(pages)) {
      const text = strings[`${key}${id}-texts_${page}`];
      (out[id] as Changes[string])[Number(page)] = text === undefined ? values : { ...values, text };
    }
  }
  return out;
}
