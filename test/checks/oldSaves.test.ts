import { beforeAll, expect, test } from 'vitest';
import { VETERAN } from '../../server/features/lateGame';
import type { Feature } from '../../server/role/Feature';
import { part, type SavedRole } from '../../server/role/Role';
import { Requests } from './Requests';
import { type Field, fieldsIn, without } from './savedFields';
import { IS_LONG, PATIENCE } from './size';

let late: SavedRole;
beforeAll(async () => {
  const requests = new Requests(VETERAN, 1);
  await requests.run(1);
  late = requests.saved;
}, PATIENCE);

/** What happens to a role whose save lacks these fields. */
async function faultsWithout(
  saved: SavedRole,
  fields: readonly Field[],
  features: readonly Feature[] = [],
): Promise<string[]> {
  const requests = new Requests(VETERAN, 2, features, without(saved, fields));
  await requests.runOnce().catch((error: unknown) => requests.faults.add(String(error)));
  return [...requests.faults];
}

/** Fields of one save that can lack at the same time: none stands in another one, and the parts know nothing of each other. */
function* together(saved: SavedRole): Generator<Field[]> {
  const left = Object.entries(saved.parts).map(([name, state]) => fieldsIn(state, [name]));
  while (left.some((fields) => fields.length > 0)) {
    yield left.flatMap((fields) => {
      const depth = fields[0]?.length;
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
    expect(await faultsWithout(saved, [['plantedShelves', 'books', '*', 'read']], [reader])).toContainEqual(
      expect.stringContaining('books.7.read is NaN'),
    );
  },
  PATIENCE,
);
