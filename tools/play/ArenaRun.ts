import { PB_SCArenaHeroInfo } from '#proto';
import { range } from '../../config/row';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { ArenaReq, MAX_IN_FIGHT_HERO_COUNT as SLOTS } from '../../src/core/enums/Arena';
import { SceneType } from '../../src/core/enums/Battle';
import { HeroData } from '../../src/core/model/HeroData';
import { Chance } from '../../src/engine/Random';
import { ArenaCtrl } from '../../src/modes/arena/ArenaCtrl';
import { ArenaData } from '../../src/modes/arena/ArenaData';
import { SeededRun } from './SeededRun';

/** Waits for something while the game runs. */
export type Until = (met: () => boolean, what: string) => Promise<unknown>;

/** Heroes by slot, all of one level, and the entries that they take along. */
export interface Team {
  heroes: readonly number[];
  level: number;
  skills?: readonly number[];
}

/** Real players' ids begin here; nothing strengthens them beyond what they bring. */
const REAL_ROLE = 100_000;

const bySlot = (heroes: readonly number[]): number[] => range(0, SLOTS - 1).map((slot) => heroes[slot] ?? 0);

/** Saves own heroes as the line-up. */
export async function lineUp(until: Until, heroes: readonly number[]): Promise<void> {
  const ids = bySlot(heroes);
  ArenaCtrl.Inst().SendReq(ArenaReq.SetHero, ids, ids.map(Math.sign));
  await until(() => String(ArenaData.Inst().mainInfo?.heroId) === String(ids), 'the line-up is saved');
}

export async function findMatch(until: Until): Promise<void> {
  const { smdData } = ArenaData.Inst();
  smdData.matchInfo = undefined;
  ArenaCtrl.Inst().SendReq(ArenaReq.Match);
  await until(() => smdData.matchInfo !== undefined, 'an opponent is found');
}

/** A match that the server knows of, but in which these two teams meet, without genes, weapons or skins. */
export async function arrange(until: Until, own: Team, other: Team): Promise<void> {
  await lineUp(until, own.heroes);
  await findMatch(until);
  const { mainInfo, matchInfo } = ArenaData.Inst();
  if (!mainInfo || !matchInfo?.roleInfo) throw new Error('The arena has told nothing.');
  for (const hero of HeroData.Inst().HeroList)
    Object.assign(hero, { heroLevel: own.level, geneId: [], horcruxesLevel: 0, horcruxesSteps: 0 });
  const heroLevel = mainInfo.heroId.map((id) => (id ? own.level : 0));
  Object.assign(mainInfo, { heroLevel, buffList: own.skills ?? [], skinSeq: 0 });
  const heroList = bySlot(other.heroes).map((heroId) => PB_SCArenaHeroInfo.create({ heroId, heroLevel: other.level }));
  Object.assign(matchInfo, { heroList, buffList: other.skills ?? [], skinSeq: 0 });
  matchInfo.roleInfo.roleId = REAL_ROLE;
}

/** The battle of the match that waits. Nobody has anything to do in it. */
export class ArenaRun extends SeededRun {
  constructor(seed: number) {
    super(seed);
    Chance.I.rules.seed(seed);
    if (!BattleCtrl.Inst().EnterBattle(1, SceneType.Arena)) throw new Error('The arena battle is refused.');
  }
}
