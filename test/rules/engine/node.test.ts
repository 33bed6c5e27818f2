/*
 * Checks the tree of nodes on a fresh stage: where nodes stand, when the hooks of their components
 * run, which node a point hits and who hears a touch. Time moves only when a test steps it, so
 * hooks and touches can be compared as exact lists.
 */
import { beforeEach, expect, test } from 'vitest';
import { Component } from '../../../src/engine/Component';
import { Input } from '../../../src/engine/Input';
import { Node } from '../../../src/engine/Node';
import { Stage } from '../../../src/engine/Stage';
import { Time } from '../../../src/engine/Time';
import { newWorld } from '../../../src/engine/World';

beforeEach(() => newWorld());

/**
 * Compares places in the world to three digits, as turning and scaling leave small rounding
 * errors.
 */
const near = (node: Node, x: number, y: number): void => {
  expect(node.worldX).toBeCloseTo(x, 3);
  expect(node.worldY).toBeCloseTo(y, 3);
};

test('a node below turned and scaled parents stands where it should, y up', () => {
  const root = Stage.I.root;
  const field = root.addChild(new Node('field'));
  field.setPosition(400, 800);
  field.setScale(0.5);
  field.angle = 90;
  const plant = field.addChild(new Node('plant'));
  plant.setPosition(100, 0);
  // The 100 to the right are halved to 50 by the scale and turned upwards by the 90 degrees: 800 +
  // 50 = 850.
  near(plant, 400, 850);

  // Changing the parent this way keeps the place in the world, although the new parent is neither
  // turned nor scaled.
  root.adopt(plant);
  near(plant, 400, 850);
  plant.setWorldPosition(10, 20);
  near(plant, 10, 20);
  Stage.I.resize(1080, 2400);
  near(plant, 10, 20);
  // The width stays 800 and the height follows the shape of the screen: 2400 * 800 / 1080 is about
  // 1778.
  expect([Stage.I.width, Stage.I.height]).toEqual([800, 1778]);
});

test('hooks come in order, a sleeping node has none, and a destroyed one leaves nothing', () => {
  const calls: string[] = [];
  class Part extends Component {
    override onLoad(): void {
      calls.push('load');
    }
    override onEnable(): void {
      calls.push('enable');
      // A delay of 0 still waits for the step, where it comes before `start`.
      this.after(0, () => calls.push('later'));
      this.after(9, () => calls.push('never'));
    }
    override start(): void {
      calls.push('start');
    }
    override update(): void {
      calls.push('update');
    }
    override onDisable(): void {
      calls.push('disable');
    }
    override onDestroy(): void {
      calls.push('destroy');
    }
  }
  const node = new Node();
  // Put to sleep before it gets its component and joins the stage, so no hook has a reason to run.
  node.active = false;
  node.add(Part);
  Stage.I.root.addChild(node);
  Time.I.step();
  expect(calls).toEqual([]);

  node.active = true;
  Time.I.step();
  node.destroy();
  // Goes past the 9 seconds of the second delayed call, which must have ended with the node.
  Time.I.run(10);
  expect(calls).toEqual(['load', 'enable', 'later', 'start', 'update', 'disable', 'destroy']);
  expect(Time.I.waiting).toBe(0);
});

test('a tap finds the node on top: by draw order, below clips, past hidden and closed ones', () => {
  const make = (name: string, parent: Node): Node => {
    const node = parent.addChild(new Node(name));
    node.setSize(100, 100);
    node.touch = 'self';
    return node;
  };
  const box = make('box', Stage.I.root);
  box.touch = 'children';
  box.setPosition(200, 200);
  const a = make('a', box);
  const b = make('b', box);
  const found = (x = 200, y = 200): string | undefined => Input.I.pick(x, y)?.name;
  expect(found()).toBe('b');

  a.order = 1;
  expect(found()).toBe('a');
  // `order` moves the view of a to the top but leaves the list of children as it was.
  expect(box.view.children).toEqual([b.view, a.view]);
  expect(box.children).toEqual([a, b]);
  a.active = false;
  expect(found()).toBe('b');
  b.touch = 'none';
  expect(found()).toBeUndefined();
  a.active = true;
  a.angle = 45;
  // Makes a strip of 200 by 10 along the diagonal. The point (260, 260) lies on its axis, while
  // (260, 200) is about 42 beside it and misses.
  a.setScale(2, 0.1);
  expect(found(260, 260)).toBe('a');
  expect(found(260, 200)).toBeUndefined();
  // The point is 60 away in both directions, which is outside a clip of 50.
  box.clip = { x: 0, y: 0, width: 50, height: 50 };
  expect(found(260, 260)).toBeUndefined();
});

test('a touch belongs to who took it, and capturing cancels it for those below', () => {
  const calls: string[] = [];
  const pane = Stage.I.root.addChild(new Node('pane'));
  const button = pane.addChild(new Node('button'));
  for (const node of [pane, button]) {
    node.setSize(100, 100);
    node.touch = 'self';
    for (const type of ['touchStart', 'touchMove', 'touchEnd', 'touchCancel'] as const)
      node.on(type, (touch) => {
        calls.push(`${node.name} ${type}`);
        // The move of 30 is more than 10, so the pane takes the touch. The button hears of the
        // move first, then of the cancel, and no longer of the end.
        if (node === pane && type === 'touchMove' && touch.moved > 10) touch.capture(pane);
      });
  }
  const input = Input.I;
  input.push('touchStart', 1, 0, 0);
  input.push('touchMove', 1, 30, 0);
  // Far outside the pane, which still gets the end because the touch belongs to it.
  input.push('touchEnd', 1, 900, 0);
  Time.I.step();
  expect(calls).toEqual([
    'button touchStart',
    'pane touchStart',
    'button touchMove',
    'pane touchMove',
    'button touchCancel',
    'pane touchEnd',
  ]);
});
