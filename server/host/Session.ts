import { randomBytes } from 'node:crypto';
import type { Answer } from '../../src/core/net/answers';
import { digest } from '../role/digest';
import { listOf } from '../role/grown';

/** A request: its number and its digest, and the digest of what it does. */
interface Asked {
  request: string;
  operation?: string | undefined;
}

/** What a login leaves behind. It is saved with the role, so a client plays on after the server was started again. */
export interface Session {
  /** Digest of the token: whoever reads a save can't speak for the player with it. */
  key: string;
  /** Digests of the tokens before it, whose clients learn that the player has logged in elsewhere. */
  former: string[];
  /** Answers that the client may ask for again, the newest last. */
  kept: (Asked & { answer: string })[];
  /** The serial number of the newest of them. */
  answered: number;
  /** Messages that wait for the client's next request: nothing can be sent without one. */
  outbox: string;
}

/** More than the client can have under way: it parks one request for each operation. */
const KEPT = 40;
/** A client that has missed so many answers has to log in again. */
const MOST_MISSED = 400;
const FORMER = 5;

export const noSession = (): Session => ({
  key: '',
  former: [],
  kept: listOf(() => ({ request: '', answer: '' })),
  answered: 0,
  outbox: '',
});

export const newToken = (): string => randomBytes(16).toString('hex');

export function nextSession(before: Session, token: string): Session {
  return { ...noSession(), key: digest(token), former: [before.key, ...before.former].slice(0, FORMER) };
}

/** Stands for the token in kept answers. As long as one, and nothing that a player can write. */
const HIDDEN = '\u0001'.repeat(newToken().length);

const framesOf = (answer: string, token: string): Uint8Array =>
  Buffer.from(Buffer.from(answer, 'base64').toString('latin1').replaceAll(HIDDEN, token), 'latin1');

export function keptAnswer(session: Session, request: string, token: string): Uint8Array | undefined {
  const found = session.kept.find((one) => one.request === request);
  return found && framesOf(found.answer, token);
}

/** The player has chosen anew since: a request that was held up on its way must not undo that. */
export const isOvertaken = ({ kept }: Session, number: number, operation: string): boolean =>
  kept.some((one) => one.operation === operation && Number.parseInt(one.request) > number);

/** `seen`: what the client says that it has handled. */
export function keepAnswer(session: Session, asked: Asked, answer: Uint8Array, token: string, seen?: number): void {
  if (asked.request === '') return;
  const hidden = Buffer.from(answer).toString('latin1').replaceAll(token, HIDDEN);
  session.answered += 1;
  const count = Math.max(KEPT, session.answered - (seen ?? session.answered));
  session.kept = [...session.kept, { ...asked, answer: Buffer.from(hidden, 'latin1').toString('base64') }].slice(
    -count,
  );
}

/** False for a client that has missed too much, or knows more than the save that the server has fallen back to. */
export const canCatchUp = ({ answered }: Session, seen: number): boolean =>
  seen <= answered && answered - seen <= MOST_MISSED;

/** The request was held up for so long that the client has handled many later answers. */
export const isStale = ({ answered, kept }: Session, seen: number): boolean => answered - seen > kept.length;

export function answersAfter({ answered, kept }: Session, seen: number, token: string): Answer[] {
  return kept.slice(kept.length - (answered - seen)).map(({ request, answer }, at) => ({
    serial: seen + 1 + at,
    request: Number.parseInt(request),
    frames: framesOf(answer, token),
  }));
}
