/*
 * Builds a node from a template with a rig and runs its clips for set times, then reads the joints
 * and the events told. The rigs must be added before the template is built, because the node names
 * its rig. The last test leaves rigs aside and checks how a template fills the fields of a
 * component.
 */
import { beforeEach, expect, test } from 'vitest';
import { Component } from '../../../src/engine/Component';
import type { Node } from '../../../src/engine/Node';
import { Rig } from '../../../src/engine/rig/Rig';
import type { RigsFile } from '../../../src/engine/rig/RigFile';
import { Rigs } from '../../../src/engine/rig/Rigs';
import { Stage } from '../../../src/engine/Stage';
import { registerComponent, Templates } from '../../../src/engine/Templates';
import { Time } from '../../../src/engine/Time';
import { newWorld } from '../../../src/engine/World';

const RIGS: RigsFile = {
  models: {
    plant: {
      box: [-50, 0, 100, 100],
      parts: [{ name: 'stem' }, { name: 'head', parent: 'stem', y: 40, angle: 10 }],
      clips: {
        attack: {
          time: 0.5,
          tracks: [
            {
              part: 'head',
              what: 'angle',
              keys: [
                [0, 0, 'linear'],
                [0.5, 90],
              ],
            },
          ],
          events: [{ at: 0.25, name: 'hit' }],
        },
        idle: {
          time: 1,
          tracks: [
            {
              part: 'stem',
              what: 'y',
              keys: [
                [0, 0, 'linear'],
                [1, 60],
              ],
            },
          ],
        },
      },
    },
  },
  rigs: { 'hero/1': { like: 'plant', scale: 2 } },
};

let rig: Rig;
/**
 * Ends of clips and events inside them go into one list, so that their order can be checked too.
 */
let told: string[];

beforeEach(() => {
  newWorld();
  Rigs.I.add(RIGS);
  told = [];
  const node = Templates.I.build({ name: 'hero', rig: 'hero/1' });
  Stage.I.root.addChild(node);
  rig = node.get(Rig) as Rig;
  rig.events.on('complete', (clip) => told.push(`${clip} over`));
  rig.events.on('event', (name) => told.push(name));
});

test('a clip ends once, its events come on their time, and the queued one follows', () => {
  rig.play('attack');
  rig.queue('idle', true);
  Time.I.run(0.4);
  expect(told).toEqual(['hit']);
  // The clip adds to the angle the part has at rest: 0.4 of 0.5 seconds gives 72 of 90 degrees, on
  // top of 10.
  expect(rig.joint('head')?.angle).toBeCloseTo(10 + 72, 1);
  Time.I.run(2.5);
  // After 2.9 seconds in all, attack has ended at 0.5 and the repeating idle has finished rounds
  // at 1.5 and 2.5.
  expect(told).toEqual(['hit', 'attack over', 'idle over', 'idle over']);

  rig.play('attack');
  Time.I.run(3);
  expect(told.filter((one) => one === 'attack over')).toHaveLength(2);
  // A clip that doesn't repeat stays current after its end, with its time held at 0.5.
  expect(rig.current()?.time).toBe(0.5);
});

test('a clip plays backwards from a given moment, and tracks add up', () => {
  const entry = rig.play('attack');
  if (!entry) throw new Error('no clip');
  entry.time = 0.25;
  entry.timeScale = -1;
  rig.play('idle', true, 1);
  Time.I.run(0.2);
  // Going back 0.2 from 0.25 leaves 0.05 seconds, which is 9 of the 90 degrees.
  expect(rig.joint('head')?.angle).toBeCloseTo(10 + 9, 1);
  // The idle on track 1 has raised the stem by 12, a fifth of 60. The head stands 40 above that,
  // and the rig doubles both.
  expect(rig.joint('head')?.worldY).toBeCloseTo((40 + 12) * 2, 1);
  Time.I.run(0.1);
  // Backwards, the clip is over when it passes 0. It began at 0.25 and moved away from there, so
  // `hit` isn't told.
  expect(told).toEqual(['attack over']);
});

test('a template binds values and nodes to its components', () => {
  class Shot extends Component {
    /**
     * Fields named here get a node: the text in the template is read as a path to it. Other
     * fields, such as `speed`, take the value as it is.
     */
    static readonly nodes = ['tip'];
    speed = 1;
    tip: Node | undefined;
  }
  registerComponent('Shot', Shot);
  Templates.I.add({
    shot: {
      name: 'shot',
      parts: [{ is: 'Shot', speed: 5, tip: 'body/tip' }],
      children: [{ name: 'body', children: [{ name: 'tip' }] }],
    },
  });
  // Takes over all of `shot` and puts its own name and scale over it.
  Templates.I.add({ big: { like: 'shot', name: 'big', scale: 2 } });
  const node = Templates.I.make('big');
  const shot = node?.get(Shot);
  expect([node?.name, node?.scaleX, shot?.speed, shot?.tip?.name]).toEqual(['big', 2, 5, 'tip']);
});
