declare const ARGS: unique symbol;

/** The name of an event together with the types of what its emitter passes on: a wrong subscriber does not compile. */
export type EventName<A extends unknown[] = []> = string & { readonly [ARGS]: (args: A) => A };

/** `event<[count: number]>('coins')` names an event whose subscribers get a number. */
export function event<A extends unknown[] = []>(name: string): EventName<A> {
  return name as EventName<A>;
}
