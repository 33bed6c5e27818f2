import { Cfg } from '../../src/core/config/Cfg';
import { Assets } from '../../src/engine/assets/Assets';
import { Input } from '../../src/engine/Input';
import { Pictures } from '../../src/engine/Pictures';
import { Stage } from '../../src/engine/Stage';
import { RedPoint } from '../../src/ui/view/RedPoint';
import type { ViewManager } from '../../src/ui/view/ViewManager';
import { ItemCell } from '../../src/ui/widget/cell/ItemCell';
import { UiButton } from '../../src/uikit/UiButton';
import { UiComponent } from '../../src/uikit/UiComponent';
import { UiImage } from '../../src/uikit/UiImage';
import { findPicture, UiLoader } from '../../src/uikit/UiLoader';
import type { UiObject } from '../../src/uikit/UiObject';
import { UiScroller } from '../../src/uikit/UiScroller';
import { UiText } from '../../src/uikit/UiText';

/** A place where a finger reaches something that listens. From the screen's top left corner. */
export interface Spot {
  /** The same at every visit: the view and the path in it. The later rows of a list share one. */
  key: string;
  x: number;
  y: number;
  /** It looks as if it could be pressed, and says so by shrinking. */
  isButton: boolean;
  /** A button's caption, and whether its red dot is lit: what it does changes with them. */
  look?: string;
  /** Happens in place of a tap. */
  act?: () => unknown;
}

const ROWS = 3;
const MORE = '/more';
const END = '/end';
/** Where an object is tried, as parts of its size: a mask is free only beside its window. */
const PLACES = [
  [0.5, 0.5],
  [0.5, 0.98],
  [0.02, 0.5],
] as const;

/** Visits all that is shown in the open views. */
export function walk(views: ViewManager, visit: (object: UiObject, key: string) => void): void {
  const into = (object: UiObject, key: string): void => {
    if (!object.node.active) return;
    visit(object, key);
    if (!(object instanceof UiComponent)) return;
    const twins = new Map<string, number>();
    for (const child of object.children.filter((one) => one.visible)) {
      // Panels and rows have no name, but a class each.
      const name = (child.name || child.constructor.name).replace(/\d+$/, '');
      // A window's panels come and go; what is in them differs.
      const count = key.includes('/') || child.name ? (twins.get(name) ?? 0) : 0;
      twins.set(name, count + 1);
      into(child, `${key}/${name}${Math.min(count, /tab|menu/i.test(key + name) ? 9 : ROWS) || ''}`);
    }
  };
  for (const [name, view] of views._views) if (views.IsOpened(name)) into(view.view, name);
}

export const isScroll = (key: string): boolean => key.endsWith(MORE) || key.endsWith(END);

/** Lists that a finger can move on. */
export function scrollsOf(views: ViewManager): Spot[] {
  const found: Spot[] = [];
  walk(views, (object, key) => {
    const pane = object instanceof UiScroller ? object.scrollPane : undefined;
    if (!pane || (pane.atBottom && pane.atRight)) return;
    const scroll = (name: string, pages: number): void => {
      const act = (): void => pane.scrollTo(pane.posX + pages * pane.viewWidth, pane.posY + pages * pane.viewHeight);
      found.push({ key: key + name, x: 0, y: 0, isButton: false, act });
    };
    scroll(MORE, 0.8);
    scroll(END, 1000);
  });
  return found;
}

/** The tab that is open already has nothing to do. */
const isButton = (object: UiObject): boolean =>
  object instanceof UiButton && object.enabled && !(object.mode !== 'check' && object.selected);

function lookOf(button: UiComponent): string {
  const isLit = button.children.some((one) => one instanceof RedPoint && one.visible && one.num > 0);
  return `${button.text.replace(/[\d.,:/]+/g, '')}${isLit ? '!' : ''}`;
}

export function spotsOf(views: ViewManager): Spot[] {
  const spots: Spot[] = [];
  const { width, height } = Stage.I;
  walk(views, (object, key) => {
    if (!object.events.has('click')) return;
    // Wherever a cell stands in a list, it shows its item.
    const shared = object instanceof ItemCell ? key.replace(/\d+/g, '') : key;
    for (const [across, down] of PLACES) {
      const { x, y } = object.toWorld(object.width * across, object.height * down);
      let node = x > 0 && x < width && y > 0 && y < height ? Input.I.pick(x, y) : undefined;
      while (node && node !== object.node) node = node.parent;
      if (!node) continue;
      const look = object instanceof UiButton ? lookOf(object) : '';
      return void spots.push({ key: shared, x, y: height - y, isButton: isButton(object), look });
    }
  });
  return spots;
}

const BROKEN = /NaN|undefined|\bnull\b|Infinity|\[object |\{\d+(:\w+)?\}|\d\.\d{3}/;

/** "1 steps", "chance(s)": a number that can be 1 stands behind its noun, or the noun minds it. */
const MISCOUNTED = /(?<![\d.,:/])1 [a-z]+(?<!s)s\b|[a-z]\(s\)/;

const isTextId = (word: string): boolean => word.includes('_') && Object.hasOwn(Cfg.CfgLanguage?.language ?? {}, word);

/** English marks beside a Chinese word. */
const HALF_WIDTH = /[\u4e00-\u9fff][,:;!?]|[\u4e00-\u9fff]\.{1,3}$/;
const TWO_LETTERS = /^[\u4e00-\u9fff]( ?)[\u4e00-\u9fff]$/;

/** Titles and large buttons have a blank between their two Chinese letters, small buttons have none. */
function isBadlySpaced({ url, text }: UiComponent): boolean {
  const [, blank] = TWO_LETTERS.exec(text) ?? [];
  if (blank === undefined) return false;
  return url.startsWith('CommonButton/Mini')
    ? blank !== ''
    : /^Common(Button\/Button|Board\/)/.test(url) && blank === '';
}

/** Letters that run out of their box, or are tiny in order not to. */
function isCramped({ font, width, height, textWidth, textHeight, fullWidth }: UiText): boolean {
  if (font || width === 0) return false;
  return textWidth > 1.1 * width + 2 || textHeight > 1.2 * height + 2 || textWidth < 0.59 * fullWidth;
}

/** What no player should ever see. */
export function blemishesOf(views: ViewManager): string[] {
  const found: string[] = [];
  walk(views, (object, key) => {
    if (object instanceof UiComponent && isBadlySpaced(object)) found.push(`${key} spaces "${object.text}" badly`);
    if (object instanceof UiText) {
      const { text } = object;
      const isBare = /^[a-z]+(_[a-z\d]+)+$/i.test(text) || text.split(/\W+/).some(isTextId);
      const isWrong = [BROKEN, HALF_WIDTH, MISCOUNTED].some((one) => one.test(text.replace(/<[^>]*>/g, '')));
      if (isWrong || isBare) found.push(`${key} says "${text}"`);
      if (text && isCramped(object)) found.push(`${key} has no room for "${text}"`);
    } else if (object instanceof UiLoader) {
      const { icon } = object;
      const exists = icon === '' || findPicture(icon) || Assets.I.has(icon, 'picture');
      if (!exists) found.push(`${key} lacks the picture ${icon}`);
    } else if (object instanceof UiImage && object.src !== '' && !Pictures.I.has(object.src)) {
      found.push(`${key} has not loaded the picture ${object.src}`);
    }
  });
  return found;
}
