import { HeroId } from '../../config/ids';
import { SkillFunc } from '../../src/battle/fight/SkillFunc';
import type { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { MonsterCreateInfo } from '../../src/battle/state/MonsterCreateInfo';
import { Cfg } from '../../src/core/config/Cfg';
import { Chance } from '../../src/engine/Random';
import { Time } from '../../src/engine/Time';
import { BattleRun } from './BattleRun';
import { entriesOf, topStage } from './entries';
import type { FullFight } from './FullFight';
import { stagedFight, until } from './stagedFight';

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
/** Heroes that grow with each kill would soon strike everybody down at once, so their fight begins anew. */
const FIGHT_STEPS = 1000;
/** Steps in which a hero shows what it costs, after some in which its fight begins. */
const TRIAL_STEPS = 400;
const FIRST_STEPS = 20;

/** A fight at double speed, with zombies that never fall. */
export async function crowd(): Promise<FullFight> {
  const run = new BattleRun({ stage: 10 });
  const { battleInfo } = BattleData.Inst();
  await until(() => battleInfo.battleState === BattleState.Figth);
  run.end();
  battleInfo.globalTimeScaleShow = 3;
  // No offer interrupts it.
  battleInfo.skillAttri.monsterExpPercent = 0;
  return () => fill(run);
}

/**
 * The same among four heroes with all their entries and at their top stage. Their zombies fall after some hits, since
 * much of what heroes do comes of kills.
 */
export async function heroCrowd(heroes: readonly number[]): Promise<FullFight> {
  const scene = await heroField();
  let step = 0;
  return () => {
    if (step++ % FIGHT_STEPS === 0) put(scene, heroes);
    refill(scene);
  };
}

/** The four heroes that cost most. */
export async function costliest(): Promise<number[]> {
  const scene = await heroField();
  const costs = Object.values(HeroId).map((id) => {
    put(scene, [id]);
    const times = Array.from({ length: FIRST_STEPS + TRIAL_STEPS }, () => {
      refill(scene);
      const start = performance.now();
      Time.I.step();
      return performance.now() - start;
    });
    // Without the longest steps: those tell how busy the machine is.
    const usual = times
      .slice(FIRST_STEPS)
      .sort((a, b) => a - b)
      .slice(0, TRIAL_STEPS * 0.9);
    return { id, cost: usual.reduce((sum, time) => sum + time) };
  });
  return costs
    .sort((a, b) => b.cost - a.cost)
    .slice(0, PLACES.length)
    .map(({ id }) => id);
}

async function heroField(): Promise<BattleScene> {
  const { scene } = await stagedFight([[1, 1, 0, 0]], Object.values(HeroId).flatMap(entriesOf));
  scene.battleInfo.globalTimeScaleShow = 3;
  // One that has not set out is out of reach: some line-ups strike all others down at once, which would end the fight.
  addZombies(scene, 1e9, scene.dynamic.monsters.size + 1);
  [...scene.dynamic.monsters.values()].at(-1)?.Pause(true);
  return scene;
}

function put(scene: BattleScene, heroes: readonly number[]): void {
  for (const [place, [row = 0, column = 0]] of PLACES.entries()) {
    const id = heroes[place % heroes.length] ?? 0;
    const data = BattleData.Inst().GetHeroBattleCfg(id, topStage(id));
    if (data) scene.GetHero(row, column)?.SetData(data);
  }
}

function refill(scene: BattleScene): void {
  scene.battleInfo.hp = scene.battleInfo.maxHp;
  addZombies(scene, TOUGH);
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
  scene.battleInfo.hp = scene.battleInfo.maxHp;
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
