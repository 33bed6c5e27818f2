/**
 * Everything that lives once per running client is kept here, so that a test can start a fresh client in the same
 * process: nothing of the one before survives in a module's variables.
 */
type Type<T> = new () => T;

let instances = new Map<Type<unknown>, unknown>();
let generation = 0;

/** The one instance of a class in the running client, made at the first call. */
export function only<T>(type: Type<T>): T {
  const found = instances.get(type);
  if (found !== undefined) return found as T;
  const made = new type();
  instances.set(type, made);
  return made;
}

/** Puts an instance in place of the one that would be made, such as a stand-in for a test. */
export function provide<T>(type: Type<T>, instance: T): T {
  instances.set(type, instance);
  return instance;
}

/** Forgets every instance: the next client starts from nothing. */
export function newWorld(): void {
  instances = new Map();
  generation += 1;
}

/** Changes with every `newWorld`, for code that wants to know whether its client still runs. */
export function worldGeneration(): number {
  return generation;
}
