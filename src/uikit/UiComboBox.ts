/*
 * Keeps texts, ids, icons and colours as parallel arrays that share one index, the chosen entry,
 * and shows that entry's text as the button's title. A click builds the dropdown on first use,
 * refills its list from the arrays, fits its height and opens it as a popup. Picking an entry
 * closes the popup, stores the index and emits `changed`; setting the choice from code emits
 * nothing.
 */
import type { ComponentDef } from './PackageFile';
import { UiButton } from './UiButton';
import { UiComponent } from './UiComponent';
import { UiList } from './UiList';
import { UiPackages } from './UiPackages';
import { UiRoot } from './UiRoot';

/** A button that opens a list to choose from; its title is the choice. */
export class UiComboBox extends UiButton {
  /** Opens over the button instead of under it. */
  opensUp = false;
  private texts: readonly string[] = [];
  private ids: readonly string[] = [];
  private colors: readonly number[] = [];
  /** A picture for each entry. */
  itemIcons: readonly string[] = [];
  /**
   * Index into the arrays above; -1 means that nothing is chosen.
   */
  private chosen = -1;
  private rows = 6;
  private drop: UiComponent | undefined;

  get items(): readonly string[] {
    return this.texts;
  }

  set items(value: readonly string[]) {
    this.texts = value;
    // A shorter list pulls the choice to its last entry: 4 becomes 2 for three items, and -1 for
    // none.
    if (this.chosen >= value.length) this.chosen = value.length - 1;
    this.showChoice();
  }

  get values(): readonly string[] {
    return this.ids;
  }

  set values(value: readonly string[]) {
    this.ids = value;
  }

  /** A colour for each entry. */
  set itemColors(value: readonly number[]) {
    this.colors = value;
    this.showChoice();
  }

  get selectedIndex(): number {
    return this.chosen;
  }

  set selectedIndex(value: number) {
    // Clamped against the texts, so `items` must be filled before an index or a `value` is set;
    // with no items the result is -1.
    this.chosen = Math.max(-1, Math.min(value, this.texts.length - 1));
    this.showChoice();
  }

  get value(): string {
    return this.ids[this.chosen] ?? '';
  }

  set value(id: string) {
    // An unknown id gives -1 and so clears the choice.
    this.selectedIndex = this.ids.indexOf(id);
  }

  protected override onBuilt(def: ComponentDef): void {
    super.onBuilt(def);
    const combo = def.combo;
    if (!combo) return;
    this.rows = combo.rows ?? 6;
    this.onClick(() => this.toggle(combo.dropdown, combo.item));
  }

  protected override onDispose(): void {
    if (UiRoot.I.popupShown === this.drop) UiRoot.I.hidePopup();
    this.drop?.dispose();
    super.onDispose();
  }

  private toggle(dropdown: string, item: string): void {
    if (this.drop && UiRoot.I.popupShown === this.drop) {
      UiRoot.I.hidePopup();
      return;
    }
    const of = UiPackages.I.get(this.url.slice(0, this.url.indexOf('/')));
    this.drop ??= UiPackages.I.create(dropdown, of);
    const list = this.drop?.children.find((one) => one instanceof UiList);
    if (!this.drop || !list) return;
    list.defaultItem = item.includes('/') ? item : `${of?.name ?? ''}/${item}`;
    this.drop.width = this.width;
    // What the dropdown needs around its list: 200 high with a list of 180 leaves 20, added again
    // once the list is fitted.
    const edges = this.drop.height - list.height;
    list.itemRenderer = (index, one) => {
      one.name = this.ids[index] ?? '';
      one.text = this.texts[index] ?? '';
      one.icon = this.itemIcons[index] ?? '';
      const color = this.colors[index];
      if (color !== undefined) one.color = color;
      one.width = list.width;
    };
    // The dropdown is kept between openings, so the earlier listener must go, or one click would
    // choose several times.
    list.events.off('clickItem', undefined, this);
    list.events.on('clickItem', (one) => this.choose(list.indexOf(one)), this);
    list.numItems = this.texts.length;
    list.selectedIndex = this.chosen;
    list.resizeToFit(this.rows);
    this.drop.height = list.height + edges;
    // The list has followed the size of what it stands in.
    list.resizeToFit(this.rows);
    UiRoot.I.showPopup(this.drop, this, this.opensUp, () => (this.selected = false));
    this.selected = true;
  }

  private choose(index: number): void {
    UiRoot.I.hidePopup();
    // Picking the present entry again still emits `changed`, as nothing compares the two.
    this.selectedIndex = index;
    this.events.emit('changed');
  }

  private showChoice(): void {
    this.text = this.texts[this.chosen] ?? '';
    const color = this.colors[this.chosen];
    if (color !== undefined) this.color = color;
  }
}
