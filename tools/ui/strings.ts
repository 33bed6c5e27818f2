import type { Lang } from '../../src/uikit/PackageFile';
import { inLang } from './languages';
import type { Say } from './words/node';

interface Entry {
  key: string;
  /** The element's name in its component. */
  name: string;
  say: Say;
}

const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', '\n': '&#10;' };
const escape = (text: string) => text.replace(/[&<>"\n]/g, (sign) => ENTITIES[sign] ?? sign);

/** The texts of all packages, which every language's string file holds under the same keys. */
export class Strings {
  /** By component file, "Package/Component.xml". */
  private readonly files = new Map<string, Entry[]>();

  add(file: string, key: string, name: string, say: Say): void {
    const entries = this.files.get(file) ?? [];
    this.files.set(file, entries);
    entries.push({ key, name, say });
  }

  write(lang: Lang): string {
    const lines = ['<?xml version="1.0" encoding="utf-8"?>', '<resources>'];
    for (const [file, entries] of [...this.files].sort(([a], [b]) => (a < b ? -1 : 1))) {
      lines.push(`<!--${file}-->`);
      for (const { key, name, say } of entries)
        lines.push(`<string name="${key}" mz="${escape(name)}">${escape(inLang(say, lang))}</string>`);
    }
    return [...lines, '</resources>', ''].join('\n');
  }
}
