/*
 * Collects, per controller, what each page changes on which element. Names are turned into page
 * numbers by `page`, which reports unknown ones; `showOnly` and `change` then fill the definitions
 * that `write` hands out.
 */
import type { ControllerDef, PageValues } from '../../src/uikit/PackageFile';
import type { Item } from './plan';
import type { Only, RootProps } from './words/node';

/** The controllers of a component, and what their pages change. */
export class Pages {
  private readonly controllers = new Map<string, ControllerDef>();

  constructor(
    controllers: RootProps['controllers'],
    private readonly wrong: (item: Item, what: string) => void,
  ) {
    for (const [name, pages] of Object.entries(controllers ?? {}))
      this.controllers.set(name, { name, pages: [...pages], changes: {} });
  }

  /** A page's number; -1, and a message, if there is no such page. */
  page(item: Item, controller: string, page: string): number {
    const found = this.controllers.get(controller);
    // An unknown controller gives -1 as well.
    const index = found?.pages.indexOf(page) ?? -1;
    if (!found) this.wrong(item, `there is no controller "${controller}"`);
    else if (index < 0)
      this.wrong(item, `the controller "${controller}" has no page "${page}"; it has ${found.pages.join(', ')}`);
    return index;
  }

  /** Hides an element on all pages but some. */
  showOnly(item: Item, id: string, only: Only): void {
    for (const [name, seen] of Object.entries(only)) {
      // With pages closed, open and done, only "open" gives [1], so 0 and 2 get `hidden`. An
      // unknown page becomes -1 and matches none.
      const shown = (typeof seen === 'string' ? [seen] : seen).map((page) => this.page(item, name, page));
      this.controllers.get(name)?.pages.forEach((_, page) => {
        if (!shown.includes(page)) this.change(name, id, page, { hidden: true });
      });
    }
  }

  /**
   * Values add up, and later ones win per property. The page number is not checked here, so it
   * must be a real one.
   */
  change(controller: string, id: string, page: number, values: PageValues): void {
    const found = this.controllers.get(controller);
    if (!found) return;
    const pages = (found.changes[id] ??= {});
    pages[page] = { ...pages[page], ...values };
  }

  write(): ControllerDef[] | undefined {
    // These are the live definitions, not copies: later changes still show in them.
    return this.controllers.size > 0 ? [...this.controllers.values()] : undefined;
  }
}
