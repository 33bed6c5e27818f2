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
  const text = strings[key];
  switch (own.is) {
    case 'text':
    case 'input':
      if (text !== undefined) own.text = text;
      if (size !== undefined) own.style = { ...own.style, size };
      if (own.is === 'input') own.prompt = strings[`${key}-prompt`] ?? own.prompt ?? '';
      return own;
    case 'use':
      if (text !== undefined) own.title = text;
      return own;
    case 'list':
      if (own.items) own.items = own.items.map((one, i) => ({ ...one, ...titled(strings[`${key}-${i}`]) }));
      return own;
    default:
      return own;
  }
}

const titled = (title: string | undefined): { title?: string } => (title === undefined ? {} : { title });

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
