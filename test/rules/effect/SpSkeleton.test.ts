/*
 * Builds two skeletons from one small rig and checks strikes, binding and hung pictures. The rig
 * has no event of its own, so a strike heard during the attack must have been added by Check.
 * Positions and alpha are read from the nodes after the skeleton has been moved or played.
 */
import { expect, test } from 'vitest';
import { Node } from '../../../src/engine/Node';
import { Picture } from '../../../src/engine/Picture';
import type { RigFile } from '../../../src/engine/rig/RigFile';
import { Rigs } from '../../../src/engine/rig/Rigs';
import { Stage } from '../../../src/engine/Stage';
import { SpSkeleton } from '../../../src/ui/effect/SpSkeleton';
import { newClient } from '../../support/client';

const rig: RigFile = {
  box: [0, 0, 10, 10],
  parts: [{ name: 'root' }, { name: 'tip', parent: 'root', y: 30 }, { name: 'hook', y: 5 }],
  clips: {
    attack: {
      time: 1,
      tracks: [
        {
          part: 'hook',
          what: 'alpha',
          keys: [
            [0, 1, 'hold'],
            [0.4, 0.5],
          ],
        },
      ],
    },
  },
};

async function two() {
  const client = await newClient();
  Rigs.I.add({ models: { rod: rig }, rigs: { rod: { like: 'rod' }, line: { like: 'rod' } } });
  const make = (path: string): SpSkeleton => {
    const made = Stage.I.root.addChild(new Node(path)).add(SpSkeleton);
    made.path = path;
    return made;
  };
  return { client, rod: make('rod'), line: make('line') };
}

test('an attack without a strike gets one in its middle, once', async () => {
  const { client, rod } = await two();
  const struck: string[] = [];
  rod.events.on('event', (name) => struck.push(name));
  rod.Check();
  // A second check must not add a second strike. The clip lasts 1 s, so the strike is due at 0.5,
  // between the two waits.
  rod.Check();
  rod.play('attack');
  await client.wait(0.4);
  expect(struck).toEqual([]);
  await client.wait(0.2);
  expect(struck).toEqual(['e_attack']);
});

test('a part hangs on another skeleton and moves with it', async () => {
  const { rod, line } = await two();
  expect(line.bindBone(rod, 'nothing', 'hook')).toBe(0);
  // The result is the offset from the joint, and 0 if there is no such joint. Below, the hook
  // stands at 200 for the node, 30 for the tip and 60 for this offset.
  expect(line.bindBone(rod, 'tip', 'hook')).toBe(60);
  rod.node.setPosition(100, 200);
  const hook = line.joint('hook');
  expect([hook?.worldX, hook?.worldY]).toEqual([100, 200 + 30 + 60]);
});

test('pictures beside the skeleton are put on when their owner agrees, and fade with their part', async () => {
  const { client, rod } = await two();
  // The picture's place is found by names: a node called like the part, under skin, with attach
  // inside it.
  const place = rod.node.addChild(new Node('skin')).addChild(new Node('hook'));
  const attach = place.addChild(new Node('attach'));
  const told: unknown[] = [];
  const ask = (answer: boolean) => (isNew: boolean, tag: string) => {
    told.push([isNew, tag]);
    return answer;
  };
  const [worn, refused] = ['loader/icon/role/11', 'loader/icon/role/21'];
  rod.changSkin2('hook', 'a', worn, ask(true));
  await client.wait(0.1);
  rod.changSkin2('hook', 'b', worn, ask(true));
  // The first argument of the callback tells whether the path differs from the one worn. This one
  // does, but the owner refuses, so the worn picture stays.
  rod.changSkin2('hook', 'c', refused, ask(false));
  await client.wait(0.1);
  expect(told).toEqual([
    [true, 'a'],
    [false, 'b'],
    [true, 'c'],
  ]);
  expect(attach.get(Picture)?.path).toBe(worn);
  rod.play('attack');
  // 0.6 s is past the key at 0.4, so the picture must have taken over the alpha of the hook.
  await client.wait(0.6);
  expect(attach.alpha).toBe(0.5);
});
