/** The serial number of the login's answer, and of all from a server that does not count them. */
export const UNCOUNTED = 0;

/** What the server has said to one request. A session's answers are counted from 1. */
export interface Answer {
  readonly serial: number;
  /** The number of the request. */
  readonly request: number;
  readonly frames: Uint8Array;
}

/** The header for a body that holds these answers one after the other: "serial:request:bytes" for each. */
export const describeAnswers = (answers: readonly Answer[]): string =>
  answers.map(({ serial, request, frames }) => `${serial}:${request}:${frames.length}`).join(',') || 'none';

/** Cuts a body into its answers; undefined when the header does not describe this body. */
export function splitAnswers(header: string, body: Uint8Array): Answer[] | undefined {
  const answers: Answer[] = [];
  let at = 0;
  for (const entry of header === 'none' ? [] : header.split(',')) {
    if (!/^\d{1,10}:\d{1,10}:\d{1,10}$/.test(entry)) return undefined;
    const [serial = 0, request = 0, length = 0] = entry.split(':').map(Number);
    answers.push({ serial, request, frames: body.subarray(at, at + length) });
    at += length;
  }
  return at === body.length ? answers : undefined;
}
