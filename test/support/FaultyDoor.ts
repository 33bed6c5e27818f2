import type { Door, HttpAnswer, HttpRequest } from '../../src/engine/platform/Platform';
import { Random } from '../../src/engine/Random';
import { Time } from '../../src/engine/Time';

type Meet = (request: HttpRequest, door: Door, faulty: FaultyDoor) => Promise<HttpAnswer>;

const NO_ANSWER: HttpAnswer = { status: -1, body: new Uint8Array() };
const ERROR_PAGE = '<html><body><h1>502 Bad Gateway</h1></body></html>';
/** Seconds of the game's time. */
const LATE = 3;
/** Seconds until a connection sends again what has got lost on its way. */
const SENT_AGAIN = 1;
/** After so many seconds the client gives up on an answer. */
const PATIENCE = 10;

/** What can happen to a request between the client and the server. */
const FAULTS = {
  /** It never gets there. */
  lostRequest: () => Promise.resolve(NO_ANSWER),
  /** The server has acted, but the client never learns of it. */
  lostAnswer: async (request, door) => {
    await door(request);
    return NO_ANSWER;
  },
  /** It gets there twice. */
  double: async (request, door) => {
    await door(request);
    return door(request);
  },
  late: async (request, door) => {
    const answer = await door(request);
    return new Promise((done) => Time.I.after(LATE, () => done(answer)));
  },
  /** It hangs for so long that the client has given up on its answer when it gets there. */
  heldUp: (request, door) =>
    new Promise((done) =>
      Time.I.after(PATIENCE, () => {
        done(NO_ANSWER);
        void door(request);
      }),
    ),
  /** It gets there after what another connection carries meanwhile. */
  overtaken: (request, door) => new Promise((done) => Time.I.after(SENT_AGAIN, () => done(door(request)))),
  /** The next request's answer overtakes this one, if there is one soon. */
  disordered: async (request, door, faulty) => {
    const answer = await door(request);
    return new Promise((done) => {
      faulty.afterNext(() => done(answer));
      Time.I.after(LATE, () => done(answer));
    });
  },
  /** The connection breaks within the answer. */
  cut: async (request, door, faulty) => {
    const answer = await door(request);
    return { ...answer, body: answer.body.slice(0, faulty.random.whole(1, Math.max(1, answer.body.length - 1))) };
  },
  /** Something before the server answers in its place. */
  errorPage: () => Promise.resolve({ status: 502, body: new TextEncoder().encode(ERROR_PAGE) }),
  /** The server has failed, and kept nothing. */
  serverFault: () => Promise.resolve({ status: 500, body: new Uint8Array() }),
  /** As `errorPage`, but it says that all is well, as the login pages of public networks do. */
  strangePage: () => Promise.resolve({ status: 200, body: new TextEncoder().encode(ERROR_PAGE) }),
} satisfies Record<string, Meet>;

export type Fault = keyof typeof FAULTS;
const ALL_FAULTS = Object.keys(FAULTS) as Fault[];

/**
 * A bad network in front of a server. Faults are either announced one by one with `next`, or `chance` makes them up from
 * a seed. Only messages meet them; files and side channels pass.
 */
export class FaultyDoor {
  /** How likely a fault is for each request that none was announced for. */
  chance = 0;
  /** What `chance` picks from. */
  kinds: readonly Fault[] = ALL_FAULTS;
  /** How often anything was asked for, messages and side channels. */
  calls = 0;
  /** Every message that the client sent, with what happened to it. */
  readonly log: { request: HttpRequest; fault: Fault | undefined }[] = [];
  readonly random: Random;
  private readonly announced: (Fault | undefined)[] = [];
  private overtaken: (() => void)[] = [];

  constructor(
    private readonly door: Door,
    seed = 1,
  ) {
    this.random = new Random(seed);
  }

  /** The next requests meet these faults, one each; `undefined` lets one pass. */
  next(...faults: (Fault | undefined)[]): void {
    this.announced.push(...faults);
  }

  readonly open: Door = async (request) => {
    this.calls += 1;
    if (request.method !== 'POST') return this.door(request);
    const fault = this.announced.length > 0 ? this.announced.shift() : this.pick();
    this.log.push({ request, fault });
    const waiting = this.overtaken;
    this.overtaken = [];
    const answer = await (fault ? FAULTS[fault](request, this.door, this) : this.door(request));
    // After this answer has been handled.
    for (const release of waiting) setImmediate(release);
    return answer;
  };

  /** For a fault: calls `release` once the next answer is through. */
  afterNext(release: () => void): void {
    this.overtaken.push(release);
  }

  private pick(): Fault | undefined {
    return this.random.next() < this.chance ? this.kinds[this.random.whole(0, this.kinds.length - 1)] : undefined;
  }
}
