/*
 * Checks that toColumns and fromColumns undo each other, even through stored JSON.
 */
import { expect, test } from 'vitest';
import { documents } from '../../../config';
import { fromColumns, toColumns } from '../../../src/core/config/columns';

const ODD = [{}, [], { rows: [{ a: 1 }, { b: [] }, null], lists: [[], [[1], []]], empty: [{}, {}] }];

test('every table comes out of its columns as it went in', () => {
  for (const document of [...ODD, ...Array.from(documents(), ([, table]) => table)]) {
    // Comparing text rather than objects makes the order of keys count too.
    const text = JSON.stringify(document);
    const stored = JSON.stringify(toColumns(JSON.parse(text)));
    expect(JSON.stringify(fromColumns(JSON.parse(stored))) === text).toBe(true);
  }
});
