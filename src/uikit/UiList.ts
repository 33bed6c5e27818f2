import type { Touch } from '../engine/Input';
import { arrange, type ArrangeOptions, type Places } from './listLayout';
import type { ElementDef, ListDef, PackageFile } from './PackageFile';
import { SCROLL_STEP } from './ScrollPane';
import { UiButton } from './UiButton';
import type { UiComponent } from './UiComponent';
import type { UiObject } from './UiObject';
import { UiPackages } from './UiPackages';
import { UiScroller } from './UiScroller';

interface Size {
  w: number;
  h: number;
}

/** What an item of a class of its own does with its entry. */
interface Filled {
  SetData(data: unknown): void;
}

type ClickHandler = ((item: UiObject) => void) | { OnClickItem(item: UiObject): void };

/**
 * Shows as many items as code asks for. A virtual list makes objects only for those in view and fills them anew while it
 * scrolls; items may be of different components and heights, also set while they are filled.
 */
export class UiList extends UiScroller {
  /** Component of an item: "Package/Component". */
  defaultItem = '';
  /** Names another component for an entry. */
  itemProvider: ((index: number) => string) | undefined;
  /** Fills an item with its entry. */
  itemRenderer: ((index: number, item: UiComponent) => void) | undefined;
  selectionMode: NonNullable<ListDef['select']> = 'single';
  private options: ArrangeOptions = {
    layout: 'column',
    columns: 0,
    gap: [0, 0],
    margin: [0, 0, 0, 0],
    align: 'left',
    valign: 'top',
    viewWidth: 0,
    viewHeight: 0,
  };
  private isVirtual = false;
  private isLoop = false;
  private count = 0;
  private sizes: Size[] = [];
  private places: Places | undefined;
  private readonly shown = new Map<number, UiComponent>();
  private readonly spare = new Map<string, UiComponent[]>();
  private selected = new Set<number>();
  private busy = false;
  private of: PackageFile | undefined;
  private readonly bindings = UiPackages.I.bindings;

  /** Makes objects only for what is in view. */
  setVirtual(loop = false): void {
    this.isVirtual = true;
    this.isLoop = loop;
    if (this.scrollPane) this.scrollPane.endless = loop;
  }

  get numItems(): number {
    return this.count;
  }

  /** Sets the number of entries and fills the items again. */
  set numItems(value: number) {
    this.count = Math.max(0, Math.floor(value));
    for (const index of this.selected) if (index >= this.count) this.selected.delete(index);
    this.sizes.length = Math.min(this.sizes.length, this.count);
    for (let i = this.sizes.length; i < this.count; i++) this.sizes.push(this.sizeOf(this.urlOf(i)));
    this.places = undefined;
    this.refresh();
  }

  /** Fills the items in view again; their entries may have changed. */
  refresh(): void {
    for (const [key, item] of [...this.shown]) {
      const index = this.entryOf(key);
      // An entry may have become one of another component.
      if (this.itemProvider && index < this.count && item.url !== this.fullUrlOf(index)) this.setAside(key, item);
      else this.put(key, item);
    }
    this.update();
  }

  /**
   * Shows a list of entries: each item gets its own through `SetData`. In a list that selects, the entry `selected` is
   * then clicked as if the player had. Only the first click handler that a list is given counts.
   */
  SetData(entries?: readonly unknown[], onClick?: ClickHandler, selected = 0): void {
    if (entries) {
      this.itemRenderer = (index, item) => {
        if ('SetData' in item) (item as UiComponent & Filled).SetData(entries[index]);
      };
      this.numItems = entries.length;
    }
    if (onClick) {
      const handler = typeof onClick === 'function' ? onClick : (item: UiObject) => onClick.OnClickItem(item);
      if (!this.events.has('clickItem')) this.events.on('clickItem', (item) => handler(item));
      if (this.selectionMode === 'single') this.OnSelectedItem(selected);
    }
    this.ensureBounds();
    this.events.emit('dataSet');
  }

  /** Selects an entry and does what a tap on it does. What is out of view is scrolled in first. */
  OnSelectedItem(index?: number): void {
    if (index !== undefined) this.selectedIndex = index;
    const at = this.selectedIndex;
    if (at < 0) return;
    if (!this.itemAt(at)) this.scrollToView(at);
    const item = this.itemAt(at);
    if (item) this.events.emit('clickItem', item, undefined);
  }

  /** The object that shows an entry, if it is in view. */
  itemAt(index: number): UiComponent | undefined {
    const direct = this.shown.get(index);
    if (direct || !this.isLoop) return direct;
    for (const [key, item] of this.shown) if (this.entryOf(key) === index) return item;
    return undefined;
  }

  /** The entry that an item shows, -1 if it is none of the list's. */
  indexOf(item: UiObject): number {
    for (const [key, one] of this.shown) if (one === item) return this.entryOf(key);
    return -1;
  }

  /** The objects in view, in the order of their entries. */
  get items(): UiComponent[] {
    return [...this.shown].sort(([a], [b]) => a - b).map(([, item]) => item);
  }

  // Selection

  get selectedIndex(): number {
    return this.selected.values().next().value ?? -1;
  }

  set selectedIndex(value: number) {
    this.selected = new Set(value >= 0 && value < this.count ? [value] : []);
    this.showSelection();
  }

  setSelected(index: number, on: boolean): void {
    if (on && this.selectionMode !== 'multiple') this.selected.clear();
    if (on) this.selected.add(index);
    else this.selected.delete(index);
    this.showSelection();
  }

  // Scrolling

  /** Brings an entry into view, to the beginning of the view if asked for. */
  scrollToView(index: number, animated = false, first = false): void {
    const pane = this.scrollPane;
    const places = this.arranged();
    const x = places.x[index];
    const y = places.y[index];
    const size = this.sizes[index];
    if (!pane || x === undefined || y === undefined || !size) return;
    const near = (at: number, length: number, from: number, view: number): number =>
      first || at < from ? at : at + length > from + view ? at + length - view : from;
    pane.scrollTo(near(x, size.w, pane.posX, pane.viewWidth), near(y, size.h, pane.posY, pane.viewHeight), animated);
  }

  /** Makes the list just as large as its entries, or as the first few of them. */
  resizeToFit(most = Infinity): void {
    const places = this.arranged();
    const last = Math.min(this.count, most) - 1;
    const sideways = this.options.layout === 'row' || this.options.layout === 'flowx';
    const size = this.sizes[last];
    const end = sideways ? (places.x[last] ?? 0) + (size?.w ?? 0) : (places.y[last] ?? 0) + (size?.h ?? 0);
    if (sideways) this.width = last < 0 ? 0 : end + this.options.margin[1];
    else this.height = last < 0 ? 0 : end + this.options.margin[2];
  }

  /** Puts the items in their places now, for code that reads them in the same moment. */
  ensureBounds(): void {
    this.update();
  }

  override setup(def: ElementDef): void {
    if (def.is === 'list') {
      this.defaultItem = def.item ?? '';
      this.selectionMode = def.select ?? 'single';
      this.options = {
        ...this.options,
        layout: def.layout ?? 'column',
        columns: def.columns ?? 0,
        gap: def.gap ?? [0, 0],
        margin: def.margin ?? [0, 0, 0, 0],
        align: def.align ?? 'left',
        valign: def.valign ?? 'top',
      };
      const sideways = def.layout === 'row' || def.layout === 'flowx';
      const axis = def.scroll ?? (sideways ? 'x' : 'y');
      if (axis !== 'none') this.makeScroll(axis);
      if (def.clip === false) this.clipped = false;
      if (def.virtual || def.loop) this.setVirtual(def.loop);
    }
    super.setup(def);
    if (def.is === 'list' && def.items) this.fillWith(def.items);
  }

  /** For items that are named without their package. */
  from(file: PackageFile): this {
    this.of = file;
    return this;
  }

  override removeChild(child: UiObject): void {
    for (const [key, item] of this.shown) {
      if (item !== child) continue;
      this.shown.delete(key);
      break;
    }
    super.removeChild(child);
  }

  protected override onResize(dw: number, dh: number): void {
    super.onResize(dw, dh);
    this.places = undefined;
    this.update();
  }

  protected override onScrolled(): void {
    if (this.isVirtual) this.update();
  }

  protected override onDispose(): void {
    super.onDispose();
    for (const list of this.spare.values()) for (const one of list) one.dispose();
    this.spare.clear();
    this.shown.clear();
  }

  private fillWith(items: NonNullable<ListDef['items']>): void {
    const renderer = this.itemRenderer;
    this.itemRenderer = (index, item) => {
      const one = items[index];
      if (one?.name) item.name = one.name;
      if (one?.title !== undefined) item.text = one.title;
      if (one?.title2 !== undefined && item instanceof UiButton) item.selectedTitle = one.title2;
      if (one?.icon !== undefined) item.icon = one.icon;
    };
    this.numItems = items.length;
    this.itemRenderer = renderer;
  }

  /** In a loop the keys of items go on beyond the entries, and below 0. */
  private entryOf(key: number): number {
    return this.isLoop && this.count > 0 ? ((key % this.count) + this.count) % this.count : key;
  }

  private urlOf(index: number): string {
    return this.itemProvider?.(index) || this.defaultItem;
  }

  private fullUrlOf(index: number): string {
    const url = this.urlOf(index);
    return url.includes('/') ? url : `${this.of?.name ?? ''}/${url}`;
  }

  private sizeOf(url: string): Size {
    const def = UiPackages.I.find(url, this.of)?.def;
    return { w: def?.w ?? 0, h: def?.h ?? 0 };
  }

  private arranged(): Places {
    if (this.places) return this.places;
    this.options.viewWidth = this.width;
    this.options.viewHeight = this.height;
    this.places = arrange(this.sizes, this.options);
    this.scrollPane?.setContentSize(this.places.width, this.places.height);
    if (this.scrollPane) this.scrollPane.step = this.isVirtual ? this.rowHeight() : SCROLL_STEP;
    return this.places;
  }

  /** What one step scrolls in a virtual list. */
  private rowHeight(): number {
    const size = this.sizes[0];
    const sideways = this.options.layout === 'row' || this.options.layout === 'flowx';
    return sideways ? (size?.w ?? 0) + this.options.gap[0] : (size?.h ?? 0) + this.options.gap[1];
  }

  /** Shows what is in view. Filling an item may change its size, and with it what else is in view. */
  private update(): void {
    if (this.busy || this.isDisposed) return;
    this.busy = true;
    try {
      for (let tries = 0; tries < 20; tries++) {
        const places = this.arranged();
        const [first, last] = this.range(places);
        this.release(first, last);
        let grown = false;
        for (let key = first; key <= last && !grown; key++) {
          if (!this.shown.has(key)) grown = this.add(key);
        }
        if (!grown && this.places) break;
      }
      for (const [key, item] of this.shown) this.moveTo(key, item);
    } finally {
      this.busy = false;
    }
  }

  /** The first and last key in view. */
  private range(places: Places): [number, number] {
    const pane = this.scrollPane;
    if (this.count === 0) return [0, -1];
    if (!this.isVirtual || !pane) return [0, this.count - 1];
    const sideways = this.options.layout === 'row' || this.options.layout === 'flowx';
    const from = sideways ? pane.posX : pane.posY;
    const view = sideways ? this.width : this.height;
    if (this.isLoop) {
      const step = Math.max(1, this.rowHeight());
      return [Math.floor(from / step), Math.ceil((from + view) / step) - 1];
    }
    const starts = sideways ? places.x : places.y;
    const lengthOf = (i: number): number => (sideways ? this.sizes[i]?.w : this.sizes[i]?.h) ?? 0;
    let low = 0;
    let high = this.count - 1;
    while (low < high) {
      const mid = (low + high) >> 1;
      if ((starts[mid] ?? 0) + lengthOf(mid) > from) high = mid;
      else low = mid + 1;
    }
    // A short item can end above the view while a longer one in its line does not.
    while (low > 0 && starts[low - 1] === starts[low]) low -= 1;
    let last = low;
    while (last + 1 < this.count && (starts[last + 1] ?? Infinity) < from + view) last += 1;
    return [low, last];
  }

  private release(first: number, last: number): void {
    for (const [key, item] of this.shown) if (key < first || key > last) this.setAside(key, item);
  }

  private setAside(key: number, item: UiComponent): void {
    this.shown.delete(key);
    item.visible = false;
    const list = this.spare.get(item.url);
    if (list) list.push(item);
    else this.spare.set(item.url, [item]);
  }

  /** Takes or makes an object for a key and fills it; true if that changed its size. */
  private add(key: number): boolean {
    const url = this.urlOf(this.entryOf(key));
    let item = this.spare.get(this.fullUrlOf(this.entryOf(key)))?.pop();
    if (item) item.visible = true;
    else {
      item = UiPackages.I.withBindings(this.bindings, () => UiPackages.I.create(url, this.of));
      if (!item) {
        this.count = 0;
        throw new Error(`The list "${this.name}" has no item component "${url}".`);
      }
      const made = item;
      if (made instanceof UiButton) made.changesOnClick = false;
      made.onClick((touch) => this.clicked(made, touch));
      this.children.push(made);
      made.parent = this;
      this.container.addChild(made.node);
    }
    this.shown.set(key, item);
    return this.put(key, item);
  }

  private put(key: number, item: UiComponent): boolean {
    const index = this.entryOf(key);
    if (index >= this.count) return false;
    if (item instanceof UiButton) item.selected = this.selected.has(index);
    this.itemRenderer?.(index, item);
    const size = this.sizes[index];
    if (!size || (size.w === item.width && size.h === item.height)) return false;
    this.sizes[index] = { w: item.width, h: item.height };
    this.places = undefined;
    return true;
  }

  private moveTo(key: number, item: UiComponent): void {
    const places = this.arranged();
    if (!this.isLoop) {
      item.setPosition(places.x[key] ?? 0, places.y[key] ?? 0);
      return;
    }
    const along = key * this.rowHeight();
    const sideways = this.options.layout === 'row';
    item.setPosition(sideways ? along : (places.x[0] ?? 0), sideways ? (places.y[0] ?? 0) : along);
  }

  private clicked(item: UiComponent, touch: Touch | undefined): void {
    const index = this.indexOf(item);
    if (index < 0) return;
    if (this.selectionMode === 'multiple') this.setSelected(index, !this.selected.has(index));
    else if (this.selectionMode === 'single') this.selectedIndex = index;
    this.events.emit('clickItem', item, touch);
  }

  private showSelection(): void {
    for (const [key, item] of this.shown)
      if (item instanceof UiButton) item.selected = this.selected.has(this.entryOf(key));
  }
}
