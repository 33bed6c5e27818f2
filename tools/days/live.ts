import { ItemId } from '../../config/ids';
import { MemoryStore, type Store } from '../../server/host/Store';
import { BagData } from '../../src/core/model/BagData';
import { HeroData } from '../../src/core/model/HeroData';
import { Item } from '../../src/core/model/Item';
import { RoleData } from '../../src/core/model/RoleData';
import { type Fighter, fightForReal, type Fought } from './fighters';
import type { Fight, Habit } from './Habit';
import { arena } from './habits/arena';
import { cave } from './habits/cave';
import { draw } from './habits/draw';
import { dungeons } from './habits/dungeons';
import { festival, geneQuests, planting, sevenDays, trail } from './habits/events';
import { fishing } from './habits/fishing';
import { genes } from './habits/genes';
import { heroes, lineUp } from './habits/heroes';
import { institute } from './habits/institute';
import { mail } from './habits/mail';
import { mainLine, passedStage } from './habits/mainLine';
import { passes } from './habits/passes';
import { returns } from './habits/returns';
import { shop } from './habits/shop';
import { sideBattle } from './habits/sideBattle';
import { tasks } from './habits/tasks';
import { territory } from './habits/territory';
import { weapons } from './habits/weapons';
import { Visit } from './Visit';

/** In the order of a visit: what waits is taken, then the battles, then what these have earned, and all is spent. */
export const HABITS: Readonly<Record<string, Habit>> = {
  ...{ mail, returns, mainLine, dungeons, sideBattle, arena },
  ...{ territory, cave, institute, fishing },
  ...{ tasks, sevenDays, trail, festival, planting, geneQuests, passes },
  ...{ draw, shop, heroes, genes, weapons },
};

/** In the ledger: what has come by itself between two visits, such as the loads of the carts. */
export const OVERNIGHT = 'overnight';

/** How things stand after a visit. */
export interface Day {
  day: number;
  /** The furthest stage that is passed. */
  stage: number;
  level: number;
  battles: Fought[];
  lineUp: { id: number; level: number; genes: number; weapon: number }[];
  heroes: number;
  gold: number;
  diamonds: number;
  /** For each habit that found something to do: what it has added to the bag, or taken out of it, by item. */
  ledger: Record<string, Record<number, number>>;
}

export interface Life {
  seed: number;
  /** Where the role is kept; a new one without it. */
  store?: Store;
  fighter?: Fighter;
}

function bag(): Map<number, number> {
  const counts = new Map<number, number>();
  BagData.Inst().ItemData.forEach((_, id) => counts.set(id, Item.GetNum(id)));
  return counts;
}

function changeSince(before: ReadonlyMap<number, number>): Record<number, number> {
  const ids = [...new Set([...before.keys(), ...bag().keys()])];
  return Object.fromEntries(ids.map((id) => [id, Item.GetNum(id) - (before.get(id) ?? 0)]).filter(([, more]) => more));
}

function standing(): Omit<Day, 'day' | 'battles' | 'ledger'> {
  const data = HeroData.Inst();
  return {
    stage: passedStage(),
    level: RoleData.Inst().InfoRoleLevel,
    lineUp: lineUp().map((id) => {
      const { heroLevel = 0, geneId = [], horcruxesLevel = 0 } = data.GetHeroInfo(id) ?? {};
      return { id, level: heroLevel, genes: geneId.filter(Boolean).length, weapon: horcruxesLevel };
    }),
    heroes: data.HeroList.length,
    gold: Item.GetNum(ItemId.Gold),
    diamonds: Item.GetNum(ItemId.Diamond),
  };
}

/** The player's visits, one for each day, for as long as somebody asks for them. */
export async function* live(
  { seed, store = new MemoryStore(), fighter = fightForReal }: Life,
  from = 1,
): AsyncGenerator<Day> {
  let left: Map<number, number> | undefined;
  for (let day = from; ; day++) {
    const visit = new Visit(day, seed);
    await visit.logIn(store);
    const battles: Fought[] = [];
    const fight: Fight = async (type, stage = 1) => {
      const fought = await fighter(visit, type, stage);
      battles.push(fought);
      visit.acts += 1;
      return fought.won;
    };
    const ledger: Day['ledger'] = left ? { [OVERNIGHT]: changeSince(left) } : {};
    for (const [name, habit] of Object.entries(HABITS)) {
      const [before, acts] = [bag(), visit.acts];
      await habit(visit, fight).catch((cause: unknown) => {
        throw new Error(`Seed ${seed}, day ${day}, ${name}: ${String(cause)}`, { cause });
      });
      if (visit.acts > acts) ledger[name] = changeSince(before);
    }
    left = bag();
    yield { day, battles, ledger, ...standing() };
  }
}

/** The first days of a new player. */
export async function firstDays(count: number, life: Life): Promise<Day[]> {
  const days: Day[] = [];
  for await (const day of live(life)) if (days.push(day) === count) break;
  return days;
}
