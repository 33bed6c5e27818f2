import type { Out } from '../../role/Out';
import type { Role, World } from '../../role/Role';
import type { Accounts } from '../Accounts';
import type { Store } from '../Store';

/** Versions of the client's bundles: name → five digits of its digest. `version` is only shown and reported. */
export type Versions = Readonly<Record<string, string>>;

export interface Words {
  sc: string;
  tc: string;
  en: string;
}

/** The game's choice for a browser's languages. */
export function languageOf(accepted = ''): keyof Words {
  const [first = ''] = accepted.split(',');
  if (!first.startsWith('zh')) return 'en';
  return /TW|HK|MO|Hant/i.test(first) ? 'tc' : 'sc';
}

/** A question beside the game's messages, and what its answer may need. */
export interface SideRequest {
  /** The keys behind the question mark; an absent one reads ''. */
  get(key: string): string;
  /** The address that the client reached the server under. */
  origin: URL;
  /** What the player can read, as far as the browser tells. */
  say(words: Words): string;
  versions: Versions;
  world: World;
  accounts: Accounts;
  store: Store;
  /** Changes a role outside its own requests; what it is told waits for the next one. */
  change(roleId: number, change: (role: Role, out: Out) => void): void;
}
