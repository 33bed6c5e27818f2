/*
 * Checks how the config tables and stage documents are loaded, retried and handed out. The manager
 * helper replaces the source of CfgManager with one that serves documents from memory and fails a
 * path as often as told, and it records the paths asked for and the events sent. Loading moves on
 * promises and retries on game time, so the tests advance both by turns. The last test covers only
 * the choice of a stage's path.
 */
import { beforeEach, expect, test } from 'vitest';
import { START_DOCUMENTS } from '../../../config';
import { START_TABLES } from '../../../src/core/config/catalogue';
import { Cfg } from '../../../src/core/config/Cfg';
import { CfgManager } from '../../../src/core/config/CfgManager';
import { GetSceneCfgPath } from '../../../src/core/config/GetSceneCfgPath';
import { SceneType } from '../../../src/core/enums/Battle';
import { Outside } from '../../../src/core/model/Outside';
import { Time } from '../../../src/engine/Time';
import { newWorld } from '../../../src/engine/World';

const documents = new Map<string, object>(Object.entries(START_DOCUMENTS));
/**
 * setImmediate fires after the pending promise callbacks have run, so awaiting this lets every
 * load that needs no timer finish.
 */
const settled = (): Promise<void> => new Promise((done) => setImmediate(done));

/** Every document comes, except that `failures` says how often a path fails first. */
function manager(failures: Record<string, number> = {}): { cfg: CfgManager; asked: string[]; events: string[] } {
  const asked: string[] = [];
  const events: string[] = [];
  const left = new Map(Object.entries(failures));
  const cfg = CfgManager.Inst();
  cfg.source = async (path) => {
    asked.push(path);
    const fails = left.get(path) ?? 0;
    // Counts down with each request: a path given 2 fails twice and arrives on the third try.
    left.set(path, fails - 1);
    if (fails > 0) throw new Error('no such file');
    // A copy, so that changes made to a loaded table cannot leak into the shared documents and the
    // next test.
    return structuredClone(documents.get(path) ?? { language: {} });
  };
  Outside.Inst().Behaveious = (event) => events.push(event);
  return { cfg, asked, events };
}

beforeEach(newWorld);

test('all tables arrive, then the last waiter runs once', async () => {
  const { cfg, asked, events } = manager();
  const waits: string[] = [];
  cfg.Init();
  // The second waiter replaces the first; just "second" is called in the end.
  expect(cfg.IsLoadComplete(() => waits.push('first'))).toBe(false);
  expect(cfg.IsLoadComplete(() => waits.push('second'))).toBe(false);
  expect(Cfg.CfgHero).toBeUndefined();
  await settled();
  expect([asked.length, cfg.loadedCount]).toEqual([START_TABLES.length, START_TABLES.length]);
  expect(waits).toEqual(['second']);
  expect(events).toEqual(['beginLoadConfig', 'endLoadConfig']);
  expect(Cfg.CfgHero?.hero_jihuo[0]?.hero_id).toBe(1);
  expect(Cfg.CfgMonsterCtrl?.ctrl_list[1]?.spwan).toEqual([
    [1, 8],
    [2, 8],
    [3, 8],
    [4, 8],
  ]);
});

test('a table that fails is asked for again; one that never comes is told, and the game waits', async () => {
  const { cfg, events } = manager({ 'config/hero_auto': 2, 'config/piggy_auto': 99 });
  const lost: string[] = [];
  cfg.onStartTableFailed = (path) => lost.push(path);
  cfg.Init();
  // A retry waits for game time, so each round lets the requests settle and then runs the clock.
  // Four rounds are enough for the table that fails twice and for giving up on the other.
  for (let i = 0; i < 4; i++) {
    await settled();
    Time.I.run(3);
  }
  await settled();
  expect(Cfg.CfgHero).toBeDefined();
  expect(lost).toEqual(['config/piggy_auto']);
  expect(cfg.IsLoadCompleteNoCallBack()).toBe(false);
  expect(events).not.toContain('endLoadConfig');
});

test('a stage is loaded once and then handed over within the call', async () => {
  const { cfg, asked } = manager({ 'config/Main_404_auto': 99 });
  const path = GetSceneCfgPath(7);
  const got: unknown[] = [];
  cfg.GetCfg(path, (document) => got.push(document));
  expect(got).toHaveLength(0);
  await settled();
  cfg.GetCfg(path, (document) => got.push(document));
  // There is no await before this line: the second callback must have run inside GetCfg, and with
  // the same object.
  expect(got).toHaveLength(2);
  expect(got[1]).toBe(got[0]);
  expect(asked).toEqual(['config/Main_7_auto']);

  let failed = false;
  cfg.GetCfg(
    GetSceneCfgPath(404),
    () => got.push('never'),
    () => (failed = true),
  );
  for (let i = 0; i < 4; i++) {
    await settled();
    Time.I.run(3);
  }
  expect([failed, got.length]).toEqual([true, 2]);
});

test('each kind of stage has its own waves, and an unknown one those of the main line', () => {
  expect(
    [SceneType.Fragment, SceneType.ShenDian, SceneType.Defense, 12].map((type) => GetSceneCfgPath(1, type)),
  ).toEqual(['config/Debries_1_auto', 'config/temple_1_auto', 'config/backyard_1_auto', 'config/Main_1_auto']);
});
