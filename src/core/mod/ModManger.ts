import { Singleton } from '../base/Singleton';
import { Mod, type ModGroup } from './Mod';
import { SCREENS } from './Screens';
import type { ViewName } from './ViewName';

/** What `OpenViewByKey` opens: the key of a registered screen, and the parameter that selects the tab that was asked. */
export interface ParsedKey {
  readonly key: number;
  readonly param_t: { readonly modkey: number };
}

const groups: readonly ModGroup[] = Object.values(Mod);

/** Finds the group, and the screen, that belong to a module key. */
export class ModManger extends Singleton {
  /** Groups found so far, by key. */
  private static readonly tableMod = new Map<number, ModGroup | undefined>();
  private readonly screens = new Map(SCREENS.map((row) => [row.modKey, row.vClass]));

  /**
   * The group that holds a key. Of two groups that list it, the one with the key's own base number: a button's red dot
   * then tells of its own screen alone.
   */
  static TabMod(key: number): ModGroup | undefined {
    if (!this.tableMod.has(key)) {
      const holders = groups.filter((group) => Object.values(group).includes(key));
      const own = holders.find((group) => group.View === key - (key % 1000));
      this.tableMod.set(key, own ?? holders[0]);
    }
    return this.tableMod.get(key);
  }

  /** What the red dot of a key's button sums up: a main screen speaks for its group, anything else for itself. */
  static DotsOf(key: number): ModGroup {
    const group = this.TabMod(key);
    return group?.View === key ? group : { key };
  }

  /** A tab without a screen of its own belongs to the main screen of its group. */
  ParseKey(key: number): ParsedKey {
    const main = this.IsView(key) ? key : ModManger.TabMod(key)?.View;
    return { key: main !== undefined && this.IsView(main) ? main : key, param_t: { modkey: key } };
  }

  IsView(key: number): boolean {
    return this.screens.has(key);
  }

  /** The name of the view class registered for the key. */
  GetView(key: number): ViewName | undefined {
    return this.screens.get(key);
  }
}
