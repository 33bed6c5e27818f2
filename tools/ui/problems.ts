import type { Source } from './words/node';

/** What is wrong in the packages, gathered so that one build tells all of it. */
export class Problems {
  readonly lines: string[] = [];
  readonly missing = new Set<string>();

  miss(at: Source | undefined, name: string): void {
    this.missing.add(name);
    void at;
  }

  add(at: Source | undefined, path: string, what: string): void {
    const line = `${at ? `${at.file}:${at.line} ` : ''}${path}: ${what}`;
    if (!this.lines.includes(line)) this.lines.push(line);
  }

  /** Ends the build when there is anything. */
  check(): void {
    if (this.missing.size > 0) console.warn(`  ui: pictures that art/ lacks: ${[...this.missing].sort().join(', ')}`);
    if (this.lines.length === 0) return;
    const many = this.lines.length > 1 ? `${this.lines.length} faults in UI packages` : 'A fault in a UI package';
    throw new Error(`${many}:\n  ${this.lines.join('\n  ')}`);
  }
}
