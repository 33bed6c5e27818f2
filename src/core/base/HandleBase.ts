/** Something that goes on until it is released, such as a watcher or a timer; a `HandleCollector` holds it. */
export abstract class HandleBase {
  protected fn: ((arg: unknown) => void) | undefined;
  protected arg: unknown;
  private released = false;

  /** For handles that keep one callback and one argument for it. */
  init(fn: (arg: unknown) => void, arg: unknown): void {
    this.fn = fn;
    this.arg = arg;
    this.released = false;
  }

  /** May be called more than once. */
  Release(): void {
    if (this.released) return;
    this.released = true;
    this.onRelease();
  }

  /** Stops what the handle stands for. */
  protected abstract onRelease(): void;
}
