/**
 * A frame carries one message, in both directions: the length of all that follows, the message's id, and its body. Both
 * numbers take 4 bytes, the lowest first. A request is one frame, an answer any number of them without gaps.
 */
const WORD = 4;

/** The names of the HTTP headers that go with a request and its answer. */
export const HEADER = {
  /** The session's token; empty only in the login request. */
  token: 'token',
  /**
   * The request's number within its session. The same number again is the same request again, sent because its answer did
   * not arrive: the server repeats that answer and grants nothing twice. What arrives after a request of the same
   * operation with a higher number was held up on its way, and does nothing.
   */
  request: 'request',
  /**
   * The serial number of the last answer that the client has handled, 0 for none. The server says all later ones again,
   * in order, before the new one: it tells each change only once.
   */
  seen: 'seen',
  /** Of the answer to a request with `seen`: which answers its body holds. See `answers.ts`. */
  answers: 'answers',
} as const;

/** Bytes, and how far they have been read. */
export interface PackReader {
  readonly buf: Uint8Array;
  pos: number;
  readonly len: number;
}

/** Writes and reads frames, without knowing what is in them. The client and the server share it. */
export class BaseProtocolHelper {
  writePackage(id: number, body: Uint8Array): Uint8Array {
    const bytes = new Uint8Array(2 * WORD + body.length);
    const view = new DataView(bytes.buffer);
    view.setUint32(0, WORD + body.length, true);
    view.setUint32(WORD, id, true);
    bytes.set(body, 2 * WORD);
    return bytes;
  }

  getPackReader(bytes: Uint8Array): PackReader {
    return { buf: bytes, pos: 0, len: bytes.length };
  }

  getHeadlen(reader: PackReader): number {
    return readWord(reader);
  }

  getPackageId(reader: PackReader): number {
    return readWord(reader);
  }

  /** Whether a whole frame begins where the reader stands. Lengths come from outside, so nothing is read before this. */
  checkPackage(reader: PackReader): boolean {
    const rest = reader.len - reader.pos - WORD;
    if (rest < WORD) return false;
    const length = readWord({ ...reader });
    return length >= WORD && length <= rest;
  }

  /** Whether these bytes are frames up to their end, and not cut short or another machine's page. */
  isWhole(bytes: Uint8Array): boolean {
    return this.readPackages(bytes, () => undefined);
  }

  /**
   * Calls `each` for every frame in turn, with the reader at the body. Answers false when what is left is no frame;
   * nothing of that is read.
   */
  readPackages(bytes: Uint8Array, each: (id: number, reader: PackReader, length: number) => void): boolean {
    const reader = this.getPackReader(bytes);
    while (reader.pos < reader.len) {
      if (!this.checkPackage(reader)) return this.isEnd(reader);
      const length = this.getHeadlen(reader) - WORD;
      const id = this.getPackageId(reader);
      const next = reader.pos + length;
      each(id, reader, length);
      reader.pos = next;
    }
    return true;
  }

  /** A length of 0 ends an answer early. */
  private isEnd(reader: PackReader): boolean {
    return reader.len - reader.pos >= WORD && readWord({ ...reader }) === 0;
  }
}

function readWord(reader: PackReader): number {
  const { buf, pos } = reader;
  reader.pos += WORD;
  return new DataView(buf.buffer, buf.byteOffset, buf.byteLength).getUint32(pos, true);
}
