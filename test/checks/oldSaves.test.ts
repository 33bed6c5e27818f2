/*
 * Checks that a save which lacks fields still loads and plays. One late save is made first by
 * running requests; the tests then strip fields from copies of it and run requests on what is
 * left, or open a part to see the fields come back. Another test searches the server's sources for
 * empty lists and tables whose rows have no stated shape, and the last plants a part of its own to
 * prove that a missing field is noticed.
 */
import { readFileSync } from 'node:fs';
import { beforeAll, expect, test } from 'vitest';
import { VETERAN } from '../../server/features/lateGame';
import type { Feature } from '../../server/role/Feature';
import { part, Role, type SavedRole, type World } from '../../server/role/Role';
import { filesUnder } from '../../tools/cache';
import { Requests } from './Requests';
import { ANY, type Field, fieldsIn, without } from './savedFields';
import { IS_LONG, PATIENCE } from './size';

let late: SavedRole;
let world: World;
beforeAll(async () => {
  const requests = new Requests(VETERAN, 1);
  await requests.run(1);
  late = requests.saved;
  world = requests.world;
}, PATIENCE);

/** What happens to a role whose save lacks these fields. */
async function faultsWithout(
  saved: SavedRole,
  fields: readonly Field[],
  features: readonly Feature[] = [],
): Promise<string[]> {
  const requests = new Requests(VETERAN, 2, features, without(saved, fields));
  // A rejected run counts as a fault like those that the requests gather themselves, so one bad
  // field does not end the whole test.
  await requests.runOnce().catch((error: unknown) => requests.faults.add(String(error)));
  return [...requests.faults];
}

/** Fields of one save that can lack at the same time: none stands in another one, and the parts know nothing of each other. */
function* together(saved: SavedRole): Generator<Field[]> {
  // Each list has its outer fields first. The splice below takes from its front, and that is what
  // ends the loop.
  const left = Object.entries(saved.parts).map(([name, state]) => fieldsIn(state, [name]));
  while (left.some((fields) => fields.length > 0)) {
    yield left.flatMap((fields) => {
      const depth = fields[0]?.length;
      // Fields of equal depth cannot contain one another, so a batch is the leading run of one
      // depth: depths 2, 2, 3 give two fields, then findIndex returns -1 and the last one is taken
      // too. A long run takes one field from each part at a time.
      const count = IS_LONG ? 1 : fields.findIndex((field) => field.length !== depth);
      return fields.splice(0, count < 0 ? fields.length : count);
    });
  }
}

test(
  'a save from before any of its fields existed loads and plays',
  async () => {
    const faults: string[] = [];
    for (const fields of together(late)) {
      // One run clears a whole batch; only a faulty batch is taken apart, to name the field.
      if ((await faultsWithout(late, fields)).length === 0) continue;
      for (const field of fields) {
        const [fault] = await faultsWithout(late, [field]);
        if (fault) faults.push(`without ${field.join('.')}: ${fault}`);
      }
    }
    expect(faults).toEqual([]);
  },
  PATIENCE,
);

test('rows get the fields that they lack', () => {
  const lacking = Object.entries(late.parts).flatMap(([name, state]) => {
    const inRows = fieldsIn(state, [name]).filter((field) => field.includes(ANY));
    return inRows.filter((field) => {
      const loaded = new Role(without(late, [field]), world).open(name);
      return !fieldsIn(loaded, [name]).some((one) => one.join() === field.join());
    });
  });
  expect(lacking.map((field) => field.join('.'))).toEqual([]);
});

/** The lists that the requests above leave empty hide from the other tests. */
test('every list or table of rows that begins empty says what its rows are like', () => {
  const bare = filesUnder('server').flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(/(\[\] as|\{\} as Record<\w+,) (?!number|string).*/g)].map(
      ([code]) => `${file}: ${code} needs listOf or tableOf`,
    ),
  );
  expect(bare).toEqual([]);
});

test(
  'the check finds a new field that rows under an id lack',
  async () => {
    const shelves = part('plantedShelves', () => ({ books: {} as Record<number, { read: number }> }));
    const reader: Feature = {
      wakeUp: (role) => Object.values(shelves(role).books).forEach((book) => (book.read += 1)),
    };
    const saved = { ...late, parts: { ...late.parts, plantedShelves: { books: { 7: { read: 1 } } } } };
    expect(fieldsIn(saved.parts.plantedShelves, ['plantedShelves'])).toContainEqual([
      'plantedShelves',
      'books',
      '*',
      'read',
    ]);
    expect(await faultsWithout(saved, [], [reader])).toEqual([]);
    // Without read, undefined + 1 is NaN. The default of books is empty, so it holds no row to
    // fill the gap from.
    expect(await faultsWithout(saved, [['plantedShelves', 'books', '*', 'read']], [reader])).toContainEqual(
      expect.stringContaining('books.7.read is NaN'),
    );
  },
  PATIENCE,
);
