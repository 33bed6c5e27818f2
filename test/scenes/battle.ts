/*
 * Plays the main battle from a given stage and seed until a condition on its state holds, then
 * lets it run a little further. Each export is one such moment. The conditions read either the run
 * itself or the shared battle info, so changing a stage or seed can move the moment or keep it
 * from coming.
 */
import { BattleState } from '../../src/battle/state/BattleEnums';
import type { BattleRun } from '../../tools/play/BattleRun';
import { info, playUntil, zombies } from '../support/moments';

const { Figth, SanXiao } = BattleState;

const play = (stage: number, seen: (run: BattleRun) => boolean, further = 0, seed = 1) =>
  playUntil({ stage, seed }, seen, further);
const monsters = () => zombies().length;
/**
 * Monsters of type 2 count as bosses here.
 */
const hasBoss = () => zombies().some(({ data }) => data.monster_type === 2);

export const board = () => play(1, ({ step }) => step > 200, 0.5);
export const merging = () => play(1, ({ record }) => record.acts.length > 3, 0.2);
export const offer = () => play(1, () => (info().skillSelectList?.length ?? 0) > 0, 1);
export const zoom = () => play(1, () => info().roundProgerss === 2 && info().stepNum === 0, 1.5);
export const fight = () => play(7, () => info().battleState === Figth && info().roundProgerss > 3 && monsters() > 7);
export const boss = () =>
  play(5, () => info().battleState === SanXiao && info().roundProgerss === info().roundProgerssMax, 1);
export const bossFight = () => play(5, () => info().battleState === Figth && monsters() > 3 && hasBoss());
/**
 * The condition holds for either outcome; stage and seed decide that it is a win. The scene loss
 * uses the same one with stage 30 and seed 2.
 */
export const win = () => play(1, ({ won }) => won !== undefined, 3);
/** The base falls, then lies in ruins. */
const fallen = () => info().hp <= 0;
export const falling = () => play(30, fallen, 1.5, 2);
/**
 * The same run as falling, seen 1.1 s later.
 */
export const ruins = () => play(30, fallen, 2.6, 2);
export const loss = () => play(30, ({ won }) => won !== undefined, 3, 2);
/** On the way from one garden to the next. */
export const passed = () => play(8, () => info().GetSceneStageIndex() > 0, 0.2);
