type Class = abstract new (...args: never[]) => object;

/** By class. It describes classes, not a running client, so it outlives one. */
const names = new WeakMap<Class, string>();

/** Records a name that a class keeps even where the build shortens its own. */
export function registClassName(name: string): (cls: Class) => void {
  return (cls) => void names.set(cls, name);
}

export function getName(cls?: Class): string | undefined {
  return cls && names.get(cls);
}
