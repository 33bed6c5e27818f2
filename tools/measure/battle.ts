/*
 * Times the single steps of a crowded fight. `run` builds the field, fills it up with monsters and
 * shots before each step and answers how long each step took; `measure` repeats this, takes the
 * median of each step over the runs, and reports the middle and the slow end of these.
 */
import type { SkillColliderEvent } from '../../src/battle/fight/SkillColliderEvent';
import { MonsterObjBuffType } from '../../src/battle/state/BattleEnums';
import { NodePools } from '../../src/core/pool/NodePools';
import { Chance } from '../../src/engine/Random';
import { Rigs } from '../../src/engine/rig/Rigs';
import { Templates } from '../../src/engine/Templates';
import { Time } from '../../src/engine/Time';
import { newWorld } from '../../src/engine/World';
import '../../src/ui/effect/loadFigures';
import { field } from '../../test/rules/battle/fightField';
import { type Measured, median } from './Measured';

const MONSTERS = 60;
const SHOTS = 300;
const FRAMES = 1200;
const RUNS = 7;

/** A crowded fight without a screen: what the rules and the movements of one step cost. */
export async function measure(): Promise<Measured[]> {
  const runs: number[][] = [];
  // Each run goes the same way, so what differs is the machine's other work.
  for (let i = 0; i < RUNS; i++) runs.push(await run());
  // Step is compared with the same step of the other runs, so a pause of the machine in one run
  // drops out, while a step that is slow in each run stays.
  const steps = Array.from({ length: FRAMES }, (_, i) => median(runs.map((times) => times[i] ?? NaN)));
  // The first 300 steps are left out, as the field is still filling up. Of the remaining 900
  // sorted times, 0.5 picks index 450 and 0.99 index 891.
  const sorted = steps.slice(FRAMES / 4).sort((a, b) => a - b);
  const at = (share: number): number => sorted[Math.floor(sorted.length * share)] ?? NaN;
  return [
    { what: `a step of a fight with ${MONSTERS} zombies and ${SHOTS} shots`, value: at(0.5), budget: 2, unit: 'ms' },
    { what: 'the same, 99th of 100', value: at(0.99), budget: 4, unit: 'ms' },
  ];
}

async function run(): Promise<number[]> {
  const { monster, hero, skill, dynamic, data } = field();
  const { looks } = Chance.I;
  // Figures walk without a screen, too.
  NodePools.Inst().load = async (path) => {
    // A load that is not of a rig is rejected, so the time of effects does not enter the steps.
    if (!Rigs.I.has(path)) throw new Error('Effects are not measured.');
    return () => Templates.I.build({ parts: [{ is: 'SpSkeletonBase', path }] });
  };
  // Six rows of six, 81 apart: hero 7 stands at 281, 481.
  const heroes = Array.from({ length: 36 }, (_, i) =>
    hero(1, 1, { x: 200 + (i % 6) * 81, y: 400 + Math.floor(i / 6) * 81 }),
  );
  const onHit = (event: SkillColliderEvent): void => {
    const first = event.GetFirstHitObj();
    const by = heroes[0];
    if (!first || !by) return;
    event.SetExcludeObj(first);
    event.skillFunc.DeductHp();
    first.DeductHp(by, 10);
    if (looks.next() < 0.2) {
      first.AddBuff({ buffType: MonsterObjBuffType.JianSu, time: 1, p1: 0.1, hero: by });
    }
  };
  const times: number[] = [];
  for (let frame = 0; frame < FRAMES; frame++) {
    while (dynamic.monsters.size < MONSTERS) {
      monster(
        { x: 170 + looks.next() * 460, y: 1000 + looks.next() * 300 },
        { hp: 3000, speed_min: 30, speed_max: 30 },
      );
    }
    // At most 12 shots join per step, so 300 take at least 25 steps, well within those left out.
    // When there are enough, the number is zero or less and the loop does nothing.
    const missing = Math.min(SHOTS - dynamic.GetAllSkill().length, 12);
    for (let i = 0; i < missing; i++) {
      skill('bingshuang_1', { x: 170 + looks.next() * 460, y: 330 }, onHit, (shot) => (shot.hp = 6));
    }
    // What is asked for comes between two steps.
    await Promise.resolve();
    // Only the step itself is timed; adding monsters and shots and clearing the harm tips stay
    // outside.
    const start = performance.now();
    Time.I.step();
    times.push(performance.now() - start);
    data.ClearHarmTip();
  }
  newWorld();
  return times;
}
