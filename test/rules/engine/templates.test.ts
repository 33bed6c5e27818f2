/*
 * Checks that a component's node fields point into its own copy of a tree. This must hold for a
 * node made from a template, for a template used inside another and for clones of either.
 */
import { expect, test } from 'vitest';
import { Component } from '../../../src/engine/Component';
import type { Node } from '../../../src/engine/Node';
import { registerComponent, Templates } from '../../../src/engine/Templates';
import { newWorld } from '../../../src/engine/World';

class Holder extends Component {
  static readonly nodes = ['inner', 'top'];
  inner: Node | undefined;
  top: Node | undefined;
}
registerComponent('TestHolder', Holder);

test('parts find their nodes: in a template, in one used within another, and in copies of any node', () => {
  newWorld();
  const part = { is: 'TestHolder', inner: 'a/b', top: '' };
  const piece = { name: 'piece', children: [{ name: 'a', children: [{ name: 'b' }] }], parts: [part] };
  Templates.I.add({
    piece,
    field: {
      name: 'field',
      children: [
        { name: 'source', like: 'piece' },
        { name: 'own', children: [{ name: 'in' }], parts: [{ is: 'TestHolder', inner: 'own/in' }] },
      ],
    },
  });
  const field = Templates.I.make('field') as Node;
  for (const name of ['source', 'own']) {
    const child = field.child(name) as Node;
    // The clone of a clone is included because its fields have to be found again from a node that
    // was itself never built from a template directly.
    for (const one of [child, Templates.I.clone(child), Templates.I.clone(Templates.I.clone(child))]) {
      const { inner, top } = one.get(Holder) as Holder;
      // `toBe` wants the very node inside this copy, as one of the same name in the source would
      // be wrong. The path `own/in` starts at the root of the template, but `find` starts at the
      // child, hence just `in`.
      expect(inner).toBe(one.find(name === 'own' ? 'in' : 'a/b'));
      if (name === 'source') expect(top).toBe(one);
    }
  }
});
