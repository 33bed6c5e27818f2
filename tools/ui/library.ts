import type { ComponentDef } from '../../src/uikit/PackageFile';
import type { Art } from './art';
import type { Problems } from './problems';
import type { Strings } from './strings';
import type { ComponentRef, Source, UiNode } from './words/node';

/** A package as it is written: a function per component. */
export interface SourcePackage {
  name: string;
  file: string;
  components: Map<string, () => UiNode>;
  /** Sound items: name → sound path. */
  sounds?: Record<string, string>;
}

/** All packages of a build, and what they share. */
export class Library {
  /** The finished component behind "Package/Component"; undefined while it is being made itself. */
  find: (url: string) => ComponentDef | undefined = () => undefined;
  private readonly packages = new Map<string, SourcePackage>();
  private readonly names = new Map<() => UiNode, string>();
  private readonly needs = new Map<string, Set<string>>();

  constructor(
    sources: readonly SourcePackage[],
    readonly art: Art,
    readonly problems: Problems,
    readonly strings: Strings,
    /** Whether a line belongs to a common part, and not to the package that uses it. */
    readonly isPart: (at: Source) => boolean,
  ) {
    for (const one of sources) {
      const other = this.packages.get(one.name);
      if (other) problems.add(undefined, one.file, `"${one.name}" is the package of ${other.file}, too`);
      this.packages.set(one.name, one);
      for (const [name, make] of one.components) this.names.set(make, `${one.name}/${name}`);
    }
  }

  get(name: string): SourcePackage | undefined {
    return this.packages.get(name);
  }

  /** "Package/Component" of a reference that stands in a package. */
  url(to: ComponentRef, from: string): string | undefined {
    // Several packages may export one function: each then means its own component.
    const own = [...(this.packages.get(from)?.components ?? [])].find(([, make]) => make === to);
    if (own) return `${from}/${own[0]}`;
    const url = typeof to === 'function' ? this.names.get(to) : to.includes('/') ? to : `${from}/${to}`;
    if (url === undefined) return undefined;
    const [pack, name] = split(url);
    return this.packages.get(pack)?.components.has(name) ? url : undefined;
  }

  /** The finished component that a reference means. */
  component(to: ComponentRef, from: string): ComponentDef | undefined {
    const url = this.url(to, from);
    return url === undefined ? undefined : this.find(url);
  }

  need(from: string, pack: string): void {
    if (pack === from || !this.packages.has(pack)) return;
    const all = this.needs.get(from) ?? new Set();
    this.needs.set(from, all.add(pack));
  }

  needsOf(pack: string): string[] {
    return [...(this.needs.get(pack) ?? [])].sort();
  }

  /** Packages that need each other could not be loaded one after the other. */
  checkCircles(): void {
    const done = new Set<string>();
    const walk = (pack: string, road: readonly string[]): void => {
      const at = road.indexOf(pack);
      if (at >= 0)
        this.problems.add(undefined, pack, `packages need each other: ${[...road.slice(at), pack].join(' → ')}`);
      if (at >= 0 || done.has(pack)) return;
      for (const next of this.needsOf(pack)) walk(next, [...road, pack]);
      done.add(pack);
    };
    for (const pack of this.needs.keys()) walk(pack, []);
  }
}

export function split(url: string): [pack: string, name: string] {
  const cut = url.indexOf('/');
  return [url.slice(0, cut), url.slice(cut + 1)];
}
