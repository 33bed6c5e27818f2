/*
 * Scrolls a virtual list through a world of its own and measures the time of a frame and the rows
 * kept outside the view. Package, provider and renderer have to be in place before the number of
 * rows is set. The world is renewed before and after, so that the measurement starts and ends with
 * a fresh one.
 */
import { Stage } from '../../src/engine/Stage';
import { Time } from '../../src/engine/Time';
import { newWorld } from '../../src/engine/World';
import '../../src/uikit/kinds';
import { UiList } from '../../src/uikit/UiList';
import { UiPackages } from '../../src/uikit/UiPackages';
import { UiRoot } from '../../src/uikit/UiRoot';
import { type Measured, median } from './Measured';

const ROWS = 500;
const FRAMES = 600;

/** A long list of rows of mixed height, pulled along row after row: the work of a frame, and how many rows there are. */
export function measure(): Measured[] {
  newWorld();
  const row = (h: number): object => ({
    id: `r${h}`,
    w: 700,
    h,
    elements: [1, 2, 3, 4].map((i) => ({
      is: 'text',
      id: `t${i}`,
      name: `Text${i}`,
      x: i * 150,
      y: 10,
      w: 150,
      h: 30,
      text: '',
      style: { size: 26, color: 0 },
    })),
  });
  UiPackages.I.add({
    id: 'measured',
    name: 'Measured',
    needs: [],
    pictures: {},
    components: { Low: row(80), High: row(170) } as never,
  });
  const list = new UiList();
  list.setup({ is: 'list', id: 'l', x: 50, y: 100, w: 700, h: 1200, virtual: true, gap: [0, 8], item: 'Measured/Low' });
  // Rows 0, 3, 6 and so on are 170 high and the others 80, so a row's place cannot be had by
  // multiplying its index.
  list.itemProvider = (index) => (index % 3 === 0 ? 'Measured/High' : 'Measured/Low');
  list.itemRenderer = (index, item) => {
    for (let i = 1; i <= 4; i++) {
      const text = item.getChild(`Text${i}`);
      if (text) text.text = `${index} · ${i}`;
    }
  };
  UiRoot.I.addChild(list);
  list.numItems = ROWS;
  const times: number[] = [];
  let extra = 0;
  for (let frame = 0; frame < FRAMES; frame++) {
    const start = performance.now();
    // Sixty further each frame, up to 599 × 60 = 35,940. The rows add up to more than 55,000, so
    // the list is still moving at the last frame.
    list.scrollPane?.scrollTo(0, frame * 60);
    Time.I.step();
    times.push(performance.now() - start);
    const pane = list.scrollPane;
    const [top, bottom] = [pane?.posY ?? 0, (pane?.posY ?? 0) + 1200];
    // A row that shows only in part counts as in view; 1200 is the height given to the list above.
    const inView = list.items.filter((item) => item.y + item.height > top && item.y < bottom).length;
    // The worst frame counts, while the time is a median.
    extra = Math.max(extra, list.items.length - inView);
  }
  Stage.I.root.destroyChildren();
  newWorld();
  return [
    { what: 'a frame of scrolling 500 rows of mixed height', value: median(times), budget: 1, unit: 'ms' },
    { what: 'rows beyond the view', value: extra, budget: 2, unit: '' },
  ];
}
