import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import type { BattleInfo } from '../../src/battle/state/BattleInfo';
import type { BattleSaveData } from '../../src/battle/state/BattleSave';
import { BattleRun, playOut, stateHash } from './BattleRun';
import { AnyPlayer } from './picks';

/** What can never be below 0. */
const COUNTS = [
  ...['stepNum', 'useStepNum', 'hp', 'maxHp', 'exp', 'level', 'roundIndex', 'stageIndex', 'remainResurgence'],
  ...['kill_monster', 'kill_elite', 'kill_boss', 'combo_num', 'box_num', 'comp_hero_num', 'freeBoxTimes'],
] as const satisfies readonly (keyof BattleInfo)[];

/** Names what is wrong with a battle at this moment. */
function wrongIn(info: BattleInfo): string | undefined {
  const below = COUNTS.find((name) => !(info[name] >= 0));
  if (below) return `${below} is ${info[below]}`;
  const entry = [...info.skillListMap].find(([, count]) => !(count > 0));
  return entry && `entry ${entry[0].skill_id} is owned ${entry[1]} times`;
}

export interface AnyBattle {
  stage: number;
  seed: number;
  /** Another line-up than the starters, and entries that it owns from the start. */
  heroes?: readonly number[] | undefined;
  entries?: readonly number[] | undefined;
  save?: BattleSaveData | undefined;
}

interface Ended {
  end: string;
  /** From the beginning of each round. */
  saves: BattleSaveData[];
  /** Seconds of the longest round's fight. */
  longest: number;
}

/** Plays anyhow to the end. */
async function playAnyhow({ stage, seed, save, heroes, entries }: AnyBattle): Promise<Ended> {
  const { battleInfo } = BattleData.Inst();
  // Some get far.
  const level = 1 + 5 * (seed % 3);
  const { pick, move } = new AnyPlayer(seed);
  const run = new BattleRun({ stage, seed, save, pick, move, level, heroes, entries });
  const saves: BattleSaveData[] = [];
  let round = 0;
  let [fought, longest] = [0, 0];
  let noOffer: BattleInfo['skillSelectList'];
  const look = (): boolean => {
    const { skillSelectList: offer } = battleInfo;
    // A battle begins with an empty list that offers nothing.
    if (round === 0) noOffer = offer;
    const wrong = offer?.length === 0 && offer !== noOffer ? 'the offer is empty' : wrongIn(battleInfo);
    if (wrong) throw new Error(`${wrong}: ${run.describe()}`);
    if (battleInfo.battleState !== BattleState.Figth) fought = 0;
    else if (!battleInfo.isPause) longest = Math.max(longest, (fought += 1));
    if (battleInfo.roundProgerss === round || !run.scene?.board.acceptsMove) return false;
    round = battleInfo.roundProgerss;
    const saved = BattleCtrl.Inst().GetSaveData();
    if (saved) saves.push(saved);
    return false;
  };
  await playOut(run, { until: look });
  const { roundProgerss, kill_monster, hp } = battleInfo;
  return {
    end: `${run.won ? 'won' : 'lost'} in ${roundProgerss}, ${kill_monster} fell, ${hp} left, ${stateHash()}`,
    saves,
    longest: longest / 60,
  };
}

/**
 * Plays a battle anyhow, takes it up again from a save of its middle, and answers both ends: they are the same. Fails
 * when something is wrong on the way. `fresh` begins with a new client. Last, the seconds of the longest round's fight.
 */
export async function anyBattle(
  battle: AnyBattle,
  fresh: () => Promise<unknown>,
): Promise<[end: string, again: string, longest: number]> {
  await fresh();
  const { end, saves, longest } = await playAnyhow(battle);
  const save = saves[Math.floor(saves.length / 2)];
  if (!save) return [end, end, longest];
  await fresh();
  return [end, (await playAnyhow({ ...battle, save })).end, longest];
}
