/*
 * Brings a battle to its fighting state, then repeats one cycle: fill up zombies and shots,
 * restore the health, yield to the page, and run a single step between two performance marks. The
 * filling stays outside the marks, so its cost is not counted.
 */
import { SkillFunc } from '../../src/battle/fight/SkillFunc';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { MonsterCreateInfo } from '../../src/battle/state/MonsterCreateInfo';
import { Cfg } from '../../src/core/config/Cfg';
import { Chance } from '../../src/engine/Random';
import { Time } from '../../src/engine/Time';
import { wait } from '../../tools/look/views';
import { BattleRun } from './battle';

const ZOMBIES = 60;
const SHOTS = 300;

/** Plays a fight that stays as full as can be, at double speed, and marks in the page's timings where steps begin and end. */
export async function crowd(steps: number): Promise<void> {
  const run = new BattleRun({ stage: 10 });
  const { battleInfo } = BattleData.Inst();
  const fights = (): boolean => battleInfo.battleState === BattleState.Figth;
  while (!fights()) {
    // Loading needs real time, so the loop waits for it; after that it takes up to 60 steps at a
    // go before it yields.
    if (!run.isLoaded) await wait(0.05);
    else for (let i = 0; i < 60 && !fights(); i++) Time.I.step();
    await new Promise((done) => setTimeout(done));
  }
  run.end();
  battleInfo.globalTimeScaleShow = 3;
  // No offer interrupts it.
  battleInfo.skillAttri.monsterExpPercent = 0;
  for (let step = 0; step < steps; step++) {
    fill(run);
    // Damage must not add up over the steps and end the fight.
    battleInfo.hp = battleInfo.maxHp;
    await new Promise((done) => setTimeout(done));
    performance.mark(`begin ${step}`);
    Time.I.step();
    performance.mark(`end ${step}`);
  }
}

function fill(run: BattleRun): void {
  const { scene } = run;
  const ctrl = Cfg.CfgMonsterCtrl?.ctrl_list[0];
  // A fight that has stopped fails here, at the next step, instead of giving timings of an idle
  // scene.
  if (!scene?.dynamic.IsCanPlaySkill() || !ctrl) throw new Error(`The fight has stopped: ${run.describe()}`);
  const { dynamic, battleBG } = scene;
  const { looks } = Chance.I;
  while (dynamic.monsters.size < ZOMBIES) {
    const at = battleBG.GetTopMonsterPos(looks.whole(0, 5), looks.whole(6, 9));
    const zombie = dynamic.CreateMonster(MonsterCreateInfo.Create(0, 1, 0, at, 8, 0, ctrl));
    // With so much health the zombies outlast the shots, and the crowd stays full.
    zombie.hp = zombie.maxHp = 1e9;
  }
  // The callback has to run within the call: this loop never yields, so a shot that came later
  // could not raise the count.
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
