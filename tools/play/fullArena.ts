import { range } from '../../config/row';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { Time } from '../../src/engine/Time';
import { ArenaData } from '../../src/modes/arena/ArenaData';
import { ArenaRun, arrange, type Team, type Until } from './ArenaRun';
import type { FullFight } from './FullFight';

const LEVEL = 10;

const until: Until = async (met) => {
  while (!met()) await new Promise<void>((done) => Time.I.after(0.1, done));
};

function team(first: number): Team {
  const heroes = range(first, first + 17);
  const pool = ArenaData.Inst().GetFightSkillPool(heroes.map((heroId) => ({ heroId, heroLevel: LEVEL })));
  const own = pool.filter(({ hero_id }) => hero_id > 0).map(({ skill_id }) => skill_id);
  return { heroes, level: LEVEL, skills: [...new Set(own.filter((_, at) => at % 3 === 0))].slice(0, 24) };
}

/** Ends when two full sides with all their skills begin to fight. */
export async function startFullArena(): Promise<ArenaRun> {
  await arrange(until, team(1), team(19));
  const run = new ArenaRun(1);
  await until(() => run.isLoaded && BattleData.Inst().battleInfo.battleState === BattleState.Figth, 'the fight');
  return run;
}

/** That fight, in which no base falls. */
export async function fullArena(): Promise<FullFight> {
  const run = await startFullArena();
  const { battleInfo, robotBattleInfo } = BattleData.Inst();
  return () => {
    if (run.won !== undefined || battleInfo.isPause) throw new Error(`The fight has stopped: ${run.describe()}`);
    for (const side of [battleInfo, robotBattleInfo]) side.hp = side.maxHp;
  };
}
