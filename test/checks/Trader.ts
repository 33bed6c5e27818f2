import { FEATURES } from '#features';
import { type Message, type MessageClass, PB_CSBattleRet, PB_CSBuyCmdReq } from '#proto';
import { chongzhireward_spid } from '../../config/chongzhireward_spid';
import { ItemId } from '../../config/ids';
import { gift } from '../../config/item/gift';
import { range } from '../../config/row';
import { fisher } from '../../server/features/fishing/state';
import { VETERAN } from '../../server/features/lateGame';
import { addCount, allCounts } from '../../server/role/counts';
import type { Feature } from '../../server/role/Feature';
import { allGenes } from '../../server/role/genes';
import { Out } from '../../server/role/Out';
import { Random } from '../../src/engine/Random';
import { bareRole } from '../support/bareRole';
import { fieldsOf, NUMBER_LISTS, operationsOf } from './operations';
import { addUp, type Goods, summed, type Trade } from './trades';

/** Rows, heroes and cells are named by small numbers; then come a count, a column or a choice. */
const FIRST = [...range(0, 46), ...Object.keys(gift).map(Number)];
const REST = [[0], [1], [1, 1], [3]];
const STAGES = range(1, 5);
/** More than any limit allows. */
const IN_A_ROW = 25;
/** Many moves of an operation do the same; so many of them stand for all. */
const FEW = 3;
/** How often what is left then is tried, to learn what it brings on average. */
const SAMPLES = 120;
const PLENTY = 1e9;

interface Move {
  /** The request and its operation, without its other numbers. */
  name: string;
  make(): Message;
}

/**
 * A late-game player whose bag is never empty, and for whom no time passes. It makes every request until all limits are
 * reached: whatever still changes its goods then has no limit.
 */
export class Trader {
  /** Every item that it has ever been given, or has paid. */
  readonly given = new Set<number>();
  readonly taken = new Set<number>();
  private readonly server: ReturnType<typeof bareRole>;
  /** The moves that have given something for nothing. */
  private readonly gifts = new Set<Move>();
  private held: Goods;

  constructor(extra: readonly Feature[] = []) {
    const random = new Random(1);
    this.server = bareRole([...FEATURES, ...extra], { account: VETERAN, chance: () => random.next() });
    const { role, world } = this.server;
    for (const step of ['wakeUp', 'login'] as const)
      for (const feature of world.features.all) feature[step]?.(role, new Out());
    for (const { itemId } of allCounts(role)) addCount(role, new Out(), itemId ?? 0, PLENTY);
    fisher(role).bread = PLENTY;
    this.held = this.goods();
  }

  /** The trades that no limit bounds, each with what it brings on average, at once or to be claimed after it. */
  endlessTrades(): Trade[] {
    const moves = this.moves();
    this.round(moves);
    const { paying, free } = this.round(moves);
    const claims = few([...this.gifts].filter(({ name }) => !paying.has(name)));
    const trades = this.endlessGifts([...few(free), ...claims]);
    for (const name of paying) {
      const own = moves.filter((move) => move.name === name);
      // Another operation of the same request may have to come between two of these, as a sale between two casts.
      const between = moves.filter((move) => requestOf(move) === requestOf({ name }) && !paying.has(move.name));
      trades.push(...this.samples(own, [...claims, ...few(between, 1)]));
    }
    return summed(trades);
  }

  /** Answers what was not refused: the operations that cost something, and the moves that changed no goods. */
  private round(moves: readonly Move[]): { paying: Set<string>; free: Move[] } {
    const paying = new Set<string>();
    const free: Move[] = [];
    const repeats = new Map<string, number>();
    for (const move of moves) {
      for (let i = 0; i < IN_A_ROW; i++) {
        const { name, isDone, paid, got } = this.play(move);
        if (paid.size > 0) paying.add(move.name);
        else if (got.size > 0) this.gifts.add(move);
        else if (isDone) free.push(move);
        if (paid.size + got.size === 0 || count(repeats, name) > FEW * IN_A_ROW) break;
      }
    }
    return { paying, free };
  }

  /** What still comes for nothing when these moves have been made in turn for a good while. */
  private endlessGifts(moves: readonly Move[]): Trade[] {
    const free = new Set(moves);
    const gifts: Trade[] = [];
    for (let i = 0; i < 2 * IN_A_ROW; i++) {
      for (const move of free) {
        const trade = this.play(move);
        if (trade.paid.size > 0) free.delete(move);
        else if (i >= IN_A_ROW && trade.got.size > 0) gifts.push(trade);
      }
    }
    return gifts;
  }

  private samples(moves: readonly Move[], claims: readonly Move[]): Trade[] {
    const samples: Trade[] = [];
    for (let i = 0; i < 2 * IN_A_ROW && samples.length < SAMPLES; i++) {
      for (const move of moves) {
        const { name, paid, got } = this.play(move);
        if (paid.size > 0) samples.push({ name, paid, got: addUp(got, ...claims.map((one) => this.play(one).got)) });
      }
    }
    return samples;
  }

  private play(move: Move): Trade & { isDone: boolean } {
    const before = this.held;
    const out = this.server.send(move.make());
    const [paid, got] = [new Map<number, number>(), new Map<number, number>()];
    const isDone = !out.refused && out.bytes.length > 0;
    if (!isDone) return { name: move.name, isDone, paid, got };
    const after = (this.held = this.goods());
    for (const id of new Set([...before.keys(), ...after.keys()])) {
      const change = (after.get(id) ?? 0) - (before.get(id) ?? 0);
      if (change === 0) continue;
      (change > 0 ? got : paid).set(id, Math.abs(change));
      (change > 0 ? this.given : this.taken).add(id);
    }
    const price = [...paid].map(([id, num]) => `${num} × ${id}`).join(', ');
    return { name: `${move.name} for ${price || 'nothing'}`, isDone, paid, got };
  }

  private goods(): Goods {
    const { role } = this.server;
    const goods = new Map(allCounts(role).map(({ itemId, num }) => [itemId ?? 0, num ?? 0]));
    for (const { geneId } of allGenes(role).geneList) count(goods, geneId);
    return goods.set(ItemId.Bread, fisher(role).bread);
  }

  private moves(): Move[] {
    const { role, world } = this.server;
    const { battles, offers } = world.features;
    const newestGene = (): number => allGenes(role).geneList.at(-1)?.geneIndex ?? 0;
    const requests = operationsOf(world.features).flatMap(([type, ...first]) => {
      if (type === PB_CSBattleRet || type === PB_CSBuyCmdReq) return [];
      const name = `${type.name} ${first.join(' ')}`;
      const fixed = FIRST.flatMap((one) => REST.map((rest) => filled(type, [...first, one, ...rest])));
      const distinct = new Map(fixed.map((request) => [JSON.stringify(request), () => request]));
      return [...distinct.values(), () => filled(type, [...first, newestGene()])].map((make) => ({ name, make }));
    });
    const won = { battleResult: 1, battleRound: 99, killMonster: 500 };
    const fights = Object.keys(battles).flatMap((scene) =>
      STAGES.map((stage) => ({
        name: `battle ${scene}`,
        make: () => PB_CSBattleRet.create({ ...won, battleMode: Number(scene), battleParam: [stage] }),
      })),
    );
    const order = (buyType: number, buyParam_1: number, buyParam_2: number): Move => ({
      name: `order ${buyType}`,
      make() {
        const price = offers[buyType]?.(role, buyParam_1, buyParam_2)?.price;
        const num = chongzhireward_spid.reward_0.find(({ chongzhi }) => chongzhi === price)?.rmb_show ?? 0;
        return PB_CSBuyCmdReq.create({ num, buyType, buyParam_1, buyParam_2 });
      },
    });
    const orders = Object.keys(offers).flatMap((type) =>
      FIRST.flatMap((seq) => [0, 1].map((param) => order(Number(type), seq, param))),
    );
    return [...requests, ...fights, ...orders];
  }
}

function count<T>(counts: Map<T, number>, key: T): number {
  const now = (counts.get(key) ?? 0) + 1;
  counts.set(key, now);
  return now;
}

const requestOf = ({ name }: Pick<Move, 'name'>): string => name.slice(0, name.lastIndexOf(' '));

function few(moves: readonly Move[], most = FEW): Move[] {
  const counts = new Map<string, number>();
  return moves.filter(({ name }) => count(counts, name) <= most);
}

/** A request with these numbers in the order of its fields; a list takes all that are left. */
function filled(type: MessageClass, numbers: number[]): Message {
  const fields = Object.entries(fieldsOf(type.create())).flatMap(([name, empty]): [string, unknown][] => {
    if (typeof empty === 'number') return [[name, numbers.shift() ?? 0]];
    return Array.isArray(empty) && NUMBER_LISTS.test(name) ? [[name, numbers.splice(0)]] : [];
  });
  return type.create(Object.fromEntries(fields));
}
