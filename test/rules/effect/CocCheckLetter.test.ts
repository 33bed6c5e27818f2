/*
 * Runs the letter check on a sprite node and a label inside a test client. Both stay hidden until
 * showSprit is set; then the label stands in until there is a page of glyphs to show. The page
 * getter is replaced by a mock, so the test decides when a page exists.
 */
import { ImageSource, Sprite } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { Node } from '../../../src/engine/Node';
import { Stage } from '../../../src/engine/Stage';
import { Glyphs } from '../../../src/engine/text/Glyphs';
import { CocCheckLetter } from '../../../src/ui/effect/CocCheckLetter';
import { UiText } from '../../../src/uikit/UiText';
import { newClient } from '../../support/client';

test('the letter check shows its label until there is a page of letters, and then the page in use', async () => {
  const client = await newClient();
  const root = Stage.I.root.addChild(new Node('check'));
  const [sp, label] = [root.addChild(new Node('sp')), new UiText('label')];
  const check = root.add(CocCheckLetter, { sp, label });
  await client.wait(0.1);
  expect([sp.active, label.visible]).toEqual([false, false]);
  check.showSprit = true;
  await client.wait(0.1);
  expect([sp.active, label.visible]).toEqual([true, true]);

  // The second page shows that the source is followed when it changes. The sprite is 800 wide
  // although the page measures 1024.
  for (const page of [new ImageSource({ width: 1024, height: 1024 }), new ImageSource({ width: 1024, height: 1024 })]) {
    vi.spyOn(Glyphs.I, 'firstPage', 'get').mockReturnValue(page);
    await client.wait(0.1);
    const sprite = sp.content instanceof Sprite ? sp.content : undefined;
    expect([sprite?.texture.source === page, sprite?.width, label.visible]).toEqual([true, 800, false]);
  }
});
