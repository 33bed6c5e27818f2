import type { Message } from '#proto';
import { Time } from '../../engine/Time';
import { isWantedForever, operationOf } from './operation';

/** A request that the player has made once, however often it is sent. */
export interface PendingRequest {
  /** The message's id. */
  readonly id: number;
  readonly operation: string | undefined;
  readonly number: number;
  readonly frame: Uint8Array;
  message: Message;
  /** When the player last asked for it. By the device's clock, as the game's steps stand still while a phone sleeps. */
  asked: number;
  /** Is to be sent: as soon as the line allows it, or only when the player says "Retry". */
  waits: 'always' | 'retry' | undefined;
  /** How often it has been sent, and when last, in seconds of the game. */
  posts: number;
  posted: number;
  /** How many of these may still be answered. */
  inFlight: number;
  /** Given up: nobody is told that its answer lacks something. */
  dropped: boolean;
  /** A newer one has taken its place: nobody is told anything. */
  replaced: boolean;
  /** The ids that its answer has brought, once that is there. */
  heard?: ReadonlySet<number>;
}

/** Seconds after which an answer is so late that its request may not have got there. */
export const HANGS = 2;
/** More than a player asks for while nothing comes through. */
const MOST_OPEN = 200;
/** Milliseconds after which nobody expects any more that something still happens. */
const PATIENCE = 120_000;

/** The requests that wait for their answers. It tells one that is sent again from a new one. */
export class PendingRequests {
  /**
   * Those whose answer the client has not handled, in the order in which they were first asked for. The server may have
   * granted any of them.
   */
  private open: PendingRequest[] = [];
  private ofMessage = new WeakMap<Message, PendingRequest>();
  private lastNumber = 0;

  /**
   * An equal message is the same request until its answer has come: a second tap must not pay a second time. Any other one
   * of the same operation takes the place of the one before, unless that one is getting through: then it comes after it.
   */
  ask(id: number, message: Message, frame: Uint8Array): PendingRequest {
    const known = [this.ofMessage.get(message), ...this.open].find(
      (one) => one && !one.replaced && isEqual(one.frame, frame) && !this.isFollowed(one),
    );
    const request = known ?? {
      ...fresh(),
      id,
      operation: operationOf(message),
      number: ++this.lastNumber,
      frame,
      message,
    };
    const before = this.open.filter((one) => one !== request && isSameOperation(one, request));
    if (!before.some((one) => one.inFlight > 0 && !hangs(one))) for (const one of before) this.replace(one);
    if (!this.open.includes(request)) this.reopen(request);
    this.ofMessage.set(message, request);
    return Object.assign(request, { message, asked: Time.I.wall, dropped: false });
  }

  /** An older one of its operation is on its way. */
  isBehind(request: PendingRequest): boolean {
    return this.open.some((one) => one.inFlight > 0 && one.number < request.number && isSameOperation(one, request));
  }

  /** A newer one of its operation waits for its answer. */
  isFollowed(request: PendingRequest): boolean {
    return this.open.some((one) => one.number > request.number && isSameOperation(one, request));
  }

  replace(request: PendingRequest): void {
    giveUp(request).replaced = true;
    this.close(request.number);
  }

  /** Those of one message's id, or all. What the player has waited for too long is given up. */
  all(id?: number): readonly PendingRequest[] {
    for (const one of this.open) if (one.waits && isOld(one)) giveUp(one);
    return id === undefined ? this.open : this.open.filter((one) => one.id === id);
  }

  /** The answer to a request has come. */
  close(number: number): PendingRequest | undefined {
    const request = this.open.find((one) => one.number === number);
    this.open = this.open.filter((one) => one !== request);
    return request;
  }

  /** Its answer has come, but not what it asked for. */
  reopen(request: PendingRequest): void {
    this.open = [...this.open.slice(-MOST_OPEN), request];
  }

  /** The server knows a request's number only within a session. What has not been sent waits for the next one. */
  clear(): void {
    this.open = this.open.filter(({ posts, dropped }) => posts === 0 && !dropped);
    this.ofMessage = new WeakMap();
  }
}

const fresh = () =>
  ({ asked: 0, waits: undefined, posts: 0, posted: 0, inFlight: 0, dropped: false, replaced: false }) as const;

export const giveUp = (request: PendingRequest): PendingRequest =>
  Object.assign(request, { waits: undefined, dropped: true });

const isSameOperation = (one: PendingRequest, other: PendingRequest): boolean =>
  one.operation !== undefined && one.operation === other.operation;

export const hangs = ({ inFlight, posted }: PendingRequest): boolean => inFlight > 0 && Time.I.now - posted >= HANGS;

/** A clock that was set back makes nothing young. */
const isOld = ({ message, asked }: PendingRequest): boolean =>
  !isWantedForever(message) && Math.abs(Time.I.wall - asked) > PATIENCE;

const isEqual = (one: Uint8Array, other: Uint8Array): boolean =>
  one.length === other.length && one.every((byte, at) => byte === other[at]);
