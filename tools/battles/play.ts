import { createServer } from '../../server/Server';
import { BattleData } from '../../src/battle/state/BattleData';
import type { BattleSaveData } from '../../src/battle/state/BattleSave';
import { OwnedHeroes } from '../../src/core/model/OwnedHeroes';
import { Assets } from '../../src/engine/assets/Assets';
import { Errors } from '../../src/engine/Errors';
import { NodePlatform } from '../../src/engine/platform/NodePlatform';
import { type Door, setPlatform } from '../../src/engine/platform/Platform';
import { Random } from '../../src/engine/Random';
import { Stage } from '../../src/engine/Stage';
import { Time } from '../../src/engine/Time';
import { newWorld, only } from '../../src/engine/World';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { arrive, BattleRun, playOut } from '../play/BattleRun';
import { enter } from '../play/enter';
import { goodPick, randomPick } from '../play/picks';
import { levelsAt } from './growth';
import { share } from './threads';

export interface Job {
  stage: number;
  seed: number;
  /** The heroes have the levels that the rewards of the stages before pay for; otherwise level 1. */
  grown?: boolean;
  pick?: keyof typeof PICKS;
  /** As the button shows it: 1, 2 or 3. */
  speed?: number;
}

/** How the player chooses among entries. */
export const PICKS = {
  first: () => () => 0,
  random: (seed: number) => randomPick(new Random(seed)),
  good: () => goodPick,
};

export interface Played extends Job {
  won: boolean;
  /** Rounds that were reached. */
  round: number;
  /** What the base has left. */
  hp: number;
  /** How long a player would have sat there, and how long it took. */
  seconds: number;
  took: number;
  /** In each round: hits on the base. */
  hits: number[];
  /** Rounds in which a zombie has come as far as the board. */
  reached: number;
  /** Of the time with zombies on the screen, the share with one or two. */
  few: number;
  /** Entries that were taken, as often as they were. */
  entries: number[];
}

/** A fresh client with a new player, without a screen. */
export async function newPlayer(account = 'anna'): Promise<void> {
  // What the client before still loads must arrive there, not in the new one.
  await arrive();
  newWorld();
  const chance = new Random(1);
  const { handle } = createServer({ gm: true, tutorial: false, clock: () => Time.I.wall, chance: () => chance.next() });
  Time.I.setWall(Date.UTC(2027, 2, 1, 12));
  await logInTo(handle, account);
}

/** Starts the client of a new world, and logs in. An error that it reports is thrown. */
export async function logInTo(server: Door, account = 'anna'): Promise<void> {
  setPlatform(new NodePlatform({ server }));
  only(Errors).handler = (error) => {
    throw error;
  };
  const { bundles } = Assets.I;
  await bundles.readSettings();
  await bundles.load('resources');
  await new Promise<void>((done) => ViewManager.Inst().Init(done));
  await enter(account, until);
}

/** Lets time pass until something is met, ten seconds at most. */
export async function until(met: () => boolean, what: string): Promise<void> {
  for (let i = 0; i < 600 && !met(); i++) {
    Time.I.step();
    await arrive();
  }
  if (!met()) throw new Error(`Ten seconds have passed before ${what}`);
}

/** A new player's battle, from its beginning or from a save. */
export async function begin(
  { stage, seed, grown, pick = 'first', speed = 1 }: Job,
  save?: BattleSaveData,
): Promise<BattleRun> {
  await newPlayer();
  const levels = grown ? levelsAt(stage) : undefined;
  for (const hero of OwnedHeroes.Inst().heroes) hero.heroLevel = levels?.get(hero.heroId) ?? hero.heroLevel;
  const run = new BattleRun({ stage, seed, save, pick: PICKS[pick](seed) });
  while (!run.isLoaded) {
    Time.I.step();
    await arrive();
  }
  BattleData.Inst().battleInfo.globalTimeScaleShow = speed;
  return run;
}

export async function play(job: Job): Promise<Played> {
  const run = await begin(job);
  const start = performance.now();
  const { battleInfo } = BattleData.Inst();
  const reached = new Set<number>();
  let [few, all] = [0, 0];
  const watch = (): boolean => {
    const { scene } = run;
    if (!scene) return false;
    if (!battleInfo.isPause) {
      let seen = 0;
      for (const { node } of scene.dynamic.monsters.values()) if (node.worldY < Stage.I.height) seen += 1;
      if (seen > 0) all += 1;
      if (seen === 1 || seen === 2) few += 1;
    }
    if (reached.has(battleInfo.roundProgerss)) return false;
    const edge = scene.battleBG.GetWorldPos(scene.battleBG.Row - 0.5, 0).y;
    for (const { node } of scene.dynamic.monsters.values())
      if (node.worldY < edge) reached.add(battleInfo.roundProgerss);
    return false;
  };
  const seconds = await playOut(run, { until: watch });
  return {
    ...job,
    won: run.won === true,
    round: battleInfo.roundProgerss,
    hp: battleInfo.hp,
    seconds,
    reached: reached.size,
    few: few / all,
    took: (performance.now() - start) / 1000,
    hits: battleInfo.reports.map(({ monsterList }) => monsterList.length),
    entries: [...battleInfo.skillListMap].flatMap(([{ skill_id }, count]) => Array<number>(count).fill(skill_id)),
  };
}

/** Plays many battles side by side, in threads of the file that is named: it calls `work(play)`. */
export async function playAll(jobs: readonly Job[], file: string, threads?: number): Promise<Played[]> {
  const played = await share<Job, Played>(jobs, file, threads);
  return played.sort((a, b) => a.stage - b.stage || a.seed - b.seed);
}
