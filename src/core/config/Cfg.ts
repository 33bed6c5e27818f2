import { only } from '../../engine/World';
import { START_TABLES, type TableName } from './catalogue';
import { spawnPoints } from './rows';
import type { StartTables } from './StartTables';

class Loaded {
  readonly tables: Partial<StartTables> = {};
}

/** The tables of the running client, such as `Cfg.CfgHero`: each is undefined until its document has been loaded. */
export const Cfg = Object.defineProperties(
  {},
  Object.fromEntries(
    START_TABLES.map(({ global }) => [
      global,
      {
        enumerable: true,
        get: () => only(Loaded).tables[global],
        set: (table: never) => {
          only(Loaded).tables[global] = table;
        },
      },
    ]),
  ),
) as Partial<StartTables>;

/** What a document needs before the client can use it. */
const PREPARE: Partial<Record<TableName, (document: never) => unknown>> = { CfgMonsterCtrl: spawnPoints };

/** Puts a loaded document in its place and answers the table. */
export function putTable(global: TableName, document: unknown): unknown {
  const prepare = PREPARE[global];
  const table = prepare ? prepare(document as never) : document;
  Cfg[global] = table as never;
  return table;
}
