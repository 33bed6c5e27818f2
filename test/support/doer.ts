import { addCount, countOf } from '../../server/role/counts';
import { did } from '../../server/role/deeds';
import type { Feature } from '../../server/role/Feature';

/**
 * For a test's server: `command('did', deed, count)` stands for the many battles that a deed would take;
 * `command('lose', item)` empties the bag of an item.
 */
export const doer: Feature = {
  commands: {
    did: (role, out, deed = 0, count, subject) => did(role, out, deed, count, subject),
    lose: (role, out, item = 0) => addCount(role, out, item, -countOf(role, item)),
  },
};
