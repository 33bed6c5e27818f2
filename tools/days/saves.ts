import { MemoryStore, type Store } from '../../server/host/Store';

/** All that a server has saved, as one text. */
export const copyOf = (store: Store): string =>
  JSON.stringify(Object.fromEntries(store.names().map((name) => [name, store.read(name)])));

export function storeOf(copy: string): Store {
  const store = new MemoryStore();
  for (const [name, text] of Object.entries<string>(JSON.parse(copy))) store.write(name, text);
  return store;
}
