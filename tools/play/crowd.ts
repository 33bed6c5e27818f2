import { HeroId } from '../../config/ids';
import { SkillFunc } from '../../src/battle/fight/SkillFunc';
import type { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { MonsterCreateInfo } from '../../src/battle/state/MonsterCreateInfo';
import { Cfg } from '../../src/core/config/Cfg';
import { Chance } from '../../src/engine/Random';
import { Time } from '../../src/engine/Time';
import { wait } from '../look/views';
import { BattleRun } from './BattleRun';
import { entriesOf, topStage } from './entries';
import { markedStep } from './markedStep';
import { stagedFight } from './stagedFight';

const ZOMBIES = 60;
const SHOTS = 300;
/** [row, column]: one piece of each of four heroes. */
const PLACES = [
  [5, 2],
  [4, 4],
  [3, 1],
  [2, 3],
];
/** Some ten hits of a hero at its top stage. */
const TOUGH = 300_000;
const TRIAL_STEPS = 400;

/** Plays a fight that stays as full as can be, at double speed, and marks in the page's timings where steps begin and end. */
export async function crowd(steps: number): Promise<void> {
  const run = new BattleRun({ stage: 10 });
  const { battleInfo } = BattleData.Inst();
  const fights = (): boolean => battleInfo.battleState === BattleState.Figth;
  while (!fights()) {
    if (!run.isLoaded) await wait(0.05);
    else for (let i = 0; i < 60 && !fights(); i++) Time.I.step();
    await new Promise((done) => setTimeout(done));
  }
  run.end();
  battleInfo.globalTimeScaleShow = 3;
  // No offer interrupts it.
  battleInfo.skillAttri.monsterExpPercent = 0;
  await timed(steps, () => fill(run));
}

/**
 * The same among the four heroes that cost most, with all their entries and at their top stage. Answers who they are.
 * Their zombies fall after some hits, since much of what heroes do comes of kills.
 */
export async function costliest(steps: number): Promise<number[]> {
  const all = Object.values(HeroId);
  const { scene } = await stagedFight([[1, 1, 0, 0]], all.flatMap(entriesOf));
  scene.battleInfo.globalTimeScaleShow = 3;
  // One that has not set out is out of reach: some line-ups strike all others down at once, which would end the fight.
  addZombies(scene, 1e9, scene.dynamic.monsters.size + 1);
  [...scene.dynamic.monsters.values()].at(-1)?.Pause(true);
  const put = (heroes: readonly number[]): void => {
    for (const [place, [row = 0, column = 0]] of PLACES.entries()) {
      const id = heroes[place % heroes.length] ?? 0;
      const data = BattleData.Inst().GetHeroBattleCfg(id, topStage(id));
      if (data) scene.GetHero(row, column)?.SetData(data);
    }
  };
  const refill = (): void => {
    scene.battleInfo.hp = scene.battleInfo.maxHp;
    addZombies(scene, TOUGH);
  };
  const costs = new Map<number, number>();
  for (const id of all) {
    put([id]);
    await wait(0.3);
    const times = Array.from({ length: TRIAL_STEPS }, () => {
      refill();
      const start = performance.now();
      Time.I.step();
      return performance.now() - start;
    });
    // Without the longest steps: those tell how busy the machine is.
    const usual = times.sort((a, b) => a - b).slice(0, TRIAL_STEPS * 0.9);
    costs.set(
      id,
      usual.reduce((sum, time) => sum + time),
    );
  }
  const four = [...all].sort((a, b) => (costs.get(b) ?? 0) - (costs.get(a) ?? 0)).slice(0, 4);
  put(four);
  await timed(steps, refill);
  return four;
}

async function timed(steps: number, prepare: () => void): Promise<void> {
  const { battleInfo } = BattleData.Inst();
  for (let step = 0; step < steps; step++) {
    prepare();
    battleInfo.hp = battleInfo.maxHp;
    await markedStep(step);
  }
}

export function addZombies({ dynamic, battleBG }: BattleScene, hp: number, count = ZOMBIES): void {
  const ctrl = Cfg.CfgMonsterCtrl?.ctrl_list[0];
  if (!dynamic.IsCanPlaySkill() || !ctrl) throw new Error('The fight has stopped.');
  const { looks } = Chance.I;
  while (dynamic.monsters.size < count) {
    const at = battleBG.GetTopMonsterPos(looks.whole(0, 5), looks.whole(6, 9));
    const zombie = dynamic.CreateMonster(MonsterCreateInfo.Create(0, 1, 0, at, 8, 0, ctrl));
    zombie.hp = zombie.maxHp = hp;
  }
}

function fill(run: BattleRun): void {
  const { scene } = run;
  if (!scene) throw new Error(`The battle has gone: ${run.describe()}`);
  addZombies(scene, 1e9);
  const { dynamic, battleBG } = scene;
  const { looks } = Chance.I;
  while (dynamic.GetAllSkill().length < SHOTS) {
    dynamic.GetSkillAsset('skill_asset/toudanshou_1', (node) => {
      const skill = node.get(SkillFunc);
      const at = battleBG.GetWorldPos(looks.whole(0, 5), looks.whole(0, 5));
      skill?.Reset();
      node.setWorldPosition(at.x, at.y);
      if (skill) dynamic.PlaySkillFunc(skill);
    });
  }
}
