/*
 * Exercises the two display objects that put skeletons and effects on screen. Each takes its nodes
 * from NodePools and is itself kept in an ObjectPool, so the tests check both what is shown and
 * what comes back as a spare. Loading takes time: requests made before it ends may be replaced,
 * repeated or abandoned, and the short waits let it finish.
 */
import { beforeEach, expect, test } from 'vitest';
import { NodePools } from '../../../src/core/pool/NodePools';
import { ObjectPool } from '../../../src/core/pool/ObjectPool';
import { Effects } from '../../../src/engine/effects/Effects';
import type { Node } from '../../../src/engine/Node';
import { Rig } from '../../../src/engine/rig/Rig';
import { UIEffectShow } from '../../../src/ui/effect/UIEffectShow';
import { UISpinePlayData } from '../../../src/ui/effect/UISpinePlayData';
import { UISpineShow } from '../../../src/ui/effect/UISpineShow';
import { UiRoot } from '../../../src/uikit/UiRoot';
import { type Client, newClient } from '../../support/client';

const GATE = 'effect/ui/1208021';
const HERO = 'spine/hero/1';
const BURST = 1208001;
const AURA = 1009012;

let client: Client;
/**
 * CreatePool serves as a lookup here, so it has to return the pool already in use for a path.
 */
const spares = (path: string): number => NodePools.Inst().CreatePool(path).spareCount;
/**
 * The cast hides that the node is missing until loading has finished; wait before calling this.
 */
const rigOf = (show: UISpineShow): Rig => show.node_spine?.get(Rig) as Rig;

function request(values: Partial<UISpinePlayData>): UISpinePlayData {
  // Fields not given keep what the pooled object holds.
  return Object.assign(ObjectPool.Get(UISpinePlayData), values);
}

beforeEach(async () => {
  client = await newClient();
});

test('a skeleton comes once, and gives way to the one asked for last', async () => {
  const show = UiRoot.I.addChild(new UISpineShow());
  const seen: Node[] = [];
  show.LoadSpine(GATE, true, (node) => seen.push(node));
  show.LoadSpine(HERO, true, (node) => seen.push(node));
  show.LoadSpine(HERO, true, (node) => seen.push(node));
  await client.wait(0.1);
  // Three requests give one callback: the first was replaced and the third repeats the second. The
  // replaced skeleton still arrives, and goes to the pool as a spare.
  expect(seen).toEqual([show.node_spine]);
  expect(seen[0]?.get(Rig)?.path).toBe(HERO);
  expect(spares(GATE)).toBe(1);
  show.StopAllEff();
  expect(spares(HERO)).toBe(1);
});

test('a skeleton out of the pool is as large and as low as a new one, whatever it was before', async () => {
  const cover = UiRoot.I.addChild(UISpineShow.creat(GATE));
  cover.sortingOrder = 900;
  cover.setScale(2);
  cover.setPivot(0.5, 0.5, true);
  cover.dispose();
  const next = UISpineShow.creat(HERO);
  // It is the same object, so order, scale and pivot have to be reset between its users.
  expect(next).toBe(cover);
  expect([next.sortingOrder, next.scaleX, next.pivotX]).toEqual([0, 1, 0]);
});

test('the screen is covered once, and uncovered by the same animation backwards', async () => {
  const show = UiRoot.I.addChild(UISpineShow.creat(GATE));
  await client.wait(0.1);
  const told: string[] = [];
  show.setCompFunc(() => told.push('any'));
  show.play(request({ name: 'in', comp: () => told.push('covered') }));
  const leaf = rigOf(show).joint('left') as Node;
  const open = leaf.x;
  await client.wait(0.9);
  expect(told).toEqual([]);
  await client.wait(0.2);
  // The callback of the request comes before the general one of the show.
  expect(told).toEqual(['covered', 'any']);
  const closed = leaf.x;
  expect(closed).toBeGreaterThan(open + 900);

  // Played backwards from 0.8 s, the clip is at 0.7 after the first wait, where the leaf is still
  // fully closed. The next 0.75 s take it past 0, so it ends open and no longer playing.
  show.play(request({ name: 'in', start: 0.8, timeScale: -1 }));
  await client.wait(0.1);
  expect(leaf.x).toBeCloseTo(closed);
  await client.wait(0.75);
  expect(leaf.x).toBeCloseTo(open);
  expect(show.isplay).toBe(false);

  show.dispose();
  // Disposal gives back two things: the node to its path's pool and the show to the object pool.
  expect(spares(GATE)).toBe(1);
  expect(ObjectPool.Get(UISpineShow)).toBe(show);
});

test('animations wait for their turn, unless they shall clear what runs', async () => {
  const show = UiRoot.I.addChild(new UISpineShow(HERO));
  await client.wait(0.1);
  const now = (): string | undefined => rigOf(show).current()?.name;
  show.play(request({ name: 'idle', loop: true }));
  await client.wait(0.2);
  show.play(request({ name: 'attack' }));
  await client.wait(0.2);
  expect(now()).toBe('idle');
  await client.wait(1.4);
  // The attack has waited for the running round of the idle loop to end. With true as second
  // argument the next one starts at once, before any frame passes.
  expect(now()).toBe('attack');
  show.play(request({ name: 'dou' }), true);
  expect(now()).toBe('dou');

  const still = UiRoot.I.addChild(new UISpineShow(HERO, false));
  await client.wait(0.5);
  expect(rigOf(still).paused).toBe(true);
});

test('what was hung on a skeleton moves with it; clothes are changed', async () => {
  const show = UiRoot.I.addChild(new UISpineShow('effect/ui/1208125'));
  await client.wait(0.1);
  const light = UiRoot.I.addChild(new UIEffectShow());
  show.addEffect(light, 'fish');
  // An unknown joint is ignored, and the light stays on the first one.
  show.addEffect(light, 'nowhere');
  expect(light.node.parent?.name).toBe('fish');
  const picture = (): unknown => Reflect.get(rigOf(show).joint('gan1')?.content ?? {}, 'texture');
  const before = picture();
  show.changSkin('gan1', 'fish/gan3');
  show.changSkin('gan1', 'fish/gan99');
  await client.wait(0.1);
  expect(picture()).not.toBe(before);
});

test('an effect plays again on the node that it has', async () => {
  const show = UiRoot.I.addChild(new UIEffectShow());
  const nodes: Node[] = [];
  const play = (): boolean => show.PlayEff(AURA, (node) => nodes.push(node));
  // The result is false without an effect and while the same one is still loading. Once the node
  // is there, another call plays it and returns true, but the callback is not repeated.
  expect([show.PlayEff(undefined), play(), play()]).toEqual([false, true, false]);
  await client.wait(0.1);
  expect(play()).toBe(true);
  expect(nodes).toEqual([...show.node.children]);
  show.StopEff(AURA);
  expect(show.node.children).toEqual([]);
  expect(spares(`effect/ui/${AURA}`)).toBe(1);
});

test('an effect that has ended goes back, and its next user keeps it', async () => {
  const [first, second] = [UiRoot.I.addChild(new UIEffectShow()), UiRoot.I.addChild(new UIEffectShow())];
  first.PlayEff(BURST);
  await client.wait(1);
  expect(spares(`effect/ui/${BURST}`)).toBe(1);
  second.PlayEff(BURST);
  // The spare is taken within the call, so the child is there without a wait.
  const [node] = second.node.children;
  // The first show must have forgotten the node when its effect ended, or this would take it away
  // from the second.
  first.StopAllEff();
  expect(node?.parent).toBe(second.node);
  first.PlayEff(BURST);
  expect(first.node.children).toHaveLength(1);
});

test('an effect that could not be loaded is tried again; one that comes too late goes back', async () => {
  const show = UiRoot.I.addChild(new UIEffectShow());
  show.PlayEff('new');
  await client.wait(0.1);
  Effects.I.add({ 'effect/ui/new': { time: 0, parts: [] } });
  // The failed load must not be remembered as still running, or this call would return false.
  expect(show.PlayEff('new')).toBe(true);
  // Destroyed while loading: the node arrives without an owner and becomes a spare. The show
  // refuses to play until the pool hands it out again, and then uses that spare at once.
  UIEffectShow.Destory(show);
  await client.wait(0.1);
  expect(spares('effect/ui/new')).toBe(1);
  expect(show.PlayEff('new')).toBe(false);
  expect(ObjectPool.Get(UIEffectShow)).toBe(show);
  expect(show.PlayEff('new')).toBe(true);
  expect(show.node.children).toHaveLength(1);
});
