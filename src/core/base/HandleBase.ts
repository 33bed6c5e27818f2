/** Something that goes on until it is released, such as a watcher or a timer; a `HandleCollector` holds it. */
export abstract class HandleBase {
  private released = false;

  /** May be called more than once. */
  Release(): void {
    if (this.released) return;
    this.released = true;
    this.onRelease();
  }

  /** Stops what the handle stands for. */
  protected abstract onRelease(): void;
}
