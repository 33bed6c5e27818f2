import type { Message } from '#proto';
import { ProtocolHelper } from '../../src/core/net/ProtocolHelper';

const helper = new ProtocolHelper();

/** What the client is told in an answer, in this order. */
export class Out {
  private readonly frames: Uint8Array[];
  /** The request was turned down, in words or for a lacking item. */
  refused = false;

  /** Starts with the queued outbox messages. */
  constructor(waiting = new Uint8Array()) {
    this.frames = [waiting];
  }

  push(message: Message): void {
    this.frames.push(helper.handlePackageData(message));
  }

  refuse(why: Message): void {
    this.refused = true;
    this.push(why);
  }

  add(other: Out): void {
    this.refused ||= other.refused;
    this.frames.push(...other.frames);
  }

  get bytes(): Uint8Array {
    return Buffer.concat(this.frames);
  }
}
