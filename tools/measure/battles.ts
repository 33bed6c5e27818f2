import { PB_CSGMCommand } from '#proto';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { MonsterCreateInfo } from '../../src/battle/state/MonsterCreateInfo';
import { SkillFunc } from '../../src/battle/fight/SkillFunc';
import { Cfg } from '../../src/core/config/Cfg';
import { CommonId } from '../../src/core/enums/Items';
import { NetManager } from '../../src/core/net/NetManager';
import { Chance } from '../../src/engine/Random';
import { Time } from '../../src/engine/Time';
import { arrive, BattleRun, playOut } from '../../test/support/battle';
import { living } from '../../test/support/living';
import { newPlayer, play, playAll, work } from '../battles/play';
import { type Measured, median } from './Measured';

const SEEDS = 20;
/** Battles that the simple player may lose, by stage: the first stages are for everybody, then it gets harder gently. */
const LOSSES = [1, 1, 2, 3, 4, 6, 8, 10, 12, 14];
const ZOMBIES = 60;
const SHOTS = 300;
const WARM = 1000;
const FRAMES = 3000;

work();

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
  const crowd = await crowded();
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
    { what: `a step with ${ZOMBIES} zombies and ${SHOTS} shots, 99th of 100`, value: crowd, budget: 4, unit: 'ms' },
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

/** The work of a step in a fight that is as full as can be. */
async function crowded(): Promise<number> {
  await newPlayer();
  const run = new BattleRun({ stage: 10 });
  const { battleInfo } = BattleData.Inst();
  await playOut(run, { until: () => battleInfo.battleState === BattleState.Figth });
  battleInfo.globalTimeScaleShow = 3;
  // No offer interrupts it.
  battleInfo.skillAttri.monsterExpPercent = 0;
  const { scene } = run;
  const ctrl = Cfg.CfgMonsterCtrl?.ctrl_list[0];
  if (!scene || !ctrl) throw new Error('There is no fight.');
  const { dynamic, battleBG } = scene;
  const { looks } = Chance.I;
  const times: number[] = [];
  for (let frame = 0; frame < FRAMES; frame++) {
    while (dynamic.monsters.size < ZOMBIES) {
      const at = battleBG.GetTopMonsterPos(looks.whole(0, 5), looks.whole(6, 9));
      const zombie = dynamic.CreateMonster(MonsterCreateInfo.Create(0, 1, 0, at, 8, 0, ctrl));
      zombie.hp = zombie.maxHp = 1e9;
    }
    if (!dynamic.IsCanPlaySkill()) throw new Error(`The fight has stopped: ${run.describe()}`);
    while (dynamic.GetAllSkill().length < SHOTS) {
      dynamic.GetSkillAsset('skill_asset/toudanshou_1', (node) => {
        const skill = node.get(SkillFunc);
        const at = battleBG.GetWorldPos(looks.whole(0, 5), looks.whole(0, 5));
        skill?.Reset();
        node.setWorldPosition(at.x, at.y);
        if (skill) dynamic.PlaySkillFunc(skill);
      });
    }
    battleInfo.hp = battleInfo.maxHp;
    // Only the time in which the program really runs: other work on the machine does not count.
    const start = process.cpuUsage();
    Time.I.step();
    const { user, system } = process.cpuUsage(start);
    // The first ones teach the machine what is asked of it.
    if (frame >= WARM) times.push((user + system) / 1000);
  }
  return times.sort((a, b) => a - b)[Math.floor(times.length * 0.99)] ?? NaN;
}
