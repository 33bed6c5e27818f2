import { Assets } from '../../engine/assets/Assets';
import { Time } from '../../engine/Time';

type Texture = Awaited<ReturnType<Assets['picture']>>;

/** The pictures of the garden that is shown; each stays in memory as long as it is needed. */
export class GardenPictures {
  private held: Texture[] = [];
  private order = 0;

  /**
   * Loads pictures in place of those before, or beside them. `done` gets the paths that have come, always in a later
   * step; nobody is told when others were asked for meanwhile.
   */
  load(
    paths: readonly string[],
    done: (arrived: ReadonlySet<string>) => void,
    failed: (path: string, error: unknown) => void,
    beside = false,
  ): void {
    this.order += 1;
    const { order } = this;
    const arrived = new Map<string, Texture>();
    const one = (path: string): Promise<unknown> =>
      Assets.I.picture(path).then(
        (texture) => arrived.set(path, texture),
        (error: unknown) => failed(path, error),
      );
    void Promise.all(paths.map(one)).then(() =>
      Time.I.after(0, () => {
        if (order !== this.order) return;
        const { sheets } = Assets.I;
        for (const texture of arrived.values()) sheets.hold(texture);
        if (!beside) this.release();
        this.held.push(...arrived.values());
        done(new Set(arrived.keys()));
      }),
    );
  }

  release(): void {
    const { sheets } = Assets.I;
    for (const texture of this.held.splice(0)) {
      sheets.release(texture);
      sheets.leave(texture);
    }
  }
}
