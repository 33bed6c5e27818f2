import { createServer, type ServerOptions } from '../../server/Server';
import type { Door } from '../../src/engine/platform/Platform';
import { Random } from '../../src/engine/Random';
import { PAGE_TIME } from './hurry';

/** When a page with held time begins, unless it is told otherwise: a Monday. */
export const NOON = '2027-03-01 12:00';

/** The server of a page whose time is held. Its clock is the page's, and it decides the same each time. */
export class PageServer {
  /** Seconds that it is ahead of the page. */
  ahead = 0;
  /** Its next draws of chance. */
  readonly luck: number[] = [];
  readonly handle: Door;

  constructor(start: number, options: ServerOptions = {}) {
    let now = start;
    const chance = new Random(1);
    const { handle } = createServer({
      gm: true,
      tutorial: false,
      clock: () => now + this.ahead * 1000,
      chance: () => this.luck.shift() ?? chance.next(),
      ...options,
    });
    this.handle = (request) => {
      now = Number(request.headers?.[PAGE_TIME] ?? now);
      return handle(request);
    };
  }
}
