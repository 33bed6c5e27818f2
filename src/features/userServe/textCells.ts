import { platform } from '../../engine/platform/Platform';
import { BaseItem } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import type { UiList } from '../../uikit/UiList';
import { UiRichText } from '../../uikit/UiRichText';

/** Letters in a cell: the text of a whole agreement in one would take too long to draw. */
const MOST = 900;

/** Gathers the lines of a text into cells; a line that is longer than a cell has one of its own. */
export function textCells(text: string): string[] {
  const cells: string[] = [];
  let count = 0;
  for (const line of text.split('\n')) {
    count += line.length;
    const last = cells.length - 1;
    if (last < 0 || count > MOST) {
      cells.push(line);
      count = line.length;
      // An empty line alone is no cell.
    } else cells[last] = cells[last] === '' ? line : `${cells[last]}\n${line}`;
  }
  return cells;
}

/** An empty text leaves the list as it was. */
export function fillText(list: UiList, text: string): void {
  if (!text) return;
  list.setVirtual();
  list.SetData(textCells(text));
  list.scrollToView(0);
}

export class WordCell extends BaseItem {
  override readonly viewNode = nodes({ Text: UiRichText });

  override onConstruct(): void {
    super.onConstruct();
    // Texts come from outside: their links lead to pages and nowhere else.
    this.viewNode.Text.events.on('link', (address) => {
      if (/^https?:\/\//i.test(address)) platform().openUrl(address);
    });
  }

  override SetData(text: string): void {
    super.SetData(text);
    const { Text } = this.viewNode;
    UH.SetText(Text, text);
    Text.setSize(Text.width, Math.ceil(Text.textHeight));
    this.setSize(this.width, Text.height);
  }
}
