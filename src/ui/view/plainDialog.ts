/*
 * Shows one-button dialogs drawn from plain shapes and text, one at a time. Questions wait in a
 * shared list whose head is the one on the screen. A new question is appended or joins a waiting
 * one with the same text, and a tap on the button removes the head, runs its callbacks and draws
 * the next.
 */
import { Singleton } from '../../core/base/Singleton';
import { Language } from '../../core/text/Language';
import { guard } from '../../engine/Errors';
import type { TextStyleDef } from '../../uikit/PackageFile';
import { UiComponent } from '../../uikit/UiComponent';
import { UiGraph } from '../../uikit/UiGraph';
import { UiRoot } from '../../uikit/UiRoot';
import { UiText } from '../../uikit/UiText';

const NAME = 'PlainDialog';
const CREAM = 0xfdecc0;
const BROWN = 0x7a4a1e;
const ORANGE = 0xf29a38;

interface Question {
  readonly title: string;
  readonly text: string;
  /**
   * One callback for each caller that asked with this text; a single tap runs them in the order of
   * asking.
   */
  readonly confirms: (() => void)[];
}

/** The first one is on the screen. */
class Questions extends Singleton {
  readonly list: Question[] = [];
}

/** A dialog with one button that needs nothing loaded: no package, no picture, no font. What fails together asks once. */
export function plainDialog(title: string, text: string, confirm: () => void): void {
  const { list } = Questions.Inst();
  // Only the text is compared, so a later caller's different title is dropped.
  const same = list.find((one) => one.text === text);
  if (same) {
    same.confirms.push(confirm);
    return;
  }
  list.push({ title, text, confirms: [confirm] });
  // A length of 1 means that nothing was on the screen. Otherwise the tap on the current dialog
  // leads to this one.
  if (list.length === 1) showNext();
}

function showNext(): void {
  const { list } = Questions.Inst();
  const [question] = list;
  if (!question) return;
  const { title, text, confirms } = question;
  const root = UiRoot.I;
  const dialog = new UiComponent(NAME);
  dialog.setSize(root.width, root.height);
  dialog.sortingOrder = Number.MAX_SAFE_INTEGER;
  const [x, y] = [(root.width - 600) / 2, (root.height - 400) / 2];
  // `rect` draws with alpha 1, so the backdrop is drawn again with 0.6.
  rect(dialog, 0, 0, root.width, root.height, 0, 0).drawRect(0, 0.6);
  // Six units larger on each side than the 600 by 400 panel above it, which leaves a brown border.
  rect(dialog, x - 6, y - 6, 612, 412, BROWN, 30);
  rect(dialog, x, y, 600, 400, CREAM, 26);
  write(dialog, title, x + 30, y + 30, 540, 50, { size: 38, color: BROWN });
  write(dialog, text, x + 50, y + 100, 500, 150, { size: 28, color: BROWN });
  const button = rect(dialog, x + 180, y + 290, 240, 76, ORANGE, 20);
  write(dialog, Language.Common.Confirm, x + 180, y + 290, 240, 76, { size: 32, color: 0xffffff });
  button.onClick(() => {
    dialog.dispose();
    // Taken off before the callbacks run, so that one asking the same text again makes a new
    // question instead of joining the array being walked.
    list.shift();
    for (const confirm of confirms) guard(confirm, undefined);
    showNext();
  });
  root.addChild(dialog);
}

function rect(on: UiComponent, x: number, y: number, w: number, h: number, color: number, radius: number): UiGraph {
  const made = on.addChild(new UiGraph());
  made.setSize(w, h);
  made.setPosition(x, y);
  made.drawRect(color, 1, radius);
  return made;
}

function write(on: UiComponent, text: string, x: number, y: number, w: number, h: number, style: TextStyleDef): void {
  const made = on.addChild(new UiText());
  const all: TextStyleDef = { align: 'center', valign: 'middle', ...style };
  made.setup({ is: 'text', id: '', x, y, w, h, text, style: all, fit: 'shrink' });
}
