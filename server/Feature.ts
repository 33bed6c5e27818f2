import type { Message, MessageClass } from '#proto';
import type { Out } from './Out';
import type { Role } from './Role';

/** What the server does for one feature of the game: everything that it decides about it. */
export interface Feature {
  /**
   * Says the whole state at a login. A client never forgets what it was told of another role, so this is said also when
   * there is nothing.
   */
  login?(role: Role, out: Out): void;
  /** Brings the state up to now, before each request. */
  wakeUp?(role: Role, out: Out): void;
  /** Says what a new day has changed, before the day's first request is handled. */
  newDay?(role: Role, out: Out): void;
  requests?: readonly Request[];
}

export interface Request {
  type: MessageClass;
  answer(role: Role, request: Message, out: Out): void;
}

/** Binds a request to what the server does with it. The fields are a client's: nothing in them can be trusted. */
export function handle<T extends Message>(
  type: MessageClass<T>,
  answer: (role: Role, request: T, out: Out) => void,
): Request {
  return { type, answer: (role, request, out) => answer(role, request as T, out) };
}
