import { createHash } from 'node:crypto';

/** Letters and digits that follow from a name alone, so that ids stay the same in every build. */
export function idOf(name: string, length: number): string {
  const number = BigInt(`0x${createHash('sha256').update(name).digest('hex')}`);
  return number.toString(36).slice(-length);
}

/** Gives out ids that differ from each other; two elements of one kind and content are told apart by their order. */
export class Ids {
  private readonly given = new Set<string>();

  constructor(private readonly length: number) {}

  take(name: string): string {
    for (let n = 0; ; n++) {
      const id = idOf(n === 0 ? name : `${name}#${n}`, this.length);
      if (this.given.has(id)) continue;
      this.given.add(id);
      return id;
    }
  }
}
