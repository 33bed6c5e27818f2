/*
 * Switches a component's elements between pages of values. A page chosen by name is looked up and
 * goes through selectedIndex, which calls change for each element that the definition lists.
 */
import { Emitter } from '../engine/Emitter';
import type { ControllerDef, PageValues } from './PackageFile';
import { shiftOf } from './pins';
import type { UiComponent } from './UiComponent';

/** A component's named states: each page gives its elements other values. */
export class Controller {
  readonly events = new Emitter<{ changed: [] }>();
  readonly name: string;
  readonly pages: readonly string[];
  private readonly own = new Map<string, PageValues>();
  private selected = -1;
  /** The component's size for which the pages give their places. */
  private designed: { width: number; height: number } | undefined;

  constructor(
    private readonly def: ControllerDef,
    private readonly component: UiComponent,
  ) {
    this.name = def.name;
    this.pages = def.pages;
  }

  get selectedIndex(): number {
    return this.selected;
  }

  set selectedIndex(value: number) {
    // With three pages, 5 becomes 2 and -1 becomes 0.
    const page = Math.max(0, Math.min(value, this.pages.length - 1));
    if (page === this.selected) return;
    // The first choice, coming from -1, applies its page but tells no listener.
    const first = this.selected < 0;
    this.selected = page;
    for (const id of Object.keys(this.def.changes)) this.change(id, page);
    if (!first) this.events.emit('changed');
  }

  get selectedPage(): string {
    return this.pages[this.selected] ?? '';
  }

  set selectedPage(name: string) {
    const at = this.pages.indexOf(name);
    // An unknown name leaves the page as it is.
    if (at >= 0) this.selectedIndex = at;
  }

  /** Values that this page does not name go back to what they were before any page. */
  private change(id: string, page: number): void {
    const element = this.component.byId(id);
    const pages = this.def.changes[id];
    if (!element || !pages) return;
    let own = this.own.get(id);
    if (!own) {
      // Reads the fields that some page changes, once and before any is applied; read later, they
      // would hold a page's values.
      own = element.read(Object.assign({}, ...Object.values(pages)) as PageValues);
      this.own.set(id, own);
    }
    const { width, height } = this.component;
    this.designed ??= { width, height };
    const values = { ...own, ...pages[page] };
    // Places are meant for the size at the first change: if the width was 600 and is now 700,
    // shiftOf gets 100 with the element's pin.
    if (values.x !== undefined) values.x += shiftOf(element.pin?.x, width - this.designed.width);
    if (values.y !== undefined) values.y += shiftOf(element.pin?.y, height - this.designed.height);
    element.apply(values);
  }
}
