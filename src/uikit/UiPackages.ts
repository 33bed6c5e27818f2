import { only } from '../engine/World';
import { localise } from './localise';
import { makers } from './makers';
import type { ComponentDef, Lang, PackageFile, StringFile } from './PackageFile';
import type { UiComponent } from './UiComponent';
import type { UiObject } from './UiObject';

type ComponentClass = new () => UiComponent;
/** The class bound to each "Package/Component". */
export type Bindings = ReadonlyMap<string, ComponentClass>;

/** The packages that are loaded, the classes bound to their components, and the texts of the language. */
export class UiPackages {
  static get I(): UiPackages {
    return only(UiPackages);
  }

  /** Takes the place of the kit's own loader of pictures in objects that are made from now on. */
  loaderClass: (new () => UiObject) | undefined;
  private readonly packages = new Map<string, PackageFile>();
  private classes: Bindings = new Map();
  private scope: Bindings | undefined;
  private lang: Lang = 'sc';
  private strings: StringFile = {};

  add(file: PackageFile): void {
    this.packages.set(file.name, localise(file, this.lang, this.strings));
  }

  remove(name: string): void {
    this.packages.delete(name);
  }

  get(name: string): PackageFile | undefined {
    return this.packages.get(name);
  }

  /** What packages that are added from now on are written in. */
  setLanguage(lang: Lang, strings: StringFile): void {
    this.lang = lang;
    this.strings = strings;
  }

  /** Objects of "Package/Component" that are made from now on are of this class; none: the kit's own. */
  bind(url: string, type: ComponentClass | undefined): void {
    // A new table each time, since lists keep the one that they were made with.
    const next = new Map(this.classes);
    if (type) next.set(url, type);
    else next.delete(url);
    this.classes = next;
  }

  classOf(url: string): ComponentClass | undefined {
    return this.scope?.get(url) ?? this.classes.get(url);
  }

  /** What is bound now, for objects that will be made later. */
  get bindings(): Bindings {
    return this.scope ?? this.classes;
  }

  /**
   * Makes something with the classes of an earlier moment. Two windows may bind one component to different classes; the
   * items that a list makes while it scrolls are those of its own window.
   */
  withBindings<T>(bindings: Bindings, make: () => T): T {
    const before = this.scope;
    this.scope = bindings;
    try {
      return make();
    } finally {
      this.scope = before;
    }
  }

  /** The component behind "Package/Component", or behind a name within a package. */
  find(url: string, from?: PackageFile): { def: ComponentDef; of: PackageFile; name: string } | undefined {
    const cut = url.indexOf('/');
    const of = cut < 0 ? from : this.packages.get(url.slice(0, cut));
    const name = url.slice(cut + 1);
    const def = of?.components[name];
    return of && def ? { def, of, name } : undefined;
  }

  /** A new object of a component; undefined when its package is not loaded or has no such component. */
  create(url: string, from?: PackageFile): UiComponent | undefined {
    const found = this.find(url, from);
    return found && makers().component(found.def, found.of, found.name);
  }
}
