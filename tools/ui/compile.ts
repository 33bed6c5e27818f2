import type { ComponentDef, PackageFile } from '../../src/uikit/PackageFile';
import { ComponentWriter } from './component';
import { given } from './elements';
import { idOf } from './ids';
import { type Library, type SourcePackage, split } from './library';

/** Turns packages as they are written into packages as the game loads them. */
export class Compiler {
  private readonly made = new Map<string, ComponentDef>();
  private readonly open = new Set<string>();

  constructor(private readonly all: Library) {
    all.find = (url) => this.component(url);
  }

  compile(source: SourcePackage): PackageFile {
    const { name } = source;
    const components: Record<string, ComponentDef> = {};
    // Components written inside others join the map while it is walked.
    for (const component of source.components.keys()) {
      const made = this.component(`${name}/${component}`);
      if (made) components[component] = made;
    }
    return {
      id: idOf(name, 8),
      name,
      needs: this.all.needsOf(name),
      components,
      pictures: Object.fromEntries(this.all.art.of(name).map((picture) => [picture, `${name}/${picture}`])),
      ...given({ sounds: source.sounds }),
    };
  }

  /** Others may need a component's size, so each is made when it is first asked for. */
  private component(url: string): ComponentDef | undefined {
    const done = this.made.get(url);
    if (done) return done;
    const [pack, name] = split(url);
    const source = this.all.get(pack);
    const make = source?.components.get(name);
    if (!source || !make || this.open.has(url)) return undefined;
    this.open.add(url);
    try {
      const made = new ComponentWriter(this.all, source, name, make()).write();
      this.made.set(url, made);
      return made;
    } catch (error) {
      this.all.problems.add(undefined, `${source.file} ${url}`, error instanceof Error ? error.message : String(error));
      return undefined;
    } finally {
      this.open.delete(url);
    }
  }
}
