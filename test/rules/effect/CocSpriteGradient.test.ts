/*
 * Checks how a material is set on a node and how its added white fades over time. The tests read
 * the addColor property of the material after letting the client run, and count the callbacks.
 */
import { expect, test } from 'vitest';
import { Node } from '../../../src/engine/Node';
import { Stage } from '../../../src/engine/Stage';
import { CocSpriteGradient } from '../../../src/ui/effect/CocSpriteGradient';
import { newClient } from '../../support/client';

test('a monster that is pushed back flashes white, from anew each time', async () => {
  const client = await newClient();
  const scene = Stage.I.root.addChild(new Node('scene'));
  const [one, other] = ['one', 'other'].map((name) => {
    const made = scene.addChild(new Node(name)).add(CocSpriteGradient);
    made.setMaterialName('shader_spine', undefined, true);
    return made;
  }) as [CocSpriteGradient, CocSpriteGradient];
  // -1 stands for a missing material or property, so it cannot pass for a finished fade at 0.
  const white = (of: CocSpriteGradient): number => of.mat?.getProperty('addColor')?.[0] ?? -1;

  one.addColor(1, 0);
  await client.wait(0.1);
  // Without a scene the call has no effect.
  expect(white(one)).toBe(0);
  one.scene = scene;
  one.addColor(1, 0);
  await client.wait(0.5);
  expect(white(one)).toBeCloseTo(0.5, 1);
  expect(white(other)).toBe(0);
  let done = 0;
  one.addColor(1, 0, 1, () => (done += 1));
  await client.wait(0.1);
  // The second call starts at 1 again: 0.1 s later it is 0.9, where continuing the old fade would
  // give about 0.4.
  expect(white(one)).toBeCloseTo(0.9, 1);
  await client.wait(1);
  expect([white(one), done]).toEqual([0, 1]);
});

test('a material that is there already is not told again; an unknown one changes nothing', async () => {
  await newClient();
  const made = Stage.I.root.addChild(new Node('bg')).add(CocSpriteGradient);
  let ready = 0;
  const tell = (): number => (ready += 1);
  made.setMaterialName('mat_mainview', tell);
  made.setMaterialName('mat_mainview', tell);
  const { mat } = made;
  expect([ready, mat !== undefined]).toEqual([1, true]);
  made.setMaterialName('mat_nothing', tell);
  // An unknown name keeps the old material and calls nobody.
  expect([ready, made.mat]).toEqual([1, mat]);
});
