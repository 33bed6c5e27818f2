import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { MonsterCreateInfo } from '../../src/battle/state/MonsterCreateInfo';
import { SkillFunc } from '../../src/battle/fight/SkillFunc';
import { Cfg } from '../../src/core/config/Cfg';
import { Chance } from '../../src/engine/Random';
import { Time } from '../../src/engine/Time';
import { BattleRun, playOut } from '../../test/support/battle';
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
  const seeds = Array.from({ length: SEEDS }, (_, i) => i + 1);
  const crowd = await crowded();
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
    {
      what: 'a minute of a battle without a screen',
      value: median(minutes),
      budget: 600,
      unit: 'ms',
    },
    { what: `a step with ${ZOMBIES} zombies and ${SHOTS} shots, 99th of 100`, value: crowd, budget: 4, unit: 'ms' },
  ];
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
    const start = performance.now();
    Time.I.step();
    // The first ones teach the machine what is asked of it.
    if (frame >= WARM) times.push(performance.now() - start);
  }
  return times.sort((a, b) => a - b)[Math.floor(times.length * 0.99)] ?? NaN;
}
