/*
 * Runs all rules over the real tables and expects no fault, then breaks a few cells to prove that
 * the rules notice and name the right place. A last test compares the documents of the build with
 * the list the client loads, in both directions. The tests share the wave tables, but each call of
 * `tables` copies the start documents, so broken cells do not leak into another test.
 */
import { expect, test } from 'vitest';
import { START_DOCUMENTS } from '../../../config';
import { languageTables } from '../../../config/language';
import { waveTables } from '../../../config/waves';
import { START_TABLES } from '../../../src/core/config/catalogue';
import { adventureRules } from './rules/adventures';
import { eventRules } from './rules/events';
import { heroRules } from './rules/heroes';
import { itemRules } from './rules/items';
import { modeRules } from './rules/modes';
import { screenRules } from './rules/screens';
import { shopRules } from './rules/shop';
import { stageRules } from './rules/stages';
import { type Tables, problems } from './walk';

const RULES = [
  ...eventRules,
  ...itemRules,
  ...heroRules,
  ...adventureRules,
  ...stageRules,
  ...modeRules,
  ...screenRules,
  ...shopRules,
];
const waves = waveTables();
const tables = (): Tables => ({
  start: structuredClone(START_DOCUMENTS),
  waves,
  languages: languageTables(),
  now: Date.now() / 1000,
});

test('the tables fit together', () => {
  expect(problems(tables(), RULES)).toEqual([]);
});

// The `if` guards are there for the types: if a row were gone, nothing would be broken and the
// matching expectation below would fail.
test('a broken rule is told by table, row and column', () => {
  const broken = tables();
  const [hero] = broken.start['config/hero_auto'].hero_jihuo;
  if (hero) hero.level_max = 16;
  const pass = broken.start['config/round_pass_auto'].round_pass_set[2];
  if (pass) pass.reward2 = 777;
  const entry = broken.start['config/entry_auto'].public_entry[43];
  if (entry) entry.appear = '999';
  const cell = broken.start['config/lost_temple_auto'].temple_difficulty[2];
  if (cell) cell.block = 4;
  // One broken cell can upset several rules, so the messages are looked for among all found and
  // not compared as a whole list.
  const found = problems(broken, RULES);
  expect(found).toContain('config/hero_auto hero_jihuo[0] level_max: hero_att has no level 16');
  expect(found).toContain('config/round_pass_auto round_pass_set[2] reward2: no item 777');
  expect(found).toContain('config/lost_temple_auto temple_difficulty[2] block: no path leads on');
  expect(found).toContain('config/entry_auto public_entry[43] appear: no entry 999');
});

test('what the build writes for the start and what the client loads is the same', () => {
  const documents = new Map<string, object>([
    ...Object.entries(START_DOCUMENTS),
    ['config/language_cn_auto', languageTables().SC],
  ]);
  // A table that is absent gives its path alone; one that is there but lacks a section gives path
  // and section.
  const missing = START_TABLES.flatMap(({ path, sections }) => {
    const table = documents.get(path);
    return table === undefined
      ? [path]
      : sections.filter((section) => !(section in table)).map((section) => `${path} ${section}`);
  });
  expect(missing, 'START_TABLES names them, config/index.ts does not').toEqual([]);
  // The other direction: a document that the client would never load is told as well.
  const loaded = new Set(START_TABLES.map(({ path }) => path));
  const unread = Object.keys(START_DOCUMENTS).filter((path) => !loaded.has(path));
  expect(unread, 'config/index.ts names them, START_TABLES does not').toEqual([]);
});
