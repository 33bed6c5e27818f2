/*
 * Checks which picture a loader ends up with, and who holds it, when pictures come late, in the
 * wrong order or not at all. Before each test the picture function of Assets is replaced: a
 * request is only noted in asked, and the real loading starts when the test calls arrive for its
 * path. The last tests look at fetching from the web and at coloured text, and need no such
 * arrival.
 */
import type { Texture } from 'pixi.js';
import { beforeEach, expect, test } from 'vitest';
import { ICON_TYPE } from '../../../src/core/enums/Icons';
import { ENUM_OBJ } from '../../../src/core/pool/ObjectPool';
import { Assets } from '../../../src/engine/assets/Assets';
import { EGLoader } from '../../../src/ui/res/EGLoader';
import { ResManager } from '../../../src/ui/res/ResManager';
import { UH } from '../../../src/ui/res/UIHelper';
import { UiText } from '../../../src/uikit/UiText';
import { type Client, newClient } from '../../support/client';

let game: Client;
/** Pictures that have been asked for, by path; the test lets them arrive. */
let asked: Map<string, () => void>;

beforeEach(async () => {
  game = await newClient();
  asked = new Map();
  // Taken before the function is replaced, or the new one would call itself; bound, because it is
  // called without its object.
  const load = Assets.I.picture.bind(Assets.I);
  // A second request for the same path replaces the first in the map, so only the newer one can
  // still be let through.
  Assets.I.picture = (path) =>
    new Promise<Texture>((done, fail) => asked.set(path, () => void load(path).then(done, fail)));
});

/**
 * Lets the pictures come in the order given. The wait after each lets its promises settle before
 * the next one starts; a path that was not asked for is passed over.
 */
async function arrive(...paths: string[]): Promise<void> {
  for (const path of paths) {
    asked.get(path)?.();
    await game.wait(0.1);
  }
}

const GOLD = 'loader/icon/item/40000';
const DIAMOND = 'loader/icon/item/40001';

test('of two pictures that are asked for, the later one stays, whatever comes last', async () => {
  const loader = new EGLoader();
  const done: string[] = [];
  UH.SetIcon(loader, 40000, ICON_TYPE.ITEM, () => done.push('gold'));
  UH.SetIcon(loader, 40001, ICON_TYPE.ITEM, () => done.push('diamond'));
  // The picture asked for last comes first. Gold comes after it and must neither replace it nor
  // call back.
  await arrive(DIAMOND, GOLD);
  expect(done).toEqual(['diamond']);
  const shown = loader.tex as Texture;
  // One holder is the loader itself, so disposing of it below must bring the count to 0.
  expect([loader.texture, Assets.I.sheets.holders(shown)]).toEqual([shown, 1]);
  // Asked for again, it is there at once.
  loader.SetIcon(DIAMOND, () => done.push('again'));
  expect(done).toEqual(['diamond', 'again']);
  loader.dispose();
  expect(Assets.I.sheets.holders(shown)).toBe(0);
});

test('a picture that does not come leaves the old one, and can be asked for again', async () => {
  const loader = new EGLoader();
  loader.SetIcon(GOLD);
  await arrive(GOLD);
  const old = loader.tex;
  loader.SetIcon('loader/nothing', () => expect.unreachable());
  await arrive('loader/nothing');
  expect(loader.tex).toBe(old);
  // Emptied so that the key found below can only come from a new request, not from the one that
  // failed.
  asked.clear();
  loader.SetIcon('loader/nothing');
  expect([...asked.keys()]).toEqual(['loader/nothing']);
});

test('a picture that comes after its loader is gone is not held', async () => {
  const loader = new EGLoader();
  loader.SetIcon(GOLD, () => expect.unreachable());
  // The request is still under way here; its picture arrives when nobody is left to release it.
  loader.dispose();
  await arrive(GOLD);
  expect(loader.tex).toBeUndefined();
});

test('a path may lead to another picture', async () => {
  Assets.I.redirect = (path) => (path === GOLD ? DIAMOND : path);
  const [gold, diamond] = [new EGLoader(), new EGLoader()];
  gold.SetIcon(GOLD);
  diamond.SetIcon(DIAMOND);
  await arrive(GOLD, DIAMOND);
  // Both loaders share one texture, though they asked for different paths.
  expect(gold.tex).toBe(diamond.tex);
});

test('only pictures from the web are fetched from outside', async () => {
  const urls: string[] = [];
  // It always rejects, so even for the address that gets this far the callback must not run.
  Assets.I.remotePicture = (url) => {
    urls.push(url);
    return Promise.reject(new Error('none'));
  };
  // Of the four, only the https address may reach remotePicture; the empty one and the other two
  // schemes must stop before it.
  for (const url of ['', 'file:///etc/passwd', 'javascript:alert(1)', 'https://faces.example/1.jpg'])
    ResManager.Inst().LoadOutSprite(ENUM_OBJ.AVATAR_WX, url, () => expect.unreachable());
  await game.wait(0.1);
  expect(urls).toEqual(['https://faces.example/1.jpg']);
});

test('a rich text takes its colour as markup', () => {
  const [plain, rich] = [new UiText(), new UiText()];
  const style = { size: 20, color: 0 };
  rich.setup({ is: 'text', id: 'r', x: 0, y: 0, w: 100, h: 20, text: '', style, rich: true });
  // Both values are easy to lose: the number 0 must show as "0" although it is falsy, and the
  // colour needs its leading zeros, as plain hex would give ff7f instead of 00ff7f.
  for (const text of [plain, rich]) UH.SetText(text, 0, 0x00ff7f);
  expect([plain.text, plain.color, rich.text]).toEqual(['0', 0x00ff7f, '<color=#00ff7f>0</color>']);
});
