import { PB_CSGMCommand } from '#proto';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { CommonId } from '../../src/core/enums/Items';
import { NetManager } from '../../src/core/net/NetManager';
import { Time } from '../../src/engine/Time';
import { arrive, BattleRun, playOut } from '../../test/support/battle';
import { living } from '../../test/support/living';
import { newPlayer, play, playAll } from '../battles/play';
import { work } from '../battles/threads';
import { type Measured, median } from './Measured';

const SEEDS = 20;
/** Battles that the simple player may lose, by stage: the first stages are for everybody, then it gets harder gently. */
const LOSSES = [1, 1, 2, 3, 4, 6, 8, 10, 12, 14];

work(play);

export async function measure(): Promise<Measured[]> {
  const { log } = console;
  console.log = () => undefined;
  try {
    return await playing();
  } finally {
    console.log = log;
  }
}

async function playing(): Promise<Measured[]> {
  const seeds = Array.from({ length: SEEDS }, (_, i) => i + 1);
  const left = await leftovers();
  // Alone, before the others make the machine busy.
  const minutes: number[] = [];
  for (const seed of [1, 2, 3, 4, 5]) {
    const { seconds, took } = await play({ stage: 5, seed });
    minutes.push((60_000 * took) / seconds);
  }
  const battles = await playAll(
    LOSSES.flatMap((_, i) => seeds.map((seed) => ({ stage: i + 1, seed }))),
    import.meta.url,
  );
  const losses = LOSSES.map((budget, i): Measured => {
    const lost = battles.filter(({ stage, won }) => stage === i + 1 && !won).length;
    return { what: `stage ${i + 1}: the simple player loses`, value: lost, budget, unit: `of ${SEEDS}` };
  });
  return [
    ...losses,
    { what: `what lives after ${SEEDS} battles and not after the first`, value: left, budget: 0, unit: '' },
    {
      what: 'a minute of a battle without a screen',
      value: median(minutes),
      budget: 600,
      unit: 'ms',
    },
  ];
}

/** Nodes, watchers, timers and their like that are there after many battles, and were not after the first. */
async function leftovers(): Promise<number> {
  await newPlayer();
  const text = new TextEncoder();
  const command = text.encode(`${CommonId.Energy} ${SEEDS * 10}`);
  NetManager.Inst().SendProtoBuf(PB_CSGMCommand.create({ type: text.encode('additem'), command }));
  const counts: number[] = [];
  for (let i = 0; i < SEEDS; i++) {
    await playOut(new BattleRun({ stage: 1, seed: 1 }));
    await pass(1);
    BattleCtrl.Inst().ExitBattle();
    // Pools let go of what nobody needs.
    await pass(90);
    counts.push(Object.values(living()).reduce((sum, count) => sum + count, 0));
  }
  return Math.max(...counts) - (counts[0] ?? 0);
}

async function pass(seconds: number): Promise<void> {
  for (let step = 0; step < seconds * 60; step++) {
    if (step % 30 === 0) await arrive();
    Time.I.step();
  }
}
