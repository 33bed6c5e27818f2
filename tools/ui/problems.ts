import type { Source } from './words/node';

/** What is wrong in the packages, gathered so that one build tells all of it. */
export class Problems {
  readonly lines: string[] = [];

  add(at: Source | undefined, path: string, what: string): void {
    const line = `${at ? `${at.file}:${at.line} ` : ''}${path}: ${what}`;
    if (!this.lines.includes(line)) this.lines.push(line);
  }

  /** Ends the build when there is anything. */
  check(): void {
    if (this.lines.length === 0) return;
    const many = this.lines.length > 1 ? `${this.lines.length} faults in UI packages` : 'A fault in a UI package';
    throw new Error(`${many}:\n  ${this.lines.join('\n  ')}`);
  }
}
