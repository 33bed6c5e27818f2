import { only } from '../World';
import { looks } from './looks';
import { Material } from './Material';

/** The materials that several objects share. */
export class Materials {
  static get I(): Materials {
    return only(Materials);
  }

  private readonly shared = new Map<string, Material>();

  /** One for all; with `own`, one whose colours nobody else changes. Undefined for a name that there is not. */
  get(name: string, own = false): Material | undefined {
    const known = own ? undefined : this.shared.get(name);
    const look = looks[name];
    if (known || !look) return known;
    const made = new Material(look);
    if (!own) this.shared.set(name, made);
    return made;
  }
}
