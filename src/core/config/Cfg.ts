import { only } from '../../engine/World';
import { START_TABLES } from './catalogue';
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
