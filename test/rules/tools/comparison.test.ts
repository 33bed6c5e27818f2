/*
 * Runs one Comparison over small grey pictures in a temporary folder and checks what it prints and
 * draws. The old pictures lie in before, the new ones are added one at a time, and end closes the
 * account.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { expect, onTestFinished, test, vi } from 'vitest';
import { writeFile } from '../../../tools/cache';
import { Comparison } from '../../../tools/look/Comparison';

const grey = (light: number): Promise<Buffer> =>
  sharp({ create: { width: 20, height: 20, channels: 3, background: { r: light, g: light, b: light } } })
    .png()
    .toBuffer();

test('names the pictures that look different, are new or gone, and counts the others', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'pictures-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const before = `${folder}/before`;
  // gone.1 is not reported below, as the comparison is made for '0' alone.
  for (const name of ['cave/gone.0', 'cave/gone.1', 'cave/boss.0', 'shop/boss.0'])
    writeFile(`${before}/${name}.png`, await grey(100));
  const said: string[] = [];
  vi.spyOn(console, 'log').mockImplementation((line: string) => void said.push(line));

  const comparison = new Comparison(before, `${folder}/after`, ['0']);
  // 130 against 100 still counts as the same; 150 does not.
  await comparison.add('cave/boss.0.png', await grey(130));
  await comparison.add('shop/boss.0.png', await grey(150));
  await comparison.add('shop/new.0.png', await grey(100));
  comparison.end(true);
  // The 4 are the three that were added and the one that is gone.
  expect(said).toEqual([
    `differs: ${folder}/after/shop/boss.0-1.png`,
    'new: shop/new.0.png',
    'gone: cave/gone.0.png',
    '1 of 4 pictures are the same.',
  ]);
  const { width, height } = await sharp(`${folder}/after/shop/boss.0-1.png`).metadata();
  expect([width > 40, height > 20]).toEqual([true, true]);
});
