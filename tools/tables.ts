import { documents } from '../config';
import { toColumns } from '../src/core/config/columns';
import { BUILD, IMPORTED, whenChanged, writeFile } from './cache';

/** The folder of the bundle that the game loads its tables from. */
const TABLES = `${BUILD}/assets/resources`;

/** Writes every table as the JSON document that the game loads by its path; answers whether any source had changed. */
export function makeTables(folder = TABLES): Promise<boolean> {
  return whenChanged('tables', [IMPORTED, `=${folder}`], [`${folder}/config/hero_auto.json`], () => {
    for (const [path, document] of documents()) {
      // Through JSON first, which drops the fields that are undefined.
      writeFile(`${folder}/${path}.json`, JSON.stringify(toColumns(JSON.parse(JSON.stringify(document)))));
    }
  });
}
