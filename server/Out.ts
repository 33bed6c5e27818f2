import type { Message } from '#proto';
import { ProtocolHelper } from '../src/core/net/ProtocolHelper';

const helper = new ProtocolHelper();

/** What the client is told in an answer, in this order. */
export class Out {
  private readonly frames: Uint8Array[];

  /** Begins with what has waited for an answer to go with. */
  constructor(waiting = new Uint8Array()) {
    this.frames = [waiting];
  }

  push(message: Message): void {
    this.frames.push(helper.handlePackageData(message));
  }

  add(other: Out): void {
    this.frames.push(...other.frames);
  }

  get bytes(): Uint8Array {
    return Buffer.concat(this.frames);
  }
}
