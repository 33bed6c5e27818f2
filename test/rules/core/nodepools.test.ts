/*
 * Tests the pools that keep used nodes for later: taking and returning, failed templates,
 * preparing spares ahead and letting surplus go. The loader is replaced by one that counts its
 * calls and rejects the path 'missing', so the tests can tell a shared load from a repeated one.
 * Time is simulated, so trimming happens only while `Time.I.run` moves it on.
 */
import { beforeEach, expect, test } from 'vitest';
import { NodePools } from '../../../src/core/pool/NodePools';
import { Node } from '../../../src/engine/Node';
import { Time } from '../../../src/engine/Time';
import { newWorld } from '../../../src/engine/World';

let loads = 0;
let pools: NodePools;

beforeEach(() => {
  newWorld();
  loads = 0;
  pools = NodePools.Inst();
  pools.load = (path) => {
    loads += 1;
    return path === 'missing' ? Promise.reject(new Error(path)) : Promise.resolve(() => new Node(path));
  };
});

const get = (path: string): Promise<Node | undefined> => new Promise((done) => pools.Get(path, done));
const taken = async (path: string, count: number): Promise<Node[]> =>
  (await Promise.all(Array.from({ length: count }, () => get(path)))).filter((node) => node !== undefined);

test('a node comes back as new, and at once', async () => {
  const scene = new Node();
  // Both nodes are asked for at once and share a single load of the template.
  const [first, second] = await taken('effect/fire', 2);
  expect([first?.name, loads, first === second]).toEqual(['effect/fire', 1, false]);
  if (!first) throw new Error('no node');
  scene.addChild(first);
  first.setScale(3);
  first.alpha = 0;
  // Returning a node twice is accepted but must not make two spares of it; it also leaves its
  // parent and becomes inactive.
  expect([pools.Put(first), pools.Put(first), first.parent, first.active]).toEqual([true, true, undefined, false]);
  let again: Node | undefined;
  // With a spare at hand the callback runs before Get returns, so `again` is checked without
  // awaiting anything.
  pools.Get('effect/fire', (node) => (again = node));
  expect([again === first, first.scaleX, first.alpha, first.active]).toEqual([true, 1, 1, true]);
  expect(await get('effect/fire')).not.toBe(first);

  const foreign = scene.addChild(new Node());
  // A node that came from no pool is refused and stays where it is.
  expect([pools.Put(foreign), foreign.parent]).toEqual([false, scene]);
  first.destroy();
  // A destroyed node is not kept, since nobody could use it again.
  pools.Put(first);
  expect(pools.CreatePool('effect/fire').spareCount).toBe(0);
});

test('a missing template gives no node, keeps no battle waiting, and is tried again', async () => {
  const pool = pools.CreatePool('missing');
  pool.preloadCount = 3;
  pool.PreloadPut();
  expect(pool.IsPreloaded()).toBe(false);
  expect(await get('missing')).toBeUndefined();
  // After the failed load the pool counts as ready although it has no spare, so a battle does not
  // wait forever.
  expect(pool.IsPreloaded()).toBe(true);
  expect(await get('missing')).toBeUndefined();
  // The preparation and the first request share one load, and the later request starts the second.
  expect(loads).toBe(2);
});

test('spares are prepared one by one up to the wanted number', async () => {
  const pool = pools.CreatePool('battle/BossTip');
  pool.preloadCount = 5;
  pool.PreloadPut();
  // These turns let the template arrive. The first PreloadPut only started the load; from here
  // each call adds one spare.
  await Promise.resolve();
  await Promise.resolve();
  await Promise.resolve();
  const counts: number[] = [];
  while (!pool.IsPreloaded()) {
    pool.PreloadPut();
    counts.push(pool.spareCount);
  }
  pool.PreloadPut();
  expect([counts, pool.spareCount]).toEqual([[1, 2, 3, 4, 5], 5]);
  // The wanted number is held, so these spares are not trimmed however long they lie idle.
  Time.I.run(60);
  expect(pool.spareCount).toBe(5);
});

test('spares that nobody needs are let go', async () => {
  const pool = pools.CreatePool('monster/1');
  for (const node of await taken('monster/1', 30)) pools.Put(node);
  Time.I.run(1.5);
  expect(pool.spareCount).toBe(30);
  // Ten are in use again within the second, so they do not count as surplus.
  const busy = await taken('monster/1', 10);
  for (const node of busy) pools.Put(node);
  Time.I.run(0.6);
  expect(pool.spareCount).toBe(25);
  Time.I.run(5);
  expect(pool.spareCount).toBe(15);
  Time.I.run(40);
  // Once the pool is empty no timer may remain, or every pool ever used would keep one running.
  expect([pool.spareCount, Time.I.waiting]).toEqual([0, 0]);
  // Surplus nodes are destroyed and not just dropped from the list.
  expect(busy.every((node) => !node.isValid)).toBe(true);
});
