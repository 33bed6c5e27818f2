import { Singleton } from '../../core/base/Singleton';

interface Held {
  order: number;
  /** Told when the order is changed; without it, it never is. */
  readonly moved: ((order: number) => void) | undefined;
}

const FIRST = 10_000;
const STEP = 100;
/** A layer that has come so far is numbered afresh. */
const HALF = FIRST / 2;

/** Hands out draw orders, so that what is opened last in a layer is on top of it and below the next layer. */
export class DrawOrders extends Singleton {
  /** Told when open views have got other numbers. */
  onRenumber: () => void = () => {};
  private readonly layers = new Map<number, Held[]>();

  /** The orders in use, by layer, in the order in which they were handed out. */
  get sortOrder(): ReadonlyMap<number, readonly number[]> {
    return new Map(Array.from(this.layers, ([layer, held]) => [layer, held.map(({ order }) => order)]));
  }

  add(layer: number, moved?: (order: number) => void): number {
    let held = this.layers.get(layer);
    if (!held) this.layers.set(layer, (held = []));
    if ((held.at(-1)?.order ?? 0) + STEP >= layer * FIRST + HALF) {
      renumber(layer, held);
      this.onRenumber();
    }
    const last = held.at(-1);
    const order = last ? last.order + STEP : layer * FIRST;
    held.push({ order, moved });
    return order;
  }

  remove(order: number): void {
    const held = this.layers.get(Math.floor(order / FIRST));
    const at = held?.findIndex((one) => one.order === order) ?? -1;
    if (at >= 0) held?.splice(at, 1);
  }
}

/** Closes the gaps that closed views have left. Nobody passes anybody, also where one of them cannot be moved. */
function renumber(layer: number, held: Held[]): void {
  let next = layer * FIRST;
  for (const one of held) {
    if (one.moved && one.order !== next) {
      one.order = next;
      one.moved(next);
    }
    next = one.order + STEP;
  }
}
