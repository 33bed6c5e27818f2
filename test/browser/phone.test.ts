/*
 * Checks how the game copes with what phones and their browsers do to a page: a lost drawing
 * context, a keyboard that shrinks the page, a swipe back, or a start that fails. Tests that need
 * only the page use inBrowser, and those that play use a hand from asPlayer or asVeteran. The bare
 * tests for the context and the swipe first wait with started, which wants both the 'started'
 * entry and the launch element gone.
 */
import type { Page } from 'playwright-core';
import { PNG } from 'pngjs';
import { afterAll, expect, test } from 'vitest';
import { Mod } from '../../src/core/mod/Mod';
import { closeBrowser, inBrowser } from './game';
import { asPlayer, asVeteran } from './Hand';

afterAll(closeBrowser);

const started = (page: Page) =>
  page.waitForFunction(() => performance.getEntriesByName('started').length > 0 && !document.getElementById('launch'));

/** Whether the game's garden is there, and not only the ground that the screen is cleared with. */
async function isDrawn(page: Page): Promise<boolean> {
  const { data } = PNG.sync.read(await page.screenshot());
  const colours = new Set<number>();
  // A decoded pixel takes four bytes, and the fourth, its opacity, is left out: 2b 24 40 ff
  // becomes 0x2b2440. The set keeps each colour once, so a screen that is merely cleared stays far
  // below 500.
  for (let at = 0; at < data.length; at += 4) colours.add(data.readUIntBE(at, 3));
  return colours.size > 500;
}

test('a phone that takes the drawing context away and gives it back shows the game again', () =>
  inBrowser(async ({ page, complaints }) => {
    await started(page);
    expect(await isDrawn(page)).toBe(true);
    // The handle keeps the extension object in the page, so that the context is lost and restored
    // through the same object. A canvas gives its existing context when asked again for the same
    // kind.
    const context = await page.evaluateHandle(() =>
      document.querySelector('canvas')?.getContext('webgl2')?.getExtension('WEBGL_lose_context'),
    );
    await context.evaluate((one) => one?.loseContext());
    // The picture has to be seen gone first. Otherwise the next poll could be content with the one
    // from before the loss.
    await expect.poll(() => isDrawn(page)).toBe(false);
    await context.evaluate((one) => one?.restoreContext());
    await expect.poll(() => isDrawn(page)).toBe(true);
    expect(complaints).toEqual([]);
  }));

test('after a lost drawing context the home screen and a battle are back to the last pixel', () =>
  asPlayer('anna', async (hand) => {
    // The first answer is thrown away because sheets may still be missing from it, as they are
    // right after a loss. Only the second is compared.
    const picture = () => hand.ask('picture').then(() => hand.ask('picture'));
    const comesBack = async (): Promise<boolean> => {
      const before = await picture();
      await hand.ask('loseContext');
      // At first the sheets are missing: the context was really lost.
      return (await hand.ask('picture')) !== before && (await picture()) === before;
    };
    expect(await comesBack(), 'home').toBe(true);
    await hand.tap('MainView/BtnStart');
    await hand.ask('heroesOnBoard');
    expect(await comesBack(), 'battle').toBe(true);
  }));

test('a page, a keyboard and the clipboard are asked for within a touch, as some browsers demand', () =>
  asVeteran(async (hand) => {
    const { page } = hand;
    // The handle points to the living array in the page, so calls made after this line are still
    // found in it when jsonValue reads it at the end.
    const asked = await page.evaluateHandle(() => {
      const calls: string[] = [];
      const spy = (on: object, name: string): void => {
        const own = Reflect.get(on, name) as (...args: unknown[]) => unknown;
        // An ordinary function and not an arrow, because focus and execCommand need the object
        // that they were called on, and it is handed on through this.
        Reflect.set(on, name, function (this: unknown, ...args: unknown[]) {
          // window.event is set only while a listener runs. A call made later from a timer would
          // be noted as "at undefined" and fail the comparison below.
          calls.push(`${name} at ${window.event?.type}`);
          // For open the real function is not called, so no second page appears, and the game gets
          // null as from a browser that blocks it.
          return name === 'open' ? null : own.apply(this, args);
        });
      };
      spy(window, 'open');
      spy(HTMLElement.prototype, 'focus');
      spy(document, 'execCommand');
      // A phone that plays over plain http has none.
      Object.defineProperty(navigator, 'clipboard', { value: undefined });
      return calls;
    });
    await hand.enter(Mod.Questionnaire.View);
    await hand.tap('QuestionnaireView/BtnLink');
    await hand.ask('clearHome');
    await hand.tap('MainView/BtnOther', 'MainOtherView/BtnSetting', 'SettingView/BtnCopy');
    await hand.tap('SettingView/BtnExchange', 'SettingExchangeView/InputField');
    // The order is that of the taps: the link, the copy button, the input field. A further call to
    // any of the three functions would also fail here.
    expect(await asked.jsonValue()).toEqual(['open at pointerup', 'execCommand at pointerup', 'focus at pointerup']);

    await page.keyboard.press('Control+V');
    // The digits can only come from the clipboard, so this shows that the copy button really
    // filled it.
    expect(await page.locator('input').inputValue()).toMatch(/^\d+$/);
    const { x, y } = await hand.ask('placeOf', 'SettingExchangeView/InputField');
    await hand.move({ x, y: y - 20 });
    expect(await page.locator('input').count(), 'a touch beside the field ends the typing').toBe(0);
    await hand.sees('SettingExchangeView/InputField');
  }));

test('the field that the player types in stays in its place when a keyboard shrinks the page, and when the phone is turned', () =>
  asPlayer('anna', async (hand) => {
    const { page } = hand;
    const path = 'SettingNameView/InputField';
    await hand.tap('MainView/BtnRoleInfo', 'RoleInfoView/BtnName', path);
    const input = page.locator('input');
    // First the full page, then the same width with less height as under a keyboard, then a page
    // that is wider than high.
    for (const [width, height] of [
      [100, 200],
      [100, 110],
      [200, 100],
    ] as const) {
      await page.setViewportSize({ width, height });
      // A busy browser tells the game late of its new size.
      const isLaidOut = (size: string): boolean => document.querySelector('canvas')?.style.height === size;
      await page.waitForFunction(isLaidOut, `${height}px`, { polling: 50 });
      const distance = async (): Promise<number> => {
        const { x, y } = await hand.ask('placeOf', path);
        const box = await input.boundingBox();
        // The distance runs from the middle of the real input element to the place of the field
        // that the game draws. Without an element it is NaN, which never equals the awaited 0.
        return box ? Math.round(Math.hypot(box.x + box.width / 2 - x, box.y + box.height / 2 - y)) : NaN;
      };
      await hand.awaits(distance, 0, `the field at ${width} × ${height}`);
    }
    // Names are told apart by capitals.
    expect(await input.evaluate((one: HTMLInputElement) => [one.autocapitalize, one.spellcheck])).toEqual([
      'none',
      false,
    ]);
  }));

test('one swipe back does not leave the game, and two do', () =>
  inBrowser(async ({ page }) => {
    await started(page);
    const { address } = await page.evaluate(() => Object.assign(window, { address: location.href }));
    await page.touchscreen.tap(200, 300);
    // The game has to add an entry of its own to the history before the first step back, or that
    // step would already leave the page.
    await page.waitForFunction(() => history.length > 2);
    await page.goBack();
    // The mark on window lives only as long as the document, so finding it proves that the page
    // was neither left nor loaded anew.
    expect(await page.evaluate(() => 'address' in window)).toBe(true);
    await page.goBack();
    expect(page.url()).not.toBe(address);
  }));

test.each([
  ['a browser without WebGL', 'WebGL', (page: Page) => page.addInitScript(hideWebGL)],
  ['a program that does not arrive', 'connection', (page: Page) => page.route('**/main/*.js', (one) => one.abort())],
])('%s is told in plain words', (_, word, spoil) =>
  inBrowser(async ({ page }) => {
    await spoil(page);
    // The page is already open when it is spoilt. Init scripts and routes act only on what is
    // loaded after them, hence the reload.
    await page.reload();
    await page.getByText(word).waitFor();
  }),
);

/**
 * Playwright sends this function to the page as source text, so it may use nothing from outside
 * its own body. Both "webgl" and "webgl2" get null, while other kinds such as "2d" still reach the
 * real method.
 */
function hideWebGL(): void {
  const { getContext } = HTMLCanvasElement.prototype;
  Object.defineProperty(HTMLCanvasElement.prototype, 'getContext', {
    value(this: HTMLCanvasElement, kind: string, ...rest: unknown[]): unknown {
      return kind.startsWith('webgl') ? null : Reflect.apply(getContext, this, [kind, ...rest]);
    },
  });
}
