/*
 * Checks whether laid-out boxes and texts have the room they need in each language. Boxes are
 * compared with the row or column around them, texts are measured at falling letter sizes until
 * one fits. Problems go to the caller's `wrong`; the sizes that `checkText` returns become
 * language overrides of the element.
 */
import type { ComponentDef, ElementDef, Lang, TextStyleDef } from '../../src/uikit/PackageFile';
import { LANGS } from './languages';
import { textOf } from './layout';
import { measure, widestWord, type Size } from './measure';
import { boxPropsOf, commonOf, directionOf, outOfFlow, type Box, type Item } from './plan';
import { styleOf } from './style';

type Wrong = (what: string) => void;

/** Rounding, and what the eye forgives. */
const SLACK = 2;
/** Letters may get this much smaller in a language before its text counts as too long. */
const SMALLEST = 0.7;

/** Rows and columns hold their children. */
export function checkFlow(item: Item, wrong: Wrong): void {
  const { parent } = item;
  if (!parent || outOfFlow(commonOf(item)) || directionOf(parent) === 'stack' || boxPropsOf(parent).overflow) return;
  for (const lang of LANGS) {
    const inner = item.boxes[lang];
    const outer = parent.boxes[lang];
    // Positive means outside: a child at 90, 15 wide, in a row from 0 to 100 reaches out by 5.
    const x = Math.max(outer.x - inner.x, inner.x + inner.w - outer.x - outer.w);
    const y = Math.max(outer.y - inner.y, inner.y + inner.h - outer.y - outer.h);
    if (x <= SLACK && y <= SLACK) continue;
    const [over, size, room] = x > SLACK ? ['wide', inner.w, outer.w] : ['high', inner.h, outer.h];
    wrong(`it reaches ${Math.max(x, y)} px out of its ${directionOf(parent)} (${size} px ${over} in ${room}, ${lang})`);
    // One report per item is enough, so the first language that fails ends the check.
    return;
  }
}

/** Answers the letter sizes of the languages that need smaller ones to fit. */
export function checkText(item: Item, wrong: Wrong): Partial<Record<Lang, number>> {
  const sizes: Partial<Record<Lang, number>> = {};
  if (item.node.tag !== 'text') return sizes;
  const { props } = item.node;
  if (props.fit === 'size') return sizes;
  const style = styleOf(props);
  for (const lang of LANGS) {
    const text = textOf(props, lang);
    const box = item.boxes[lang];
    // A text that grows in height is limited in width only.
    const room = props.fit === 'height' ? { ...box, h: Infinity } : box;
    const size = sizeThatFits(text, style, lang, room, props.single, props.rich);
    if (size === style.size) continue;
    // The `sc` size is the base that other languages deviate from, so it may not shrink silently.
    // With `shrink` only a text that fails even at the smallest size is reported.
    if (size === undefined || (lang === 'sc' && props.fit !== 'shrink'))
      tooLong(text, style, lang, box, wrong, props.single);
    else if (props.fit !== 'shrink') sizes[lang] = size;
  }
  return sizes;
}

/** The title of an object stands in the component's child of that name. */
export function checkTitle(def: ComponentDef, box: Box, text: string, lang: Lang, wrong: Wrong): void {
  const title = def.elements.find((one) => one.name === 'title');
  if (title?.is !== 'text') {
    if (!title) wrong('its component has no title');
    return;
  }
  // The object may be larger than its component, and the title gains that difference only on sides
  // pinned to both edges: 80 wide, in a component of 100 used at 140, it has 120.
  const room = grown(title, lang, box.w - def.w, box.h - def.h);
  const size = sizeThatFits(text, title.style, lang, room, title.single, title.rich);
  if (size === undefined || (size < title.style.size && title.fit !== 'shrink'))
    tooLong(text, title.style, lang, room, wrong, title.single);
}

function grown(el: ElementDef, lang: Lang, dw: number, dh: number): Size {
  const own = el.lang?.[lang];
  return {
    w: (own?.w ?? el.w) + (el.pin?.x === 'both' ? dw : 0),
    h: (own?.h ?? el.h) + (el.pin?.y === 'both' ? dh : 0),
  };
}

/** The largest letters in which the text fits, down to the smallest that can be read well. */
function sizeThatFits(
  text: string,
  style: TextStyleDef,
  lang: Lang,
  room: Size,
  single = false,
  rich = false,
): number | undefined {
  // Letters of 20 are tried at 20, 19 and so on down to 14.
  for (let size = style.size; size >= style.size * SMALLEST; size--) {
    const need = measure(text, { ...style, size }, lang, rich, single ? Infinity : room.w + SLACK);
    // Wrapping cannot help a word that is wider than the room, so the widest one is checked by
    // itself.
    const word = single ? 0 : widestWord(text, { ...style, size }, lang);
    if (Math.max(need.w, word) <= room.w + SLACK && need.h <= room.h + SLACK) return size;
  }
  return undefined;
}

function tooLong(text: string, style: TextStyleDef, lang: Lang, box: Size, wrong: Wrong, single = false): void {
  // Measured at the style's full size, so the message tells what the text needs before any
  // shrinking.
  const need = measure(text, style, lang, false, single ? Infinity : box.w);
  wrong(`"${text}" (${lang}) does not fit: it needs ${need.w} × ${need.h} px and has ${box.w} × ${box.h}`);
}
