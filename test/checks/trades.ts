/** Item → number. */
export type Goods = ReadonlyMap<number, number>;

export interface Trade {
  name: string;
  paid: Goods;
  got: Goods;
}

export function addUp(...all: readonly Goods[]): Goods {
  const sum = new Map<number, number>();
  for (const [id, num] of all.flatMap((goods) => [...goods])) sum.set(id, (sum.get(id) ?? 0) + num);
  return sum;
}

/** Trades of the same name as one, so that chance evens out. */
export function summed(trades: readonly Trade[]): Trade[] {
  return [...new Set(trades.map(({ name }) => name))].map((name) => {
    const alike = trades.filter((trade) => trade.name === name);
    return { name, paid: addUp(...alike.map(({ paid }) => paid)), got: addUp(...alike.map(({ got }) => got)) };
  });
}

const PASSES = 100;

/**
 * The trades by which goods can be made from nothing. There are none if all items can be given a worth at which every
 * trade is a loss. So what a trade takes is made dearer until it is one; in a profitable round that never ends.
 */
export function profitable(trades: readonly Trade[]): Trade[] {
  const gifts = trades.filter(({ paid }) => paid.size === 0);
  // Whatever is sampled beside them seems to win, too.
  if (gifts.length > 0) return gifts;
  const worths = new Map<number, number>();
  const worth = (goods: Goods): number => [...goods].reduce((sum, [id, num]) => sum + num * (worths.get(id) ?? 1), 0);
  let winning: Trade[] = [];
  for (let pass = 0; pass < PASSES; pass++) {
    winning = trades.filter(({ paid, got }) => {
      const factor = worth(got) / worth(paid);
      if (factor < 1) return false;
      for (const id of paid.keys()) worths.set(id, (worths.get(id) ?? 1) * factor * 1.001);
      return true;
    });
  }
  return winning;
}
