import { run, tellRun } from '../../server/features/temple/run';
import { addCount, countOf } from '../../server/role/counts';
import type { Feature } from '../../server/role/Feature';
import { research } from '../../server/role/talents';
import { Item } from '../../src/core/model/Item';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { Time } from '../../src/engine/Time';
import { InstituteData } from '../../src/features/cave/institute/InstituteData';
import { MiningReqType } from '../../src/features/cave/mining/caveRules';
import { MiningCtrl } from '../../src/features/cave/mining/MiningCtrl';
import { LoseTempleData } from '../../src/features/temple/LoseTempleData';
import { Client } from './client';
import { command } from './command';
import { playingLate, type PlayingOptions } from './playing';
import { serverFor } from './serverFor';
import { shown } from './tester';

/** Commands that put a role where a story begins. */
const shortcuts: Feature = {
  commands: {
    hold: (role, out, id = 0, num = 0) => addCount(role, out, id, num - countOf(role, id)),
    talent(role, _out, id = 0, level = 0) {
      research(role).levels[id] = level;
    },
    /** The run's only relic; 0 for none. */
    relic(role, out, id = 0) {
      run(role).relics = id ? [id] : [];
      tellRun(role, out);
    },
  },
};

/** A player to whom everything is open, in English. With `data`, a later client finds the role on a server started anew. */
export function adventuring({ at = '2027-03-01 12:00', data, ...options }: PlayingOptions = {}): Promise<Client> {
  return playingLate({ at, language: 2, server: serverFor(at, data, true, false, [shortcuts]).handle, ...options });
}

/** Lets the server answer. */
export const answered = (game: Client): Promise<void> => game.wait(0.05);

export async function hold(game: Client, itemId: number, num: number): Promise<void> {
  command('hold', itemId, num);
  await game.until(() => Item.GetNum(itemId) === num);
}

export async function setTalent(game: Client, id: number, level: number): Promise<void> {
  command('talent', id, level);
  await answered(game);
  MiningCtrl.Inst().SendReq(MiningReqType.InstituteInfo);
  await game.until(() => InstituteData.Inst().GetItemLevel(id) === level);
}

/** Puts all clocks forward, and lets the count-downs that end by then do their work. */
export async function skip(game: Client, seconds: number): Promise<void> {
  Time.I.setWall(Time.I.wall + seconds * 1000);
  TimeCtrl.Inst().sendTimeReq();
  await game.wait(1.5);
}

export async function enterTemple(game: Client): Promise<void> {
  LoseTempleData.Inst().openView();
  await shown(game, 'LoseTempleView');
}
