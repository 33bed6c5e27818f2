import { BattleRun } from '../support/battle';
import { wait } from '../../tools/look/views';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { Time } from '../../src/engine/Time';

const { Figth, SanXiao } = BattleState;

/** Enters a stage, lets the simple player play until something is to be seen, and a little further. */
async function play(stage: number, seen: (run: BattleRun) => boolean, further = 0, seed = 1): Promise<void> {
  BattleCtrl.Inst().ExitBattle();
  const run = new BattleRun({ stage, seed });
  while (!run.isLoaded) await wait(0.2);
  await wait(1.2);
  for (let i = 0; !seen(run); i++) {
    if (run.won !== undefined) throw new Error('The battle is over before that is to be seen.');
    Time.I.step();
    if (i % 60 === 0) await new Promise((done) => setTimeout(done));
  }
  run.end();
  await wait(further);
}

const info = () => BattleData.Inst().battleInfo;
const monsters = () => BattleCtrl.Inst().battleScene?.dynamic.monsters.size ?? 0;

const hasBoss = () =>
  [...(BattleCtrl.Inst().battleScene?.dynamic.monsters.values() ?? [])].some(({ data }) => data.monster_type === 2);

export const board = () => play(1, ({ step }) => step > 200, 0.5);
export const merging = () => play(1, ({ record }) => record.acts.length > 3, 0.2);
export const offer = () => play(1, () => (info().skillSelectList?.length ?? 0) > 0, 1);
export const zoom = () => play(1, () => info().roundProgerss === 2 && info().stepNum === 0, 1.5);
export const fight = () => play(7, () => info().battleState === Figth && info().roundProgerss > 3 && monsters() > 7);
export const boss = () => play(5, () => info().battleState === SanXiao && info().roundProgerss === 10, 1);
export const bossFight = () => play(5, () => info().battleState === Figth && monsters() > 3 && hasBoss());
export const win = () => play(1, ({ won }) => won !== undefined, 3);
/** The base falls, then lies in ruins. */
const fallen = () => info().hp <= 0;
export const falling = () => play(30, fallen, 1.5, 2);
export const ruins = () => play(30, fallen, 2.6, 2);
export const loss = () => play(30, ({ won }) => won !== undefined, 3, 2);
/** On the way from one garden to the next. */
export const passed = () => play(8, () => info().GetSceneStageIndex() > 0, 0.2);
