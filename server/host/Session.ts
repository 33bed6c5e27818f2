import { randomBytes } from 'node:crypto';
import { digest } from '../role/digest';

/** What a login leaves behind. It is saved with the role, so a client plays on after the server was started again. */
export interface Session {
  /** Digest of the token: whoever reads a save can't speak for the player with it. */
  key: string;
  /** Digests of the tokens before it, whose clients learn that the player has logged in elsewhere. */
  former: string[];
  /** Answers that the client may ask for again, the newest last. */
  kept: { request: string; answer: string }[];
  /** Messages that wait for the client's next request: nothing can be sent without one. */
  outbox: string;
}

/** More than the client can have under way: it parks one request for each kind of message. */
const KEPT = 40;
const FORMER = 5;

export const noSession = (): Session => ({ key: '', former: [], kept: [], outbox: '' });

export const newToken = (): string => randomBytes(16).toString('hex');

export function nextSession(before: Session, token: string): Session {
  return { ...noSession(), key: digest(token), former: [before.key, ...before.former].slice(0, FORMER) };
}

/** Stands for the token in kept answers. As long as one, and nothing that a player can write. */
const HIDDEN = '\u0001'.repeat(newToken().length);

export function keptAnswer(session: Session, request: string, token: string): Uint8Array | undefined {
  const found = session.kept.find((one) => one.request === request);
  if (!found) return undefined;
  return Buffer.from(Buffer.from(found.answer, 'base64').toString('latin1').replaceAll(HIDDEN, token), 'latin1');
}

export function keepAnswer(session: Session, request: string, answer: Uint8Array, token: string): void {
  if (request === '') return;
  const hidden = Buffer.from(answer).toString('latin1').replaceAll(token, HIDDEN);
  session.kept = [...session.kept, { request, answer: Buffer.from(hidden, 'latin1').toString('base64') }].slice(-KEPT);
}
