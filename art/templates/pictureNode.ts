import type { NodeTemplate } from '../../src/engine/Templates';

/** A node that shows a picture which the battle sets. */
export const pictureNode = (name: string, more: NodeTemplate = {}): NodeTemplate => ({
  name,
  parts: [{ is: 'Picture' }],
  ...more,
});
