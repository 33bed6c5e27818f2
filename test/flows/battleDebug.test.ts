/*
 * Drives the testers' panel in a running battle of stage 6 and checks what its actions do to
 * skills, pieces, attack scale, rounds and monsters. An action is addressed by its place in the
 * list: the parameters are typed into its inputs, then its button is tapped. Effects are read from
 * the battle's own state; the panel's texts are read for the scene label and the remembered input.
 */
import { expect, test } from 'vitest';
import { BattleDebugView } from '../../src/battle/debug/BattleDebugView';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { UiInput } from '../../src/uikit/UiInput';
import type { Client } from '../support/client';
import { playing } from '../support/playing';

const info = () => BattleData.Inst().battleInfo;
const pieces = () => [...(BattleCtrl.Inst().battleScene?.board?.pieces().values() ?? [])];

/** A tester in a battle of the main line, whose board lies still. */
async function testing(): Promise<Client> {
  const game = await playing();
  await game.open('TopLayerView');
  BattleCtrl.Inst().EnterBattle(6);
  // All 36 pieces must lie there and control be free, or the actions would work on a board still
  // being filled.
  await game.until(
    () => BattleCtrl.Inst().battleScene?.isCanCtrl === true && pieces().length === 36,
    'the board is there',
  );
  if (!game.views.IsOpen(BattleDebugView)) await game.open(BattleDebugView);
  await game.tap('OpenBtn');
  return game;
}

/** Types the parameters of the action in this place of the list, and does it. */
async function act(game: Client, place: number, ...values: number[]): Promise<void> {
  const row = `Panel/List/${place}`;
  for (const [i, value] of values.entries()) game.see(`${row}/ParamList/${i}/Input`, UiInput).type(String(value));
  await game.tap(`${row}/Btn`);
}

test('testers change a running battle', async () => {
  const game = await testing();
  expect(game.see('SceneId').text).toBe('场景类型：0  场景id：6');

  await act(game, 1, 41);
  expect(BattleData.Inst().IsHasSkill(41)).toBe(true);
  const heroId = pieces().find(({ hero_id }) => hero_id > 0)?.hero_id ?? 0;
  const isLow = () => pieces().some(({ hero_id, stage }) => hero_id === heroId && stage === 0);
  await act(game, 2, heroId, 0, 0);
  expect(isLow()).toBe(false);
  await act(game, 3, 50);
  expect(info().globalAttackScale).toBe(50);
  // Gardens of four and three rounds: the seventh is the third of the second.
  await act(game, 0, 7);
  // A typed 7 becomes roundProgerss 6, as progress counts from zero.
  expect([info().stageIndex, info().roundIndex, info().roundProgerss]).toEqual([1, 1, 6]);

  await game.tap('OpenBtn');
  await game.tap('JumpBtn');
  await game.until(() => info().GetBattleState() === BattleState.Figth, 'the fight begins');
  await game.tap('OpenBtn');
  // The same action is done again during the fight; no expectation follows, so what counts is that
  // it runs through.
  await act(game, 2, heroId, 0, 0);
  // Without a monster on the field, the size of 0 below would prove nothing about the action.
  await game.until(() => (BattleCtrl.Inst().battleScene?.dynamic.monsters.size ?? 0) > 0, 'monsters come');
  await act(game, 5);
  expect(BattleCtrl.Inst().battleScene?.dynamic.monsters.size).toBe(0);
});

test('what was typed is there in the next battle', async () => {
  const game = await testing();
  await act(game, 0, 3);
  BattleCtrl.Inst().ExitBattle();
  await game.open(BattleDebugView);
  await game.tap('OpenBtn');
  expect(game.see('Panel/List/0/ParamList/0/Input').text).toBe('3');
  // This input was never typed into and shows 0, so the 3 above comes from the typing.
  expect(game.see('Panel/List/1/ParamList/0/Input').text).toBe('0');
});
