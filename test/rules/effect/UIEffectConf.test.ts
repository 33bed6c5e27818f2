/*
 * Follows pooled effects from being taken out to going back. Templates describe the nodes,
 * NodePools hands them out, and the conf part on each node decides when its light and figure
 * start, when they stop and whether the node returns. Waits are placed shortly before and after
 * each expected moment, so an early or late change is noticed.
 */
import { beforeEach, expect, test } from 'vitest';
import { NodePools } from '../../../src/core/pool/NodePools';
import { Effect } from '../../../src/engine/effects/Effect';
import { Effects } from '../../../src/engine/effects/Effects';
import { Node } from '../../../src/engine/Node';
import { Rig } from '../../../src/engine/rig/Rig';
import { Stage } from '../../../src/engine/Stage';
import { type PartTemplate, Templates } from '../../../src/engine/Templates';
import { UIEffectConf } from '../../../src/ui/effect/UIEffectConf';
import { type Client, newClient } from '../../support/client';

let client: Client;
let place: Node;
/**
 * A pooled node is inactive and has no parent, but is not destroyed; that is checked separately
 * where it matters.
 */
const isBack = (node: Node): boolean => !node.active && node.parent === undefined;

/** An effect of light and a figure, as a pool hands it out. */
function made(conf: Partial<PartTemplate>): Promise<Node> {
  const parts = { name: 'UItexiao_spark', children: [{ children: [{ effect: 'light' }] }, { rig: 'spine/hero/1' }] };
  Templates.I.add({ spark: { name: 'spark', parts: [{ is: 'UIEffectConf', ...conf }], children: [parts] } });
  return taken('spark');
}

/**
 * Resolves once the node hangs under the current place, so its parent is known from the start.
 */
const taken = (path: string): Promise<Node> =>
  new Promise((done) => NodePools.Inst().Get(path, (node) => done(place.addChild(node as Node))));
const confOf = (node: Node): UIEffectConf => node.get(UIEffectConf) as UIEffectConf;

beforeEach(async () => {
  client = await newClient();
  place = Stage.I.root.addChild(new Node('place'));
  Effects.I.add({ light: { time: 0, parts: [] } });
});

test('all parts of an effect play and stop together, for as long as it says', async () => {
  const node = await made({ playTime: 0.5, ShowNode: 'UItexiao_spark' });
  const [light, figure] = [node.getBelow(Effect), node.getBelow(Rig)];
  const show = node.child('UItexiao_spark');
  let stops = 0;
  confOf(node).SetStopCallback(() => (stops += 1));
  confOf(node).play();
  await client.wait(0.4);
  // The light has a time of 0 and still plays after 0.4 s, so it does not end by itself. Its stop
  // after 0.5 s comes from playTime.
  expect([light?.playing, figure?.current() !== undefined, show?.active, stops]).toEqual([true, true, true, 0]);
  await client.wait(0.2);
  expect([light?.playing, figure?.current() !== undefined, show?.active, stops]).toEqual([false, false, false, 1]);
  // Without destroyAuto the end of the play time leaves the node where it is.
  expect(node.parent).toBe(place);
});

test('a delayed effect that is asked for again stays where it is', async () => {
  const node = await made({ delayPlayTime: 0.5, destroyAuto: true });
  const conf = confOf(node);
  conf.play();
  await client.wait(0.3);
  // The second call starts the delay anew: the effect is due at 0.8 s instead of 0.5, so it is
  // silent at 0.7 and plays at 0.9.
  conf.play();
  expect(node.parent).toBe(place);
  const light = node.getBelow(Effect);
  // Stopped by hand, so that a playing light later on can only come from the delayed start.
  light?.stop();
  await client.wait(0.4);
  expect(light?.playing).toBe(false);
  await client.wait(0.2);
  expect(light?.playing).toBe(true);
  conf.rePlay();
  expect(node.parent).toBe(place);
  // With destroyAuto a stop returns the node at once, without waiting for a frame.
  conf.stop();
  expect(isBack(node)).toBe(true);
});

test('an effect outlives the parent that is destroyed, and goes back once', async () => {
  const node = await made({ onPoolByParent: true, onPoolReSetPos: true });
  node.setPosition(30, 40);
  const old = place.addChild(new Node('old'));
  const last = place.addChild(new Node('last'));
  old.addChild(node);
  confOf(node).onLoadByUI();
  // The node has moved on since onLoadByUI, so the end of the old parent no longer concerns it.
  // The end of the present one sends it to the pool before it could be destroyed along with its
  // parent.
  last.addChild(node);
  old.destroy();
  expect(node.parent).toBe(last);
  last.destroy();
  expect([isBack(node), node.isValid, node.x, node.y]).toEqual([true, true, 0, 0]);
  expect(await taken('spark')).toBe(node);
  place.addChild(node);
  confOf(node).clean();
  // A second clean must not put the node in twice, or the pool would later hand the same node to
  // two users.
  confOf(node).clean();
  expect(NodePools.Inst().CreatePool('spark').spareCount).toBe(1);
});

// With a playTime of 0 the animation sets the end, here 0.4 s for the attack. With 2 the node
// stays until then, though the attack is long over. The checks lie 0.1 s before and 0.05 s after.
test.each([
  ['its animation ends', 0, 0.4],
  ['its time is over, whatever the animation does', 2, 2],
])('a skeletal effect goes back when %s', async (_when, playTime, seconds) => {
  const parts = [
    { is: 'SpSkeletonBase', path: 'spine/hero/1' },
    { is: 'UISPineConf', destroyAuto: true, playTime },
  ];
  Templates.I.add({ hero: { name: 'hero', parts } });
  const node = await taken('hero');
  let stops = 0;
  confOf(node).SetStopCallback(() => (stops += 1));
  confOf(node).play(undefined, 'attack');
  await client.wait(seconds - 0.1);
  expect([isBack(node), stops]).toEqual([false, 0]);
  await client.wait(0.15);
  expect([isBack(node), stops]).toEqual([true, 1]);
});
