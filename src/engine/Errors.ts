import { only } from './World';

/**
 * Where errors go that a step's calls throw. One broken object must not stop the others, so the engine goes on; whoever
 * wants to know (the game's error report, a test) sets the handler.
 */
export class Errors {
  handler: (error: unknown) => void = (error) => console.error(error);
}

export function report(error: unknown): void {
  only(Errors).handler(error);
}

export function guard<T>(fn: (arg: T) => void, arg: T): void {
  try {
    fn(arg);
  } catch (error) {
    report(error);
  }
}
