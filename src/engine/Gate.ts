/** Lets only so many tasks run at once; the others wait, and start in the order in which they came. */
export class Gate {
  private running = 0;
  private readonly waiting: (() => void)[] = [];

  constructor(private readonly atOnce: () => number) {}

  async pass<T>(task: () => Promise<T>): Promise<T> {
    if (this.running < this.atOnce()) this.running += 1;
    else await new Promise<void>((go) => this.waiting.push(go));
    try {
      return await task();
    } finally {
      // The next one takes over this one's place.
      const next = this.waiting.shift();
      if (next) next();
      else this.running -= 1;
    }
  }
}
