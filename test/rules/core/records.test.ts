/*
 * Tests the records that call watchers when a marked field is assigned, and the map and set built
 * on the same idea. CreateSMD makes the watchable object, SMDHandle.Create adds a watcher for
 * named fields or for any, and careFor ties a watcher to an owner that can be ended. The central
 * router holds the living watchers, so several tests look at its size to see that nothing stays
 * behind. Each test begins with a new world.
 */
import { beforeEach, expect, test } from 'vitest';
import { HandleCollector } from '../../../src/core/base/HandleCollector';
import { CreateSMD, IsSMD, SMDTriggerNotify, smartdata } from '../../../src/core/base/SmartData';
import { SmartDatRouter } from '../../../src/core/base/SmartDatRouter';
import { SMDHandle, careFor } from '../../../src/core/base/SMDHandle';
import { SMDMap } from '../../../src/core/base/SMDMap';
import { SMDSet } from '../../../src/core/base/SMDSet';
import { newWorld } from '../../../src/engine/World';

class BaseFlushData {
  @smartdata FlushInfo = false;
}

class FlushData extends BaseFlushData {
  /**
   * `declare` creates no field at run time; it only lets the types accept this extra name for
   * watchers and announcements.
   */
  declare readonly SMDNames?: 'selStuffList';
  @smartdata Count = 0;
  @smartdata tips: string[] = [];
  @smartdata status: number | undefined;
  SelId = -1;

  /**
   * Read inside the watchers to show that they run after the new value is stored: a Count of 2 is
   * heard as 4.
   */
  get Double(): number {
    return this.Count * 2;
  }
}

beforeEach(newWorld);

test('a change calls the watchers of the field and those of any field, in the order of their creation', () => {
  const data = CreateSMD(FlushData);
  const heard: string[] = [];
  const watch = (name: string, ...fields: ('Count' | 'FlushInfo')[]): SMDHandle =>
    SMDHandle.Create(data, () => heard.push(`${name}${data.Double}`), ...fields);
  watch('any ');
  watch('count ', 'Count');
  watch('flush ', 'FlushInfo');
  watch('both ', 'FlushInfo', 'Count');
  watch('late any ');
  expect(heard).toEqual([]);

  data.Count = 2;
  expect(heard.splice(0)).toEqual(['any 4', 'count 4', 'both 4', 'late any 4']);
  data.FlushInfo = !data.FlushInfo;
  expect(heard.splice(0)).toEqual(['any 4', 'flush 4', 'both 4', 'late any 4']);

  // None of these four is heard: the same value again, a field without the decorator, a change
  // inside the array, and another record.
  data.Count = 2;
  data.SelId = 5;
  data.tips.push('in place');
  CreateSMD(FlushData).Count = 7;
  expect(heard).toEqual([]);
  // Marked fields, inherited ones too, are still written out as plain data; `status` is absent
  // because JSON leaves out undefined.
  expect(JSON.parse(JSON.stringify(data))).toEqual({ FlushInfo: true, Count: 2, tips: ['in place'], SelId: 5 });
});

test('a name can be announced without an assignment, also one that is no field', () => {
  const data = CreateSMD(FlushData);
  let calls = 0;
  SMDHandle.Create(data, () => (calls += 1), 'selStuffList');
  SMDTriggerNotify(data, 'selStuffList');
  // Nobody watches `tips`, so the count stays at one.
  SMDTriggerNotify(data, 'tips');
  expect(calls).toBe(1);
  // @ts-expect-error: a wrong name does not compile.
  SMDTriggerNotify(data, 'FlushInf');
});

test('a plain object is no record and its watcher hears nothing', () => {
  const plain = new FlushData();
  let calls = 0;
  // Releasing a watcher that was never connected must work without an error.
  SMDHandle.Create(plain, () => (calls += 1)).Release();
  SMDHandle.Create(plain, () => (calls += 1));
  plain.Count = 3;
  SMDTriggerNotify(plain, 'Count');
  expect([calls, IsSMD(plain), IsSMD(CreateSMD(FlushData)), IsSMD(undefined)]).toEqual([0, false, true, false]);
});

test('a watcher may consume its own field, add watchers and end its owner', () => {
  const data = CreateSMD(FlushData);
  const collector = HandleCollector.Create();
  const heard: string[] = [];
  careFor(
    collector,
    data,
    () => {
      heard.push(`first ${data.tips.length}`);
      // Ends the inner round, which the assignment below starts while the outer one is still
      // running.
      if (data.tips.length === 0) return;
      careFor(collector, data, () => heard.push('added'), 'tips');
      data.tips = [];
      // The owner ends in the middle of the outer round, so watchers not yet called there must be
      // skipped.
      HandleCollector.Destory(collector);
    },
    'tips',
  );
  careFor(collector, data, () => heard.push(`second ${data.tips.length}`), 'tips');
  data.tips = ['a'];
  // The inner assignment reaches all three; once the collector has gone nobody is left for the outer one.
  expect(heard).toEqual(['first 1', 'first 0', 'second 0', 'added']);
  // Watching for an owner that has already ended connects nothing, as the unchanged count below
  // shows.
  careFor(collector, data, () => heard.push('of a dead owner'));
  data.tips = ['b'];
  expect(heard).toHaveLength(4);
  expect(SmartDatRouter.routerHandles.size).toBe(0);
});

test('every change of a map reaches each of its watchers once', () => {
  const map = CreateSMD(SMDMap<number, number>);
  let calls = 0;
  // Naming both kinds of change must not call this watcher twice for one change.
  SMDHandle.Create(map, () => (calls += 1), 'OtherChange', 'GeneChange');
  SMDHandle.Create(map, () => (calls += 1));
  map.set(40000, 5);
  // Unlike a record's field, a map tells of setting the same value again: three changes for two
  // watchers make six calls.
  map.set(40000, 5);
  map.clear();
  expect([calls, map.get(40000)]).toEqual([6, undefined]);
});

test('a set tells its watchers of what changes it, and of nothing else', () => {
  const set = CreateSMD(SMDSet<number>);
  const seen: boolean[] = [];
  SMDHandle.Create(set, () => seen.push(set.has(7)));
  set.add(7);
  set.add(7);
  set.delete(8);
  set.delete(7);
  // The repeated add and the delete of an absent 8 are silent; the watcher sees the set as it is
  // after each change.
  expect(seen).toEqual([true, false]);
});

test('an assignment calls only its own watchers, however many others live', () => {
  let visited = 0;
  const crowd = Array.from({ length: 100 }, () => CreateSMD(FlushData));
  for (const data of crowd) {
    // Ten thousand watchers in all, a hundred of them on the very record changed below, but none
    // for Count.
    for (let i = 0; i < 100; i++) SMDHandle.Create(data, () => (visited += 1), i % 2 ? 'FlushInfo' : 'tips');
  }
  const data = crowd[50] as FlushData;
  SMDHandle.Create(data, () => (visited += 1), 'Count');
  data.Count += 1;
  expect(visited).toBe(1);
  SmartDatRouter.Clear();
  // Without Clear this would reach the 50 watchers of FlushInfo on this record.
  data.FlushInfo = true;
  expect([visited, SmartDatRouter.routerHandles.size]).toEqual([1, 0]);
});
