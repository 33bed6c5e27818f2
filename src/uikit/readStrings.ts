import type { StringFile } from './PackageFile';

const ENTITIES: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', '#10': '\n' };
const ENTRY = /<string name="([^"]+)"[^>]*>([^<]*)<\/string>/g;

/** The texts of a language's string file, an XML document that the package compiler writes. */
export function readStrings(xml: string): StringFile {
  const strings: StringFile = {};
  for (const [, key = '', text = ''] of xml.matchAll(ENTRY))
    strings[key] = text.replace(/&([a-z]+|#10);/g, (whole, name: string) => ENTITIES[name] ?? whole);
  return strings;
}
