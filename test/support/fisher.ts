import type { MemoryStore } from '../../server/host/Store';
import type { Feature } from '../../server/role/Feature';
import { isUnlocked, roundsOf, stageOf } from '../../server/role/mainline';
import { createServer } from '../../server/Server';
import { ROLE_SETTING_TYPE } from '../../src/core/enums/Role';
import { Mod } from '../../src/core/mod/Mod';
import { RoleData } from '../../src/core/model/RoleData';
import { Random } from '../../src/engine/Random';
import { Time } from '../../src/engine/Time';
import type { AutoToggle } from '../../src/features/fishing/FishConfig';
import { FishData } from '../../src/features/fishing/FishData';
import type { Client } from './client';
import { command } from './command';
import { FaultyDoor } from './FaultyDoor';
import { playing } from './playing';

/** The four draws of a cast: what bites, whether it is spooked, whether the line breaks, and how long it is. */
const DRAWS = {
  carp: [0, 0.5, 0.5, 0.5],
  bigCarp: [0, 0.5, 0.5, 0.99],
  koi: [0.999, 0.5, 0.5, 0.5],
  spooked: [0, 0],
  tornOff: [0, 0.5, 0],
} as const;

const traveller: Feature = {
  commands: {
    reachfishing(role) {
      for (let level = 1; !isUnlocked(role, Mod.Fish.View); level++)
        Object.assign(stageOf(role, level) ?? {}, { round: roundsOf(level) });
    },
  },
};

export interface Fisher {
  game: Client;
  data: FishData;
  door: FaultyDoor;
  /** What the next casts at the first island, with the default bait, bring. */
  bites(...what: (keyof typeof DRAWS)[]): void;
}

interface FisherOptions {
  at?: string;
  store?: MemoryStore;
  features?: readonly Feature[];
  /** Has never fished. */
  isNew?: boolean;
}

/** A player of many months, with all islands open and the common fish in the box. */
export async function fisher({
  at = '2027-03-01 12:00',
  store,
  features = [],
  isNew,
}: FisherOptions = {}): Promise<Fisher> {
  const random = new Random(1);
  const rigged: number[] = [];
  let clock = (): number => new Date(at).getTime();
  const chance = (): number => rigged.shift() ?? random.next();
  const server = createServer({
    gm: true,
    tutorial: false,
    features: [...features, traveller],
    clock: () => clock(),
    chance,
    ...(store && { data: store }),
  });
  clock = () => Time.I.wall;
  const door = new FaultyDoor(server.handle);
  const game = await playing({ at, language: 2, server: door.open });
  command(isNew ? 'reachfishing' : 'settask');
  await game.wait(0.1);
  return {
    game,
    door,
    data: FishData.Inst(),
    bites: (...what) => void rigged.push(...what.flatMap((one) => DRAWS[one])),
  };
}

export async function buyCard({ game, data }: Fisher): Promise<void> {
  await game.open('FishCardView');
  await game.wait(0.5);
  await game.tap('BtnBuy');
  await game.until(() => data.IsCardActive, 'the card is bought');
  await game.closeRewards();
  game.views.CloseView('FishCardView');
  await game.wait(0.5);
}

/** Switches toggles of automatic fishing off. */
export function switchOff(...toggles: AutoToggle[]): void {
  for (const toggle of toggles) RoleData.Inst().ChangeRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingFishStart + toggle, 1);
}
