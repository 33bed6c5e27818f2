/*
 * Checks the command panel from both ends. The server is asked with bare messages whether it takes
 * each command that the panel would send to it, and the panel itself is worked through its
 * widgets, once as a plain player and once with the debug launch setting. The last test builds on
 * its own order: the gold is counted across several sends before the layer is closed and reopened.
 */
import { PB_CSGMCommand, PB_SCGMCommand } from '#proto';
import { expect, test } from 'vitest';
import { utf8 } from '../../server/role/profile';
import { CommonId } from '../../src/core/enums/Items';
import { FunOpen } from '../../src/core/mod/FunOpen';
import { Mod } from '../../src/core/mod/Mod';
import { Item } from '../../src/core/model/Item';
import { GMCmdConfig } from '../../src/features/gm/GMCmdConfig';
import { CLIENT_COMMANDS, runCommand } from '../../src/features/gm/runCommand';
import { UiInput } from '../../src/uikit/UiInput';
import { last, MessageClient } from '../../tools/play/MessageClient';
import { playing } from '../support/playing';
import { serverFor } from '../support/serverFor';
import { settle, tapInto } from '../support/tester';

/**
 * Commands that the client carries out itself never reach the server and are left out. The set
 * drops repeated keys, as a command may have several rows.
 */
const SENT = [...new Set(GMCmdConfig.List.map(({ key }) => key))].filter((key) => !(key in CLIENT_COMMANDS));

test.each([
  [true, 'done'],
  [false, 'refused'],
])(
  'the server knows every command of the panel, and takes none without its development settings (%s)',
  async (gm, result) => {
    const player = new MessageClient(serverFor('2027-03-01 12:00', undefined, gm).handle);
    await player.logIn();
    const answers: Record<string, string> = {};
    for (const key of SENT) {
      // Each param holds its value behind a colon, and those values are joined by spaces, as in
      // "a:5" and "b:6" giving "5 6". Only the first row with the key is tried.
      const values = GMCmdConfig.List.find((row) => row.key === key)?.params.map((param) => param.split(':')[1]);
      const told = await player.send(
        PB_CSGMCommand.create({ type: utf8(key), command: utf8(values?.join(' ') ?? '') }),
      );
      answers[key] = new TextDecoder().decode(last(told, PB_SCGMCommand).result);
      // A refusal consists of its result alone. A command that is carried out may bring further
      // messages, so they are not counted then.
      if (!gm) expect(told.length).toBe(1);
    }
    expect(answers).toEqual(Object.fromEntries(SENT.map((key) => [key, result])));
  },
);

test('players see nothing of the panel', async () => {
  const game = await playing();
  await game.open('TopLayerView');
  expect([game.see('GMCmdItem/BtnToggle').visible, game.see('GMCmdItem/Panel').visible]).toEqual([false, false]);
});

test('a tester sends rows and free text, closes the layer, and gets it back in the settings', async () => {
  const game = await playing({ launchData: { isDebug: true } });
  await game.open('TopLayerView');
  await game.tap('GMCmdItem/BtnToggle');
  const gold = Item.GetNum(CommonId.Gold);
  await game.tap('GMCmdItem/List/2/Btn');
  game.see('GMCmdItem/List/2/Param1/Input', UiInput).type('');
  await game.tap('GMCmdItem/List/2/Btn');
  game.see('GMCmdItem/Input', UiInput).type('additem:40000 7:9');
  await game.tap('GMCmdItem/BtnSend');
  await game.wait(0.2);
  // The gain is the sum of three sends: the row with its own value, the row with an emptied field,
  // and the free text.
  expect(Item.GetNum(CommonId.Gold) - gold).toBe(107);

  runCommand('settask', ['322']);
  await game.wait(0.5);
  expect(FunOpen.Inst().GetFunIsOpen(Mod.Weapon.View).is_open).toBe(true);

  runCommand('closeGm', []);
  await settle(game);
  expect(game.views.IsOpen('TopLayerView')).toBe(false);
  await game.open('SettingView');
  await game.wait(0.5);
  // The layer was closed by a command, so its own button is gone; the settings are the way back.
  await tapInto(game, 'BtnCopy', 'TopLayerView');
});
