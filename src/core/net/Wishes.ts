import type { Message } from '#proto';

/** Something that the player has asked for once, however often it is sent. */
export interface Wish {
  /** The message's id. */
  readonly id: number;
  readonly number: number;
  readonly frame: Uint8Array;
  message: Message;
  /** Its answer may still come, so it is not sent again. */
  inFlight: boolean;
  /** Given up: nobody is told that its answer lacks something. */
  dropped: boolean;
  /** How often it has gone out again by itself, and the pending next time. */
  repeats: number;
  repeat: number;
  /** The ids that its answer has brought, once that is there. */
  heard?: ReadonlySet<number>;
}

/** More than a player asks for while nothing comes through. */
const MOST_OPEN = 200;

/** Tells a request that is sent again from a new one. */
export class Wishes {
  /** Those whose answer the client has not handled. The server may have granted any of them. */
  private open: Wish[] = [];
  private ofMessage = new WeakMap<Message, Wish>();
  private lastNumber = 0;

  /** An equal request is the same wish until its answer has come: a second tap must not pay a second time. */
  of(id: number, message: Message, frame: Uint8Array): Wish {
    const known = [this.ofMessage.get(message), ...this.open].find((one) => one && isEqual(one.frame, frame));
    const fresh = { inFlight: false, dropped: false, repeats: 0, repeat: 0 };
    const wish = known ?? { id, number: ++this.lastNumber, frame, message, ...fresh };
    if (!known) this.open = [...this.open.slice(-MOST_OPEN), wish];
    this.ofMessage.set(message, wish);
    return Object.assign(wish, { message, dropped: false });
  }

  known(message: Message | undefined): Wish | undefined {
    return message && this.ofMessage.get(message);
  }

  all(): readonly Wish[] {
    return this.open;
  }

  /** The answer to a request has come. */
  close(number: number): Wish | undefined {
    const wish = this.open.find((one) => one.number === number);
    this.open = this.open.filter((one) => one !== wish);
    return wish;
  }

  /** The server knows a request's number only within a session. */
  clear(): void {
    this.open = [];
    this.ofMessage = new WeakMap();
  }
}

const isEqual = (one: Uint8Array, other: Uint8Array): boolean =>
  one.length === other.length && one.every((byte, at) => byte === other[at]);
